import { type Ref, use } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { record } from '../shell/record';
import { alignment } from './direction';
import { scaled } from './fontSize';
import { ModalTitle } from './modalFocus';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

export interface TextProps extends Omit<PlatformTextProps, 'onPress'> {
  size?: number;
  color?: string;
  bold?: boolean;
  align?: keyof typeof alignment;
  onPress?: () => void;
  /** How far around the text a press still counts: never more than half the way to what else can be pressed. */
  hitSlop?: number;
  elementId?: string;
  ref?: Ref<PlatformText>;
}

export function Text({
  size = 16,
  color,
  bold,
  align = 'start',
  style,
  onPress,
  hitSlop = 10,
  elementId,
  allowFontScaling = record().look.followsPhoneFontSize ?? false,
  ...rest
}: TextProps) {
  const theme = useTheme();
  const own = {
    fontSize: size,
    color: color ?? theme.text,
    fontWeight: bold ? ('600' as const) : ('400' as const),
    textAlign: alignment[align],
  };
  const text = (
    <PlatformText
      ref={rest.role === 'heading' ? use(ModalTitle) : null}
      lineBreakStrategyIOS="hangul-word"
      {...rest}
      allowFontScaling={allowFontScaling}
      style={scaled([own, style], allowFontScaling)}
    />
  );
  if (!onPress) return text;
  return (
    <Touchable onPress={onPress} hitSlop={hitSlop} elementId={elementId} style={styles.pressable}>
      {text}
    </Touchable>
  );
}

// A finger needs this much; lines of links then lie side by side without touching.
const styles = StyleSheet.create({ pressable: { minHeight: 24, justifyContent: 'center' } });

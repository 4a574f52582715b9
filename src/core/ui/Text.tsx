import { type Ref, use } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { spokenLanguage } from '../language/texts';
import { record } from '../shell/record';
import { alignment } from './direction';
import { scaled } from './fontSize';
import { ModalTitle } from './modalFocus';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

export interface TextProps extends Omit<PlatformTextProps, 'onPress'> {
  size?: number;
  color?: string;
  /** Says less than what stands beside it. */
  dim?: boolean;
  bold?: boolean;
  align?: keyof typeof alignment;
  /** Is there for the eyes only: what stands beside it says the same to a screen reader. */
  silent?: boolean;
  onPress?: () => void;
  /** How far around the text a press still counts: never more than half the way to what else can be pressed. */
  hitSlop?: number;
  elementId?: string;
  ref?: Ref<PlatformText>;
}

export function Text({
  size = 16,
  dim,
  color,
  bold,
  align = 'start',
  style,
  silent = false,
  onPress,
  hitSlop = 10,
  elementId,
  allowFontScaling = record().look.followsPhoneFontSize ?? false,
  ...rest
}: TextProps) {
  const theme = useTheme();
  const own = {
    fontSize: size,
    color: color ?? (dim ? theme.subText : theme.text),
    fontWeight: bold ? ('600' as const) : ('400' as const),
    textAlign: alignment[align],
  };
  const text = (
    <PlatformText
      ref={rest.role === 'heading' ? use(ModalTitle) : null}
      lineBreakStrategyIOS="hangul-word"
      {...(silent && { accessible: false, importantForAccessibility: 'no' })}
      {...rest}
      allowFontScaling={allowFontScaling}
      style={scaled(withRoom([own, style]), allowFontScaling)}
    />
  );
  if (!onPress) return text;
  return (
    <Touchable onPress={onPress} hitSlop={hitSlop} elementId={elementId} style={styles.pressable}>
      {text}
    </Touchable>
  );
}

/** Thai letters bear marks over their marks, which a phone cuts off in a closer line. */
function withRoom(style: StyleProp<TextStyle>) {
  if (!spokenLanguage().startsWith('th')) return style;
  const { fontSize = 0, lineHeight } = StyleSheet.flatten(style);
  return lineHeight ? [style, { lineHeight: Math.max(lineHeight, 1.5 * fontSize) }] : style;
}

// A finger needs this much; lines of links then lie side by side without touching.
const styles = StyleSheet.create({ pressable: { minHeight: 24, justifyContent: 'center' } });

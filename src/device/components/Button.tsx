import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { Label } from '../../core/ui/Label';
import type { ButtonSize } from '../../core/ui/look';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { Working } from '../../core/ui/Working';
import { deviceLook, hasMainlandShapes } from '../look';

interface ButtonProps extends Omit<TouchableProps, 'children'> {
  type?: 'primary' | 'border';
  size?: ButtonSize;
  /** What it was pressed for is under way. */
  busy?: boolean;
  /** In place of the module's colour. */
  color?: string;
  /** The colours that a primary one goes through, in place of the module's. */
  gradient?: readonly string[];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

export function Button({
  type = 'primary',
  size = 'large',
  color,
  gradient = deviceLook().buttonGradient,
  busy = false,
  disabled,
  style,
  textStyle,
  children,
  ...rest
}: ButtonProps) {
  const theme = useTheme();
  const border = type === 'border';
  const quiet = hasMainlandShapes() ? theme.subText : theme.text;
  const ink = border ? (color ?? quiet) : theme.onPrimary;
  const { buttonHeights = usualHeights } = deviceLook();
  const { text, side } = words[size];
  return (
    <Touchable
      {...rest}
      disabled={disabled || busy}
      aria-busy={busy}
      style={[
        styles.button,
        { minHeight: buttonHeights[size], paddingHorizontal: side },
        { borderRadius: theme.buttonRadius ?? 5 },
        border
          ? { backgroundColor: theme.surface, borderWidth: 1, borderColor: color ?? theme.outline }
          : { backgroundColor: color ?? theme.primary },
        disabled && styles.disabled,
        style,
      ]}
    >
      {gradient && !border && !color && <Gradient across colors={gradient} style={StyleSheet.absoluteFill} />}
      <Working busy={busy} color={StyleSheet.flatten(textStyle)?.color ?? ink}>
        <Label size={text} color={ink} align="center" style={[styles.text, textStyle]}>
          {children}
        </Label>
      </Working>
    </Touchable>
  );
}

const usualHeights: Record<ButtonSize, number> = { large: 44, medium: 38, small: 33, tiny: 24 };

const words: Record<ButtonSize, { text: number; side: number }> = {
  large: { text: 15, side: 12 },
  medium: { text: 15, side: 18 },
  small: { text: 13, side: 20 },
  tiny: { text: 12, side: 11 },
};

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', paddingVertical: 4, overflow: 'hidden' },
  text: { maxWidth: '100%' },
  disabled: { opacity: 0.5 },
});

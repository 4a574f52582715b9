import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Label } from '../../core/ui/Label';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { Working } from '../../core/ui/Working';
import { hasMainlandShapes } from '../look';

export interface ButtonProps extends Omit<TouchableProps, 'children'> {
  type?: 'primary' | 'border';
  size?: 'large' | 'small';
  width?: number;
  /** What it was pressed for is under way. */
  busy?: boolean;
  /** Fills a primary button in place of the module's colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

export function Button({
  type = 'primary',
  size = 'large',
  width,
  color,
  busy = false,
  disabled,
  style,
  textStyle,
  children,
  ...rest
}: ButtonProps) {
  const theme = useTheme();
  const border = type === 'border';
  const ink = border ? (hasMainlandShapes() ? theme.subText : theme.text) : theme.onPrimary;
  return (
    <Touchable
      {...rest}
      disabled={disabled || busy}
      aria-busy={busy}
      style={[
        styles.button,
        { borderRadius: theme.buttonRadius ?? 5, width },
        border
          ? { backgroundColor: theme.surface, borderWidth: 1, borderColor: theme.outline }
          : { backgroundColor: color ?? theme.primary },
        size === 'small' && styles.small,
        disabled && styles.disabled,
        style,
      ]}
    >
      <Working busy={busy} color={ink}>
        <Label size={size === 'small' ? 13 : 15} color={ink} align="center" style={[styles.text, textStyle]}>
          {children}
        </Label>
      </Working>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  small: { minHeight: 33, paddingHorizontal: 20, paddingVertical: 4 },
  text: { maxWidth: '100%' },
  disabled: { opacity: 0.5 },
});

import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ButtonPaint, ButtonType } from '../../core/ui/look';
import { Text } from '../../core/ui/Text';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { Working } from '../../core/ui/Working';
import { colors } from '../colors';
import { serviceLook } from '../look';

interface ButtonProps extends Omit<TouchableProps, 'children' | 'style'> {
  type?: ButtonType;
  size?: 'large' | 'tiny';
  /** What it was pressed for is under way. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children: string;
}

export function Button({
  type = 'primary',
  size = 'large',
  busy = false,
  disabled = false,
  style,
  textStyle,
  children,
  ...rest
}: ButtonProps) {
  const look = serviceLook().buttons?.[type] ?? usualPaints[type];
  const { fill, border, label } = { ...look, ...(disabled && look.disabled) };
  const tiny = size === 'tiny';
  return (
    <Touchable
      {...rest}
      disabled={disabled || busy}
      aria-busy={busy}
      style={[
        styles.button,
        tiny && styles.tiny,
        { backgroundColor: fill ?? (type === 'transparent' ? undefined : '#fff') },
        border !== undefined && { borderWidth: 1, borderColor: border },
        disabled && !look.disabled && styles.faded,
        style,
      ]}
    >
      <Working busy={busy} color={label}>
        <Text size={tiny ? 11 : 16} bold color={label} align="center" style={textStyle}>
          {children}
        </Text>
      </Working>
    </Touchable>
  );
}

/** For a module that doesn't draw them otherwise. */
const usualPaints: Record<ButtonType, ButtonPaint> = {
  primary: { fill: colors.theme, label: colors.white, disabled: { fill: colors.buttonDisabled } },
  default: {
    border: colors.buttonDefault,
    label: colors.subText,
    disabled: { fill: colors.defaultBorder },
  },
  ghost: {
    border: colors.theme,
    label: colors.theme,
    disabled: { border: colors.buttonDisabled, label: colors.buttonDisabled },
  },
  error: { fill: colors.error, label: colors.white },
  errorGhost: { border: colors.red, label: colors.red },
  text: { label: colors.theme },
  transparent: { label: colors.subText },
};

const styles = StyleSheet.create({
  button: {
    minHeight: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    paddingHorizontal: 15,
    paddingVertical: 6,
  },
  tiny: { minHeight: 20, borderRadius: 10, paddingHorizontal: 8, paddingVertical: 1 },
  faded: { opacity: 0.5 },
});

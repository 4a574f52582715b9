/*
 * Draws a text field and, under it, what is wrong with the name. All props but `problem`, `color`
 * and `style` pass on to the field, so a caller can spread in the whole `field` of `useName`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Input, type InputProps } from '../../core/ui/Input';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { useAnnounced } from '../../core/ui/useAnnounced';

interface NameInputProps extends Omit<InputProps, 'style'> {
  /** What is wrong with the name, from `useName`. */
  problem?: string;
  /**
   * Background of the field; the theme's own colour for fields stands in where it is left out.
   */
  color?: string;
  /**
   * Lays out the view around field and message, not the field itself.
   */
  style?: StyleProp<ViewStyle>;
}

/** Takes the name of a device, a home or a room. */
export function NameInput({ problem, color, style, ...input }: NameInputProps) {
  const theme = useTheme();
  const announced = useAnnounced(problem);
  return (
    <View style={style}>
      <Input
        autoFocus
        accessibilityHint={problem}
        {...input}
        style={[styles.field, { backgroundColor: color ?? theme.field }]}
      />
      {problem && (
        <Text size={13} color={theme.danger} {...announced} style={styles.problem}>
          {problem}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 50, borderRadius: 10 },
  problem: { marginHorizontal: 4, marginTop: 8, lineHeight: 19 },
});

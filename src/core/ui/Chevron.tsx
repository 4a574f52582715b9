import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '../language/texts';
import { useTheme } from './theme';
import { Working } from './Working';

/** Points along the reading direction. Pages hold many of them, and two borders come up much faster than a glyph. */
export function Chevron({
  color,
  busy = false,
  style,
}: {
  color?: string;
  /** Where it leads is still being found out. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const { placeholder, subText } = useTheme();
  const points = isRightToLeft() ? styles.left : styles.right;
  const arrow = <View style={[styles.chevron, points, { borderColor: color ?? placeholder }, style]} />;
  if (!busy) return arrow;
  return (
    <Working busy color={color ?? subText}>
      {arrow}
    </Working>
  );
}

const styles = StyleSheet.create({
  chevron: { flexShrink: 0, width: 8, height: 8, marginEnd: 3, borderTopWidth: 1.5, borderEndWidth: 1.5 },
  right: { transform: [{ rotate: '45deg' }] },
  left: { transform: [{ rotate: '-45deg' }] },
});

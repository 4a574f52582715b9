import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '../language/texts';
import { useTheme } from './theme';

/** Points along the reading direction. Pages hold many of them, and two borders come up much faster than a glyph. */
export function Chevron({ color, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  const { placeholder } = useTheme();
  const points = isRightToLeft() ? styles.left : styles.right;
  return <View style={[styles.chevron, points, { borderColor: color ?? placeholder }, style]} />;
}

const styles = StyleSheet.create({
  chevron: { flexShrink: 0, width: 8, height: 8, marginEnd: 3, borderTopWidth: 1.5, borderEndWidth: 1.5 },
  right: { transform: [{ rotate: '45deg' }] },
  left: { transform: [{ rotate: '-45deg' }] },
});

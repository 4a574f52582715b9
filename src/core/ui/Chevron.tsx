import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '../language/texts';

/** Points along the reading direction. Long lists hold many of them, and two borders come up much faster than a glyph. */
export function Chevron({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View
      style={[styles.chevron, isRightToLeft() ? styles.left : styles.right, { borderColor: color }, style]}
    />
  );
}

const styles = StyleSheet.create({
  chevron: { width: 8, height: 8, borderTopWidth: 1.5, borderEndWidth: 1.5 },
  right: { transform: [{ rotate: '45deg' }] },
  left: { transform: [{ rotate: '-45deg' }] },
});

import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from './theme';

interface PageDotsProps {
  count: number;
  shown: number;
  onPress: (index: number) => void;
  /** Between two dots. */
  gap?: number;
  /** One dot under the other. */
  upright?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  /** In its place, that of the dot whose page is shown. */
  shownStyle?: StyleProp<ViewStyle>;
}

/** A dot for each of several pages, which leads there. */
export function PageDots({
  count,
  shown,
  onPress,
  gap = 8,
  upright = false,
  dotStyle,
  shownStyle,
}: PageDotsProps) {
  const theme = useTheme();
  return (
    <View role="tablist" style={[styles.dots, { gap }, upright && styles.upright]}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
          key={index}
          role="tab"
          aria-selected={index === shown}
          accessibilityLabel={`${index + 1} / ${count}`}
          hitSlop={Math.min(gap, 8)}
          onPress={() => onPress(index)}
          style={[
            styles.dot,
            { backgroundColor: index === shown ? theme.primary : theme.off },
            index === shown ? shownStyle : dotStyle,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 10 },
  upright: { flexDirection: 'column', alignItems: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3 },
});

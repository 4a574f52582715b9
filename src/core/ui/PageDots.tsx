import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from './theme';

interface PageDotsProps {
  count: number;
  shown: number;
  onPress: (index: number) => void;
}

/** A dot for each of several pages, which leads there. */
export function PageDots({ count, shown, onPress }: PageDotsProps) {
  const theme = useTheme();
  return (
    <View role="tablist" style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
          key={index}
          role="tab"
          aria-selected={index === shown}
          accessibilityLabel={`${index + 1} / ${count}`}
          hitSlop={8}
          onPress={() => onPress(index)}
          style={[styles.dot, { backgroundColor: index === shown ? theme.primary : theme.off }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 10 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});

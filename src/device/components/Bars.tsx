import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { besideJavaScript } from '../../core/ui/motion';
import { useTheme } from '../../core/ui/theme';

const beat = 350;

/** Five bars that rise and fall one after the other while a page is on its way. */
export function Bars({ label }: { label: string }) {
  const theme = useTheme();
  const [bars] = useState(() => Array.from({ length: 5 }, () => new Animated.Value(0.4)));

  useEffect(() => {
    const move = (bar: Animated.Value, toValue: number) =>
      Animated.timing(bar, { toValue, duration: beat, useNativeDriver: besideJavaScript });
    const wave = Animated.stagger(
      beat / 3,
      bars.map((bar) => Animated.loop(Animated.sequence([move(bar, 1), move(bar, 0.4)]))),
    );
    wave.start();
    return () => wave.stop();
  }, [bars]);

  return (
    <View accessible role="progressbar" accessibilityLabel={label} style={styles.bars}>
      {bars.map((bar, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
          key={index}
          style={[styles.bar, { backgroundColor: theme.text, transform: [{ scaleY: bar }] }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 30 },
  bar: { width: 3, height: 30, borderRadius: 2, opacity: 0.8 },
});

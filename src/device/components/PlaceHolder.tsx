import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { besideJavaScript } from '../../core/ui/motion';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from '../texts';
import { cardRow } from './cardRow';

/** Grey shapes where rows are about to appear. */
export function PlaceHolder({ number = 1 }: { number?: number }) {
  const theme = useTheme();
  const t = useTexts();
  const [shine] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(shine, { toValue, duration: 700, useNativeDriver: besideJavaScript });
    const breath = Animated.loop(Animated.sequence([move(0.45), move(1)]));
    breath.start();
    return () => breath.stop();
  }, [shine]);

  const fill = { backgroundColor: theme.tile };
  return (
    <View accessible role="progressbar" accessibilityLabel={t('component:loading')}>
      {Array.from({ length: number }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: one row is like the other
          key={index}
          style={[styles.row, { backgroundColor: theme.surface }, cardRow(index, number)]}
        >
          <Animated.View style={[styles.media, fill, { opacity: shine }]} />
          <Animated.View style={[styles.lines, { opacity: shine }]}>
            <View style={[styles.long, fill]} />
            <View style={[styles.short, fill]} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  media: { width: 40, height: 40, borderRadius: 20 },
  lines: { flex: 1, gap: 10 },
  long: { width: '80%', height: 12, borderRadius: 6 },
  short: { width: '30%', height: 12, borderRadius: 6 },
});

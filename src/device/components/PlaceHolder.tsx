import { StyleSheet, View } from 'react-native';
import { Card } from '../../core/ui/Card';
import { Pulse } from '../../core/ui/Pulse';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from '../texts';

/** Grey shapes where rows are about to appear. */
export function PlaceHolder({ number = 1 }: { number?: number }) {
  const theme = useTheme();
  const t = useTexts();
  const fill = { backgroundColor: theme.tile };
  return (
    <Card accessible role="progressbar" label={t('component:loading')}>
      {Array.from({ length: number }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one row is like the other
        <View key={index} style={styles.row}>
          <View style={[styles.media, fill]} />
          <View style={styles.lines}>
            <View style={[styles.long, fill]} />
            <View style={[styles.short, fill]} />
          </View>
        </View>
      ))}
      {/* It pales all shapes at once: an animation for each of them would hold up the first screen. */}
      <Pulse rest={0} height={0.55} style={[StyleSheet.absoluteFill, { backgroundColor: theme.surface }]} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  media: { width: 40, height: 40, borderRadius: 20 },
  lines: { flex: 1, gap: 10 },
  long: { width: '80%', height: 12, borderRadius: 6 },
  short: { width: '30%', height: 12, borderRadius: 6 },
});

import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { aiTypes } from './aiTypes';
import type { CountedDay, Counts } from './counts';
import { WeekChart } from './WeekChart';

/** What the AI has found in the last seven days. */
export function DetectionWeek({
  title,
  total,
  days,
}: {
  title: string;
  total: Counts;
  /** The newest first. */
  days: readonly CountedDay[];
}) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <BlockTitle>{title}</BlockTitle>
      <View style={styles.types}>
        {aiTypes.map(({ name, text, event, color }) => (
          <View
            key={name}
            accessible
            aria-label={t('common_named_value', { name: t(text), value: total[event] ?? 0 })}
            style={styles.type}
          >
            <View style={styles.count}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text size={18} bold>
                {total[event] ?? 0}
              </Text>
            </View>
            <Text size={12} dim align="center">
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
      <WeekChart days={days} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 20 },
  types: { flexDirection: 'row', gap: 2 },
  type: { flex: 1, gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});

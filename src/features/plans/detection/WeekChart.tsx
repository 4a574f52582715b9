import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { dayLabel } from '../dayLabel';
import { aiTypes } from './aiTypes';
import type { CountedDay } from './counts';

const height = 170;

/** How much each day had of each kind, today at the end. */
export function WeekChart({ days }: { days: readonly CountedDay[] }) {
  const t = useTexts();
  const highest = Math.max(...days.map(sumOf), 1);
  return (
    <View style={styles.chart}>
      {[...days].reverse().map((day) => (
        <View
          key={day.date}
          accessible
          accessibilityLabel={t('common_named_value', { name: dayLabel(day.date), value: sumOf(day) })}
          style={styles.day}
        >
          <View style={styles.bar}>
            {aiTypes.map(({ event, color }) => (
              <View
                key={event}
                style={{ height: (height * (day.counts[event] ?? 0)) / highest, backgroundColor: color }}
              />
            ))}
          </View>
          <Text size={10} align="center" dim numberOfLines={1}>
            {dayLabel(day.date)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const sumOf = ({ counts }: CountedDay) => aiTypes.reduce((sum, { event }) => sum + (counts[event] ?? 0), 0);

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', gap: 4 },
  // "Today" is longer than a date in many languages.
  day: { flexGrow: 1, minWidth: 28, gap: 8 },
  bar: {
    height,
    width: 14,
    alignSelf: 'center',
    flexDirection: 'column-reverse',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: colors.tertiaryBg,
  },
});

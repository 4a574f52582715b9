import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';

export interface Bar {
  /** Names the day. */
  label: string;
  /** From the bottom up. */
  parts: readonly { color: string; value: number }[];
}

const height = 170;

/** How much each day had of each kind, the newest at the end. */
export function StackedBars({ bars }: { bars: readonly Bar[] }) {
  const t = useTexts();
  const highest = Math.max(...bars.map(sumOf), 1);
  return (
    <View style={styles.chart}>
      {bars.map(({ label, parts }) => (
        <View
          key={label}
          accessible
          accessibilityLabel={t('common_named_value', { name: label, value: sumOf({ parts }) })}
          style={styles.day}
        >
          <View style={styles.bar}>
            {parts.map(({ color, value }) => (
              <View key={color} style={{ height: (height * value) / highest, backgroundColor: color }} />
            ))}
          </View>
          <Text size={10} align="center" color={colors.subText} numberOfLines={1}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const sumOf = ({ parts }: Pick<Bar, 'parts'>) => parts.reduce((sum, { value }) => sum + value, 0);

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

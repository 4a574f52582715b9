/*
 * Draws one row per day as a stacked bar, next to a summary of the chosen day. A press on a row
 * only changes the local choice; a press on the summary passes that day's date to onOpen. The bars
 * share one scale, set by the worst day, so their lengths can be compared across days. Counts and
 * rounds are matched by position alone, for the colours as well as the legend.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Chevron } from '../../../core/ui/Chevron';
import { FitText } from '../../../core/ui/FitText';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';
import { dayLabel } from '../../plans/dayLabel';
import type { Health } from './dataApi';

/**
 * The order must match the counts that dataApi builds: morning, afternoon, night. A day with more
 * counts than there are entries here would fail on the lookup of its key and colour.
 */
const rounds = [
  { text: 'inspection.home.menu.first', color: '#ffac58' },
  { text: 'inspection.home.menu.second', color: '#12c699' },
  { text: 'inspection.home.menu.third', color: '#638cff' },
] as const;

/** How much went wrong on each of the last days, in its three rounds. The chosen day leads to its reports. */
export function HealthDays({ days, onOpen }: { days: Health['days']; onOpen: (date: string) => void }) {
  const t = useTexts();
  // The choice is a position, not a date, so after a reload it stays on the same row even if
  // another day now stands there.
  const [chosen, setChosen] = useState(0);
  // This is undefined when there are no days or fewer than before. The summary then leaves out the
  // date, shows 0 and opens the reports with an empty date.
  const day = days[chosen];
  // With days of [0, 4, 2] and [1, 0, 2] the sums are 6 and 3, so most is 6. The second day's
  // parts are about 17% and 33% wide and fill half the bar. The added 1 is a floor: it keeps days
  // without any trouble from dividing 0 by 0, and an empty list from giving -Infinity.
  const most = Math.max(...days.map(sumOf), 1);
  return (
    <Card style={styles.card}>
      <BlockTitle>{t('inspection.abnormal.title')}</BlockTitle>
      <Touchable
        onPress={() => onOpen(day?.date ?? '')}
        elementId="QuvoProtectHealth_goReport_923de2"
        style={styles.reports}
      >
        <View style={styles.words}>
          {day && (
            <Text size={13} bold>
              {dayLabel(day.date)}
            </Text>
          )}
          <Text size={13} dim>
            {t('service.abnormal.number')}
          </Text>
          <Text size={22} bold>
            {day ? sumOf(day) : 0}
          </Text>
        </View>
        <Chevron />
      </Touchable>
      {days.length > 0 && (
        <View role="radiogroup" style={styles.days}>
          {days.map((day, index) => (
            <Touchable
              key={day.date}
              role="radio"
              aria-checked={index === chosen}
              label={t('common_named_value', { name: dayLabel(day.date), value: sumOf(day) })}
              throttle={false}
              onPress={() => setChosen(index)}
              style={[styles.day, index === chosen && styles.chosen]}
            >
              <View style={styles.date}>
                <FitText size={12} smallest={8} color={index === chosen ? colors.text : colors.subText}>
                  {dayLabel(day.date)}
                </FitText>
              </View>
              <View style={styles.bar}>
                {day.counts.map((count, round) => (
                  <View
                    key={rounds[round].text}
                    style={{ width: `${(100 * count) / most}%`, backgroundColor: rounds[round].color }}
                  />
                ))}
              </View>
            </Touchable>
          ))}
        </View>
      )}
      <View style={styles.legend}>
        {rounds.map(({ text, color }) => (
          <View key={text} style={styles.round}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text size={12} dim>
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

/**
 * Starting from 0 lets a day with an empty list of counts give 0 instead of throwing.
 */
const sumOf = ({ counts }: Health['days'][number]) => counts.reduce((sum, count) => sum + count, 0);

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  reports: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 10,
    padding: 12,
    backgroundColor: colors.tertiaryBg,
  },
  words: { flex: 1, gap: 4 },
  days: { gap: 2 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 34,
    borderRadius: 8,
    paddingHorizontal: 8,
  },
  chosen: { backgroundColor: colors.tertiaryBg },
  date: { width: 52 },
  bar: { flex: 1, flexDirection: 'row', height: 13, borderRadius: 3, overflow: 'hidden' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  round: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

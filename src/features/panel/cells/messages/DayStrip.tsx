import { StyleSheet, View } from 'react-native';
import { dayBefore } from '../../../../core/language/dates';
import { FitText } from '../../../../core/ui/FitText';
import { Touchable } from '../../../../core/ui/Touchable';
import { useTheme } from '../../../../core/ui/theme';
import { useTexts } from '../../texts';

interface DayStripProps {
  /** As 2024-03-05. */
  day: string;
  onChoose: (day: string) => void;
}

const weekdays = [
  'common:sun',
  'common:mon',
  'common:tue',
  'common:wed',
  'common:thu',
  'common:fri',
  'common:sat',
] as const;

const daysAgo = [6, 5, 4, 3, 2, 1, 0, -1];

/** The last seven days and the next one, of which one is chosen. */
export function DayStrip({ day, onChoose }: DayStripProps) {
  const t = useTexts();
  const theme = useTheme();
  return (
    <View role="radiogroup" style={styles.strip}>
      {daysAgo.map((ago) => {
        const own = dayBefore(ago);
        const isChosen = own === day;
        return (
          <Touchable
            key={own}
            role="radio"
            aria-checked={isChosen}
            throttle={false}
            onPress={() => onChoose(own)}
            style={[styles.day, isChosen && { backgroundColor: theme.primary }]}
          >
            <FitText size={11} smallest={8} align="center" color={isChosen ? theme.onPrimary : theme.subText}>
              {t(weekdays[new Date(own).getUTCDay()])}
            </FitText>
            <FitText size={15} bold align="center" color={isChosen ? theme.onPrimary : undefined}>
              {own.slice(-2)}
            </FitText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 2, paddingHorizontal: 8, paddingVertical: 10 },
  day: { flex: 1, minWidth: 0, minHeight: 52, borderRadius: 10, justifyContent: 'center', gap: 4 },
});

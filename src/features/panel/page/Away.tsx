import { StyleSheet, View } from 'react-native';
import { dayOf, timeOfDay } from '../../../core/language/dates';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { useAnnounced } from '../../../core/ui/useAnnounced';
import { pageMargin } from '../../../core/ui/window';
import { panelStore, useOnline } from '../panel';
import { useTexts } from '../texts';

/** That the device can't be reached, and since when, where that is known; nothing while it is there. */
export function useAwayWords() {
  const t = useTexts();
  const isOnline = useOnline();
  // In words already, which change at midnight.
  const time = panelStore.useStore(({ panel }) => panel.leftAt && sinceWhen(panel.leftAt));
  if (isOnline) return undefined;
  return time ? t('panel:offlineSince', { time }) : t('help:offlineTip');
}

/** The time, and the day unless it is today's. */
function sinceWhen(moment: number) {
  const date = new Date(moment);
  const time = timeOfDay(date.getHours() * 3600 + date.getMinutes() * 60);
  return dayOf(date) === dayOf(new Date()) ? time : `${time} (${dayOf(date)})`;
}

/** Heads every page that is about what the device does. */
export function Away() {
  const theme = useTheme();
  const words = useAwayWords();
  const announced = useAnnounced(words);
  return (
    words && (
      <View {...announced} style={[styles.away, { backgroundColor: theme.text }]}>
        <Icon name="offline" size={18} color={theme.page} />
        <Text size={13} color={theme.page} style={styles.words}>
          {words}
        </Text>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  away: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: pageMargin,
    marginBottom: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 14,
  },
  words: { flexShrink: 1 },
});

/*
 * Lists the timers that the device holds, each with its time, action and repetition. A tap opens
 * one for editing, a swipe offers to delete it, and a button below starts a new one. The rows come
 * from readTimers and are read again on news from the device and after a deletion, so the page
 * keeps no copy of its own to correct.
 */
import { StyleSheet } from 'react-native';
import { repeatText, timeText } from '../../../../core/language/schedules';
import { useTask } from '../../../../core/screen/useTask';
import { EmptyView } from '../../../../core/ui/EmptyView';
import { SwipeRow } from '../../../../core/ui/SwipeRow';
import { Text } from '../../../../core/ui/Text';
import { pageMargin } from '../../../../core/ui/window';
import { AddButton } from '../../../../device/components/AddButton';
import { ListItem } from '../../../../device/components/ListItem';
import { ListView } from '../../../../device/components/ListView';
import { tell, tellFailure } from '../../../../device/failures';
import { useNews } from '../../ownNotices';
import { DevicePage } from '../../page/DevicePage';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';
import { useAsked } from '../../useAsked';
import { isSame, readTimers, type Timer, weekdays, wordsFor, writeTimer } from './timers';

const most = 10;

/** When the device switches by itself. */
export function TimingList() {
  const t = useTexts();
  const say = usePageWords();
  const { cell } = useParams<'TimingList'>();
  const { push } = useNavigation();
  const list = useAsked(readTimers);
  // Until the first answer there is none, which is not the same as an empty list: rows is empty in
  // both cases, but the add button stays disabled without an answer.
  const { answer, reason, reload } = list;
  const { busy, run } = useTask();
  useNews(reload);
  const rows = answer ?? [];
  const words = wordsFor(reason);

  // Deletes only what the user saw. The timers are read first: one that has changed meanwhile is
  // kept and the user is told, one that is the same is removed, and one that is already gone needs
  // no write.
  const remove = (timer: Timer) =>
    run(async () => {
      const held = (await readTimers()).find(({ id }) => id === timer.id);
      if (held && !isSame(held, timer)) tell(t('common_changed'));
      else if (held) await writeTimer('remove', timer);
      // Runs in all three cases, so the list also shows a change made elsewhere or drops a row
      // that no longer exists. A failed read or write skips it and goes to tellFailure.
      await reload();
    }, tellFailure);

  // The names are handed over from Sunday on, and sunday: 0 tells the same start of counting, so
  // the two have to agree.
  const repeats = ({ schedule }: Timer) =>
    repeatText(schedule, {
      once: say('timing_once'),
      everyDay: say('timing_everyday'),
      weekdays: weekdays.map((day) => say(day)),
      sunday: 0,
    });

  return (
    <DevicePage
      noScroll
      loading={busy}
      shows={list}
      why={words && say(words)}
      header={{ title: say('timing_listTitle') }}
    >
      <ListView
        data={rows}
        shows={list}
        noPull
        emptyView={<EmptyView title={say('timing_noPlan')} />}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          rows.length > 0 ? (
            <Text size={13} dim style={styles.tip}>
              {say('timing_errorTip')}
            </Text>
          ) : null
        }
        contentContainerStyle={styles.list}
        renderItem={(timer) => (
          <SwipeRow action={t('component:delete')} onAction={() => remove(timer)}>
            <ListItem
              subtitle={`${say(timer.turnsOn ? 'timing_openDevice' : 'timing_closeDevice')} | ${repeats(timer)}`}
              onPress={() => push('AddTiming', { cell, timer })}
            >
              <Text size={20}>{timeText(timer.schedule)}</Text>
            </ListItem>
          </SwipeRow>
        )}
      />
      <AddButton
        label={say('timing_addTitle')}
        disabled={!answer || rows.length >= most}
        onPress={() => push('AddTiming', { cell })}
      />
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12, paddingBottom: 130 },
  tip: { marginHorizontal: pageMargin + 4, marginBottom: 10, lineHeight: 18 },
});

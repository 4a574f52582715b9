/*
 * Edits one timer, or a new one if the route brings no timer. What the user touches is kept apart
 * from the timer as last seen, and the two are merged on each render, so the timer underneath can
 * be replaced without losing edits. Saving first reads the timers from the device, compares them
 * with what was seen, and only then writes. A save that returns false keeps the page open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scheduleFor, timeText, weekdaysOf } from '../../../../core/language/schedules';
import { answerOrFindOut } from '../../../../core/screen/answerOrFindOut';
import { useFinish } from '../../../../core/screen/useFinish';
import { useUnsaved } from '../../../../core/screen/useUnsaved';
import { Card } from '../../../../core/ui/Card';
import { FitText } from '../../../../core/ui/FitText';
import { SectionTitle } from '../../../../core/ui/SectionTitle';
import { Touchable } from '../../../../core/ui/Touchable';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { ActionSheet } from '../../../../device/components/ActionSheet';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { ListItem } from '../../../../device/components/ListItem';
import { type HourAndMinute, TimeWheels } from '../../../../device/components/TimeWheels';
import { tell, tellFailure } from '../../../../device/failures';
import { DevicePage } from '../../page/DevicePage';
import { useOnline } from '../../panel';
import { usePageWords, useParams } from '../../routes';
import { t } from '../../texts';
import { isSame, readTimers, type Timer, weekdays, wordsFor, writeTimer } from './timers';

/** So many timers a device keeps. */
const most = 5;

interface Plan {
  time: HourAndMinute;
  days: number[];
  turnsOn: boolean;
}

/**
 * A timer at 07:05 gives the time [7, 5]; without a timer the plan is [0, 0], no days and turning
 * on. The ?? keeps a stored false, which || would turn into true.
 */
const planOf = (timer?: Timer): Plan => ({
  time: (timer ? timeText(timer.schedule) : '00:00').split(':').map(Number) as HourAndMinute,
  days: timer ? weekdaysOf(timer.schedule) : [],
  turnsOn: timer?.turnsOn ?? true,
});

/** A timer: when, on which days, and what happens then. */
export function TimerEdit() {
  const theme = useTheme();
  const say = usePageWords();
  const { timer } = useParams<'AddTiming'>();
  const [seen, setSeen] = useState(timer);
  const [edited, setEdited] = useState<Partial<Plan>>({});
  const { busy, finish } = useFinish();
  const isOnline = useOnline();
  // Follows seen, not the route's timer, because a save that meets a change from elsewhere moves
  // seen on to the newer timer.
  const saved = planOf(seen);
  const { time, days, turnsOn } = { ...saved, ...edited };
  const edit = (change: Partial<Plan>) => setEdited({ ...edited, ...change });

  // Compared as text, so the order of keys and days counts. Spreading saved first keeps its key
  // order whatever was edited, and a value edited back to what it was asks for no confirmation.
  useUnsaved(JSON.stringify({ ...saved, ...edited }) !== JSON.stringify(saved), (leave) =>
    Dialog.show({
      content: say('timing_exitTip'),
      confirmText: say('timing_exit'),
      cancelText: say('timing_cancel'),
      onConfirm: leave,
    }),
  );

  // Sorted so that the order of tapping does not matter: Saturday taken off [1, 6] and put back
  // gives [1, 6] again, which is no unsaved change. The default sort compares as text, which suits
  // the single digits 0 to 6.
  const toggle = (day: number) =>
    edit({ days: days.includes(day) ? days.filter((other) => other !== day) : [...days, day].sort() });

  const save = () =>
    finish(
      async () => {
        // Asked anew, since the timers may have changed while the page was open. The limit holds
        // for new timers only, so one of five can still be changed. The test is for a timer, not
        // for its id, because 0 is a valid id.
        const held = await readTimers();
        if (!timer && held.length >= most) {
          tell(say('timing_overLimit'));
          return false;
        }
        const now = held.find(({ id }) => id === timer?.id);
        // Stops before another phone's change is overwritten. If the timer still exists, it
        // becomes the seen one, the user's edits stay on top, and false keeps the page open for a
        // second save. If it is gone, now is undefined and true lets the page close, as there is
        // nothing left to change.
        if (timer && !isSame(now, seen)) {
          tell(t('common_changed'));
          if (now) setSeen(now);
          return !now;
        }
        const plan = { schedule: scheduleFor(time, days), turnsOn };
        // If the answer to the write gets lost, the second function reads the timers and looks for
        // one with the same schedule and action. The id cannot serve for that, since a new timer
        // has none until the device gives it.
        await answerOrFindOut(
          writeTimer(timer ? 'change' : 'add', { ...plan, id: timer?.id }),
          // No two have the same time.
          async () => (await readTimers()).some((held) => isSame(held, plan)),
        );
        tell(say('timing_saveSuccess'));
      },
      (reason) => tellFailure(reason, say(wordsFor(reason) ?? 'timing_saveFailure') || undefined),
    );

  const chooseAction = () =>
    ActionSheet.show({
      options: [
        { label: say('timing_openDevice'), value: 1 },
        { label: say('timing_closeDevice'), value: 0 },
      ],
      value: Number(turnsOn),
      onChange: (action) => edit({ turnsOn: action === 1 }),
    });

  return (
    <DevicePage
      header={{ title: say(timer ? 'timing_modifyTitle' : 'timing_addTitle') }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
      foot={
        <Button onPress={save} busy={busy} disabled={!isOnline}>
          {say('timing_save')}
        </Button>
      }
    >
      <SectionTitle style={styles.heading}>{say('timing_executeTime')}</SectionTitle>
      <Card>
        <TimeWheels value={time} onChange={(next) => edit({ time: next })} />
      </Card>
      <Card>
        <ListItem extra={say(turnsOn ? 'timing_openDevice' : 'timing_closeDevice')} onPress={chooseAction}>
          {say('timing_executeWay')}
        </ListItem>
      </Card>
      <View>
        <SectionTitle style={styles.heading}>{say('timing_repeat')}</SectionTitle>
        <View style={styles.days}>
          {weekdays.map((name, day) => {
            // The index is the number of the day, so the names must stay in order from Sunday, 0,
            // to Saturday, 6.
            const isOn = days.includes(day);
            return (
              <Touchable
                key={name}
                role="checkbox"
                aria-checked={isOn}
                throttle={false}
                onPress={() => toggle(day)}
                style={[styles.day, { backgroundColor: isOn ? theme.primary : theme.surface }]}
              >
                <FitText size={13} smallest={9} align="center" color={isOn ? theme.onPrimary : theme.subText}>
                  {say(name)}
                </FitText>
              </Touchable>
            );
          })}
        </View>
      </View>
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 24, gap: 16 },
  heading: { marginBottom: -8 },
  days: { flexDirection: 'row', gap: 4, marginHorizontal: pageMargin, marginTop: 20 },
  day: { flex: 1, height: 42, borderRadius: 21, paddingHorizontal: 3, justifyContent: 'center' },
});

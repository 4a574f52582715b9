/*
 * Lets the user switch one daily inspection on or off and pick its time. Both the switch and the
 * time sheet end in the same onChange, which takes a partial round, so a single set of rules
 * covers merging, confirming, writing and telling the result. The settings hold all rounds
 * together, though this card changes only its own. The time row depends on the switch and
 * disappears while the round is off.
 */
import { StyleSheet } from 'react-native';
import { timeOfDay } from '../../../core/language/dates';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
import { Card } from '../../../core/ui/Card';
import { present } from '../../../core/ui/present';
import { toast } from '../../../core/ui/toast';
import { WheelSheet } from '../../../core/ui/WheelSheet';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { SwitchRow } from '../../../service/components/SwitchRow';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t, useTexts } from '../../../service/texts';
import type { RoundTime } from './records';
import { chosenTimeOf, movedTo, nameOfRound, timesOf } from './roundTimes';

interface RoundTimeCardProps {
  round: RoundTime;
  /**
   * Used only to keep the element ids of the time rows apart.
   */
  position: number;
  /** No other inspection is on. */
  isLast: boolean;
  /** It stands for several cameras. */
  isForMany: boolean;
  settings: Settings<{ rounds: RoundTime[] }>;
  /** Gives back how the round stands then. */
  write: (change: Partial<RoundTime>) => Promise<RoundTime>;
}

/** One of the daily inspections: whether it runs, and when. */
export function RoundTimeCard({ round, position, isLast, isForMany, settings, write }: RoundTimeCardProps) {
  const t = useTexts();
  // onChange is kept apart because the switch reports a boolean while the setting takes a partial
  // round; the rest is spread onto the switch row.
  const { onChange, ...setting } = useSetting(settings, {
    // Merges the change into the round with the same index and leaves the others as they are. With
    // { switchStatus: 'off' }, the round keeps its time and only its switch differs.
    sets: (next: Partial<RoundTime>, { rounds }) => ({
      rounds: rounds.map((other) => (other.index === round.index ? { ...other, ...next } : other)),
    }),
    // Asks only when the last active round is being switched off. A change of time carries no
    // switchStatus, so it passes without a question.
    confirm: async ({ switchStatus }) => switchStatus !== 'off' || !isLast || mayEndAll(),
    // The message comes after the write has succeeded and is built from the round that write gives
    // back, not from the one this card was drawn with. For several cameras a general text is used
    // instead.
    write: async (next) => {
      const written = await write(next);
      toast.info(isForMany ? t('switch.status.success') : whatChanged(written));
    },
    onFailure: (reason) => tellFailure(reason, t('result.failure.setting')),
  });
  const { switchStatus, timeTimp, timeType } = round;
  const isOn = switchStatus === 'on';
  // The time is offered only for a round that is on and whose setting has not failed; the switch
  // row draws its divider under the same condition.
  const hasTime = isOn && !setting.failed;
  return (
    <Card style={styles.card}>
      <SwitchRow
        title={t(nameOfRound(round))}
        value={isOn}
        {...setting}
        onChange={(on) => onChange({ switchStatus: on ? 'on' : 'off' })}
        noDivider={!hasTime}
        elementId="QuvoProtectInspection_timeSwitch_c3f53f"
      />
      {hasTime && (
        <SettingsRow
          title={t('inspection.setting.time')}
          extra={t('inspection.setting.time.today', { time: timeOfDay(timeTimp, timeType) })}
          noDivider
          onPress={() => chooseTime(round, (time) => onChange(movedTo(time)))}
          elementId={`QuvoInspectionTime_timeSelect_458a45_${position}`}
        />
      )}
    </Card>
  );
}

/**
 * Says 'update' for any round that is on afterwards, whether it was just switched on or only moved
 * to another time.
 */
const whatChanged = (round: RoundTime) =>
  t('inspection.setting.time.told', {
    round: t(nameOfRound(round)),
    what: t(round.switchStatus === 'on' ? 'inspection.setting.time.update' : 'inspection.setting.time.close'),
  });

const mayEndAll = () =>
  confirmed({
    content: t('inspection.setting.tip.content'),
    confirmId: 'QuvoInspectionTime_closeAllConfirm_b6cf27',
  });

/**
 * The sheet has a single column, so its values are arrays of one and the confirmed time is the
 * first entry. The caller turns that time into a change with movedTo.
 */
const chooseTime = (round: RoundTime, onChoose: (time: string) => void) =>
  present((sheet) => (
    <WheelSheet
      {...sheet}
      maskStays
      title={t(nameOfRound(round))}
      columns={[{ label: t('inspection.setting.time'), choices: timesOf(round) }]}
      values={[chosenTimeOf(round)]}
      cancelText={t('button.cancel')}
      confirmText={t('button.ok')}
      cancelId="QuvoInspectionModal_close_6b54c5"
      confirmId="QuvoInspectionModal_confirm_6866e4"
      onConfirm={([time]) => onChoose(time)}
    />
  ));

const styles = StyleSheet.create({ card: { marginBottom: 12 } });

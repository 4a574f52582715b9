import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLeft, timeParts, toSeconds, useCountDown } from '../../../../core/screen/useCountDown';
import { useTask } from '../../../../core/screen/useTask';
import { Card } from '../../../../core/ui/Card';
import { FitText } from '../../../../core/ui/FitText';
import { SectionTitle } from '../../../../core/ui/SectionTitle';
import { Text } from '../../../../core/ui/Text';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { ListItem } from '../../../../device/components/ListItem';
import { TimeWheels } from '../../../../device/components/TimeWheels';
import { tell, tellFailure } from '../../../../device/failures';
import { useNews } from '../../ownNotices';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { t, useTexts } from '../../texts';
import { useAsked } from '../../useAsked';
import { useValue } from '../../values';
import { Ring } from '../Ring';
import { type Countdown, isSame, readCountdown, setCountdown } from './countdown';

/** In minutes. */
const usual = [1, 5, 10];

/** Switches the device later. The time runs on the device; the page shows what is left of it. */
export function CountdownPage() {
  const say = usePageWords();
  const { answer, failed, reason, reload } = useAsked(async () => ({
    running: await readCountdown(),
  }));
  const { value: power, isUnread, readAgain } = useValue('switch');
  const [time, setTime] = useState<[hours: number, minutes: number]>([0, 1]);
  const { busy, run } = useTask();
  const isRunning = useCountDown(answer?.running?.endsAt, isLeft, reload);
  useNews(reload);

  const write = (task: () => Promise<unknown>, isMeant?: () => Promise<boolean>) =>
    run(() => task().then(reload), tellFailure, isMeant);

  /** What is to happen follows from what the device does now, so that has to be known. */
  const start = (minutes: number) => write(() => setCountdown(minutes * 60, Number(power) === 0));

  const stop = (seen: Countdown) =>
    write(
      async () => {
        // Another phone may have stopped it, and even started another.
        if (!isSame(await readCountdown(), seen)) return tell(t('common_changed'));
        await setCountdown(0, seen.turnsOn);
        setTime([Math.floor(seen.length / 3600) % 24, Math.floor(seen.length / 60) % 60]);
      },
      () =>
        Dialog.confirmed({
          content: say('countdown_closeTip'),
          confirmText: say('countdown_stopTimer'),
        }),
    );

  const isReady = answer && power !== undefined;
  return (
    <DevicePage
      loading={busy}
      shows={{
        answer: isReady || undefined,
        failed: failed || isUnread,
        reason,
        reload: failed ? reload : readAgain,
      }}
      header={{ title: say('countdown_titleName') }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {answer?.running && isRunning ? (
        <Running countdown={answer.running} onStop={stop} />
      ) : (
        isReady && (
          <>
            <Card style={styles.wheels}>
              <TimeWheels duration value={time} onChange={setTime} />
              <Button disabled={time[0] + time[1] === 0} onPress={() => start(time[0] * 60 + time[1])}>
                {say('countdown_startTime')}
              </Button>
            </Card>
            <Usual onChoose={start} />
          </>
        )
      )}
    </DevicePage>
  );
}

function Usual({ onChoose }: { onChoose: (minutes: number) => void }) {
  const t = useTexts();
  const say = usePageWords();
  return (
    <View>
      <SectionTitle>{say('countdown_quickCountdownTitle')}</SectionTitle>
      <Card>
        {usual.map((minutes) => (
          <ListItem key={minutes} noArrow onPress={() => onChoose(minutes)}>
            {t('panel:minutes', { minutes })}
          </ListItem>
        ))}
      </Card>
    </View>
  );
}

interface RunningProps {
  countdown: Countdown;
  onStop: (countdown: Countdown) => void;
}

function Running({ countdown, onStop }: RunningProps) {
  const say = usePageWords();
  const left = useCountDown(countdown.endsAt, toSeconds);
  const { minutes, seconds } = timeParts(left);
  const hours = Math.floor(left / 3_600_000);
  const clock = [hours, ...[minutes, seconds].map((part) => String(part).padStart(2, '0'))].join(':');
  return (
    <View style={styles.running}>
      <Ring share={countdown.length ? left / 1000 / countdown.length : 0.5}>
        <Text size={13} align="center" dim>
          {say(countdown.turnsOn ? 'countdown_open' : 'countdown_close')}
        </Text>
        <FitText size={36} bold align="center" role="timer" style={styles.clock}>
          {clock}
        </FitText>
      </Ring>
      <Button type="border" onPress={() => onStop(countdown)} style={styles.stop}>
        {say('countdown_stopTimer')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 40, gap: 20 },
  wheels: { padding: 16, gap: 16 },
  running: { alignItems: 'center', gap: 40, paddingTop: 40 },
  clock: { fontVariant: ['tabular-nums'] },
  stop: { minWidth: 180 },
});

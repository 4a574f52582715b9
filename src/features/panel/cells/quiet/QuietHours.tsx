import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { timeOfDay } from '../../../../core/language/dates';
import { useTask } from '../../../../core/screen/useTask';
import { useUnsaved } from '../../../../core/screen/useUnsaved';
import { Card } from '../../../../core/ui/Card';
import { Rows } from '../../../../core/ui/Rows';
import { Text } from '../../../../core/ui/Text';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { ListItem } from '../../../../device/components/ListItem';
import { useTimeColumns } from '../../../../device/components/TimeWheels';
import { WheelSheet } from '../../../../device/components/WheelSheet';
import { tell, tellFailure } from '../../../../device/failures';
import { useNews } from '../../ownNotices';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { useAsked } from '../../useAsked';
import { type QuietHours as Hours, readQuietHours, setQuietHours } from './quietHours';

/** Line by line. */
const explanation = ['no_disturbing_title', 'no_disturbing_first_describe', 'no_disturbing_second_describe'];

type Times = Pick<Hours, 'startTime' | 'endTime'>;

/** Between which times the robot neither cleans nor speaks. */
export function QuietHours() {
  const say = usePageWords();
  const asked = useAsked(readQuietHours);
  const { answer: saved, reload } = asked;
  const [edited, setEdited] = useState<Partial<Times>>({});
  const { busy, run } = useTask();
  useNews(reload);

  const hours = saved && { ...saved, ...edited };
  const isChanged = hours?.startTime !== saved?.startTime || hours?.endTime !== saved?.endTime;
  useUnsaved(isChanged, (leave) =>
    Dialog.show({
      title: say('notice'),
      content: say('notice_content'),
      confirmText: say('notice_exit'),
      onConfirm: leave,
    }),
  );

  const save = (changes: Partial<Hours>) =>
    run(async () => {
      await setQuietHours(changes);
      await reload();
      setEdited({});
      tell(say('save_success'));
    }, tellFailure);

  return (
    <DevicePage
      title={say('no_disturbing')}
      shows={asked}
      foot={
        hours?.unlock && (
          <Button onPress={() => save(edited)} busy={busy} disabled={!isChanged}>
            {say('save')}
          </Button>
        )
      }
    >
      {hours && (
        <Card>
          <ListItem
            loading={busy}
            toggle={{ value: hours.unlock, onChange: (unlock) => save({ ...edited, unlock }) }}
          >
            {say('no_disturbing')}
          </ListItem>
          {hours.unlock && <TimeRows times={hours} onChange={(time) => setEdited({ ...edited, ...time })} />}
        </Card>
      )}
      <View style={styles.explanation}>
        {explanation.map((key) => (
          <Text key={key} size={13} dim style={styles.line}>
            {say(key)}
          </Text>
        ))}
      </View>
    </DevicePage>
  );
}

function TimeRows({ times, onChange }: { times: Times; onChange: (time: Partial<Times>) => void }) {
  const say = usePageWords();
  const clock = useTimeColumns(false);
  const { startTime, endTime } = times;
  const choose = (name: keyof Times, title: string) =>
    WheelSheet.show({
      ...clock,
      title,
      cancelText: say('cancle_title'),
      confirmText: say('confirm_title'),
      values: [Math.floor(times[name] / 3600), Math.floor(times[name] / 60) % 60],
      onConfirm: ([hour, minute]) => onChange({ [name]: hour * 3600 + minute * 60 }),
    });
  return (
    <Rows>
      <ListItem extra={timeOfDay(startTime)} onPress={() => choose('startTime', say('begin_time'))}>
        {say('begin_time')}
      </ListItem>
      <ListItem
        subtitle={endTime > startTime ? undefined : say('next_day')}
        extra={timeOfDay(endTime)}
        onPress={() => choose('endTime', say('end_time'))}
      >
        {say('end_time')}
      </ListItem>
    </Rows>
  );
}

const styles = StyleSheet.create({
  explanation: { marginHorizontal: pageMargin + 4, marginVertical: 14, gap: 6 },
  line: { lineHeight: 18 },
});

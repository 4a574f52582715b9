import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { ListItem } from '../../../../device/components/ListItem';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { useValue } from '../../values';
import { chooseLength, useLengthWords } from '../chooseLength';
import { ValueItem } from '../ValueItem';

/** After how long a door that stays open raises the alarm, in minutes. */
export function AlarmTime() {
  const say = usePageWords();
  const inWords = useLengthWords();
  const time = useValue('alarm_time');
  const title = say('alarm_timeSetting');
  return (
    <DevicePage>
      <PageTitle>{say('alarm_alarm')}</PageTitle>
      <Card>
        <ListItem noArrow extra={say('alarm_stillOpen')}>
          {say('alarm_alarm')}
        </ListItem>
        <ValueItem
          title={title}
          of={time}
          onChoose={() => chooseLength({ title, minutes: Number(time.value), onChoose: time.write })}
          noDivider
        >
          {inWords(Number(time.value))}
        </ValueItem>
      </Card>
    </DevicePage>
  );
}

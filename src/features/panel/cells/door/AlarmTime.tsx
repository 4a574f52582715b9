import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { ListItem } from '../../../../device/components/ListItem';
import { useTimeColumns } from '../../../../device/components/TimeWheels';
import { WheelSheet } from '../../../../device/components/WheelSheet';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useValue } from '../../values';
import { ValueItem } from '../ValueItem';

/** After how long a door that stays open raises the alarm. */
export function AlarmTime() {
  const t = useTexts();
  const say = usePageWords();
  const time = useValue('alarm_time');
  const wheels = useTimeColumns(true);
  const title = say('alarm_timeSetting');
  const length = { hours: Math.floor(Number(time.value) / 60), minutes: Number(time.value) % 60 };

  const choose = () =>
    WheelSheet.show({
      ...wheels,
      title,
      values: [length.hours, length.minutes],
      onConfirm([hours, minutes]) {
        if (hours || minutes) time.write(hours * 60 + minutes);
      },
    });

  function inWords() {
    if (!length.hours) return t('panel:minutes', length);
    return t(length.minutes ? 'panel:hoursAndMinutes' : 'panel:hours', length);
  }

  return (
    <DevicePage>
      <PageTitle>{say('alarm_alarm')}</PageTitle>
      <Card>
        <ListItem extra={say('alarm_stillOpen')}>{say('alarm_alarm')}</ListItem>
        <ValueItem title={title} of={time} onChoose={choose}>
          {inWords()}
        </ValueItem>
      </Card>
    </DevicePage>
  );
}

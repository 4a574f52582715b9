import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { present } from '../../../../core/ui/present';
import { Screen } from '../../../../device/components/Screen';
import { WheelSheet } from '../../../../device/components/WheelSheet';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useValue } from '../../values';
import { ValueItem } from '../ValueItem';

/** In seconds. */
const choices = Array.from({ length: 12 }, (_, index) => (index + 1) * 10);

/** How long the door takes from one end to the other. */
export function TravelTime() {
  const t = useTexts();
  const say = usePageWords();
  const time = useValue('run_time');
  const title = say('travelsetting_travelTimeSetting');
  const inSeconds = (seconds: unknown) => t('panel:seconds', { seconds: String(seconds) });

  const choose = () =>
    present((sheet) => (
      <WheelSheet
        {...sheet}
        title={title}
        confirmText={say('travelsetting_confirm')}
        columns={[{ label: title, choices: choices.map((value) => ({ value, label: inSeconds(value) })) }]}
        values={[Number(time.value)]}
        onConfirm={([seconds]) => time.write(seconds)}
      />
    ));

  return (
    <Screen>
      <PageTitle>{title}</PageTitle>
      <Card>
        <ValueItem title={title} of={time} onChoose={choose} noDivider>
          {inSeconds(time.value)}
        </ValueItem>
      </Card>
    </Screen>
  );
}

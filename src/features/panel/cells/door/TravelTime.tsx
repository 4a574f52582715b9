import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useValue } from '../../values';
import { chooseSeconds } from '../chooseSeconds';
import { ValueItem } from '../ValueItem';

const choices = Array.from({ length: 12 }, (_, index) => (index + 1) * 10);

/** How long the door takes from one end to the other. */
export function TravelTime() {
  const t = useTexts();
  const say = usePageWords();
  const time = useValue('run_time');
  const title = say('travelsetting_travelTimeSetting');

  const choose = () =>
    chooseSeconds({
      title,
      confirmText: say('travelsetting_confirm'),
      choices,
      seconds: Number(time.value),
      onChoose: time.write,
    });

  return (
    <DevicePage>
      <PageTitle>{title}</PageTitle>
      <Card>
        <ValueItem title={title} of={time} onChoose={choose}>
          {t('panel:seconds', { seconds: String(time.value) })}
        </ValueItem>
      </Card>
    </DevicePage>
  );
}

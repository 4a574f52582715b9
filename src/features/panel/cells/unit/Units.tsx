/*
 * Offers the units as radio rows and marks the one in the shared values. A choice goes through
 * setUnit, which updates those values, and the mark moves with them.
 */
import { useTask } from '../../../../core/screen/useTask';
import { Card } from '../../../../core/ui/Card';
import { Icon } from '../../../../core/ui/Icon';
import { ListItem } from '../../../../device/components/ListItem';
import { Screen } from '../../../../device/components/Screen';
import { tell, tellFailure } from '../../../../device/failures';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useKnown } from '../../values';
import { setUnit, type Unit, unitKey, units } from './unit';

export function Units() {
  const t = useTexts();
  const say = usePageWords();
  // Only looked up here, not read from the phone; as long as the value is unknown, no row is
  // marked.
  const { value } = useKnown(unitKey);
  const { run } = useTask();

  const choose = (unit: Unit) =>
    run(async () => {
      // Saves on the phone before it changes the shared value, so if saving fails the mark stays
      // where it was and the failure is told.
      await setUnit(unit);
      tell(say('save_success', t('common:saveSuccess')));
    }, tellFailure);

  return (
    <Screen title={say('measure_unit')}>
      <Card>
        {Object.entries(units).map(([unit, name]) => (
          <ListItem
            key={unit}
            role="radio"
            aria-checked={unit === value}
            onPress={() => unit !== value && choose(unit as Unit)}
            noArrow
            extra={unit === value && <Icon name="checked" size={20} />}
          >
            {say(name)}
          </ListItem>
        ))}
      </Card>
    </Screen>
  );
}

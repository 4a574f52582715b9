import { panelStore } from '../../panel';
import { useValue } from '../../values';
import { type Consumable, consumables, remainderOf } from './consumables';

/** How a part of the robot stands, whoever looks after it. */
export function useConsumable(part: Consumable) {
  const used = useValue(consumables[part].usedHours);
  const life = panelStore.useStore(({ panel }) => panel.device.productProperties?.saveDays?.[part]);
  return { ...used, remainder: remainderOf(used.value, life) };
}

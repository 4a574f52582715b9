import { panelStore } from '../../panel';
import { useValue } from '../../values';

/** The parts of a robot that wear, with refs that are the same in every product. */
export const consumables = {
  edgeBrush: { usedHours: '12601', reset: { 20501: 0 }, glyph: 'edgeBrush' },
  rollerBrush: { usedHours: '12602', reset: { 20501: 1 }, glyph: 'rollerBrush' },
  filterElement: { usedHours: '12603', reset: { 20502: 2 }, glyph: 'filter' },
} as const;
export type Consumable = keyof typeof consumables;

export const resetService = '20500';

/** What is left of a part's life, in hours and per cent. Nothing where its use or its life isn't known. */
export function remainderOf(used: unknown, life: unknown) {
  const total = Number(life);
  const hours = Math.max(total - Number(used ?? Number.NaN), 0);
  const percent = Math.min(Math.round((100 * hours) / total), 100);
  return Number.isNaN(percent) ? undefined : { hours, percent };
}

/** How a part of the robot stands, whoever looks after it. */
export function useConsumable(part: Consumable) {
  const used = useValue(consumables[part].usedHours);
  const life = panelStore.useStore(({ panel }) => panel.device.productProperties?.saveDays?.[part]);
  return { ...used, remainder: remainderOf(used.value, life) };
}

/** In per cent. */
const little = 20;

export const isWorn = (percent: number) => percent < little;

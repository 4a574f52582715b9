import { t } from '../../service/texts';

const day = 86_400;

/** How long a plan lasts, in the largest unit that it fills. Plans count 31 days a month and 372 a year. */
export function termOf(seconds: number): { unit: 'year' | 'month' | 'day'; count: number } {
  const days = seconds / day;
  if (days % 372 === 0) return { unit: 'year', count: days / 372 };
  if (days % 31 === 0) return { unit: 'month', count: days / 31 };
  return { unit: 'day', count: days };
}

/** What a plan is called by its length: "Yearly Plan". */
export function planNameOf(seconds = 0) {
  if (!seconds) return '';
  const { unit, count } = termOf(seconds);
  return unit === 'day' ? `${count} ${t('good.day')}` : t(`good.${unit}`);
}

/** What a price is for: "yr", or "mo" for everything shorter. */
export const priceUnitOf = (seconds: number) =>
  t(termOf(seconds).unit === 'year' ? 'good.model.year' : 'good.model.month');

export const cameraCountText = (count: number) =>
  count === 1 ? t('good.model.deviceNumber.single') : t('good.model.deviceNumber.more', { number: count });

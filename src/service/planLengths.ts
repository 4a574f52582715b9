import { t } from './texts';

const day = 86_400;

/** How long a plan lasts, in the largest unit that it fills. Plans count 31 days a month and 372 a year. */
function lengthOf(seconds: number): { unit: 'year' | 'month' | 'day'; count: number } {
  const days = seconds / day;
  if (days % 372 === 0) return { unit: 'year', count: days / 372 };
  if (days % 31 === 0) return { unit: 'month', count: days / 31 };
  return { unit: 'day', count: days };
}

/** How long a plan lasts: "2 Months". */
export function lengthText(seconds: number) {
  const { unit, count } = lengthOf(seconds);
  return t(`time.${unit}s`, { remain: count });
}

/** Days as they are, also where they would make a month. */
export const daysText = (days: number | string) => t('time.days', { remain: days });

/** The cycle in which a subscription is paid: "Month", or "3 Months". */
export function cycleText(seconds: number) {
  const { unit, count } = lengthOf(seconds);
  return count > 1 ? lengthText(seconds) : t(`time.${unit}`);
}

/** What a plan is called by its length: "Yearly Plan", "Monthly Plan *3". */
export function planNameOf(seconds = 0) {
  if (!seconds) return '';
  const { unit, count } = lengthOf(seconds);
  return unit === 'day' || count > 1 ? t(`good.${unit}s`, { number: count }) : t(`good.${unit}`);
}

/** What a price buys: a "yr", "2 yr" or "30 Days". */
export function priceUnitOf(seconds: number) {
  const { unit, count } = lengthOf(seconds);
  if (unit === 'day') return cycleText(seconds);
  return count > 1 ? t(`good.model.${unit}s`, { number: count }) : t(`good.model.${unit}`);
}

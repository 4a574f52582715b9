import { t } from './texts';

const day = 86_400;
const month = 31;
const year = 372;

/** How long a plan lasts, in the largest unit that it fills. Plans count 31 days a month and 372 a year. */
export function periodText(seconds: number) {
  const days = seconds / day;
  if (days % year === 0) return unitText('year', days / year);
  if (days % month === 0) return unitText('month', days / month);
  return t('time.days', { remain: days });
}

/** The unit alone, as the cycle in which a subscription is paid. */
export function cycleText(seconds: number) {
  const days = seconds / day;
  const unit = days % year === 0 ? 'year' : days % month === 0 ? 'month' : 'day';
  return t(`time.${unit}`, { remain: '' }).trim();
}

function unitText(unit: 'year' | 'month', count: number) {
  return count > 1 ? t(`time.${unit}s`, { remain: count }) : t(`time.${unit}`, { remain: count });
}

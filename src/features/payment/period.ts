import { t } from '../../service/texts';
import { termOf } from '../plans/terms';

/** How long a plan lasts, in the largest unit that it fills. */
export function periodText(seconds: number) {
  const { unit, count } = termOf(seconds);
  return t(unit === 'day' || count > 1 ? `time.${unit}s` : `time.${unit}`, { remain: count });
}

/** The unit alone, as the cycle in which a subscription is paid. */
export const cycleText = (seconds: number) => t(`time.${termOf(seconds).unit}`, { remain: '' }).trim();

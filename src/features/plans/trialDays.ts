import { daysIn } from '../../core/shell/dates';

/** A free plan that a camera could have. */
export interface Trial {
  /** Seconds; none without a trial. */
  serviceTime?: number;
  /** It comes before a subscription: a flag, or a 1 of any type. */
  hasBindGoods?: boolean | number | string;
  /** Days, where it comes alone. */
  onlyFeeStrategyDays?: number;
}

/** How many days a camera could be served for free. */
export function trialDaysOf({ serviceTime, hasBindGoods, onlyFeeStrategyDays }: Trial = {}) {
  if (!serviceTime) return undefined;
  return (Number(hasBindGoods) !== 1 && onlyFeeStrategyDays) || daysIn(serviceTime);
}

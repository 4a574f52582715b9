import { daysIn } from '../../../core/language/dates';
import type { PlanGood } from '../records';
import { type ForSale, hasPrice, offerOf } from '../shop/forSale';
import { withSpecs } from '../withSpecs';

/** A plan that a camera can have for free. */
export interface Trial {
  level: string;
  seats: number;
  /** Seconds, before the subscription that it comes with; without one, as long as `days`. */
  serviceTime: number;
  /** How long it lasts where it is taken alone. */
  days: number;
  /** Follows it, and has to be paid from then on. Without a price that can be read, the trial comes alone. */
  subscription?: ForSale;
}

/** It leads into a subscription. */
export type BoundTrial = Trial & { subscription: ForSale };

export interface TrialReply {
  /** Seconds; none without a trial. */
  serviceTime?: number;
  level?: string;
  allowDeviceNum?: number;
  onlyFeeStrategyDays?: number;
  hasBindGoods?: boolean | number | string;
  bindGoodsData?: BoundGood;
}

interface BoundGood extends Omit<PlanGood, 'goodsId'> {
  id: PlanGood['goodsId'];
  specJson?: string;
}

export function trialOf(reply: TrialReply = {}): Trial | undefined {
  const { serviceTime, level = 'Basic', allowDeviceNum = 1, onlyFeeStrategyDays, hasBindGoods } = reply;
  if (!serviceTime) return undefined;
  return {
    ...{ level, serviceTime, seats: allowDeviceNum },
    days: onlyFeeStrategyDays || daysIn(serviceTime),
    subscription: Number(hasBindGoods) === 1 ? subscriptionOf(reply) : undefined,
  };
}

/** How many days a camera could be served for free. */
export const trialDaysOf = (trial?: Trial) =>
  trial && (trial.subscription ? daysIn(trial.serviceTime) : trial.days);

function subscriptionOf({ bindGoodsData }: TrialReply): ForSale | undefined {
  if (!bindGoodsData) return undefined;
  const { id: goodsId, level = 'Basic', channelNum = 1, ...good } = withSpecs(bindGoodsData);
  // What is cheaper at first elsewhere is free at first here.
  const price = { mktPrice: undefined, preferentialPrice: undefined };
  const subscription = offerOf({ ...good, goodsId, level, channelNum, ...price });
  return hasPrice(subscription) ? subscription : undefined;
}

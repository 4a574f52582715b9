import { daysIn } from '../../../core/language/dates';
import { type ForSale, hasPrice } from '../shop/forSale';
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
  bindGoodsData?: BoundGoods & { specJson?: string };
}

interface BoundGoods {
  id: number | string;
  level?: string;
  channelNum?: number | string;
  isRenew?: number | string;
  serviceTime: number;
  salePrice: number | string;
  curSymbol?: string;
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
  const goods = withSpecs(bindGoodsData);
  const subscription = {
    id: goods.id,
    level: goods.level ?? 'Basic',
    cameras: Number(goods.channelNum ?? 1),
    serviceTime: Number(goods.serviceTime),
    renews: Number(goods.isRenew) === 1,
    symbol: goods.curSymbol ?? '',
    price: goods.salePrice,
  };
  return hasPrice(subscription) ? subscription : undefined;
}

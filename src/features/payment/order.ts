import { recordIn } from '../../core/shell/json';

/** An order as the cloud tells it. Numbers may come as texts. */
export interface VasOrder {
  orderNo: string;
  /** 0 unpaid, 1 paid, 2 closed, 4 refunded. */
  orderStatus: number | string;
  /** 1 once a paid order is delivered. */
  shipStatus: number | string;
  /** Moments in seconds since 1970. */
  createTime?: number | string;
  shipTimes?: number | string;
  /** The name of the way that it was paid. */
  payName?: string;
  currencySymbol: string;
  orderAmount: number | string;
  /** Seconds in which an unpaid order can still be paid. */
  lifeTimes?: number | string;
  deviceName?: string;
  deviceId?: string;
  channelId?: string;
  productId?: string;
  /** "on" for a subscription that renews itself. */
  autoRenewalStatus?: string;
  /** The payer or the bank says that it has been paid, and the cloud has not heard of it yet. */
  isBeingPaid?: boolean;
  /** The payer has at least gone off to pay it. */
  mayBePaid?: boolean;
  /** The first one stands for the order where one is needed. */
  goodList?: Good[];
}

export interface Good {
  goodId: number | string;
  goodTypeId: number | string;
  goodNum?: number;
  /** Seconds. */
  serviceTime: number;
  salePrice: number | string;
  /** Days, of cloud storage only. */
  remainDay?: number;
  goodsColor?: string;
  /** JSON text of a `GoodSpec`. */
  spec?: string;
}

interface GoodSpec {
  /** How many cameras the plan covers. */
  channelNum?: number;
  level?: string;
  /** The plan that an upgrade replaces. */
  deductStrategyId?: string;
}

/** The cloud's numbers for what is sold: cloud storage, and the plans by what it calls them elsewhere. */
export const goodTypes = { storage: 0, vipStrategy: 4, glintraStrategy: 7 } as const;

export const goodsOf = ({ goodList }: VasOrder) => goodList ?? [];

export const specOf = (good: Good | undefined): GoodSpec => recordIn(good?.spec) ?? {};

/** The cloud's own numbers for orders that cannot be paid any more. */
export const refusals = { paidAlready: 13408, expired: 13405 };

export type OrderState = 'unpaid' | 'unShip' | 'dealDone' | 'close' | 'refundSuccess';

/** How the cloud tells of one that was cancelled. */
export const cancelled = { orderStatus: 2 };

/**
 * An unpaid order whose time has run out counts as closed. One in a state that the app does not know yet is on its way.
 */
export function stateOf({ orderStatus, shipStatus, lifeTimes, isBeingPaid }: VasOrder): OrderState {
  switch (Number(orderStatus)) {
    case 0:
      if (isBeingPaid) return 'unShip';
      return Number(lifeTimes) > 0 ? 'unpaid' : 'close';
    case 1:
      return Number(shipStatus) === 1 ? 'dealDone' : 'unShip';
    case 2:
      return 'close';
    case 4:
      return 'refundSuccess';
    default:
      return 'unShip';
  }
}

/**
 * Money has come for it once, though it may have gone back since. Only what the cloud says in so many words counts: an
 * order in an unknown state may still wait for its money.
 */
export const wasPaid = ({ orderStatus }: VasOrder) => [1, 4].includes(Number(orderStatus));

/** What analytics are told of a plan that is paid. */
export const planFields = (order: VasOrder | undefined) =>
  order && {
    v_plan_amount: order.orderAmount,
    v_plan_amount_currency_type: order.currencySymbol,
    v_plan_select: goodsOf(order)[0]?.goodId,
  };

/** What analytics call the service that an order belongs to. The number 0 tells them nothing. */
export function serviceTypeOf(order: VasOrder) {
  const [good] = goodsOf(order);
  if (!good?.goodTypeId) return 'unkown';
  const names: Record<string, string> = {
    [goodTypes.storage]: 'VIP',
    [goodTypes.vipStrategy]: 'VIP',
    [goodTypes.glintraStrategy]: 'Glintra',
  };
  return names[good.goodTypeId] ?? good.goodTypeId;
}

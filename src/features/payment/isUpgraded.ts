import type { ServicePostOptions } from '../../core/cloud/servicePost';
import { doubts, isBeingPaid } from './doubts';
import { newestOrders } from './newestOrders';
import { goodsOf, specOf, stateOf, type VasOrder } from './order';
import { listedAs } from './orderCalls';

/**
 * Whether a larger plan was paid that takes the place of this one: a second would be charged, too. Of one that is
 * delivered the plan itself tells, but not an order for another that still `waits` for its money.
 */
export async function isUpgraded(
  planId: number | string,
  { waits, ...options }: ServicePostOptions & { waits?: VasOrder } = {},
) {
  const statuses = [listedAs.unpaid, listedAs.unShip];
  if (waits) statuses.push(listedAs.dealDone);
  const known = await doubts.all();
  const lists = await Promise.all(statuses.map((status) => newestOrders(status, options)));
  return lists.flat().some((order) => {
    const replaces = specOf(goodsOf(order)[0]).deductStrategyId;
    if (order.orderNo === waits?.orderNo || String(replaces) !== String(planId)) return false;
    // What was larger already when the other one was ordered may have been sold to grow once more.
    const shipped = Number(order.shipTimes);
    if (shipped > 0 && shipped < Number(waits?.createTime)) return false;
    // What the cloud has not heard of until an order ends was never paid.
    const isBooking = isBeingPaid(known[order.orderNo]) && Number(order.lifeTimes) > 0;
    return ['unShip', 'dealDone'].includes(stateOf({ ...order, isBeingPaid: isBooking }));
  });
}

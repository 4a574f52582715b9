import { doubts, isBeingPaid } from '../../payment/doubts';
import { goodsOf, specOf, stateOf } from '../../payment/order';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** Whether a larger plan can be had in the place of a subscription, or is on its way already. */
export async function largerPlanFor({ id, renewFlag, strategyStatus }: Plan) {
  if (!renewFlag || strategyStatus === 'expired') return undefined;
  const [{ result }, comes] = await Promise.all([plansApi.canUpgrade(id), isOnItsWay(id)]);
  if (comes) return 'comes';
  return result ? 'forSale' : undefined;
}

/** Whether a plan has been paid that is to take the place of this one. A second would be charged, too. */
async function isOnItsWay(id: Plan['id']) {
  const [{ orderList }, known] = await Promise.all([plansApi.getOrders(), doubts.all()]);
  return (orderList ?? []).some((order) => {
    const replaces = specOf(goodsOf(order)[0]).deductStrategyId;
    // What the cloud has not heard of until an order ends was never paid.
    const isBooking = isBeingPaid(known[order.orderNo]) && Number(order.lifeTimes) > 0;
    return String(replaces) === String(id) && stateOf({ ...order, isBeingPaid: isBooking }) === 'unShip';
  });
}

import { isUpgraded } from './isUpgraded';
import { goodsOf, refusals, specOf, stateOf, wasPaid } from './order';
import { payerStore } from './payer';
import { paymentApi } from './paymentApi';

/** The payer's pages take money without asking the cloud, so that the order is looked at first. */
export async function unpaidOrder(orderNo: string) {
  const order = await paymentApi.getOrderDetail({ orderNo });
  if (['close', 'refundSuccess'].includes(stateOf(order))) throw { code: refusals.expired };
  if (wasPaid(order)) throw { code: refusals.paidAlready };
  const { deductStrategyId } = specOf(goodsOf(order)[0]);
  // The press that has made the order asked about others right before.
  const isNew = payerStore.getState().payer.newOrder === orderNo;
  if (deductStrategyId && !isNew && (await isUpgraded(deductStrategyId, { waits: order }))) {
    throw { code: refusals.expired };
  }
  return order;
}

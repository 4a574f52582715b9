import { refusals, stateOf, wasPaid } from './order';
import { paymentApi } from './paymentApi';

/** The payer's pages take money without asking the cloud, so that the order is looked at first. */
export async function unpaidOrder(orderNo: string) {
  const order = await paymentApi.getOrderDetail({ orderNo });
  if (['close', 'refundSuccess'].includes(stateOf(order))) throw { code: refusals.expired };
  if (wasPaid(order)) throw { code: refusals.paidAlready };
  return order;
}

import { quietly, type ServicePostOptions } from '../../../core/cloud/servicePost';
import { goodsOf, goodTypes } from '../../payment/order';
import { paymentApi } from '../../payment/paymentApi';
import { plansApi } from '../plansApi';

const tries = 11;
const pause = 500;

/**
 * The plan that an order has made, with its cameras. The cloud may need a moment until it is there, for which a `look`
 * doesn't wait.
 */
export async function planOfOrder(orderNo: string, look?: ServicePostOptions) {
  for (let left = look ? 0 : tries - 1; ; left--) {
    // The user hears once that there is no network, and only if it doesn't come back.
    const options = left > 0 ? quietly : look;
    try {
      const { strategyId } = await plansApi.getPlanOfOrder(orderNo, options);
      return await plansApi.getPlan(strategyId, options);
    } catch (reason) {
      if (left <= 0 || (left === tries - 1 && (await isForStorage(orderNo)))) throw reason;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}

/** Orders for cloud storage make no plan. */
async function isForStorage(orderNo: string) {
  const order = await paymentApi.getOrderDetail({ orderNo }, quietly).catch(() => undefined);
  return order !== undefined && Number(goodsOf(order)[0]?.goodTypeId) === goodTypes.storage;
}

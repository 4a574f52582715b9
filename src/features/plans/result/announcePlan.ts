import { host } from '../../../core/bridge/operations';
import type { PaidOrder, PaymentReturn } from '../../payment/checkPayment';
import { deviceFields } from '../../payment/makeOrder';
import { paymentApi } from '../../payment/paymentApi';
import { tripleOf } from '../cameras';
import { switchDetectionOn } from '../changeCameras';
import { planOfOrder } from './planOfOrder';

/** How long an order counts as just delivered, in ms. */
const recent = 60 * 60 * 1000;

/** Tells the host which cameras a bought plan covers. Where the plan cannot be read, that is the one it was bought for. */
export async function announcePlan({ orderNo }: PaidOrder, bought: PaymentReturn) {
  try {
    const [{ plan, cameras }, isRecent] = await Promise.all([
      planOfOrder(orderNo),
      wasJustDelivered(orderNo),
    ]);
    host.cloudStrategyStateChange(cameras.map(tripleOf));
    if (isRecent) await switchDetectionOn(plan, cameras).catch(() => undefined);
    return { strategyId: plan.id };
  } catch {
    const { deviceId, ...rest } = deviceFields(bought);
    if (deviceId) host.cloudStrategyStateChange([{ deviceId, ...rest }]);
    return undefined;
  }
}

/** A payment's link can be opened again much later, when the user may have switched detection off. */
async function wasJustDelivered(orderNo: string) {
  const order = await paymentApi.getOrderDetail({ orderNo }, { silent: true }).catch(() => undefined);
  return !order || Date.now() - Number(order.shipTimes) * 1000 < recent;
}

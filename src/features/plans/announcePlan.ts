import { host } from '../../core/bridge/operations';
import type { PaidOrder, PaymentReturn } from '../payment/checkPayment';
import { deviceFields } from '../payment/makeOrder';
import { tripleOf } from './cameras';
import { switchDetectionOn } from './changeCameras';
import { planOfOrder } from './planOfOrder';

/** Tells the host which cameras a bought plan covers. Where the plan cannot be read, that is the one it was bought for. */
export async function announcePlan({ orderNo }: PaidOrder, bought: PaymentReturn) {
  try {
    const { plan, cameras } = await planOfOrder(orderNo);
    host.cloudStrategyStateChange(cameras.map(tripleOf));
    await switchDetectionOn(plan, cameras).catch(() => undefined);
    return { strategyId: plan.id };
  } catch {
    const { deviceId, ...rest } = deviceFields(bought);
    if (deviceId) host.cloudStrategyStateChange([{ deviceId, ...rest }]);
    return undefined;
  }
}

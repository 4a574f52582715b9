import { host } from '../../../core/bridge/operations';
import type { PaymentReturn } from '../../payment/checkPayment';
import { deviceFields } from '../../payment/makeOrder';
import type { OrderNo } from '../../payment/orderCalls';
import { isFirstReturn } from '../../payment/orderMemory';
import { tripleOf } from '../cameras';
import { switchDetectionOn } from '../detection/begunDetection';
import { product } from '../product';
import { planOfOrder } from './planOfOrder';

/** Tells the host which cameras a bought plan covers. Where the plan cannot be read, that is the one it was bought for. */
export async function announcePlan({ orderNo }: OrderNo, bought: PaymentReturn) {
  try {
    const { plan, cameras } = await planOfOrder(orderNo);
    host.cloudStrategyStateChange(cameras.map(tripleOf));
    // Later the user may have switched it off.
    if (await isFirstReturn(product().goodsType, orderNo)) await switchDetectionOn(plan, cameras);
    return { strategyId: plan.id };
  } catch {
    const { deviceId, ...rest } = deviceFields(bought);
    if (deviceId) host.cloudStrategyStateChange([{ deviceId, ...rest }]);
    return undefined;
  }
}

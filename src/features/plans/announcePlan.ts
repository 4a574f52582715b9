import { host } from '../../core/bridge/operations';
import type { PaidOrder, PaymentReturn } from '../payment/checkPayment';
import { deviceFields } from '../payment/makeOrder';
import { tripleOf } from './cameras';
import { plansApi } from './plansApi';
import { product } from './product';
import type { Plan, PlanCamera } from './records';

/** Tells the host which cameras a bought plan covers. Where the plan cannot be read, that is the one it was bought for. */
export async function announcePlan({ orderNo }: PaidOrder, bought: PaymentReturn) {
  try {
    const { strategyId } = await plansApi.getPlanOfOrder(orderNo);
    const { plan, cameras } = await plansApi.getPlan(strategyId);
    host.cloudStrategyStateChange(cameras.map(tripleOf));
    if (product().switchesDetectionOn) await switchDetectionOn(plan, cameras).catch(() => undefined);
    return { strategyId };
  } catch {
    const { deviceId, ...rest } = deviceFields(bought);
    if (deviceId) host.cloudStrategyStateChange([{ deviceId, ...rest }]);
    return undefined;
  }
}

/** Some plans bring AI detection, and some cameras can do it. */
async function switchDetectionOn({ rightList = [] }: Plan, cameras: PlanCamera[]) {
  const able = cameras.filter(({ velkaroPaasFlag }) => velkaroPaasFlag === true);
  if (able.length === 0 || !rightList.includes('humanAlarmStrategy')) return;
  await plansApi.switchDetectionOn(able);
}

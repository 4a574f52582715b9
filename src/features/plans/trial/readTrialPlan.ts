import type { ServicePostOptions } from '../../../core/cloud/servicePost';
import { planAskedFor } from '../own/planAskedFor';
import { plansApi } from '../plansApi';
import { planOfOrder } from '../result/planOfOrder';
import type { PlanRoutes } from '../routes';

/** The free plan that has just been taken, with its cameras. */
export async function readTrialPlan(
  { strategyId, orderNo, ...camera }: PlanRoutes['trialResult'],
  look?: ServicePostOptions,
) {
  if (!strategyId && orderNo) return planOfOrder(orderNo, look);
  const { deviceId = '', channelId, productId } = camera;
  const id = await planAskedFor(strategyId, { deviceId, channelId, productId }, look);
  if (id === undefined) throw new Error('The plan is not there yet');
  return plansApi.getPlan(id, look);
}

import type { ServicePostOptions } from '../../../core/cloud/servicePost';
import { isUpgraded } from '../../payment/isUpgraded';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** Whether a larger plan can be had in the place of a subscription, or is on its way already. */
export async function largerPlanFor({ id, renewFlag, strategyStatus }: Plan, options?: ServicePostOptions) {
  if (!renewFlag || strategyStatus === 'expired') return undefined;
  const [{ result }, comes] = await Promise.all([plansApi.canUpgrade(id, options), isUpgraded(id, options)]);
  if (comes) return 'comes';
  return result ? 'forSale' : undefined;
}

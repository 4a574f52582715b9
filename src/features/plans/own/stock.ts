import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { hasRoom } from '../cameras';
import { plansApi } from '../plansApi';

/** Whether the user has a plan already that could take the camera, or any camera. */
export async function hasStock({ deviceId, ...rest }: Partial<DeviceTriple> = {}) {
  const { plans, lenses } = await plansApi.getPlans(deviceId ? { deviceId, ...rest } : undefined);
  return plans.some((plan) => hasRoom(plan, lenses));
}

import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { hasRoom } from '../cameras';
import { plansApi } from '../plansApi';

/** Whether the user has a plan already that could take the camera, or any camera. */
export async function hasStock(camera: Partial<DeviceTriple>) {
  const { plans, lenses } = await plansApi.getStock(camera);
  return plans.some((plan) => hasRoom(plan, lenses));
}

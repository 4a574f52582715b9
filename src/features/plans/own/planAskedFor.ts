import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { plansApi } from '../plansApi';

/** The plan that serves a camera, by its number. */
export async function firstPlanOf(camera: DeviceTriple) {
  if (!camera.deviceId) return undefined;
  const { strategyList: [plan] = [] } = await plansApi.getService(camera);
  return plan?.id;
}

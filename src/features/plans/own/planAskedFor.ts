import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import type { ServicePostOptions } from '../../../core/cloud/servicePost';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** The number of the plan that a page was opened for. Where it was told none, that is the one that serves the camera. */
export async function planAskedFor(
  strategyId: Plan['id'] | undefined,
  camera: DeviceTriple,
  options?: ServicePostOptions,
) {
  if (strategyId || !camera.deviceId) return strategyId || undefined;
  const { strategyList: [plan] = [] } = await plansApi.getService(camera, options);
  return plan?.id;
}

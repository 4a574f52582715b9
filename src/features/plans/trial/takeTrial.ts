import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { wasLost } from '../../../core/screen/failures';
import { tripleOf } from '../cameras';
import { switchDetectionOn } from '../changeCameras';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** Takes a free plan, and gives its number where the cloud tells it. */
export async function takeTrial(camera: DeviceTriple): Promise<Plan['id'] | undefined> {
  const id = await ask(camera);
  if (camera.deviceId) host.cloudStrategyStateChange([tripleOf(camera)]);
  if (id !== undefined) detect(id).catch(() => undefined);
  return id;
}

/** Where the answer was lost, the trial has been taken if it isn't there any more. */
async function ask(camera: DeviceTriple) {
  try {
    return (await plansApi.takeTrial(camera))?.id;
  } catch (reason) {
    if (!wasLost(reason) || (await plansApi.getTrial(camera))) throw reason;
    return undefined;
  }
}

async function detect(id: Plan['id']) {
  const { plan, cameras } = await plansApi.getPlan(id);
  await switchDetectionOn(plan, cameras);
}

import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { answerOrFindOut } from '../../../core/screen/answerOrFindOut';
import { tripleOf } from '../cameras';
import { switchDetectionOn } from '../changeCameras';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';

/** Takes a free plan, and gives its number where the cloud tells it. */
export async function takeTrial(camera: DeviceTriple): Promise<Plan['id'] | undefined> {
  // Where the answer was lost, the trial has been taken if it isn't there any more.
  const taken = await answerOrFindOut(
    plansApi.takeTrial(camera),
    async () => !(await plansApi.getTrial(camera)) && { id: undefined },
  );
  const id = taken?.id;
  if (camera.deviceId) host.cloudStrategyStateChange([tripleOf(camera)]);
  if (id !== undefined) detect(id).catch(() => undefined);
  return id;
}

async function detect(id: Plan['id']) {
  const { plan, cameras } = await plansApi.getPlan(id);
  await switchDetectionOn(plan, cameras);
}

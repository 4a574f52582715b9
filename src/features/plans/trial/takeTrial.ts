import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { answerOrFindOut } from '../../../core/screen/answerOrFindOut';
import { tripleOf } from '../cameras';
import { switchDetectionOn } from '../detection/begunDetection';
import { plansApi } from '../plansApi';
import type { Plan } from '../records';
import { readTrialPlan } from './readTrialPlan';

/** Takes a free plan, and gives its number where the cloud tells it. */
export async function takeTrial(camera: DeviceTriple): Promise<Plan['id'] | undefined> {
  // Where the answer was lost, the trial has been taken if it isn't there any more.
  const taken = await answerOrFindOut(
    plansApi.takeTrial(camera),
    async () => !(await plansApi.getTrial(camera)) && { id: undefined },
  );
  const id = taken?.id;
  if (camera.deviceId) host.cloudStrategyStateChange([tripleOf(camera)]);
  readTrialPlan({ ...camera, strategyId: id }).then(
    ({ plan, cameras }) => switchDetectionOn(plan, cameras),
    () => undefined,
  );
  return id;
}

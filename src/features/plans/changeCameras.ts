import { host } from '../../core/bridge/operations';
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { type FoldedCamera, foldLenses, keyOf, seatsFor, tripleOf } from './cameras';
import { switchDetectionOn } from './detection/begunDetection';
import { plansApi } from './plansApi';
import type { Plan } from './records';

export interface CameraChange {
  added: readonly FoldedCamera[];
  /** By their keys. */
  removed: readonly string[];
}

/**
 * The one way to change which cameras a plan covers. The cloud takes nothing but whole lists, and somebody else may have
 * linked a camera since the user looked: the plan is read again, and only the user's own changes are applied to it.
 * Resolves with false, and changes nothing, where the plan has no room for them any more.
 */
export async function changeCameras(id: Plan['id'], { added, removed }: CameraChange): Promise<boolean> {
  const { plan, cameras } = await plansApi.getPlan(id);
  const linked = foldLenses(cameras);
  const gone = linked.filter((camera) => removed.includes(keyOf(camera)));
  const stay = linked.filter((camera) => !gone.includes(camera));
  const news = added.filter((camera) => !linked.some((other) => keyOf(other) === keyOf(camera)));
  if (news.length + gone.length === 0) return true;
  const all = [...stay, ...news];
  if (news.length > 0 && seatsFor(all) > plan.allowDeviceNum) return false;

  await answerOrFindOut(plansApi.linkCameras(plan, all), () => covers(id, all));
  // Also those that somebody else has linked: this phone may not have heard of them.
  host.cloudStrategyStateChange([...all, ...gone].map(tripleOf));
  switchDetectionOn(plan, news);
  return true;
}

/** An answer was lost on its way. The plan itself tells whether the change has reached the cloud. */
async function covers(id: Plan['id'], wanted: readonly FoldedCamera[]) {
  const held = await plansApi.getPlan(id);
  const keys = (list: readonly FoldedCamera[]) => list.map(keyOf).sort().join();
  return keys(foldLenses(held.cameras)) === keys(wanted);
}

import { host } from '../../core/bridge/operations';
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { areSame, type FoldedCamera, foldLenses, seatsFor, tripleOf, without } from './cameras';
import { switchDetectionOn } from './detection/begunDetection';
import { plansApi } from './plansApi';
import type { Plan } from './records';

/**
 * The one way to change which cameras a plan covers. The cloud takes nothing but whole lists, and somebody else may have
 * linked a camera since the user looked: the plan is read again, and `edit` says what the user makes of it. Resolves with
 * false, and changes nothing, where the plan has no room for that any more.
 */
export async function changeCameras(
  id: Plan['id'],
  edit: (linked: FoldedCamera[]) => FoldedCamera[],
): Promise<boolean> {
  const { plan, cameras } = await plansApi.getPlan(id);
  const linked = foldLenses(cameras);
  const wanted = edit(linked);
  if (areSame(wanted, linked)) return true;
  const news = without(wanted, linked);
  if (news.length > 0 && seatsFor(wanted) > plan.allowDeviceNum) return false;

  await answerOrFindOut(plansApi.linkCameras(plan, wanted), async () =>
    areSame(foldLenses((await plansApi.getPlan(id)).cameras), wanted),
  );
  // Also those that somebody else has linked: this phone may not have heard of them.
  host.cloudStrategyStateChange([...wanted, ...without(linked, wanted)].map(tripleOf));
  switchDetectionOn(plan, news);
  return true;
}

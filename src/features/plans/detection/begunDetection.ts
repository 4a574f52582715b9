import { wasLost } from '../../../core/screen/failures';
import { model, storeOf } from '../../../core/shell/store';
import type { FoldedCamera } from '../cameras';
import { plansApi } from '../plansApi';
import { product } from '../product';
import type { Plan, PlanCamera } from '../records';

/** Whether the cloud has switched AI detection on for the cameras of a plan, by the plan's number. */
const begunDetection = model({ state: {} as Record<string, boolean | undefined> });

const { dispatch, useStore } = storeOf({ begunDetection });

/** Some plans bring AI detection, and some cameras can do it. In those that had it before, the user has the say. */
export async function switchDetectionOn(plan: Pick<Plan, 'id' | 'rightList'>, news: readonly FoldedCamera[]) {
  const able = news.filter(({ velkaroPaasFlag }) => velkaroPaasFlag === true);
  if (!product().switchesDetectionOn || able.length === 0 || !bringsDetection(plan)) return;
  const isOn = await plansApi.switchDetectionOn(able).then(
    () => true,
    (reason) => (wasLost(reason) ? undefined : false),
  );
  dispatch.begunDetection.update({ [plan.id]: isOn });
}

/** Whether AI detection has begun with a plan. Nothing where there is none, or nobody can say. */
export function useBegunDetection(plan: Plan | undefined, cameras: readonly PlanCamera[]) {
  const asked = useStore((state) => plan && state.begunDetection[plan.id]);
  if (!plan || product().switchesDetectionOn) return asked;
  return (cameras.length > 0 && bringsDetection(plan)) || undefined;
}

/**
 * Whether the AI looks at what the cameras of a plan record. A plan that doesn't tell its rights may bring that where
 * the cloud sees to it by itself.
 */
export function bringsDetection({ rightList }: Pick<Plan, 'rightList'>) {
  const { detectionRight, switchesDetectionOn } = product();
  return rightList ? rightList.includes(detectionRight) : !switchesDetectionOn;
}

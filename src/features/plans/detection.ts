import { product } from './product';
import type { Plan, PlanCamera } from './records';

/** Whether the AI looks at what the cameras of a plan record. */
export function bringsDetection({ rightList = [] }: Plan) {
  const { detectionRight } = product();
  return !detectionRight || rightList.includes(detectionRight);
}

/** Whether it has begun with a plan: where only other makers' cameras are covered, it may not. */
export function beginsDetection(plan: Plan, cameras: readonly PlanCamera[]) {
  const isForOthers = cameras.length > 0 && cameras.every(({ velkaroPaasFlag }) => velkaroPaasFlag === false);
  return bringsDetection(plan) && !(product().favoursOwnCameras && isForOthers);
}

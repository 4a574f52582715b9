import { product } from '../product';
import type { Plan, PlanCamera } from '../records';

/**
 * Whether the AI looks at what the cameras of a plan record. A plan that doesn't tell its rights may bring that where
 * the cloud sees to it by itself.
 */
export function bringsDetection({ rightList }: Pick<Plan, 'rightList'>) {
  const { detectionRight, switchesDetectionOn } = product();
  return rightList ? rightList.includes(detectionRight) : !switchesDetectionOn;
}

/** Whether it has begun with a plan: where only other makers' cameras are covered, it may not. */
export function beginsDetection(plan: Plan, cameras: readonly PlanCamera[]) {
  const isForOthers = cameras.length > 0 && cameras.every(({ velkaroPaasFlag }) => velkaroPaasFlag === false);
  return bringsDetection(plan) && !(product().favoursOwnCameras && isForOthers);
}

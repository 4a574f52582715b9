import { product } from '../product';
import type { Plan } from '../records';

/**
 * Whether the AI looks at what the cameras of a plan record. A plan that doesn't tell its rights may bring that where
 * the cloud sees to it by itself.
 */
export function bringsDetection({ rightList }: Pick<Plan, 'rightList'>) {
  const { detectionRight, switchesDetectionOn } = product();
  return rightList ? rightList.includes(detectionRight) : !switchesDetectionOn;
}

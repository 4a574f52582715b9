import { product } from './product';
import type { Plan } from './records';

/** Whether the AI looks at what the cameras of a plan record. */
export function bringsDetection({ rightList = [] }: Plan) {
  const { detectionRight } = product();
  return !detectionRight || rightList.includes(detectionRight);
}

import { hasRoom } from '../cameras';
import type { Plan } from '../records';
import type { PlanRoutes } from '../routes';

/** What the user can do with a plan that they have just acquired. */
export type Step = 'select' | 'later' | 'complete' | 'manage' | 'unused';

/** The one next step that fits, and where it can wait, the way past it. */
export function nextSteps(type: PlanRoutes['result']['type'], plan: Plan, hasNoCamera: boolean): Step[] {
  if (hasNoCamera) return ['unused'];
  if (type === 'upgrade') return ['manage'];
  if (type === 'card') return plan.bindDeviceNum === 0 ? ['select'] : ['complete'];
  return hasRoom(plan) ? ['select', 'later'] : ['complete'];
}

import { sendScreenView } from '../../core/reports/analytics';
import { product } from './product';
import type { Plan } from './records';

/** Tells the host's analytics of a screen about plans, if they have a name for it, and of the plan that it shows. */
export function sendPlanView(v_screen_name: string | undefined, plan?: Plan) {
  if (!v_screen_name) return;
  const { grade, strategyStatus, renewFlag } = plan ?? {};
  const told = plan &&
    product().describesPlans && {
      v_service_level: grade,
      v_service_status: strategyStatus,
      v_is_renew: renewFlag,
    };
  sendScreenView({ v_screen_name, ...told });
}

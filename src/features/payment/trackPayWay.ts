import { sendLogNew } from '../../core/reports/analytics';
import { payWayOf } from './payWays';

/** Tells the host's analytics which way to pay was chosen, and for what. */
export function trackPayWay(payAppId: string, plan: object | undefined) {
  const event_id = payWayOf(payAppId)?.choiceEvent;
  if (event_id) sendLogNew({ event_id, ...plan });
}

import { sendLogNew } from '../../core/reports/analytics';
import { payWayOf } from './payWays';

/** Tells the host's analytics which payer's page was chosen, and for what. The wallet has none. */
export function trackPayWay(payAppId: string, plan: object | undefined) {
  const way = payWayOf(payAppId);
  if (way === 'paypal') sendLogNew({ event_id: 'v_paymethod_paypal_click', ...plan });
  if (way === 'card') sendLogNew({ event_id: 'v_paymethod_credit_click', ...plan });
}

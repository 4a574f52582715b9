import { sendLogNew } from '../../core/reports/analytics';

/** Tells the host's analytics which payer's page was chosen, and for what. */
export function trackPayWay(way: 'paypal' | 'card', plan: Record<string, unknown>) {
  const page = way === 'card' ? 'credit' : 'paypal';
  sendLogNew({ event_id: `v_paymethod_${page}_click`, ...plan });
}

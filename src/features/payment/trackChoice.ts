import { track } from './floor';

/** Tells the host's analytics which payer's page was chosen, and for what. */
export function trackChoice(way: 'paypal' | 'card', plan: Record<string, unknown>) {
  const page = way === 'card' ? 'credit' : 'paypal';
  track({ event_id: `v_paymethod_${page}_click`, ...plan });
}

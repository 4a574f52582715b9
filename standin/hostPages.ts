import { charge } from './cloud/payments/payments';
import type { Operation } from './hostOperations';

/** Opens a page of the host app, which tells what it was asked for. The module does not wait for it. */
export function shows(title: string): Operation {
  return (query, world) => world.show({ title, facts: query });
}

/** Opens a page of the host app and answers with the value of what the user presses there. */
export function asks(title: string, choices: Record<string, unknown>): Operation {
  return (query, world) =>
    new Promise((resolve) => {
      const answers = Object.entries(choices).map(([label, value]) => [label, () => resolve(value ?? null)]);
      const closed = () => resolve(null);
      world.show({ title, facts: query, answers: Object.fromEntries(answers), closed });
    });
}

interface Card {
  /** The number of the order, and "_secret". */
  clientSecret: string;
  clientSecretType?: string;
  cardNo?: string;
  paymentMethodId?: string;
}

const refusals = {
  'Let the bank refuse': 'Your card was declined.',
  'Fail the identity check': 'The payment method failed authentication.',
};

/** The bank asks the payer to confirm. Only the end of the card's number is shown. */
export const payByCard: Operation = ({ payInfo }, world) => {
  const card: Card = JSON.parse(atob(payInfo));
  const paymentMethodId = card.paymentMethodId ?? `pm_${card.cardNo?.slice(-4)}`;
  const result = card.clientSecretType === 'setupIntent' ? 'setUpIntentResult' : 'paymentIntent';

  return new Promise((resolve) => {
    const refuse = (lastErrorMessage: string) => () =>
      resolve({ [result]: { intent: { lastErrorMessage } } });
    const confirm = () => {
      if (result === 'paymentIntent')
        charge(card.clientSecret.replace(/_secret$/, ''), '2', world.cloud.state);
      resolve({ [result]: { intent: { status: 'succeeded', paymentMethodId } }, paymentMethodId });
    };
    world.show({
      title: 'Your bank',
      facts: { Card: `…${paymentMethodId.slice(-4)}` },
      answers: {
        Confirm: confirm,
        ...Object.fromEntries(Object.entries(refusals).map(([label, text]) => [label, refuse(text)])),
      },
      closed: refuse('The payment was cancelled.'),
    });
  });
};

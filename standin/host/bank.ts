import { decodeJson } from '../../src/core/cloud/base64';
import { charge } from '../cloud/payments/payments';
import type { Operation } from './operations';

/** What the host is handed of a card: all that was typed, or the card's name at the bank. */
interface Card {
  apiKey: string;
  /** The number of the order, and "_secret". */
  clientSecret: string;
  clientSecretType: string;
  paymentMethodId?: string;
  cardNo?: string;
  expYear?: string;
  expMonth?: string;
  cvc?: string;
  name?: string;
  email?: string;
  address?: Record<'line1' | 'line2' | 'state' | 'city' | 'counrty' | 'postalCode', string>;
}

const refusals = [
  'Your card was declined.',
  'Your card has insufficient funds.',
  'Your card has expired.',
  'Your card is not supported.',
  "Your card's security code is incorrect.",
  'Your card number is incorrect.',
  'Your card does not support this type of purchase.',
  'An error occurred while processing your card. Try again in a little bit.',
  'You have exceeded the maximum number of declines on this card in the last 24 hour period.',
  'The provided PaymentMethod has failed authentication.',
  'You cannot confirm this PaymentIntent because it has already succeeded.',
];

/** The bank asks the payer to confirm. Only the end of the card's number is shown, and kept. */
export const payByCard: Operation = ({ payInfo }, world) => {
  const card = decodeJson<Card>(payInfo);
  const { state } = world.cloud;
  if (card.apiKey !== 'pk_standin') throw new Error('Invalid API Key provided');
  const paymentMethodId = card.paymentMethodId ?? `pm_${card.cardNo?.slice(-4)}`;
  const isPayment = card.clientSecretType === 'paymentIntent';

  return new Promise((resolve) => {
    const answer = (intent?: object) =>
      resolve({ [isPayment ? 'paymentIntent' : 'setUpIntentResult']: { intent }, paymentMethodId });
    const confirm = (bookingTime: number) => () => {
      state.cards.known[paymentMethodId] ??= asKept(card, paymentMethodId);
      if (isPayment) {
        const { deliveryTime } = state.payments;
        charge(card.clientSecret.replace(/_secret$/, ''), '2', state, { bookingTime, deliveryTime });
      }
      answer({ status: 'succeeded', paymentMethodId });
    };
    const refuse = (lastErrorMessage: string) => () =>
      answer({ status: 'requires_payment_method', lastErrorMessage });
    let isSilent = false;

    world.show({
      title: 'Your bank',
      facts: { Card: `…${paymentMethodId.slice(-4)}` },
      answers: {
        Confirm: confirm(state.payments.bookingTime),
        'Confirm, and tell the cloud a minute later': confirm(60_000),
        ...Object.fromEntries(refusals.map((reason) => [reason, refuse(reason)])),
        'Give no reason': () => answer({ status: 'requires_action' }),
        'Never answer': () => {
          isSilent = true;
        },
      },
      closed: () => isSilent || refuse('The payment was cancelled.')(),
    });
  });
};

/** Neither the number nor the code. */
function asKept(
  { cardNo = '', expYear = '', expMonth = '', name = '', email = '', address }: Card,
  id: string,
) {
  const { counrty: country = '', ...home } = address ?? {};
  const nowhere = { line1: '', line2: '', city: '', state: '', postalCode: '' };
  const [, cardBrand = 'visa'] = brands.find(([start]) => start.test(cardNo)) ?? [];
  const holder = { ...nowhere, ...home, country, fullName: name, email };
  return { ...holder, paymentMethodId: id, payWay: cardNo.slice(-4), cardBrand, expYear, expMonth };
}

const brands: [RegExp, string][] = [
  [/^5/, 'mastercard'],
  [/^3[47]/, 'amex'],
  [/^35/, 'jcb'],
  [/^3/, 'diners'],
  [/^62/, 'unionpay'],
  [/^6/, 'discover'],
];

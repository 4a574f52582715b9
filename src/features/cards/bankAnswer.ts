import type { CardPayment } from '../../core/bridge/operations';

/**
 * What the bank has made of a card. Only its own word counts: without one nobody knows whether it has done what it was
 * asked, and money may have moved.
 */
export type BankAnswer =
  | { is: 'done'; paymentMethodId: string }
  /** By an earlier attempt, or with another card. */
  | { is: 'doneBefore' }
  | { is: 'refused'; code: number | 'repay' }
  | { is: 'unknown' };

const doneBefore = 'it has already succeeded';

/** By the codes under which the payment error dialog has its words. */
const refusals: [code: number, reason: string][] = [
  [50001, 'Your card has insufficient funds'],
  [50002, 'Your card has expired'],
  [50003, 'Your card is not supported'],
  [50004, 'Your card was declined'],
  [50005, "Your card's security code is incorrect"],
  [50006, 'Your card number is incorrect'],
  [50007, 'Your card does not support this type of purchase'],
  [50008, 'An error occurred while processing your card'],
  [50009, 'You have exceeded the maximum number of declines on this card in the last 24 hour period'],
  [50010, 'failed authentication'],
];

/** Reads the host's answer. A new card gets its name from the bank, and has no other. */
export function answerIn(
  { paymentIntent, setUpIntentResult, paymentMethodId }: CardPayment,
  card = paymentMethodId,
): BankAnswer {
  const { status, lastErrorMessage, ...intent } = (paymentIntent ?? setUpIntentResult)?.intent ?? {};
  if (status === 'succeeded') {
    return card && intent.paymentMethodId === card
      ? { is: 'done', paymentMethodId: card }
      : { is: 'doneBefore' };
  }
  if (!lastErrorMessage) return { is: 'unknown' };
  return knownAnswer(lastErrorMessage) ?? { is: 'refused', code: 'repay' };
}

/** A call that failed may still tell what the bank said, as a text or within one. Otherwise the bank may have agreed. */
export const answerInFailure = (failure: unknown): BankAnswer =>
  knownAnswer(String(failure)) ?? { is: 'unknown' };

function knownAnswer(text: string): BankAnswer | undefined {
  if (text.includes(doneBefore)) return { is: 'doneBefore' };
  const refusal = refusals.find(([, reason]) => text.includes(reason));
  return refusal && { is: 'refused', code: refusal[0] };
}

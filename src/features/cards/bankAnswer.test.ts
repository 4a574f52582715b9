/*
 * Checks how the bank's word is read from both sides: from a reply of the host, and from the text
 * of a call that failed. In either case an outcome that nobody stated must come out as `unknown`,
 * not as a refusal.
 */
import { answerIn, answerInFailure, type BankAnswer } from './bankAnswer';

/**
 * Success alone doesn't make an answer `done`: the card in the intent must also be the one
 * expected, or it becomes `doneBefore`.
 */
const done = { status: 'succeeded', paymentMethodId: 'pm_1' };
const says = (lastErrorMessage: string) => ({ status: 'requires_payment_method', lastErrorMessage });

// The second argument is the saved card that was chosen. Where it is left out, the reply's own
// `paymentMethodId` takes its place.
test.each<[string, Parameters<typeof answerIn>, BankAnswer]>([
  [
    'a new card',
    [{ paymentIntent: { intent: done }, paymentMethodId: 'pm_1' }],
    { is: 'done', paymentMethodId: 'pm_1' },
  ],
  [
    'a saved card',
    [{ setUpIntentResult: { intent: done } }, 'pm_1'],
    { is: 'done', paymentMethodId: 'pm_1' },
  ],
  ['another card than the chosen one', [{ paymentIntent: { intent: done } }, 'pm_2'], { is: 'doneBefore' }],
  [
    'a stated reason',
    [{ paymentIntent: { intent: says('Your card was declined. Ask your bank.') } }],
    { is: 'refused', code: 50004 },
  ],
  [
    'a reason without words of ours',
    [{ paymentIntent: { intent: says('Your postal code is incorrect.') } }],
    { is: 'refused', code: 'repay' },
  ],
  [
    'an order that was paid before',
    [{ paymentIntent: { intent: says('You cannot confirm this because it has already succeeded.') } }],
    { is: 'doneBefore' },
  ],
  ['another status', [{ paymentIntent: { intent: { status: 'processing' } } }], { is: 'unknown' }],
  ['no intent', [{ paymentMethodId: 'pm_1' }], { is: 'unknown' }],
])('the bank answers with %s', (_, reply, answer) => {
  expect(answerIn(...reply)).toEqual(answer);
});

// The words are looked for anywhere in the text, so JSON around them does no harm.
test.each<[string, BankAnswer]>([
  ['{"success":false,"msg":"it has already succeeded"}', { is: 'doneBefore' }],
  ["Your card's security code is incorrect.", { is: 'refused', code: 50005 }],
  ['{"success":false,"msg":"timeout"}', { is: 'unknown' }],
  ['{"message":"The host did not answer"}', { is: 'unknown' }],
])('a call that failed with %s', (failure, answer) => {
  expect(answerInFailure(failure)).toEqual(answer);
});

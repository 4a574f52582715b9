/*
 * Feeds errors to a mounted PaymentErrorDialog and checks how it answers: with a dialog, with a
 * toast or not at all, and which orders it opens. The component is drawn anew before each test,
 * and `fail` is the way in, as it sets the error that the component gets as its prop.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import type { PaymentError } from '../paymentErrors';
import { PaymentErrorDialog } from './PaymentErrorDialog';

const openOrders = jest.fn();
/**
 * Does nothing until the wrapper below has been drawn and puts its own setter here.
 */
let fail = (_: PaymentError) => {};

beforeEach(async () => {
  // The mock is shared by all tests, which compare its whole list of calls.
  openOrders.mockClear();
  await drawIn('protect', () => {
    const [error, setError] = useState<PaymentError>();
    // `act` lets the redraw and its effects finish before `fail` returns, so a test can look at
    // the result at once.
    fail = (next) => act(() => setError(next));
    return <PaymentErrorDialog error={error} openOrders={openOrders} />;
  });
});

const repeat = 'Payment error, please check your payment information and try again.';
const unfinished = 'You have unfinished orders. Please do not repeat the purchase.';
const orderNo = '20260412001';

// Each row holds code, data, text and the orders that the button leads to, null for none. 13403
// with an order number opens that order; without data it opens the unpaid list.
test.each<[unknown, unknown, string, object | null]>([
  [50001, {}, 'Your card has insufficient funds', null],
  [50002, {}, 'Your card has expired', null],
  [50003, {}, 'Your card is not supported', null],
  ['50004', {}, 'Your card was declined', null],
  [50005, {}, "Your card's security code is incorrect", null],
  [50006, {}, 'Your card number is incorrect', null],
  [50007, {}, 'Your card does not support this type of purchase', null],
  [50008, {}, 'An error occurred while processing your card. Try again in a little bit', null],
  [
    50009,
    {},
    'You have exceeded the maximum number of declines on this card in the last 24 hour period',
    null,
  ],
  [50010, {}, 'Failed to verify. Please try again.', null],
  ['repay', {}, repeat, null],
  [13403, { orderNo }, unfinished, { orderNo }],
  [13403, undefined, unfinished, { type: 'unpaid' }],
  [13404, {}, unfinished, { type: 'unpaid' }],
  [13405, {}, 'Purchase failed, product has expired', null],
  [13409, {}, repeat, null],
  [
    13529,
    {},
    'You already have an auto-renewal service. Please cancel that subscription before another purchase.',
    null,
  ],
  [13503, {}, 'Free trial plan is in effect', null],
])('%s %j: a dialog says "%s"', async (code, data, text, target) => {
  fail({ code, data });

  expect(screen.getByText('Hint')).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
  // A dialog waits for the press before it opens any orders.
  expect(openOrders).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: target ? 'See details' : 'OK' }));
  // Comparing the whole list proves both that there was a single call and what it was given.
  expect(openOrders.mock.calls).toEqual(target ? [[target]] : []);
  // Confirming only turns `visible` off, so the text's removal is waited for.
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
});

// A toast has no button, so 13408 opens the orders at once, without a press. The type of a code
// can matter: 13403 as a number gets a dialog above, while the string '13403' gets only the
// general text.
test.each<[PaymentError, string, object | null]>([
  [{ code: 13408 }, 'This order has already been paid.', { type: 'all' }],
  [{ code: 12101 }, 'Operation too frequent', null],
  [{ code: 'noMoMopayAPP' }, 'MoMo is not installed.', null],
  [{ code: 'notSupportPayType' }, 'Operation Failed', null],
  [{ code: 50000 }, 'Operation Failed', null],
  [{ code: 50011 }, 'Operation Failed', null],
  [{ code: '13403' }, 'Operation Failed', null],
  [{}, 'Operation Failed', null],
  ['no answer', 'Operation Failed', null],
])('%j: a toast says "%s"', (error, text, target) => {
  fail(error);

  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
  expect(openOrders.mock.calls).toEqual(target ? [[target]] : []);
});

test('each error is told once, and carries nothing over from the one before', () => {
  const open = { code: 13403, data: { orderNo } };
  fail(open);
  fireEvent.press(screen.getByText('See details'));
  // The very same object is no change of state, so the effect that depends on `error` does not run
  // again and the count stays at 1.
  fail(open);
  expect(openOrders).toHaveBeenCalledTimes(1);

  // A new error replaces the notice and the order number together, so OK must not open the order
  // from before.
  fail({ code: 13405 });
  fireEvent.press(screen.getByText('OK'));

  expect(openOrders).toHaveBeenCalledTimes(1);
});

test('a failure that the user has been told of already says nothing more', () => {
  fail({ code: 'no momopay APP' });

  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByRole('dialog')).toBeNull();
});

/*
 * Pays orders and changes subscriptions by card in a simulated world, mostly with something going
 * wrong on the way: a refusal, a late booking, a lost answer, a step back or a closed container.
 * The helpers bring a test to the Pay button, wait for the bank's page and give the bank's answer.
 * What the user reads is then compared with the cloud's state, where charges counts how often
 * money moved. Several tests run two or three attempts in one world on purpose, so that the count
 * covers them together.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goodExpiry } from '../../../standin/cloud/cards/firstCards';
import { createStandin, press, pressBack, type Standin, wait } from '../../../standin/testing';
import { navigation } from '../../core/shell/navigation';
import { payerStore } from '../payment/payer';

const orderNo = 'order-1';
const number = '4111111111111111';
/**
 * An uncommon value, so that it can be searched for later in whatever was sent or stored.
 */
const code = '739';

/**
 * Looks the field up at once and throws if it is not there, so the form has to be awaited first,
 * as typeCard does.
 */
const fill = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

async function typeCard() {
  await screen.findByLabelText('Card Number');
  // The code goes in before the number, at a time when no brand can tell how many digits it should
  // have.
  fill('CVC', code);
  fill('Card Number', number);
  fill('Expiry Date', goodExpiry());
  fill('Name', 'Sam Standin');
  fill('Email Address', 'sam@standin.test');
}

/**
 * Matching against an array of one also demands that exactly one page is open, so a second bank
 * page would fail here.
 */
const atBank = (world: Standin) => waitFor(() => expect(world.pages).toMatchObject([{ title: 'Your bank' }]));
/**
 * The answer sets off state updates in the app, which is why it is wrapped in act.
 */
const bankSays = (world: Standin, answer: string) => act(() => world.pages[0].answers[answer]());
/**
 * Waits up to a minute instead of the library's default of one second, as some outcomes are told
 * only after long querying.
 */
const sees = (text: string | RegExp) => screen.findByText(text, {}, { timeout: 60_000 });
const order = ({ cloud }: Standin) => cloud.state.orders[orderNo];

/**
 * Both ways stop just short of pressing Pay, so a test can still queue an answer for the request
 * that the press will send.
 */
const roads = {
  new: async (world: Standin) => {
    await world.render('QuvoProtectCardPay', { orderNo });
    await typeCard();
  },
  saved: async (world: Standin) => {
    await world.render('QuvoProtectCardList', { orderNo });
    await press(/^Mastercard ending in 1881/);
  },
};

/**
 * Read wherever neither success nor failure is established, which is not the same as a failed
 * payment.
 */
const unknown = 'No answer yet';

/** What the bank says; what the payer reads, what the cloud holds, how often money moved. */
test.each<[keyof typeof roads, string, string, string, number]>([
  ['new', 'Confirm', 'Purchase Successfully', 'delivered', 1],
  ['saved', 'Confirm', 'Purchase Successfully', 'delivered', 1],
  ['new', 'Confirm, and tell the cloud a minute later', unknown, 'unpaid', 1],
  ['saved', 'Confirm, and tell the cloud a minute later', unknown, 'unpaid', 1],
  ['new', 'Your card was declined.', 'Your card was declined', 'unpaid', 0],
  ['new', 'You cannot confirm this PaymentIntent because it has already succeeded.', unknown, 'unpaid', 0],
  ['saved', 'Give no reason', unknown, 'unpaid', 0],
])('a %s card to which the bank says "%s"', async (card, answer, told, status, charges) => {
  const world = createStandin();
  await roads[card](world);
  await press('Pay');
  await atBank(world);
  bankSays(world, answer);

  expect(await sees(told)).toBeVisible();
  // Status and charges are compared separately because they can disagree: when the cloud hears of
  // it a minute late, money has moved once while the order still reads unpaid. That is why those
  // rows expect no verdict.
  expect(order(world)).toMatchObject({ status, charges });
});

test.each(['new', 'saved'] as const)(
  'who turns back from a %s card before the bank is asked pays nothing, and who does so after that reads how it went',
  async (card) => {
    const world = createStandin();
    await roads[card](world);
    // The answer is a normal one that takes 3000 ms, so the step back after 500 ms falls before
    // the bank is asked.
    world.cloud.next('strategy.order.CreatePrePayment', { asUsual: true, delay: 3000 });
    await press('Pay');
    await wait(500);
    expect(pressBack()).toBe(true);
    // Outlasts the delayed answer, which would open the bank's page by now if turning back had not
    // stopped the payment.
    await wait(5000);
    expect(world.screens).toHaveLength(0);

    await roads[card](world);
    await press('Pay');
    await atBank(world);
    pressBack();
    expect(await sees('Querying, please wait')).toBeVisible();
    bankSays(world, 'Confirm');

    expect(await sees('Purchase Successfully')).toBeVisible();
    // The count covers both attempts on this order, so 1 also shows that the first took nothing.
    expect(order(world)).toMatchObject({ status: 'delivered', charges: 1 });
  },
);

test('an order that the bank has confirmed takes no second payment anywhere before the cloud has booked it', async () => {
  const world = createStandin();
  // Keeps the booking out of reach for the whole test, whose longest single wait is 60 000.
  world.cloud.state.payments.bookingTime = 600_000;
  await roads.new(world);
  await press('Pay');
  // The second press comes while the first is still under way and must not open a second page,
  // which atBank checks next.
  await press('Pay');
  await atBank(world);
  bankSays(world, 'Confirm');
  await sees(unknown);
  await press('Back');
  expect(world.containers).toHaveLength(0);

  await roads.saved(world);
  await press('Pay');
  expect(await sees('This order has already been paid.')).toBeVisible();
  // The order list is expected as the only route, so there is no way back to a screen that could
  // pay again.
  expect(navigation.getRootState()?.routes).toMatchObject([{ name: 'QuvoProtectOrderList' }]);

  await world.render('VasOrderDetail', { orderNo });
  // Gives the detail screen time to query repeatedly; even then it may neither settle on a result
  // nor offer to pay.
  await wait(40_000);
  expect(await sees('Processing')).toBeVisible();
  expect(screen.queryByText(/^Pay/)).toBeNull();

  await world.render('QuvoProtectPayResult', { orderNo, payAppId: '2' });
  expect(await sees(unknown)).toBeVisible();
  // One charge after the new card, the saved card, the order's details and the result screen have
  // all dealt with the same order.
  expect(order(world).charges).toBe(1);
});

test('who is taken elsewhere before the bank is asked pays nothing, and after that not a second time without a question', async () => {
  const world = createStandin();
  await roads.new(world);
  world.cloud.next('strategy.order.CreatePrePayment', { asUsual: true, delay: 3000 });
  await press('Pay');
  await wait(500);
  // Closes the container from outside, so unlike a press on Back the screen gets no chance to ask
  // or to keep the user.
  world.close(world.containers[0].id);
  await wait(5000);
  expect(world.pages).toHaveLength(0);

  await roads.new(world);
  await press('Pay');
  await atBank(world);
  world.close(world.containers[0].id);

  await roads.saved(world);
  await press('Pay');
  expect(await sees('Have you paid already?')).toBeVisible();
  // This is still the page from the attempt before; the question has to be answered before another
  // could open.
  expect(world.pages).toHaveLength(1);
});

test('the number and the code of a card are handed to the bank alone, and kept nowhere', async () => {
  const world = createStandin();
  const sent: string[] = [];
  // The original is taken out before it is replaced, so that the wrapper can pass each request on
  // and the app behaves as usual.
  const { postNative } = world.host;
  world.host.postNative = (request, container) => {
    // The one request left out is the native payment call, which is where the card's details have
    // to go.
    if (!request.startsWith('quvo://common/pay?')) sent.push(request);
    return postNative(request, container);
  };
  const { fetch } = world.cloud;
  world.cloud.fetch = (url, init, container) => {
    sent.push(url, String(init.body));
    return fetch(url, init, container);
  };
  const routes: unknown[] = [];

  await roads.new(world);
  await press('Pay');
  await atBank(world);
  bankSays(world, "Your card's security code is incorrect.");
  await press('OK');
  routes.push(navigation.getRootState());
  expect(screen.getByText('Payment failed!')).toBeVisible();
  // A second code after the refusal means that two attempts, and both codes, are covered by the
  // search at the end.
  fill('CVC', '740');
  await press('Pay');
  await atBank(world);
  // The notice of the first failure has to disappear once a new attempt is on its way.
  expect(screen.queryByText('Payment failed!')).toBeNull();
  bankSays(world, 'Confirm');
  await sees('Purchase Successfully');
  routes.push(navigation.getRootState());

  const kept = [sent, routes, world.log, [...world.storage], world.cloud.state, payerStore.getState()];
  // The pattern finds the number with or without spaces between its groups, while the last four
  // digits alone may appear. The codes are searched for with their quotes, so the same digits
  // inside a longer value do not count.
  expect(JSON.stringify(kept)).not.toMatch(/1111 ?1111|"739"|"740"/);
  // Proves that the card really went through, as the search above would also find nothing if
  // nothing had happened.
  expect(world.cloud.state.cards.saved).toContainEqual(
    expect.objectContaining({ paymentMethodId: 'pm_1111' }),
  );
});

test('the card that was typed last pays a subscription and the others, is set up once, and is not called refused where the answer was lost', async () => {
  const world = createStandin();
  const failed = 'Operation failed. Please try again.';
  await world.render('QuvoProtectCardPay', { type: 'change', orderNo: 'order-of-7001', strategyId: 7001 });
  await typeCard();
  // Replaces the number that typeCard has filled in, so that the test can come back to that one as
  // its second card.
  fill('Card Number', '5555555555554444');
  // The change is made but its answer is lost, and the lookup that could settle the matter fails
  // too. The outcome is unknown, so the user must not read that it failed.
  world.cloud.next('strategy.order.UpdatePayWay', { lost: true });
  world.cloud.next('strategy.order.GetPayInfoByStrategyId', { offline: true });
  await press('OK');
  await atBank(world);
  bankSays(world, 'Confirm');
  expect(await sees('Network Unavailable')).toBeVisible();
  expect(screen.queryByText(failed)).toBeNull();

  // The form is unchanged, so this press reuses the card already set up and does not visit the
  // bank; this time the cloud refuses it.
  world.cloud.next('strategy.order.UpdatePayWay', { code: 13500 });
  await press('OK');
  expect(await sees(failed)).toBeVisible();

  fill('Card Number', number);
  await press('OK');
  await atBank(world);
  bankSays(world, 'Confirm');
  await sees(/^Setup successful/);
  // The dialog covers the form, so the search has to include hidden elements to see whether the
  // old failure still stands behind it.
  const behind = { includeHiddenElements: true };
  expect(screen.queryByText(failed, behind)).toBeNull();
  await press('OK');

  expect(await sees('**** **** **** **** 1111')).toBeVisible();
  // Three presses on the form but only two setups, one for each card number.
  expect(world.asked('CreatePreSave')).toHaveLength(2);
  expect(new Set(Object.values(world.cloud.state.cards.subscriptions))).toEqual(new Set(['pm_1111']));
  expect(world.cloud.state.cards.saved).toContainEqual(
    expect.objectContaining({ paymentMethodId: 'pm_1111' }),
  );
});

test('who turns back from a new card leaves the subscription as it was, and is asked only about what they have typed', async () => {
  const world = createStandin();
  await world.render('QuvoProtectCardList', { type: 'change', orderNo: 'order-of-7001', strategyId: 7001 });
  const cards = () => sees('My Card');
  await press('+ New Card');
  await screen.findByLabelText('Card Number');
  pressBack();
  await cards();

  await press('+ New Card');
  await typeCard();
  await press('OK');
  await atBank(world);
  bankSays(world, 'Your card was declined.');
  await sees('Your card was declined');
  await press('OK');
  // The OK before this closed the error dialog; this one sends the form again.
  await press('OK');
  await atBank(world);
  pressBack();
  await sees(/^You have not filled in all the info/);
  // The bank confirms while the question is still open. Leaving must win all the same, and the
  // subscription stays as it was.
  bankSays(world, 'Confirm');
  await press('OK');
  await cards();
  await wait(1000);
  expect(world.cloud.state.cards.subscriptions).toEqual({});
});

test("what another module sells is paid here by a card that is not to be remembered, and its result and its subscription stay that module's", async () => {
  const world = createStandin();
  const { saved } = world.cloud.state.cards;
  // A copy, because saved is the cloud's live array and would change along with it.
  const before = [...saved];
  await world.render('QuvoProtectCardPay', { orderNo: 'order-2' });
  await typeCard();
  // The box is ticked from the start, so one press clears it.
  fireEvent.press(screen.getByRole('checkbox'));
  world.host.next('quvo://common/startModule', { success: true });
  await press('Pay');
  await atBank(world);
  bankSays(world, 'Confirm');
  expect(await sees('Order Detail')).toBeVisible();
  const [start] = world.told('startModule');
  expect(start).toMatchObject({ mk: 'glintra-oversea-tq', mn: 'GlintraPayCheckResult' });
  expect(JSON.parse(start?.ext ?? '')).toMatchObject({ orderNo: 'order-2', payAppId: '2' });
  expect(saved).toEqual(before);

  const snapshots = { strategyId: 8006, chargeType: 'glintraStrategy' };
  await world.render('QuvoProtectRenewInfo', snapshots);
  // Exactly one request is expected, carrying both the strategyId and the chargeType, so neither
  // may get lost on the way to the cloud.
  await waitFor(() => expect(world.asked('GetPayInfoByStrategyId')).toMatchObject([snapshots]));
});

test('what is wrong with a card reads so as soon as it is typed, and what is missing with the press', async () => {
  await createStandin().render('QuvoProtectCardPay', { orderNo });
  await screen.findByLabelText('Card Number');
  // Only the last digit differs from the valid number. It lifts the check sum from 30 to 31, which
  // no longer divides by ten.
  fill('Card Number', '4111111111111112');
  expect(screen.getByText('Your card number is incorrect')).toBeVisible();
  fill('Expiry Date', '01/2020');
  expect(screen.getByText("Your card's expiry date is incorrect")).toBeVisible();
  await press('Pay');

  expect(await sees('Please fill this in')).toBeVisible();
});

test('what the form must know is asked for again by the press, which sends nothing without it', async () => {
  const world = createStandin();
  world.phone.country = 'US';
  // Two failures are queued, one for the opening of the form and one for the first press. The
  // second press is then the first to learn that an address is needed.
  world.cloud.next('strategy.pay.GetIsPayAddress', { offline: true });
  world.cloud.next('strategy.pay.GetIsPayAddress', { offline: true });
  await roads.new(world);
  await press('Pay');
  await wait(2000);
  await press('Pay');
  // Waits for the field to appear and then hands back its label, since fill takes a label and not
  // an element.
  fill(await screen.findByLabelText('Postal/Zip Code').then(() => 'Postal/Zip Code'), '94105');
  expect(world.pages).toHaveLength(0);
  await press('Pay');
  await atBank(world);
  bankSays(world, 'Confirm');

  expect(world.cloud.state.cards.known.pm_1111).toMatchObject({ postalCode: '94105', country: 'US' });
});

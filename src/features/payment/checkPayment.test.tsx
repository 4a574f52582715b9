import { act, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

const orderNo = 'order-4';
const approval = { PayerID: 'payer-1', custom: orderNo, token: 'P1' };
const link = { payAppId: '1', payOrderNo: orderNo, chargeType: 'Order', ...approval };

/** The payer has approved a PayPal payment. */
function approved() {
  const world = createStandin();
  world.cloud.state.payments.begun.P1 = {
    ...{ orderNo, payAppId: '1', itemName: '', returnUrl: '', cancelUrl: '' },
    answer: 'approved',
  };
  return world;
}

const sees = async (told: string) =>
  expect(await screen.findByText(told, {}, { timeout: 60_000 })).toBeVisible();

async function comesBack(world: Standin, values: object, told: string) {
  await world.render('VasOrderPayResult', { ...values });
  await sees(told);
}

const paid = 'Purchase Successfully';
const charges = ({ cloud }: Standin) => cloud.state.orders[orderNo].charges;

test('a return link that is opened twice charges once, and leads on to the orders', async () => {
  const world = approved();
  await comesBack(world, link, paid);
  await sees('My Order');
  world.close(world.containers[0].id);
  await comesBack(world, link, paid);

  expect(charges(world)).toBe(1);
});

test("an iPhone's screen reader says by itself how a payment ends", async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const world = approved();
  world.phone.system = 'ios';
  await comesBack(world, link, paid);

  expect(announce.mock.calls.map(([words]) => words)).toEqual(['Querying, please wait', paid]);
});

const lookup = 'strategy.order.CloudStorageOrderDetailGet';
const confirmation = 'strategy.pay.CloudStoragePaypalConfirm';

test.each([
  ['delivered', paid],
  ['refunded', 'Payment failed!'],
])('an old approval does not charge an order that was %s since', async (status, told) => {
  const world = approved();
  Object.assign(world.cloud.state.orders[orderNo], { status, charges: 1 });
  world.cloud.next(lookup, { status: 502 });
  await comesBack(world, link, told);

  expect(charges(world)).toBe(1);
});

test.each([
  ['PayPal', link],
  ['MoMo', { payAppId: '4', payOrderNo: orderNo }],
])('a payment by %s that the cloud has not booked yet is not called failed', async (_, values) => {
  const world = approved();
  const notYet = { code: 10000, data: { checkStatus: 0, shipStatus: 0 } };
  for (let call = 0; call < 14; call++) world.cloud.next('strategy.pay.GetPayResult', notYet);
  await comesBack(world, values, 'No answer yet');
});

test.each([
  ['if the network comes back after the payer', { offline: true as const }],
  ['that was asked too often', { code: 13400 }],
])('an approval reaches the cloud even %s', async (_, answer) => {
  const world = approved();
  for (const path of [lookup, confirmation, confirmation]) world.cloud.next(path, answer);
  await comesBack(world, link, paid);

  expect(charges(world)).toBe(1);
});

const nameless = { ...approval, payOrderNo: orderNo };

test.each([
  ['its order', approval, {}, paid, 1],
  ['its way to pay', nameless, {}, paid, 1],
  ['its order, and another user was the last to pay', approval, { userId: '1' }, 'My Order', 0],
  ['its order, and nobody knows who was the last to pay', approval, { userId: undefined }, 'My Order', 0],
  ['its order, after one paid by card', { ...approval, payAppId: '1' }, { payAppId: '2' }, 'My Order', 0],
  ['its way to pay, and another order was the last', nameless, { orderNo: 'x' }, 'Payment failed!', 0],
])('a link that has lost %s', async (_, values, last, told, expected) => {
  const world = approved();
  const remembered = { userId: '700100', orderNo, payAppId: '1', ...last };
  world.storage.set('Order:OrderCache', JSON.stringify(remembered));
  await comesBack(world, values, told);

  expect(charges(world)).toBe(expected);
});

/** What a link claims of an order that somebody has gone off to pay by card, and what the phone makes of it. */
test.each([
  [{ payOrderNo: orderNo, result: 'success' }, 'No answer yet', 'claimed'],
  [{ payOrderNo: orderNo, result: 'fail' }, 'Payment failed!', undefined],
  [{ result: 'success' }, 'No answer yet', 'begun'],
  [{ result: 'fail' }, 'No answer yet', 'begun'],
])('a link that only claims %j proves nothing', async (claim, told, doubt) => {
  const world = createStandin();
  world.storage.set('Order:OrderCache', JSON.stringify({ userId: '700100', orderNo, payAppId: '2' }));
  world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: 'begun' }));
  await comesBack(world, claim, told);

  expect(JSON.parse(world.storage.get('payment:doubts')!)).toEqual({ [orderNo]: doubt });
});

test('a link without an order and without an approval approves nothing', async () => {
  const world = createStandin();
  world.storage.set('Order:OrderCache', JSON.stringify({ userId: '700100', orderNo, payAppId: '1' }));
  await comesBack(world, {}, 'Payment failed!');

  expect(world.asked(confirmation)).toEqual([]);
});

/** What has become of the order while the result of a failed payment stood open. */
test.each([
  ['was paid in another way', { status: 'paid', deliverAt: undefined }, undefined, 'Payment received'],
  ['may have been paid in another way', {}, 'confirmed', 'No answer yet'],
])(
  'a payment is called failed no longer once its order %s, and leads to that',
  async (_, order, doubt, told) => {
    const world = createStandin();
    await comesBack(world, { payAppId: '2', payOrderNo: orderNo, result: 'fail' }, 'Payment failed!');
    Object.assign(world.cloud.state.orders[orderNo], order);
    world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: doubt }));
    world.comeBack();

    await sees(told);
    await press('See details');
    await sees('Order Detail');
  },
);

test('an approval whose answer was lost is not undone by the refusal of the next', async () => {
  const world = approved();
  const { fetch } = world.cloud;
  let lost = false;
  world.cloud.fetch = async (url, ...rest) => {
    const answer = await fetch(url, ...rest);
    if (lost || !url.endsWith(confirmation)) return answer;
    lost = true;
    throw new TypeError('Network request failed');
  };
  world.cloud.state.payments.bookingTime = 60_000;
  await comesBack(world, link, 'No answer yet');

  expect(charges(world)).toBe(1);
});

test('a link that opens two pages in the same moment is not called failed by the second', async () => {
  const world = approved();
  const { storage, cloud } = world;
  cloud.state.payments.bookingTime = 60_000;
  for (const delay of [3000, 3500]) cloud.next(lookup, { asUsual: true, delay });
  // Neither finds what the other one notes.
  const get = storage.get.bind(storage);
  storage.get = (key) => (key === 'payment:doubts' && world.asked(lookup).length < 2 ? undefined : get(key));
  await comesBack(world, link, 'Querying, please wait');
  await comesBack(world, link, 'No answer yet');

  expect(world.asked(confirmation)).toHaveLength(2);
  expect(charges(world)).toBe(1);
});

test('an approval is sent from a phone whose storage is full', async () => {
  const world = approved();
  world.storage.set = () => {
    throw new Error('database or disk is full');
  };
  await comesBack(world, link, paid);

  expect(charges(world)).toBe(1);
});

/** The payer has come back without a network, which returns after the first tries. */
async function inTheLift() {
  const world = approved();
  world.phone.offline = true;
  await comesBack(world, link, 'No answer yet');
  await wait(30_000);
  world.comeBack();
  await wait(1000);
  expect(screen.getByText('No answer yet')).toBeVisible();
  return world;
}

test('an approval is sent as long as somebody sees the page, and once however they come back', async () => {
  const world = await inTheLift();
  world.phone.offline = false;
  world.cloud.next(lookup, { asUsual: true, delay: 3000 });
  world.comeBack();
  world.switchApps();
  await sees(paid);

  expect(world.asked(confirmation)).toHaveLength(1);
  expect(charges(world)).toBe(1);
});

test.each(['Credit & Debit Card', 'PayPal'])(
  'an approval that has not left is not sent any more once a payment by %s was begun',
  async (way) => {
    const world = await inTheLift();
    world.phone.offline = false;
    await press('See details');
    await press(/^Pay/);
    await press(way);
    await press('Agree and Continue');
    await waitFor(() => expect(world.pages).toHaveLength(1));
    act(() => world.close(world.pages[0].id));
    await press('Back');
    await wait(30_000);

    expect(screen.getByText('Pay Result')).toBeVisible();
    expect(world.asked(confirmation)).toEqual([]);
  },
);

test('an approval that the cloud has put off yields to a card at once', async () => {
  const world = approved();
  for (let call = 0; call < 5; call++) world.cloud.next(confirmation, { code: 13400 });
  await comesBack(world, link, 'Querying, please wait');
  await wait(500);
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await press('Credit & Debit Card');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  expect(world.asked(confirmation).length).toBeGreaterThan(0);
  await wait(20_000);

  expect(charges(world)).toBe(0);
});

test('an approval is not sent any more once the payer wants to pay by card, while the cloud still looks the order up', async () => {
  const world = approved();
  world.cloud.next(lookup, { asUsual: true, delay: 5000 });
  await comesBack(world, link, 'Querying, please wait');
  await world.render('QuvoProtectCardList', { orderNo });
  await press('Pay');
  await sees('Have you paid already?');
  await wait(10_000);
  await press('Pay again');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  act(world.pages[0].answers.Confirm);
  await wait(20_000);

  expect(charges(world)).toBe(1);
});

/** What the phone remembers of earlier payments for the order, and whether the cloud takes the approval that comes now. */
test.each([
  ['nothing', undefined, 'refuses', 'Payment failed!', 0],
  ['that it was sent before', 'approved P1', 'takes', paid, 1],
  ['that it was sent before', 'approved P1', 'refuses', 'No answer yet', 0],
  ['another payment', 'claimed', 'takes', 'No answer yet', 0],
  ['that the payer has agreed to pay once more', 'again', 'takes', paid, 1],
  ['that the payer has agreed to pay once more', 'again', 'refuses', 'No answer yet', 0],
])(
  'where the phone remembers %s (%s), and the cloud %s an approval',
  async (_, doubt, does, told, expected) => {
    const world = approved();
    world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: doubt }));
    if (does === 'refuses') world.cloud.next(confirmation, { code: 13409 });
    await comesBack(world, link, told);

    expect(charges(world)).toBe(expected);
  },
);

test('an order that is being paid takes no second payment until the cloud knows, and then asks first; the refusal of the second says nothing of the first', async () => {
  const world = createStandin();
  const order = world.cloud.state.orders[orderNo];
  world.cloud.state.payments.bookingTime = 120_000;
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await press('Credit & Debit Card');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  const [page] = world.pages;
  world.close(world.containers[0].id);
  page.answers.Pay();
  expect(await screen.findByText('No answer yet', {}, { timeout: 60_000 })).toBeVisible();
  await press('See details');

  expect(await screen.findByText('Processing')).toBeVisible();
  expect(world.containers).toHaveLength(1);
  expect(screen.queryByText(/^Pay/)).toBeNull();
  await wait(35_000);
  await press(/^Pay/);
  await press('Credit & Debit Card');
  await press('Agree and Continue');
  expect(await screen.findByText('Have you paid already?')).toBeVisible();
  await press('Cancel');
  await wait(1000);
  expect(world.pages).toHaveLength(0);

  await press('Credit & Debit Card');
  await press('Pay again');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  world.pages[0].answers['Let the bank refuse']();
  await sees('No answer yet');
  expect(order.charges).toBe(1);
});

test('an order that does not open after a payment says so', async () => {
  const world = createStandin();
  await world.render('GlintraPayCheckResult', { payAppId: '2', payOrderNo: 'order-2', result: 'fail' });
  await sees('Payment failed!');
  world.host.next('quvo://common/startModule', { success: false });
  await press('OK');

  expect(await screen.findByText('Operation Failed')).toBeVisible();
  expect(world.told('startModule')).toMatchObject([{ mn: 'VasOrderDetail' }]);
});

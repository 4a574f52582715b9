import { fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';

const orderNo = 'order-1';
const payment = 'strategy.order.CreatePayment';
const cancellation = 'strategy.order.CloudStorageOrderCancel';

async function open(params = {}) {
  const world = createStandin();
  await world.render('VasOrderDetail', { orderNo, ...params });
  await screen.findByText('Quvo Protect Plus');
  return world;
}

const question = 'Are you sure to cancel this order?';

/** The dialog has a button of the same name. */
async function confirm() {
  await screen.findByText(question);
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel Order' }).at(-1)!);
}

test('an order is cancelled once its owner is sure and the cloud has said so', async () => {
  const world = await open();
  await press('Cancel Order');
  await screen.findByText(question);
  await press('Back');
  await waitFor(() => expect(screen.queryByText(question)).toBeNull());
  world.cloud.next(cancellation, { code: 1 });
  await press('Cancel Order');
  await confirm();
  expect(await screen.findByText('Operation Failed')).toBeVisible();
  expect(screen.getByText(question)).toBeVisible();

  await wait(1000);
  world.cloud.next('strategy.order.CloudStorageOrderDetailGet', { asUsual: true, delay: 5000 });
  await confirm();
  await wait(1000);
  expect(screen.queryByText(question)).toBeNull();
  expect(await screen.findByText('Cancelled')).toBeVisible();
  expect(screen.queryByText(/^Pay/)).toBeNull();
});

test('who cancels an order that may have been paid is told so', async () => {
  const world = createStandin();
  world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: 'claimed' }));
  await world.render('VasOrderDetail', { orderNo });
  await screen.findByText('Cancel Order', {}, { timeout: 60_000 });
  await press('Cancel Order');

  expect(await screen.findByText(/^We do not know yet whether your payment went through/)).toBeVisible();
  expect(world.asked(cancellation)).toEqual([]);
});

test('an order that was paid elsewhere meanwhile stops asking whether to cancel it', async () => {
  const world = await open();
  await press('Cancel Order');
  world.cloud.state.orders[orderNo].status = 'paid';
  await confirm();

  await waitForElementToBeRemoved(() => screen.queryByText(question));
});

test('an order that was cancelled elsewhere meanwhile stops offering ways to pay', async () => {
  const world = await open({ openPay: '1' });
  await press('PayPal');
  world.cloud.state.orders[orderNo].status = 'closed';
  await press('Agree and Continue');
  await press('OK');

  expect(await screen.findByText('Cancelled')).toBeVisible();
});

test.each([
  ['paid', 'This order has already been paid.'],
  ['closed', 'Purchase failed, product has expired'],
] as const)(
  'an order that was %s elsewhere meanwhile leads to no page to pay it by card',
  async (status, told) => {
    const world = await open({ openPay: '1' });
    await press('Credit & Debit Card');
    world.cloud.state.orders[orderNo].status = status;
    await press('Agree and Continue');

    expect(await screen.findByText(told)).toBeVisible();
    expect(world.pages).toEqual([]);
  },
);

test('an order whose time runs out cannot be paid any more', async () => {
  const world = createStandin();
  world.cloud.state.orders[orderNo].payUntil = Date.now() + 5000;
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await screen.findByLabelText('PayPal');

  expect(await screen.findByText('Cancelled', {}, { timeout: 10_000 })).toBeVisible();
  await wait(1000);
  expect(screen.queryByLabelText('PayPal')).toBeNull();
});

test('an order that is being paid is asked about once a second, and by nobody who has left', async () => {
  const world = createStandin();
  world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: 'claimed' }));
  const asked = async (ms: number) => {
    const before = world.asked('GetPayResult').length;
    await wait(ms);
    return world.asked('GetPayResult').length - before;
  };
  const { unmount } = await world.render('VasOrderDetail', { orderNo });
  await screen.findByText('Processing');
  for (let turn = 0; turn < 4; turn++) {
    world.comeBack();
    await wait(500);
  }

  expect(await asked(5000)).toBeLessThanOrEqual(5);
  unmount();
  expect(await asked(5000)).toBe(0);
});

test('an order that was paid long ago reads so as soon as the cloud has heard of it', async () => {
  const world = createStandin();
  const order = world.cloud.state.orders[orderNo];
  world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: 'claimed' }));
  await world.render('VasOrderDetail', { orderNo });
  await screen.findByText('Unpaid', {}, { timeout: 60_000 });
  Object.assign(order, { status: 'paid', deliverAt: Date.now() + 20_000 });

  expect(await screen.findByText('Processing', {}, { timeout: 15_000 })).toBeVisible();
  expect(await screen.findByText('Completed', {}, { timeout: 30_000 })).toBeVisible();
});

test('the ways to pay do not open by themselves again after somebody has tried to pay elsewhere', async () => {
  const world = await open({ openPay: '1' });
  await screen.findByLabelText('PayPal');
  world.storage.set('payment:doubts', JSON.stringify({ [orderNo]: 'claimed' }));
  world.comeBack();
  await screen.findByText('Processing');
  await wait(35_000);

  expect(screen.getByText('Unpaid')).toBeVisible();
  expect(screen.queryByLabelText('PayPal')).toBeNull();
});

test('a paid order never offers to be paid', async () => {
  const world = createStandin();
  await world.render('VasOrderDetail', { orderNo: 'order-6', openPay: '1' });
  await screen.findByText('Completed');
  await wait(1000);

  expect(screen.queryByLabelText('PayPal')).toBeNull();
});

test.each([
  ['order-1', ['Quvo Protect Plus', '$79.90/1 Year', 'Camera: 4', 'Subscription Plan: 1 Year', 'Auto Renew']],
  ['order-3', ['30 Days Cloud Storage', '$3.50/30 Days', 'Device: Front door', 'S/N: cam-1', 'Channel: 0']],
])('%s says what is sold, for how much, how long and for what', async (orderNo, texts) => {
  const world = createStandin();
  await world.render('VasOrderDetail', { orderNo });

  for (const text of texts) expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryAllByText('Auto Renew')).toHaveLength(orderNo === 'order-1' ? 1 : 0);
});

test('the order number goes to the clipboard', async () => {
  const world = await open();
  await press('Copy');

  expect(world.copied()).toBe(orderNo);
  expect(await screen.findByText('Operation successful')).toBeVisible();
});

test.each([
  [13403, 'You have unfinished orders. Please do not repeat the purchase.', 'See details', 'Glintra Plus'],
  [13405, 'Purchase failed, product has expired', 'OK', 'Credit & Debit Card'],
])('a payment that the cloud refuses with %s leads on', async (code, message, button, next) => {
  const world = await open({ openPay: '1' });
  world.cloud.next(payment, { code, data: { orderNo: 'order-2' } });
  await press('PayPal');
  await press('Agree and Continue');

  expect(await screen.findByText(message)).toBeVisible();
  fireEvent.press(screen.getByText(button));

  expect(await screen.findByText(next)).toBeVisible();
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

const orderNo = 'order-1';
const buttons = { PayPal: 'PayPal', card: 'Credit & Debit Card', MoMo: 'Pay with MoMo' };
const status = 'strategy.pay.GetPayResult';
const newPayment = 'strategy.order.CreatePayment';

async function openToPay(country = 'GB', order = orderNo) {
  const world = createStandin();
  world.phone.country = country;
  await world.render('VasOrderDetail', { orderNo: order, openPay: '1' });
  await press(/^I have read/);
  return world;
}

async function leaveToPay(way: keyof typeof buttons, order?: string) {
  const world = await openToPay(way === 'MoMo' ? 'VN' : undefined, order);
  fireEvent.press(screen.getByLabelText(buttons[way]));
  await waitFor(() => expect(world.pages).toHaveLength(1));
  return world;
}

/** The payer answers on the page. The system has ended the module meanwhile: nothing may hang on it. */
function answer(world: Standin, label: string) {
  const [page] = world.pages;
  world.close(world.containers[0].id);
  page.answers[label]();
}

const sees = (text: string) => screen.findByText(text, {}, { timeout: 60_000 });

const asUsual = () => undefined;
const deliversLater = ({ cloud }: Standin) => {
  cloud.state.payments.deliveryTime = undefined;
};
const losesCalls = (calls: number) => (world: Standin) => {
  for (let call = 0; call < calls; call++) world.cloud.next(status, { status: 502 });
};

const paid = 'Purchase Successfully';
const delivering = 'Payment received';
const unpaid = 'Payment failed!';
const unknown = 'No answer yet';
const backOnOrders = 'My Order';

/** What the payer does and the cloud does after it; what the user is told, what the cloud holds, how often money moved. */
test.each<[keyof typeof buttons, string, (world: Standin) => void, string, string, number]>([
  ['PayPal', 'Approve', asUsual, paid, 'delivered', 1],
  ['PayPal', 'Approve', losesCalls(3), paid, 'delivered', 1],
  ['PayPal', 'Approve', losesCalls(14), unknown, 'paid', 1],
  ['PayPal', 'Approve', deliversLater, delivering, 'paid', 1],
  ['PayPal', 'Cancel', asUsual, backOnOrders, 'unpaid', 0],
  ['MoMo', 'Pay', asUsual, paid, 'delivered', 1],
  ['MoMo', 'Pay', losesCalls(14), unknown, 'paid', 1],
  ['MoMo', 'Pay', deliversLater, delivering, 'paid', 1],
  ['MoMo', 'Cancel', asUsual, backOnOrders, 'unpaid', 0],
  ['card', 'Pay', asUsual, paid, 'delivered', 1],
  ['card', 'Pay', losesCalls(10), unknown, 'paid', 1],
  ['card', 'Pay, to be delivered later', deliversLater, delivering, 'paid', 1],
  ['card', 'Let the bank refuse', asUsual, unpaid, 'unpaid', 0],
])('%s, %s', async (way, does, cloudDoes, told, state, charges) => {
  const world = await leaveToPay(way);
  cloudDoes(world);

  answer(world, does);

  expect(await sees(told)).toBeVisible();
  expect(world.cloud.state.orders[orderNo]).toMatchObject({ status: state, charges });
});

/** What the payer does, and after how many ms they leave the page that asks how it went. */
test.each<[keyof typeof buttons, string, number]>([
  ['PayPal', 'Approve', 0],
  ['PayPal', 'Approve', 5_000],
  ['PayPal', 'Approve', 40_000],
  ['card', 'Pay', 0],
  ['card', 'Pay', 40_000],
  ['MoMo', 'Pay', 0],
  ['MoMo', 'Pay', 5_000],
])('%s, %s, and away after %d ms: on every way back the money has moved once', async (way, does, stays) => {
  const world = await leaveToPay(way);
  world.cloud.state.payments.bookingTime = 120_000;
  answer(world, does);
  await waitFor(() => expect(world.containers).toHaveLength(1));
  const [{ entry, launch }] = world.containers;
  // Nobody leaves a page that has not begun.
  await waitFor(() => expect(world.storage.get('payment:doubts')).not.toMatch('begun'));
  await wait(stays);

  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  expect(await sees('Processing')).toBeVisible();
  await screen.findByText(/^Pay/, {}, { timeout: 60_000 });
  await wait(1000);
  expect(screen.queryByLabelText(buttons.card)).toBeNull();
  await press(/^Pay/);
  fireEvent.press(await screen.findByLabelText(buttons.card));
  await press('Agree and Continue');
  expect(await sees('Have you paid already?')).toBeVisible();
  await press('Cancel');
  expect(world.pages).toHaveLength(0);

  await world.start(entry, launch);
  expect(await sees(unknown)).toBeVisible();
  await wait(120_000);
  await world.start(entry, launch);
  expect(await sees(paid)).toBeVisible();
  expect(world.cloud.state.orders[orderNo]).toMatchObject({ status: 'delivered', charges: 1 });
});

test.each<[keyof typeof buttons, string, string, string]>([
  ['PayPal', 'order-1', 'Quvo Protect Plus', '$79.90'],
  ['card', 'order-2', 'Glintra Plus', '$24.90'],
])('the page of %s says what is paid with %s, and how much', async (way, order, For, Amount) => {
  const world = await leaveToPay(way, order);

  expect(world.pages).toMatchObject([{ facts: { For, Amount } }]);
});

test('the shop sells no second plan while the first is being paid, and leads to that', async () => {
  const world = await leaveToPay('PayPal');
  world.cloud.state.payments.bookingTime = 60_000;
  answer(world, 'Approve');
  await wait(5_000);
  await world.render('QuvoProtectGoods', { deviceId: 'cam-1', channelId: '0', initLevel: 'plus' });
  await press('Yearly Plan');
  await press('4 cameras');
  await press(buttons.card);
  await press('Agree and Continue');
  await press('See details');

  expect(await sees('Processing')).toBeVisible();
  expect(world.cloud.state.orders[orderNo].charges).toBe(1);
});

test.each([
  ['protection', 'order-1', 'order-5', 'paid'],
  ['protection', 'order-1', 'order-5', 'delivered'],
  ['snapshots', 'order-2', 'order-6', 'paid'],
] as const)(
  'an old order for a larger plan for %s (%s) takes no money once another one (%s) is %s',
  async (_, old, other, status) => {
    const world = await openToPay(undefined, old);
    const { orders } = world.cloud.state;
    for (const order of [orders[old], orders[other]]) order.upgrades = { strategyId: '7008', credit: 0 };
    Object.assign(orders[other], { status, deliverAt: undefined });
    fireEvent.press(screen.getByLabelText(buttons.PayPal));

    expect(await sees('Purchase failed, product has expired')).toBeVisible();
    expect(world.pages).toHaveLength(0);
  },
);

test('a plan that was made larger before can be made larger once more', async () => {
  const world = await openToPay();
  const { orders } = world.cloud.state;
  for (const order of [orders['order-1'], orders['order-5']]) {
    order.upgrades = { strategyId: '7008', credit: 0 };
  }
  Object.assign(orders['order-5'], { status: 'delivered', deliverAt: orders['order-1'].madeAt - 60_000 });
  fireEvent.press(screen.getByLabelText(buttons.PayPal));

  await waitFor(() => expect(world.pages).toHaveLength(1));
});

test('two ways to pay pressed at once open one page, and who closes it can pay again, after a question where money may have moved', async () => {
  const world = await openToPay();

  fireEvent.press(screen.getByLabelText(buttons.PayPal));
  fireEvent.press(screen.getByLabelText(buttons.card));
  await waitFor(() => expect(world.pages).toHaveLength(1));
  expect(world.asked(newPayment)).toHaveLength(1);

  const payByCard = async () => {
    await wait(1000);
    act(() => world.close(world.pages[0].id));
    await press(/^Pay/);
    await press(/^I have read/);
    await press(buttons.card);
  };
  await payByCard();
  await waitFor(() => expect(world.pages).toHaveLength(1));
  await payByCard();
  await press('Pay again');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  answer(world, 'Pay');

  expect(await sees(paid)).toBeVisible();
  expect(world.cloud.state.orders[orderNo].charges).toBe(1);
});

test('who was sent off to pay by card, and is refused by the bank, pays again without a question', async () => {
  const world = await leaveToPay('card');
  answer(world, 'Choose a saved card');
  await press('Pay');
  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'Your bank' }]));
  act(world.pages[0].answers['Your card was declined.']);
  await sees('Your card was declined');
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await press(buttons.card);
  await press('Agree and Continue');

  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'Card payment' }]));
});

test('whoever comes back from the wallet on their own is asked, while the cloud cannot say, and pays again or reads how it went', async () => {
  const world = await leaveToPay('MoMo');
  const question = 'Has the payment been completed?';
  const answers = async (told: string) => {
    await press(told);
    await wait(500);
    expect(screen.queryByText(question)).toBeNull();
  };
  act(() => world.close(world.pages[0].id));
  await answers('No');
  await press(/^Pay/);
  await press(/^I have read/);
  await press(buttons.MoMo);
  await waitFor(() => expect(world.pages).toHaveLength(1));
  world.cloud.next('strategy.order.CloudStorageOrderDetailGet', { status: 502 });
  world.host.next('quvo://common/startModule', { success: true });
  act(() => world.pages[0].answers['Pay, and find the own way back']());

  await answers('Yes');

  const start = world.told('startModule').at(-1);
  expect(start).toMatchObject({ mk: 'quvo-protect-tq', mn: 'QuvoProtectPayResult' });
  expect(JSON.parse(start?.extendParam ?? '')).toMatchObject({
    payAppId: '4',
    orderNo,
    payOrderNo: orderNo,
    isFree: false,
    isUpgrade: false,
  });
});

test.each([
  ['did not load', { offline: true as const }],
  ['came empty', { code: 10000, data: {} }],
])('ways to pay that %s can be asked for again', async (_, answer) => {
  const world = createStandin();
  for (const _ of ['start', 'popup']) world.cloud.next('strategy.pay.GetPayTypeList', answer);
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await press('Try again');

  expect(await screen.findByLabelText(buttons.PayPal)).toBeVisible();
});

test('nobody pays without the terms, and whoever accepts them pays as pressed last', async () => {
  const world = createStandin();
  await world.render('VasOrderDetail', { orderNo, openPay: '1' });
  await press(buttons.PayPal);
  await press('Disagree');
  await wait(1000);
  expect(world.pages).toHaveLength(0);

  fireEvent.press(screen.getByLabelText(buttons.card));
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'Card payment' }]));
});

test.each([
  ['ja-JP', 'jp'],
  ['pl', 'pl'],
  ['ar', 'enUS'],
])(
  'the terms for who reads %s open where the cloud says, in the closest language',
  async (language, page) => {
    const world = createStandin();
    world.phone.language = language;
    const domainAddr = 'https://other-pages.standin.test';
    world.cloud.next('common.service.GlobalConfigGet', {
      code: 10000,
      data: { h5UrlConfig: { domainAddr } },
    });
    await world.render('VasOrderDetail', { orderNo, openPay: '1' });
    fireEvent.press(await screen.findByRole('link'));
    await waitFor(() => expect(world.pages).toHaveLength(1));

    const terms = `cloudStorage/cloudService/cloudservice_${page}.html`;
    expect(world.pages[0].url).toBe(`${domainAddr}/webFront/Base_vividazadevevar/${terms}`);
  },
);

test.each([
  [3, 4, 1],
  [10, 10, 0],
])("a payer's page that is missing %d times is asked for %d times", async (missing, calls, pages) => {
  const world = await openToPay();
  for (let call = 0; call < missing; call++) world.cloud.next(newPayment, { code: 10000, data: {} });
  fireEvent.press(screen.getByLabelText(buttons.PayPal));
  await wait(1000);

  expect(world.asked(newPayment)).toHaveLength(calls);
  expect(world.pages).toHaveLength(pages);
  if (!pages) expect(screen.getByText('Operation Failed')).toBeVisible();
});

test('a phone without the wallet says so, and the order is paid without a question once it is there', async () => {
  const world = await openToPay('VN');
  world.phone.wallet = false;
  await press(buttons.MoMo);

  expect(await screen.findByText('MoMo is not installed.')).toBeVisible();
  expect(world.cloud.state.orders[orderNo]).toMatchObject({ status: 'unpaid', charges: 0 });

  world.phone.wallet = true;
  await press(buttons.MoMo);
  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'MoMo' }]));
  act(() => world.pages[0].answers['Pay, and find the own way back']());
  await sees('Completed');
  await wait(500);
  expect(screen.queryByText('Has the payment been completed?')).toBeNull();
});

test.each(Object.keys(buttons) as (keyof typeof buttons)[])(
  'a page of %s that does not open is told, and leaves no doubt about the order',
  async (way) => {
    const world = await openToPay(way === 'MoMo' ? 'VN' : undefined);
    const { visit } = world;
    world.visit = () => {
      throw new Error('nothing opens');
    };
    await press(buttons[way]);
    expect(await sees('Operation Failed')).toBeVisible();

    world.visit = visit;
    await press(buttons[way]);
    await waitFor(() => expect(world.pages).toHaveLength(1));
  },
);

test('a phone whose storage is full can pay all the same', async () => {
  const world = await openToPay();
  world.storage.set = () => {
    throw new Error('database or disk is full');
  };
  fireEvent.press(screen.getByLabelText(buttons.PayPal));

  await waitFor(() => expect(world.pages).toHaveLength(1));
});

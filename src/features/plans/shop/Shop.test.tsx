import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { charge } from '../../../../standin/cloud/payments/payments';
import { createStandin, press, pressBack, type Standin, wait } from '../../../../standin/testing';
import { navigation } from '../../../core/shell/navigation';

const shop = 'QuvoProtectGoods';
const goodsCall = 'goods.info.GetConsumerGoods';
const frontDoor = { deviceId: 'cam-1', channelId: '0' };
const twoLenses = { deviceId: 'cam-2', channelId: '1' };

const payWays = () => screen.queryByLabelText('PayPal');

async function pay(world: Standin, way = 'PayPal') {
  await waitFor(() => expect(screen.getByLabelText(way)).toBeEnabled());
  fireEvent.press(screen.getByLabelText(way));
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toHaveLength(1));
}

const good = (goodsId: string, salePrice: number, special = {}) => ({
  ...{
    goodsId,
    level: 'Basic',
    channelNum: 1,
    serviceTime: 2_678_400,
    isRenew: 1,
    salePrice,
    curSymbol: '$',
  },
  ...special,
});
const sells = (...goodItems: object[]) => ({ code: 10000, data: { groupItems: [{ goodItems }] } });

/** The phone has kept what this cloud sold when the module was opened last. */
async function withKept(world: Standin, ...goodItems: object[]) {
  world.cloud.next(goodsCall, sells(...goodItems));
  await world.render('QuvoProtectIndex');
  await wait(300);
  act(() => world.close(world.containers[0].id));
}

test('what is chosen is ordered and paid, and once it is paid the shop makes way', async () => {
  const world = createStandin();
  await world.render(shop, { ...frontDoor, initLevel: 'basic' });
  await press('Yearly Plan');
  await press('2 cameras');
  await pay(world);

  expect(world.asked('CreateOrder')).toEqual([
    {
      payAppId: '1',
      goodsList: [{ goodsId: 'basic-2-year-once', num: 1 }],
      deviceId: 'cam-1',
      channelId: '0',
    },
  ]);
  const [order] = Object.values(world.cloud.state.orders)
    .filter(({ goodsId }) => goodsId === 'basic-2-year-once')
    .slice(-1);
  expect(order).toMatchObject({ status: 'unpaid', charges: 0 });

  act(() => world.close(world.pages[0].id));
  await wait(300);
  expect(screen.getByRole('radio', { name: /2 cameras/ })).toBeChecked();

  Object.assign(order, { status: 'delivered', deliverAt: Date.now() });
  world.comeBack();
  expect(await screen.findAllByText(/Front door/)).not.toHaveLength(0);
  expect(payWays()).toBeNull();
});

/** The buyer has paid, and is back in the shop before the cloud has heard of it. */
async function isBackTooSoon() {
  const world = createStandin();
  Object.assign(world.cloud.state.payments, { bookingTime: 3000, deliveryTime: 0 });
  await world.render(shop, frontDoor);
  await pay(world, 'Credit & Debit Card');
  const [{ orderNo }] = Object.values(world.cloud.state.orders).slice(-1);
  charge(orderNo, '2', world.cloud.state);
  act(() => world.close(world.pages[0].id));
  return world;
}

test('who is back in the shop before their payment has arrived is sold no second plan', async () => {
  const world = await isBackTooSoon();
  await wait(4000);
  expect(payWays()).toBeVisible();
  fireEvent.press(screen.getByLabelText('PayPal'));
  await wait(3000);

  expect(world.pages).toEqual([]);
  expect(world.asked('CreateOrder')).toHaveLength(1);
  expect(payWays()).toBeNull();
});

test('the shop makes way as soon as a payment has arrived', async () => {
  await isBackTooSoon();

  await waitFor(() => expect(payWays()).toBeNull(), { timeout: 15_000 });
});

test('who has bought a plan for no camera in particular finds it among those that wait', async () => {
  const world = createStandin();
  await world.render('QuvoProtectIndex');
  await press('Subscribe');
  await press('Subscribe');
  expect(await screen.findByText(/^This plan is not applicable to devices, like/)).toBeVisible();
  await pay(world);
  const [order] = Object.values(world.cloud.state.orders).slice(-1);
  act(() => world.close(world.pages[0].id));
  Object.assign(order, { status: 'delivered', deliverAt: Date.now() });
  world.comeBack();

  expect(await screen.findByRole('tab', { name: 'Deactivated', selected: true })).toBeVisible();
});

test('who comes back from the wallet on their own, and has paid, sees what they have bought', async () => {
  const world = createStandin();
  world.phone.country = 'VN';
  await world.render(shop, frontDoor);
  await pay(world, 'Pay with MoMo');
  act(() => world.pages[0].answers['Pay, and find the own way back']());

  // One screen that says so makes way for the next.
  await waitFor(() => expect(screen.getByText('Purchase Successfully')).toBeVisible(), { timeout: 8000 });
});

test.each([
  ['the key', 'Level up your security', pressBack],
  ['the arrow', 'Level up your security', () => press('Back')],
  // It uncovers what lies below.
  ['a swipe', undefined, async () => act(() => navigation.dispatch(StackActions.pop()))],
])('who closes the page of a plan for the account by %s finds the plan in the list', async (_, by, close) => {
  const world = createStandin();
  world.phone.country = 'VN';
  await world.render('QuvoProtectIndex');
  if (by) await press(by);
  await press('Subscribe');
  await press('Subscribe');
  await pay(world, 'Pay with MoMo');
  act(() => world.pages[0].answers['Pay, and find the own way back']());
  expect(await screen.findByText('Select Camera')).toBeVisible();
  await close();

  expect(await screen.findByRole('tab', { name: 'Deactivated', selected: true })).toBeVisible();
});

test('who leaves the shop while an order is made is not sent off to pay it', async () => {
  const world = createStandin();
  await world.render('QuvoProtectIndex', { tablabelIndex: 'using' });
  await press('Subscribe');
  await press('Subscribe');
  world.cloud.next('strategy.order.CreateOrder', { asUsual: true, delay: 3000 });
  await press('PayPal');
  await press('Agree and Continue');
  await wait(500);
  pressBack();
  await wait(5000);

  expect(world.asked('CreateOrder')).toHaveLength(1);
  expect(world.pages).toEqual([]);
});

test('kept prices can be looked at, and nothing is paid before the cloud has confirmed them', async () => {
  const world = createStandin();
  await withKept(world, good('old', 3));
  world.cloud.next(goodsCall, { ...sells(good('old', 4)), delay: 1500 });
  world.cloud.next(goodsCall, { ...sells(good('old', 4)), delay: 1500 });
  await world.render(shop, frontDoor);

  expect(await screen.findByText('$3/mo')).toBeVisible();
  await waitFor(() => expect(payWays()).toBeDisabled());
  expect(await screen.findByText('$4/mo')).toBeVisible();
  await waitFor(() => expect(payWays()).toBeEnabled());
});

test('a camera with two lenses is sold no plan for one', async () => {
  await createStandin().render(shop, twoLenses);

  expect(await screen.findByText(/has 2 lenses/)).toBeVisible();
  expect(screen.queryByText('1 camera')).toBeNull();
});

test('renewal that is off stays off with another length', async () => {
  await createStandin().render(shop, { ...frontDoor, initLevel: 'basic' });
  const renewal = () => screen.findByRole('switch', { name: 'Auto Renew' });
  await press('Monthly Plan');
  fireEvent.press(await renewal());
  expect(await renewal()).toBeChecked();
  await press('30 Days Plan');
  expect(screen.queryByRole('switch')).toBeNull();
  await press('Yearly Plan');

  expect(await renewal()).not.toBeChecked();
});

test('the plan in front stays there when a smaller level and a shorter plan come on sale', async () => {
  const world = createStandin();
  const [basic, plus] = [good('basic', 3), good('plus', 5, { level: 'Plus' })];
  for (const _ of ['start', 'screen']) world.cloud.next(goodsCall, sells(basic, plus));
  await world.render(shop);
  expect(await screen.findByRole('tab', { name: 'Basic', selected: true })).toBeVisible();
  await waitFor(() => expect(world.asked(goodsCall)).toHaveLength(2));
  world.comeBack();

  expect(await screen.findByRole('tab', { name: 'Lite', selected: false })).toBeVisible();
  expect(screen.getByRole('tab', { name: 'Basic', selected: true })).toBeVisible();
  expect(screen.getByRole('radio', { name: '30 Days Plan' })).not.toBeChecked();
  expect(screen.getByRole('radio', { name: 'Monthly Plan' })).toBeChecked();
});

test('plans of no level have no tab without a name', async () => {
  const world = createStandin();
  for (const _ of ['start', 'screen']) world.cloud.next(goodsCall, sells(good('plain', 3, { level: '' })));
  world.cloud.next('goods.info.GetCountryRights', { code: 10000, data: { rightsList: [] } });
  await world.render(shop, frontDoor);

  expect(await screen.findByText('$3/mo')).toBeVisible();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('where levels are one choice of several, the lowest stands first and is chosen', async () => {
  const world = createStandin();
  await world.render('GlintraDeviceIndex', { deviceId: 'cam-4', channelId: '0' });
  await press('Subscribe');
  await press('Subscribe');

  const [basic, plus] = await screen.findAllByRole('radio', { name: /Days$/ });
  expect(basic).toHaveTextContent('7 Days');
  expect(basic).toBeChecked();
  expect(plus).toHaveTextContent('30 Days');
  fireEvent.press(plus);
  expect(await screen.findByText('$0.99/mo')).toBeVisible();
  expect(plus).toBeChecked();
  // The host's analytics hear of what is shown, not only of what is picked.
  const told = world.log.flatMap((entry) => (entry.kind === 'track' ? [entry.record as object] : []));
  expect(told.filter((record) => 'v_package_name' in record)).toMatchObject([
    { event_id: 'v_goods_click', v_package_name: 'snapshots-1-renews' },
    { event_id: 'v_goods_click', v_package_name: 'snapshots-plus' },
  ]);
});

test('a first period at a lower price tells what follows', async () => {
  await createStandin().render(shop, { initLevel: 'plus' });

  expect(await screen.findByText('Then $4.99/mo')).toBeVisible();
});

test.each([
  ['did not load', { offline: true as const }, 'Try again'],
  ['are none', sells(), 'No plans are available here at the moment.'],
])('plans that %s cannot be paid', async (_, answer, told) => {
  const world = createStandin();
  for (const _ of ['start', 'screen']) world.cloud.next(goodsCall, answer);
  await world.render(shop, frontDoor);

  expect(await screen.findByText(told)).toBeVisible();
  expect(payWays()).toBeNull();
});

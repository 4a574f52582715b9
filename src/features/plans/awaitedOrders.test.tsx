import { screen } from '@testing-library/react-native';
import { createStandin, press, type Standin, take, wait } from '../../../standin/testing';

const onItsWay = /^Your plan is on its way/;
const orderList = 'strategy.order.GetOrderList';
const shed = { deviceId: 'cam-4', channelId: '0' };

/** Somebody has paid for a plan, and the cloud needs its time until it is there. */
function paidFor(goodsId: string, device?: typeof shed) {
  const world = createStandin();
  const { plans, snapshots } = world.cloud.state;
  // All others have ended.
  const records = plans.records.filter(({ cameras }) => cameras.includes('cam-4_0'));
  Object.assign(plans, { records, remindsOfStock: false, unguided: [] });
  snapshots.isGuided = true;
  const madeAt = Date.now();
  const order = { orderNo: 'mine', goodsId, madeAt, payUntil: madeAt + 86_400_000, charges: 1, device };
  world.cloud.state.orders = { mine: { ...order, status: 'paid', deliverAt: madeAt + 60_000 } };
  return world;
}

test.each([
  ['QuvoProtectServiceDetail', 'plus-1-month'],
  ['GlintraDeviceIndex', 'snapshots-1'],
])('%s tells of a plan on its way to the camera, and shows it once it is there', async (page, goodsId) => {
  const world = paidFor(goodsId, shed);
  await world.render(page, shed);
  expect(await screen.findByText(onItsWay)).toBeVisible();
  expect(screen.getByText(/^Expired on/)).toBeVisible();
  await wait(80_000);

  expect(screen.queryByText(onItsWay)).toBeNull();
  expect(screen.queryByText(/^Expired on/)).toBeNull();
});

test.each([0, 7])(
  'a plan on its way shows among all plans, though %d questions had no answer',
  async (lost) => {
    const world = paidFor('plus-1-month');
    for (let call = 0; call < lost; call++) world.cloud.next(orderList, { offline: true });
    await world.render('QuvoProtectIndex', { tablabelIndex: 'waiting' });
    expect(await screen.findByText('No active Quvo Protect')).toBeVisible();
    await wait(90_000);

    expect(screen.getByText('Monthly Plan')).toBeVisible();
  },
);

test.each([
  ['QuvoProtectServiceDetail', shed, 'Activated', 'DeviceStrategyList'],
  ['QuvoProtectIndex', undefined, 'Monthly Plan', 'UserStrategyList'],
])(
  'who has paid, and is back on %s before the network is, sees the plan',
  async (page, device, sign, call) => {
    const world = paidFor('plus-1-month', device);
    const { mine } = world.cloud.state.orders;
    world.cloud.state.orders = {};
    await world.render(page, device ?? { tablabelIndex: 'waiting' });
    await wait(1000);
    expect(screen.queryByText(sign)).toBeNull();
    world.cloud.state.orders = { mine: { ...mine, deliverAt: Date.now() } };
    world.phone.offline = true;
    world.switchApps();
    await wait(1000);
    world.phone.offline = false;
    // It goes once more, when the page is read anew.
    world.cloud.next(`vas.protect.${call}`, { offline: true });
    for (let seconds = 0; seconds < 25; seconds++) await wait(1000);

    expect(screen.getByText(sign)).toBeVisible();
  },
);

test.each<[string, (world: Standin) => void]>([
  ['its money has gone back', ({ cloud }) => Object.assign(cloud.state.orders.mine, { status: 'refunded' })],
  [
    'another one serves the camera',
    ({ cloud }) => Object.assign(cloud.state.plans.records[0], { startAt: Date.now() }),
  ],
])('a plan on its way is looked after without a word, until %s', async (_, end) => {
  const world = paidFor('plus-1-month', shed);
  world.cloud.state.orders.mine.deliverAt = undefined;
  await world.render('QuvoProtectServiceDetail', shed);
  await screen.findByText(onItsWay);
  world.cloud.next(orderList, { offline: true });
  world.cloud.next('vas.protect.DeviceStrategyList', { offline: true });
  for (let seconds = 0; seconds < 12; seconds++) {
    await wait(1000);
    expect(screen.queryByText('Network Unavailable')).toBeNull();
  }
  expect(screen.getByText(onItsWay)).toBeVisible();

  end(world);
  await wait(12_000);
  expect(screen.queryByText(onItsWay)).toBeNull();
});

test.each([
  ['QuvoProtectGoods', 'plus-1-month', shed, []],
  ['QuvoProtectGoods', 'plus-1-month', undefined, []],
  [
    'QuvoProtectFreeStrategy',
    'plus-1-month',
    { deviceId: 'cam-5', channelId: '0' },
    ['Activate', 'Activate'],
  ],
  ['GlintraDeviceIndex', 'snapshots-1', shed, ['Subscribe']],
])('%s sells %s for %j a second time only to who wants two', async (page, goodsId, device, way) => {
  const world = paidFor(goodsId, device);
  await world.render(page, device);
  await take(way);
  await press('PayPal');
  await press('Agree and Continue');
  expect(await screen.findByText('Buy another plan?')).toBeVisible();
  expect(screen.getByText(onItsWay)).toBeVisible();
  expect(world.asked('CreateOrder')).toEqual([]);

  await press('Subscribe');
  await wait(2000);
  expect(world.pages).toMatchObject([{ title: 'PayPal' }]);
  expect(screen.queryByText('Buy another plan?')).toBeNull();
});

test.each<[string, typeof shed | undefined, object]>([
  ['is for another lens', shed, { device: { ...shed, channelId: '1' } }],
  ['is for snapshots', shed, { goodsId: 'snapshots-1' }],
  ['takes the place of another plan', undefined, { upgrades: { strategyId: '7008', credit: 0 } }],
  ['can not be asked about', shed, {}],
])('a plan is sold without a question where the one on its way %s', async (which, device, special) => {
  const world = paidFor('plus-1-month', device);
  Object.assign(world.cloud.state.orders.mine, special);
  await world.render('QuvoProtectGoods', device);
  if (which === 'can not be asked about') world.cloud.next(orderList, { offline: true });
  await press('PayPal');
  await press('Agree and Continue');
  await wait(2000);

  expect(world.pages).toMatchObject([{ title: 'PayPal' }]);
});

test('a page that often gets no answer about plans on their way is not read anew each time', async () => {
  const world = paidFor('plus-1-month', shed);
  world.cloud.state.orders = {};
  // Among all that a page asks at once, this is lost; asked alone, it is answered.
  for (let time = 0; time < 8; time++) {
    world.cloud.next(orderList, { offline: true });
    world.cloud.next(orderList, { asUsual: true });
  }
  await world.render('QuvoProtectServiceDetail', shed);
  for (let seconds = 0; seconds < 60; seconds++) await wait(1000);

  expect(world.asked('protect.DeviceStrategyList').length).toBeLessThan(5);
});

import { screen } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';

beforeEach(() => jest.useFakeTimers());

const onItsWay = /^Your plan is on its way/;
const orderList = 'strategy.order.GetOrderList';
const shed = { deviceId: 'cam-4', channelId: '0' };

/** Somebody has paid for a plan, and the cloud needs its time until it is there. */
function paidFor(goodsId: string, device?: typeof shed) {
  const world = createStandin();
  const { plans, snapshots, orders } = world.cloud.state;
  // All others have ended.
  const records = plans.records.filter(({ cameras }) => cameras.includes('cam-4_0'));
  Object.assign(plans, { records, remindsOfStock: false, unguided: [] });
  snapshots.isGuided = true;
  const madeAt = Date.now();
  const order = { orderNo: 'mine', goodsId, madeAt, payUntil: madeAt + 86_400_000, charges: 1, device };
  orders.mine = { ...order, status: 'paid', deliverAt: madeAt + 60_000 };
  return world;
}

test.each([
  ['QuvoProtectServiceDetail', 'plus-1-month', /^Expired on/],
  ['GlintraDeviceIndex', 'snapshots-1', /^Expired on/],
])(
  '%s tells of a plan on its way to the camera, and shows it once it is there',
  async (page, goodsId, before) => {
    const world = paidFor(goodsId, shed);
    await world.render(page, shed);
    expect(await screen.findByText(onItsWay)).toBeVisible();
    expect(screen.getByText(before)).toBeVisible();
    await wait(80_000);

    expect(screen.queryByText(onItsWay)).toBeNull();
    expect(screen.queryByText(before)).toBeNull();
  },
);

test('a plan on its way shows among all plans once it is there', async () => {
  const world = paidFor('plus-1-month');
  await world.render('QuvoProtectIndex', { tablabelIndex: 'waiting' });
  expect(await screen.findByText('No active Quvo Protect')).toBeVisible();
  await wait(80_000);

  expect(screen.getByText('Monthly Plan')).toBeVisible();
});

test('a plan on its way is looked after without a word, until its money has gone back', async () => {
  const world = paidFor('plus-1-month', shed);
  await world.render('QuvoProtectServiceDetail', shed);
  await screen.findByText(onItsWay);
  world.cloud.next(orderList, { offline: true });
  for (let seconds = 0; seconds < 12; seconds++) {
    await wait(1000);
    expect(screen.queryByText('Network Unavailable')).toBeNull();
  }
  expect(screen.getByText(onItsWay)).toBeVisible();

  world.cloud.state.orders.mine.status = 'refunded';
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
  for (const button of way) await press(button);
  await press('PayPal');
  await press('Agree and Continue');
  expect(await screen.findByText('Have you paid already?')).toBeVisible();
  expect(screen.getByText(onItsWay)).toBeVisible();
  expect(world.asked('CreateOrder')).toEqual([]);

  await press('Pay again');
  await wait(2000);
  expect(world.pages).toMatchObject([{ title: 'PayPal' }]);
});

test.each([
  ['what is on its way is for another camera', { deviceId: 'cam-3', channelId: '0' }, undefined],
  ['nobody can say what is on its way', shed, { offline: true }],
] as const)('a plan is sold without a question where %s', async (_, device, answer) => {
  const world = paidFor('plus-1-month', device);
  await world.render('QuvoProtectGoods', shed);
  if (answer) world.cloud.next(orderList, answer);
  await press('PayPal');
  await press('Agree and Continue');
  await wait(2000);

  expect(world.pages).toMatchObject([{ title: 'PayPal' }]);
});

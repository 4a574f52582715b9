import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

const plan = { strategyId: 7008, deviceId: 'nvr-1', channelId: '2' };

async function openUpgrade(prepare = (_: ReturnType<typeof createStandin>) => {}) {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', plan);
  await waitFor(() => expect(screen.getByText('Upgrade')).toBeVisible());
  prepare(world);
  await press('Upgrade');
  return world;
}

test('a larger plan costs less by the rest of the old one, and takes its place with its cameras', async () => {
  const world = await openUpgrade(({ cloud }) => {
    // A plan beside it that is on its way makes no difference.
    cloud.state.orders['order-5'].device = { deviceId: 'nvr-1', channelId: '2' };
  });
  expect(await screen.findByText('Then $4.99/mo')).toBeVisible();
  await press('PayPal');
  await press('Agree and Continue');
  await waitFor(() => expect(world.pages).toMatchObject([{ facts: { Amount: '$3.49' } }]));

  expect(world.asked('CreateOrder')).toEqual([
    { payAppId: '1', goodsList: [{ goodsId: 'plus-1-month', num: 1 }], trial: 0, strategyId: '7008' },
  ]);
  const [{ answers }] = world.pages;
  world.close(world.containers[0].id);
  answers.Approve();
  expect(await screen.findByText('Operation successful', {}, { timeout: 8000 })).toBeVisible();
  const { records } = world.cloud.state.plans;
  expect(records.find(({ id }) => id === 7008)).toMatchObject({ renews: false, cameras: [] });
  expect(records.at(-1)).toMatchObject({ level: 'Plus', renews: true, cameras: ['nvr-1_2'] });
});

test('a larger plan is paid though other orders can no longer be read once it is ordered', async () => {
  const world = await openUpgrade();
  const { fetch } = world.cloud;
  world.cloud.fetch = (url, ...rest) => {
    if (url.endsWith('CreateOrder')) world.cloud.next('strategy.order.GetOrderList', { status: 502 });
    return fetch(url, ...rest);
  };
  await press('PayPal');
  await press('Agree and Continue');

  await waitFor(() => expect(world.pages).toHaveLength(1));
});

/** What has become of an upgrade that was ordered elsewhere, and what the phone knows of its payment. */
test.each([
  ['paid', undefined],
  ['unpaid', 'claimed'],
] as const)('while an upgrade is on its way (%s, %s), no other is sold', async (status, doubt) => {
  const world = await openUpgrade();
  const { orders } = world.cloud.state;
  const upgrades = { strategyId: String(plan.strategyId), credit: 0 };
  // Many newer orders stand before it.
  Object.assign(orders['order-1'], { status, upgrades, madeAt: 0 });
  world.storage.set('payment:doubts', JSON.stringify({ 'order-1': doubt }));
  world.comeBack();
  expect(await screen.findByText(/^Your larger plan is on its way/)).toBeVisible();
  expect(screen.queryByLabelText('PayPal')).toBeNull();
  await press('Back');

  expect(await screen.findByText('Cancel Auto Renew')).toBeVisible();
  await waitFor(() => expect(screen.getByText(/^Your larger plan is on its way/)).toBeVisible());
  expect(screen.queryByText('Upgrade')).toBeNull();
});

test.each(['the page that sells it', 'the page of the old plan'])(
  'a larger plan that is on its way comes by itself on %s',
  async (place) => {
    const world = await openUpgrade();
    const order = world.cloud.state.orders['order-1'];
    const upgrades = { strategyId: String(plan.strategyId), credit: 0 };
    Object.assign(order, { status: 'paid', upgrades, goodsId: 'plus-1-month' });
    world.comeBack();
    await screen.findByText(/^Your larger plan is on its way/);
    if (place === 'the page of the old plan') await press('Back');
    await wait(10_000);
    expect(screen.getByText(/^Your larger plan is on its way/)).toBeVisible();
    Object.assign(order, { status: 'delivered', deliverAt: Date.now() + 1 });
    await wait(12_000);

    expect(screen.queryByText(/^Your larger plan is on its way/)).toBeNull();
    expect(screen.queryByText('Cancel Auto Renew')).toBeNull();
    expect(world.told('cloudStrategyStateChange')).toEqual([]);
  },
);

test('a payment that never came holds up no upgrade once its order has ended', async () => {
  const world = createStandin();
  const spec = JSON.stringify({ deductStrategyId: plan.strategyId });
  const ended = { orderNo: 'order-1', orderStatus: 0, lifeTimes: 0, goodList: [{ goodTypeId: 4, spec }] };
  world.cloud.next('strategy.order.GetOrderList', { code: 10000, data: { orderList: [ended] } });
  world.storage.set('payment:doubts', JSON.stringify({ 'order-1': 'claimed' }));
  await world.render('QuvoProtectStrategyDetail', plan);

  expect(await screen.findByText('Upgrade')).toBeVisible();
});

test('a plan that another phone has replaced is not replaced once more', async () => {
  const world = await openUpgrade();
  await press('PayPal');
  await screen.findByText('Agree and Continue');
  const old = world.cloud.state.plans.records.find(({ id }) => id === plan.strategyId)!;
  Object.assign(old, { renews: false, serviceTime: 0, cameras: [] });
  await press('Agree and Continue');
  expect(await screen.findByText('Purchase failed, product has expired')).toBeVisible();
  expect(world.asked('CreateOrder')).toEqual([]);
  world.comeBack();

  expect(await screen.findByText('No plans are available here at the moment.')).toBeVisible();
});

test.each([
  ['what is credited', 'strategy.order.GetDeductionInfo', { code: 10000, data: {} }],
  ['what there is', 'goods.info.GetUpgradeGoodsNew', { offline: true as const }],
])('without knowing %s nobody can pay, and it can be asked again', async (_, path, answer) => {
  await openUpgrade((world) => world.cloud.next(path, answer));
  const retry = await screen.findByText('Try again');
  expect(screen.queryByLabelText('PayPal')).toBeNull();
  fireEvent.press(retry);

  expect(await screen.findByLabelText('PayPal')).toBeEnabled();
});

test('of two larger plans at one level each can be bought', async () => {
  const plus = { level: 'Plus', serviceTime: 2_678_400, isRenew: 1, symbol: '$', curSymbol: 'USD' };
  const upgradeGoods = [
    { ...plus, id: 'plus-2-month', channelNum: 2, salePrice: 5.99 },
    { ...plus, id: 'plus-4-month', channelNum: 4, salePrice: 7.99 },
  ];
  const world = await openUpgrade(({ cloud }) =>
    cloud.next('goods.info.GetUpgradeGoodsNew', { code: 10000, data: { upgradeGoods } }),
  );
  expect(await screen.findByRole('tab', { name: 'Plus · 2 cameras', selected: true })).toBeVisible();
  await press('Plus · 4 cameras');
  await press('PayPal');
  await press('Agree and Continue');

  await waitFor(() => expect(world.pages).toHaveLength(1));
  expect(world.asked('CreateOrder')).toMatchObject([{ goodsList: [{ goodsId: 'plus-4-month' }] }]);
  expect(world.log).toContainEqual(
    expect.objectContaining({ record: expect.objectContaining({ v_plan_amount_currency_type: 'USD' }) }),
  );
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../../standin/testing';

const pending = 'The renewal has not ended yet. Please look again in a few minutes.';

/** How long the cloud takes to end a renewal, in ms, and how it answers the request. */
test.each([
  ['at the first question', 0, undefined, 'Successfully'],
  ['at the third', 3000, undefined, 'Successfully'],
  ['later', 20_000, undefined, pending],
  ['never', undefined, undefined, pending],
  ['though the answer was lost', 0, { lost: true }, 'Successfully'],
  ['not, since the request was lost', 0, { offline: true }, 'Network Unavailable'],
  ['not, since the cloud refused', 0, { code: 13500 }, 'Operation Failed'],
] as const)('a renewal that ends %s is called what the plan says', async (_, takes, answer, words) => {
  const world = createStandin();
  world.cloud.state.plans.renewalTakes = takes;
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  await press('Cancel Auto Renew');
  await wait(500);
  if (answer) world.cloud.next('strategy.pay.UnSign', answer);
  fireEvent.press(screen.getAllByText('Cancel Auto Renew').at(-1)!);

  expect(await screen.findByText(words, {}, { timeout: 8000 })).toBeVisible();
  await wait(500);
  expect(screen.queryByText('Auto Renew') === null).toBe(words === 'Successfully');
  expect(world.asked('pay.UnSign')).toHaveLength(1);
});

test.each([
  ['was accepted', undefined],
  ['had no answer', { lost: true }],
] as const)(
  'a renewal whose end %s shows as ended once it is, also to who has left its page',
  async (_, answer) => {
    const world = createStandin();
    const { plans } = world.cloud.state;
    const records = plans.records.filter(({ id }) => id === 7001);
    Object.assign(plans, { records, hasNewRight: false, renewalTakes: 25_000 });
    await world.render('QuvoProtectIndex', { tablabelIndex: 'using' });
    await press('Yearly Plan');
    await press('Cancel Auto Renew');
    await wait(500);
    if (answer) world.cloud.next('strategy.pay.UnSign', answer);
    fireEvent.press(screen.getAllByText('Cancel Auto Renew').at(-1)!);
    await wait(8000);
    pressBack();
    await press('Yearly Plan');
    expect(await screen.findByText('Cancel Auto Renew')).toBeVisible();
    await wait(30_000);

    expect(screen.queryByText('Cancel Auto Renew')).toBeNull();
    expect(world.told('cloudStrategyStateChange')).toHaveLength(1);
  },
);

test('a plan whose end of renewal is refused is read again', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  await press('Cancel Auto Renew');
  await wait(500);
  // It has ended on another phone.
  world.cloud.state.plans.records.find(({ id }) => id === 7001)!.renews = false;
  world.cloud.next('strategy.pay.UnSign', { code: 13500 });
  fireEvent.press(screen.getAllByText('Cancel Auto Renew').at(-1)!);

  expect(await screen.findByText('Operation Failed')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('Auto Renew')).toBeNull());
});

test.each([
  ['GlintraDeviceIndex', 'glintra', true, ['Upgrade', 'Cancel Auto Renew']],
  ['GlintraDeviceIndex', 'glintra', false, ['Subscribe']],
  ['QuvoProtectServiceDetail', 'protect', true, ['Upgrade', 'Subscribe', 'Cancel Auto Renew']],
] as const)(
  'in %s, what can be done about a free plan (%s, renewing: %s)',
  async (entry, product, renews, actions) => {
    const world = createStandin();
    const { plans, snapshots } = world.cloud.state;
    [plans.unguided, snapshots.isGuided] = [[], true];
    const own = plans.records.find((plan) => plan.product === product && plan.cameras.includes('nvr-1_2'))!;
    Object.assign(own, { isFree: true, renews });
    await world.render(entry, { deviceId: 'nvr-1', channelId: '2' });
    await press('Monthly Plan');
    await wait(1000);

    const shown = screen.getAllByText(/^(Upgrade|Subscribe|Cancel Auto Renew)$/);
    expect(shown.map(({ props }) => props.children)).toEqual(actions);
  },
);

test('who buys a plan again once it has ended is led to what they have in stock', async () => {
  await createStandin().render('QuvoProtectStrategyDetail', { strategyId: 7004 });
  await press('Subscribe');

  expect(await screen.findByText('Activate Plan')).toBeVisible();
});

test('a plan is there before it is known whether there is a larger one', async () => {
  const world = createStandin();
  world.cloud.next('vas.protect.StrategyUpgradeCheck', { asUsual: true, delay: 5000 });
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7008 });

  expect(await screen.findByText('Cancel Auto Renew')).toBeVisible();
  expect(await screen.findByText('Upgrade', {}, { timeout: 8000 })).toBeVisible();
});

test('the back key ends no subscription', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  await press('Cancel Auto Renew');
  await wait(500);
  pressBack();
  await wait(1000);

  expect(world.asked('pay.UnSign')).toEqual([]);
});

test('who goes back while a renewal ends sees in the list that it has', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { hasNewRight: false, renewalTakes: 1000 });
  world.cloud.state.plans.records = world.cloud.state.plans.records.filter(({ id }) => id === 7001);
  await world.render('QuvoProtectIndex', { tablabelIndex: 'using' });
  await press('Yearly Plan');
  await press('Cancel Auto Renew');
  await wait(500);
  fireEvent.press(screen.getAllByText('Cancel Auto Renew').at(-1)!);
  await wait(300);
  pressBack();
  expect(await screen.findByText('Auto Renew')).toBeVisible();
  await wait(5000);

  expect(screen.queryByText('Auto Renew')).toBeNull();
});

test('a larger plan is offered though the first question about it was lost', async () => {
  const world = createStandin();
  world.cloud.next('vas.protect.StrategyUpgradeCheck', { offline: true });
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7008 });
  expect(await screen.findByText('Cancel Auto Renew')).toBeVisible();
  await wait(12_000);

  expect(screen.getByText('Upgrade')).toBeVisible();
});

test('who comes back to a plan before the network does can still move up to a larger one', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7008 });
  await screen.findByText('Upgrade');
  world.phone.offline = true;
  world.switchApps();
  await wait(1000);

  expect(screen.getByText('Upgrade')).toBeVisible();
});

test('what is known about a larger plan belongs to the plan that it replaces', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { deviceId: 'nvr-1', channelId: '2' });
  await screen.findByText('Upgrade');
  const old = world.cloud.state.plans.records.find(({ id }) => id === 7008)!;
  world.cloud.state.plans.records.push({ ...old, id: 7999, level: 'Plus' });
  Object.assign(old, { cameras: [], renews: false });
  world.comeBack();
  await wait(1000);

  expect(screen.getByText('Cancel Auto Renew')).toBeVisible();
  expect(screen.queryByText('Upgrade')).toBeNull();
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../../standin/testing';

test.each([
  ['QuvoProtectIndex', 'vas.protect', 'No active Quvo Protect'],
  ['GlintraAccountIndex', 'vas.glintra', 'No plans available'],
])('%s shows its plans, and calls nothing empty that did not load', async (entry, family, nothing) => {
  const world = createStandin();
  world.cloud.state.plans.remindsOfStock = false;
  world.cloud.next(`${family}.UserStrategyList`, { code: 13500 });
  await world.render(entry);
  expect(await screen.findByText('Failed to load.')).toBeVisible();
  expect(screen.queryByText(nothing)).toBeNull();
  await press('Try again');
  expect(await screen.findByText('Yearly Plan')).toBeVisible();

  world.cloud.state.plans.records = [];
  world.comeBack();
  expect(await screen.findByText(nothing)).toBeVisible();
});

test.each([
  ['QuvoProtectIndex', 'protect', ['Basic', 'Plus', 'Lite', 'Starter']],
  ['GlintraAccountIndex', 'glintra', ['Basic', 'Starter', 'Entry', 'Plus']],
] as const)(
  'in %s what renews itself comes first, and what ended is not there',
  async (entry, product, levels) => {
    const world = createStandin();
    const { records } = world.cloud.state.plans;
    const like = (id: number, level: string, renews: boolean) => ({
      ...records[0],
      ...{ product, id, level, renews },
    });
    world.cloud.state.plans.records = [
      like(1, 'Starter', false),
      like(2, 'Entry', false),
      like(3, 'Basic', true),
      like(4, 'Plus', false),
      { ...like(5, 'Plus', false), startAt: 0 },
    ];
    await world.render(entry);
    await screen.findAllByText('Yearly Plan');

    const badges = screen
      .getAllByText(/^(Plus|Basic|Entry|Lite|Starter)$/)
      .map(({ props }) => props.children);
    expect(badges).toEqual(levels);
  },
);

test('who does not want to be reminded of waiting plans says so once', async () => {
  const world = createStandin();
  await world.render('QuvoProtectIndex');
  await press('Deactivated');
  await press("Don't ask again for 7 days");
  await wait(500);
  await press('OK');
  await wait(500);
  await press('In Service');
  expect(await screen.findAllByText('Auto Renew')).not.toHaveLength(0);
  await press('Deactivated');
  await wait(500);

  expect(screen.queryByText('Auto Renew')).toBeNull();
  expect(screen.queryByText("Don't ask again for 7 days")).toBeNull();
  expect(world.asked('UserRemindSet')).toHaveLength(1);
});

test.each([
  ['a subscription that covers nothing', 8002, {}, /You have a subscription/],
  ['plans that could be used, though a subscription waits for its turn', 8005, {}, /You have available plan/],
  ['nothing, where a tab was asked for', 8002, { tablabelIndex: 'using' }, undefined],
])('the plans for snapshots open with a reminder of %s', async (_, renewing, launch, words) => {
  const world = createStandin();
  world.cloud.state.plans.records.find(({ id }) => id === renewing)!.renews = true;
  await world.render('GlintraAccountIndex', launch);
  if (!words) {
    await screen.findByText('Yearly Plan');
    await wait(500);
    return expect(screen.queryByText('Later')).toBeNull();
  }
  expect(await screen.findByText(words)).toBeVisible();
  await press('Check it Now');

  expect(await screen.findByRole('tab', { selected: true, name: 'Deactivated' })).toBeVisible();
});

test.each([
  ['QuvoProtectIndex', ['vInventory', 'vDeactivated']],
  ['GlintraAccountIndex', ['vDeactivated', 'vInservice']],
])("%s names its presses as its product's analytics do", async (entry, names) => {
  const world = createStandin();
  world.cloud.state.plans.hasNewRight = false;
  await world.render(entry, { tablabelIndex: 'waiting' });
  await press('Level up your security');
  await press('Back');
  await press('Subscribe');

  const clicks = world.log.flatMap((entry) => (entry.kind === 'track' ? [entry.record as object] : []));
  expect(clicks.filter((record) => 'v_element_id' in record)).toMatchObject(
    names.map((v_screen_name) => ({ v_screen_name })),
  );
});

test.each([
  ['refuses to say', 13500],
  ['says nothing of', 10000],
])('a cloud that %s what stands in the way of buying stops no sale', async (_, code) => {
  const world = createStandin();
  for (const _ of ['page', 'press']) world.cloud.next('vas.glintra.PurchasePopCheck', { code });
  await world.render('GlintraAccountIndex', { tablabelIndex: 'using' });
  await press('Subscribe');
  expect(await screen.findByText(/Would you like to activate it/)).toBeVisible();
  fireEvent.press(screen.getAllByText('Subscribe').at(-1)!);

  expect(await screen.findByText('Subscription Plan')).toBeVisible();
});

test('who must add an address before they can buy is led to where that is done', async () => {
  const world = createStandin();
  world.cloud.state.plans.obstacle = 'thirdAccount';
  await world.render('QuvoProtectIndex', { tablabelIndex: 'using' });
  await press('Subscribe');
  await press('Bind');

  await waitFor(() => expect(world.told('mailSetting')).toHaveLength(1));
});

test('who goes back while it is found out what stands in the way of buying is asked nothing', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { hasNewRight: false });
  await world.render('QuvoProtectIndex', { tablabelIndex: 'using' });
  await press('Level up your security');
  for (const _ of ['page', 'press']) {
    world.cloud.next('vas.protect.PurchasePopCheck', { asUsual: true, delay: 3000 });
  }
  await press('Subscribe');
  pressBack();
  await wait(5000);

  expect(screen.queryByText(/Do you want to activate it/)).toBeNull();
  expect(screen.getByRole('tab', { name: 'In Service' })).toBeVisible();
});

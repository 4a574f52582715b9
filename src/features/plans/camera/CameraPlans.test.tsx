import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

const camera = { deviceId: 'cam-3', channelId: '0' };

test('on the page of its plan, a camera leads back to its own', async () => {
  const world = createStandin();
  world.cloud.state.snapshots.isGuided = true;
  await world.render('GlintraDeviceIndex', { deviceId: 'cam-1', channelId: '0' });
  await press('Yearly Plan');
  await press('Front door');
  await press('Back');
  await wait(1000);

  expect(world.containers).toHaveLength(0);
});

test('who has a camera reads what its plan can do, and is led to others only while one has room', async () => {
  const world = createStandin();
  const { plans } = world.cloud.state;
  Object.assign(plans, { unguided: [], remindsOfStock: false });
  await world.render('QuvoProtectServiceDetail', camera);
  await press('Level up your security');
  expect(await screen.findByLabelText('Play the video')).toBeVisible();
  await press('Back');
  await press('Quvo Protect');
  await press('Deactivated');
  expect(await screen.findByText('Activate Plan')).toBeVisible();

  for (const plan of plans.records) plan.seats = plan.cameras.length;
  await press('Back');
  await waitFor(() => expect(screen.queryByText('Deactivated')).toBeNull());
  expect(screen.getByText('Subscribe')).toBeVisible();
});

test.each([
  ['QuvoProtectServiceDetail', 'protect', 'Quvo Protect'],
  ['GlintraDeviceIndex', 'glintra', 'Glintra'],
])(
  'behind %s, a plan in its last week protects, what waits waits, and what ended has ended',
  async (entry, product, title) => {
    const world = createStandin();
    const { plans, snapshots } = world.cloud.state;
    [plans.unguided, snapshots.isGuided] = [[], true];
    await world.render(entry, camera);
    await screen.findByText('5 Days');
    const path = `vas.${product}.DeviceStrategyList`;
    const plan = (id: number, strategyStatus: string) => ({
      id,
      strategyStatus,
      serviceTime: id * 86_400,
      grade: 'Basic',
      endTime: `day ${id}`,
    });
    const strategyList = [plan(2, 'waiting'), plan(1, 'expired'), plan(3, 'soonExpired')];
    world.cloud.next(path, {
      code: 10000,
      data: { strategyStatus: 'soonExpired', deviceName: '', strategyList },
    });
    await press(title);
    await screen.findByText('Expired');
    await wait(500);

    const words = screen.getAllByText(/^(In Service|Waiting|Expired|\d Days? Plan)$/);
    expect(words.map(({ props }) => props.children)).toEqual([
      'In Service',
      '3 Days Plan',
      'Waiting',
      '2 Days Plan',
      'Expired',
      '1 Day Plan',
    ]);
    // No plan says how many days are left, except the one that has ended.
    expect(screen.getByText(/^Expiry Date/)).toHaveTextContent(/day 2$/);
    expect(screen.getAllByText(/^Days Remaining/)).toHaveLength(1);
  },
);

test.each([
  ['GlintraDeviceIndex', 8005, 'Glintra'],
  ['QuvoProtectServiceDetail', 7003, 'Quvo Protect'],
])('behind %s, a free plan that leads into a subscription', async (entry, id, title) => {
  const world = createStandin();
  const { plans, snapshots } = world.cloud.state;
  [plans.unguided, snapshots.isGuided] = [[], true];
  Object.assign(plans.records.find((plan) => plan.id === id)!, { renews: true, followsTrial: true });
  await world.render(entry, camera);
  await screen.findByText(title);
  await wait(1000);
  expect(screen.queryByText('Subscribe')).toBeNull();
  await press(title);

  // Until when it is paid is told, not an end, and nowhere is a second one sold.
  expect(await screen.findByText(/^Renews at/)).toBeVisible();
  expect(screen.queryByText(/^Expiry Date/)).toBeNull();
  expect(screen.queryByText('Subscribe')).toBeNull();
});

import { screen } from '@testing-library/react-native';
import { moreCameras } from '../../../../standin/deviceList';
import { createStandin, press, pressBack, type Standin, wait } from '../../../../standin/testing';

const link = 'vas.protect.StrategyBindDevice';

async function openChooser(strategyId: number) {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId });
  await press('Manage Cameras');
  await screen.findByText('Shed');
  return world;
}

const planIn = ({ cloud }: Standin, id: number) => cloud.state.plans.records.find((plan) => plan.id === id)!;
const protectedIn = ({ host }: Standin) =>
  host.memory.devices.filter((device) => device.protected).map(({ deviceId }) => deviceId);

test('what two phones change at the same time both holds, and the host hears of it', async () => {
  const world = await openChooser(7001);
  await press('Front door');
  await press('Shed');
  planIn(world, 7001).cameras.push('cam-6_0');
  await press('OK');
  await wait(2000);

  expect(planIn(world, 7001).cameras).toEqual(['cam-4_0', 'cam-6_0']);
  expect(protectedIn(world)).toEqual(['cam-3', 'cam-4', 'cam-6', 'nvr-1']);
  expect(world.asked('SetDeviceAbilityBatch')).toEqual([
    { deviceInfoList: [{ deviceId: 'cam-4', channelId: '0' }] },
  ]);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('In Service');
});

test('a camera leaves the plan that it shares for another only once that was asked', async () => {
  const world = createStandin();
  Object.assign(planIn(world, 7001), { renews: false });
  Object.assign(planIn(world, 7005), { startAt: Date.now(), cameras: ['cam-4_0'] });
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001 });
  await press('Manage Cameras');
  await press('Shed');
  await press('OK');
  expect(await screen.findByText(/Are you sure you want to replace it/)).toBeVisible();
  await press('Cancel');
  await wait(1000);
  expect(planIn(world, 7005).cameras).toEqual(['cam-4_0']);
});

test('lenses without a name are called what they are, in whatever order they come', async () => {
  const world = createStandin();
  const garden = world.cloud.state.devices.find(({ deviceId }) => deviceId === 'cam-2')!;
  garden.channelList = ['1', '0'].map((channelId) => ({ channelId, channelName: '' }));
  planIn(world, 8001).cameras.push('cam-2_0');
  await world.render('GlintraAccountIndex', { tablabelIndex: 'using' });
  await press('Yearly Plan');

  expect(await screen.findByRole('button', { name: /^Garden/ })).toHaveTextContent('GardenFixed LensPT Lens');
});

test('a seat that was taken meanwhile is not given twice', async () => {
  const world = await openChooser(7001);
  await press('Garden');
  planIn(world, 7001).cameras.push('cam-6_0');
  await press('OK');

  expect(await screen.findByText('Upper limit reached')).toBeVisible();
  expect(world.asked(link)).toEqual([]);
  expect(screen.getByRole('checkbox', { name: /Attic/ })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: /Garden/ })).not.toBeChecked();
});

test.each([
  ['refused', { code: 13500 }, 'Operation Failed'],
  ['never sent', { offline: true }, 'Network Unavailable'],
  // The list of all plans is where a choice leads that was saved.
  ['done, though its answer was lost', { lost: true }, 'In Service'],
] as const)('a choice that was %s is told so', async (_, answer, words) => {
  const world = await openChooser(7001);
  await press('Shed');
  world.cloud.next(link, answer);
  await press('OK');

  expect(await screen.findByText(words)).toBeVisible();
});

test('a plan that was just acquired is not left unused by accident', async () => {
  const world = createStandin();
  await world.render('QuvoProtectStrategyDetail', { strategyId: 7001, fromBuy: true });
  planIn(world, 7001).cameras = [];
  await press('Manage Cameras');
  await screen.findByText('Shed');
  pressBack();
  await press('Move back to deactivated');

  expect(await screen.findByText('The plan has been moved back to deactivated')).toBeVisible();
  expect(await screen.findByRole('tab', { selected: true })).toHaveTextContent('Deactivated');
});

test('of 45 cameras in pages, those of the plan come first, and one whose lenses lie on two pages is one', async () => {
  const world = createStandin();
  const { devices } = world.cloud.state;
  const more = moreCameras(35);
  devices.unshift(...more.slice(0, 18));
  devices.push(...more.slice(18));
  planIn(world, 8001).cameras = ['more-35_0'];
  // What has a plan is offered after the rest.
  planIn(world, 8003).cameras = more.slice(0, 18).map(({ deviceId }) => `${deviceId}_0`);
  await world.render('GlintraAccountIndex', { tablabelIndex: 'using' });
  await press('Yearly Plan');
  await press('Manage Cameras');
  const [first] = await screen.findAllByRole('checkbox');
  expect(first).toHaveTextContent('Camera 35');
  expect(world.asked('glintra.DeviceList')).toHaveLength(3);

  expect(screen.getByRole('button', { name: 'OK' })).toBeDisabled();
  await press('Garden');
  expect(screen.getByText('3/5')).toBeVisible();
  world.cloud.next('vas.glintra.StrategyBindDevice', { code: 13500 });
  await press('OK');
  expect(await screen.findByText('Failed to save')).toBeVisible();
  planIn(world, 8001).cameras.push('cam-4_0');
  await press('OK');
  await wait(2000);
  expect(planIn(world, 8001).cameras).toEqual(['cam-4_0', 'more-35_0', 'cam-2_0']);
  const kept = world.host.memory.devices.filter(({ keepsSnapshots }) => keepsSnapshots);
  expect(kept.map(({ deviceId }) => deviceId)).toEqual(expect.arrayContaining(['cam-2', 'cam-4']));
  expect(world.asked('glintra.StrategyBindDevice')[0]).toMatchObject({ operateId: 'order-of-8001' });
});

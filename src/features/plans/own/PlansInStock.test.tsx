import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

const backDoor = { deviceId: 'cam-3', channelId: '0' };
const garden = { deviceId: 'cam-2', channelId: '1' };

/** Which plans the user is offered for a camera's snapshots, by their seats. */
test.each([
  // Its own plan has a free seat too.
  ['one that has a plan already', backDoor, ['1/5', '0/2', '0/1'], { asUsual: true }],
  ['one with two lenses', garden, ['1/5', '0/2'], { asUsual: true }],
  ['one of which nobody says what serves it', garden, ['1/5', '0/2'], { code: 13500 }],
] as const)('in stock for %s is what could serve it', async (_, camera, seats, answer) => {
  const world = createStandin();
  const { records } = world.cloud.state.plans;
  world.cloud.state.snapshots.isGuided = true;
  records.find(({ id }) => id === 8003)!.seats = 2;
  records.push({ ...records.find(({ id }) => id === 8002)!, id: 8100, seats: 2, renews: true });
  await world.render('GlintraDeviceIndex', camera);
  await press('Subscribe');
  await screen.findByText(/Would you like to activate it/);
  world.cloud.next('vas.glintra.DeviceStrategyList', answer);
  await press('Activate');

  const shown = await screen.findAllByText(/^Number of Cameras/);
  expect(screen.queryByText('Not Available Plans')).toBeNull();
  expect(shown.map(({ props }) => props.children.slice(-3))).toEqual(seats);
  await press(/0\/2/);
  // It can be replaced, not taken back.
  await press(/0\/2/);
  await press('Activate');
  expect(await screen.findByText('Activated')).toBeVisible();
  await wait(2000);
  expect(records.at(-1)!.cameras).toEqual([`${camera.deviceId}_0`]);
});

/** Chooses a plan for two months, which has one seat, for a camera without any. */
async function chooseForShed() {
  const world = createStandin();
  await world.render('QuvoProtectServiceIntroduce', { deviceId: 'cam-4', channelId: '0' });
  await press('Subscribe');
  await press('Activate');
  await press(/\*2/);
  return world;
}

test('a plan that is put to use switches AI detection on, also where the host does not say whose camera it is', async () => {
  const world = await chooseForShed();
  await press('Activate Plan');
  await press('Activate');
  await wait(2000);

  expect(world.asked('SetDeviceAbilityBatch')).toMatchObject([{ deviceInfoList: [{ deviceId: 'cam-4' }] }]);
});

test('a plan that has been used up meanwhile is not put to use, and is offered no more', async () => {
  const world = await chooseForShed();
  world.cloud.state.plans.records.find(({ id }) => id === 7006)!.cameras = ['cam-6_0'];
  await press('Activate Plan');
  await press('Activate');

  expect(await screen.findByText('Upper limit reached')).toBeVisible();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Activate Plan' })).toBeDisabled());
});

test('a plan can be put to use where nobody says how its camera is connected', async () => {
  const world = await chooseForShed();
  world.cloud.next('vas.protect.DeviceStrategyList', { code: 13500 });
  await press('Activate Plan');
  expect(await screen.findByText(/Are you sure to activate the plan/)).toBeVisible();
  await press('Activate');

  expect(await screen.findByText('Activated')).toBeVisible();
});

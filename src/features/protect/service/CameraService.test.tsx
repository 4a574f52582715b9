import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Standin, wait } from '../../../../standin/testing';

const page = 'QuvoProtectServiceDetail';
const backDoor = { deviceId: 'cam-3', channelId: '0' };
const garden = { deviceId: 'cam-2', channelId: '1' };

/** The page has been open before on this phone. */
async function knownTo(world: Standin, camera = backDoor) {
  await world.render(page, camera);
  await screen.findAllByText('Quvo Protect');
  await wait(1000);
  world.close(world.containers[0].id);
}

test('a known camera is there at once, and nothing is sold for it at a price that may be old', async () => {
  const world = createStandin();
  world.cloud.state.plans.unguided = [];
  await knownTo(world);
  world.phone.offline = true;
  await world.render(page, backDoor);

  expect(await screen.findByText('5 Days')).toBeVisible();
  expect(screen.getByText(/^\d+(\.\d+)? GB$/)).toBeVisible();
  await wait(3000);
  await press('Subscribe');
  expect(await screen.findByText('Try again')).toBeVisible();
  expect(screen.queryByText('Credit & Debit Card')).toBeNull();
});

test.each([
  ['was scanned, and never seen before,', 'a1b2c3d4', 'scan'],
  ['another account has seen', 'somebody else', ''],
])('a camera that %s can be asked for again', async (_, username, enter_from) => {
  const world = createStandin();
  world.cloud.state.plans.unguided = [];
  if (username !== 'a1b2c3d4') {
    await knownTo(world);
    const [key, saved] = [...world.storage].find(([name]) => name.endsWith('QuvoProtect'))!;
    world.storage.set(key, saved.replaceAll('a1b2c3d4', username));
  }
  world.phone.offline = true;
  await world.render(page, { ...backDoor, enter_from });

  expect(await screen.findByText('Failed to load.')).toBeVisible();
  expect(screen.queryByText('Subscribe')).toBeNull();
  world.phone.offline = false;
  await press('Try again');
  expect(await screen.findByText('5 Days')).toBeVisible();
  expect(await screen.findByText(/^\d+(\.\d+)? GB$/)).toBeVisible();
});

test.each([
  ['nothing stands in the way', garden, { records: [] }, []],
  ['a plan waits', garden, {}, ['Subscribe']],
  ['it costs mobile data too', { deviceId: 'cam-5', channelId: '0' }, {}, ['OK']],
  ['the account has no camera that it could be for', garden, { obstacle: 'noValidDevice' }, ['Subscribe']],
])('the shop opens after what has to be asked: %s', async (_, camera, state, answers) => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { remindsOfStock: false, trials: [] }, state);
  await world.render(page, camera);
  await press('Subscribe');
  for (const answer of answers) {
    expect(screen.queryByText('Number of Cameras')).toBeNull();
    await wait(500);
    fireEvent.press(screen.getAllByText(answer).at(-1)!);
  }

  expect(await screen.findByText('Number of Cameras')).toBeVisible();
});

test.each([
  [page, 7008],
  ['GlintraDeviceIndex', 8006],
])('on %s, a subscription that was not paid has expired, and leads to its card', async (entry, plan) => {
  const world = createStandin();
  const { plans } = world.cloud.state;
  plans.remindsOfStock = false;
  Object.assign(plans.records.find(({ id }) => id === plan)!, {
    isUnpaid: true,
    startAt: Date.now() - 40 * 86_400_000,
  });
  await world.render(entry, { deviceId: 'nvr-1', channelId: '2' });
  expect(await screen.findAllByText(/^Expired on/)).toHaveLength(2);
  expect(screen.queryByText(/Next deduction/)).toBeNull();
  await press('My Payment info');

  expect(await screen.findByText('Change My Card')).toBeVisible();
});

test('a camera whose plan has ended is offered its free one, also where that can not be read again', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { trials: ['cam-4'], remindsOfStock: false });
  await world.render(page, { deviceId: 'cam-4', channelId: '0' });
  expect(await screen.findByText('Free Trial Plan')).toBeVisible();
  world.cloud.next('strategy.storage.FreeStrategyDetail', { code: 13500 });
  world.comeBack();
  await wait(1000);

  expect(screen.getByText('Free Trial Plan')).toBeVisible();
});

test('plans that wait are called to mind on the page of the camera alone', async () => {
  const world = createStandin();
  world.cloud.next('vas.protect.UserStrategyList', { asUsual: true });
  world.cloud.next('vas.protect.UserStrategyList', { asUsual: true, delay: 3000 });
  await world.render(page, { deviceId: 'cam-4', channelId: '0' });
  await press('Expired');
  await wait(4000);

  expect(screen.queryByText(/You have available plan/)).toBeNull();
  pressBack();
  expect(await screen.findByText(/You have available plan/)).toBeVisible();
});

test('news of a right can be closed at any time, and the cloud hears of it later', async () => {
  const world = createStandin();
  Object.assign(world.cloud.state.plans, { hasNewRight: true, unguided: [] });
  await world.render(page, backDoor);
  await screen.findByText(/device health check/);
  world.phone.offline = true;
  await press('OK');
  await wait(1000);
  expect(screen.queryByText(/device health check/)).toBeNull();
  expect(world.cloud.state.plans.hasNewRight).toBe(true);
  world.phone.offline = false;
  world.comeBack();
  await wait(1000);

  expect(world.cloud.state.plans.hasNewRight).toBe(false);
});

test('AI detection is open where the cloud names no switch for its storage', async () => {
  const world = createStandin();
  await world.render(page, { deviceId: 'cam-1', channelId: '0' });
  const data = { switchInfo: [{ rightsName: 'human', status: 'on' }] };
  world.cloud.next('vas.protect.DeviceSwitchGet', { code: 10000, data });
  await press('Enhanced AI Detection');

  expect((await screen.findAllByText('Person')).at(0)).toBeVisible();
});

test('the guide comes once, and counts what is there', async () => {
  const world = createStandin();
  await world.render(page, backDoor);
  for (const step of ['1/6', '2/6', '3/6', '4/6', '5/6']) {
    expect(await screen.findByText(step)).toBeVisible();
    await press('Next');
    await wait(500);
  }
  await press('OK');
  world.cloud.state.plans.unguided = ['cam-3'];
  world.comeBack();
  await wait(1000);

  expect(screen.queryByText('1/6')).toBeNull();
  expect(world.asked('CloseGuide')).toHaveLength(1);
});

test('a scanned code of a camera that is gone leads to the plans', async () => {
  const world = createStandin();
  await world.render(page, { deviceId: 'cam-99', channelId: '0', enter_from: 'scan' });

  expect(await screen.findByRole('tab', { selected: true })).toHaveTextContent('In Service');
});

test('figures of the last seven days that were left open overnight are those of today in the morning', async () => {
  const world = createStandin();
  world.cloud.state.plans.unguided = [];
  await world.render(page, backDoor);
  await press('7 days');
  for (const [tab, path] of [
    ['Cloud Storage', 'QueryAIRecordStatisticsDetailByWeek'],
    ['Device Health', 'DevUnnormalCountDaily'],
  ]) {
    await press(tab);
    await wait(100);
    const times = world.asked(path).length;
    world.switchApps(12 * 3_600_000);
    await wait(100);
    expect(world.asked(path)).toHaveLength(times + 1);
  }
});

test('a late answer of before does not take the place of what is known by now', async () => {
  const world = createStandin();
  const { plans } = world.cloud.state;
  Object.assign(plans, { unguided: [], remindsOfStock: false });
  const path = 'vas.protect.DeviceStrategyList';
  world.cloud.next(path, { asUsual: true });
  world.cloud.next(path, { asUsual: true, delay: 5000 });
  await world.render(page, backDoor);
  await screen.findByText('5 Days');
  world.comeBack();
  plans.records = [];
  world.comeBack();
  await screen.findByText('Deactivated');
  await wait(6000);

  expect(screen.getByText('Deactivated')).toBeVisible();
});

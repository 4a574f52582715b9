import { screen } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

const page = 'GlintraDeviceIndex';

function guidedWorld() {
  const world = createStandin();
  world.cloud.state.snapshots.isGuided = true;
  return world;
}

test.each([
  ['renews its plan', 'cam-1', 'Activated', 'Yearly Plan', false],
  ['has a few days left, and another plan after them', 'cam-3', '5 Days', 'Days Remaining: 5', true],
  ['was served until some days ago', 'cam-4', /^Expired on/, 'Expired', true],
  ['could have a free plan', 'cam-5', 'Deactivated', 'Free Trial Plan', true],
  ['no plan is sold for', 'cam-6', 'Deactivated', undefined, false],
])('a camera that %s', async (_, deviceId, status, plan, canBuy) => {
  const world = guidedWorld();
  await world.render(page, { deviceId, channelId: '0' });
  await wait(1000);

  expect(screen.getByText(status)).toBeVisible();
  if (plan) expect(screen.getByText(plan)).toBeVisible();
  expect(screen.queryAllByRole('button', { name: 'Subscribe' })).toHaveLength(canBuy ? 1 : 0);
  // Its lenses stay as many as they were.
  expect(world.told('getDeviceInfoCache')).toHaveLength(1);
});

test('a free plan is offered no longer once the cloud has none for the camera', async () => {
  const world = guidedWorld();
  await world.render(page, { deviceId: 'cam-5', channelId: '0' });
  expect(await screen.findByText('Free Trial Plan')).toBeVisible();
  world.cloud.next('vas.glintra.FreeStrategyDetail', { code: 13504 });
  world.comeBack();
  await wait(1000);

  expect(screen.queryByText('Free Trial Plan')).toBeNull();
});

test('a camera that nobody could ask about has not lost its plan, and is asked about again', async () => {
  const world = guidedWorld();
  world.phone.offline = true;
  await world.render(page, { deviceId: 'cam-1', channelId: '0' });

  expect(await screen.findByText('Failed to load.')).toBeVisible();
  expect(screen.queryByText('Deactivated')).toBeNull();
  world.phone.offline = false;
  world.comeBack();
  expect(await screen.findByText('Activated')).toBeVisible();
});

test('a camera that is served is shown before it is known what else could be had for it', async () => {
  const world = guidedWorld();
  world.cloud.next('vas.glintra.FreeStrategyDetail', { asUsual: true, delay: 10_000 });
  await world.render(page, { deviceId: 'cam-3', channelId: '0' });
  await wait(1000);

  expect(screen.getByText('5 Days')).toBeVisible();
  const { record } = world.log.find((entry) => JSON.stringify(entry).includes('f_view_homeScreen')) as {
    record?: object;
  };
  expect(record).toMatchObject({ module: 'Glintra', screen_name: 'DeviceIndex' });
  await wait(10_000);
  expect(screen.getByRole('button', { name: 'Subscribe' })).toBeVisible();
});

test('a page that the user only came to later is not timed as the first one', async () => {
  const world = guidedWorld();
  await world.render('GlintraFreeStrategy', { deviceId: 'cam-2', channelId: '0' });
  await press('Activate');
  await press('Done');

  expect(await screen.findByText('7 Days Plan')).toBeVisible();
  expect(JSON.stringify(world.log)).not.toContain('f_view_homeScreen');
});

test('the guide comes once, and counts what is there', async () => {
  const world = createStandin();
  await world.render(page, { deviceId: 'cam-3', channelId: '0' });
  for (const step of ['1/4', '2/4', '3/4']) {
    expect(await screen.findByText(step)).toBeVisible();
    await press('Next');
    await wait(500);
  }
  await press('Next');
  world.comeBack();
  await wait(1000);

  expect(screen.queryByText(/\/4$/)).toBeNull();
});

test('where no snapshots are kept, the AI leads to the switch that keeps them', async () => {
  const world = guidedWorld();
  world.cloud.state.snapshots.switches['cam-1'] = { pictureStorage: 'off' };
  await world.render(page, { deviceId: 'cam-1', channelId: '0' });
  await press('AI-powered recognition');
  expect(await screen.findByText(/^The cloud storage switch is off/)).toBeVisible();
  await press('Settings');

  expect(await screen.findByRole('switch', { name: 'Snapshots Cloud Storage' })).not.toBeChecked();
});

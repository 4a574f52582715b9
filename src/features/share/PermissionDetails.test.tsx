import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';

async function open(launch: Record<string, unknown>) {
  const world = createStandin();
  await world.render('PermissionDetails', launch);
  return world;
}

test.each([
  ['a camera', { deviceId: 'ann-cam' }, 'Live view', 'Smart accessory'],
  ['an alarm hub without cameras', { deviceId: 'ann-hub' }, 'Smart accessory', 'Live view'],
  ['a chime', { deviceId: 'ann-chime', devCatalog: 'chime' }, 'Device management', 'Events'],
  ['a lock', { deviceId: 'ann-lock', isDeviceBluetooth: true }, 'Unlock door', 'Events'],
  ['a smart device', { deviceId: 'ann-lamp', productId: 'lamp' }, 'Switch on and off', 'Schedules'],
])('of %s the user sees what Anna shares and the device can do', async (_, launch, shown, hidden) => {
  await open(launch);

  expect(await screen.findByText(shown)).toBeVisible();
  expect(screen.getByText('Shared By Anna')).toBeVisible();
  expect(screen.queryByText(hidden)).toBeNull();
  expect(screen.queryByText('Request Access')).toBeNull();
});

test('who looks at a device that is gone reads so', async () => {
  await open({ deviceId: 'nowhere' });

  expect(await screen.findByText('This device is no longer in your account.')).toBeVisible();
});

test.each([
  ['a code', { deviceId: 'ann-cam', sharedId: 'code-camera' }, 'v1/share.device.GetQRCodeShareInfo'],
  ['a smart device', { deviceId: 'ann-lamp', productId: 'lamp' }, 'v1/device.info.BasicInfoGet'],
])('%s of which the cloud says nothing can be asked about again', async (_, launch, path) => {
  const world = createStandin();
  world.cloud.next(path, { code: 10000 });
  await world.render('PermissionDetails', launch);
  await press('That did not work. Please try again.');

  expect(await screen.findByText('Shared By Anna')).toBeVisible();
});

test('rights that could not be read do not look like none', async () => {
  const world = createStandin();
  world.cloud.next('v1/iot.manager.ProductPermissionGet', { offline: true });
  await world.render('PermissionDetails', { deviceId: 'ann-lamp', productId: 'lamp' });
  expect(await screen.findByText('Shared By Anna')).toBeVisible();
  await press('Network error. Please try again later.');

  expect(await screen.findByText('Switch on and off')).toBeVisible();
});

test.each([
  ['code-often', 'Too many requests sent. Please try again tomorrow.'],
  ['code-expired', 'QR code expired'],
  ['code-withdrawn', 'QR code invalid'],
  ['code-pending', 'Access request pending'],
  ['code-shared', 'Already shared'],
  ['code-home', 'This device is already in the home you joined.'],
  ['code-member', 'This member is already in your home.'],
])('who asks with %s reads "%s" and stays', async (sharedId, told) => {
  const world = await open({ deviceId: 'ann-cam', sharedId });
  await screen.findByText('Live view');
  await press('Request Access');

  expect(await screen.findByText(told)).toBeVisible();
  expect(world.told('device/delete')).toEqual([]);
  expect(world.told('exitApp')).toEqual([]);
});

test.each([
  [
    'a camera',
    { deviceId: 'ann-cam', sharedId: 'code-camera' },
    'realtime,videoMonitor,alarmMsg,configure,seniorConfigure',
  ],
  [
    'a smart device without a catalogue',
    { deviceId: 'ann-lamp', productId: 'lamp', sharedId: 'code-lamp' },
    'control,message',
  ],
])('for %s the user asks for all that the code offers', async (_, launch, functions) => {
  const world = await open(launch);
  world.cloud.next('v1/iot.manager.ProductPermissionGet', { code: 10000, data: {} });
  await screen.findByText('Shared By Anna');
  await press('Request Access');

  await waitFor(() => expect(world.told('shareCodeApplySuccess')).toHaveLength(1));
  expect(world.asked('SharedByQRCode')).toMatchObject([{ functions }]);
});

test('a withdrawn code says so, and nobody can ask for anything', async () => {
  const world = await open({ deviceId: 'ann-cam', sharedId: 'unknown' });

  expect(await screen.findByText('QR code invalid')).toBeVisible();
  expect(screen.queryByText('Request Access')).toBeNull();
  expect(world.told('exitApp')).toEqual([]);
});

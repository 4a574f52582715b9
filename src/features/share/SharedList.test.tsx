import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createStandin, press, type Standin, takeAction, wait } from '../../../standin/testing';
import { host } from '../../core/bridge/operations';

const swipeAway = async (account: string) => takeAction(await screen.findByText(account), 'Remove');

async function open(deviceId: string, prepare?: (world: Standin) => void) {
  const world = createStandin();
  prepare?.(world);
  await world.render('ShareList', { deviceId, productId: deviceId === 'lamp-1' ? 'lamp' : undefined });
  return world;
}

test('an owner shares a camera and finds the person in the list', async () => {
  const world = await open('cam-1');
  await screen.findByText('anna@standin.test');

  fireEvent.press(screen.getByLabelText('Share Device'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await press('Next');
  expect(await screen.findByText('grandma@standin.test')).toBeVisible();
  await press('Device management');
  await press('Cloud recording management');
  await press('Done');

  expect(await screen.findByText('invited')).toBeVisible();
  expect(await screen.findByText('grandma@standin.test')).toBeVisible();
  expect(world.cloud.state.shares.given.at(-1)).toMatchObject({
    account: 'grandma@standin.test',
    functions: 'realtime,configure,cloudRecordManage,seniorConfigure',
  });
  expect(world.told('shareStateChange')).toHaveLength(1);
});

test('people come before invitations, and those whom only the plan lets in are marked', async () => {
  await open('cam-1');

  const names = (await screen.findAllByText(/@standin.test/)).map(({ props }) => props.children);
  expect(names).toEqual(['anna@standin.test', 'ben@standin.test', 'new@standin.test']);
  expect(screen.getAllByText('Protect')).toHaveLength(1);
  expect(screen.getByText('Shared Users（3/6）')).toBeVisible();
});

test.each([
  ['cam-1', 'new@standin.test', 'Disinvite', 'share.device.UserInviteCancel', 'Cancelled successfully'],
  ['cam-1', 'ben@standin.test', 'Remove', 'share.device.CancelUserSharedDeviceInvitation', 'Deleted'],
  ['cam-1', 'anna@standin.test', 'Remove', 'share.device.ShareDeviceDelete', 'Deleted'],
  ['gate-1', 'anna@standin.test', 'Remove', 'share.device.ShareBluetoothDeviceDelete', 'Deleted'],
  ['lamp-1', 'anna@standin.test', 'Remove', 'iot.share.DeleteShareDevice', 'Deleted'],
  ['lamp-1', 'ben@standin.test', 'Remove', 'share.device.CancelUserSharedDeviceInvitation', 'Deleted'],
])(
  'on %s, %s can be taken off the list, and the owner reads so, though the answer got lost',
  async (deviceId, account, button, path, told) => {
    const world = await open(deviceId);
    world.cloud.next(path, { lost: true });

    await swipeAway(account);
    expect(await screen.findByRole('heading', { name: account })).toBeVisible();
    await press(button);

    expect(await screen.findByText(told)).toBeVisible();
    await waitFor(() => expect(screen.queryByText(account)).toBeNull());
    expect(world.asked(path)).toHaveLength(1);
    expect(world.told('shareStateChange')).toHaveLength(1);
  },
);

test('access can also be taken back where the rights are', async () => {
  const world = await open('cam-1');
  await press('anna@standin.test');
  await press('Remove');
  await screen.findByRole('heading', { name: 'anna@standin.test' });
  fireEvent.press(screen.getAllByText('Remove').at(-1)!);

  expect(await screen.findByText('Deleted')).toBeVisible();
  expect(await screen.findByText('ben@standin.test')).toBeVisible();
  expect(screen.queryByText('anna@standin.test')).toBeNull();
  expect(world.asked('ShareDeviceDelete')).toHaveLength(1);
});

test('whose access was taken back is gone from the list, though it cannot be read again', async () => {
  const world = await open('cam-1');
  await swipeAway('anna@standin.test');
  world.cloud.next('share.device.ShareDeviceDelete', { asUsual: true });
  for (let call = 0; call < 5; call++) world.cloud.next('*', { offline: true });
  await press('Remove');

  expect(await screen.findByText('Deleted')).toBeVisible();
  expect(screen.queryByText('anna@standin.test')).toBeNull();
  expect(screen.getByText('ben@standin.test')).toBeVisible();
});

test('who was invited stands in the list, though it cannot be read again', async () => {
  const world = await open('cam-1');
  await screen.findByText('anna@standin.test');
  fireEvent.press(screen.getByLabelText('Share Device'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await press('Next');
  await screen.findByText('Events');
  world.cloud.next('share.device.ShareDeviceAdd', { asUsual: true });
  for (let call = 0; call < 5; call++) world.cloud.next('*', { offline: true });
  await press('Done');

  expect(await screen.findByText('invited')).toBeVisible();
  expect(await screen.findByText('grandma@standin.test')).toBeVisible();
  expect(screen.getByText('Shared Users（4/6）')).toBeVisible();
});

test('a share that the cloud does not withdraw stays in the list', async () => {
  const world = await open('cam-1');
  world.cloud.next('v1/share.device.ShareDeviceDelete', { code: 14001, desc: 'Not now' });

  await swipeAway('anna@standin.test');
  await press('Remove');

  expect(await screen.findByText('Not now')).toBeVisible();
  expect(screen.getByText('anna@standin.test')).toBeVisible();
  expect(world.told('shareStateChange')).toEqual([]);
});

test('somebody who accepts while the owner looks on can still be removed', async () => {
  const world = await open('cam-1');
  await screen.findByText('ben@standin.test');
  world.cloud.state.shares.given.find(({ account }) => account === 'ben@standin.test')!.accountStatus =
    'registered';
  await swipeAway('ben@standin.test');
  await press('Remove');
  await waitForElementToBeRemoved(() => screen.queryByText('Waiting'));

  await swipeAway('ben@standin.test');
  await press('Remove');

  await waitForElementToBeRemoved(() => screen.queryByText('ben@standin.test'));
});

test('a list that could not be loaded shows no people and can be loaded again', async () => {
  await open('cam-1', ({ cloud }) => {
    for (let call = 0; call < 2; call++) cloud.next('*', { offline: true });
  });

  await press('Network error. Please try again later.');

  expect(await screen.findByText('anna@standin.test')).toBeVisible();
  expect(await screen.findByText('Front door')).toBeVisible();
});

test('access can be taken back while the cloud says nothing of the device', async () => {
  const world = await open('cam-1', ({ cloud }) => {
    cloud.next('v1/device.info.BasicInfoGet', { offline: true });
  });
  await screen.findByText('Network error. Please try again later.');
  world.cloud.next('v1/device.info.BasicInfoGet', { offline: true, delay: 2000 });
  world.comeBack();
  await swipeAway('anna@standin.test');
  await press('Remove');

  expect(await screen.findByText('Deleted')).toBeVisible();
  expect(world.asked('ShareDeviceDelete')).toHaveLength(1);
});

test('a device that the network hid is there when the owner comes back', async () => {
  const world = await open('cam-1', ({ cloud }) => {
    cloud.next('v1/device.info.BasicInfoGet', { offline: true });
  });
  await screen.findByText('Network error. Please try again later.');
  host.openUrl('https://pages.standin.test/help');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  act(() => world.close(world.screens.at(-1)!.id));

  expect(await screen.findByText('Front door')).toBeVisible();
});

test('a chime of which the host tells nothing is shared as a chime', async () => {
  await open('chime-1', ({ cloud }) => {
    const data = cloud.state.devices.find(({ deviceId }) => deviceId === 'chime-1');
    cloud.next('v1/device.info.BasicInfoGet', { delay: 2000, code: 10000, data });
  });
  await wait(1000);
  expect(screen.getByRole('progressbar')).toBeVisible();
  await wait(2000);
  await press('Share by QR Code');

  expect(await screen.findByText('Device management')).toBeVisible();
  expect(screen.queryByText('Live view')).toBeNull();
});

test.each([[undefined], [null], [{ shareInfos: null }]])(
  'a cloud that answers %j knows of nobody',
  async (data) => {
    await open('hub-1', ({ cloud }) => cloud.next('v1/share.device.DeviceShareGet', { code: 10000, data }));

    expect(await screen.findByText('No shared users yet')).toBeVisible();
  },
);

test.each([
  ['lamp-1', 'its own, whatever its model', 'deviceModelName', 'lamp'],
  ['cam-1', 'that of its model', 'icon', 'camera'],
] as const)('the picture of %s is %s', async (id, _, lacks, picture) => {
  await open(id, ({ cloud }) => {
    delete cloud.state.devices.find(({ deviceId }) => deviceId === id)![lacks];
  });

  const uri = `https://pictures.standin.test/${picture}.png`;
  await waitFor(() =>
    expect(screen.root.findAll(({ props }) => props.source?.uri === uri)).not.toHaveLength(0),
  );
});

test('a device that is gone can not be shared any more', async () => {
  const world = await open('cam-1');
  await screen.findByText('Front door');
  for (let call = 0; call < 2; call++) {
    const data = { deviceList: [] };
    world.cloud.next('v1/device.list.DeviceDetailsInfoGetByDeviceId', { code: 10000, data });
  }

  await act(async () => fireEvent.press(screen.getByLabelText('Share Device')));

  expect(await screen.findByText('This device is no longer in your account.')).toBeVisible();
  expect(screen.queryByPlaceholderText('Email')).toBeNull();
});

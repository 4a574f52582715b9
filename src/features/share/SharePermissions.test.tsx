import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Children } from 'react';
import { ScrollView } from 'react-native';
import { createStandin, press, pressBack, wait } from '../../../standin/testing';

const title = 'Please select permissions for the shared user:';

/** An owner on the way to share a device with Grandma. */
async function share(launch: Record<string, string> = { deviceId: 'cam-1' }) {
  const world = createStandin();
  await world.render('ShareList', launch);
  await screen.findByText('anna@standin.test');
  fireEvent.press(screen.getByLabelText('Share Device'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await press('Next');
  await screen.findByText(title);
  await screen.findByText('Select all');
  return world;
}

test.each([
  [14202, 'Already shared', 'Next'],
  [14203, 'No more users can be shared with.', title],
  ['14212', 'If you want to share with more users, please subscribe to Quvo Protect.', undefined],
  [14213, 'If you want to share with more users, please subscribe to Quvo Protect Plus.', undefined],
  [14214, 'This device is already in the home you joined.', title],
  [14215, 'This member is already in your home.', title],
  [14218, 'The invitation has been sent', title],
  [14314, 'User not found', title],
  [14999, 'Failed to share the device', title],
  [undefined, 'Network error. Please try again later.', title],
])('a share that is refused with %s reads "%s"', async (code, text, standsAt) => {
  const world = await share();
  world.cloud.next('v1/share.device.ShareDeviceAdd', code ? { code } : { offline: true });
  await press('Done');

  expect(await screen.findByText(text)).toBeVisible();
  if (standsAt) expect(await screen.findByText(standsAt)).toBeVisible();
  expect(world.told('shareStateChange')).toEqual([]);
});

test('the way to choose all stays in sight while the rights scroll', async () => {
  await share();
  expect(screen.getByText(/Please protect your privacy/)).toBeVisible();
  const { children, stickyHeaderIndices } = screen.UNSAFE_getAllByType(ScrollView).at(-1)!.props;
  const [kept] = stickyHeaderIndices.map((index: number) => Children.toArray(children)[index]);

  render(kept);
  expect(screen.getByRole('checkbox', { name: 'Select all' })).toBeVisible();
});

test('a full device offers the plan that lets more people in', async () => {
  const world = await share({ deviceId: 'nvr-1', channelId: '2' });
  await press('Done');
  await press('More');

  await waitFor(() => expect(world.told('webview')).toHaveLength(1));
  expect(world.asked('DeviceShareGet').at(-1)).toMatchObject({ channelId: '2' });
  expect(world.told('webview')[0]!.url).toMatch(
    /\?enter_from=device_share&deviceId=nvr-1&channelId=2&productId=&strategyLevel=plus&chargeType=vipStrategy&velkaroPaasFlag=true&strategyId=plan-7&channelNum=4$/,
  );
});

test('an owner whom the network keeps from the plans is told so', async () => {
  const world = await share({ deviceId: 'nvr-1' });
  world.cloud.next('v1/common.service.GetH5Pages', { offline: true });
  await press('Done');
  await press('More');

  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
});

test('where the plans are a module of the app, the offer opens that module', async () => {
  const world = await share({ deviceId: 'nvr-1' });
  const pages = [{ type: 'quvoProtectDetail', url: 'quvo://plans' }];
  world.cloud.next('v1/common.service.GetH5Pages', { code: 10000, data: { pages } });
  world.host.next('quvo://common/startModule', { success: true });
  await press('Done');
  await press('More');

  await waitFor(() => expect(world.told('startModule')).toHaveLength(1));
  const { mn, ext } = world.told('startModule')[0]!;
  expect(mn).toBe('QuvoProtectGoods');
  expect(JSON.parse(ext)).toMatchObject({ enter_from: 'device_share', initLevel: 'plus', deviceId: 'nvr-1' });
});

test('a slow answer and an impatient owner make one share', async () => {
  const world = await share();
  world.cloud.next('v1/share.device.ShareDeviceAdd', { delay: 2000, code: 10000 });
  await press('Done');
  await wait(500);
  fireEvent.press(screen.getByText('Done'));
  await wait(3000);

  expect(world.asked('ShareDeviceAdd')).toHaveLength(1);
  expect(screen.queryByText(title)).toBeNull();
});

test('an owner who has gone back already sees the share once it is made', async () => {
  const world = await share();
  const { given: shares } = world.cloud.state.shares;
  world.cloud.next('v1/share.device.ShareDeviceAdd', { delay: 3000, code: 10000 });
  await press('Done');
  for (let screens = 0; screens < 2; screens++) {
    fireEvent.press(screen.getAllByTestId('goBackButton').at(-1)!);
    await wait(800);
  }
  shares.push({ ...shares[1], userId: '700203', account: 'grandma@standin.test' });
  await wait(3000);

  expect(await screen.findByText('grandma@standin.test')).toBeVisible();
});

/** An owner who looks at what Anna may do. */
async function openAnna() {
  const world = createStandin();
  await world.render('ShareList', { deviceId: 'cam-1' });
  await press('anna@standin.test');
  await screen.findByText('Events');
  const { given } = world.cloud.state.shares;
  return { world, anna: given.find(({ userId }) => userId === '700201')! };
}

test.each([
  ['the arrow', () => fireEvent.press(screen.getAllByTestId('goBackButton').at(-1)!)],
  ['the back key', pressBack],
])('who takes a right away and leaves by %s is asked first', async (_, leave) => {
  const { world, anna } = await openAnna();
  await press('Device management');
  leave();
  await press('Cancel');
  await wait(1000);
  leave();
  await press('Exit');

  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  expect(world.asked('DeviceFunctionUpdate')).toEqual([]);
  expect(anna.functions).toContain('configure');
});

test('a right that another phone gives meanwhile stays, and only what the owner takes away goes', async () => {
  const { anna } = await openAnna();
  await press('Device management');
  anna.functions += ',localVideoRecord';
  await press('Done');

  expect(await screen.findByText('Succeed')).toBeVisible();
  expect(anna.functions).toBe('realtime,localVideoRecord');
});

test('of somebody who was invited and then came by a code the access is changed, not the invitation', async () => {
  const { world, anna } = await openAnna();
  world.cloud.state.shares.given.unshift({ ...anna, accountStatus: 'waiting', functions: 'alarmMsg' });
  await press('Device management');
  await press('Done');

  expect(await screen.findByText('Succeed')).toBeVisible();
  expect(world.asked('DeviceFunctionUpdate')).toMatchObject([{ shareInfos: [{ functions: 'realtime' }] }]);
});

test('somebody whose share another phone has taken back gets no new one', async () => {
  const { world, anna } = await openAnna();
  await press('Device management');
  world.cloud.state.shares.given.splice(world.cloud.state.shares.given.indexOf(anna), 1);
  await press('Done');

  expect(await screen.findByText('User not found')).toBeVisible();
  expect(world.asked('DeviceFunctionUpdate')).toEqual([]);
  await waitFor(() => expect(screen.queryByText('anna@standin.test')).toBeNull());
});

test('a share whose answer got lost is told as made', async () => {
  const world = await share();
  world.cloud.next('v1/share.device.ShareDeviceAdd', { lost: true });
  await press('Done');

  expect(await screen.findByText('invited')).toBeVisible();
  expect(world.told('shareStateChange')).toHaveLength(1);
});

test('an owner changes what somebody may do, and finds it so, though the list cannot be read again', async () => {
  const { world, anna } = await openAnna();
  await press('Events');
  await press('Device management');
  world.cloud.next('share.device.DeviceShareGet', { asUsual: true });
  for (let call = 0; call < 5; call++) world.cloud.next('share.device.DeviceShareGet', { offline: true });
  await press('Done');

  expect(await screen.findByText('Succeed')).toBeVisible();
  expect(await screen.findByText('Share Device')).toBeVisible();
  expect(anna.functions).toBe('realtime,alarmMsg');
  await press(anna.account);
  expect(await screen.findByRole('checkbox', { name: 'Events' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Device management' })).not.toBeChecked();
});

test('nothing is granted before it is known what the device is', async () => {
  const world = createStandin();
  world.cloud.next('v1/device.info.BasicInfoGet', { offline: true });
  await world.render('SharePermissions', { deviceId: 'chime-1' });
  await press('Network error. Please try again later.');

  expect(await screen.findByText('Device management')).toBeVisible();
  expect(screen.queryByText('Live view')).toBeNull();
});

test('a host that did not say at the start who the user is says it before anything is offered', async () => {
  const world = createStandin();
  world.phone.country = 'OM';
  world.host.next('quvo://common/getUserInfo', { success: false });
  await world.render('ShareList', { deviceId: 'cam-1' });
  await press('anna@standin.test');

  expect(await screen.findByText('Local recordings')).toBeVisible();
  expect(screen.queryByText('Cloud recordings')).toBeNull();
});

test('selecting all twice leaves what every share grants, and who has handed their choice over leaves without a question', async () => {
  const world = createStandin();
  await world.render('SharePermissions', { deviceId: 'cam-1', channelId: '1' });
  await press('Select all');
  expect(screen.getByRole('checkbox', { name: 'Local recordings' })).toBeChecked();

  await press('Select all');
  await press('Events');
  await press('Done');

  await waitFor(() => expect(world.told('shareFunctionChange')).toHaveLength(1));
  expect(world.told('shareFunctionChange')[0]).toMatchObject({
    channelId: '1',
    functions: 'realtime,alarmMsg',
  });
  await wait(1000);
  act(() => world.close(world.pages[0].id));
  await press('Back');
  await waitFor(() => expect(world.screens).toEqual([]));
});

test('the code for others to scan offers the chosen rights', async () => {
  const world = createStandin();
  await world.render('ShareList', { deviceId: 'gate-1' });
  await press('Share by QR Code');
  await press('Device management');
  await press('Done');

  await waitFor(() => expect(world.told('shareCodePage')).toHaveLength(1));
  expect(world.told('shareCodePage')[0]).toMatchObject({ functions: 'openDoor,configure' });
  expect(await screen.findByText('Share Device')).toBeVisible();
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, takeAction, wait } from '../../../../standin/testing';

async function openDevices(familyId = 'home-1') {
  const world = createStandin();
  await world.render('FamilyInfo', { familyId });
  await press('All Devices');
  await screen.findByText(/^(Front door|Cabin 1)$/);
  return world;
}

async function pickTarget() {
  const world = await openDevices();
  await press('Move to Another Home');
  await press('Front door');
  fireEvent.press((await screen.findAllByText('Move to Another Home')).at(-1)!);
  await press('Holiday park');
  await press('Cabins');
  return world;
}

test('devices move to a room of another home, and the host learns of it once', async () => {
  const world = await pickTarget();
  await press('Move Device');

  expect(await screen.findByText('Moved successfully')).toBeVisible();
  expect(world.cloud.state.homes.standing['cam-1']).toEqual({ familyId: 'home-2', rooms: { '': 22 } });
  expect(world.told('shareCrossFamilies')).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText('Front door')).toBeNull());
});

test('an iPhone reads that a device is offline, of which there is only a mark', async () => {
  const world = createStandin();
  world.phone.system = 'ios';
  await world.render('FamilyInfo', { familyId: 'home-1' });
  await press('All Devices');

  expect(await screen.findByRole('img', { name: 'Offline' })).toBeVisible();
});

test.each([
  ['home-1', true],
  ['home-2', false],
])('who moves devices of %s reads that some stay: %s', async (familyId, isSo) => {
  await openDevices(familyId);
  await press('Move to Another Home');

  expect(screen.queryByText(/They stay here/) !== null).toBe(isSo);
});

test('a picked device is picked no more once it is pressed again, or has left the account', async () => {
  const world = await openDevices();
  await press('Move to Another Home');
  await press('Front door');
  const move = screen.getAllByText('Move to Another Home').at(-1)!;
  expect(move).toBeEnabled();
  await press('Front door');
  expect(move).toBeDisabled();

  await press('Front door');
  expect(move).toBeEnabled();
  world.cloud.state.devices = world.cloud.state.devices.filter(({ deviceId }) => deviceId !== 'cam-1');
  world.comeBack();

  await waitFor(() => expect(move).toBeDisabled());
});

test('the host learns of a move whose answer got lost, also where the user goes back instead of trying again', async () => {
  const world = await pickTarget();
  world.cloud.next('v1/family.manager.FamilyDeviceTransfer', { lost: true });
  world.cloud.next('*', { offline: true });
  await press('Move Device');
  await screen.findByText('Network error. Please try again later.');
  expect(world.told('shareCrossFamilies')).toEqual([]);

  pressBack();
  pressBack();
  await waitFor(() => expect(world.told('shareCrossFamilies')).toHaveLength(1));
  expect(await screen.findByText('Moved successfully')).toBeVisible();
  expect(screen.queryByText('Front door')).toBeNull();
});

test('a move whose answer got lost is not told as one to the room that was chosen next', async () => {
  const world = await pickTarget();
  world.cloud.next('v1/family.manager.FamilyDeviceTransfer', { lost: true });
  world.cloud.next('*', { offline: true });
  await press('Move Device');
  await screen.findByText('Network error. Please try again later.');
  await press('Not Decided Yet');
  await press('Move Device');

  expect(await screen.findByText(/^Something has changed meanwhile/)).toBeVisible();
  expect(world.told('shareCrossFamilies')).toHaveLength(1);
});

test('the home that devices leave is not offered as their target, though its id comes as a number', async () => {
  const world = createStandin();
  const { homes, standing } = world.cloud.state.homes;
  homes[0].familyId = '1';
  standing['cam-1'].familyId = '1';
  await world.render('FamilyInfo', { familyId: '1' });
  await press('All Devices');
  await press('Move to Another Home');
  await press('Front door');
  const families = homes.slice(0, 2).map(({ name }, index) => ({ familyId: index + 1, name }));
  world.cloud.next('family.manager.UserCreateFamilyGet', { code: 10000, data: { families } });
  fireEvent.press(screen.getAllByText('Move to Another Home').at(-1)!);

  expect(await screen.findByText(families[1].name)).toBeVisible();
  expect(screen.queryByText(families[0].name)).toBeNull();
});

test.each([
  ['ERR_DEVICE_REMOVED', 'The device is not in your account', 'All Devices'],
  ['ERR_FAMILY_NOT_EXIST', 'This home does not exist.', 'Select Home'],
  ['ERR_FAMILY_ROOM_REMOVED', 'This room does not exist.', 'Select Room'],
  ['ERR_NEVER_HEARD_OF', 'Failed to move the device. Please try again.', 'Select Room'],
])('a move that is refused by %s reads "%s"', async (errFlg, text, standsAt) => {
  const world = await pickTarget();
  world.cloud.next('v1/family.manager.FamilyDeviceTransfer', { code: 10000, data: { errFlg } });
  await press('Move Device');

  expect(await screen.findByText(text)).toBeVisible();
  expect((await screen.findAllByText(standsAt)).length).toBeGreaterThan(0);
  await waitFor(() => expect(screen.queryByText('Move Device') !== null).toBe(standsAt === 'Select Room'));
  expect(world.told('shareCrossFamilies')).toEqual([]);
});

test('the first devices of many are there before the last, and the owner who was quicker than their home moves them', async () => {
  const world = createStandin();
  world.cloud.next('v1/family.manager.UserFamilyDetailGet', { asUsual: true, delay: 3000 });
  await world.render('FamilyInfo', { familyId: 'home-2' });
  const isLater = { asUsual: true, delay: 2000 } as const;
  for (const answer of [{ asUsual: true } as const, isLater]) {
    world.cloud.next('v1/device.list.FamilyManageDeviceList', answer);
  }
  await press('All Devices');

  expect(await screen.findByText('Cabin 1')).toBeVisible();
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(await screen.findByLabelText('Move to Another Home')).toBeVisible();
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull(), { timeout: 5000 });
  expect(world.asked('FamilyManageDeviceList')).toHaveLength(2);
});

test('an order holds what has come meanwhile, and is told as saved once the host has taken it', async () => {
  const world = createStandin();
  await world.render('FamilyAllDevice', { familyId: 'home-1' });
  const handle = await screen.findByRole('adjustable', { name: 'Garden' });
  takeAction(handle, 'decrement');
  // Another phone brings a device into the home meanwhile.
  world.cloud.state.homes.standing['gate-1'] = { familyId: 'home-1', rooms: {} };
  world.host.next('quvo://deviceHome/updateRoomDeviceInfo', { success: false });
  await press('Save');
  expect(await screen.findByText('Failed to save.')).toBeVisible();
  await wait(1000);

  await press('Save');
  expect(await screen.findByText('Saved successfully.')).toBeVisible();
  await waitFor(() => expect(world.screens).toEqual([]));
  const [told] = world.told('updateRoomDeviceInfo');
  expect(told).toMatchObject({ familyId: 'home-1', roomId: '-1' });
  const order = JSON.parse(told?.devices ?? '[]');
  expect(order[0]).toMatchObject({ did: 'cam-2' });
  expect(order).toContainEqual(expect.objectContaining({ did: 'gate-1' }));
});

test('a cloud that tells of the same page for ever is asked no more', async () => {
  const world = createStandin();
  const page = { deviceList: [{ deviceId: 'cam-1', deviceName: 'Front door' }], hasNextPage: true };
  for (let time = 0; time < 5; time++) {
    world.cloud.next('v1/device.list.FamilyManageDeviceList', { code: 10000, data: page });
  }
  await world.render('FamilyAllDevice', { familyId: 'home-1' });

  expect(await screen.findByText('Front door')).toBeVisible();
  expect(world.asked('FamilyManageDeviceList')).toHaveLength(2);
});

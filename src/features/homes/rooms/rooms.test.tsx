import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Standin, take, wait } from '../../../../standin/testing';

const home = { familyId: 'home-1' };
const livingRoom = { ...home, roomId: '1', roomName: 'Living Room' };
const unsaved = /^You haven't saved your settings/;

async function open(entry: string, launch: object = home) {
  const world = createStandin();
  await world.render(entry, { ...launch });
  return world;
}

const roomsOf = ({ cloud }: Standin) => cloud.state.homes.homes[0].rooms.map(({ name }) => name);
const refusedBy = (errFlg: string) => ({ code: 10000, data: { errFlg } });
const toldRooms = (world: Standin) =>
  world.told('updateRoomInfo').map((notice) => [notice?.type ?? 0, JSON.parse(notice?.rooms ?? '[]')]);

test('a new room gets the name that was picked, also from names that came late, and the host learns of it', async () => {
  const world = await open('FamilyRoomManager');
  world.cloud.next('v1/family.manager.RoomRecommendNameGet', { offline: true });
  await press('Add Room');
  await press('Tap to reload');
  await press('Dining Room');
  await press('Confirm');

  expect(await screen.findByText('Created')).toBeVisible();
  expect(roomsOf(world)).toContain('Dining Room');
  expect(toldRooms(world)).toEqual([[0, [{ roomId: expect.any(String), roomName: 'Dining Room' }]]]);
});

test.each([
  [refusedBy('ERR_CREATE_ROOM_MAX_LIMIT'), 'The number of room has reached the upper limit.'],
  [refusedBy('ERR_NEVER_HEARD_OF'), 'Failed to create. Please try again.'],
  [{ offline: true } as const, 'Network error. Please try again later.'],
])('a second kitchen that ends with %j is not told as created', async (answer, text) => {
  const world = await open('FamilyRoomManager');
  await press('Add Room');
  fireEvent.changeText(await screen.findByLabelText('Room Name'), ' Kitchen ');
  world.cloud.next('v1/family.manager.FamilyRoomCreate', answer);
  await press('Confirm');

  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.getByLabelText('Room Name')).toHaveDisplayValue(' Kitchen ');
  expect(toldRooms(world)).toEqual([]);
});

test.each(['Add Room', 'Move to New Room'])(
  'a room whose answer got lost after "%s" is there once, whoever confirms twice',
  async (way) => {
    const world = await open('FamilyInfo');
    if (way === 'Add Room') {
      await press('Room');
      await press(way);
      fireEvent.changeText(await screen.findByLabelText('Room Name'), 'Attic');
    } else {
      await press('All Devices');
      await press('Move to Another Home');
      await press('Front door');
      fireEvent.press((await screen.findAllByText('Move to Another Home')).at(-1)!);
      await press('Holiday park');
      await press(way);
      fireEvent.changeText(await screen.findByPlaceholderText('Please enter'), 'Attic');
    }
    world.cloud.next('v1/family.manager.FamilyRoomCreate', { lost: true });
    world.cloud.next('*', { offline: true });
    const confirm = way === 'Add Room' ? 'Confirm' : 'OK';
    await press(confirm);
    await screen.findByText('Network error. Please try again later.');
    await press(confirm);

    expect(await screen.findByText('Created')).toBeVisible();
    expect(world.asked('FamilyRoomCreate')).toHaveLength(1);
    expect(toldRooms(world)).toEqual([[0, [{ roomId: expect.any(String), roomName: 'Attic' }]]]);
  },
);

test('a room that was named otherwise while nobody knew whether it was there is not created beside the first', async () => {
  const world = await open('FamilyRoomManager');
  await press('Add Room');
  fireEvent.changeText(await screen.findByLabelText('Room Name'), 'Atic');
  world.cloud.next('v1/family.manager.FamilyRoomCreate', { lost: true });
  world.cloud.next('*', { offline: true });
  await press('Confirm');
  await screen.findByText('Network error. Please try again later.');
  fireEvent.changeText(screen.getByLabelText('Room Name'), 'Attic');
  await press('Confirm');

  expect(await screen.findByText('Something has changed meanwhile. Please check again.')).toBeVisible();
  expect(await screen.findByText('Atic')).toBeVisible();
  expect(roomsOf(world)).not.toContain('Attic');
});

test('rooms go for good only when that is saved, and leaving asks before', async () => {
  const world = await open('FamilyRoomManager');
  await press('Sort or delete rooms');
  await press('Delete Kitchen');
  pressBack();
  expect(await screen.findByText(unsaved)).toBeVisible();
  await press('Cancel');
  expect(roomsOf(world)).toContain('Kitchen');

  await press('Save');
  expect(await screen.findByText('Saved successfully.')).toBeVisible();
  expect(roomsOf(world)).toEqual(['Living Room', 'Garage']);
  expect(toldRooms(world).map(([type, rooms]) => [type, rooms.length])).toEqual([
    ['1', 1],
    ['3', 2],
  ]);
});

test('a room that another phone adds while the rooms are edited stays, for the host too', async () => {
  const world = await open('FamilyRoomManager');
  await press('Sort or delete rooms');
  await press('Delete Kitchen');
  world.cloud.state.homes.homes[0].rooms.push({ roomId: 9, name: 'Attic' });
  world.comeBack();
  await screen.findByText('Attic');
  world.cloud.state.homes.homes[0].rooms.push({ roomId: 10, name: 'Cellar' });
  await press('Save');

  expect(await screen.findByText('Saved successfully.')).toBeVisible();
  expect(roomsOf(world)).toEqual(['Living Room', 'Garage', 'Attic', 'Cellar']);
  expect(world.host.memory.homes[0].rooms.map(({ name }) => name)).toEqual(roomsOf(world));
});

test('who saves rooms that have become too many by another phone reads so, and sees the new ones', async () => {
  const world = await open('FamilyRoomManager');
  await press('Sort or delete rooms');
  await press('Delete Kitchen');
  const { rooms } = world.cloud.state.homes.homes[0];
  for (let number = 1; number <= 31; number++) rooms.push({ roomId: 100 + number, name: `Cell ${number}` });
  await press('Save');

  expect(await screen.findByText(/^Up to 32 rooms can be created/)).toBeVisible();
  await press('Confirm');
  expect(await screen.findByText('Cell 1')).toBeVisible();
  expect(world.asked('FamilyRoomsModify')).toEqual([]);
});

test('rooms that do not arrive once more before they are saved are not taken for deleted', async () => {
  const world = await open('FamilyRoomManager');
  await press('Sort or delete rooms');
  await press('Delete Kitchen');
  expect(screen.queryByRole('progressbar')).toBeNull();
  world.cloud.next('v1/family.manager.FamilyRoomsBasicInfoGet', { code: 10000 });
  await press('Save');

  expect(await screen.findByText('That did not work. Please try again.')).toBeVisible();
  expect(world.asked('FamilyRoomsModify')).toEqual([]);
});

test('who is a member sees the rooms and changes nothing', async () => {
  await open('FamilyRoomManager', { familyId: 'home-4' });

  expect(await screen.findByText('Terrace')).toBeVisible();
  expect(screen.queryByText('No rooms yet')).toBeNull();
  expect(screen.queryByLabelText('Add Room')).toBeNull();
  expect(screen.queryByLabelText('Sort or delete rooms')).toBeNull();
});

test('whom the host leads to a room of a home that they have joined sees it as it is, and changes nothing', async () => {
  await open('FamilyRoomSetting', { familyId: 'home-4', roomId: '41', roomName: 'Terrace' });

  expect(await screen.findByText('Selected Devices')).toBeVisible();
  expect(screen.queryAllByLabelText(/^(Put|Take) /)).toEqual([]);
  expect(screen.queryByRole('adjustable')).toBeNull();
  expect(screen.queryByText('Save')).toBeNull();
  fireEvent.press(screen.getByText('Terrace'));
  expect(screen.queryByText('Cancel')).toBeNull();
});

test('a usual room bears its name in the language of whoever looks; the cloud knows it by its own, also when that is confirmed', async () => {
  const world = createStandin();
  world.phone.language = 'de-DE';
  await world.render('FamilyRoomManager', home);
  await press('Raum hinzufügen');
  await press('Esszimmer');
  await press('Bestätigen');
  await press('Esszimmer');
  await press('Name des Raums');
  await press('Bestätigen');
  await press('Speichern');

  expect(await screen.findByText('Gespeichert.')).toBeVisible();
  expect(roomsOf(world)).toContain('Dining Room');
  expect(toldRooms(world).map(([, [room]]) => room.roomName)).toEqual(['Dining Room', 'Dining Room']);
});

test('one channel of a recorder moves into a room, and the host learns which', async () => {
  const world = await open('FamilyRoomSetting', livingRoom);
  fireEvent.press(await screen.findByLabelText('Garage recorder'));
  const channel = world.cloud.state.devices.find(({ deviceId }) => deviceId === 'nvr-1')!.channelList![0];
  await press(`Put ${channel.channelName} into the room`);
  await press('Save');

  await waitFor(() =>
    expect(world.cloud.state.homes.standing['nvr-1'].rooms).toMatchObject({ [channel.channelId]: 1, 2: 3 }),
  );
  const [notice] = world.told('updateRoomDeviceInfo');
  expect(JSON.parse(notice?.addedDevices ?? '')).toMatchObject([{ did: 'nvr-1', cid: [channel.channelId] }]);
  expect(JSON.parse(notice?.deletedDevices ?? '[]')).toEqual([]);
  await waitFor(() => expect(world.containers).toHaveLength(0), { timeout: 5000 });
});

test('a camera that another phone puts into a room stays there when the room is saved', async () => {
  const world = await open('FamilyRoomSetting', livingRoom);
  await press('Take Front door out of the room');
  const { homes } = world.cloud.state;
  homes.standing['cam-2'] = { familyId: 'home-1', rooms: { '': 1 } };
  homes.homes[0].rooms[0].name = 'Lounge';
  await press('Save');

  await waitFor(() => expect(homes.standing['cam-1'].rooms).toEqual({}));
  expect(homes.standing['cam-2'].rooms).toEqual({ '': 1 });
  expect(homes.homes[0].rooms[0].name).toBe('Lounge');
  await waitFor(() => expect(world.containers).toHaveLength(0), { timeout: 5000 });
});

test.each([
  ['room', 'This room does not exist.'],
  ['home', 'This home does not exist.'],
])('who saves a room whose %s is gone reads so, and is led out', async (gone, text) => {
  const world = await open('Families');
  await take(['Holiday park', 'Room', 'Cabins']);
  await press('Take Cabin 1 out of the room');
  const { homes } = world.cloud.state.homes;
  if (gone === 'room') homes[1].rooms.pop();
  else homes.splice(1, 1);
  await press('Save');

  await screen.findByText(text);
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
});

test('a room that is not there yet cannot be emptied by a save', async () => {
  const world = createStandin();
  world.cloud.next('v1/family.manager.FamilyRoomDetailGet', { offline: true });
  await world.render('FamilyRoomSetting', livingRoom);
  await screen.findByText('Network error. Please try again later.');

  fireEvent.press(screen.getByText('Room Name'));
  fireEvent.press(screen.getByText('Save'));
  await wait(1000);
  expect(world.asked('FamilyRoomDetailUpdate')).toEqual([]);
});

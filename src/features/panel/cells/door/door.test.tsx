import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, takeAction, wait } from '../../../../../standin/testing';

const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const open = async (entry = 'iottemplate') => {
  const world = createStandin();
  await world.render(entry, door);
  return world;
};
const held = (world: Standin) => world.devices.find('door-1')!.properties!;

test('a door that gets stuck is shown where it stands, also when the panel opens afterwards', async () => {
  const world = createStandin();
  Object.assign(world.devices.find('door-1')!, {
    properties: { ...held(world), 11900: 0, 11901: 3 },
  });
  await world.render('iottemplate', door);

  expect(await screen.findByText('The door did not close')).toBeVisible();
});

test('a door that tells as a boolean what it was told has its caption', async () => {
  const world = await open();
  await screen.findByText('Open');
  act(() => world.devices.write('door-1', { 11900: true }));
  expect(await screen.findByText('Close')).toBeVisible();
});

test('a door moves until its sensor says that it is there', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  await press('Open');
  expect(await screen.findByText('The door is moving')).toBeVisible();

  act(() => world.devices.write('door-1', { 11901: 1 }));
  expect(await screen.findByText('The door is open')).toBeVisible();
  await wait(800);
  await press('Close');
  expect(await screen.findByText('The door is moving')).toBeVisible();
  expect(held(world)).toMatchObject({ 11900: 0 });
});

test('a door whose arrival was told unheard is found there, also where a look at it failed', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  Object.assign(world.devices.find('door-1')!, { cid: 'silent' });
  await press('Open');
  await screen.findByText('The door is moving');
  Object.assign(held(world), { 11901: 1 });
  world.cloud.next('iot.control.GetProperties', { offline: true });
  await wait(10_500);
  expect(screen.getByText('The door is moving')).toBeVisible();
  await wait(10_000);
  expect(screen.getByText('The door is open')).toBeVisible();
});

test('a door whose controller is away is neither open nor closed, until that is back', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  world.cloud.next('iot.control.GetProperties', { offline: true, delay: 10_000 });
  act(() => world.devices.connect('door-1', false));
  expect(await screen.findByText(/^Offline since \d\d:\d\d$/)).toBeVisible();
  expect(screen.queryByText(/closed|open/i)).toBeNull();

  act(() => world.devices.connect('door-1', true));
  await wait(3500);
  expect(await screen.findByText('The door is closed')).toBeVisible();
  expect(screen.queryByText(/Offline/)).toBeNull();
  await wait(10_000);
  expect(screen.getByText('The door is closed')).toBeVisible();
});

test('a door that was told to open by a phone without a network may be open or closed', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  for (const call of ['SetProperties', 'GetProperties'])
    world.cloud.next(`iot.control.${call}`, { offline: true });
  Object.assign(held(world), { 11900: 1 });
  await press('Open');

  await waitFor(() => expect(screen.queryByText(/closed|moving/i)).toBeNull());
  fireEvent.press(screen.getAllByLabelText('Tap to try again')[0]);
  expect(await screen.findByText('The door is moving')).toBeVisible();
});

test('who comes back to the phone without a network is not told where the door stood before', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  world.cloud.next('*', { offline: true });
  world.cloud.next('*', { offline: true });
  world.switchApps();

  await waitFor(() => expect(screen.queryByText(/closed/i)).toBeNull());
  expect(screen.getAllByLabelText('Tap to try again')[0]).toBeVisible();
});

test('of two looks at a door the later one counts, whichever is answered last', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  world.cloud.next('iot.control.GetProperties', { asUsual: true, delay: 100 });
  for (const isOpen of [1, 0]) {
    const looks = world.asked('GetProperties').length;
    Object.assign(held(world), { 11900: isOpen, 11901: isOpen });
    world.comeBack();
    await waitFor(() => expect(world.asked('GetProperties').length).toBeGreaterThan(looks));
  }
  await wait(150);

  expect(screen.getByText('The door is closed')).toBeVisible();
});

test('a time that could not be read is not written before it is known', async () => {
  const world = await open('iottemplate-setting');
  world.cloud.next('v1/iot.control.GetProperties', { offline: true });
  await press('Travel time');
  await screen.findByText('--');
  fireEvent.press(screen.getAllByText('Travel time').at(-1)!);
  await wait(300);
  expect(screen.queryByText('Set')).toBeNull();

  await press('--');
  expect(await screen.findByText('20 s')).toBeVisible();
  expect(world.asked('SetProperties')).toEqual([]);

  fireEvent.press(screen.getByText('20 s'));
  takeAction(await screen.findByRole('adjustable'), 'increment');
  await press('Set');
  await waitFor(() => expect(held(world)).toMatchObject({ 11902: 30 }));
});

test('the time after which a door that stays open raises the alarm is written', async () => {
  const world = await open('iottemplate-setting');
  await press('Alarm');
  await press('After');
  for (const wheel of screen.getAllByRole('adjustable')) takeAction(wheel, 'increment');
  await press('Confirm');

  await waitFor(() => expect(held(world)).toMatchObject({ 11903: 66 }));
});

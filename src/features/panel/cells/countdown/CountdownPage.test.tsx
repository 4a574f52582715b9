import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, type Standin, takeAction } from '../../../../../standin/testing';

const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const open = async () => {
  const world = createStandin();
  await world.render('iottemplate', door);
  return world;
};
const held = (world: Standin) => world.devices.find('door-1')!.properties!;

test('a countdown does what the door does not do now, and names that while it runs', async () => {
  const world = await open();
  await press('Countdown');
  await screen.findByText('5 min');
  world.cloud.next('iot.control.SetService', { code: 10000, data: { outputData: { result: 0 } } });
  await press('5 min');
  expect(await screen.findByText('That did not work. Please try again.')).toBeVisible();
  await press('5 min');
  expect(await screen.findByText('Opens in')).toBeVisible();

  act(() => world.devices.write('door-1', { 11900: 1 }));
  expect(await screen.findByText('Opens in')).toBeVisible();
  await press('Stop');
  await screen.findByText('Stop the countdown?');
  fireEvent.press(screen.getAllByText('Stop').at(-1)!);
  expect(await screen.findByText('Start')).toBeVisible();
  expect(held(world).countdown).toBeUndefined();

  const [hours] = screen.getAllByRole('adjustable');
  takeAction(hours, 'increment');
  await press('Start');
  expect(await screen.findByText(/^1:0\d:\d\d$/)).toBeVisible();
  expect(held(world).countdown).toMatchObject({ length: 65 * 60 });
});

test('a countdown that another phone starts while the user is asked about theirs goes on', async () => {
  const world = await open();
  await press('Countdown');
  await press('5 min');
  await press('Stop');
  const endsAt = Date.now() / 1000 + 3600;
  act(() => world.devices.write('door-1', { countdown: { endsAt, length: 3600, target: 1 } }));
  fireEvent.press((await screen.findAllByText('Stop')).at(-1)!);

  expect(await screen.findByText(/^Something has changed meanwhile/)).toBeVisible();
  expect(held(world).countdown).toMatchObject({ length: 3600 });
});

test('a phone that slept through a countdown finds the door open, and no countdown', async () => {
  const world = await open();
  await press('Countdown');
  await press('5 min');
  expect(await screen.findByText('Opens in')).toBeVisible();
  world.switchApps(3_600_000);

  expect(await screen.findByText('Start')).toBeVisible();
  await press('Back');
  expect(await screen.findByText(/The door is (moving|open)/)).toBeVisible();
});

test('no countdown begins while nobody knows how the door stands', async () => {
  const world = await open();
  await screen.findByText('The door is closed');
  for (let read = 0; read < 5; read++) world.cloud.next('iot.control.GetProperties', { offline: true });
  world.switchApps();
  await press('Countdown');

  expect(await screen.findByText(/again/)).toBeVisible();
  expect(screen.queryByText('Start')).toBeNull();
});

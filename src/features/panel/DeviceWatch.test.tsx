import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

/** The notice gets lost on its way to the phone. */
const connect = ({ devices }: Standin, online: boolean) =>
  Object.assign(devices.find('lamp-1')!, { status: online ? 'online' : 'offline' });

/**
 * The lamp's status is set before rendering, so the first load already finds it. Waiting for the
 * title makes sure that the panel is drawn before a test goes on.
 */
async function open(online: boolean) {
  const world = createStandin();
  connect(world, online);
  await world.render('iottemplate', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  await screen.findByText('Light');
  return world;
}

/**
 * The number so far, loading included, so tests compare it with an earlier count.
 */
const looks = (world: Standin) => world.asked('GetDeviceDetailInfo').length;

test('a lamp that is away is looked after on any page that somebody sees, until it is back', async () => {
  const world = await open(false);
  await screen.findByText('Offline');
  await press('Messages');
  const first = looks(world);
  // This look fails, yet it still counts as one and must not show an error, since nobody asked for
  // it.
  world.cloud.next('iot.manager.GetDeviceDetailInfo', { offline: true });
  await wait(10_500);
  expect(looks(world)).toBe(first + 1);
  expect(screen.queryByText('Network error.')).toBeNull();

  // Another page covers the panel: a whole minute must bring no further look.
  act(() => world.show({ title: 'Elsewhere' }));
  await wait(60_000);
  expect(looks(world)).toBe(first + 1);
  act(() => world.close(world.pages.at(-1)!.id));
  await wait(1000);

  connect(world, true);
  await wait(10_000);
  // Covered pages may still be in the tree, so the last Back button is the one on top.
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  expect(await screen.findByRole('switch', { name: 'Light' })).toBeChecked();
  const last = looks(world);
  await wait(60_000);
  expect(looks(world)).toBe(last);
});

test('a page that is left open overnight names the day on which the lamp left', async () => {
  const world = await open(true);
  await press('Settings');
  act(() => world.devices.connect('lamp-1', false));
  expect(await screen.findByText(/^Offline since \d\d:\d\d$/)).toBeVisible();
  // 86,400,000 ms are 24 hours. The clock jumps without running timers, so the wait after it gives
  // the text time to be drawn again, now with the day in brackets.
  jest.setSystemTime(Date.now() + 86_400_000);
  await wait(10_500);
  expect(screen.getByText(/^Offline since \d\d:\d\d \(.+\)$/)).toBeVisible();
});

test('a lamp that is gone for good is looked after no more, and the host deletes it once', async () => {
  const world = await open(false);
  world.cloud.state.devices = world.cloud.state.devices.filter(({ deviceId }) => deviceId !== 'lamp-1');
  await wait(60_000);

  expect(world.told('device/delete')).toHaveLength(1);
});

test('a press that does not reach the lamp shows that it is away', async () => {
  const world = await open(true);
  const light = await screen.findByRole('switch', { name: 'Light' });
  // Changed only once the switch is there, so the press itself has to find out.
  connect(world, false);
  fireEvent.press(light);

  expect(await screen.findByText('The device is offline.')).toBeVisible();
  expect(await screen.findByText('Offline')).toBeVisible();
  await waitFor(() => expect(screen.queryByRole('switch', { name: 'Light' })).toBeNull());
});

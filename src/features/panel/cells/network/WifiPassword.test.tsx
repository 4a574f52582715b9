import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { createStandin, press, type Standin, wait } from '../../../../../standin/testing';

type Read = (options: object) => Promise<unknown>;

async function choose(world: Standin, network: string, readSecret?: (read: Read) => Read) {
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  const { RNKeychainManager: keychain } = NativeModules;
  if (readSecret) keychain.getGenericPasswordForOptions = readSecret(keychain.getGenericPasswordForOptions);
  await press('Wi-Fi');
  await press(network);
}

const kept = 'locked WIFIINFODICT';

test('a kept password comes back, moves the lamp though its answer gets lost, and is forgotten when it is no longer wanted', async () => {
  const world = createStandin();
  world.storage.set(kept, JSON.stringify({ Garden: 'tulips', Attic: 'dust' }));
  await choose(world, 'Garden');
  expect(await screen.findByDisplayValue('tulips')).toBeVisible();
  await press('Keep the password on this phone');
  await waitFor(() => expect(world.storage.get(kept)).toBe('{"Attic":"dust"}'));

  const lamp = world.devices.find('lamp-1')!;
  world.cloud.next('iot.control.transfer', { offline: true });
  await press('Connect');
  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
  expect(lamp.ssid).toBe('Home');

  world.cloud.next('iot.control.transfer', { lost: true });
  await press('Connect');
  expect(await screen.findByText('The lamp changes to the new network')).toBeVisible();
  expect(lamp.ssid).toBe('Garden');
  expect(world.storage.get(kept)).toBe('{"Attic":"dust"}');
});

test('a new phone keeps passwords again, though it can read none that the old one kept', async () => {
  const world = createStandin();
  await choose(world, 'Garden', () => () => Promise.reject(new Error('The key is gone')));
  fireEvent.changeText(await screen.findByPlaceholderText('Enter the password'), 'roses');
  await press('Keep the password on this phone');
  await press('Connect');

  await waitFor(() => expect(world.storage.get(kept)).toBe('{"Garden":"roses"}'));
});

test.each([
  ['ios', 'ascii-capable'],
  ['android', 'visible-password'],
] as const)('on %s a password that was kept can be replaced, but not read', async (system, keyboard) => {
  const world = createStandin();
  world.phone.system = system;
  world.storage.set(kept, JSON.stringify({ Garden: 'tulips' }));
  await choose(world, 'Garden');
  const field = await screen.findByDisplayValue('tulips');
  expect(field).toHaveProp('secureTextEntry', true);
  expect(screen.queryByLabelText('Show the password')).toBeNull();

  fireEvent.changeText(field, 'tulip');
  expect(field).toHaveDisplayValue('');
  fireEvent.changeText(field, 'roses');
  await press('Show the password');
  expect(field).toHaveProp('secureTextEntry', false);
  expect(field).toHaveProp('keyboardType', keyboard);
});

test('a password that is found late does not replace what was typed meanwhile', async () => {
  const world = createStandin();
  world.storage.set(kept, JSON.stringify({ Garden: 'tulips' }));
  let find = () => {};
  const found = new Promise<void>((resolve) => {
    find = resolve;
  });
  await choose(world, 'Garden', (read) => (options) => found.then(() => read(options)));
  const field = await screen.findByPlaceholderText('Enter the password');
  fireEvent.changeText(field, 'ros');
  find();
  await wait(50);

  expect(field).toHaveDisplayValue('ros');
});

test('a lamp that has left the network is in none, and is sent to none', async () => {
  const world = createStandin();
  await choose(world, 'Guests');
  expect(await screen.findByText('Connect')).toBeEnabled();
  act(() => world.devices.connect('lamp-1', false));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Connect' })).toBeDisabled());
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);

  await waitFor(() => expect(screen.queryByText('Connect')).toBeNull());
  expect(screen.queryByText('In use')).toBeNull();
});

test('an open network is sent no password that belongs to its namesake', async () => {
  const world = createStandin();
  world.storage.set(kept, JSON.stringify({ Guests: 'secret' }));
  await choose(world, 'Guests');
  await press('Connect');

  await waitFor(() => expect(world.devices.find('lamp-1')!.ssid).toBe('Guests'));
  expect(world.asked('transfer')).toContainEqual(
    expect.objectContaining({ content: { SSID: expect.anything(), password: '' } }),
  );
  expect(world.storage.get(kept)).toContain('secret');
});

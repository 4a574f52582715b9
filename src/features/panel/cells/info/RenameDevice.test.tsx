import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin } from '../../../../../standin/testing';

const rename = 'iot.manager.ModifyDeviceName';

test.each<[string, (world: Standin) => void, string, string]>([
  [
    'taken, though the lamp cannot be read again',
    ({ cloud }) => cloud.next('iot.manager.GetDeviceDetailInfo', { offline: true }),
    'The lamp has its new name',
    'Bedside',
  ],
  [
    'refused',
    ({ cloud }) => cloud.next(rename, { code: 10003 }),
    'The name could not be changed',
    'Reading lamp',
  ],
  [
    'taken although the answer was lost',
    ({ cloud }) => cloud.next(rename, { lost: true }),
    'The lamp has its new name',
    'Bedside',
  ],
  [
    'not taken, as the phone has no network',
    ({ cloud }) => cloud.next(rename, { offline: true }),
    'Network error.',
    'Reading lamp',
  ],
])('a name that is %s: lamp, host and panel agree', async (_, happen, words, name) => {
  const world = createStandin();
  const known = world.host.memory.devices.find(({ deviceId }) => deviceId === 'lamp-1')!;
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  await press('Reading lamp');
  await press('Name');
  const field = await screen.findByPlaceholderText('What do you call it?');
  fireEvent.changeText(field, 'Bedside ');
  happen(world);
  await press('Save');

  expect(await screen.findByText(words)).toBeVisible();
  await waitFor(() => expect(known.name).toBe(name));
  expect(world.devices.find('lamp-1')!.name).toBe(name);
  screen.getAllByText(name, { includeHiddenElements: true });
});

test.each([
  ['Küche', 'K', 'Ku', 'Küche'],
  ['Entrée', 'Entre\u0301e'],
  ['Phòng ngủ', 'Phòng ngu', 'Phòng ngủ'],
  ['Łazienka', 'Łazienka '],
  ['Mətbəx', 'Mətbəx'],
  ['你好', 'n', 'ni', 'ni\u2006h', 'ni\u2006hao', '你好'],
  [undefined, 'К', 'Кухня'],
  [undefined, 'Bedside!'],
  [undefined, 'a'.repeat(21)],
])('a lamp is called "%s" as keyboards write that, or the owner reads why not', async (name, ...typed) => {
  const world = createStandin();
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  await press('Reading lamp');
  await press('Name');
  const field = await screen.findByPlaceholderText('What do you call it?');
  for (const text of typed) {
    fireEvent.changeText(field, text);
    expect(field.props.value).toBe(text);
  }
  expect(screen.queryByRole('alert')).toBeNull();
  await press('Save');

  if (name) await waitFor(() => expect(world.devices.find('lamp-1')!.name).toBe(name));
  else
    expect(await screen.findByText(/^(A name can have Latin letters|This name is too long)/)).toBeVisible();
});

test('the serial number goes to the clipboard', async () => {
  const world = createStandin();
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  await press('Reading lamp');
  await press('Copy');

  expect(await screen.findByText('Copied')).toBeVisible();
  expect(world.copied()).toBe('lamp-1');
});

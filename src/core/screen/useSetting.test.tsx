import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';

const camera = { deviceId: 'cam-1', channelId: '0' };

const find = (name: string) =>
  screen.findByRole(/^(Person|Pet)$/.test(name) ? 'checkbox' : 'switch', { name });
const isOn = async (name: string) => (await find(name)).props.accessibilityState.checked;
const pressed = async (name: string) => fireEvent.press(await find(name));

async function open(entry: string, world = createStandin()) {
  for (const { id } of world.containers) world.close(id);
  await world.render(entry, camera);
  if (entry === 'QuvoInspectionHome') await press('Dovadu Vovivo Vured Daily Schedule');
  return world;
}

/** Of each page a setting, another one, and how both are read. */
test.each([
  ['QuvoProtectSetting', 'Cloud Storage', 'Device Health Report Notification', 'vas.protect.DeviceSwitchGet'],
  ['QuvoProtectSetting', 'Dovadu Vovivo Vured', 'Pet', 'vas.protect.DeviceSwitchGet'],
  ['QuvoProtectSetting', 'Live View Permission', 'Person', 'vas.protect.DeviceSwitchGet'],
  ['QuvoInspectionHome', 'Round 1', 'Round 2', 'vas.inspection.GetDevInspectTime'],
  ['GlintraSettings', 'Person', 'Pet', 'vas.glintra.DeviceSwitchGet'],
])('%s: %s stands as it was saved, though it cannot be read again', async (entry, name, other, reading) => {
  const world = await open(entry);
  const before = await isOn(name);
  for (const failure of [{ code: 10500 }, { offline: true as const }]) {
    // A round is written as others have left it, so that is read first.
    if (name === 'Round 1') world.cloud.next(reading, { asUsual: true });
    world.cloud.next(reading, failure);
  }
  await pressed(name);
  await wait(500);
  if (screen.queryByText('OK')) await press('OK');
  await wait(500);
  await pressed(other);
  await wait(500);
  expect(await isOn(name)).toBe(!before);

  await open(entry, world);
  expect(await isOn(name)).toBe(!before);
});

test.each(['QuvoProtectSetting', 'GlintraSettings'])(
  '%s: what nobody can say of a setting is not shown as it was before',
  async (entry) => {
    const world = await open(entry);
    const [control] = await screen.findAllByRole('switch');
    for (let call = 0; call < 5; call++) world.cloud.next('*', { offline: true });
    fireEvent.press(control);
    await wait(500);
    if (screen.queryByText('OK')) await press('OK');

    await waitFor(() => expect(screen.queryAllByRole('switch')).toEqual([]));
  },
);

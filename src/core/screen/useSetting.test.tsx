import { fireEvent, screen } from '@testing-library/react-native';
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

const unread = /Tap to try again$/;

/** Of each page a setting, another one, and how the first is written and both are read. */
test.each([
  ['QuvoProtectSetting', 'Cloud Storage', 'Person', 'protect.VasSwitchSet', 'protect.DeviceSwitchGet'],
  ['QuvoProtectSetting', 'Person', 'Pet', 'protect.VasSwitchSet', 'protect.DeviceSwitchGet'],
  ['GlintraSettings', 'Person', 'Pet', 'glintra.DeviceSwitchSet', 'glintra.DeviceSwitchGet'],
  [
    'QuvoInspectionHome',
    'Round 1',
    'Round 2',
    'inspection.SetDevInspectTime',
    'inspection.GetDevInspectTime',
  ],
])('%s: nobody knows how %s stands whose answer was lost, until it can be read', async (...row) => {
  const [entry, name, other, writing, reading] = row;
  const world = await open(entry);
  const [before, others] = [await isOn(name), await isOn(other)];
  world.cloud.next(`vas.${writing}`, { lost: true });
  if (name === 'Round 1') world.cloud.next(`vas.${reading}`, { asUsual: true });
  world.cloud.next(`vas.${reading}`, { offline: true });
  await pressed(name);
  await wait(800);
  if (screen.queryByText('OK')) await press('OK');

  const control = await screen.findByRole('button', { name: unread });
  expect(await isOn(other)).toBe(others);
  fireEvent.press(control);
  expect(await isOn(name)).toBe(!before);
});

test('a round that was never sent, because it could not be read before, stands as it was', async () => {
  const world = await open('QuvoInspectionHome');
  const before = await isOn('Round 1');
  world.phone.offline = true;
  await pressed('Round 1');
  await wait(500);

  expect(await isOn('Round 1')).toBe(before);
});

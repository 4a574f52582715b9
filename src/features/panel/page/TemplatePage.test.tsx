import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, type Standin } from '../../../../standin/testing';

const lamp = { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' };

async function openLamp(prepare: (world: Standin) => void = () => undefined) {
  const world = createStandin();
  prepare(world);
  await world.render('iottemplate', lamp);
  return world;
}

const pressLight = async () => fireEvent.press(await screen.findByRole('switch', { name: 'Light' }));
const lightIs = (checked: boolean) =>
  waitFor(() => expect(screen.getByRole('switch', { name: 'Light', checked })).toBeVisible());

test('the lamp is switched by a press, and shows what others do to it', async () => {
  const world = await openLamp();
  await pressLight();
  await lightIs(false);
  expect(world.devices.read('lamp-1', ['1001'])).toEqual({ 1001: 0 });

  world.devices.write('lamp-1', { 1001: 1 });
  await lightIs(true);
});

const setProperties = 'iot.control.SetProperties';

test.each<[string, (world: Standin) => void, boolean, string]>([
  [
    'refused',
    ({ cloud }) => cloud.next(setProperties, { code: 13005, desc: 'The lamp is busy.' }),
    true,
    'The lamp is busy.',
  ],
  ['never sent', ({ cloud }) => cloud.next(setProperties, { offline: true }), true, 'Network error.'],
  [
    'done although its answer was lost',
    ({ cloud, devices }) => {
      cloud.next(setProperties, { offline: true });
      devices.find('lamp-1')!.properties![1001] = 0;
    },
    false,
    'Network error.',
  ],
])('a press that is %s leaves the switch as the lamp is, and says so', async (_, goWrong, isOn, words) => {
  const world = await openLamp();
  await lightIs(true);
  goWrong(world);
  await pressLight();

  expect(await screen.findByText(words)).toBeVisible();
  await lightIs(isOn);
  expect(world.asked('SetProperties')).toHaveLength(1);
});

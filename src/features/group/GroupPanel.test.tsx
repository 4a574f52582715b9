import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { createStandin, press, wait } from '../../../standin/testing';

async function openGroup(world = createStandin()) {
  world.storage.set('firstEnter', 'true');
  await world.render('groupControl', { deviceId: 'group-1', productId: 'lamp-group' });
  await screen.findByText('Living room');
  // A finger is noticed right after the first drawing.
  await wait(0);
  return world;
}

const lampsOf = (world: ReturnType<typeof createStandin>) => world.devices.find('group-1')?.properties;
const written = (world: ReturnType<typeof createStandin>) =>
  world.asked('smart.SetProperties').map((data) => (data as { properties: object }).properties);

function drag(label: string, x: number, y = 0) {
  fireEvent(screen.getByLabelText(label), 'layout', { nativeEvent: { layout: { width: 228 } } });
  fireGestureHandler(getByGestureTestId(`drag ${label}`), [
    { state: State.BEGAN, x: 0, y: 0 },
    { state: State.ACTIVE, x: 0, y: 0 },
    { x, y },
    { state: State.END, x, y },
  ]);
}

/** The wheel's middle lies at 170, 170. */
const places: Record<string, [number, number]> = {
  red: [340, 170],
  green: [88, 312],
  blue: [88, 28],
  white: [170, 170],
  pink: [252, 170],
} as const;
const dragTo = (color: string) => drag('Color', ...places[color]);

test.each([
  ['Brightness', 0, { 1002: 1 }],
  ['Brightness', 228, { 1002: 100 }],
  ['Warmth', 0, { 1003: 6500, 1010: 0 }],
  ['Warmth', 114, { 1003: 4600, 1010: 0 }],
  ['Color', 252, { 1004: 0, 1005: 50, 1010: 1 }],
])('%s that is dragged to %d reaches the lamps', async (label, x, light) => {
  const world = await openGroup();
  drag(label, x, 170);

  await waitFor(() => expect(lampsOf(world)).toMatchObject(light));
  expect(written(world)).toEqual([light]);
});

test('of quick changes one is written at a time, and a refused one leaves the last that the lamps took', async () => {
  const world = await openGroup();
  world.cloud.next('iot.smart.SetProperties', { asUsual: true, delay: 50 });
  world.cloud.next('iot.smart.SetProperties', { code: 13002, desc: 'The lamps are busy', delay: 50 });
  for (const color of ['pink', 'red', 'green', 'white', 'blue']) dragTo(color);
  await waitFor(() =>
    expect(screen.getByLabelText('Color')).toHaveAccessibilityValue({ text: '240°, 100%' }),
  );
  expect(written(world)).toHaveLength(1);

  expect(await screen.findByText('The lamps are busy')).toBeVisible();
  expect(screen.getByLabelText('Color')).toHaveAccessibilityValue({ text: '0°, 50%' });
  expect(lampsOf(world)).toMatchObject({ 1004: 0, 1005: 50 });
  expect(written(world)).toMatchObject([
    { 1004: 0, 1005: 50 },
    { 1004: 240, 1005: 100 },
  ]);
});

test('lamps that are on go off with a press, and where the answer got lost they are asked how they are', async () => {
  const world = await openGroup();
  expect(screen.getByLabelText('Power')).toBeChecked();
  world.cloud.next('iot.smart.SetProperties', { lost: true });
  await press('Power');

  await waitFor(() => expect(screen.getByLabelText('Power')).not.toBeChecked());
  expect(lampsOf(world)).toMatchObject({ 1001: 0 });
  expect(world.asked('getGroupControlDetailProperties')).toHaveLength(2);

  // An answer from before the next press comes after it.
  world.cloud.next('iot.smart.getGroupControlDetailProperties', { asUsual: true, delay: 1000 });
  world.comeBack();
  await press('Power');
  await wait(2000);
  expect(screen.getByLabelText('Power')).toBeChecked();
});

test('lamps of which nobody can say any more how they shine are not shown as they were', async () => {
  const world = await openGroup();
  world.cloud.next('iot.smart.SetProperties', { lost: true });
  world.cloud.next('iot.smart.getGroupControlDetailProperties', { offline: true });
  await press('Power');

  await waitFor(() => expect(screen.queryByLabelText('Power')).toBeNull());
  await press('Tap to reload');
  expect(await screen.findByLabelText('Power')).not.toBeChecked();
});

test('a group that did not load says why, and can be loaded again', async () => {
  const world = createStandin();
  world.cloud.next('iot.smart.getGroupControlDetailProperties', { code: 13500, desc: 'Try again later' });
  await world.render('groupControl', { deviceId: 'group-1', productId: 'lamp-group' });
  expect(await screen.findByText('Try again later')).toBeVisible();
  expect(screen.queryByText('Got it')).toBeNull();
  await press('Try again later');

  expect(await screen.findByText('Got it')).toBeVisible();
});

test('what nobody could read is not shown as a value, and can be chosen', async () => {
  const world = createStandin();
  world.cloud.state.devices.find(({ deviceId }) => deviceId === 'group-1')!.properties = { 1001: 1 };
  await openGroup(world);
  for (const label of ['Brightness', 'Warmth', 'Color']) {
    expect(screen.getByLabelText(label)).toHaveAccessibilityValue({ text: '--' });
  }
  drag('Brightness', 228);

  await waitFor(() => expect(lampsOf(world)).toEqual({ 1001: 1, 1002: 100 }));
});

test('the guide opens by itself until it has been closed', async () => {
  const world = createStandin();
  const open = () => world.render('groupControl', { deviceId: 'group-1', productId: 'lamp-group' });
  await open();
  await press('Got it');
  await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  world.goHome();
  await open();
  await screen.findByText('Living room');
  await wait(50);
  expect(screen.queryByText('Got it')).toBeNull();

  await press('How a group works');
  expect(await screen.findByText('Not all grouped devices act.')).toBeVisible();
});

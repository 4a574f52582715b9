import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configurationOf, entry } from '../../../../../standin/products/product';
import { readingLamp } from '../../../../../standin/products/readingLamp';
import { createStandin, press, type Standin, wait } from '../../../../../standin/testing';

async function open(prepare: (world: Standin) => void = () => undefined) {
  const world = createStandin();
  prepare(world);
  await world.render('iottemplate-setting', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  await press('Reading lamp');
  await press('Firmware');
  return world;
}

async function update() {
  await press('Update');
  await press('Update');
}

test('the lamp is followed to its new firmware, also by who comes back to the page', async () => {
  await open();
  await update();
  await wait(5500);
  expect(screen.getByText('Loading  50%')).toBeVisible();

  await press('Back');
  await press('Firmware');
  expect(await screen.findByText(/^Loading/)).toBeVisible();
  await wait(15_000);
  expect(screen.getByText('1.3.0')).toBeVisible();
  expect(screen.getByText('This is the newest one.')).toBeVisible();
});

test('a phone that slept for an hour finds the lamp updated, and updates it once only', async () => {
  const world = await open();
  await update();
  await wait(5500);
  const lamp = world.devices.find('lamp-1')!;
  Object.assign(lamp, { version: lamp.newer!.version, newer: undefined });
  world.switchApps(3_600_000);

  expect(await screen.findByText('This is the newest one.')).toBeVisible();
  expect(screen.queryByText('The firmware could not be updated')).toBeNull();
});

test('a phone that has lost its network says so, and then goes on following the lamp', async () => {
  const world = await open(({ devices }) => {
    devices.find('lamp-1')!.flaw = 'neverEnds';
  });
  await update();
  await wait(1000);
  for (let call = 0; call < 10; call++) world.cloud.next('iot.control.transfer', { offline: true });
  for (let call = 0; call < 11; call++) world.cloud.next('iot.manager.GetDeviceVersion', { offline: true });
  await wait(55_000);
  expect(screen.queryByText('The firmware could not be updated')).toBeNull();
  expect(await screen.findByText('Tap to reload')).toBeVisible();

  await press('Tap to reload');
  expect(await screen.findByText('Installing')).toBeVisible();
});

test.each([
  ['has its new firmware after a restart of three minutes', true, 'This is the newest one.'],
  ['has lost its power, and is idle with the old one', false, 'The firmware could not be updated'],
])('a lamp that %s is told as that, and as nothing before', async (_, works, outcome) => {
  const world = await open(({ devices }) => {
    devices.find('lamp-1')!.flaw = 'neverEnds';
  });
  await update();
  await wait(12_000);
  world.devices.connect('lamp-1', false);
  await wait(90_000);
  expect(screen.getByText('Installing')).toBeVisible();
  await press('Back');
  await wait(90_000);

  const lamp = world.devices.find('lamp-1')!;
  Object.assign(lamp, { upgrade: undefined }, works && { version: '1.3.0', newer: undefined });
  world.devices.connect('lamp-1', true);
  await wait(5000);
  await press('Firmware');
  await wait(1000);
  await wait(works ? 0 : 110_000);
  expect(screen.queryByText(outcome) !== null).toBe(works);
  await wait(15_000);
  expect(screen.getByText(outcome)).toBeVisible();
});

test('a lamp that got its firmware after all is not updated once more', async () => {
  const world = await open();
  await press('Update');
  world.cloud.next('iot.control.transfer', { code: 10000, data: { status: 'idle' } });
  world.cloud.next('iot.control.transfer', { code: 13006 });
  await press('Update');
  await screen.findByText('Try again');
  Object.assign(world.devices.find('lamp-1')!, { version: '1.3.0', newer: undefined });
  await press('Try again');

  expect(await screen.findByText('The lamp has its new firmware')).toBeVisible();
  expect(await screen.findByText('This is the newest one.')).toBeVisible();
  const begun = world
    .asked('transfer')
    .filter((asked) => (asked as { url: string }).url === 'upgrade/excute');
  expect(begun).toHaveLength(1);
});

test('firmware that nobody has read about is not loaded, and one that is refused can be tried again', async () => {
  const world = await open();
  await screen.findByText('1.3.0');
  Object.assign(world.devices.find('lamp-1')!, { newer: { version: '1.4.0', attention: 'It blinks.' } });
  await update();
  expect(await screen.findByText(/^Something has changed meanwhile/)).toBeVisible();
  expect(screen.getByText('It blinks.')).toBeVisible();
  expect(screen.queryByText(/^Loading/)).toBeNull();

  await press('Update');
  world.cloud.next('iot.control.transfer', { code: 10000, data: { status: 'idle' } });
  world.cloud.next('iot.control.transfer', { code: 13006 });
  await press('Update');
  expect(await screen.findByText('The firmware could not be updated')).toBeVisible();
  await press('Try again');

  expect(await screen.findByText(/^Loading/)).toBeVisible();
});

test('a lamp whose switch is called its power has no battery that must be charged first', async () => {
  const { thingModel } = readingLamp;
  const [power, ...others] = thingModel.properties;
  const named = { ...thingModel, properties: [{ ...power, identifier: 'power' }, ...others] };
  await open(({ cloud }) =>
    cloud.next('iot.manager.GetAppConfigContent', {
      code: 10000,
      data: configurationOf({ ...readingLamp, thingModel: named }),
    }),
  );
  await update();
  expect(await screen.findByText(/^Loading/)).toBeVisible();
});

test('whether a device has a battery is waited for, and then until that is charged', async () => {
  const world = await open(({ cloud, devices }) => {
    const data = { properties: [entry('work_status', '1700', 'int'), entry('power', '1701', 'int')] };
    cloud.next('iot.manager.ServiceModelGet', { code: 10000, data, delay: 15_000 });
    Object.assign(devices.find('lamp-1')!.properties!, { 1700: 5 });
  });
  await update();
  await wait(15_000);
  expect(screen.getByText('Put the device on its charger first')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Update' })).toBeEnabled();

  Object.assign(world.devices.find('lamp-1')!.properties!, { 1700: 3, 1701: 14 });
  await update();
  expect(await screen.findByText('Let the battery charge to 15 % first')).toBeVisible();
});

test('a lamp that is silent for a quarter of an hour has failed, and may still be at it', async () => {
  await open(({ devices }) => {
    devices.find('lamp-1')!.flaw = 'neverEnds';
  });
  await update();
  await wait(905_000);
  expect(screen.getByText('The firmware could not be updated')).toBeVisible();
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  await waitFor(() => expect(screen.queryByText('Installing')).toBeNull());

  await update();
  expect(await screen.findByText('Installing')).toBeVisible();
});

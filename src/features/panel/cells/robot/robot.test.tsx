import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configurationOf } from '../../../../../standin/products/product';
import { robotVacuum } from '../../../../../standin/products/robotVacuum';
import { createStandin, press, type Standin, wait } from '../../../../../standin/testing';

const robot = { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' };
const [charging, idle, cleaning, goingHome] = [3, 5, 7, 10];
const refs = { work: '12001', remote: '12004' };

async function open(work?: number) {
  const world = createStandin();
  const device = world.devices.find('robot-1')!;
  device.properties = { ...device.properties, [refs.work]: work };
  await world.render('iottemplate', robot);
  return world;
}

const steps = (world: Standin) =>
  world.asked('SetProperties').map((told) => (told as { properties: object }).properties);

test('a robot that cleans stops before it is steered, if its user agrees', async () => {
  const world = await open(cleaning);
  await press('Remote control');
  await press('Cancel');
  expect(world.asked('SetService')).toEqual([]);

  await press('Remote control');
  await press('Stop it');
  await press('Forward');
  await waitFor(() => expect(steps(world)).toEqual([{ [refs.remote]: 0 }]));
  expect(world.devices.read('robot-1', [refs.work])).toEqual({ [refs.work]: idle });
});

test('a robot that does not tell what it does can be steered all the same, also with VoiceOver', async () => {
  const world = await open(undefined);
  await press('Remote control');
  fireEvent(await screen.findByLabelText('Forward'), 'accessibilityTap');
  await waitFor(() => expect(steps(world)).toEqual([{ [refs.remote]: 0 }]));
});

test('of quick taps the last one counts, and a held direction ends with the finger or the page', async () => {
  const world = await open(idle);
  await press('Remote control');
  await screen.findByLabelText('Forward');
  const way = (label: string) => screen.getByLabelText(label);
  for (const label of ['Forward', 'Turn left', 'Turn right']) fireEvent.press(way(label));
  await wait(1000);
  expect(steps(world)).toEqual([{ [refs.remote]: 2 }]);

  fireEvent(way('Forward'), 'longPress');
  await wait(3500);
  expect(steps(world)).toHaveLength(4);
  fireEvent(way('Forward'), 'pressOut');
  await wait(3000);
  expect(steps(world)).toHaveLength(4);

  // What a slow network still holds back would move the robot later.
  world.cloud.next('iot.control.SetProperties', { asUsual: true, delay: 3000 });
  fireEvent(way('Forward'), 'longPress');
  await wait(3500);
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  await wait(3000);
  expect(steps(world)).toHaveLength(5);
});

test('an order is handed on to the host once the robot has taken it', async () => {
  const world = await open(charging);
  await press('Remote control');
  await press('Clean one place');
  expect(await screen.findByText('Take the robot off its charger first')).toBeVisible();
  expect(world.asked('SetService')).toEqual([]);

  world.cloud.next('iot.control.SetService', { code: 13005, desc: 'The robot is stuck.' });
  await press('Clean the house');
  expect(await screen.findByText('The robot is stuck.')).toBeVisible();
  expect(world.pages).toEqual([]);

  await press('Clean the house');
  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'Cleaning', facts: { flag: '01' } }]));
  expect(world.devices.read('robot-1', [refs.work])).toEqual({ [refs.work]: cleaning });

  act(() => world.close(world.pages[0].id));
  await press('Go and charge');
  await waitFor(() => expect(world.pages).toMatchObject([{ title: 'Cleaning', facts: { flag: '03' } }]));
  expect(world.devices.read('robot-1', [refs.work])).toEqual({ [refs.work]: goingHome });
});

test('a robot that is looked for makes itself heard, or the user reads why not', async () => {
  const world = await open(idle);
  world.cloud.next('iot.control.SetService', { code: 13005, desc: 'The robot is stuck.' });
  await press('Find the robot');
  expect(await screen.findByText('The robot is stuck.')).toBeVisible();

  await press('Find the robot');
  expect(await screen.findByText('The robot says where it is')).toBeVisible();
  expect(world.asked('SetService')).toHaveLength(2);
});

test('a robot that has left the network is neither steered nor sent anywhere, also by a finger that still presses', async () => {
  const world = await open(idle);
  await press('Remote control');
  const forward = await screen.findByLabelText('Forward');
  fireEvent(forward, 'longPress');
  await wait(1500);
  act(() => world.devices.connect('robot-1', false));
  await screen.findByText(/^Offline since/);
  const before = steps(world).length;
  await wait(3000);
  fireEvent.press(forward);
  fireEvent.press(screen.getByText('Clean the house'));
  await wait(3000);
  expect(steps(world)).toHaveLength(before);
  expect(world.asked('SetService')).toEqual([]);

  act(() => world.devices.connect('robot-1', true));
  await wait(3500);
  fireEvent.press(forward);
  await wait(500);
  expect(steps(world)).toHaveLength(before + 1);
});

test('a battery that tells no level is neither empty nor full', async () => {
  const world = createStandin();
  Object.assign(world.devices.find('robot-1')!.properties!, { 12002: '' });
  await world.render('iottemplate', robot);
  expect(await screen.findByText('Good')).toBeVisible();
  expect(screen.getByText('--')).toBeVisible();
});

test('a robot that comes back tells what nobody could read while it was away', async () => {
  const world = createStandin();
  world.devices.connect('robot-1', false);
  await world.render('iottemplate', robot);
  expect(await screen.findAllByText('--')).not.toHaveLength(0);

  world.devices.connect('robot-1', true);
  expect(await screen.findByText('57%')).toBeVisible();
  expect(screen.getByLabelText('Charging:\u00a057%')).toBeVisible();
  expect(screen.queryByText('--')).toBeNull();
});

test('a row that tells the robot to do something waits until it is known that it may', async () => {
  const { rules = [], ...product } = robotVacuum;
  const isCleaning = { syntax: 'work_status', operator: '==', expect: cleaning };
  const lock = {
    type: 'set-component-property',
    target: 'locate',
    value: [{ name: 'enable', value: false }],
  };
  const data = configurationOf({
    ...product,
    rules: [...rules, { condition: { rules: [isCleaning] }, action: [lock] }],
  });
  const world = createStandin();
  Object.assign(world.devices.find('robot-1')!.properties!, { [refs.work]: cleaning });
  world.cloud.next('iot.manager.GetAppConfigContent', { code: 10000, data });
  world.cloud.next('iot.control.GetProperties', { asUsual: true, delay: 1000 });
  await world.render('iottemplate', robot);
  await press('Find the robot');

  await wait(1500);
  expect(world.asked('SetService')).toEqual([]);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, wait } from '../../../../../standin/testing';

const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const open = async () => {
  const world = createStandin();
  await world.render('iottemplate', door);
  return world;
};
const held = (world: Standin) => world.devices.find('door-1')!.properties!;

const turn = (wheel: object) =>
  fireEvent(wheel as never, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

test.each([
  ['Opens', 1],
  ['Closes', 0],
])('a new timer does what it says when it says so, until it is deleted: %s', async (action, target) => {
  const world = await open();
  await press('Timers');
  await press('New timer');
  for (const wheel of await screen.findAllByRole('adjustable')) turn(wheel);
  await press('The door');
  fireEvent.press((await screen.findAllByText(action)).at(-1)!);
  await press('Sun');
  await press('Save');
  const time = await screen.findByText('01:01');
  expect(held(world).timers).toContainEqual({ 2301: 2, 2302: '0 1 1 ? * 0', 11900: target });

  fireEvent(time, 'accessibilityAction', { nativeEvent: { actionName: 'Delete' } });
  await waitFor(() => expect(held(world).timers).toHaveLength(2));
  expect(held(world).timers).not.toContainEqual(expect.objectContaining({ 2301: 2 }));
});

test('the first timer of a device, whose id is 0, is changed and not added again', async () => {
  const world = await open();
  await press('Timers');
  await press('07:05');
  await press('Sat');
  await press('Save');

  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(held(world).timers).toMatchObject([{ 2301: 1 }, { 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5,6' }]);
});

test('a timer that was saved although the answer got lost is not called unsaved', async () => {
  const world = await open();
  await press('Timers');
  await press('New timer');
  await press('Sat');
  await screen.findByText('Save');
  world.cloud.next('iot.control.SetService', { asUsual: true });
  world.cloud.next('iot.control.SetService', { lost: true });
  await press('Save');

  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(held(world).timers).toHaveLength(3);
});

test('of two phones that change one timer neither undoes what the other did', async () => {
  const world = await open();
  const changeElsewhere = (timers: object[]) => act(() => world.devices.write('door-1', { timers }));
  await press('Timers');
  await screen.findByText('07:05');
  changeElsewhere([{ 2301: 0, 2302: '0 15 7 ? * 1,2,3,4,5', 11900: 1 }]);
  await press('07:15');
  await press('Sat');
  changeElsewhere([{ 2301: 0, 2302: '0 0 8 ? * 1,2,3,4,5', 11900: 0 }]);
  await press('Save');
  expect(await screen.findByText('Something has changed meanwhile. Please check again.')).toBeVisible();
  expect(held(world).timers).toMatchObject([{ 2302: '0 0 8 ? * 1,2,3,4,5' }]);

  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(held(world).timers).toEqual([{ 2301: 0, 2302: '0 0 8 ? * 1,2,3,4,5,6', 11900: 0 }]);
});

test('a changed timer waits to be saved until its door is back on the network', async () => {
  const world = await open();
  await press('Timers');
  await press('07:05');
  await press('Sat');
  act(() => world.devices.connect('door-1', false));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled());

  act(() => world.devices.connect('door-1', true));
  await wait(3500);
  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(held(world).timers).toMatchObject([{ 2301: 1 }, { 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5,6' }]);
});

test('a timer that another phone has removed is not saved anew', async () => {
  const world = await open();
  await press('Timers');
  await press('07:05');
  await press('Sat');
  act(() => world.devices.write('door-1', { timers: [] }));
  await press('Save');

  expect(await screen.findByText('No timers yet')).toBeVisible();
  expect(held(world).timers).toEqual([]);
});

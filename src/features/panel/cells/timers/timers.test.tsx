/*
 * Drives the timer pages through the rendered panel against a simulated device and cloud, then
 * compares both the screen and the timers the device holds. It covers adding, changing and
 * deleting, the limit, refusals, lost answers, a device off the network and changes by a second
 * phone. Each test opens its own world, and queued cloud answers are used up in the order in which
 * the page asks.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CloudAnswer } from '../../../../../standin/cloud/cloud';
import { createStandin, press, type Standin, takeAction, wait } from '../../../../../standin/testing';

const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const open = async () => {
  const world = createStandin();
  await world.render('iottemplate', door);
  return world;
};
/**
 * Reads the device's properties afresh on each call, so an expectation sees the state after the
 * latest write.
 */
const held = (world: Standin) => world.devices.find('door-1')!.properties!;

test.each([
  ['Opens', 1],
  ['Closes', 0],
])('a new timer does what it says when it says so, until it is deleted: %s', async (action, target) => {
  const world = await open();
  // Without notices, the list has to show the new timer and its removal by asking the device
  // itself.
  world.loseNotices();
  await press('Timers');
  await press('New timer');
  // One step on each wheel takes a new timer from 00:00 to 01:01.
  for (const wheel of await screen.findAllByRole('adjustable')) takeAction(wheel, 'increment');
  await press('The door');
  // The row behind the sheet can show the same word, as Opens does for a new timer, so the last
  // match is taken.
  fireEvent.press((await screen.findAllByText(action)).at(-1)!);
  await press('Sun');
  await press('Save');
  const time = await screen.findByText('01:01');
  // The minute comes before the hour in the schedule, and the final 0 is Sunday. The device
  // already held two timers and gave this one the id 2.
  expect(held(world).timers).toContainEqual({ 2301: 2, 2302: '0 1 1 ? * 0', 11900: target });

  takeAction(time, 'Delete');
  await waitFor(() => expect(held(world).timers).toHaveLength(2));
  expect(held(world).timers).not.toContainEqual(expect.objectContaining({ 2301: 2 }));
  await waitFor(() => expect(screen.queryByText('01:01')).toBeNull());
});

test('a door that keeps no more timers lets them be changed, also the first one, whose id is 0', async () => {
  const world = await open();
  // Four timers and the one with id 0 make five, which is the limit of the edit page.
  const others = [1, 2, 3, 4].map((id) => ({ 2301: id, 2302: `0 0 ${id} ? * 6`, 11900: 0 }));
  world.devices.write('door-1', { timers: [{ 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5', 11900: 1 }, ...others] });
  await press('Timers');
  await press('07:05');
  await press('Sat');
  await press('Save');

  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  // The simulated device puts a changed timer last, hence the order.
  const changed = [...others, { 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5,6', 11900: 1 }];
  expect(held(world).timers).toEqual(changed);

  await press('New timer');
  await press('Save');
  expect(await screen.findByText('The door keeps no more timers')).toBeVisible();
  // The refused sixth timer left the five as they were.
  expect(held(world).timers).toEqual(changed);
});

test('who saves a timer reads why the door does not keep it, and never the opposite of what it did', async () => {
  const world = await open();
  await press('Timers');
  await press('New timer');
  await press('Sat');
  const save = async (answer: CloudAnswer) => {
    // Before it writes, the page asks for the timers that there are.
    world.cloud.next('iot.control.SetService', { asUsual: true });
    // Answers the write. Queued the other way round, it would answer the reading of the timers and
    // the write would go through.
    world.cloud.next('iot.control.SetService', answer);
    await press('Save');
  };
  // The first is a refusal by the device itself, the second a code with words of its own, the
  // third a code without any, which falls back to the general failure, and the fourth never
  // reaches the device. The page stays open after each, so the next round can press Save again.
  for (const [answer, words] of [
    [{ code: 10000, data: { outputData: { 2306: 2 } } }, 'There is a timer at that time already'],
    [{ code: 14600 }, 'Too many questions. Try again in a minute.'],
    [{ code: 13005 }, 'The timer could not be saved'],
    [{ offline: true }, 'Network error.'],
  ] as const) {
    await save(answer);
    expect(await screen.findByText(words)).toBeVisible();
  }
  expect(held(world).timers).toHaveLength(2);

  // The write takes effect but its answer is lost. The page reads the timers, finds the one it
  // wanted and reports success.
  await save({ lost: true });
  expect(await screen.findByText('Saved')).toBeVisible();

  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(held(world).timers).toHaveLength(3);
});

test('of two phones that change one timer neither undoes what the other did', async () => {
  const world = await open();
  const changeElsewhere = (timers: object[]) => act(() => world.devices.write('door-1', { timers }));
  await press('Timers');
  await screen.findByText('07:05');
  // Changed while only the list is open, so the edit page starts from 07:15.
  changeElsewhere([{ 2301: 0, 2302: '0 15 7 ? * 1,2,3,4,5', 11900: 1 }]);
  await press('07:15');
  await press('Sat');
  // Changed again under the open edit page: the first save is refused, and the device keeps 08:00.
  changeElsewhere([{ 2301: 0, 2302: '0 0 8 ? * 1,2,3,4,5', 11900: 0 }]);
  await press('Save');
  expect(await screen.findByText('Something has changed meanwhile. Please check again.')).toBeVisible();
  expect(held(world).timers).toMatchObject([{ 2302: '0 0 8 ? * 1,2,3,4,5' }]);

  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  // The second save joins both: time and action from the other phone, Saturday from this one.
  expect(held(world).timers).toEqual([{ 2301: 0, 2302: '0 0 8 ? * 1,2,3,4,5,6', 11900: 0 }]);

  const eight = await screen.findByText('08:00');
  // The list goes on showing 08:00 although the device holds 09:00, so Delete meets a timer that
  // differs. It is kept, and the list is read again.
  world.loseNotices();
  changeElsewhere([{ 2301: 0, 2302: '0 0 9 ? * 1', 11900: 1 }]);
  takeAction(eight, 'Delete');
  expect(await screen.findByText('09:00')).toBeVisible();
  expect(held(world).timers).toHaveLength(1);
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
  // The edit made before the door went offline is still there to be saved afterwards.
  expect(held(world).timers).toMatchObject([{ 2301: 1 }, { 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5,6' }]);
});

test('there are no timers once another phone has removed the last one, not where the door does not tell of them', async () => {
  const world = await open();
  // An unsuccessful answer to the reading must offer a reload, not claim an empty list.
  world.cloud.next('iot.control.SetService', { code: 10000, data: { outputData: { 2402: 0 } } });
  await press('Timers');
  await press('Tap to reload');
  await press('07:05');
  await press('Sat');
  // The timer being edited is gone by the time of saving, so nothing is written and the page goes
  // back to the list.
  act(() => world.devices.write('door-1', { timers: [] }));
  await press('Save');

  expect(await screen.findByText('No timers yet')).toBeVisible();
  expect(held(world).timers).toEqual([]);
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, takeAction } from '../../../../../standin/testing';

const everyDay = [1, 2, 3, 4, 5, 6, 7];
const nineOClock = { startTime: 32_400, endTime: 36_000, active: true };
const tenOClock = { startTime: 36_000, endTime: 39_600, active: true };
const quiet = { startTime: 79_200, endTime: 21_600, unlock: true };

async function open(...entries: object[]) {
  const world = createStandin();
  const device = world.devices.find('robot-1')!;
  device.properties = { ...device.properties, timetable: { version: 2, value: entries } };
  await world.render('iottemplate', { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' });
  await press('Quiet hours');
  return { world, held: () => device.properties?.timetable };
}

test.each([
  ['as a text', JSON.stringify({ value: [nineOClock, quiet] }), true],
  ['with texts in it', { value: [{ ...quiet, active: 'false', startTime: '79200', unlock: 'true' }] }, true],
  ['with nothing in it', { value: null }, false],
])('a timetable that is told %s is understood', async (_, timetable, isQuiet) => {
  const { world } = await open();
  world.devices.find('robot-1')!.properties!.timetable = timetable;
  await press('Back');
  await press('Quiet hours');
  await waitFor(() => expect(screen.getByRole('switch', { checked: isQuiet })).toBeVisible());
  expect(screen.queryByText('22:00') !== null).toBe(isQuiet);
});

test('what others have changed of the timetable stays when the quiet hours are saved', async () => {
  const { world, held } = await open(nineOClock, quiet);
  expect(await screen.findByText('Next day')).toBeVisible();
  world.loseNotices();
  const laterQuiet = { ...quiet, endTime: 25_200 };
  world.devices.find('robot-1')!.properties!.timetable = { version: 3, value: [tenOClock, laterQuiet] };
  const setLater = async (time: string) => {
    await press(time);
    const [hour] = await screen.findAllByRole('adjustable');
    takeAction(hour, 'increment');
    await press('Set');
  };
  await setLater('From');
  await press('Save');

  await screen.findByText('Saved');
  expect(screen.getByText('23:00')).toBeVisible();
  expect(held()).toMatchObject({ version: 3, value: [tenOClock, { ...laterQuiet, startTime: 82_800 }] });

  await setLater('Until');
  fireEvent.press(screen.getByRole('switch'));
  const off = { startTime: 82_800, endTime: 28_800, unlock: false };
  await waitFor(() => expect(held()).toMatchObject({ value: [tenOClock, off] }));
});

test('a robot without quiet hours gets some when they are switched on', async () => {
  const { held } = await open(nineOClock);
  const control = await screen.findByRole('switch');
  expect(control).not.toBeChecked();
  fireEvent.press(control);

  expect(await screen.findByText('23:00')).toBeVisible();
  const usual = { startTime: 82_800, endTime: 25_200, unlock: true, active: false, period: everyDay };
  expect(held()).toEqual({ version: 2, value: [nineOClock, usual] });
});

test('a robot that tells no timetable is shown with the usual hours, and is not given one', async () => {
  const { world, held } = await open();
  world.devices.find('robot-1')!.properties!.timetable = undefined;
  await press('Back');
  await press('Quiet hours');
  fireEvent.press(await screen.findByRole('switch'));

  expect(await screen.findByText('That did not work. Please try again.')).toBeVisible();
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(held()).toBeUndefined();
});

test('hours that could not be read afresh are not written', async () => {
  const { world, held } = await open(nineOClock, quiet);
  await screen.findByText('22:00');
  world.cloud.next('iot.control.SetService', { code: 13005, desc: 'The robot is busy.' });
  fireEvent.press(screen.getByRole('switch'));

  expect(await screen.findByText('The robot is busy.')).toBeVisible();
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  expect(held()).toEqual({ version: 2, value: [nineOClock, quiet] });
});

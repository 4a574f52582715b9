import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../../standin/testing';

const reading = 'vas.inspection.GetDeviceDetectionItem';
/**
 * Matches the start only, so the rest of the question may change.
 */
const unsaved = /^Your settings have not yet taken effect/;

async function openChecks(deviceId: string) {
  const world = createStandin();
  await world.render('QuvoProtectSetting', { deviceId, channelId: '0' });
  await press('Dovadu Vovivo Vured Option');
  return world;
}

/**
 * Left out, `checked` matches either state; given, the search waits until the switch has it.
 */
const switchOf = (name: string, checked?: boolean) => screen.findByRole('switch', { name, checked });
const statusOf = (world: ReturnType<typeof createStandin>, deviceId: string, type: string) =>
  world.cloud.state.protection[deviceId].items.picture.find((item) => item.type === type)?.status;

// Stripes is changed and saved, and Flickering is pressed while that save is still under way.
test('a change is asked about before it is lost, and none is made while a save runs', async () => {
  const world = await openChecks('cam-1');
  fireEvent.press(await switchOf('Stripes'));
  pressBack();
  expect(await screen.findByText(unsaved)).toBeVisible();
  await press('Continue');
  // The reply is the usual one but comes a second late, which leaves time for the next press to
  // fall within the save.
  world.cloud.next('vas.inspection.SetDeviceDetectionItem', { asUsual: true, delay: 1000 });
  await press('OK');
  fireEvent.press(await switchOf('Flickering'));
  await screen.findByText('Operation successful');

  // The press during the save had no effect: the switch is still on, and OK has nothing to save.
  expect(await switchOf('Flickering')).toBeChecked();
  expect(statusOf(world, 'cam-1', 'fringeInterference')).toBe('off');
  expect(screen.getByText('OK')).toBeDisabled();

  const { picture } = world.cloud.state.protection['cam-1'].items;
  // Turns the check back on in the cloud alone, as another phone would. After the return to the
  // app the switch must follow, and this must not count as a change of the user's own.
  picture.find(({ type }) => type === 'fringeInterference')!.status = 'on';
  world.comeBack();
  await switchOf('Stripes', true);
  expect(screen.getByText('OK')).toBeDisabled();
});

test('a change that is taken back needs no saving', async () => {
  await openChecks('cam-1');
  fireEvent.press(await switchOf('Stripes'));
  // Waits for the first press to show before the second takes it back; otherwise the disabled OK
  // at the end could be that of the untouched page.
  await switchOf('Stripes', false);
  await wait(500);
  fireEvent.press(await switchOf('Stripes'));

  await waitFor(() => expect(screen.getByText('OK')).toBeDisabled());
});

test('a check that another phone has changed meanwhile keeps that', async () => {
  const world = await openChecks('cam-1');
  fireEvent.press(await switchOf('Stripes'));
  const { picture } = world.cloud.state.protection['cam-1'].items;
  // This happens after the page has read the checks, so the page still holds clarity as it was. A
  // save that sent everything as shown would undo it.
  picture.find(({ type }) => type === 'clarity')!.status = 'off';
  await press('OK');

  await waitFor(() => expect(statusOf(world, 'cam-1', 'fringeInterference')).toBe('off'));
  expect(statusOf(world, 'cam-1', 'clarity')).toBe('off');
});

// The page is opened for cam-2, and cam-1 is looked at to prove that the save reached other
// cameras.
test('checks can be chosen for all cameras at once, and stand as chosen, though they cannot be read again', async () => {
  const world = await openChecks('cam-2');
  fireEvent.press(await switchOf('Stripes'));
  fireEvent.press((await screen.findAllByText('Medium'))[0]);
  await press('High');
  await press('OK');
  await press('All Device');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('All Device');
  // Of the next two readings, the first is answered as usual and the second fails.
  world.cloud.next(reading, { asUsual: true });
  world.cloud.next(reading, { code: 10500 });
  // The page and the dialog both have an OK; the dialog's comes last.
  fireEvent.press((await screen.findAllByText('OK')).at(-1)!);

  await waitFor(() => expect(statusOf(world, 'cam-1', 'fringeInterference')).toBe('off'));
  // A request for all cameras names none.
  expect(world.asked('UnifyDevDetectionItem')[0]).not.toHaveProperty('deviceId');
  // Gives the failed reading time to do harm before the screen is checked: the dialog must be gone
  // and both choices must still stand.
  await wait(1000);
  expect(screen.queryByText('All Device')).toBeNull();
  expect(await switchOf('Stripes')).not.toBeChecked();
  expect(screen.getByText('High')).toBeVisible();
});

/*
 * Runs the camera's cells and pages against a simulated host, cloud and camera. Each test opens
 * the settings page, with the camera prepared or failures queued beforehand where needed, and acts
 * through the texts on the screen. It then checks what is shown and, where something is written,
 * what the camera holds. Some changes are made with a notice to the app and some behind its back,
 * and several tests turn on that difference.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, takeAction, wait } from '../../../../../standin/testing';

const camera = { cid: 'pan-tilt-camera', deviceId: 'pan-1', productId: 'pan-tilt-camera' };
/**
 * This is the camera's own record and not a copy. Writing to it changes the camera without telling
 * the app, unlike devices.write.
 */
const held = (world: Standin) => world.devices.find('pan-1')!.properties!;
/**
 * The preparation runs before the first render, so that it already affects the first reads.
 */
const open = async (prepare: (world: Standin) => void = () => undefined) => {
  const world = createStandin();
  prepare(world);
  await world.render('iottemplate-setting', camera);
  return world;
};

test('a camera that is told to look around keeps its times, also those that another phone has just set', async () => {
  const world = await open();
  await screen.findByText('30 s');
  // From here on the app hears of no change. It can keep the new periods only by reading them
  // before it writes, not by sending back those it knew.
  world.loseNotices();
  const periods = [{ 21453: '20:00', 21454: '22:00', 21455: '6' }];
  held(world)[21403] = periods;
  await press('Visit favourite points');
  await waitFor(() => expect(held(world)[21402]).toBe('1'));
  // The time at each point can be chosen only once this way is the ticked one, so the test has to
  // wait for it.
  await waitFor(() => expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/favourite/));

  await press('At each point');
  await press('45 s');
  await press('Confirm');
  expect(await screen.findByText('45 s')).toBeVisible();
  await press('Look all around');
  await waitFor(() => expect(held(world)[21402]).toBe('0'));
  // The new stay has reached all four points, and the periods are still those of the other phone.
  expect(held(world)).toMatchObject({
    21403: periods,
    21501: [1, 2, 3, 4].map((point) => ({ 21551: point, 21552: 45 })),
  });
});

test('a camera that holds no time for its favourite points can be given one', async () => {
  const world = await open(({ devices }) =>
    devices.write('pan-1', { 21402: '1', 21501: [{ 21551: 1 }, { 21551: 2 }] }),
  );
  // Neither of the two points holds a time, so the row shows that it is empty but can still be
  // pressed.
  await screen.findByText('--');
  await press('At each point');
  await press('15 s');
  await press('Confirm');

  expect(await screen.findByText('15 s')).toBeVisible();
  expect(held(world)[21501]).toEqual([1, 2].map((point) => ({ 21551: point, 21552: 15 })));
});

test('a camera with one favourite point has nowhere to go from there, and one with none looks all around', async () => {
  // The camera says that it visits points but holds none, so the other way has to be ticked.
  const world = await open(({ devices }) => devices.write('pan-1', { 21402: '1', 21501: undefined }));
  await waitFor(() => expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/all around/));

  // One point is still too few: the press brings only the hint, and 21402 keeps its '0'.
  act(() => world.devices.write('pan-1', { 21402: '0', 21501: [{ 21551: 1, 21552: 30 }] }));
  await press('Visit favourite points');
  expect(await screen.findByText('Save two favourite points first')).toBeVisible();
  expect(held(world)[21402]).toBe('0');
});

test("the preview picture is the host's to change, also while the camera is away", async () => {
  // The camera is cut off before the page opens. The press must reach the host's page all the
  // same, with type 1.
  const world = await open(({ devices }) => devices.connect('pan-1', false));
  await press('Preview picture');
  await waitFor(() => expect(world.pages).toMatchObject([{ facts: { type: '1' } }]));
});

test('what could not be read is neither changed nor formatted, and can be asked for again', async () => {
  const world = await open(({ cloud }) => {
    // Enough failures for the first reads, with none left over for the second try below.
    for (let call = 0; call < 3; call++) cloud.next('v1/iot.control.SetService', { offline: true });
    for (let call = 0; call < 2; call++) cloud.next('v1/iot.control.GetProperties', { offline: true });
  });
  await waitFor(() => expect(screen.getAllByText('--').length).toBeGreaterThan(5));
  for (const text of ['Look all around', 'Visit favourite points', 'Times', 'Memory card']) {
    fireEvent.press(screen.getByText(text));
  }
  // That nothing happens cannot be waited for, so this gives a press that wrongly got through the
  // time to show itself.
  await wait(300);
  expect(screen.queryByText('Format')).toBeNull();
  expect(world.pages).toEqual([]);

  // Each unread value has its own way to try again, so all of them are pressed.
  for (const unread of screen.getAllByLabelText('Tap to try again')) fireEvent.press(unread);
  expect(await screen.findByText('30 s')).toBeVisible();
  expect(await screen.findByText('11.50G/29.12G')).toBeVisible();
  expect(held(world)[21402]).toBe('0');
});

// The columns are how the formatting ends, the flaw given to the camera, the words told to the
// user and what the card shows afterwards. The refused case needs no flaw, as its failure is
// queued in the cloud.
test.each([
  ['refused', undefined, 'Not now.', '11.50G/29.12G'],
  ['done', undefined, 'The card is empty', '0.00G/29.12G'],
  ['spoilt', 'spoilsCards', 'The card could not be formatted', 'Unreadable'],
] as const)('a card whose formatting is %s', async (end, flaw, words, card) => {
  const world = await open(({ devices }) => Object.assign(devices.find('pan-1')!, { flaw }));
  await press('Memory card');
  await press('Format');
  await screen.findByText('All recordings on the card will be deleted.');
  // Queued only when the dialog is open, so that no earlier call of the same service uses it up.
  if (end === 'refused') world.cloud.next('v1/iot.control.SetService', { code: 13005, desc: 'Not now.' });
  // Two buttons now read Format, one on the page and one in the dialog. The dialog's comes last.
  fireEvent.press(screen.getAllByText('Format').at(-1)!);

  expect(await screen.findByText(words)).toBeVisible();
  // The settings page beneath shows the card too, so the last match is taken for the page on top.
  expect((await screen.findAllByText(card)).at(-1)).toBeVisible();
  expect(screen.queryByText('Formatting…')).toBeNull();
});

test('who opens a card that the camera cannot read is told so, and can format it', async () => {
  await open(({ devices }) => devices.write('pan-1', { 14600: { 14601: 0, 14602: 0, 14603: '1' } }));
  await press('Memory card');
  expect(await screen.findByText(/^The camera cannot read this card/)).toBeVisible();
  // Cancelling leaves the user on the card's page, where the button still works.
  await press('Cancel');
  await press('Format');
  fireEvent.press((await screen.findAllByText('Format')).at(-1)!);

  expect((await screen.findAllByText('0.00G/29.12G')).at(-1)).toBeVisible();
});

// The columns after the name are the time in milliseconds, the used room written to the card and
// the figures expected at the end. Without a used room the card stays as it was, and only time can
// end the formatting.
test.each([
  ['once more is free on the card', 20_000, 0, '0.00G/29.12G'],
  ['after five minutes where that was empty before', 300_000, undefined, '11.50G/29.12G'],
])('a formatting whose end nobody tells is over %s', async (_, end, used, room) => {
  const world = await open(({ devices }) => Object.assign(devices.find('pan-1')!, { flaw: 'neverEnds' }));
  await press('Memory card');
  await press('Format');
  fireEvent.press((await screen.findAllByText('Format')).at(-1)!);
  await screen.findByText('Formatting…');
  // The page is left and opened again 15 seconds before the given time. For five minutes that is
  // after 285 seconds, and the 25 seconds waited below lead to 310, just past the limit.
  await wait(end - 15_000);
  world.comeBack();
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  await press('Exit');
  await press('Memory card');
  expect(await screen.findByText('Formatting…')).toBeVisible();

  // Changes the card without a notice, so the app has to find the free room by reading.
  if (used !== undefined) Object.assign(held(world)[14600] as object, { 14602: used });
  await wait(25_000);
  expect(screen.getByRole('button', { name: 'Format' })).toBeEnabled();
  expect(screen.getAllByText(room).at(-1)).toBeVisible();
  // No end was reported, so neither the words for success nor those for failure may appear.
  expect(screen.queryByText(/^The card/)).toBeNull();
});

test('who asks again for the card of a camera that came back unheard sees it at once', async () => {
  const world = await open();
  await press('Memory card');
  await screen.findByText('Format');
  act(() => world.devices.connect('pan-1', false));
  await screen.findByText('Tap to reload');
  // Sets the status directly, so the app does not hear that the camera is back and only the reload
  // can find out.
  Object.assign(world.devices.find('pan-1')!, { status: 'online' });
  await press('Tap to reload');

  expect((await screen.findAllByText('11.50G/29.12G')).at(-1)).toBeVisible();
});

test('a phone that slept while a card was formatted finds it empty', async () => {
  const world = await open();
  await press('Memory card');
  await press('Format');
  fireEvent.press((await screen.findAllByText('Format')).at(-1)!);
  await screen.findByText('Formatting…');
  world.devices.reset();
  // The card is emptied unheard, and the app then spends an hour in the background. On its return
  // it has to read the card again.
  Object.assign(held(world)[14600] as object, { 14602: 0 });
  world.switchApps(3_600_000);

  expect((await screen.findAllByText('0.00G/29.12G')).at(-1)).toBeVisible();
  expect(screen.queryByText('Formatting…')).toBeNull();
});

test('a camera that left the network while it formatted its card says on its return how the card is', async () => {
  const world = await open();
  await press('Memory card');
  await press('Format');
  fireEvent.press((await screen.findAllByText('Format')).at(-1)!);
  await screen.findByText('Formatting…');
  world.devices.reset();
  act(() => world.devices.connect('pan-1', false));
  await wait(3500);
  // Done while the camera is away, so that only a read after its return can show the empty card.
  Object.assign(held(world)[14600] as object, { 14602: 0 });
  act(() => world.devices.connect('pan-1', true));
  await wait(3500);

  expect((await screen.findAllByText('0.00G/29.12G')).at(-1)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Format' })).toBeEnabled();
});

test('a noise level is saved once the camera has taken it, and then shown elsewhere too', async () => {
  const world = await open();
  await press('Alarm at noise from');
  await screen.findByRole('adjustable');
  const raise = () => takeAction(screen.getByRole('adjustable'), 'increment');
  // Goes from 70 to 80. Each save that fails puts the slider back to 70, the level with the words
  // about the vacuum cleaner, so the third raise leads to 80 again and not to 100.
  raise();
  world.cloud.next('v1/iot.control.SetProperties', { code: 13005, desc: 'Not now.' });
  await press('Save');
  expect(await screen.findByText('Not now.')).toBeVisible();
  expect(screen.getByText('as loud as a vacuum cleaner')).toBeVisible();
  raise();
  world.cloud.next('v1/iot.control.SetProperties', { offline: true });
  await press('Save');
  expect(await screen.findByText('Network error.')).toBeVisible();
  // Makes sure that the old level stays and was not just caught in passing.
  await wait(1000);
  expect(screen.getByText('as loud as a vacuum cleaner')).toBeVisible();
  raise();

  await press('Save');
  await waitFor(() => expect(screen.getByText('80 dB')).toBeVisible());
  expect(held(world)[12800]).toBe(80);

  await press('Alarm at noise from');
  await screen.findByRole('adjustable');
  raise();
  // Here only the answer is lost. The page has to end as after a normal save, with 90 dB shown in
  // the cell.
  world.cloud.next('v1/iot.control.SetProperties', { lost: true });
  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  expect(screen.getByText('90 dB')).toBeVisible();
});

test('the host shows the recordings of the camera, and lets its user choose another picture', async () => {
  const world = await open();
  await press('Preview picture');
  await waitFor(() => expect(world.pages.at(-1)?.facts.type).toBe('1'));
  // Answers the first of the host's pages with a picture of the user's own, so the next press has
  // to open it with type 2.
  act(() => world.pages[0].answers['A picture of my own']());
  await press('Preview picture');
  await waitFor(() => expect(world.pages.at(-1)?.facts.type).toBe('2'));

  await world.render('iottemplate', camera);
  await press('Recordings');
  // The query type is the one that FunctionsCell adds for the route of the recordings.
  await waitFor(() => expect(world.pages.at(-1)?.facts).toEqual({ deviceId: 'pan-1', queryType: '0' }));
});

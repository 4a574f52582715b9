import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Standin } from '../../../../standin/testing';

const save = 'vas.inspection.SetDevInspectTime';

async function openTimes() {
  const world = createStandin();
  await world.render('QuvoInspectionHome', { deviceId: 'cam-1', channelId: '0' });
  await press('Dovadu Vovivo Vured Daily Schedule');
  return world;
}

/**
 * Rounds are counted from 1 here, as on the screen, while the cloud's list starts at 0. With
 * checked given, the search waits until the switch has that state.
 */
const switchOf = (round: number, checked?: boolean) =>
  screen.findByRole('switch', { name: `Round ${round}`, checked });
const heldBy = ({ cloud }: Standin) =>
  cloud.state.protection['cam-1'].rounds.map((round) => round.switchStatus);

test('a round that is switched off stays off, and the user reads when that counts', async () => {
  const world = await openTimes();
  fireEvent.press(await switchOf(2));

  expect(await screen.findByText('Round 2: Closed')).toBeVisible();
  expect(await switchOf(2)).not.toBeChecked();
  expect(heldBy(world)).toEqual(['on', 'off', 'on']);
});

test('a round that is switched off keeps the time that another phone has just given it', async () => {
  const world = await openTimes();
  const round = await switchOf(2);
  const [, second] = world.cloud.state.protection['cam-1'].rounds;
  // Changed behind the page, which still holds the old time. A write made from the page's own copy
  // would put that back in place of 32400.
  second.timeTimp = 9 * 3600;
  fireEvent.press(round);

  await screen.findByText('Round 2: Closed');
  expect(second).toMatchObject({ switchStatus: 'off', timeTimp: 9 * 3600 });
});

test('who moves a round that another phone has just switched off reads that it is off', async () => {
  const world = await openTimes();
  const time = await screen.findByText('daily 13:00');
  // The page still shows the round as on, so only a fresh read can tell that it is off.
  world.cloud.state.protection['cam-1'].rounds[1].switchStatus = 'off';
  fireEvent.press(time);
  await press('OK');

  expect(await screen.findByText('Round 2: Closed')).toBeVisible();
});

// Three ways to fail: an error code, a success code whose data says 'fail', and no network.
test.each([{ code: 10500 }, { code: 10000, data: { result: 'fail' } }, { offline: true } as const])(
  'a round whose change ends with %j stands as before',
  async (answer) => {
    const world = await openTimes();
    const round = await switchOf(2);
    world.cloud.next(save, answer);
    fireEvent.press(round);

    // Exactly one message may appear, the switch must return to on, and the write must not be
    // repeated by itself.
    await waitFor(() => expect(screen.getAllByRole('alert')).toHaveLength(1));
    await switchOf(2, true);
    expect(world.asked(save)).toHaveLength(1);
  },
);

test('the last round ends only after a yes', async () => {
  const world = await openTimes();
  // The first write takes a second longer, so round 3 is pressed while round 2 is still being
  // saved. Both changes must hold.
  world.cloud.next(save, { asUsual: true, delay: 1000 });
  fireEvent.press(await switchOf(2));
  fireEvent.press(await switchOf(3));
  await switchOf(3, false);

  fireEvent.press(await switchOf(1));
  await screen.findByText(/^After turning off all schedules/);
  // Going back answers the question with no, so round 1 stays on in the page and in the cloud.
  pressBack();
  await switchOf(1, true);
  expect(heldBy(world)).toEqual(['on', 'off', 'off']);
});

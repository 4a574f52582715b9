import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../standin/testing';
import { remainingTime } from './remainingTime';

// Units are cut off and not rounded: 19 min 59 s reads as 19min. At 59,999 ms there are 59 whole
// seconds, which do not fill a minute, so the text stays in seconds.
test.each([
  [19 * 60_000 + 59_000, '19min'],
  [60_000, '1min'],
  [59_999, '59s'],
  [0, '0s'],
])('%s ms are left as %s', (left, text) => {
  // remainingTime gets its words from t without any screen being rendered, so the share module is
  // loaded first.
  createStandin().load('share');
  expect(remainingTime(left)).toBe(text);
});

test('a visitor is let in once, though answers get lost, and for twenty minutes', async () => {
  const world = createStandin();
  world.cloud.state.shares.visits = [];
  await world.render('TemporaryShare');
  expect(await screen.findByText('No shared users yet')).toBeVisible();

  fireEvent.press(screen.getByLabelText('Temporary Sharing'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await press('Next');
  await press('Front door');
  await press('Alarm hub');
  // The first try does not reach the cloud. The second is carried out and just its answer is lost,
  // so the screen has to find out by itself that the visitor was invited.
  world.cloud.next('share.device.TempAuthDeviceAdd', { offline: true });
  world.cloud.next('share.device.TempAuthDeviceAdd', { lost: true });
  for (const told of ['Network error. Please try again later.', 'invited']) {
    await press('Done');
    await press('Confirm');
    expect(await screen.findByText(told)).toBeVisible();
  }
  expect(await screen.findByText('Waiting')).toBeVisible();
  // toMatchObject also compares the length of an array, so a second invitation left by the
  // repeated try would fail here.
  expect(world.cloud.state.shares.visits).toMatchObject([{ userId: '700203', devices: ['cam-1', 'hub-1'] }]);

  // Over two minutes pass before the text is read. 18min stands for 18:00 to 18:59 left, so the
  // twenty minutes began with the acceptance and not with the invitation.
  await wait(2 * 60_000);
  await press('Grandma');
  await wait(1000);
  fireEvent.press(screen.getByTestId('goBackButton'));
  await wait(1000);
  expect(await screen.findByText('Remaining time: 18min')).toBeVisible();
  // At most 18:59 were left, so 19 more minutes take the visit past its end, and the list has to
  // empty without a press.
  await wait(19 * 60_000);
  expect(await screen.findByText('No shared users yet')).toBeVisible();
});

test('a visitor gets no lock, also from somebody who selects all', async () => {
  const world = createStandin();
  world.cloud.state.shares.visits = [];
  await world.render('TemporaryShare');
  fireEvent.press(await screen.findByLabelText('Temporary Sharing'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await press('Next');
  // Waits until the devices are listed, so that Select all has something to choose.
  await screen.findByText('Front door');
  await press('Select all');
  await press('Done');
  await press('Confirm');

  await screen.findByText('Waiting');
  const [{ devices }] = world.cloud.state.shares.visits;
  const catalogs = devices.map((id) => world.devices.find(id)?.catalog);
  // Shows that something was shared at all; without it, an empty choice would pass the check for
  // locks.
  expect(catalogs).toContain('IPC');
  expect(catalogs).not.toContain('LOCK');
});

test('a chosen device that leaves the account is not shared, and nothing is shared without one', async () => {
  const world = createStandin();
  await world.render('TemporaryShare');
  fireEvent.press(await screen.findByLabelText('Temporary Sharing'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'anna@standin.test');
  await press('Next');
  await press('Front door');
  // Done is open first, so that its closing below can be put down to the device that left.
  expect(screen.getByText('Done')).toBeEnabled();
  // cam-1 is the Front door, the one device chosen, so nothing is left to share once it is gone.
  world.cloud.state.devices = world.cloud.state.devices.filter(({ deviceId }) => deviceId !== 'cam-1');
  world.comeBack();

  await waitFor(() => expect(screen.getByText('Done')).toBeDisabled());
});

/** The question has a button of the same name as the one that asks it. */
async function confirm(action: string) {
  // Back belongs to the question, so it is waited for first. Without that, the last match below
  // could still be the button on the page, and the question would be asked again instead of
  // answered.
  await screen.findByText('Back');
  fireEvent.press(screen.getAllByText(action).at(-1)!);
}

// The second value is when the visitor accepted, counted from now: a minute ago leaves 19 of the
// 20 minutes, while a minute ahead means that the invitation is still unanswered. The texts differ
// between the two.
test.each([
  [
    'running',
    -60_000,
    'Cancel Sharing',
    'Failed to cancel the temporary sharing',
    'Temporary sharing is canceled',
  ],
  ['still open', 60_000, 'Disinvite', 'Failed to disinvite', 'Disinvited'],
])(
  'a share that is %s can be ended, and is not told as ended before',
  async (_, acceptedIn, action, failed, told) => {
    const world = createStandin();
    world.cloud.state.shares.visits[0].acceptedAt = Date.now() + acceptedIn;
    await world.render('TemporaryShare');
    await press('Grandma');
    // Refuses the first try only. The visit must then still be there to be ended by the second,
    // which gets the ordinary answer.
    world.cloud.next('share.device.CancelUserDeviceTempAuth', { code: 14999 });
    await press(action);
    await confirm(action);
    expect(await screen.findByText(failed)).toBeVisible();

    await press(action);
    await confirm(action);

    expect(await screen.findByText(told)).toBeVisible();
    expect(await screen.findByText('No shared users yet')).toBeVisible();
  },
);

test('a visit that is over but still listed is not asked about every second, and its visitor has a name', async () => {
  const world = createStandin();
  const { userId } = world.cloud.state.shares.visits[0];
  // Has no nickname, so its row has to fall back on the account, and no time left although the
  // cloud still lists it.
  const over = {
    inviteId: 'over',
    userId,
    account: 'ben@standin.test',
    status: 'shared',
    remainingTime: '0',
  };
  for (let call = 0; call < 9; call++) {
    world.cloud.next('share.device.TempAuthUserListGet', { code: 10000, data: { userList: [over] } });
  }
  await world.render('TemporaryShare');
  expect(await screen.findByText('ben@standin.test')).toBeVisible();
  await wait(8000);

  // A row whose time is up has the list loaded again, and here the same finished visit comes back.
  // Asking once a second would make about eight requests in this time.
  expect(world.asked('TempAuthUserListGet').length).toBeLessThan(4);
});

test('without a network a running share still looks like one, and its devices can be asked for again', async () => {
  const world = createStandin();
  await world.render('TemporaryShare');
  await screen.findByText('Grandma');
  // Set after the list has loaded, so it hits the next call of whatever path, the one for the
  // visitor's devices. The share itself comes along from the list, which is why Cancel Sharing can
  // be shown all the same.
  world.cloud.next('*', { offline: true });
  await press('Grandma');

  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
  expect(screen.getByText('Cancel Sharing')).toBeVisible();
  await press('Tap to reload');
  expect(await screen.findByText('Front door')).toBeVisible();
});

test('a list that did not load can be loaded again', async () => {
  const world = createStandin();
  world.cloud.next('*', { offline: true });
  await world.render('TemporaryShare');
  await press('Refresh');

  expect(await screen.findByText('Grandma')).toBeVisible();
});

test('an access that has run out while the owner looks on is gone, and ending it is no failure', async () => {
  const world = createStandin();
  // Accepted 19 minutes ago, so one minute is left and the page still offers to cancel.
  world.cloud.state.shares.visits[0].acceptedAt = Date.now() - 19 * 60_000;
  await world.render('TemporaryShare');
  await press('Grandma');
  await press('Cancel Sharing');
  // The visit disappears between the question and its confirmation. Cancelling then finds nothing
  // to end, which has to read as success because the access is gone either way.
  world.cloud.state.shares.visits = [];
  await confirm('Cancel Sharing');
  expect(await screen.findByText('Temporary sharing is canceled')).toBeVisible();

  expect(await screen.findByText('No shared users yet')).toBeVisible();
});

// The second case opens the visitor's page before the end, so the last check also proves that the
// page gives way to the list.
test.each([
  ['in the list', () => {}],
  ['on its own page', () => press('Grandma')],
])('a visit ends %s when it ends', async (_, open) => {
  const world = createStandin();
  // 18.5 of 20 minutes are used and 90 seconds are left, which reads 1min. After 60 seconds about
  // 30 are left, hence the two digits, and another 31 pass zero.
  world.cloud.state.shares.visits[0].acceptedAt = Date.now() - 18.5 * 60_000;
  await world.render('TemporaryShare');
  await screen.findByText('Remaining time: 1min');
  await wait(60_000);
  await screen.findByText(/Remaining time: \d\ds/);
  await open();
  await wait(31_000);

  expect(await screen.findByText('No shared users yet')).toBeVisible();
});

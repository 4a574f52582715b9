/*
 * Opens a share invitation from its message and checks what can be answered, what the user is told
 * and what the screen shows afterwards. The simulated cloud knows several invitations by their
 * message ids, each with its own ending. Other tests queue a special answer before the screen is
 * rendered, because the message and the state of the invitation are read on opening.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';

async function open(msgId: string) {
  const world = createStandin();
  await world.render('DeviceShareApplyDeal', { msgId });
  return world;
}

// The last column says what is left on the screen. A text must be visible, while a number means
// that the Accept button has gone. When no more users fit, Accept itself remains, as the user may
// try again.
test.each([
  ['share-invitation', 'Accept', 'Accepted', 1],
  ['share-invitation', 'Decline', 'Declined', 1],
  // The invitation says how it ended once the cloud has been asked again.
  ['share-late', 'Accept', 'Invitation expired', 'Invalid'],
  ['share-own', 'Accept', 'This device is already in your account', 'Invalid'],
  ['share-nobody', 'Accept', 'This user does not exist', 'Invalid'],
  ['share-full', 'Accept', 'No more users can be shared with', 'Accept'],
])('who answers %s with %s reads "%s"', async (msgId, answer, told, remains) => {
  await open(msgId);
  await press(answer);

  // The same words can stand in the toast and in the outcome at once, so more than one match is
  // fine.
  expect((await screen.findAllByText(told)).length).toBeGreaterThan(0);
  if (typeof remains === 'string') expect(await screen.findByText(remains)).toBeVisible();
  else await waitFor(() => expect(screen.queryByText('Accept')).toBeNull());
});

test.each([
  ['1', 'Accepted'],
  ['2', 'Declined'],
  ['3', 'Invalid'],
])('an invitation whose state is %s reads "%s" later', async (status, outcome) => {
  const world = createStandin();
  world.cloud.next('share.device.SharedDeviceInvitationDetailGet', { code: 10000, data: { status } });
  await world.render('DeviceShareApplyDeal', { msgId: 'share-invitation' });

  expect(await screen.findByText(outcome)).toBeVisible();
});

test('a message that the cloud no longer keeps leaves nothing to answer', async () => {
  const world = createStandin();
  // The request succeeds but carries no message, which has to read as "No data" and not as an
  // error.
  world.cloud.next('v1/cloud.message.GetUserPushMessageDetail', { code: 10000, data: null });
  await world.render('DeviceShareApplyDeal', { msgId: 'share-invitation' });

  expect(await screen.findByText('No data')).toBeVisible();
});

test('an invitation can be answered while its state is known, and only then', async () => {
  const world = createStandin();
  // Each call spoils just one request for the state, so the attempt after it gets the usual
  // answer.
  const loseState = () =>
    world.cloud.next('v1/share.device.SharedDeviceInvitationDetailGet', { offline: true });
  loseState();
  // The second attempt is answered with success but without a state. That has to count as a
  // failure too, with words of its own, and Accept appears only at the third attempt.
  world.cloud.next('v1/share.device.SharedDeviceInvitationDetailGet', { code: 10000 });
  await world.render('DeviceShareApplyDeal', { msgId: 'share-invitation' });
  await press('Network error. Please try again later.');
  await press('That did not work. Please try again.');
  await screen.findByText('Accept');
  // The answer itself gets through, and only the reading of the state after it fails. Accept must
  // then disappear, since the invitation may be settled, while the message stays readable.
  loseState();
  await press('Accept');
  await screen.findByText('Network error. Please try again later.');
  expect(screen.queryByText('Accept')).toBeNull();
  expect(screen.getByText('Anna shares “Holiday house” with you')).toBeVisible();

  // Trying again reads the state without sending a second answer, and the first one turns out to
  // have counted.
  await press('Network error. Please try again later.');
  await waitFor(() => expect(screen.getAllByText('Accepted')).not.toHaveLength(0));
  expect(screen.queryByText('Accept')).toBeNull();
});

// The time is only decoration: if it can't be read, the message and its buttons must still appear.
test.each([
  ['a malformed time', '{"time":'],
  ['no time', undefined],
])('%s keeps nobody from answering', async (_, templateParam) => {
  const world = createStandin();
  const data = { inviteId: 'share-invitation', title: 'Holiday house', content: 'Use it', templateParam };
  world.cloud.next('v1/cloud.message.GetUserPushMessageDetail', { code: 10000, data });
  await world.render('DeviceShareApplyDeal', { msgId: 'share-invitation' });

  expect(await screen.findByText('Holiday house')).toBeVisible();
  expect(await screen.findByText('Accept')).toBeVisible();
});

// Android shows the time in a fixed form. The iPhone's host is asked to write it, and where the
// host fails the same fixed form is used.
test.each([
  ['android', '2024-03-01 09:05:03', {}],
  ['ios', 'as the iPhone writes it', { success: true, result: { date: 'as the iPhone writes it' } }],
  ['ios', '2024-03-01 09:05:03', { success: false }],
] as const)('the message bears its time on %s: %s', async (system, expected, hostAnswer) => {
  const world = createStandin();
  world.phone.system = system;
  if ('success' in hostAnswer) world.host.next('quvo://common/date', hostAnswer);
  // Months count from 0, so 2 is March. The date is built in local time, which makes the expected
  // text hold in any time zone, and divided by 1000 because the message carries seconds.
  const time = new Date(2024, 2, 1, 9, 5, 3).getTime() / 1000;
  const data = {
    inviteId: 'share-invitation',
    title: 'Holiday house',
    templateParam: JSON.stringify({ time }),
  };
  world.cloud.next('v1/cloud.message.GetUserPushMessageDetail', { code: 10000, data });
  await world.render('DeviceShareApplyDeal', { msgId: 'share-invitation' });

  expect(await screen.findByText(expected)).toBeVisible();
});

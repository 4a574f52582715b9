/*
 * Checks what the user is told when a write to the cloud gets no answer. An offline call does not
 * arrive, whereas a lost one is carried out without the app hearing of it. After a lost answer the
 * screens have to find out what became of the write and report that, rather than a network error.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, take, wait } from '../../../standin/testing';

// The texts in way are pressed to reach the right page, those in write to carry the deed out. A
// text that stands twice in write is pressed on the page and then once more in the question that
// follows.
test.each([
  {
    who: 'takes access back',
    entry: 'ShareList',
    launch: { deviceId: 'cam-1' },
    way: ['anna@standin.test'],
    write: ['Remove', 'Remove'],
    path: 'share.device.ShareDeviceDelete',
    reads: 'Deleted',
  },
  {
    who: 'changes what somebody may do',
    entry: 'ShareList',
    launch: { deviceId: 'cam-1' },
    way: ['anna@standin.test', 'Events'],
    write: ['Done'],
    path: 'share.device.DeviceFunctionUpdate',
    reads: 'Succeed',
  },
  {
    who: 'ends a visit',
    entry: 'TemporaryShare',
    way: ['Grandma'],
    write: ['Cancel Sharing', 'Cancel Sharing'],
    path: 'share.device.CancelUserDeviceTempAuth',
    reads: 'Temporary sharing is canceled',
  },
  {
    who: 'accepts a device',
    entry: 'DeviceShareApplyDeal',
    launch: { msgId: 'share-invitation' },
    way: [],
    write: ['Accept'],
    path: 'share.device.ConfirmSharedDeviceInvitation',
    reads: 'Accepted',
  },
])('who $who hears whether it was done, though there was no answer', async (deed) => {
  const world = createStandin();
  await world.render(deed.entry, deed.launch);
  await take(deed.way);
  world.cloud.next(deed.path, { offline: true });
  await take(deed.write);
  await screen.findByText('Network error. Please try again later.');
  await wait(1000);

  world.cloud.next(deed.path, { lost: true });
  // The same presses again: the failed first try must have left the page as it was.
  await take(deed.write);
  expect((await screen.findAllByText(deed.reads)).length).toBeGreaterThan(0);
  // One request for each try by the user. Sending the write again to learn how it went would show
  // up here as a third.
  expect(world.asked(deed.path)).toHaveLength(2);
});

test('who takes access back from somebody whose invitation is still open hears that it was done, too', async () => {
  const world = createStandin();
  const { given } = world.cloud.state.shares;
  const anna = given.find(
    ({ deviceId, account }) => deviceId === 'cam-1' && account === 'anna@standin.test',
  )!;
  // A copy with another status, so Anna is now listed twice for cam-1, once registered and once
  // waiting. Her account alone no longer tells which of the two was removed.
  given.push({ ...anna, accountStatus: 'waiting' });
  await world.render('ShareList', { deviceId: 'cam-1' });
  // The record with access comes before the pushed one, so the first match is taken as the one to
  // remove.
  const [hasAccess] = await screen.findAllByText(anna.account);
  fireEvent.press(hasAccess);
  await take(['Remove']);
  world.cloud.next('share.device.ShareDeviceDelete', { lost: true });
  await take(['Remove']);

  expect(await screen.findByText('Deleted')).toBeVisible();
});

test('who asks for access while the answer gets lost has asked', async () => {
  const world = createStandin();
  await world.render('PermissionDetails', { deviceId: 'ann-cam', sharedId: 'code-camera' });
  world.cloud.next('share.device.SharedByQRCode', { lost: true });
  await take(['Request Access']);

  // The request did arrive, so success has to be told, and exactly once.
  await waitFor(() => expect(world.told('shareCodeApplySuccess')).toHaveLength(1));
});

test('who takes a right away while nobody knows whether the share was made is not told that it went without', async () => {
  const world = createStandin();
  await world.render('ShareList', { deviceId: 'cam-1' });
  await screen.findByText('anna@standin.test');
  fireEvent.press(screen.getByLabelText('Share Device'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'grandma@standin.test');
  await take(['Next', 'Events']);
  world.cloud.next('share.device.ShareDeviceAdd', { lost: true });
  // The share is made, but its answer is lost and the next call, of whatever path, fails as well.
  // The app cannot know the outcome, so it has to speak of the network.
  world.cloud.next('*', { offline: true });
  await press('Done');
  await screen.findByText('Network error. Please try again later.');
  // Takes Events out of the choice and tries again. By now the share exists with Events, so a
  // plain success would wrongly say that it went without.
  await take(['Events', 'Done']);

  expect(await screen.findByText('Something has changed meanwhile. Please check again.')).toBeVisible();
  // She is listed because the first try did make the share.
  expect(await screen.findByText('grandma@standin.test')).toBeVisible();
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../standin/testing';
import { SharedHomeMark } from './SharedHomeMark';

/** After so many ms a press on the same button counts again. */
const aPress = 350;

async function open(entry: string, launch?: object) {
  const world = createStandin();
  await world.render(entry, { ...launch });
  return world;
}

test('who has eight homes creates no other, unless one went meanwhile', async () => {
  const world = createStandin();
  const { homes } = world.cloud.state.homes;
  const more = Array.from({ length: 5 }, (_, index) => ({ ...homes[2], familyId: `more-${index}` }));
  await world.render('Families');
  await screen.findByText('Allotment');
  homes.push(...more);
  await press('Create Home');
  expect(await screen.findByText('Sorry, you cannot create more homes.')).toBeVisible();
  await waitFor(() => expect(screen.getAllByText('Allotment')).toHaveLength(6));

  homes.pop();
  await wait(aPress);
  await press('Create Home');
  expect(await screen.findByText('Done')).toBeVisible();
});

test('homes that did not load can be loaded again', async () => {
  const world = createStandin();
  world.cloud.next('family.manager.UserFamilyGet', { offline: true });
  await world.render('Families');
  await press('Network error. Please try again later.');

  expect(await screen.findByText('Holiday park')).toBeVisible();
  world.cloud.next('family.manager.UserFamilyGet', { offline: true });
  const asked = world.asked('UserFamilyGet').length;
  world.comeBack();
  await waitFor(() => expect(world.asked('UserFamilyGet').length).toBeGreaterThan(asked));
  await wait(100);
  expect(screen.getByText('Holiday park')).toBeVisible();
});

test('a member sees a home as it is, and changes nothing', async () => {
  await open('FamilyInfo', { familyId: 'home-4' });

  expect(await screen.findByText('Anna')).toBeVisible();
  expect(screen.UNSAFE_queryAllByType(SharedHomeMark)).toHaveLength(1);
  expect(screen.queryByText('Add People')).toBeNull();
  fireEvent.press(screen.getByText('Name'));
  fireEvent.press(screen.getByText('Anna'));
  expect(screen.getByText('Exit This Home')).toBeVisible();
});

test.each([
  ['home-6', 'You have been removed from home.'],
  ['nowhere', 'This home does not exist.'],
])('who has no part in %s any more reads why, and the module closes', async (familyId, text) => {
  const world = await open('FamilyInfo', { familyId });

  expect(await screen.findByText(text)).toBeVisible();
  await waitFor(() => expect(world.screens).toEqual([]));
});

test('a question about a home that the user has no part in any more goes with its page', async () => {
  const world = await open('Families');
  await press('Anna’s holiday house');
  await press('Exit This Home');
  await screen.findByText('Exit');
  const { homes } = world.cloud.state.homes;
  homes.splice(
    homes.findIndex(({ familyId }) => familyId === 'home-4'),
    1,
  );
  world.comeBack();

  expect(await screen.findByText('This home does not exist.')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('Exit')).toBeNull());
  expect(screen.getByText('Create Home')).toBeVisible();
});

test('who has left by themselves is removed; who has accepted meanwhile can be, instead of being disinvited', async () => {
  const world = await open('FamilyInfo', { familyId: 'home-1' });
  const [home] = world.cloud.state.homes.homes;
  await press('Dana');
  await press('Remove Member');
  home.members.shift();
  await press('Remove');
  expect(await screen.findByText('Removed')).toBeVisible();

  await press('Ben');
  await press('Disinvite');
  await screen.findByText('Back');
  home.members[0].role = 'member';
  fireEvent.press(screen.getAllByText('Disinvite').at(-1)!);
  expect(await screen.findByText('Failed to disinvite')).toBeVisible();
  expect(await screen.findByText('Remove Member')).toBeVisible();
});

test('who was invited and then came by a code is removed by their own row, and the invitation by the other', async () => {
  const world = await open('FamilyInfo', { familyId: 'home-1' });
  const [home] = world.cloud.state.homes.homes;
  const ben = home.members.find(({ role }) => role === 'waiting')!;
  home.members.push({ ...ben, role: 'member' });
  world.comeBack();
  await waitFor(() => expect(screen.getAllByText('Ben')).toHaveLength(2));
  fireEvent.press(screen.getAllByText('Ben')[1]);
  await press('Remove Member');
  await press('Remove');

  expect(await screen.findByText('Removed')).toBeVisible();
  expect(home.members.filter(({ userId }) => userId === ben.userId)).toEqual([ben]);
});

test('the first home cannot be deleted', async () => {
  await open('FamilyInfo', { familyId: 'home-1' });

  expect(await screen.findByText('Sam(Me)')).toBeVisible();
  expect(screen.queryByText('Delete Home')).toBeNull();
});

test('a home with sixteen people takes no other, but those who let their invitation expire do not count', async () => {
  const world = createStandin();
  const { homes, people } = world.cloud.state;
  const [{ members }] = homes.homes;
  for (let number = 1; number <= 12; number++) {
    people.push({ userId: `guest-${number}`, account: `guest${number}@standin.test`, nickname: 'Guest' });
    members.push({ userId: `guest-${number}`, role: 'member' });
  }
  await world.render('FamilyInfo', { familyId: 'home-1' });
  await press('Add People');
  expect(await screen.findByText('Invite member with')).toBeVisible();
  await press('Cancel');
  await wait(aPress);

  members.push({ userId: '700203', role: 'waiting' });
  world.comeBack();
  await screen.findByText('Grandma');
  await press('Add People');
  expect(await screen.findByText('The number of member has reached the upper limit.')).toBeVisible();
});

test('an invitation is copied and sent as the cloud wrote it, and without one nothing is called copied', async () => {
  const world = createStandin();
  world.cloud.next('family.manager.GetFamilyInviteCode', { offline: true });
  await world.render('FamilyInfo', { familyId: 'home-1' });
  await press('Add People');
  await press('Copy the link');
  expect(await screen.findByText('Failed to invite')).toBeVisible();
  await press('Cancel');
  await wait(aPress);

  const invitation = expect.stringMatching(/^Sam invites you to the home “Home”/);
  await press('Add People');
  await press('Copy the link');
  expect(await screen.findByText('Copied')).toBeVisible();
  expect(world.copied()).toEqual(invitation);
  await waitFor(() => expect(screen.queryByText('Copy the link')).toBeNull());

  await press('Add People');
  await press('Share');
  await waitFor(() => expect(world.pages.at(-1)?.facts.Text).toEqual(invitation));
});

test('who has left a home by the time that its invitation comes is not asked how to send it', async () => {
  const world = createStandin();
  world.cloud.next('family.manager.GetFamilyInviteCode', { asUsual: true, delay: 1000 });
  await world.render('Families');
  await press('Home');
  await press('Add People');
  pressBack();
  await wait(2000);

  expect(screen.queryByText('Invite member with')).toBeNull();
});

test('an address stays one where it turns out while it is typed that accounts may be phone numbers', async () => {
  const world = createStandin();
  world.host.next('quvo://common/getUserInfo', { success: false });
  const user = { success: true, result: { countryCode: 'VN' }, delay: 1000 };
  world.host.next('quvo://common/getUserInfo', user);
  await world.render('FamilyInfo', { familyId: 'home-1' });
  await press('Add People');
  await press('Account');
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'anna');

  expect(await screen.findByText('Share by telephone number')).toBeVisible();
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('anna');
});

test('too many wrong codes empty the field, and the next one goes out whole, in the digits of the cloud and without what was copied around it', async () => {
  const world = await open('FamilyJoinFamily', { inviteCode: 'LOCKED' });
  world.cloud.state.homes.codes['HOME 42 of thirty-two characters'] = { familyId: 'home-6' };
  await press('Join');
  expect(await screen.findByText(/^Too many invalid code attempts/)).toBeVisible();

  expect(screen.getByText('Join')).toBeDisabled();

  fireEvent.changeText(
    screen.getByPlaceholderText('Invitation code'),
    ' \u2068HOME ٤٢ of thirty-two characters\u2069\n',
  );
  await wait(aPress);
  await press('Join');
  expect(await screen.findByText('Your request has been sent.')).toBeVisible();
});

test('rooms that were typed stay when the recommended ones come late, and are not lost without a question', async () => {
  const world = createStandin();
  const recommendNames = { first: 'Living Room', second: 'Wine cellar' };
  world.cloud.next('family.manager.RoomRecommendNameGet', {
    code: 10000,
    data: { recommendNames },
    delay: 500,
  });
  await world.render('Families');
  await press('Create Home');
  await press('Add Room');
  fireEvent.changeText(await screen.findByPlaceholderText('Please enter'), 'Sauna');
  await press('OK');

  expect(await screen.findByText('Wine cellar')).toBeVisible();
  expect(screen.getByRole('checkbox', { name: 'Sauna' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Wine cellar' })).not.toBeChecked();
  pressBack();
  expect(await screen.findByText(/^You haven't saved your settings/)).toBeVisible();
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin } from '../../../standin/testing';

interface Deed {
  entry: string;
  launch?: object;
  /** What is pressed, or typed into a field. */
  steps: (string | [field: string, text: string])[];
  path: string;
  /** What the user reads when it is done, when it fails, and where they then still are. */
  done: string;
  failed: string;
  at: string;
  /** What the host hears when it is done. */
  notice?: object;
}

const home = { familyId: 'home-1' };

const deeds: Record<string, Deed> = {
  'renames a home': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Name', ['Please enter', 'Our "home"'], 'Save'],
    path: 'family.manager.UserFamilyUpdate',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
    at: 'Save',
    notice: { type: '2', familyId: 'home-1', role: 'owner' },
  },
  'moves a home': {
    entry: 'Families',
    steps: ['Allotment', 'Location', 'Save'],
    path: 'family.manager.UserFamilyUpdate',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
    at: 'Save',
  },
  'creates a home': {
    entry: 'Families',
    steps: ['Create Home', 'Name', ['Please enter', ' Cabin '], 'OK', 'Kitchen', 'Done'],
    path: 'family.manager.UserFamilyCreate',
    done: 'Created',
    failed: 'Failed to create. Please try again.',
    at: 'Done',
    notice: { role: 'owner', rooms: expect.stringContaining('Kitchen') },
  },
  'deletes a home': {
    entry: 'Families',
    steps: ['Allotment', 'Delete Home', 'Delete'],
    path: 'family.manager.UserFamilyDelete',
    done: 'Deleted successfully.',
    failed: 'Failed to delete',
    at: 'Delete Home',
    notice: { type: '1', familyId: 'home-3', role: 'owner' },
  },
  'leaves a home': {
    entry: 'Families',
    steps: ['Anna’s holiday house', 'Exit This Home', 'Exit'],
    path: 'family.manager.UserFamilyRemove',
    done: 'Exited',
    failed: 'Failed to exit',
    at: 'Exit This Home',
    notice: { type: '1', familyId: 'home-4', role: 'member' },
  },
  'invites somebody': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Add People', 'Account', ['Email', 'anna@standin.test'], 'Next', 'Confirm'],
    path: 'family.manager.InviteUserJoinFamily',
    done: 'invited',
    failed: 'Failed to invite',
    at: 'Next',
  },
  'removes a member': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Dana', 'Remove Member', 'Remove'],
    path: 'family.manager.UserFamilyRemove',
    done: 'Removed',
    failed: 'Failed to remove',
    at: 'Remove Member',
  },
  'withdraws an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Ben', 'Disinvite', 'Disinvite'],
    path: 'family.manager.CancelUserFamilyInvitation',
    done: 'Disinvited',
    failed: 'Failed to disinvite',
    at: 'Disinvite',
  },
  'repeats an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Chris', 'Reinvite', 'Confirm'],
    path: 'family.manager.ManageUserInvalidFamilyInvitation',
    done: 'invited',
    failed: 'Failed to complete, please check the network!',
    at: 'Reinvite',
  },
  'deletes an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    steps: ['Chris', 'Delete'],
    path: 'family.manager.ManageUserInvalidFamilyInvitation',
    done: 'Deleted',
    failed: 'Failed to delete',
    at: 'Reinvite',
  },
  'asks to join': {
    entry: 'FamilyJoinFamily',
    launch: { inviteCode: 'HOME42' },
    steps: ['Join'],
    path: 'family.manager.ApplyForJoinFamily',
    done: 'Your request has been sent.',
    failed: 'Failed to complete, please check the network!',
    at: 'Join',
  },
  'accepts an invitation': {
    entry: 'FamilyApplyDeal',
    launch: { msgId: 'home-invitation' },
    steps: ['Accept'],
    path: 'family.manager.ConfirmJoinFamilyInvitation',
    done: 'Accepted',
    failed: 'Failed to complete, please check the network!',
    at: 'Accept',
  },
  'lets somebody in': {
    entry: 'FamilyApplyDeal',
    launch: { msgId: 'home-request' },
    steps: ['I agree'],
    path: 'family.manager.ConfirmJoinFamilyRequest',
    done: 'New member joined',
    failed: 'Failed to complete, please check the network!',
    at: 'I agree',
  },
};

const cases = Object.entries(deeds);

async function go(world: Standin, { entry, launch, steps }: Deed) {
  await world.render(entry, { ...launch });
  for (const step of steps) {
    if (typeof step === 'string') {
      await waitFor(() => expect(screen.getAllByText(step).at(-1)).toBeEnabled());
      fireEvent.press(screen.getAllByText(step).at(-1)!);
    } else fireEvent.changeText(await screen.findByPlaceholderText(step[0]), step[1]);
  }
}

const refusedBy = (errFlg: string) => ({ code: 10000, data: { errFlg } });

test.each(cases)('who %s reads so, and the host hears of it', async (_, deed) => {
  const world = createStandin();
  await go(world, deed);

  expect(await screen.findByText(deed.done)).toBeVisible();
  expect(world.told('updateFamilyInfo')).toMatchObject(deed.notice ? [deed.notice] : []);
});

test.each(cases)('who %s and is not understood reads so, and can try again', async (_, deed) => {
  const world = createStandin();
  world.cloud.next(deed.path, refusedBy('ERR_NEVER_HEARD_OF'));
  await go(world, deed);

  expect(await screen.findByText(deed.failed)).toBeVisible();
  expect(screen.getAllByText(deed.at).length).toBeGreaterThan(0);
  expect(world.told('updateFamilyInfo')).toEqual([]);
});

test.each(cases)('who %s without a network reads that it failed', async (_, deed) => {
  const world = createStandin();
  world.cloud.next(deed.path, { offline: true });
  await go(world, deed);

  expect(await screen.findByText(deed.failed)).toBeVisible();
  expect((await screen.findAllByText(deed.at)).length).toBeGreaterThan(0);
  expect(world.told('updateFamilyInfo')).toEqual([]);
});

test.each(cases)("who %s reads the cloud's own words about it, and no others", async (_, deed) => {
  const world = createStandin();
  world.cloud.next(deed.path, { code: 10500, errorDesc: 'Closed for the night' });
  await go(world, deed);

  expect(await screen.findByText('Closed for the night')).toBeVisible();
  expect(screen.queryByText(deed.failed)).toBeNull();
  expect(world.told('updateFamilyInfo')).toEqual([]);
});

// Whether a request or an answer was taken, its page asks anyway; and an invitation says so when it is repeated.
const asks = ['invites somebody', 'asks to join', 'accepts an invitation', 'lets somebody in'];

test.each(cases.filter(([name]) => !asks.includes(name)))(
  'who %s hears that it was done, though the answer got lost',
  async (_, deed) => {
    const world = createStandin();
    world.cloud.next(deed.path, { lost: true });
    await go(world, deed);

    expect(await screen.findByText(deed.done)).toBeVisible();
    expect(world.told('updateFamilyInfo')).toMatchObject(deed.notice ? [deed.notice] : []);
  },
);

test.each([
  ['creates a home', 'ERR_CREATE_FAMILY_MAX_LIMIT', 'Sorry, you cannot create more homes.'],
  ['invites somebody', 'ERR_USER_NOT_EXIST', 'User not found'],
  ['invites somebody', 'ERR_INVITE_USER_MAX_LIMIT', 'The number of member has reached the upper limit.'],
  ['invites somebody', 'ERR_USER_IS_FAMILY_MEMBER', 'This member is already in your home.'],
  ['invites somebody', 'ERR_FAMILY_INVITATION_PENDING', 'The invitation has been sent'],
  ['invites somebody', 'ERR_USER_IS_FAMILY_OWNER', 'You cannot invite yourself'],
  ['invites somebody', 'ERR_USER_NOT_SUPPORT_INVITE', /^You cannot invite users who have not yet used/],
  ['repeats an invitation', 'ERR_USER_IS_FAMILY_MEMBER', 'This member is already in your home.'],
  ['repeats an invitation', 'ERR_OPERATE_FAIL', /^Failed to operate./],
  ['deletes an invitation', 'ERR_FAMILY_NOT_EXIST', 'This home does not exist.'],
  ['asks to join', 'ERR_YOU_IS_FAMILY_MEMBER', 'You are already a member of this home.'],
  ['asks to join', 'ERR_FAMILY_INVITE_EXPIRED', 'Invitation code expired'],
  ['asks to join', 'ERR_FAMILY_NOT_EXIST', 'This home does not exist.'],
  ['asks to join', 'ERR_FAMILY_REQUEST_PENDING', 'Access request pending'],
  ['asks to join', 'ERR_APPLY_FAMILY_MAX_LIMIT', /^Too many requests sent./],
  ['accepts an invitation', 'ERR_INVITE_USER_MAX_LIMIT', 'The number of member has reached the upper limit.'],
  ['accepts an invitation', 'ERR_JOIN_FAMILY_MAX_LIMIT', 'Sorry, you cannot join more homes'],
  ['lets somebody in', 'ERR_INVITE_USER_MAX_LIMIT', 'The number of member has reached the upper limit.'],
  ['lets somebody in', 'ERR_FAMILY_INVITE_EXPIRED', 'Access request expired'],
  ['lets somebody in', 'ERR_USER_IS_FAMILY_MEMBER', 'This member is already in your home.'],
  ['lets somebody in', 'ERR_USER_NOT_EXIST', 'This user does not exist'],
] as const)('who %s is told why %s refuses', async (name, errFlg, text) => {
  const deed = deeds[name];
  const world = createStandin();
  world.cloud.next(deed.path, refusedBy(errFlg));
  await go(world, deed);

  expect(await screen.findByText(text)).toBeVisible();
  expect((await screen.findAllByText(deed.at)).length).toBeGreaterThan(0);
  expect(world.told('updateFamilyInfo')).toEqual([]);
});

test.each([
  ['ERR_FAMILY_NOT_EXIST', 'This home does not exist.'],
  ['ERR_YOU_IS_FAMILY_MEMBER', 'You are already in this home.'],
  ['ERR_FAMILY_INVITATION_EXPIRED', 'Invitation expired'],
  ['ERR_USER_NOT_EXIST', 'User not found'],
])('an invitation that is refused by %s is over', async (errFlg, text) => {
  const deed = deeds['accepts an invitation'];
  const world = createStandin();
  world.cloud.next(deed.path, refusedBy(errFlg));
  await go(world, deed);

  expect(await screen.findByText(text)).toBeVisible();
  expect(await screen.findByText('Expired')).toBeVisible();
  expect(screen.queryByText('Accept')).toBeNull();
});

test.each(['deletes a home', 'leaves a home'])(
  'who %s with devices in it is told about these',
  async (name) => {
    const deed = deeds[name];
    const world = createStandin();
    world.cloud.next(deed.path, refusedBy('ERR_EXIST_DEVICE_IN_FAMILY'));
    await go(world, deed);
    expect(await screen.findByText(/make sure that no device is linked to this home/)).toBeVisible();

    await press('OK');
    expect(await screen.findByText(deed.at)).toBeVisible();
    expect(world.told('updateFamilyInfo')).toEqual([]);
  },
);

test('two presses and a slow answer send one request', async () => {
  const deed = deeds['creates a home'];
  const world = createStandin();
  world.cloud.next(deed.path, { code: 10000, data: { familyId: 'home-9', rooms: [] }, delay: 600 });
  await go(world, deed);
  await new Promise((resolve) => setTimeout(resolve, 350));
  fireEvent.press(screen.getByText('Done'));

  expect(await screen.findByText('Created')).toBeVisible();
  expect(world.asked('UserFamilyCreate')).toHaveLength(1);
});

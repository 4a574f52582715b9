import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press, type Step, take, wait } from '../../../standin/testing';

/**
 * One row of the table. A new row is picked up by each test that runs over `cases`, so its texts
 * must hold for failing, lost and successful answers alike.
 */
interface Deed {
  entry: string;
  launch?: object;
  /** From the entry to where it is done, and then what is pressed there. */
  way: Step[];
  /**
   * These presses are repeated after a failure, so they must start from what the page shows then.
   * The first one also serves as the sign that the page is ready or still there.
   */
  write: Step[];
  /** What the page asks the cloud before. */
  asks?: string;
  /**
   * The request that does the writing. Prepared answers are queued for it and its calls are
   * counted.
   */
  path: string;
  /** What the user reads when it is done, and when it fails. */
  done: string;
  /**
   * Read when the cloud refuses with a flag that the page does not know.
   */
  failed: string;
  /** What the host hears when it is done. */
  notice?: object;
}

const home = { familyId: 'home-1' };

/**
 * Expected notices hold their numbers as strings, such as '2' for a renamed home. The pattern for
 * a created home's rooms allows one object in the list and no second one, and that object must
 * contain Kitchen.
 */
const deeds: Record<string, Deed> = {
  'renames a home': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Name', ['Please enter', 'Our home']],
    write: ['Save'],
    path: 'family.manager.UserFamilyUpdate',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
    notice: { type: '2', familyId: 'home-1', role: 'owner' },
  },
  'moves a home': {
    entry: 'Families',
    way: ['Allotment', 'Location'],
    write: ['Save'],
    path: 'family.manager.UserFamilyUpdate',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
  },
  'creates a home': {
    entry: 'Families',
    // They have another one of that name.
    way: ['Create Home', 'Name', ['Please enter', ' Allotment '], 'OK', 'Kitchen'],
    write: ['Done'],
    path: 'family.manager.UserFamilyCreate',
    done: 'Created',
    failed: 'Failed to create. Please try again.',
    notice: { role: 'owner', rooms: expect.stringMatching(/^\[{[^{]*Kitchen[^{]*}\]$/) },
  },
  'deletes a home': {
    entry: 'Families',
    way: ['Allotment'],
    write: ['Delete Home', 'Delete'],
    path: 'family.manager.UserFamilyDelete',
    done: 'Deleted successfully.',
    failed: 'Failed to delete',
    notice: { type: '1', familyId: 'home-3', role: 'owner' },
  },
  'leaves a home': {
    entry: 'Families',
    way: ['Anna’s holiday house'],
    write: ['Exit This Home', 'Exit'],
    path: 'family.manager.UserFamilyRemove',
    done: 'Exited',
    failed: 'Failed to exit',
    notice: { type: '1', familyId: 'home-4', role: 'member' },
  },
  'invites somebody': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Add People', 'Account', ['Email', 'anna@standin.test']],
    write: ['Next', 'Confirm'],
    path: 'family.manager.InviteUserJoinFamily',
    done: 'invited',
    failed: 'Failed to invite',
  },
  'removes a member': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Dana'],
    write: ['Remove Member', 'Remove'],
    path: 'family.manager.UserFamilyRemove',
    done: 'Removed',
    failed: 'Failed to remove',
  },
  'withdraws an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Ben'],
    write: ['Disinvite', 'Disinvite'],
    path: 'family.manager.CancelUserFamilyInvitation',
    done: 'Disinvited',
    failed: 'Failed to disinvite',
  },
  'repeats an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Chris'],
    write: ['Reinvite', 'Confirm'],
    path: 'family.manager.ManageUserInvalidFamilyInvitation',
    done: 'invited',
    failed: 'That did not work. Please try again.',
  },
  'deletes an invitation': {
    entry: 'FamilyInfo',
    launch: home,
    way: ['Chris'],
    write: ['Delete'],
    path: 'family.manager.ManageUserInvalidFamilyInvitation',
    done: 'Deleted',
    failed: 'Failed to delete',
  },
  'asks to join': {
    entry: 'FamilyJoinFamily',
    launch: { inviteCode: 'HOME42' },
    way: [],
    write: ['Join'],
    path: 'family.manager.ApplyForJoinFamily',
    done: 'Your request has been sent.',
    failed: 'This invitation code is incorrect',
  },
  'accepts an invitation': {
    entry: 'FamilyApplyDeal',
    launch: { msgId: 'home-invitation' },
    way: [],
    write: ['Accept'],
    path: 'family.manager.ConfirmJoinFamilyInvitation',
    done: 'Accepted',
    failed: 'That did not work. Please try again.',
  },
  'lets somebody in': {
    entry: 'FamilyApplyDeal',
    launch: { msgId: 'home-request' },
    way: [],
    write: ['I agree'],
    path: 'family.manager.ConfirmJoinFamilyRequest',
    done: 'New member joined',
    failed: 'That did not work. Please try again.',
  },
  'deletes a room': {
    entry: 'FamilyRoomManager',
    launch: home,
    way: ['Sort or delete rooms', 'Delete Kitchen'],
    write: ['Save'],
    asks: 'family.manager.FamilyRoomsBasicInfoGet',
    path: 'family.manager.FamilyRoomsModify',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
  },
  'takes a device out of a room': {
    entry: 'FamilyRoomManager',
    launch: home,
    way: ['Living Room', 'Take Front door out of the room'],
    write: ['Save'],
    asks: 'family.manager.FamilyRoomDetailGet',
    path: 'family.manager.FamilyRoomDetailUpdate',
    done: 'Saved successfully.',
    failed: 'Failed to save.',
  },
  'moves a device': {
    entry: 'FamilyInfo',
    launch: home,
    way: [
      'All Devices',
      'Move to Another Home',
      'Front door',
      'Move to Another Home',
      'Holiday park',
      'Not Decided Yet',
    ],
    write: ['Move Device'],
    path: 'family.manager.FamilyDeviceTransfer',
    done: 'Moved successfully',
    failed: 'Failed to move the device. Please try again.',
  },
};

const cases = Object.entries(deeds);

async function goTo({ entry, launch, way }: Deed) {
  const world = createStandin();
  await world.render(entry, { ...launch });
  await take(way);
  return world;
}

/**
 * A refusal has the code 10000, which the successful answer in the last test has too. What tells
 * them apart is the flag in `data`.
 */
const refusedBy = (errFlg: string) => ({ code: 10000, data: { errFlg } });
/**
 * `toMatchObject` also compares the length of arrays. A deed without a notice gives an empty list,
 * which therefore demands that the host heard nothing.
 */
const noticesOf = ({ notice }: Deed) => (notice ? [notice] : []);

const noAnswer = 'Network error. Please try again later.';

test.each(cases)(
  'who %s reads each time what came of it, and the host hears only that it was done',
  async (name, deed) => {
    const world = await goTo(deed);
    // Three kinds of failure lead to three texts: an unknown flag gives the deed's own text, a
    // description from the cloud is shown as it came, and a missing connection gives the same text
    // for every deed.
    const failures = [
      [refusedBy('ERR_NEVER_HEARD_OF'), deed.failed],
      [{ code: 10500, errorDesc: 'Closed for the night' }, 'Closed for the night'],
      [{ offline: true }, noAnswer],
    ] as const;
    // All failures happen in turn on the same page, which shows that each leaves it fit for
    // another try.
    for (const [answer, text] of failures) {
      world.cloud.next(deed.path, answer);
      // What became of this one is found out by asking once more.
      if (name === 'asks to join' && 'offline' in answer) world.cloud.next(deed.path, answer);
      await take(deed.write);
      await screen.findByText(text);
    }
    // Checked before the successful try, since afterwards a notice sent too early could not be
    // told from the right one.
    expect(world.told('updateFamilyInfo')).toEqual([]);

    await take(deed.write);
    await screen.findByText(deed.done);
    expect(world.told('updateFamilyInfo')).toMatchObject(noticesOf(deed));
  },
);

// Here the request is sent but its answer never arrives. The page must find out by itself that the
// change was made, then show the usual text and tell the host as if the answer had come.
test.each(cases)('who %s hears that it was done, though the answer got lost', async (_, deed) => {
  const world = await goTo(deed);
  world.cloud.next(deed.path, { lost: true });
  await take(deed.write);

  await screen.findByText(deed.done);
  expect(world.told('updateFamilyInfo')).toMatchObject(noticesOf(deed));
});

/** What is read where the page finds out by itself what has become of it. */
const foundOut: Record<string, string> = {
  'deletes a home': 'Deleted successfully.',
  'leaves a home': 'Exited',
  'repeats an invitation': 'Waiting',
  'accepts an invitation': 'Agreed',
  'lets somebody in': 'Agreed',
};

// The answer is lost and the question of what became of it fails too. Whatever the user presses
// next, the change must not be requested a second time.
test.each(cases.filter(([name]) => name !== 'asks to join'))(
  'who %s while nobody can say what became of it does so once',
  async (name, deed) => {
    const world = await goTo(deed);
    // Waiting for the button lets the page finish loading first, so that its own requests do not
    // use up the answers queued below.
    await screen.findAllByText(deed.write[0] as string);
    // Some pages read the current state before they write. That request has to go through, or the
    // loss of connection queued for '*' would hit it and the write would never be sent.
    if (deed.asks) world.cloud.next(deed.asks, { asUsual: true });
    world.cloud.next(deed.path, { lost: true });
    world.cloud.next('*', { offline: true });
    await take(deed.write);
    // Pages in `foundOut` come to the result without another press. The others first report the
    // lack of a connection, and the second press makes them look again.
    if (!(name in foundOut)) {
      await screen.findByText(noAnswer);
      await take(deed.write);
    }

    await screen.findByText(foundOut[name] ?? deed.done);
    // One request in spite of two presses: the second must notice that the first was carried out.
    expect(world.asked(deed.path)).toHaveLength(1);
    expect(world.told('updateFamilyInfo')).toMatchObject(noticesOf(deed));
  },
);

// Each row pairs a deed with a flag that it knows and the text for it, which takes the place of
// the deed's general `failed` text. The same flag can read differently, as ERR_USER_NOT_EXIST does
// for inviting and for letting somebody in.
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
  const world = await goTo(deed);
  world.cloud.next(deed.path, refusedBy(errFlg));
  await take(deed.write);

  await screen.findByText(text);
  // The button must still be there after a refusal. `findAllByText` is used because its label may
  // stand on the screen more than once.
  expect((await screen.findAllByText(deed.write[0] as string)).length).toBeGreaterThan(0);
  expect(world.told('updateFamilyInfo')).toEqual([]);
});

// These refusals are final, unlike a reached limit in the table above, after which Accept stays.
test.each([
  ['ERR_FAMILY_NOT_EXIST', 'This home does not exist.'],
  ['ERR_YOU_IS_FAMILY_MEMBER', 'You are already in this home.'],
  ['ERR_FAMILY_INVITATION_EXPIRED', 'Invitation expired'],
  ['ERR_USER_NOT_EXIST', 'User not found'],
])('an invitation that is refused by %s is over', async (errFlg, text) => {
  const deed = deeds['accepts an invitation'];
  const world = await goTo(deed);
  world.cloud.next(deed.path, refusedBy(errFlg));
  await take(deed.write);

  await screen.findByText(text);
  expect(await screen.findByText('Expired')).toBeVisible();
  // `queryByText` gives null where `getByText` would throw, which is what a check for absence
  // needs.
  expect(screen.queryByText('Accept')).toBeNull();
});

// The refusal opens a dialog. Closing it leads back to the page with its button, and the host
// hears nothing because the home still exists.
test.each(['deletes a home', 'leaves a home'])(
  'who %s with devices in it is told about these',
  async (name) => {
    const deed = deeds[name];
    const world = await goTo(deed);
    world.cloud.next(deed.path, refusedBy('ERR_EXIST_DEVICE_IN_FAMILY'));
    await take(deed.write);
    expect(await screen.findByText(/make sure that no device is linked to this home/)).toBeVisible();

    await press('OK');
    expect(await screen.findByText(deed.write[0] as string)).toBeVisible();
    expect(world.told('updateFamilyInfo')).toEqual([]);
  },
);

test('two presses and a slow answer send one request', async () => {
  const deed = deeds['creates a home'];
  const world = await goTo(deed);
  // The delay of 600 ms keeps the first request open while the second press comes at about 350 ms.
  world.cloud.next(deed.path, { code: 10000, data: { familyId: 'home-9', rooms: [] }, delay: 600 });
  await take(deed.write);
  // From now on a press on the same button counts again.
  await wait(350);
  // This press is late enough to count as a new one, so only the request that is still running can
  // hold it back.
  fireEvent.press(screen.getByText('Done'));

  expect(await screen.findByText('Created')).toBeVisible();
  expect(world.asked('UserFamilyCreate')).toHaveLength(1);
});

/*
 * Brings people into homes and takes them out, by changing a home's `members` in place. An owner's
 * invitation goes through `invite` and leaves the person waiting; a yes to a message, through a
 * function made by `answer`, adds a member at once. Asking with a code changes the code's entry
 * but no home. `drop` takes out members and those who wait, while failed invitations have a call
 * of their own.
 */
import { account } from '../../phoneSettings';
import type { CloudCalls, CloudState } from '../family';
import { messageOf } from '../messages';
import { type Person, personAt } from '../people';
import { refuseByFlag } from '../refuse';
import type { Home } from './firstDay';
import { devicesIn, homeAt, isOwn, ownHomeAt } from './home';

type InHome = { familyId: string };
type ToMember = InHome & { userId: string };
type Answer = { inviteId: string; agree: boolean };

/**
 * The owner is one of them; see the count in `invite`.
 */
const mostMembers = 16;

/** How people come into a home, and leave it. */
export const memberCalls: CloudCalls = {
  'family.manager.GetFamilyInviteCode': ({ familyId }: InHome, state) => {
    const { name } = ownHomeAt(familyId, state);
    return { inviteContent: `Sam invites you to the home “${name}”. Your invitation code: HOME42` };
  },

  'family.manager.InviteUserJoinFamily': (
    { familyId, userInfos }: InHome & { userInfos: { account: string; areaCode?: string } },
    state,
  ) => invite(personAt(userInfos, state), ownHomeAt(familyId, state)),

  'family.manager.ManageUserInvalidFamilyInvitation': (
    { inviteId, operate }: { inviteId: string; operate: 'delete' | 'inviteAgain' },
    state,
  ) => {
    // The id is made in the details of a home, from home and person: 'home-1/700204'.
    const [familyId, userId] = inviteId.split('/');
    const home = ownHomeAt(familyId, state);
    const member = home.members.find((one) => one.userId === userId) ?? refuseByFlag('ERR_OPERATE_FAIL');
    if (operate === 'inviteAgain') {
      // The person is still listed as invalid, so `invite` finds that entry and sets it to waiting
      // instead of adding a second. If it refuses, the entry stays invalid.
      invite(
        state.people.find((person) => person.userId === userId),
        home,
      );
      member.role = 'waiting';
    } else home.members.splice(home.members.indexOf(member), 1);
  },

  'family.manager.CancelUserFamilyInvitation': ({ familyId, userId }: ToMember, state) =>
    drop(userId, 'waiting', ownHomeAt(familyId, state)),

  // An owner sends members away, a member leaves.
  'family.manager.UserFamilyRemove': ({ familyId, userId }: ToMember, state) => {
    // Leaving takes membership, sending somebody else away takes ownership.
    const home = userId === account.userId ? homeAt(familyId, state) : ownHomeAt(familyId, state);
    const owned = devicesIn(familyId, state).filter(({ owner = account.userId }) => owner === userId);
    // A home that is not the account's own gets this far only when the account itself is leaving,
    // so an owner can send people away whatever devices they have there.
    if (owned.length > 0 && !isOwn(home)) refuseByFlag('ERR_EXIST_DEVICE_IN_FAMILY');
    drop(userId, 'member', home);
  },

  'family.manager.ApplyForJoinFamily': ({ inviteCode }: { inviteCode: string }, { homes: { codes } }) => {
    const answer = codes[inviteCode] ?? refuseByFlag('ERR_INVALID_CODE');
    if ('errFlg' in answer) refuseByFlag(answer.errFlg);
    // A code works once: the next try finds this entry and is refused as pending.
    codes[inviteCode] = { errFlg: 'ERR_FAMILY_REQUEST_PENDING' };
  },

  'family.manager.JoinFamilyInvitationDetailGet': statusOf,
  'family.manager.JoinFamilyRequestDetailGet': statusOf,
  'family.manager.ConfirmJoinFamilyInvitation': answer('ERR_FAMILY_INVITATION_EXPIRED'),
  'family.manager.ConfirmJoinFamilyRequest': answer('ERR_FAMILY_INVITE_EXPIRED'),
};

function invite(person: Person | undefined, { owner, members }: Home) {
  const { userId, errFlg } = person ?? {};
  if (!userId) return refuseByFlag('ERR_USER_NOT_EXIST');
  if (userId === owner) refuseByFlag('ERR_USER_IS_FAMILY_OWNER');
  if (errFlg) refuseByFlag(errFlg);
  const known = members.find((member) => member.userId === userId);
  if (known?.role === 'member') refuseByFlag('ERR_USER_IS_FAMILY_MEMBER');
  if (known?.role === 'waiting') refuseByFlag('ERR_FAMILY_INVITATION_PENDING');
  const counted = members.filter(({ role }) => role !== 'invalid');
  // The owner adds one and invalid entries do not count. With 14 others who are in or waiting, 15
  // is below 16 and one more may come; with 15 the home is full.
  if (counted.length + 1 >= mostMembers) refuseByFlag('ERR_INVITE_USER_MAX_LIMIT');
  if (known) known.role = 'waiting';
  else members.push({ userId, role: 'waiting' });
}

function drop(user: string, as: 'member' | 'waiting', { members }: Home) {
  const index = members.findIndex(({ userId, role }) => userId === user && role === as);
  // The refusal has to end the call here, as `splice` with -1 would take out the last member.
  if (index < 0) refuseByFlag('ERR_USER_NOT_IN_FAMILY');
  members.splice(index, 1);
}

function statusOf({ inviteId }: { inviteId: string }, state: CloudState) {
  return { status: Number(messageOf(inviteId, state).status) };
}

/** A yes brings the person of the message into its home. */
function answer(tooLate: string) {
  return ({ inviteId, agree }: Answer, state: CloudState) => {
    const message = messageOf(inviteId, state);
    // This comes before the status, because messages with a flag can still have the status '0' and
    // would pass as open.
    if (message.errFlg) refuseByFlag(message.errFlg);
    // An answer sets '1' or '2', so a second one ends here with the code for its kind of message.
    if (message.status !== '0') refuseByFlag(tooLate);
    message.status = agree ? '1' : '2';
    const home = state.homes.homes.find(({ familyId }) => familyId === message.familyId);
    // If the home is gone, the yes is still noted in the message, but nobody is added.
    if (agree) home?.members.push({ userId: message.userId!, role: 'member' });
  };
}

import { account } from '../phoneSettings';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

/** A push message that asks for an answer. The invitation or request that it speaks of bears the same id. */
export interface Message {
  /** By which the homes module tells an invitation from a request. */
  type?: string;
  title: string;
  content: string;
  sentAt: number;
  /** "0" waits for the answer, "1" is a yes, "2" a no; "3" takes none any more. */
  status: '0' | '1' | '2' | '3';
  /** Why no answer is taken any more. */
  errFlg?: string;
  /** The home that somebody is to join, and who that is. */
  familyId?: string;
  userId?: string;
}

const unknown = 10003;
const day = 86_400_000;

const invitation = {
  title: 'Anna shares “Holiday house” with you',
  content:
    'Anna invites you to use the camera “Holiday house”. You can watch its live video and get its events.',
};

const homeInvitation = {
  type: 'familyInvite',
  title: 'Grandma invites you to her home',
  content: 'Join “Grandma’s flat” to see and use the devices there.',
  familyId: 'home-6',
  userId: account.userId,
};

const homeRequest = {
  type: 'familyApply',
  title: 'Linh asks to join your home',
  content: 'Linh got your invitation code and asks to join “Home”. Members can use all devices of a home.',
  familyId: 'home-1',
  userId: '700205',
};

/** Messages that come too late, each for a reason of its own. */
const late = (name: string, message: object, ...flags: string[]) =>
  Object.fromEntries(
    flags.map((errFlg) => [
      `${name}-${errFlg}`,
      { ...message, errFlg, status: '0', sentAt: Date.now() } as Message,
    ]),
  );

/** The account's one box of messages, by message id. */
export function firstDay(): Record<string, Message> {
  const now = Date.now();
  return {
    'share-invitation': { ...invitation, status: '0', sentAt: now - 300_000 },
    'share-accepted': { ...invitation, status: '1', sentAt: now - day },
    'share-declined': { ...invitation, status: '2', sentAt: now - day },
    'share-invalid': { ...invitation, status: '3', sentAt: now - 9 * day },
    'share-full': { ...invitation, status: '0', sentAt: now, errFlg: 'ERR_DEVICE_SHARED_MAX_LIMIT' },
    'share-late': { ...invitation, status: '0', sentAt: now, errFlg: 'ERR_DEVICE_INVITATION_EXPIRED' },
    'share-own': { ...invitation, status: '0', sentAt: now, errFlg: 'ERR_DEVICE_IN_YOUR_ACCOUNT' },
    'share-nobody': { ...invitation, status: '0', sentAt: now, errFlg: 'ERR_USER_NOT_EXIST' },

    'home-invitation': { ...homeInvitation, status: '0', sentAt: now - 600_000 },
    'home-request': { ...homeRequest, status: '0', sentAt: now - 300_000 },
    'home-expired': { ...homeInvitation, status: '3', sentAt: now - 9 * day },
    ...late(
      'home-invitation',
      homeInvitation,
      'ERR_INVITE_USER_MAX_LIMIT',
      'ERR_FAMILY_NOT_EXIST',
      'ERR_YOU_IS_FAMILY_MEMBER',
      'ERR_FAMILY_INVITATION_EXPIRED',
      'ERR_USER_NOT_EXIST',
      'ERR_JOIN_FAMILY_MAX_LIMIT',
      'ERR_UNKNOWN',
    ),
    ...late(
      'home-request',
      homeRequest,
      'ERR_INVITE_USER_MAX_LIMIT',
      'ERR_FAMILY_NOT_EXIST',
      'ERR_USER_IS_FAMILY_MEMBER',
      'ERR_FAMILY_INVITE_EXPIRED',
      'ERR_USER_NOT_EXIST',
      'ERR_UNKNOWN',
    ),
  };
}

export const calls: CloudCalls = {
  'cloud.message.GetUserPushMessageDetail': ({ msgId }: { msgId: string }, { messages }) => {
    const { type, title, content, sentAt } = messages[msgId] ?? refuse(unknown, { desc: 'No such message' });
    const templateParam = JSON.stringify({ time: Math.floor(sentAt / 1000) });
    return { type, inviteId: msgId, title, content, templateParam };
  },
};

export const messageOf = (id: string, { messages }: CloudState): Message => messages[id] ?? refuse(unknown);

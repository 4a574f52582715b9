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
}

const unknown = 10003;
const day = 86_400_000;

const invitation = {
  title: 'Anna shares “Holiday house” with you',
  content:
    'Anna invites you to use the camera “Holiday house”. You can watch its live video and get its events.',
};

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

import { host } from '../../core/bridge/operations';
import { Post } from '../../core/cloud/devicePost';
import { momentText } from '../../core/language/dates';
import { isAndroid } from '../../core/phone/system';

/** A message that the cloud pushed to the phone, and that asks for an answer. */
export interface PushMessage {
  type?: string;
  inviteId?: string;
  title?: string;
  content?: string;
  /** JSON text; its `time` is the moment of the message in seconds. */
  templateParam?: string;
}

/** Resolves with nothing when the cloud no longer keeps the message. */
export async function getPushMessage(msgId: string) {
  const message = await Post<PushMessage | undefined>('v1/cloud.message.GetUserPushMessageDetail', { msgId });
  return message?.title || message?.content ? message : undefined;
}

/** When a message was sent, as the phone writes it; without a time that makes sense, nothing. */
export async function sentAt({ templateParam = '' }: PushMessage): Promise<string> {
  const seconds = secondsIn(templateParam);
  if (!seconds) return '';
  const written = momentText(seconds);
  if (isAndroid()) return written;
  const question = { timeInterval: seconds, formate: 'yyyy-MM-dd HH:mm:ss' };
  return host.getSystemTime(question).then(
    ({ date }) => date,
    () => written,
  );
}

function secondsIn(templateParam: string) {
  try {
    return Number(JSON.parse(templateParam)?.time);
  } catch {
    return undefined;
  }
}

import { LostConnection } from '../cloud/exchange';
import { replyCodeOf, replyCodes } from '../cloud/replyCodes';

/** Why a call failed. Without a code there was no answer. */
export const failureOf = (reason: unknown): { code?: number; desc?: string } => ({
  code: replyCodeOf(reason),
  desc: (Object(reason) as { desc?: string }).desc,
});

/** By what name the cloud refused, where it has names instead of codes. */
export const flagOf = (reason: unknown) => (Object(reason) as { errFlg?: string }).errFlg;

/** What `texts` say to the flag of a refusal, otherwise `other`. */
export const textFor = <Text>(reason: unknown, texts: Record<string, Text>, other: Text): Text =>
  texts[flagOf(reason) ?? ''] ?? other;

const hasNoAnswer = (reason: unknown) => replyCodeOf(reason) === undefined;

const unsent = new WeakSet<object>();

/** Reads what a write needs to know. Where that fails, nothing is written. */
export const beforeWriting = <Answer>(reading: Promise<Answer>) =>
  reading.catch((reason) => {
    unsent.add(Object(reason));
    throw reason;
  });

/** Nobody knows what has become of a write whose answer was lost: it may have been done. */
export const wasLost = (reason: unknown) => hasNoAnswer(reason) && !unsent.has(Object(reason));

/** Without any answer it is mostly the network's fault, but not where an answer lacks something. */
export const isOffline = (reason: unknown) =>
  hasNoAnswer(reason) && (reason instanceof LostConnection || !(reason instanceof Error));

const told = new WeakSet<object>();

/** Marks a failure whose reason the user has read, so that no screen says it again. */
export function asTold<Failure extends object>(failure: Failure) {
  told.add(failure);
  return failure;
}

export const wasShown = (reason: unknown) =>
  replyCodeOf(reason) === replyCodes.shown || told.has(Object(reason));

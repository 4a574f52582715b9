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

/** Nobody knows what has become of a write whose answer was lost: it may have been done. */
export const wasLost = (reason: unknown) => replyCodeOf(reason) === undefined;

/** Without any answer it is mostly the network's fault, but not where an answer lacks something. */
export const isOffline = (reason: unknown) =>
  wasLost(reason) && (reason instanceof LostConnection || !(reason instanceof Error));

const told = new WeakSet<object>();

/** Marks a failure whose reason the user has read, so that no screen says it again. */
export function asTold<Failure extends object>(failure: Failure) {
  told.add(failure);
  return failure;
}

export const wasShown = (reason: unknown) =>
  replyCodeOf(reason) === replyCodes.shown || told.has(Object(reason));

/** Not the cloud's: the user has been told already. */
const shown = 19999;

/** Why a call failed. The cloud's own codes have five digits; without one, there was no answer. */
export function failureOf(reason: unknown): { code?: number; desc?: string } {
  const { code, desc } = Object(reason) as { code?: number | string; desc?: string };
  return { code: Number(code) > 9999 ? Number(code) : undefined, desc };
}

/** By what name the cloud refused, where it has names instead of codes. */
export const flagOf = (reason: unknown) => (Object(reason) as { errFlg?: string }).errFlg;

/** What `texts` say to the flag of a refusal, otherwise `other`. */
export const textFor = <Text>(reason: unknown, texts: Record<string, Text>, other: Text): Text =>
  texts[flagOf(reason) ?? ''] ?? other;

/** Nobody knows what has become of a write whose answer was lost: it may have been done. */
export const wasLost = (reason: unknown) => failureOf(reason).code === undefined;

const told = new WeakSet<object>();

/** Marks a failure whose reason the user has read, so that no screen says it again. */
export function asTold<Failure extends object>(failure: Failure) {
  told.add(failure);
  return failure;
}

export const wasShown = (reason: unknown) => failureOf(reason).code === shown || told.has(Object(reason));

/** Not the cloud's: the user has been told already. */
const shown = 19999;

/** Why a call failed. The cloud's own codes have five digits; without one, there was no answer. */
export function failureOf(reason: unknown): { code?: number; desc?: string } {
  const { code, desc } = Object(reason) as { code?: number | string; desc?: string };
  return { code: Number(code) > 9999 ? Number(code) : undefined, desc };
}

/** Nobody knows what has become of a write whose answer was lost: it may have been done. */
export const wasLost = (reason: unknown) => failureOf(reason).code === undefined;

const told = new WeakSet<object>();

/** Marks a failure whose reason the user has read, so that no screen says it again. */
export function asTold<Failure extends object>(failure: Failure) {
  told.add(failure);
  return failure;
}

export const wasShown = (reason: unknown) => failureOf(reason).code === shown || told.has(Object(reason));

/** The cloud's codes that mean the same for every call, and one of our own. */
export const replyCodes = {
  success: 10000,
  wrongClock: 11013,
  loginExpired: [12001, 12002] as unknown[],
  deviceGone: 12100,
  deviceAway: 13002,
  /** Not the cloud's: the user has been told already. */
  shown: 19999,
};

/** The cloud's codes have five digits. A call that got no answer has none, or an HTTP status. */
export function replyCodeOf(reason: unknown): number | undefined {
  const code = Number((Object(reason) as { code?: unknown }).code);
  return code > 9999 ? code : undefined;
}

import type { Secrets } from './secrets';

const kept = new Map<string, string>();

/** Only in memory: whatever a browser stores can be read by other scripts. */
export const secrets: Secrets = {
  get: async (key) => kept.get(key),
  set: async (key, text) => void kept.set(key, text),
};

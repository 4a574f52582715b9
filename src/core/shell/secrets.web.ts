import type { Secrets } from './secrets';

const kept = new Map<string, string>();

/** A browser has no place for them that others cannot read. */
export const secrets: Secrets = {
  get: async (key) => kept.get(key),
  set: async (key, text) => void kept.set(key, text),
};

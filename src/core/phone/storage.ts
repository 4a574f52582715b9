import { keyValue } from './keyValue';

/** Values that the phone keeps as JSON text. `keyValue` is for the few that are plain text. */
export const storage = {
  async get<T>(key: string): Promise<T | null> {
    return JSON.parse((await keyValue.getItem(key)) ?? 'null');
  },
  save: (key: string, value: unknown) => keyValue.setItem(key, JSON.stringify(value)),
  /** A record is merged into the one that is kept; a text takes its place. */
  async update(key: string, patch: string | object) {
    await storage.save(
      key,
      typeof patch === 'string' ? patch : { ...(await storage.get<object>(key)), ...patch },
    );
  },
  delete: (key: string) => keyValue.removeItem(key),
};

/** What an app finds on a phone to keep texts with. */
export function storageModule(storage: Map<string, string>) {
  return {
    legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, storage.get(key) ?? null]),
    legacy_multiSet: async (pairs: [string, string][]) => {
      for (const [key, value] of pairs) storage.set(key, value);
    },
    legacy_multiRemove: async (keys: string[]) => {
      for (const key of keys) storage.delete(key);
    },
  };
}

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

/** The same for passwords, which the phone locks away. */
export function keychainModule(storage: Map<string, string>) {
  const keyOf = ({ service }: { service: string }) => `locked ${service}`;
  return {
    getGenericPasswordForOptions: async (options: { service: string }) => {
      const password = storage.get(keyOf(options));
      return password === undefined ? false : { username: options.service, password };
    },
    setGenericPasswordForOptions: async (options: { service: string }, _: string, password: string) => {
      storage.set(keyOf(options), password);
      return { service: options.service };
    },
  };
}

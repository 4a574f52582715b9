import { ACCESSIBLE, getGenericPassword, setGenericPassword } from 'react-native-keychain';

/** Texts that the phone keeps under lock, such as passwords. */
export interface Secrets {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
}

export const secrets: Secrets = {
  async get(key) {
    const found = await getGenericPassword({ service: key });
    return found ? found.password : undefined;
  },
  async set(key, text) {
    // An iPhone would also put it into its backups, and thereby on other phones.
    const accessible = ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY;
    if (!(await setGenericPassword(key, text, { service: key, accessible })))
      throw new Error(`${key} was not kept`);
  },
};

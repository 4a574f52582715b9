import { getGenericPassword, setGenericPassword } from 'react-native-keychain';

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
    if (!(await setGenericPassword(key, text, { service: key }))) throw new Error(`${key} was not kept`);
  },
};

import legacyStorage from '@react-native-async-storage/async-storage';

/** Texts that the phone keeps for all modules, also when the app is closed. */
export interface KeyValue {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** The library's older store is where earlier versions of the app left what they saved. */
export const keyValue: KeyValue = legacyStorage;

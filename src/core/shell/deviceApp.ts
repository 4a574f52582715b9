import type { UserInfo } from '../bridge/hostRecords';
import { model, storeOf } from './store';

/** What the host opened the module for: a device, and whatever else the first screen wants to know. */
export interface LaunchValues {
  deviceId?: string;
  channelId?: string;
  productId?: string;
  [name: string]: unknown;
}

/** What a device-side module knows of the account, the phone and its task. */
export interface AppState {
  theme: string;
  /** The language of the texts; it also tells web pages what to speak. */
  language?: string;
  /** The host name of the account's cloud. */
  host?: string;
  clientVersion?: string;
  /** By which the cloud knows the account. */
  username?: string;
  /** Who is signed in, once the host has said so. */
  user?: UserInfo;
  /** Accounts may be phone numbers in the user's country. */
  supportPhone?: boolean;
  areaCode?: string;
  extendParam: LaunchValues;
}

const app = model({ state: { theme: 'yellow', extendParam: {} } as AppState });

export const appStore = storeOf({ app });

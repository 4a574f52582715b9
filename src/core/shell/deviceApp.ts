import type { AuthInfo } from '../bridge/hostRecords';
import { model, storeOf } from './store';

/** What a device-side module knows of the account, the phone and the device that it was opened for. */
export interface AppState {
  theme: string;
  /** The language file in use; it also tells web pages what to speak. */
  language?: string;
  isRTL?: boolean;
  host?: AuthInfo['host'];
  clientVersion?: string;
  /** Accounts may be phone numbers in the user's country. */
  supportPhone?: boolean;
  areaCode?: string;
  productId?: string;
  deviceId?: string;
  channelId?: string;
  /** Opened by the host for this one page: back leads out of the module. */
  needBackToHome?: string | boolean;
}

export const app = model({ state: { theme: 'yellow' } as AppState });

export const appStore = storeOf<{ app: typeof app }>();

import { NativeEventEmitter, NativeModules } from 'react-native';
import { isAndroid } from '../phone/system';
import { recordIn } from '../shell/json';

/** What a device reported, as the host passes it on. */
export interface IotNotice {
  did?: string;
  pid?: string;
  productId?: string;
  msgDeviceId?: string | number;
  alert?: string;
  aps?: { alert?: string };
  content?: {
    appProperties?: unknown;
    properties?: unknown;
    /** How the formatting of a memory card has ended. */
    storageFormat?: 'storageRecoverOk' | 'storageRecoverFail' | string;
  };
}

/**
 * Hands on each notice of a device, in order, on a later turn than the host's event: what arrived together is drawn
 * together. A notice that is not JSON is none of ours.
 */
export function listenToNotices(receive: (notice: IotNotice) => void) {
  const { WYSendEventManager: manager } = NativeModules;
  // An iPhone hands events on to those only who listen to the module that sends them.
  if (!isAndroid() && !manager) return () => undefined;
  if (!isAndroid()) manager.startObserving();
  let waiting: string[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  const deliver = () => {
    const notices = waiting;
    waiting = [];
    timer = undefined;
    for (const text of notices) {
      const notice = recordIn(text);
      if (notice) receive(notice);
    }
  };
  const subscription = new NativeEventEmitter(isAndroid() ? undefined : manager).addListener(
    'IOT_NOTICE',
    (text: string) => {
      waiting.push(text);
      timer ??= setTimeout(deliver, 0);
    },
  );
  return () => {
    subscription.remove();
    clearTimeout(timer);
  };
}

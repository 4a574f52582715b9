import { DeviceEventEmitter, NativeModules } from 'react-native';
import { recordIn } from '../shell/json';
import { isAndroid } from '../shell/phone';

/** What a device reported, as the host passes it on. */
export interface IotNotice {
  did?: string;
  pid?: string;
  productId?: string;
  msgDeviceId?: string | number;
  alert?: string;
  aps?: { alert?: string };
  content?: { appProperties?: unknown; properties?: unknown };
}

export interface ContainerState {
  state: string;
  moduleName?: string;
}

export const containerResumed = 'WYTQContainerStateChangeEventOnResume';
export const containerPaused = 'WYTQContainerStateChangeEventOnPause';

/**
 * Hands on each notice of a device, in order, on a later turn than the host's event: what arrived together is drawn
 * together. A notice that is not JSON is none of ours.
 */
export function listenToNotices(receive: (notice: IotNotice) => void) {
  if (!isAndroid()) NativeModules.WYSendEventManager?.startObserving();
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
  const subscription = DeviceEventEmitter.addListener('IOT_NOTICE', (text: string) => {
    waiting.push(text);
    timer ??= setTimeout(deliver, 0);
  });
  return () => {
    subscription.remove();
    clearTimeout(timer);
  };
}

/** Asks the host to report when it covers the module's container and when it brings it to the front again. */
export function observeContainer() {
  NativeModules.WYContainerStateManager?.addContainerStateListener();
  return () => NativeModules.WYContainerStateManager?.removeContainerStateListener();
}

export function listenToContainer(receive: (state: ContainerState) => void) {
  const subscription = DeviceEventEmitter.addListener('WYContainerState', receive);
  return () => subscription.remove();
}

import { DeviceEventEmitter, NativeModules } from 'react-native';

interface ContainerState {
  state: string;
  moduleName?: string;
}

type Listener = (state: ContainerState) => void;

export const containerResumed = 'WYTQContainerStateChangeEventOnResume';

let listeners: Listener[] = [];
let latest: string | undefined;

/** A host may tell both ways; the second time is no news. */
function hear(state: ContainerState) {
  if (state.state === latest) return;
  latest = state.state;
  for (const listen of [...listeners]) listen(state);
}

/**
 * Asks the host to report when it covers the module's container and when it brings it to the front again. Some hosts call
 * the listener that they are given, others send an event.
 */
export function observeContainer() {
  latest = undefined;
  const { WYContainerStateManager: manager } = NativeModules;
  if (manager) withListener(manager.addContainerStateListener);
  const subscription = DeviceEventEmitter.addListener('WYContainerState', hear);
  return () => {
    subscription.remove();
    if (manager) withListener(manager.removeContainerStateListener);
  };
}

/** React Native throws when a native method is given more than it takes. */
function withListener(call: (listener?: Listener) => void) {
  try {
    call(hear);
  } catch {
    call();
  }
}

/** Whether another page of the host app lies over the module. */
export const isCovered = () => latest !== undefined && latest !== containerResumed;

export function listenToContainer(listener: Listener) {
  listeners.push(listener);
  return () => {
    listeners = listeners.filter((other) => other !== listener);
  };
}

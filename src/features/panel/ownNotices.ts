import { useEffect, useRef, useState } from 'react';
import type { IotNotice } from '../../core/bridge/iotNotices';
import { listenToReturns } from '../../core/screen/useReturned';
import { isSeen } from '../../core/screen/useWhileSeen';
import { appStore } from '../../core/shell/deviceApp';
import { pushCenter } from '../../core/shell/pushCenter';
import type { StartStep } from '../../core/shell/start';
import { isOnlineNow, thingModel } from './panel';
import { readAfterReport, readDevice, stopReading } from './readDevice';
import { useNavigation } from './routes';
import { seldom } from './seldom';
import { own } from './template';
import { entryOf, type Named, named } from './thingModel';
import { valuesStore } from './values';

/** A notice names its device in one of two ways. */
function isOwn({ pid, did, productId, msgDeviceId }: IotNotice) {
  const launched = appStore.getState().app.extendParam;
  const isLaunched = (product: unknown, device: unknown) =>
    String(product) === String(launched.productId) && String(device) === String(launched.deviceId);
  return isLaunched(pid, did) || isLaunched(productId, msgDeviceId);
}

function take({ content }: IotNotice) {
  const { appProperties, properties } = (content ?? {}) as Record<string, Named | undefined>;
  if (appProperties) valuesStore.dispatch.values.take(appProperties);
  if (properties) valuesStore.dispatch.values.take(followed(properties));
}

/** Of a device that has left or come back there is nothing but a notice, or its new state. */
function mayHaveComeOrGone({ content }: IotNotice) {
  const told = { ...Object(content?.appProperties), ...Object(content?.properties) };
  if ('DeviceState' in told) return (String(told.DeviceState) === '1') !== isOnlineNow();
  return Object.keys(told).length === 0;
}

/** What the product doesn't have counts only where a cell follows it by its ref. */
function followed(properties: Named): Named {
  const { properties: known } = thingModel();
  const { values } = valuesStore.getState();
  const counts = ([name]: [string, unknown]) => entryOf(known, name) || own(values, name);
  return Object.fromEntries(Object.entries(named(known, properties)).filter(counts));
}

/** A phone that was away may have missed notices. */
function lookAgain() {
  readDevice().catch(() => undefined);
  valuesStore.dispatch.values.readAgain();
}

/** From here on, what changes on the device shows by itself. */
export const followDevice: StartStep = {
  run() {
    const hear = (notice: IotNotice) => {
      if (!isOwn(notice)) return;
      // Whoever comes back has everything read anew. But when a device left can only be known now.
      if (isSeen() || mayHaveComeOrGone(notice)) readAfterReport();
      take(notice);
    };
    pushCenter.registerReceiver(hear);
    const stopListening = listenToReturns(lookAgain);
    return () => {
      stopReading();
      stopListening();
      pushCenter.removeReceiver(hear);
    };
  },
};

interface Kind {
  /** Alarms are the host's to show, and news only to what lists them. */
  isAlarm?: boolean;
}

/** For a cell that wants more of a notice than its values. */
export function useNotices(hear: (notice: IotNotice) => void, { isAlarm = false }: Kind = {}) {
  const latest = useRef(hear);
  latest.current = hear;
  useEffect(() => {
    const receiver = (notice: IotNotice) => {
      const alerts = Boolean(notice.alert || notice.aps?.alert);
      if (isOwn(notice) && alerts === isAlarm) latest.current(notice);
    };
    pushCenter.registerReceiver(receiver);
    return () => pushCenter.removeReceiver(receiver);
  }, [isAlarm]);
}

/**
 * For what is asked again when the device has reported something. While nobody sees the page nothing is asked: whoever comes
 * back to it asks anyway.
 */
export function useNews(reload: () => Promise<unknown>, kind?: Kind) {
  const { isFocused } = useNavigation();
  const [asking] = useState(() => seldom(async () => isFocused() && isSeen() && reload()));
  useEffect(() => asking.stop, [asking]);
  useNotices(asking.want, kind);
}

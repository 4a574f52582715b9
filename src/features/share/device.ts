import { useShallow } from 'zustand/shallow';
import { appStore, type LaunchValues } from '../../core/shell/deviceApp';
import type { DeviceInfo } from './records';

/** Decides on the cloud's path for everything that is done with a device. */
export type DeviceKind = 'smart' | 'bluetoothLock' | 'other';

/** The device that the module was opened for. */
export interface Device {
  productId: string;
  deviceId: string;
  channelId: string;
  kind: DeviceKind;
  isDeviceBluetooth: boolean;
  isChime: boolean;
}

export function deviceOf(launch: LaunchValues): Device {
  const { productId = '', deviceId = '', channelId = '', isDeviceBluetooth, devCatalog } = launch;
  return {
    productId,
    deviceId,
    channelId,
    kind: productId ? 'smart' : isDeviceBluetooth ? 'bluetoothLock' : 'other',
    isDeviceBluetooth: Boolean(isDeviceBluetooth),
    isChime: String(devCatalog).toLowerCase() === 'chime',
  };
}

/** Stays the same while the cloud tells nothing new of it, so that no screen is drawn again for that. */
export const useDevice = () => appStore.useStore(useShallow(({ app }) => deviceOf(app.extendParam)));

/** The name of its model, as far as the host or the cloud has told it. */
export const knownModel = () => String(appStore.getState().app.extendParam.deviceModelName ?? '');

/** The host does not always say what it opens the module for; the cloud knows. */
export function rememberDevice({ deviceModelName = '', catalog, isDeviceBluetooth }: DeviceInfo) {
  const { extendParam } = appStore.getState().app;
  const known = { ...extendParam, deviceModelName, devCatalog: catalog ?? extendParam.devCatalog };
  appStore.dispatch.app.update({ extendParam: isDeviceBluetooth ? { ...known, isDeviceBluetooth } : known });
}

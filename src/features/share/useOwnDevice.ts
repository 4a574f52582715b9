import { appStore } from '../../core/shell/deviceApp';
import { useLoad } from '../../device/useLoad';
import { type Device, deviceOf, rememberDevice } from './device';
import { failureOf, tellFailure } from './failures';
import type { DeviceInfo } from './records';
import { shareApi } from './shareApi';

/** The device that its owner shares, as far as the cloud has told of it, with a picture of it. */
export function useOwnDevice(device: Device) {
  const { answer: info = {}, reload } = useLoad(() => identify(device), { once: true, onFailure });
  const model = info.deviceModelName || device.deviceModelName;
  const { answer: picture } = useLoad(
    async () => (device.kind !== 'smart' && model ? shareApi.getModelPicture(model) : info.icon),
    { about: `${device.kind} ${model}`, once: true, onFailure },
  );
  return { info, picture, reload };
}

/** Where there is no network, the list of the shares says so. */
function onFailure(reason: unknown) {
  if (failureOf(reason).code) tellFailure(reason);
}

/** The kind of a device decides where its details are, and only the cloud knows it for certain. */
async function identify(device: Device): Promise<DeviceInfo | undefined> {
  const basics = await shareApi.getDevice(device).catch(() => undefined);
  if (basics) rememberDevice(basics);
  const { extendParam } = appStore.getState().app;
  const { kind } = deviceOf(extendParam);
  return kind === 'smart' && basics ? basics : shareApi.getDetails({ ...device, kind });
}

import { wasLost } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { appStore } from '../../core/shell/deviceApp';
import { tellFailure, whyFailed } from '../../device/failures';
import { type Device, deviceOf, rememberDevice } from './device';
import type { DeviceInfo } from './records';
import { shareApi } from './shareApi';

/** The device that its owner shares, as far as the cloud has told of it, with a picture of it. */
export function useOwnDevice(device: Device) {
  const { answer, loading, failed, reason, reload } = useLoad(() => identify(device), { once: true });
  const info = answer ?? {};
  // Smart devices come with a picture of their own; of the others the cloud has one for each model.
  const model = device.kind === 'smart' ? '' : info.deviceModelName || device.deviceModelName;
  const { answer: modelPicture } = useLoad(async () => model && shareApi.getModelPicture(model), {
    about: model,
    once: true,
    onFailure: tellRefusal,
  });
  return {
    info,
    picture: model ? modelPicture : info.icon,
    /** Why there is nothing to tell of the device. */
    trouble: failed ? whyFailed(reason) : undefined,
    loading,
    reload,
  };
}

/** A picture that the network lost is missed by nobody. */
function tellRefusal(reason: unknown) {
  if (!wasLost(reason)) tellFailure(reason);
}

/** The kind of a device decides where its details are, and only the cloud knows it for certain. */
async function identify(device: Device): Promise<DeviceInfo | undefined> {
  const basics = await shareApi.getDevice(device).catch(() => undefined);
  if (basics) rememberDevice(basics);
  const { extendParam } = appStore.getState().app;
  const { kind } = deviceOf(extendParam);
  return kind === 'smart' && basics ? basics : shareApi.getDetails({ ...device, kind });
}

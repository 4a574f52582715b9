import { wasLost } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { tellFailure } from '../../device/failures';
import { type Device, knownModel } from './device';
import { identify } from './identify';
import type { DeviceInfo } from './records';
import { shareApi } from './shareApi';

/** The device that its owner shares, as far as the cloud has told of it, with a picture of it. */
export function useOwnDevice(device: Device) {
  const { answer, ...loaded } = useLoad(() => identify(device), { once: true });
  const info: DeviceInfo = answer?.info ?? {};
  // Smart devices come with a picture of their own; of the others the cloud has one for each model.
  const model = device.kind === 'smart' ? '' : info.deviceModelName || knownModel();
  const { answer: modelPicture } = useLoad(async () => model && shareApi.getModelPicture(model), {
    about: model,
    once: true,
    onFailure: tellRefusal,
  });
  return { ...loaded, info, picture: model ? modelPicture : info.icon };
}

/** A picture that the network lost is missed by nobody. */
function tellRefusal(reason: unknown) {
  if (!wasLost(reason)) tellFailure(reason);
}

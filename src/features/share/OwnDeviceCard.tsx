import type { ReactNode } from 'react';
import { wasLost } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { tellFailure } from '../../device/failures';
import { DeviceCard } from '../../device/shares/DeviceCard';
import { type Device, knownModel } from './device';
import { pictureOf } from './devicePicture';
import type { DeviceInfo } from './records';
import { shareApi } from './shareApi';
import { useTexts } from './texts';

interface OwnDeviceCardProps {
  device: Device;
  /** Missing while the cloud is asked. */
  info?: DeviceInfo;
  /** What can be done with the device. */
  children: ReactNode;
}

/** The device that its owner shares. Its picture may come later, and draws nothing else again. */
export function OwnDeviceCard({ device, info, children }: OwnDeviceCardProps) {
  const t = useTexts();
  // Smart devices come with a picture of their own; of the others the cloud has one for each model.
  const model = device.kind === 'smart' ? '' : info?.deviceModelName || knownModel();
  const { answer: modelPicture } = useLoad(async () => model && shareApi.getModelPicture(model), {
    about: model,
    once: true,
    onFailure: tellRefusal,
  });
  const name = device.kind === 'bluetoothLock' ? info?.deviceName : info?.name;
  return (
    <DeviceCard
      name={info && (name ?? '')}
      note={
        info?.deviceModelName &&
        t('common_named_value', { name: t('deviceshare_shareduser_model'), value: info.deviceModelName })
      }
      picture={pictureOf(info ?? {}, model ? modelPicture : info?.icon)}
    >
      {children}
    </DeviceCard>
  );
}

/** A picture that the network lost is missed by nobody. */
function tellRefusal(reason: unknown) {
  if (!wasLost(reason)) tellFailure(reason);
}

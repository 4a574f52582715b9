import { memo, type ReactNode } from 'react';
import { DeviceTreeRow } from '../../../device/devices/DeviceTreeRow';
import { asOneView, partsOf } from '../../../device/devices/deviceTree';
import type { HomeDevice } from '../records';
import { DeviceLines } from './DeviceLines';

interface HomeDeviceRowProps {
  device: HomeDevice;
  /** Where devices are picked. */
  choice?: 'chosen' | 'free';
  onPress?: (deviceId: string) => void;
  /** Stands in the way of unfolding: rows that are put in order are all alike. */
  handle?: ReactNode;
}

/** A device of a home. It is drawn anew only when something about itself has changed. */
export const HomeDeviceRow = memo(function HomeDeviceRow({
  device,
  choice,
  onPress,
  handle,
}: HomeDeviceRowProps) {
  const { deviceId = '' } = device;
  return (
    <DeviceTreeRow
      device={device}
      parts={handle === undefined ? partsOf(asOneView(device)) : undefined}
      choice={choice}
      onPress={() => onPress?.(deviceId)}
      statusDot
      linesOf={(one) => <DeviceLines device={one} />}
      controlOf={(one) => one === device && handle}
      elementId="allDevice_disableSord_sortDevice_100010"
      foldId="allDevice_childDeviceShow_100004"
    />
  );
});

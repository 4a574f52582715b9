import { useEffect } from 'react';
import { Icon } from '../../../../core/ui/Icon';
import { actionOf } from '../../actions';
import type { NodeProps } from '../../page/useNode';
import { hasNewFirmware, isGuest, isOnline, useDevice } from '../../panel';
import { useKnown, valuesStore } from '../../values';
import { DeviceHead } from './DeviceHead';

/** The device as it tells of itself. The template says where a press leads. */
export function DeviceHeadCell(cell: NodeProps) {
  const device = useDevice();
  const name = useText('deviceName') ?? device.name;
  const version = useText('deviceVersion') ?? device.version;
  const owner = useText('shareUser');
  const picture = useText('shareUserAvator');
  useEffect(() => valuesStore.dispatch.values.load([{ identifier: 'DeviceInfo' }]), []);

  return (
    <DeviceHead
      cell={cell}
      name={name}
      version={version}
      owner={owner ? { name: owner, picture } : undefined}
      isNew={hasNewFirmware(device) && !isGuest(device)}
      isPale={!isOnline(device)}
      onPress={actionOf(cell)}
    >
      <Icon name="qrCode" size={20} />
    </DeviceHead>
  );
}

/** Nothing where the device could not be asked. */
function useText(output: string) {
  const { value } = useKnown(`DeviceInfo.${output}`);
  return value === undefined ? undefined : String(value);
}

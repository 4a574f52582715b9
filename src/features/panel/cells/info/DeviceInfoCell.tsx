import type { NodeProps } from '../../page/useNode';
import { hasNewFirmware, useDevice } from '../../panel';
import { useNavigation } from '../../routes';
import { DeviceHead } from './DeviceHead';

/** The device itself, and the way to all that is known of it. */
export function DeviceInfoCell(cell: NodeProps) {
  const { push } = useNavigation();
  const device = useDevice();
  return (
    <DeviceHead
      cell={cell}
      name={device.name}
      version={device.version}
      owner={{ name: device.ownerNickname, picture: device.ownerUserIcon }}
      isNew={hasNewFirmware(device)}
      onPress={() => push('setting', { cell: cell.node.id })}
    />
  );
}

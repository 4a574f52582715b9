import type { NodeProps } from '../../page/useNode';
import { isGuest, isOnline, useDevice } from '../../panel';
import { CellRow } from '../CellRow';

/** The Wi-Fi network of the device, and for its owner the way to another one. */
export function NetworkCell(cell: NodeProps) {
  const device = useDevice();
  return (
    <CellRow
      cell={cell}
      glyph="wifi4"
      title="network_networkConf"
      value={isOnline(device) ? device.wifiInfo?.ssid : '—'}
      offline="grey"
      to={isGuest(device) ? undefined : 'DeviceNetworkConfiguration'}
    />
  );
}

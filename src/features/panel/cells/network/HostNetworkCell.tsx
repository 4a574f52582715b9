import { host } from '../../../../core/bridge/operations';
import { deviceCalls } from '../../deviceCalls';
import { Value } from '../../page/Note';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice, useOnline } from '../../panel';
import { CellRow } from '../CellRow';
import { useTold } from '../useTold';

interface Connection {
  SSID?: string;
  intensity?: string | number;
}

const readConnection = () => deviceCalls.call('WifiCurrentConnectInfo') as Promise<Connection>;

/** The Wi-Fi network that the device reports, and for its owner the host's own page for it. */
export function HostNetworkCell(cell: NodeProps) {
  const isOnline = useOnline();
  const { told, tellNewer, ...reading } = useTold(readConnection);
  const { SSID: ssid, intensity } = told ?? {};

  async function open() {
    const { deviceId, productId } = launchedDevice();
    if (!isOnline) {
      await host.openOfflineNetwork({ deviceId });
      return;
    }
    const found = await host.onlineNetwork({ deviceId, productId, channelId: '0', ssid, intensity });
    if (found?.ssid) tellNewer({ SSID: found.ssid, intensity: found.intensity });
  }

  return (
    <CellRow
      cell={cell}
      glyph="wifi4"
      title="network_networkConf"
      value={<Value of={reading}>{ssid}</Value>}
      guest="grey"
      onPress={() => open().catch(() => undefined)}
    />
  );
}

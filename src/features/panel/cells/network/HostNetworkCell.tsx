import { useState } from 'react';
import { host } from '../../../../core/bridge/operations';
import { useLoad } from '../../../../core/screen/useLoad';
import { deviceCalls } from '../../deviceCalls';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice, useOnline } from '../../panel';
import { CellRow } from '../CellRow';

interface Connection {
  SSID?: string;
  intensity?: string | number;
}

const readConnection = () => deviceCalls.call('WifiCurrentConnectInfo') as Promise<Connection>;

/** The Wi-Fi network that the device reports, and for its owner the host's own page for it. */
export function HostNetworkCell(cell: NodeProps) {
  const isThere = useOnline();
  const { answer, failed } = useLoad(readConnection);
  // What the host's page tells counts until the device has told something newer.
  const [chosen, setChosen] = useState<{ over?: Connection; connection: Connection }>();
  const { SSID: ssid, intensity } = (chosen?.over === answer && chosen?.connection) || answer || {};

  async function open() {
    const { deviceId, productId } = launchedDevice();
    if (!isThere) {
      await host.openOfflineNetwork({ deviceId });
      return;
    }
    const found = await host.onlineNetwork({ deviceId, productId, channelId: '0', ssid, intensity });
    if (found?.ssid)
      setChosen({ over: answer, connection: { SSID: found.ssid, intensity: found.intensity } });
  }

  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_ds_wifi"
      title="network_networkConf"
      value={ssid ?? (failed ? '--' : '')}
      guest="grey"
      onPress={() => open().catch(() => undefined)}
    />
  );
}

import type { ClientUA, DeviceTriple } from '../bridge/hostRecords';
import { host } from '../bridge/operations';
import { decodeJson } from '../cloud/base64';
import { serviceConfig } from './serviceConfig';
import { isAtLeast } from './versions';

/** Whether a camera has several lenses; nothing where the host app is too old to know. */
export async function hasSeveralLenses(camera: Partial<DeviceTriple>, sinceHost: string) {
  const { clientVersion = '' } = decodeJson<ClientUA>(serviceConfig.clientUA);
  if (!camera.deviceId || !isAtLeast(sinceHost, clientVersion)) return undefined;
  const { refs } = await host.getDeviceInfo(camera as DeviceTriple);
  return refs?.includes('cm_multiCamera');
}

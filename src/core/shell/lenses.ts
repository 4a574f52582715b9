/*
 * Answers from `serviceConfig` where the camera is already known, and otherwise asks the host and
 * remembers what it said.
 */
import type { ClientUA, DeviceTriple } from '../bridge/hostRecords';
import { host } from '../bridge/operations';
import { decodeJson } from '../cloud/base64';
import { serviceConfig } from './serviceConfig';
import { isAtLeast } from './versions';

/** Whether a camera has several lenses; nothing where the host app is too old to know. */
export async function hasSeveralLenses(camera: Partial<DeviceTriple>, sinceHost: string) {
  const { clientVersion = '' } = decodeJson<ClientUA>(serviceConfig.clientUA);
  const { deviceId } = camera;
  if (!deviceId || !isAtLeast(sinceHost, clientVersion)) return undefined;
  const known = serviceConfig.severalLenses[deviceId];
  if (known !== undefined) return known;
  const { refs } = await host.getDeviceInfo({ ...camera, deviceId });
  const several = refs?.includes('cm_multiCamera');
  // A new object is assigned because `unopened` may share the current one. Writing into it would
  // let a camera's answer outlive `resetServiceConfig`.
  serviceConfig.severalLenses = { ...serviceConfig.severalLenses, [deviceId]: several };
  return several;
}

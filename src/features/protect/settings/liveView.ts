import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { inspectionApi } from '../inspection/inspectionApi';
import { typesPassword } from './PasswordDialog';

/**
 * The only way in which inspections come to see a camera's live picture. Where a password of the user's own guards that,
 * it is asked for each time. Tells whether they may; without an answer of the cloud they may not.
 */
export async function grantLiveView(camera: DeviceTriple, isStillThere: () => boolean) {
  const { encryptMode } = await inspectionApi.getEncryption(camera);
  const isGuarded = encryptMode === 'custom';
  if (isGuarded && !(isStillThere() && (await typesPassword(camera.deviceId)))) return false;
  await inspectionApi.setSwitches(camera, { authStatus: 'on' });
  return true;
}

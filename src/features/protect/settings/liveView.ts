import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { inspectionApi } from '../inspection/inspectionApi';
import { typesPassword } from './PasswordDialog';

/**
 * Whether the user may let inspections see a camera's live picture. Where a password of the user's own guards that, it is
 * asked for each time; without an answer of the cloud they may not.
 */
export async function mayGrantLiveView(camera: DeviceTriple, isStillThere: () => boolean) {
  const { encryptMode } = await inspectionApi.getEncryption(camera);
  return encryptMode !== 'custom' || (isStillThere() && typesPassword(camera.deviceId));
}

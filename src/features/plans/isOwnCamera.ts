import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { plansApi } from './plansApi';
import { product } from './product';

/** Whether a camera is the maker's own, where that matters. A host that doesn't say leaves it to the cloud. */
export async function isOwnCamera(camera: DeviceTriple, told?: boolean) {
  if (told !== undefined) return told;
  if (!product().favoursOwnCameras || !camera.deviceId) return undefined;
  return (await plansApi.getService(camera)).deviceInfo?.velkaroPaasFlag;
}

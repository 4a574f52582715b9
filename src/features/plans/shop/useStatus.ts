import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useLoad } from '../../../core/screen/useLoad';
import { useKeptCamera } from '../planCache';
import { plansApi } from '../plansApi';
import { useNavigation } from '../routes';

/** How a camera is served. Its own page has just asked, except where the host has opened the shop for it. */
export function useStatus(camera: DeviceTriple) {
  const { canGoBack } = useNavigation();
  const kept = useKeptCamera(camera)?.service;
  const isKnown = !camera.deviceId || (kept !== undefined && canGoBack());
  const { answer = kept } = useLoad(async () => (isKnown ? undefined : plansApi.getService(camera)), {
    about: camera.deviceId,
    once: true,
  });
  return answer?.strategyStatus;
}

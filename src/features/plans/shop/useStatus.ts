import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useLoad } from '../../../core/screen/useLoad';
import { useKeptCamera } from '../planCache';
import { plansApi } from '../plansApi';

/** How a camera is served. Where the host has opened the shop for it, its own page may not have asked yet. */
export function useStatus(camera: DeviceTriple) {
  const kept = useKeptCamera(camera)?.service;
  const { answer = kept } = useLoad(
    async () => (camera.deviceId && !kept ? plansApi.getService(camera) : undefined),
    { about: camera.deviceId, once: true },
  );
  return answer?.strategyStatus;
}

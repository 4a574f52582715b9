import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { requireField } from '../../../core/cloud/requireField';
import { useLoad } from '../../../core/screen/useLoad';
import { useKeptPlans } from '../planCache';
import { plansApi } from '../plansApi';

/**
 * What the cloud sells for a camera or an account. What the phone has kept can be looked at meanwhile, but its prices may
 * be old, and it knows nothing of the camera's lenses.
 */
export function useGoods(camera: DeviceTriple) {
  const kept = useKeptPlans(({ goods }) => goods);
  const load = useLoad(async () => requireField(await plansApi.getGoods(camera), 'groupItems'), {
    about: camera.deviceId,
  });
  return { ...load, goods: load.answer ?? kept, isCertain: !load.loading && !load.failed };
}

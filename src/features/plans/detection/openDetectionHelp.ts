import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { openPlansPage } from '../openPlansPage';
import { product } from '../product';

/** The page that says why the AI may have told nothing. */
export function openDetectionHelp(
  { deviceId, channelId, productId }: DeviceTriple,
  velkaroPaasFlag?: unknown,
) {
  const chargeType = product().goodsType;
  return openPlansPage('switchDetail', { chargeType, velkaroPaasFlag, deviceId, channelId, productId });
}

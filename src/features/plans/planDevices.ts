import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { t } from '../../service/texts';

/** A camera that a plan may cover. Each lens of a camera with several comes as one of its own. */
export interface PlanDevice extends DeviceTriple {
  isMultiCamera?: unknown;
  /** Its own plan renews itself. */
  renewFlag?: unknown;
  /** It belongs to the maker's own cloud platform. */
  velkaroPaasFlag?: unknown;
}

type Folded<Device> = Device & { multiViewChannelList?: Device[] };

/** One entry for each camera, which stands under its first channel with its lenses in it. */
export function foldLenses<Device extends PlanDevice>(devices: readonly Device[]): Folded<Device>[] {
  const folded: Folded<Device>[] = [];
  for (const device of devices) {
    const { deviceId, productId, isMultiCamera } = device;
    const camera = folded.find(
      (entry) => isMultiCamera && entry.deviceId === deviceId && entry.productId === productId,
    );
    if (camera?.multiViewChannelList) camera.multiViewChannelList.push(device);
    else folded.push(isMultiCamera ? { ...device, channelId: '0', multiViewChannelList: [device] } : device);
  }
  return folded;
}

/** Whether a plan with so many seats can take the camera. */
export function fits(
  { renewFlag, velkaroPaasFlag, multiViewChannelList = [] }: Folded<PlanDevice>,
  { seats, ownPlatformOnly = false }: { seats: number; ownPlatformOnly?: boolean },
) {
  return !renewFlag && (!ownPlatformOnly || Boolean(velkaroPaasFlag)) && multiViewChannelList.length <= seats;
}

/** How many of a plan's seats are taken: "1/4". The lenses of one camera may fill more than there are. */
export function seatsText({
  bindDeviceNum,
  allowDeviceNum,
  virtualCamera,
}: {
  bindDeviceNum: number;
  allowDeviceNum: number;
  virtualCamera?: number;
}) {
  if (!virtualCamera) return `${bindDeviceNum}/${allowDeviceNum}`;
  return `${virtualCamera}/${Math.max(allowDeviceNum, virtualCamera)}`;
}

/** How many cameras a price is for. */
export const cameraCountText = (count: number) =>
  count === 1 ? t('good.model.deviceNumber.single') : t('good.model.deviceNumber.more', { number: count });

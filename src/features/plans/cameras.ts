import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { deviceFields } from '../payment/makeOrder';
import type { Plan, PlanCamera } from './records';

/** A camera as the host and the cloud name it, without all that is known of it. */
export const tripleOf = (camera: DeviceTriple): DeviceTriple => ({
  deviceId: camera.deviceId,
  channelId: undefined,
  productId: undefined,
  ...deviceFields(camera),
});

/** Tells cameras apart. */
export function keyOf(camera: DeviceTriple) {
  const { deviceId, channelId, productId = '' } = tripleOf(camera);
  return `${deviceId}_${channelId}_${productId}`;
}

/** Those that are not among the others, too. */
export function without<Camera extends DeviceTriple>(
  cameras: readonly Camera[],
  others: readonly DeviceTriple[],
) {
  const keys = others.map(keyOf);
  return cameras.filter((camera) => !keys.includes(keyOf(camera)));
}

export const areSame = (some: readonly DeviceTriple[], others: readonly DeviceTriple[]) =>
  without(some, others).length + without(others, some).length === 0;

/** A camera with all its lenses, if it has several. */
export type FoldedCamera = PlanCamera & { multiViewChannelList?: PlanCamera[] };

/** One entry for each camera, which stands under its first channel with its lenses in it. */
export function foldLenses(cameras: readonly PlanCamera[]) {
  const folded: FoldedCamera[] = [];
  for (const camera of cameras) {
    const { deviceId, productId } = camera;
    const isLens = String(camera.isMultiCamera) === 'true';
    const met = folded.find(
      (entry) => isLens && entry.deviceId === deviceId && entry.productId === productId,
    );
    if (met?.multiViewChannelList) met.multiViewChannelList.push(camera);
    else folded.push(isLens ? { ...camera, channelId: '0', multiViewChannelList: [camera] } : camera);
  }
  return folded;
}

/** Each lens takes a seat of a plan. */
export const seatsFor = (cameras: readonly FoldedCamera[]) =>
  cameras.reduce((sum, { multiViewChannelList }) => sum + (multiViewChannelList?.length || 1), 0);

/** Whether a plan can take one more camera with so many lenses. One that has ended takes none. */
export function hasRoom(plan: Plan, lenses = 1) {
  const { strategyStatus, bindDeviceNum, allowDeviceNum, virtualCamera } = plan;
  return strategyStatus !== 'expired' && (virtualCamera || bindDeviceNum) + lenses <= allowDeviceNum;
}

/** Ends soon, but protects until then. */
export const isRunning = ({ strategyStatus }: { strategyStatus?: string }) =>
  strategyStatus === 'using' || strategyStatus === 'soonExpired';

/** A subscription whose last payment has failed. It goes on once a card can be charged. */
export const isUnpaid = ({ strategyStatus, renewFlag }: Plan) => strategyStatus === 'expired' && renewFlag;

/** It is paid again by itself, or for the first time once a free plan has ended. */
export const isSubscription = (plan: Plan) => plan.renewFlag && !isUnpaid(plan);

/** Where a plan stands among the user's. */
export const tabWith = (plan: Plan) => (isRunning(plan) ? 'using' : 'waiting');

/** How many of a plan's seats are taken: "1/4". The lenses of one camera may fill more than there are. */
export function seatsText({
  bindDeviceNum,
  allowDeviceNum,
  virtualCamera,
}: Pick<Plan, 'bindDeviceNum' | 'allowDeviceNum' | 'virtualCamera'>) {
  if (!virtualCamera) return `${bindDeviceNum}/${allowDeviceNum}`;
  return `${virtualCamera}/${Math.max(allowDeviceNum, virtualCamera)}`;
}

import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { type CameraKey, cameraOf, seatsOf } from './cameras';
import { goodItems } from './goods';
import { addPlan, endTrialOffer, link, plansOf } from './planState';
import type { PlanProduct } from './records';

const taken = 13503;
const week = 7 * 86_400;

/** Free plans: a camera has one, once. */
export const trials: CloudCalls = {
  'strategy.storage.FreeStrategyDetail': (camera: CameraKey, state) => {
    // One that came with an order is gone once that is delivered.
    plansOf('protect', state);
    const { trials, boundTrials } = state.plans;
    if (!trials.includes(camera.deviceId)) return {};
    const found = cameraOf(camera, state);
    const terms = { level: 'Basic', serviceTime: week, allowDeviceNum: found ? seatsOf(found) : 1 };
    if (!boundTrials.includes(camera.deviceId)) return { ...terms, hasBindGoods: 0, onlyFeeStrategyDays: 7 };
    const { goodsId, isRenew, channelNum, level, ...good } =
      goodItems.find(({ goodsId }) => goodsId === 'plus-1-month') ?? goodItems[0];
    return {
      ...terms,
      serviceTime: 30 * 86_400,
      hasBindGoods: 1,
      onlyFeeStrategyDays: 7,
      bindGoodsData: { ...good, id: goodsId, specJson: JSON.stringify({ isRenew, channelNum, level }) },
    };
  },
  'vas.protect.ObtainFreeStrategy': (camera: CameraKey, state) => {
    if (!state.plans.trials.includes(camera.deviceId)) refuse(taken);
    return obtain(camera, 'protect', state);
  },
  'vas.glintra.ObtainFreeStrategy': (camera: CameraKey, state) => {
    if (!state.snapshots.trials[camera.deviceId]) refuse(taken);
    return obtain(camera, 'glintra', state);
  },
};

function obtain(camera: CameraKey, product: PlanProduct, state: CloudState) {
  const found = cameraOf(camera, state) ?? refuse(taken);
  endTrialOffer(product, camera.deviceId, state);
  const terms = { level: 'Basic', serviceTime: week, seats: seatsOf(found), renews: false, isFree: true };
  const plan = addPlan({ product, orderNo: `trial-of-${found.key}`, ...terms }, state);
  link(plan, [found.key], state);
  return { id: plan.id };
}

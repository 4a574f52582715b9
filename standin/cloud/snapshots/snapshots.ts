import type { CloudCalls, CloudState } from '../family';
import { type CameraKey, cameraOf, seatsOf } from '../plans/cameras';
import { figuresOfWeek, sumOf } from '../plans/figures';
import { snapshotItems } from '../plans/goods';
import { plansOf, toldPlan } from '../plans/planState';
import { served } from '../plans/service';
import { refuse } from '../refuse';
import { questions } from './questions';

type OnOff = 'on' | 'off';

export const firstDay = () => ({
  /** What was switched, by camera; the rest is on. */
  switches: { 'cam-1': { pet: 'off', package: 'off' } } as Record<string, Record<string, OnOff>>,
  /** Cameras that can have a free plan, by whether it comes alone or before a subscription. */
  trials: { 'cam-2': 'plain', 'cam-5': 'bound' } as Record<string, 'plain' | 'bound'>,
  /** The guide is shown to each user once. */
  isGuided: false,
  questions,
});

const notForSale = 13504;
const week = 7 * 86_400;

/** How the cloud keeps a camera's snapshots, and what it has found in them. */
export const calls: CloudCalls = {
  'vas.glintra.DeviceStrategyList': (camera: CameraKey, state) => {
    const { device, plans, status, name, since } = served(camera, 'glintra', state);
    return {
      deviceName: name,
      deviceModelPic: device.icon,
      strategyStatus: status,
      freeStrategyStatus: 'notExist',
      serviceEndTime: '',
      accompanyDays: Math.ceil(since),
      extraRights: hasAi(plans[0]) ? ['recognizeImg', 'sdCardRecordDownload'] : ['sdCardRecordDownload'],
      // In no order.
      strategyList: plans.map((plan) => toldPlan(plan, state)).reverse(),
    };
  },
  'vas.glintra.BeginnerGuideFlag': (_, { snapshots }) => {
    const showGuide = !snapshots.isGuided;
    snapshots.isGuided = true;
    return { showGuide };
  },
  'vas.glintra.FreeStrategyDetail': ({ deviceId, channelId }: CameraKey, state) => {
    const camera = cameraOf({ deviceId, channelId }, state);
    if (camera?.device.foreign) refuse(notForSale);
    // One that came with an order is gone once that is delivered.
    plansOf('glintra', state);
    const trial = state.snapshots.trials[deviceId];
    if (!trial) return {};
    const terms = { serviceTime: week, level: 'Basic', allowDeviceNum: camera ? seatsOf(camera) : 1 };
    if (trial === 'plain') return { ...terms, hasBindGoods: 0, onlyFeeStrategyDays: 7 };
    const { goodsId, ...goods } = snapshotItems.find(({ isRenew }) => isRenew === 1)!;
    const bindGoodsData = { ...goods, id: goodsId, mktPrice: 3.99 };
    return { ...terms, hasBindGoods: '1', bindGoodsData: { ...bindGoodsData, specJson: '{}' } };
  },

  'vas.glintra.FreeStrategyResult': (camera: CameraKey, state) => {
    const { device, plans, name } = served(camera, 'glintra', state);
    const strategyList = plans.map((plan) => ({
      ...toldPlan(plan, state),
      strategyType: plan.isFree ? 0 : plan.renews ? 3 : 1,
    }));
    return { strategyList, deviceName: name, deviceModelPic: device.icon };
  },

  'vas.glintra.DeviceSwitchGet': (camera: CameraKey, state) => ({
    switchList: Object.entries(switchesOf(camera, state)).map(([switchType, switchValue]) => ({
      switchType,
      switchValue,
    })),
  }),
  'vas.glintra.DeviceSwitchSet': (
    { switchType, switchValue, ...camera }: CameraKey & { switchType: string; switchValue: OnOff },
    state,
  ) => {
    const { deviceId } = camera;
    const switches = switchesOf(camera, state);
    if (!switches[switchType]) refuse(13500);
    state.snapshots.switches[deviceId] = { ...switches, [switchType]: switchValue };
  },
  // Types come as numbers and as texts.
  'vas.glintra.TodayAIRecordOverview': (camera: CameraKey, state) => {
    const [{ figures }] = detected(camera, state);
    const found = figures.map(({ name, count }) => ({
      type: name === 2004 ? '2004' : name,
      typeCount: count,
    }));
    return { aiCount: [...found, { type: 2099, typeCount: 1 }] };
  },
  'vas.glintra.EventCloudPictureData': (camera: CameraKey, state) => {
    const { plans } = served(camera, 'glintra', state);
    const days = detected(camera, state);
    const found = sumOf(days);
    if (!hasAi(plans[0])) return { eventCount: found, aiRecordCount: 0 };
    return {
      eventCount: 2 * found,
      aiRecordCount: found,
      sumAICount: [2003, 2001, 2004].map((type) => ({ type, typeCount: sumOf(days, type) })),
      // The days come in no order, and each tells only what was found.
      daysAICount: [3, 0, 6, 1, 5, 2, 4].map((day) => ({
        date: days[day].date,
        aiCount: days[day].figures
          .filter(({ count }) => count > 0)
          .map(({ name, count }) => ({ type: name === 2003 ? '2003' : name, typeCount: count })),
      })),
    };
  },

  'charge.info.GetVasFAQList': (_, { snapshots }) => ({ items: snapshots.questions }),
};

const detected = (camera: CameraKey, state: CloudState) =>
  figuresOfWeek(
    [2001, 2003, 2004],
    served(camera, 'glintra', state).since,
    (day, index) => ((day + 4) * (index + 3)) % 7,
  );

const hasAi = (plan?: { level: string }) => plan?.level === 'Plus';

/** Only a plan with AI has more to switch than whether pictures are kept. */
function switchesOf(camera: CameraKey, state: CloudState): Record<string, OnOff> {
  const { plans } = served(camera, 'glintra', state);
  const types = hasAi(plans[0]) ? ['vehicle', 'person', 'smoke', 'package', 'pet'] : [];
  return {
    ...Object.fromEntries(types.map((type) => [type, 'on'])),
    pictureStorage: 'on',
    ...state.snapshots.switches[camera.deviceId],
  };
}

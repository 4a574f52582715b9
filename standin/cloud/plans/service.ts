import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { type CameraKey, cameraOf } from './cameras';
import { figuresOfWeek, sumOf } from './figures';
import { dateText, isOver, periodOf, plansOfCamera, statusOf, toldPlan } from './planState';
import type { PlanProduct } from './records';

const deviceGone = 12100;

/** How a camera is protected, and what that has brought in the last days. */
export const service: CloudCalls = {
  'vas.protect.DeviceStrategyList': (camera: CameraKey, state) => {
    const { device, plans, status, name, since } = served(camera, 'protect', state);
    const [first] = plans;
    const hasMore = first && first.level !== 'Entry';
    const isRunning = status === 'using' || status === 'soonExpired';
    return {
      strategyStatus: status,
      strategyList: plans.map((plan) => toldPlan(plan, state)),
      deviceInfo: { deviceName: name, deviceModelPic: device.icon, velkaroPaasFlag: !device.foreign },
      expiredTime: status === 'expired' ? dateText(periodOf(first)?.end ?? 0) : '',
      freeStrategyStatus: state.plans.trials.includes(device.deviceId) ? 'existNotUsed' : 'notExist',
      fourBall: Boolean(device.onMobileData),
      extraRights: [
        'storageStrategy',
        'deviceShareStrategy',
        'localRecordDownload',
        'securityReportStrategy',
      ],
      humanAlarmStrategy: Boolean(isRunning && hasMore && !device.foreign),
      inspectionStrategy: Boolean(isRunning && hasMore && !device.foreign),
      accompanyDays: Math.ceil(since),
      guideFlag: state.plans.unguided.includes(device.deviceId),
      popRemind: state.plans.remindsOfStock,
    };
  },
  'vas.protect.CloseGuide': (_, { plans }) => {
    plans.unguided = [];
  },
  'vas.protect.DeviceRemindSet': (_, { plans }) => {
    plans.remindsOfStock = false;
  },
  'vas.protect.StrategyRightsUpgradePop': (_, { plans }) => ({ popFlag: plans.hasNewRight }),
  'vas.protect.UpgradeStrategyRights': (_, { plans }) => {
    plans.hasNewRight = false;
  },

  'vas.protect.QueryRecordStatisticsByWeek': (camera: CameraKey, state) => recorded(camera, state),
  'vas.protect.QueryAIRecordStatisticsDetailByWeek': (camera: CameraKey, state) => {
    const days = detected(camera, state);
    return {
      ...recorded(camera, state),
      daysAICount: days.map(({ date, figures }) => ({
        date,
        info: figures.map(({ name, count }) => ({ typeNumber: name, typeCount: String(count) })),
      })),
      sumAICount: types.map((typeNumber) => ({ typeNumber, typeCount: sumOf(days, typeNumber) })),
    };
  },
  'vas.inspection.DeviceReportOverview': (camera: CameraKey, state) => {
    const all = sumOf(inspected(camera, state));
    const found = Array.from({ length: all }, (_, index) => troubles[index % troubles.length]);
    return {
      unnormalTypeCount: [...new Set(found)].map((type) => ({
        type,
        value: found.filter((other) => other === type).length,
      })),
    };
  },
  'vas.inspection.DevUnnormalCountDaily': (camera: CameraKey, state) => ({
    unnormalCountDaily: inspected(camera, state).map(({ date, figures }) => ({
      date,
      periodDetail: figures.map(({ name, count }) => ({ type: name, count: String(count) })),
    })),
  }),
  'vas.inspection.InspectionWorkingData': (camera: CameraKey, state) => ({
    exceptNum: sumOf(inspected(camera, state)),
    serviceDays: Math.ceil(served(camera, 'protect', state).since),
  }),
};

/** Plans that are over are told only where no other is there. */
export function served(camera: CameraKey, product: PlanProduct, state: CloudState) {
  const found = cameraOf(camera, state) ?? refuse(deviceGone);
  const all = plansOfCamera(found.key, product, state);
  const valid = all.filter((plan) => !isOver(plan));
  const plans = valid.length > 0 ? valid : all.slice(-1);
  const status = plans[0] ? statusOf(plans[0]) : 'notExist';
  return {
    device: found.device,
    name: found.name,
    plans,
    status: status === 'waiting' ? 'using' : status,
    /** How many days ago that began. */
    since: Math.max(Date.now() - (plans[0]?.startAt ?? Date.now()), 0) / 86_400_000,
  };
}

const types = ['2001', '2002', '2003', '2004'];
const rounds = ['am', 'pm', 'night'];
const troubles = ['clarity', 'networkStatus', 'clarity', 'videoNoise', 'storage', 'clarity', 'devStatus'];

const detected = (camera: CameraKey, state: CloudState) =>
  figuresOfWeek(
    types,
    served(camera, 'protect', state).since,
    (day, index) => (day * (index + 3) + index) % 9,
  );

const inspected = (camera: CameraKey, state: CloudState) =>
  figuresOfWeek(rounds, served(camera, 'protect', state).since, (day, index) => (day + index) % 3);

/** Every recording in which something was detected, and half as many more. */
function recorded(camera: CameraKey, state: CloudState) {
  const aiRecordCnt = sumOf(detected(camera, state));
  const recordCnt = Math.round(aiRecordCnt * 1.5);
  return { recordCnt, aiRecordCnt, useSpace: recordCnt * 13.1 * 1024 ** 2 };
}

import { dayBefore } from '../../../src/core/shell/dates';
import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { type CameraKey, cameraOf } from './cameras';
import { dateText, isOver, periodOf, plansOfCamera, statusOf, toldPlan } from './planState';
import type { PlanProduct } from './records';

const deviceGone = 12100;

/** How a camera is protected, and what that has brought in the last days. */
export const service: CloudCalls = {
  'vas.protect.DeviceStrategyList': (camera: CameraKey, state) => {
    const { device, plans, status, name } = served(camera, 'protect', state);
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
      accompanyDays: first?.startAt ? Math.ceil((Date.now() - first.startAt) / 86_400_000) : 0,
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

  'vas.protect.QueryRecordStatisticsByWeek': () => week,
  'vas.protect.QueryAIRecordStatisticsDetailByWeek': () => ({
    ...week,
    daysAICount: lastDays((day) =>
      types.map((typeNumber, index) => ({ typeNumber, typeCount: (day * (index + 3) + index) % 9 })),
    ).map(({ date, of }) => ({ date, info: of })),
    sumAICount: types.map((typeNumber, index) => ({ typeNumber, typeCount: 31 - index * 7 })),
  }),
  'vas.inspection.DeviceReportOverview': () => ({
    unnormalTypeCount: [
      { type: 'clarity', value: 5 },
      { type: 'networkStatus', value: 3 },
      { type: 'videoNoise', value: 2 },
      { type: 'storage', value: 2 },
      { type: 'unnormalBrightness', value: 1 },
      { type: 'devStatus', value: 1 },
    ],
  }),
  'vas.inspection.DevUnnormalCountDaily': () => ({
    unnormalCountDaily: lastDays((day) =>
      ['am', 'pm', 'night'].map((type, index) => ({ type, count: (day + index) % 3 })),
    ).map(({ date, of }) => ({ date, periodDetail: of })),
  }),
  'vas.inspection.InspectionWorkingData': () => ({ exceptNum: 14, serviceDays: 96 }),
};

/** Plans that are over are told only where no other is there. */
export function served(camera: CameraKey, product: PlanProduct, state: CloudState) {
  const found = cameraOf(camera, state) ?? refuse(deviceGone);
  const all = plansOfCamera(found.key, product, state);
  const valid = all.filter((plan) => !isOver(plan));
  const plans = valid.length > 0 ? valid : all.slice(-1);
  const status = plans[0] ? statusOf(plans[0]) : 'notExist';
  return { device: found.device, name: found.name, plans, status: status === 'waiting' ? 'using' : status };
}

const week = { useSpace: 1.62 * 1024 ** 3, recordCnt: 128, aiRecordCnt: 57 };
const types = ['2001', '2002', '2003', '2004'];

const lastDays = <Of>(tell: (day: number) => Of) =>
  Array.from({ length: 7 }, (_, ago) => ({
    date: dayBefore(ago),
    of: tell(ago),
  }));

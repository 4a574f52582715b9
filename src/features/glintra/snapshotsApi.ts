import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { requireField } from '../../core/cloud/requireField';
import { Post, type ServicePostOptions } from '../../core/cloud/servicePost';
import { dayOf } from '../../core/language/dates';
import { failureOf } from '../../core/screen/failures';
import { countsOf, type TypeCount, weekOf } from '../plans/detection/counts';
import { plansApi } from '../plans/plansApi';
import type { CameraService, Plan } from '../plans/records';
import { planIn } from '../plans/serviceOf';
import { trialDaysOf } from '../plans/trial/trial';

interface Switch {
  switchType: string;
  switchValue: string;
}

interface WeekReply {
  eventCount?: number;
  aiRecordCount?: number;
  sumAICount?: TypeCount[];
  daysAICount?: { date: string; aiCount?: TypeCount[] }[];
}

type TrialReply = CameraService['deviceInfo'] & {
  strategyList?: (Plan & { strategyType: number | string })[];
};

const pictures = 'pictureStorage';

/** The cloud has no plan for the camera. */
const notForSale = 13504;

/** What the cloud is asked about a camera's snapshots, beside its plans. */
export const snapshotsApi = {
  async getSwitches(camera: DeviceTriple) {
    const answer = await Post<{ switchList?: Switch[] }>('vas.glintra.DeviceSwitchGet', camera);
    const switches = requireField(answer, 'switchList').switchList.map(({ switchType, switchValue }) => ({
      name: switchType,
      on: switchValue === 'on',
    }));
    return {
      keeps: switches.find(({ name }) => name === pictures)?.on,
      ai: switches.filter(({ name }) => name !== pictures),
    };
  },
  keepPictures: (camera: DeviceTriple, on: boolean) => write(camera, pictures, on),
  detect: (camera: DeviceTriple, aiType: string, on: boolean) => write(camera, aiType, on),

  async getTodaysCounts(camera: DeviceTriple) {
    const date = dayOf(new Date());
    const { aiCount } = await Post<{ aiCount?: TypeCount[] }>('vas.glintra.TodayAIRecordOverview', {
      ...camera,
      date,
    });
    return countsOf(aiCount);
  },

  /** What the last seven days brought. */
  async getWeek(camera: DeviceTriple) {
    const answer = await Post<WeekReply>('vas.glintra.EventCloudPictureData', camera);
    const { eventCount, aiRecordCount, sumAICount, daysAICount = [] } = answer;
    return {
      eventCount,
      aiRecordCount,
      total: countsOf(sumAICount),
      days: weekOf(daysAICount.map(({ date, aiCount }) => ({ date, counts: countsOf(aiCount) }))),
    };
  },

  /** Whether a plan can be had for the camera, and for how many days a free one. */
  async getOffer(camera: DeviceTriple) {
    try {
      return { canBuy: true, trialDays: trialDaysOf(await plansApi.getTrial(camera)) };
    } catch (reason) {
      if (failureOf(reason).code !== notForSale) throw reason;
      return { canBuy: false, trialDays: undefined };
    }
  },

  /** The free plan that a camera has got, and the subscriptions behind it. */
  async getTrialResult(camera: DeviceTriple, options?: ServicePostOptions) {
    const answer = await Post<TrialReply>('vas.glintra.FreeStrategyResult', camera, options);
    const { strategyList, ...device } = requireField(answer, 'strategyList');
    const ofType = (type: number) =>
      strategyList.filter(({ strategyType }) => Number(strategyType) === type).map(planIn);
    return { device, trial: ofType(0).at(-1), next: ofType(3) };
  },

  /** The cloud says yes to each user once. */
  wantsGuide: async () =>
    Boolean((await Post<{ showGuide?: boolean }>('vas.glintra.BeginnerGuideFlag')).showGuide),
};

const write = (camera: DeviceTriple, switchType: string, on: boolean) =>
  Post(
    'vas.glintra.DeviceSwitchSet',
    { ...camera, switchType, switchValue: on ? 'on' : 'off' },
    { unreported: true },
  );

import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { Post } from '../../core/cloud/servicePost';
import { dayOf } from '../../core/language/dates';
import { countsOf, type TypeCount } from '../plans/detection/counts';

type OnOff = 'on' | 'off';

interface Told {
  switchInfo?: { rightsName: string; status: OnOff }[];
  /** Empty where the plan has no inspection. */
  inspectionSwitchInfo?: { inspectSwitch?: OnOff; pushStatus?: OnOff; authStatus?: OnOff };
}

const storage = 'storageSwitch';

/** What the cloud may do for a camera, as far as the camera's plan allows it. */
export const switchesApi = {
  async getSwitches(camera: DeviceTriple) {
    const { switchInfo: switches = [], inspectionSwitchInfo = {} } = await Post<Told>(
      'vas.protect.DeviceSwitchGet',
      camera,
    );
    const { inspectSwitch, pushStatus, authStatus } = inspectionSwitchInfo;
    const kept = switches.find(({ rightsName }) => rightsName === storage);
    return {
      keeps: kept && kept.status === 'on',
      ai: switches
        .filter(({ rightsName }) => rightsName !== storage)
        .map(({ rightsName: name, status }) => ({ name, on: status === 'on' })),
      hasInspection: Boolean(inspectSwitch || pushStatus || authStatus),
      inspects: inspectSwitch === 'on',
      reports: pushStatus === 'on',
      seesLiveView: authStatus === 'on',
    };
  },

  /** How much of each kind the AI has found today, by the number of its events. */
  async getTodaysCounts(camera: DeviceTriple) {
    const { daysAICount } = await Post<{ daysAICount?: TypeCount[] }>(
      'vas.protect.QueryAIRecordStatisticsByDay',
      { ...camera, date: dayOf(new Date()) },
    );
    return countsOf(daysAICount);
  },

  /** One switch by itself. */
  getSwitch: (camera: DeviceTriple, rightType: string, rightName: string) =>
    Post<{ status?: OnOff }>('vas.protect.VasSwitchGet', { ...camera, rightName, rightType }),
  /** Where the page is on which the cloud answers what people ask about protection. */
  async getQuestionsPage() {
    const { config } = await Post<{ config?: { faqUrl?: string } }>(
      'charge.info.GetChargeServerExtendConfigs',
      { chargeType: 'vipStrategy' },
    );
    return config?.faqUrl;
  },

  keepRecordings: (camera: DeviceTriple, on: boolean) => write(camera, 'storageStrategy', storage, on),
  detect: (camera: DeviceTriple, aiType: string, on: boolean) =>
    write(camera, 'humanAlarmStrategy', aiType, on),
};

export type ProtectSwitches = Awaited<ReturnType<typeof switchesApi.getSwitches>>;

const write = (camera: DeviceTriple, rightType: string, rightName: string, on: boolean) =>
  Post('vas.protect.VasSwitchSet', { ...camera, rightName, rightType, status: on ? 'on' : 'off' });

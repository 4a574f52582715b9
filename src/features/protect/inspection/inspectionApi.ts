import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { encryptText } from '../../../core/cloud/encryptText';
import { requireField } from '../../../core/cloud/requireField';
import { Post, type ServicePostOptions } from '../../../core/cloud/servicePost';
import { todayText } from '../../../core/language/dates';
import { beforeWriting } from '../../../core/screen/failures';
import type { DetectionItem, DetectionItems, LensReport, PastReport, Round, RoundTime, Run } from './records';

const ask = <Data = void>(call: string, params: object, options?: ServicePostOptions) =>
  Post<Data>(`vas.inspection.${call}`, params, options);

/** What is written back goes back as it came. */
const whole = { keepsNulls: true };

/** These calls also refuse inside a successful reply. */
async function write(call: string, params: object) {
  const reply = await ask<{ result?: string } | undefined>(call, params);
  if (reply?.result !== 'success') throw { code: notDone, result: reply?.result };
}

/** Not a code of the cloud's: it has answered, and not done what it was asked to. */
const notDone = 10_001;

type Switches = Partial<Record<'inspectSwitch' | 'pushStatus' | 'authStatus', 'on' | 'off'>>;

/** What the cloud is asked about its daily inspections. Passwords of devices end in this file. */
export const inspectionApi = {
  async isInspected(camera: DeviceTriple) {
    const { inspectSwitch } = await ask<Switches>('GetDevSwitchInfo', { deviceList: [camera] });
    return inspectSwitch === 'on';
  },
  setSwitches: (camera: DeviceTriple, switches: Switches) =>
    write('SetDevSwitch', { deviceList: [camera], ...switches }),
  /** "custom" where a password of the user's own guards what the camera sees. */
  getEncryption: (camera: DeviceTriple) => ask<{ encryptMode?: string }>('GetDeviceEncryptMode', camera),
  checkPassword: (deviceId: string, password: string) =>
    ask<{ valid?: boolean; code?: string }>('SecretKeyVerify', {
      deviceId,
      secretKey: encryptText(password, deviceId),
    }),

  async getRounds(camera: DeviceTriple): Promise<Round[]> {
    const { result = [] } = await ask<{ result?: RoundReply[] }>('DevInspectTimeMap', {
      timeStr: todayText(),
      ...camera,
    });
    return result.map(({ reportDataArr, ...round }) => ({
      ...round,
      run: reportDataArr?.length ? runOf(reportDataArr) : undefined,
    }));
  },

  /** The inspections of a day, one after the other. */
  async getDay(camera: DeviceTriple, day: string): Promise<Run[]> {
    const { devInspectList = [] } = await ask<{ devInspectList?: LensReply[] }>('DeviceReportDetail', {
      timeStr: day,
      ...camera,
    });
    const runs = new Map<string, LensReply[]>();
    for (const report of devInspectList) {
      runs.set(report.requestId, [...(runs.get(report.requestId) ?? []), report]);
    }
    return [...runs.values()].map(runOf).sort(byTime);
  },

  async getHistory(camera: DeviceTriple) {
    const { reportList = [], devicePassword } = await ask<{
      reportList?: PastReport[];
      devicePassword?: string;
    }>('DeviceReportList', camera);
    return { reports: reportList, readKey: keyReader(camera, devicePassword) };
  },

  getDailyReports: () => ask<{ reportList?: PastReport[] }>('DailyReportList', {}),
  getDailyReport: (report: { id: string }) => ask<PastReport>('DailyReportDetail', report),

  sendFeedback: (id: string, checks: string[]) => ask('ReportFeedBack', { id, content: checks.join(',') }),

  /** Whether the user has said that a problem is solved, or is not: null before that. Without a record nothing is asked. */
  getSolution: (reportId: string, type: string) =>
    ask<{ solution?: unknown }>('SolutionStatusGet', { reportId, type }, { keepsNulls: true }),
  setSolution: (
    problem: { id: string; type: string; status: number | string },
    solution: 'solved' | 'unsolved',
  ) => ask('ReportStatusSet', { ...problem, solutionStatus: solution }),

  async getRoundTimes(cameras: DeviceTriple[]) {
    const times = await ask<{ inspectTimeSwicth: RoundTime[] }>(
      'GetDevInspectTime',
      { deviceList: cameras },
      whole,
    );
    return requireField(times, 'inspectTimeSwicth').inspectTimeSwicth;
  },
  /** A round is written whole, and another phone may have changed the rest of it since. */
  async changeRoundTime(
    cameras: DeviceTriple[],
    shown: RoundTime,
    change: Partial<RoundTime>,
    orderId?: string,
  ) {
    const rounds = await beforeWriting(inspectionApi.getRoundTimes(cameras));
    const now = rounds.find(({ index }) => index === shown.index);
    const round = { ...shown, ...now, ...change };
    await write('SetDevInspectTime', {
      deviceList: cameras,
      inspectTimeSwicth: [{ ...round, inspectSwitch: round.switchStatus === 'on' }],
      orderId,
    });
    return round;
  },

  async getItems(camera: DeviceTriple) {
    const { detectionItems, hasOtherStrategyDev } = await ask<{
      detectionItems: { [Category in keyof DetectionItems]: DetectionItem[] | null };
      hasOtherStrategyDev?: boolean | null;
    }>('GetDeviceDetectionItem', camera, whole);
    const { device, picture } = detectionItems;
    return {
      items: { device: device ?? [], picture: picture ?? [] },
      hasOthers: Boolean(hasOtherStrategyDev),
    };
  },
  /** Without a camera, for all that have a plan. */
  setItems: (detectionItem: DetectionItem[], camera?: DeviceTriple) =>
    camera
      ? ask('SetDeviceDetectionItem', { detectionItem, ...camera, productId: camera.productId || '-1' })
      : ask('UnifyDevDetectionItem', { detectionItem }),
};

/** The device's own password comes along with a report. */
type LensReply = LensReport & { devicePassword?: string };
type RoundReply = Omit<Round, 'run'> & { reportDataArr?: LensReply[] };

function runOf(replies: LensReply[]): Run {
  const [first] = replies;
  return {
    reports: replies.map(({ devicePassword, ...report }) => report),
    createTime: first.createTime ?? '',
    readKey: keyReader(first, first.devicePassword),
  };
}

/** Those without a time come last, in the order in which the cloud names them. */
function byTime({ createTime: one }: Run, { createTime: other }: Run) {
  if (one === other) return 0;
  return one && (one < other || !other) ? -1 : 1;
}

/** Asks the host once for the key to a device's pictures. */
function keyReader({ deviceId, productId }: DeviceTriple, encryptSecret = '') {
  let asked: Promise<string | undefined> | undefined;
  return () => {
    asked ??= host.getDevicesPwd([{ deviceId, encryptSecret, productId }]).then(
      (keys) => keys[deviceId]?.cloudKey,
      () => {
        asked = undefined;
        return undefined;
      },
    );
    return asked;
  };
}

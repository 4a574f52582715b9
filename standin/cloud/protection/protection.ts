import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import settings from 'build-settings';
import type { CloudCalls, CloudState } from '../family';
import { refuse } from '../refuse';
import { type Inspected, type Inspection, inspectedCameras } from './cameras';

export const firstDay = inspectedCameras;

type Camera = { deviceId: string };
type Cameras = { deviceList: Camera[] };
type OnOff = 'on' | 'off';

const deviceGone = 12100;

export const calls: CloudCalls = {
  'vas.protect.DeviceSwitchGet': ({ deviceId }: Camera, state) => {
    const { keepsRecordings, ai, inspection } = cameraOf(deviceId, state);
    return {
      inspectionSwitchInfo: inspection ?? {},
      switchInfo: [
        ...Object.entries(ai).map(([rightsName, status]) => ({ rightsName, status })),
        { rightsName: 'storageSwitch', status: keepsRecordings },
      ],
    };
  },
  'vas.protect.VasSwitchSet': (
    { deviceId, rightName, status }: Camera & { rightName: string; status: OnOff },
    state,
  ) => {
    const camera = cameraOf(deviceId, state);
    if (rightName === 'storageSwitch') camera.keepsRecordings = status;
    else camera.ai[rightName] = status;
  },
  'vas.protect.QueryAIRecordStatisticsByDay': () => ({
    daysAICount: [
      { typeNumber: '2001', typeCount: 12 },
      { typeNumber: '2004', typeCount: 3 },
    ],
  }),

  'vas.inspection.GetDevSwitchInfo': ({ deviceList: [{ deviceId }] }: Cameras, state) =>
    cameraOf(deviceId, state).inspection ?? {},
  // Whoever asks may see the live picture: only so is a client found out that forgot the password.
  'vas.inspection.SetDevSwitch': ({ deviceList, ...switches }: Cameras & Record<string, OnOff>, state) => {
    for (const { deviceId } of deviceList) Object.assign(cameraOf(deviceId, state).inspection!, switches);
    return { result: 'success' };
  },
  'vas.inspection.GetDeviceEncryptMode': ({ deviceId }: Camera, state) => ({
    encryptMode: cameraOf(deviceId, state).password ? 'custom' : 'default',
  }),
  'vas.inspection.SecretKeyVerify': ({ deviceId, secretKey }: Camera & { secretKey: string }, state) => ({
    valid: decrypted(secretKey, deviceId) === cameraOf(deviceId, state).password,
  }),

  'vas.inspection.GetDevInspectTime': ({ deviceList }: Cameras, state) => ({
    inspectTimeSwicth: cameraOf(deviceList[0].deviceId, state).rounds.map(({ found, ...slot }) => ({
      ...slot,
      inspectTime: String(Math.floor(slot.timeTimp / 3600)),
      inspectMinute: slot.timeTimp % 3600 ? '30' : '00',
    })),
  }),
  'vas.inspection.SetDevInspectTime': (
    { deviceList, inspectTimeSwicth: [slot] }: Cameras & { inspectTimeSwicth: WrittenRound[] },
    state,
  ) => {
    if (slot.inspectSwitch !== (slot.switchStatus === 'on')) return { result: 'fail' };
    for (const { deviceId } of deviceList) {
      const round = cameraOf(deviceId, state).rounds.find(({ index }) => index === slot.index);
      if (!round) return { result: 'fail' };
      Object.assign(round, { timeTimp: slot.timeTimp, switchStatus: slot.switchStatus });
    }
    return { result: 'success' };
  },

  'vas.inspection.DevInspectTimeMap': ({ deviceId }: Camera, state) => {
    const camera = cameraOf(deviceId, state);
    return {
      result: camera.rounds.map(({ found, switchStatus, timeTimp }) => ({
        reportType: switchStatus === 'off' ? 'notOpen' : found ? verdictOf(found) : 'noReport',
        timeTimp,
        reportDataArr: switchStatus === 'on' && found ? reportsOf(found, camera) : [],
      })),
    };
  },
  'vas.inspection.DeviceReportList': ({ deviceId }: Camera, state) => {
    const camera = cameraOf(deviceId, state);
    return {
      devicePassword: camera.password ?? '',
      reportList: allOf(camera).map((inspection) => ({
        id: inspection.id,
        time: inspection.time,
        authStatus: inspection.authStatus,
        inspectionResult: verdictOf(inspection),
        reportJson: JSON.stringify(Object.assign({}, ...inspection.faults)),
        imgUrl: pictureOf(camera, 0),
      })),
    };
  },
  'vas.inspection.DeviceReportDetail': ({ deviceId, timeStr }: Camera & { timeStr: string }, state) => {
    const camera = cameraOf(deviceId, state);
    const ofDay = allOf(camera).filter(({ time }) => time.startsWith(timeStr));
    return { devInspectList: ofDay.flatMap((inspection) => reportsOf(inspection, camera)) };
  },
  'vas.inspection.ReportFeedBack': ({ id }: { id: string }, state) => {
    inspectionOf(id, state).hasFeedback = true;
  },
  'vas.inspection.SolutionStatusGet': ({ reportId, type }: { reportId: string; type: string }, state) => ({
    solution: inspectionOf(reportId, state).solved?.[type] ?? '',
  }),
  'vas.inspection.ReportStatusSet': (
    { id, type, solutionStatus }: { id: string; type: string; solutionStatus: string },
    state,
  ) => {
    const inspection = inspectionOf(id, state);
    inspection.solved = { ...inspection.solved, [type]: solutionStatus };
  },

  'vas.inspection.GetDeviceDetectionItem': ({ deviceId }: Camera, state) => ({
    detectionItems: cameraOf(deviceId, state).items,
    hasOtherStrategyDev: deviceId === 'cam-2',
  }),
  'vas.inspection.SetDeviceDetectionItem': ({ deviceId, detectionItem }: Camera & Items, state) => {
    keepItems(cameraOf(deviceId, state), detectionItem);
  },
  'vas.inspection.UnifyDevDetectionItem': ({ detectionItem }: Items, state) => {
    for (const camera of Object.values(state.protection)) keepItems(camera, detectionItem);
  },
};

/** It says twice whether it runs. */
type WrittenRound = Inspected['rounds'][number] & { inspectSwitch: boolean };

interface Items {
  detectionItem: Inspected['items']['device'];
}

function keepItems(camera: Inspected, all: Items['detectionItem']) {
  const { length } = camera.items.device;
  camera.items = { device: all.slice(0, length), picture: all.slice(length) };
}

const cameraOf = (deviceId: string, { protection }: CloudState) => protection[deviceId] ?? refuse(deviceGone);

/** The newest first. */
const allOf = ({ rounds, past }: Inspected) => [
  ...rounds.flatMap(({ found = [] }) => found).reverse(),
  ...past,
];

const inspectionOf = (id: string, { protection }: CloudState) =>
  Object.values(protection)
    .flatMap(allOf)
    .find((inspection) => inspection.id === id) ?? refuse(10404);

const verdictOf = ({ faults }: Inspection) =>
  faults.some((fault) => Object.keys(fault).length > 0) ? 'abnormal' : 'normal';

const pictureOf = ({ deviceId }: Inspected, lens: number) =>
  `https://pictures.standin.test/preview-${deviceId}-${lens}.png`;

const deviceChecks = ['devStatus', 'networkStatus', 'storage', 'cloudDecode', 'privacyMask'];
const pictureChecks = ['videoShake', 'videoNoise', 'clarity', 'highBrightness', 'lowBrightness'];

/** One report for each lens. An inspection without a picture has only looked at the device. */
function reportsOf(inspection: Inspection, camera: Inspected) {
  const { id, time: createTime, authStatus, hasFeedback } = inspection;
  return camera.lenses.map((lens, index) => {
    const faults = inspection.faults[index] ?? {};
    const check = (category: string) => (type: string) => ({ type, category, status: faults[type] ?? 0 });
    const sawPicture = authStatus === 'on' && !deviceChecks.some((type) => faults[type]);
    return {
      ...{ id: index ? `${id}-${index}` : id, requestId: id, createTime, authStatus, ...lens },
      deviceId: camera.deviceId,
      productId: '',
      deviceName: camera.name,
      devicePassword: camera.password ?? '',
      inspectionResult: Object.keys(faults).length > 0 ? 'abnormal' : 'normal',
      feedbackStatus: hasFeedback ? 'feedback' : 'unFeedback',
      bigImg: sawPicture ? pictureOf(camera, index) : '',
      inspectResult: [
        ...deviceChecks.map(check('device')),
        ...(sawPicture ? pictureChecks.map(check('picture')) : []),
      ],
    };
  });
}

/** The cloud knows how passwords are hidden on their way. */
function decrypted(text: string, seed: string) {
  const key = bytesToHex(md5(utf8ToBytes(seed.toUpperCase() + settings.encryptionKeySuffix)));
  const cipher = cbc(utf8ToBytes(key), utf8ToBytes(settings.encryptionVector));
  try {
    return new TextDecoder().decode(
      cipher.decrypt(Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0))),
    );
  } catch {
    return undefined;
  }
}

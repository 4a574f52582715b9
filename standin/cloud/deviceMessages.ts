import { deviceOf, rightsOf } from './devices';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

type DeviceId = { deviceId: string };

/** What a smart device has reported. */
export interface DeviceMessage {
  alarmId: number;
  deviceId: string;
  /** The event behind it, by its number in the thing model. */
  refId: string;
  /** 20240305T070809 */
  time: string;
  title: string;
}

const refused = { parameters: 10003, noRights: 12003 };

const events = {
  tooWarm: { refId: '5001', title: 'The lamp was too warm and dimmed itself' },
  leftOn: { refId: '5002', title: 'The light has been on for four hours' },
  powerCut: { refId: '5003', title: 'Back after a power cut' },
  report: { refId: '5004', title: 'Nobody is to read this report' },
};

/** So many days ago, in the phone's own time. */
function momentOf(daysAgo: number, time: string) {
  const day = new Date();
  day.setDate(day.getDate() - daysAgo);
  const parts = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  return `${parts.map((part) => String(part).padStart(2, '0')).join('')}T${time}`;
}

/** A day with a few messages, one with many, and others with none. */
const told: [event: keyof typeof events, daysAgo: number, time: string][] = [
  ['tooWarm', 0, '001508'],
  ['report', 0, '001000'],
  ['leftOn', 0, '000342'],
  ['powerCut', 0, '000007'],
  ...Array.from({ length: 24 }, (_, index): [keyof typeof events, number, string] => [
    index % 5 ? 'leftOn' : 'tooWarm',
    1,
    `${String(23 - index).padStart(2, '0')}3000`,
  ]),
  ['powerCut', 3, '184501'],
];

export const firstDay = (): DeviceMessage[] =>
  ['lamp-1', 'ann-lamp'].flatMap((deviceId, device) =>
    told.map(([event, daysAgo, time], index) => ({
      alarmId: (device + 1) * 1000 + index,
      deviceId,
      time: momentOf(daysAgo, time),
      ...events[event],
    })),
  );

export const calls: CloudCalls = {
  'iot.message.GetIotAlarmMessageByRefIdList': (
    {
      deviceId,
      beginTime,
      endTime,
      refId,
    }: DeviceId & { beginTime: string; endTime: string; refId: string[] },
    state,
  ) => {
    mayRead(deviceId, state);
    return {
      alarms: state.deviceMessages.filter(
        (message) =>
          message.deviceId === deviceId &&
          refId.includes(message.refId) &&
          message.time >= beginTime &&
          message.time <= endTime,
      ),
    };
  },

  'iot.message.DeleteIotMessage': ({ deviceId, alarmIds }: DeviceId & { alarmIds: number[] }, state) => {
    mayRead(deviceId, state);
    const isMeant = (message: DeviceMessage) =>
      message.deviceId === deviceId && alarmIds.includes(message.alarmId);
    if (!state.deviceMessages.some(isMeant)) refuse(refused.parameters, { desc: 'This message is gone.' });
    state.deviceMessages = state.deviceMessages.filter((message) => !isMeant(message));
  },
};

/** A guest reads them only where the owner lets them. */
function mayRead(deviceId: string, state: CloudState) {
  const { owner } = deviceOf(deviceId, state);
  if (owner && !rightsOf(deviceId, state)?.includes('message')) refuse(refused.noRights);
}

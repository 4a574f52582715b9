/*
 * Keeps the messages that smart devices have reported and answers the calls that list, page and
 * delete them. `firstDay` turns the short table in `told` into full messages with ids and with
 * times relative to today. Each handler first asks `mayRead`, then filters the shared
 * `deviceMessages` by device. Times are fixed-width text, so comparing them as strings puts them
 * in order of time.
 */
import { deviceOf, rightsOf } from './devices';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

type DeviceId = { deviceId: string };

/** From a page's first message on, or after the one that is named. */
type AlarmQuestion = DeviceId & { beginTime: string; endTime: string; beginAlarmId: number; count: number };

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

const lamp = {
  tooWarm: { refId: '5001', title: 'The lamp was too warm and dimmed itself' },
  leftOn: { refId: '5002', title: 'The light has been on for four hours' },
  powerCut: { refId: '5003', title: 'Back after a power cut' },
  report: { refId: '5004', title: 'Nobody is to read this report' },
};
const robot = {
  stuck: { refId: '13001', title: 'The robot is stuck and needs your help' },
  binFull: { refId: '13002', title: 'The dust bin is full' },
};

/** So many days ago, in the phone's own time. */
function momentOf(daysAgo: number, time: string) {
  const day = new Date();
  // `setDate` carries over months: three days before 1 March 2024 is 27 February, which gives
  // `20240227T184501` for the time `184501`.
  day.setDate(day.getDate() - daysAgo);
  const parts = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  // Padding keeps months and days at two digits; without it the string comparisons in the handlers
  // would fail.
  return `${parts.map((part) => String(part).padStart(2, '0')).join('')}T${time}`;
}

type Told = [event: { refId: string; title: string }, daysAgo: number, time: string];

/** A day with a few messages, one with many, and others with none. */
const ofLamp: Told[] = [
  [lamp.tooWarm, 0, '001508'],
  [lamp.report, 0, '001000'],
  [lamp.leftOn, 0, '000342'],
  [lamp.powerCut, 0, '000007'],
  ...Array.from({ length: 24 }, (_, index): Told => {
    // Counts down from 23:30 to 00:30, newest first like the rest of the list. Every fifth
    // message, from the first on, is `tooWarm`.
    const hour = String(23 - index).padStart(2, '0');
    return [index % 5 ? lamp.leftOn : lamp.tooWarm, 1, `${hour}3000`];
  }),
  [lamp.powerCut, 3, '184501'],
];

const told: Record<string, Told[]> = {
  'lamp-1': ofLamp,
  'ann-lamp': ofLamp,
  'sampler-1': ofLamp,
  'robot-1': [
    [robot.binFull, 0, '001208'],
    [robot.stuck, 0, '000951'],
  ],
};

/**
 * Ids run on across devices, so they are unique although three devices share one list: `lamp-1`
 * has 1000 to 1028, and `ann-lamp` starts at 1029. The times are worked out at the call, so today
 * is the day the state was made.
 */
export const firstDay = (): DeviceMessage[] =>
  Object.entries(told)
    .flatMap(([deviceId, messages]) => messages.map((message) => [deviceId, ...message] as const))
    .map(([deviceId, event, daysAgo, time], index) => ({
      alarmId: 1000 + index,
      deviceId,
      time: momentOf(daysAgo, time),
      ...event,
    }));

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
    // Both ends of the period count, and the matches come back all at once, without pages.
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

  'iot.message.GetIotAlarmMessage': (
    { deviceId, beginTime, endTime, beginAlarmId, count }: AlarmQuestion,
    state,
  ) => {
    mayRead(deviceId, state);
    const alarms = state.deviceMessages.filter(
      (message) => message.deviceId === deviceId && message.time >= beginTime && message.time <= endTime,
    );
    // An id that is not found gives -1 + 1 = 0, the start of the list. For yesterday's messages of
    // `lamp-1` and a count of 10, id 0 returns 1004 to 1013, and naming 1013 returns 1014 to 1023.
    const first = alarms.findIndex(({ alarmId }) => alarmId === beginAlarmId) + 1;
    return { alarms: alarms.slice(first, first + count) };
  },

  'iot.message.DeleteIotMessage': ({ deviceId, alarmIds }: DeviceId & { alarmIds: number[] }, state) => {
    mayRead(deviceId, state);
    const isMeant = (message: DeviceMessage) =>
      message.deviceId === deviceId && alarmIds.includes(message.alarmId);
    // Refused only if none of the ids is left; if some are, those are deleted and the others
    // ignored.
    if (!state.deviceMessages.some(isMeant)) refuse(refused.parameters, { desc: 'This message is gone.' });
    state.deviceMessages = state.deviceMessages.filter((message) => !isMeant(message));
  },
};

/** A guest reads them only where the owner lets them. */
function mayRead(deviceId: string, state: CloudState) {
  const { owner } = deviceOf(deviceId, state);
  // A device without an `owner` passes. With one, absent rights refuse just as rights without
  // `message` do, and this holds for deleting too.
  if (owner && !rightsOf(deviceId, state)?.includes('message')) refuse(refused.noRights);
}

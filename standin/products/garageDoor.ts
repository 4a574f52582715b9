/*
 * Describes a garage door for the simulated devices: what it can be told, its starting values, how
 * it reacts and the pages that control it. A new switch target comes to `told`, which lets the
 * sensor value follow after a delay. The countdown and the timers are kept among the device's own
 * properties under the names in `memory`, so the module itself holds no state and several doors do
 * not mix. Services 2200 and 2300 change these entries, and 2400 reads them back.
 */
import { entry, type LiveDevice, type Product } from './product';
import { card, cell, colors, last, pageStyle, property } from './style';

/**
 * Property numbers as the device knows them. `Timer`, `changeTimers` and the services spell out
 * 11900 themselves, so a change of `switch` here has to be made there too.
 */
const refs = { switch: '11900', found: '11901', runTime: '11902', alarmTime: '11903' };

/** What it keeps beside its properties. */
const memory = { countdown: 'countdown', timers: 'timers' };

/**
 * Counts the timers that stay beside the new one: with 7 others an eighth is still taken, with 8
 * it is turned down.
 */
const mostTimers = 8;

/**
 * The fields bear the numbers of the `timer_config` inputs: 2301 is the id, 2302 the time as text
 * and 11900 the switch value to set. Service 2400 hands out these objects as they are, so renaming
 * a field changes its answer.
 */
interface Timer {
  2301: number;
  2302: string;
  11900: unknown;
}

/**
 * Gives an empty list for a device without properties or without timers, so callers need no check.
 * The cast checks nothing; what is stored has to have the shape of `Timer`.
 */
const timersOf = ({ properties = {} }: LiveDevice) => (properties[memory.timers] ?? []) as Timer[];

/** Says how it went: 0 not, 1 well, 2 there is one at that time, 3 there are too many. */
function changeTimers(
  device: LiveDevice,
  { 2301: id, 2302: time, 2304: command, 11900: target }: Record<string, unknown>,
) {
  // Leaves out the timer being changed, so that it neither clashes with its own time nor counts
  // towards the limit. Without an id nothing is left out, and the input is a new timer.
  const others = timersOf(device).filter((timer) => timer[2301] !== id);
  // Command 2 deletes. Writing back the others is enough, and an id that is not in the list also
  // answers 1.
  if (command === 2) {
    device.write({ [memory.timers]: others });
    return 1;
  }
  // Compares the whole text, days included. Two timers at 7:05 clash only if their days are
  // written alike too. This comes before the limit, so a full list with the same time answers 2
  // and not 3.
  if (others.some((timer) => timer[2302] === time)) return 2;
  if (others.length >= mostTimers) return 3;
  // One above the highest id in use: ids 0 and 1 give 2, an empty list gives 0. Gaps below the
  // highest are not filled, so 0 and 3 give 4.
  const free = others.reduce((highest, timer) => Math.max(highest, timer[2301] + 1), 0);
  const timer = { 2301: id === undefined ? free : Number(id), 2302: String(time), 11900: target };
  // Writes a new array and leaves the stored one untouched. A changed timer keeps its id but moves
  // to the end of the list.
  device.write({ [memory.timers]: [...others, timer] });
  return 1;
}

/**
 * Whole seconds, the unit in which a countdown's length is given, so the two can be added and
 * subtracted directly.
 */
const secondsNow = () => Math.round(Date.now() / 1000);

export const garageDoor: Product = {
  thingModel: {
    properties: [
      entry('switch', refs.switch),
      entry('door_check', refs.found, 'int'),
      entry('run_time', refs.runTime, 'int'),
      entry('alarm_time', refs.alarmTime, 'int'),
    ],
    services: [
      {
        ...entry('count_down', '2200'),
        inputData: [entry('enable', '2201'), entry('time', '2202', 'int')],
        outputData: [entry('result', '2204', 'int')],
      },
      {
        ...entry('timer_config', '2300'),
        inputData: [
          entry('id', '2301', 'int'),
          entry('time', '2302', 'text'),
          entry('app_time', '2303', 'int'),
          entry('command', '2304', 'int'),
        ],
        outputData: [entry('result', '2306', 'int')],
      },
      {
        ...entry('timer_list', '2400'),
        inputData: [entry('query_list', '2401', 'array')],
        outputData: [
          entry('result', '2402', 'int'),
          entry('timer_list', '2404', 'array'),
          entry('countdown_list', '2405', 'array'),
        ],
      },
    ],
    events: [],
  },
  values: {
    [refs.switch]: 0,
    [refs.found]: 0,
    [refs.runTime]: 20,
    [refs.alarmTime]: 5,
    [memory.timers]: [
      { 2301: 0, 2302: '0 5 7 ? * 1,2,3,4,5', 11900: 1 },
      { 2301: 1, 2302: '0 30 21 ? * 0,1,2,3,4,5,6', 11900: 0 },
    ],
  },
  /** The door takes its time, and then the sensor says where it stands. */
  told({ [refs.switch]: target }, device) {
    // Changes that leave the switch alone end here. That includes the sensor value written below,
    // which would otherwise set off another move.
    if (target === undefined) return;
    // A door that gets stuck reports 2 for target 1 and 3 for any other target; otherwise the
    // sensor ends at the target itself.
    const end = device.flaw === 'getsStuck' ? (target === 1 ? 2 : 3) : target;
    // Until this runs, the sensor keeps its former value and differs from the switch. The delay of
    // 4 is in the same unit as the time that service 2200 passes to `later`.
    device.later(() => device.write({ [refs.found]: end }), 4);
  },
  services: {
    2200({ 2201: enable, 2202: time, 11900: target }, device) {
      // Stored as an end time and not as seconds left, so nothing has to tick. It also tells this
      // countdown from one started later: 60 seconds from 1000 end at 1060.
      const endsAt = secondsNow() + Number(time);
      device.write({ [memory.countdown]: enable === 1 ? { endsAt, length: time, target } : undefined });
      // The stored countdown is read again when the time is up, since another may have taken its
      // place. If a second one ending at 1110 has replaced that of 1060, the first callback finds
      // 1110 and leaves the switch alone.
      device.later(() => {
        // `Object` turns undefined into an empty object, so the destructuring does not throw when
        // no countdown is stored. In this callback `last` is the stored end time and hides the
        // imported style of that name.
        const { endsAt: last } = Object(device.properties?.[memory.countdown]);
        if (enable === 1 && (last === undefined || last === endsAt)) device.write({ [refs.switch]: target });
      }, Number(time));
      // Answers at once that the call was taken; the switch is written only when the time is up.
      return { 2204: 1 };
    },
    // The result code of `changeTimers` goes out unchanged, so a clash or a full list is a normal
    // answer and not an exception.
    2300: (input, device) => ({ 2306: changeTimers(device, input) }),
    2400(_, device) {
      // Without a stored countdown the end falls back to 0, which lies far in the past, so 2201
      // below comes out as 0 while length and target stay undefined.
      const { endsAt = 0, length, target } = Object(device.properties?.[memory.countdown]);
      // Worked out anew for each request: an end of 1060 asked about at 1015 leaves 45. At exactly
      // 0 the countdown already counts as over.
      const left = endsAt - secondsNow();
      return {
        2402: 1,
        2404: timersOf(device),
        2405: [{ 2201: left > 0 ? 1 : 0, 2202: length, 2203: left, 11900: target }],
      };
    },
  },
  texts: {
    editTitle_settings: ['Settings', '设置'],
    // They stand under the button that does it.
    switch_0: ['Open', '打开'],
    switch_1: ['Close', '关闭'],
  },
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: [
        {
          id: 'door',
          component: 'is-status-f07a80',
          at: [37.5, 24, 300, 330],
          settings: { textColor: colors.ink, backgroundColor: colors.clear },
          texts: {
            door_open: ['The door is open', '门已打开'],
            door_close: ['The door is closed', '门已关闭'],
            door_wait: ['The door is moving', '门正在移动'],
            door_not_open: ['The door did not open', '门未能打开'],
            door_not_close: ['The door did not close', '门未能关闭'],
          },
        },
        {
          id: 'tiles',
          component: 'ba-container-cfcbec',
          at: [16, 400, 343, 120],
          settings: card,
          children: [
            {
              id: 'countdown',
              component: 'is-countdown-eae83e',
              at: [10, 20, 100, 80],
              settings: { textColor: colors.ink, backgroundColor: colors.clear },
              texts: {
                countdown_title: ['Countdown', '倒计时'],
                countdown_titleName: ['Countdown', '倒计时'],
                countdown_startTime: ['Start', '开始'],
                countdown_quickCountdownTitle: ['Soon', '快捷倒计时'],
                countdown_close: ['Closes in', '后关闭'],
                countdown_open: ['Opens in', '后打开'],
                countdown_stopTimer: ['Stop', '停止'],
                countdown_closeTip: ['Stop the countdown?', '停止倒计时？'],
              },
            },
            {
              id: 'power',
              component: 'fc-button-d705d2',
              at: [116, 20, 111, 80],
              settings: {
                abilityId: property('switch'),
                textColor: colors.ink,
                backgroundColor: colors.clear,
                iconColor: colors.ink,
                iconBorderColor: colors.off,
                iconBackgroundColor: colors.white,
                iconBorderRadius: 23,
                activeIconColor: colors.white,
                activeIconBackgroundColor: colors.brand,
              },
            },
            {
              id: 'timing',
              component: 'is-timing-a7d005',
              at: [233, 20, 100, 80],
              settings: { textColor: colors.ink, backgroundColor: colors.clear },
              texts: {
                timing_title: ['Timers', '定时'],
                timing_listTitle: ['Timers', '定时'],
                timing_errorTip: ['A timer may be up to 30 seconds late.', '定时可能有30秒误差'],
                timing_noPlan: ['No timers yet', '暂无定时'],
                timing_addTitle: ['New timer', '添加定时'],
                timing_modifyTitle: ['Timer', '修改定时'],
                timing_executeTime: ['At', '执行时间'],
                timing_executeWay: ['The door', '执行方式'],
                timing_openDevice: ['Opens', '打开'],
                timing_closeDevice: ['Closes', '关闭'],
                timing_repeat: ['On', '重复'],
                timing_once: ['Once', '单次'],
                timing_everyday: ['Every day', '每天'],
                timing_sun: ['Sun', '周日'],
                timing_mon: ['Mon', '周一'],
                timing_tue: ['Tue', '周二'],
                timing_wed: ['Wed', '周三'],
                timing_thu: ['Thu', '周四'],
                timing_fri: ['Fri', '周五'],
                timing_sat: ['Sat', '周六'],
                timing_save: ['Save', '保存'],
                timing_saveSuccess: ['Saved', '保存成功'],
                timing_saveFailure: ['The timer could not be saved', '保存失败'],
                timing_timeConflict: ['There is a timer at that time already', '该时间已有定时'],
                timing_overLimit: ['The door keeps no more timers', '定时数量已达上限'],
                timing_timesLimit: ['Too many questions. Try again in a minute.', '操作过于频繁，请稍后再试'],
                timing_exitTip: ['Leave without saving the timer?', '定时尚未保存，是否退出？'],
                timing_exit: ['Leave', '退出'],
                timing_cancel: ['Stay', '取消'],
              },
            },
          ],
        },
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        {
          id: 'times',
          component: 'ba-container-cfcbec',
          at: [16, 12, 343, 112],
          settings: card,
          children: [
            {
              id: 'travel',
              component: 'is-travel-6f7226',
              at: [0, 0, 343, 56],
              settings: cell,
              texts: {
                travelsetting_travel: ['Travel time', '行程时间'],
                travelsetting_travelTimeSetting: ['Travel time', '行程时间'],
                travelsetting_confirm: ['Set', '确定'],
              },
            },
            {
              id: 'alarm',
              component: 'is-alarm-e7e3b3',
              at: [0, 56, 343, 56],
              settings: { ...cell, ...last },
              texts: {
                alarm_alarm: ['Alarm', '报警'],
                alarm_stillOpen: ['when it stays open', '门一直开着时'],
                alarm_timeSetting: ['After', '时长'],
              },
            },
          ],
        },
      ],
    },
  ],
};

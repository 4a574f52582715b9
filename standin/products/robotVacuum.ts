/*
 * Describes a robot vacuum and plays its behaviour over time. What the app writes passes through
 * takes, which holds a new voice back for a while, and written properties then reach told, which
 * turns a step of the remote control or an order to go home into a work status. Services write
 * through did or read the stored timetable. Work status and the order to go home are the shared
 * state, changed from told, from the cleaning service and from a delayed callback. Some texts and
 * one settings node come from the reading lamp.
 */
import { entry, type LiveDevice, type Product, type ProductNode } from './product';
import { messageTexts, readingLamp } from './readingLamp';
import { card, cell, last, pageStyle } from './style';

/**
 * These refs key the thing model, the starting values and the handlers alike, so the parts cannot
 * drift apart. The last three are the counters of the wearing parts, which service 20500 sets back
 * to 0.
 */
const refs = {
  work: '12001',
  power: '12002',
  signal: '12003',
  remote: '12004',
  backCharging: '12005',
  volume: '12006',
  voice: '12007',
  edgeBrush: '12601',
  rollerBrush: '12602',
  filter: '12603',
};
/**
 * Keys inside the voice struct 12007, not properties of their own. A voice is written as a whole,
 * with both of them in it.
 */
const voiceRefs = { language: '12008', id: '12009' };

/** What it keeps beside its properties. */
const memory = { timetable: 'timetable' };

/** What it is doing, by number. */
const work = { charging: 3, idle: 5, cleaning: 7, goingHome: 10 };

/**
 * The language field of the voice property holds this address, not the name of the language, as
 * the starting value shows.
 */
const voiceFile = (language: string) => `https://firmware.standin.test/voice/${language}`;

/**
 * The first entry is the voice that the robot starts with. Its address is read from here, but the
 * id 1 beside it in the starting values is written by hand, so a new first entry needs a new id
 * there too.
 */
const voices = [
  { id: 1, name: 'English', fileUrl: voiceFile('en') },
  { id: 2, name: 'Français', fileUrl: voiceFile('fr') },
  // Its file is gone.
  { id: 3, name: 'Esperanto', fileUrl: voiceFile('eo') },
  { id: 4, name: '中文', fileUrl: voiceFile('zh') },
];
/**
 * Only the number 3, the voice without a file, fails. A missing id passes, so callers have to
 * check first that there is a voice at all.
 */
const loads = (id: unknown) => id !== 3;

/**
 * For widgets that stand on the page by themselves. Those in rows get the look of a card from
 * their container. Where both parts set the same thing, card wins, as it is spread last.
 */
const pageCell = { ...cell, ...card };

/** Rows on one card. */
const rows = (id: string, top: number, cells: Omit<ProductNode, 'at'>[]): ProductNode => ({
  id,
  component: 'ba-container-cfcbec',
  at: [16, top, 343, cells.length * 56],
  settings: card,
  children: cells.map((node, index) => ({
    ...node,
    at: [0, index * 56, 343, 56],
    settings: index === cells.length - 1 ? { ...cell, ...last } : cell,
  })),
});

/**
 * The tops on the pages are fixed, while rows works out its own height: five rows at 316 make 280,
 * and the last starts at 224 within the card. The settings page opens with the info node of the
 * lamp, which ends at 104, so the rows below it start at 116. Should that node grow, this 116 has
 * to follow.
 */
export const robotVacuum: Product = {
  thingModel: {
    properties: [
      entry('work_status', refs.work, 'int'),
      entry('power', refs.power, 'int'),
      entry('wifi_rssi_sdj', refs.signal, 'int'),
      entry('remote', refs.remote, 'int'),
      entry('back_charging', refs.backCharging),
      entry('volume', refs.volume, 'int'),
      entry('voice', refs.voice, 'struct', [
        entry('language', voiceRefs.language, 'text'),
        entry('id', voiceRefs.id, 'int'),
      ]),
      entry('edge_brush_hours', refs.edgeBrush, 'int'),
      entry('roller_brush_hours', refs.rollerBrush, 'int'),
      entry('filter_hours', refs.filter, 'int'),
    ],
    services: [
      {
        ...entry('clean_control', '12100'),
        inputData: [entry('status', '12101', 'int'), entry('mode', '12102', 'int'), entry('plan', '12103')],
      },
      entry('location', '12200'),
      { ...entry('clean_list', '2500'), outputData: [entry('timer', '2501', 'struct')] },
      { ...entry('timer_clean', '2400'), inputData: [entry('timer', '2401', 'struct')] },
      {
        ...entry('reset_consumable', '20500'),
        inputData: [entry('brush', '20501', 'int'), entry('filter', '20502', 'int')],
      },
    ],
    events: [entry('stuck', '13001'), entry('bin-full', '13002')],
  },
  values: {
    [refs.work]: work.charging,
    [refs.power]: 57,
    [refs.signal]: 3,
    [refs.remote]: 0,
    [refs.backCharging]: false,
    [refs.volume]: 60,
    [refs.voice]: { [voiceRefs.language]: voices[0].fileUrl, [voiceRefs.id]: 1 },
    [refs.edgeBrush]: 45,
    [refs.rollerBrush]: 262,
    [refs.filter]: 200,
    [memory.timetable]: {
      value: [
        { startTime: 32_400, endTime: 36_000, active: true, unlock: true, period: [2, 4, 6] },
        { startTime: 79_200, endTime: 21_600, active: false, unlock: true, period: [1, 2, 3, 4, 5, 6, 7] },
      ],
    },
  },
  details: { productProperties: { saveDays: { edgeBrush: 180, rollerBrush: 300, filterElement: 180 } } },
  voices,
  // Splits the voice from the rest, so that the robot goes on with its old voice while the new one
  // loads.
  takes({ [refs.voice]: voice, ...others }, device) {
    // Object turns a missing voice into an empty object; taking a field out of undefined would
    // throw whenever the app writes something else.
    const { [voiceRefs.id]: id } = Object(voice);
    // The check for a voice has to come first, because without one the id is undefined and would
    // pass loads, and each write of the volume would later write an undefined voice. A good voice
    // arrives whole after ten seconds. For id 3 nothing is scheduled, and the old voice stays.
    if (voice && loads(id)) device.later(() => device.write({ [refs.voice]: voice }), 10);
    // Given a volume of 40 and a voice together, only the volume is taken at once. This holds for
    // the voice that cannot load as well.
    return others;
  },
  told({ [refs.backCharging]: goesHome, [refs.remote]: step }, device) {
    // Compares with undefined because a step of 0 is a step too. If an order to go home comes in
    // the same write, the idle status is set first and then replaced by the one below.
    if (step !== undefined) device.write({ [refs.work]: work.idle });
    // Also ends the round trip: the robot's own writes carry either no order to go home or a false
    // one, so they start nothing new if they come back here.
    if (!goesHome) return;
    device.write({ [refs.work]: work.goingHome });
    // Status and order change in one write, so nobody sees a robot that is charging and still on
    // its way home.
    device.later(() => device.write({ [refs.work]: work.charging, [refs.backCharging]: false }), 8);
  },
  services: {
    // Any truthy status starts the cleaning, and 0 or a missing one leaves the robot idle. The
    // mode and the plan make no difference.
    12100: ({ 12101: status }, device) => did(device, { [refs.work]: status ? work.cleaning : work.idle }),
    12200: () => undefined,
    // Hands out the stored timetable as an object with its list under value, although 2400 takes
    // it in as text.
    2500: (_, { properties }) => ({ 2501: properties?.[memory.timetable] }),
    // The timetable comes as JSON text and replaces the old one entirely, so it needs the same
    // shape, a list under value. Text that cannot be parsed throws before did is called, and the
    // old timetable stays.
    2400: ({ 2401: timetable }, device) => did(device, { [memory.timetable]: JSON.parse(String(timetable)) }),
    // Sets one counter back per call, and the filter goes first: a filter of 2 resets 12603
    // whatever the brush says. Otherwise a brush of 1 resets 12602, from 262 to 0 on the first
    // day, and anything else, even no input, resets 12601.
    20500: ({ 20501: brush, 20502: filter }, device) =>
      did(device, { [filter === 2 ? refs.filter : brush === 1 ? refs.rollerBrush : refs.edgeBrush]: 0 }),
  },
  texts: { editTitle_settings: ['Settings', '设置'] },
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: [
        {
          id: 'picture',
          component: 'ba-image-ddfd16',
          at: [107.5, 8, 160, 160],
          settings: { img: 'https://pictures.standin.test/vacuum.png' },
        },
        {
          id: 'messages',
          component: 'is-devicemessage-942b68',
          at: [283, 16, 76, 72],
          settings: cell,
          texts: messageTexts,
        },
        {
          id: 'battery',
          component: 'is-batterypower-dafd89',
          at: [62.5, 168, 100, 28],
          settings: cell,
        },
        {
          id: 'reception',
          component: 'is-wifi-ca238f',
          at: [172.5, 168, 140, 28],
          settings: cell,
          texts: {
            wifi_level_1: ['Very good', '信号极好'],
            wifi_level_2: ['Good', '信号好'],
            wifi_level_3: ['Fair', '信号一般'],
            wifi_level_4: ['Weak', '信号弱'],
            wifi_level_5: ['None', '无信号'],
          },
        },
        {
          id: 'wear',
          component: 'is-consumable-292f15',
          at: [16, 212, 165.5, 92],
          settings: pageCell,
          texts: { message_title: ['Wearing parts', '耗材保养'] },
        },
        {
          id: 'quiet',
          component: 'is-disturbing-d496e1',
          at: [193.5, 212, 165.5, 92],
          settings: pageCell,
          texts: {
            no_disturbing: ['Quiet hours', '勿扰模式'],
            no_disturbing_title: ['The robot leaves you in peace:', '勿扰时段内：'],
            no_disturbing_first_describe: [
              'It does not go on with work that was interrupted.',
              '1. 机器人不会继续未完成的清扫；',
            ],
            no_disturbing_second_describe: ['It does not speak.', '2. 机器人不会播放语音。'],
            begin_time: ['From', '开始时间'],
            end_time: ['Until', '结束时间'],
            next_day: ['Next day', '次日'],
            save: ['Save', '保存'],
            save_success: ['Saved', '保存成功'],
            notice: ['Not saved yet', '提示'],
            notice_content: ['Leave without saving the times?', '时间尚未保存，是否退出？'],
            notice_exit: ['Leave', '退出'],
            cancle_title: ['Cancel', '取消'],
            confirm_title: ['Set', '确定'],
          },
        },
        rows('work', 316, [
          {
            id: 'remote',
            component: 'is-control-6dd02e',
            texts: {
              message_title: ['Remote control', '遥控'],
              notice_title: ['The robot is cleaning', '提示'],
              notice_describe: [
                'It has to stop before you can steer it.',
                '遥控前需要先停止清扫，是否停止？',
              ],
              notice_confirm: ['Stop it', '停止'],
              tips_text: ['Tap for one step, hold to go on.', '点击移动一步，长按持续移动'],
              whole_house_clean: ['Clean the house', '全屋清扫'],
              designated_cleaning: ['Clean one place', '指定清扫'],
              recharge_text: ['Go and charge', '回充'],
              designated_warning: ['Take the robot off its charger first', '机器人正在充电，无法指定清扫'],
              recharge_warning: ['The robot is on its charger', '机器人正在充电'],
            },
          },
          {
            id: 'locate',
            component: 'is-positioning-c700db',
            texts: {
              message_title: ['Find the robot', '寻找机器人'],
              position_tip: ['The robot says where it is', '机器人正在发出提示音'],
            },
          },
          {
            id: 'record',
            component: 'is-cleanrecord-724680',
            texts: { clean_record: ['Cleaning record', '清扫记录'] },
          },
          { id: 'maps', component: 'is-mapmanage-25a120', texts: { map_manage: ['Maps', '地图管理'] } },
          {
            id: 'times',
            component: 'is-orderclean-3675f1',
            texts: { order_clean: ['Cleaning times', '预约清扫'] },
          },
        ]),
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        readingLamp.pages[1].nodes[0],
        rows('more', 116, [
          {
            id: 'voice',
            component: 'is-volume-2664af',
            texts: {
              voice_volume: ['Voice', '语音与音量'],
              device_volume: ['Volume', '设备音量'],
              language_using: ['In use', '使用中'],
              language_use: ['Use', '使用'],
            },
          },
          {
            id: 'host-network',
            component: 'is-setnetwork-c93d53',
            texts: { set_network: ['Network', '网络设置'] },
          },
          {
            id: 'guide',
            component: 'is-startguild-b326f8',
            texts: {
              start_guild: ['How it works', '使用指南'],
              guild_skip: ['Skip', '跳过'],
              guild_next: ['Next', '下一步'],
              guild_title1: ['It charges by itself', '自动回充'],
              guild_content1: [
                'Put the charger against a wall, with a metre of free floor around it.',
                '请将充电座靠墙放置，四周留出一米空间。',
              ],
              guild_title2: ['It listens to your phone', '手机控制'],
              guild_content2: [
                'Send it to work from here, wherever you are.',
                '无论身在何处，都可以用手机控制。',
              ],
              guild_title3: ['It sweeps in lanes', '规划清扫'],
              guild_content3: [
                'Pick up cables and small toys before the first round.',
                '首次清扫前，请收好地面上的电线和小玩具。',
              ],
              guild_title4: ['You empty it', '清理尘盒'],
              guild_content4: [
                'Lift out the box after each round, and shake the filter.',
                '每次清扫后请倒空尘盒，并轻拍滤芯。',
              ],
            },
          },
        ]),
      ],
    },
  ],
};

/**
 * Lets a service that only writes be a single expression: the write is done before the call is
 * answered, and the answer is empty. As a function declaration it is hoisted, so the product above
 * can use it.
 */
function did(device: LiveDevice, properties: Record<string, unknown>) {
  device.write(properties);
  return undefined;
}

import { entry, type LiveDevice, type Product, type ProductNode } from './product';
import { card, cell, last, pageStyle, property, row } from './style';

/**
 * The same refs name the entries of the thing model, the starting values and what format writes. A
 * change here reaches all three, but not the fields inside the card, which are written out where
 * they are used.
 */
const refs = { card: '14600', noise: '12800' };

/** What it keeps beside its properties. Some of it the host app sets as well. */
const memory = { mode: '21402', periods: '21403', points: '21501', previewType: 'picType', preview: 'pic' };

/**
 * Counts in powers of two and rounds, since a fraction of a gigabyte seldom comes to whole bytes:
 * 29.12 gives 31267361915, and 11.5 gives exactly 12348030976.
 */
const gigabytes = (count: number) => Math.round(count * 2 ** 30);

/**
 * 21551 tells which point it is, and 21552 how long the camera stays there. The points of a 2521
 * input carry the same two things as 21351 and 21352.
 */
type Point = Record<'21551' | '21552', unknown>;

/** The camera takes how long it stays at its points, but no other points. */
function cruise(
  { 2521: collection, 2522: mode, 2523: cruises }: Record<string, unknown>,
  { properties = {}, write }: LiveDevice,
) {
  // Looks up a stay by its point. If a point comes twice, the later stay wins. Keys match without
  // conversion, so 21351 has to be a number, as 21551 is in the starting values.
  const stays = new Map(
    (collection as Record<string, unknown>[]).map((point) => [point[21351], point[21352]]),
  );
  // The stored points decide which ones remain and in what order; a point known only to the input
  // is dropped. With 30 stored for points 1 to 4 and an input of 10 for point 2, only point 2
  // changes. A stay of 0 counts, because ?? falls back on null and undefined alone. The periods
  // are replaced as a whole, so an empty list clears them. Everything is worked out before write
  // is called, so input that is no list throws and leaves the old settings.
  write({
    [memory.mode]: mode,
    [memory.points]: (properties[memory.points] as Point[]).map((point) => ({
      ...point,
      21552: stays.get(point[21551]) ?? point[21552],
    })),
    [memory.periods]: (cruises as Record<string, unknown>[]).map((period) => ({
      21453: period[21353],
      21454: period[21354],
      21455: period[21355],
    })),
  });
  return {};
}

/** It takes three seconds, after which the camera tells how it went. */
function format({ flaw, write, report, later }: LiveDevice) {
  // Nothing is scheduled here, so the card keeps its values and no report follows, while the call
  // itself is answered as usual.
  if (flaw === 'neverEnds') return {};
  later(() => {
    // The flaw was taken from the device when the call came in, so a change of it during the three
    // seconds does not alter this outcome.
    const isSpoilt = flaw === 'spoilsCards';
    // Goes before the report, so that whoever hears the outcome and reads the card finds the new
    // values. A good card comes back with its full size and nothing used; a spoilt one has no size
    // either.
    write({ [refs.card]: { 14601: isSpoilt ? 0 : gigabytes(29.12), 14602: 0, 14603: '1' } });
    report({ storageFormat: isSpoilt ? 'storageRecoverFail' : 'storageRecoverOk' });
  }, 3);
  return {};
}

/** The cruise can be set while the camera is there. */
const whileOnline = (expect: '0' | '1') => ({
  condition: { operator: '&&', rules: [{ syntax: 'DeviceState', operator: '==', expect }] },
  action: [
    {
      type: 'set-component-property',
      target: 'cruise',
      value: [{ name: 'enable', value: expect === '1' }],
    },
  ],
});

/**
 * Two rows of 56 make up the height of 112, and the second starts at 56, counted from the top of
 * the container. The storage node of the settings page starts at 140, which is 12 + 112 + 16, so
 * another row here means moving what lies below. A tap on the noise row runs the logic called
 * open, which leads to the page whose pageId is noise.
 */
const pictureAndNoise: ProductNode = {
  id: 'first',
  component: 'ba-container-cfcbec',
  at: [16, 12, 343, 112],
  settings: card,
  children: [
    {
      id: 'preview',
      component: 'is-preview-cf9415',
      at: [0, 0, 343, 56],
      settings: cell,
      texts: { devicepreview: ['Preview picture', '预览图'] },
    },
    {
      id: 'noise',
      component: 'ba-label-be5bbd',
      at: [0, 56, 343, 56],
      settings: {
        ...row,
        ...last,
        titleSize: 17,
        iconVisible: true,
        icon: 'volume',
        abilityId: property('ErrorAlertVoiceSetting'),
        action: 'open',
        arrowIconVisible: true,
      },
      texts: { title: ['Alarm at noise from', '异响报警'] },
      logics: [{ identifier: 'open', action: [{ type: 'go_page', target: 'noise' }] }],
    },
  ],
};

/**
 * A service needs its ref both in the thing model and in the services table. The two rules belong
 * together: one sets enable to true and the other to false, and neither takes back what the other
 * did. The noise levels find their words by identifier and value, so the starting 70 reads as "70
 * dB".
 */
export const panTiltCamera: Product = {
  thingModel: {
    properties: [
      entry('StorageCapacity', refs.card, 'struct'),
      entry('ErrorAlertVoiceSetting', refs.noise, 'enum'),
    ],
    services: [
      { ...entry('GetCruiseInfo', '2500'), outputData: [entry('cruiseInfo', '21400', 'struct')] },
      { ...entry('GetCollection', '2510'), outputData: [entry('collectionInfo', '21500', 'struct')] },
      {
        ...entry('SetCruiseInfo', '2520'),
        inputData: [
          entry('collection', '2521', 'array'),
          entry('cruiseModel', '2522', 'text'),
          entry('cruises', '2523', 'array'),
        ],
      },
      entry('StorageFormat', '2530'),
      {
        ...entry('GetPreviewPicInfo', '2540'),
        outputData: [entry('picType', '2541', 'int'), entry('pic', '2542', 'text')],
      },
      {
        ...entry('DeviceInfo', '2550'),
        outputData: [
          entry('deviceName', '2551', 'text'),
          entry('deviceVersion', '2552', 'text'),
          entry('shareUser', '2553', 'text'),
          entry('shareUserAvator', '2554', 'text'),
        ],
      },
    ],
    events: [],
  },
  functions: [
    { name: ['Live view', '实时画面'], picture: 'control', link: 'media/playLive' },
    { name: ['Recordings', '录像'], picture: 'timer', link: 'device/deviceVideo' },
    { name: ['Cloud album', '云相册'], picture: 'cloud', link: 'media/cloudPictureAlbum', corner: '2' },
    { name: ['Events', '事件'], picture: 'message', link: 'message/toDailyEvent' },
  ],
  values: {
    [refs.card]: { 14601: String(gigabytes(29.12)), 14602: String(gigabytes(11.5)), 14603: '1' },
    [refs.noise]: 70,
    [memory.mode]: '0',
    [memory.periods]: [{ 21453: '08:00', 21454: '18:00', 21455: '1,2,3,4,5' }],
    [memory.points]: [1, 2, 3, 4].map((point) => ({ 21551: point, 21552: 30 })),
    [memory.previewType]: 0,
  },
  services: {
    2500: (_, { properties = {} }) => ({
      21400: { 21402: properties[memory.mode], 21403: properties[memory.periods] },
    }),
    2510: (_, { properties = {} }) => {
      // Without stored points the answer is an empty object, with no 21500 in it. An empty list is
      // truthy and is still sent as a list.
      const points = properties[memory.points];
      return points ? { 21500: { 21501: points } } : {};
    },
    2520: cruise,
    2530: (_, device) => format(device),
    // No starting value is given for the picture itself, so 2542 is undefined until something
    // writes that property.
    2540: (_, { properties = {} }) => ({
      2541: properties[memory.previewType],
      2542: properties[memory.preview],
    }),
    // The && gives a fixed name to a camera that has an owner set. Otherwise 2553 takes over the
    // empty owner as it is.
    2550: (_, { name, version, owner }) => ({ 2551: name, 2552: version, 2553: owner && 'Anna' }),
  },
  rules: [whileOnline('1'), whileOnline('0')],
  texts: {
    editTitle_settings: ['Settings', '设置'],
    editTitle_noise: ['Noise alarm', '异响报警'],
    ...Object.fromEntries(
      [50, 60, 70, 80, 90].map((level) => [
        `ErrorAlertVoiceSetting_${level}`,
        [`${level} dB`, `${level}分贝`] as const,
      ]),
    ),
  },
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: [
        {
          id: 'head',
          component: 'is-info-046939',
          at: [16, 12, 343, 92],
          settings: { ...cell, ...card, action: 'share' },
          logics: [
            {
              identifier: 'share',
              action: [{ type: 'go_router', routeType: 'native', target: 'quvo://device/shareCodePage' }],
            },
          ],
        },
        {
          id: 'functions',
          component: 'is-shortcuts-04dd70',
          at: [16, 120, 343, 200],
          settings: card,
        },
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        pictureAndNoise,
        {
          id: 'storage',
          component: 'is-lstorage-2d4147',
          at: [16, 140, 343, 112],
          settings: { ...cell, ...card },
          texts: {
            local_storage: ['Memory card', '本地存储'],
            storage_card: ['Used', '存储卡'],
            no_storage: ['No card', '未插卡'],
            normal: ['In order', '正常'],
            abnormal: ['Unreadable', '异常'],
            notice: ['Memory card', '提示'],
            storage_abnormal: [
              'The camera cannot read this card. Format it, or put in another one.',
              '存储卡异常，请格式化或更换存储卡',
            ],
            sure_exit: ['The card is still being formatted. Leave all the same?', '正在格式化，确定退出吗？'],
            notice_hint: ['All recordings on the card will be deleted.', '格式化将删除存储卡中的所有录像'],
            formate_storage: ['Format', '格式化'],
            formatting: ['Formatting…', '正在格式化…'],
            formate_success: ['The card is empty', '格式化成功'],
            formate_failed: ['The card could not be formatted', '格式化失败'],
          },
        },
        {
          id: 'cruise',
          component: 'is-cruise-a8d56e',
          at: [16, 268, 343, 240],
          settings: { ...cell, ...card },
          texts: {
            panoramic_cruise: ['Look all around', '全景巡航'],
            favorite_cruise: ['Visit favourite points', '收藏点巡航'],
            setting_cruise_hint: ['Save two favourite points first', '请先设置至少两个收藏点'],
            period_settings: ['Times', '时间段设置'],
            no_setting: ['None', '未设置'],
            residence_time: ['At each point', '停留时间'],
            empty: ['--', '无'],
          },
        },
      ],
    },
    {
      pageId: 'noise',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        {
          id: 'noise-level',
          component: 'is-setSound-f3891b',
          at: [16, 12, 343, 260],
          settings: { ...cell, ...card },
          texts: {
            ordinary_conversation: ['as loud as a conversation', '普通交谈'],
            lound_talk: ['as loud as a lively talk', '大声说话'],
            interfere: ['as loud as a vacuum cleaner', '噪声干扰'],
            potential_hazards: ['may harm the ears in time', '潜在危害'],
            dangerous: ['harms the ears', '危险'],
          },
        },
      ],
    },
  ],
};

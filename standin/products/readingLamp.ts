import { entry, type Product } from './product';

const white = { r: 255, g: 255, b: 255, a: 1 };
const page = { r: 246, g: 246, b: 246, a: 1 };
const ink = { r: 44, g: 44, b: 44, a: 1 };
const brand = { r: 241, g: 141, b: 0, a: 1 };
const off = { r: 221, g: 221, b: 223, a: 1 };

export const readingLamp: Product = {
  thingModel: {
    properties: [
      entry('light-on-off', '1001'),
      entry('poweroff-memory', '1501'),
      entry('indicator-light', '1502'),
    ],
    services: [{ ...entry('countdown', '2100'), inputData: [entry('seconds', '2101', 'int')] }],
    events: [],
  },
  values: { 1001: 1, 1501: 1, 1502: 1 },
  services: {
    2100({ 2101: seconds }, { properties = {}, write, later }) {
      later(() => write({ 1001: properties[1001] === 1 ? 0 : 1 }), Number(seconds));
      return undefined;
    },
  },
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: { backgroundColor: page, headBackgroundColor: page },
      nodes: [
        {
          id: 'light',
          component: 'ba-switch-46b848',
          at: [16, 24, 343, 60],
          texts: { content: ['Light', '灯'] },
          settings: {
            abilityId: { type: 'properties', value: 'light-on-off' },
            backgroundColor: white,
            borderRadius: 14,
            textSize: 16,
            textColor: ink,
            activeColor: brand,
            color: off,
          },
        },
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { backgroundColor: page, headBackgroundColor: page },
      nodes: [
        {
          id: 'timezone',
          component: 'cm-timezone-3d1bc3',
          at: [0, 12, 375, 56],
          texts: { timezong_title: ['Time zone', '时区'] },
          settings: { backgroundColor: white, textColor: ink },
        },
        {
          id: 'shortcut',
          component: 'is-addshortcut-23a1d3',
          at: [0, 68, 375, 56],
          texts: { shortcut_shortcutConf: ['Add to home screen', '添加到主屏幕'] },
          settings: { backgroundColor: white, textColor: ink },
        },
      ],
    },
  ],
};

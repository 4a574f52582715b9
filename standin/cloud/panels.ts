import type { CloudCalls } from './family';

const onOff = { identifier: 'light-on-off', ref: '1001', accessMode: 'rw', dataType: { type: 'bool' } };

/** What the cloud sends for a product, from which its panel is made. */
const lampPanel = {
  multiLanguageContent: { en: { 'light-on-off': 'Light' }, zh_CN: { 'light-on-off': '灯' } },
  pageTemplateContent: {
    theme: { themeColor: { r: 241, g: 141, b: 0, a: 1 }, radius: 22 },
    overlay: [],
    pages: [{ pageId: 'main', type: 'mainpage', nodes: [] }],
  },
  modelJsonContent: {
    schema: '1.0',
    profile: { identifier: 'lamp' },
    properties: [],
    services: [],
    events: [],
  },
};

export const calls: CloudCalls = {
  'iot.manager.GetAppConfigContent': () => lampPanel,
  'iot.manager.ServiceModelGet': () => ({ properties: [onOff], services: [], events: [] }),
  'iot.manager.QueryProductPermission': () => ({ userPermission: [], devicePermission: [] }),
};

import type { Product, ProductNode, Text } from './product';
import { readingLamp } from './readingLamp';
import { routerModel } from './routerModel';
import { card, last, pageStyle, property, row } from './style';

const live = 'get_speed_staCount';

const figures: [output: string, title: Text][] = [
  ['download_speed', ['Download (kbit/s)', '下载速度（kbps）']],
  ['upload_speed', ['Upload (kbit/s)', '上传速度（kbps）']],
  ['sta_count', ['Connected devices', '已连接设备']],
];

const rows: ProductNode[] = [
  {
    id: 'light',
    component: 'ba-switch-46b848',
    at: [0, 0, 343, 60],
    settings: { ...row, abilityId: property('light_cfg') },
    texts: { content: ['Indicator light', '指示灯'] },
  },
  ...figures.map(
    ([output, title], index): ProductNode => ({
      id: output,
      component: 'ba-label-be5bbd',
      at: [0, 60 * (index + 1), 343, 60],
      settings: {
        ...row,
        ...(index === figures.length - 1 && last),
        abilityId: { type: 'services', value: `${live}.${output}` },
      },
      texts: { title },
    }),
  ),
];

export const router: Product = {
  thingModel: routerModel,
  values: { 1003: 1 },
  services: { 2200: () => ({ 2201: 48_200, 2202: 9_600, 2203: 14, 2204: 3 }) },
  texts: { editTitle_settings: ['Settings', '设置'] },
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: [
        {
          id: 'state',
          component: 'ba-container-cfcbec',
          at: [16, 12, 343, 240],
          settings: { ...card, bindServices: [{ identifier: live }] },
          children: rows,
        },
      ],
    },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [readingLamp.pages[1].nodes[0]],
    },
  ],
};

import type { Action, Logic, Settings } from '../../src/features/panel/template';
import { everyCell, everyKind } from './everyKind';
import { entry, type Product, type ProductNode, type Text } from './product';
import { readingLamp } from './readingLamp';
import { card, cell, colors, last, pageStyle, property, row } from './style';

const picture = 'https://pictures.standin.test/lamp.png';
const long: Text = [
  'A text that says far more than any row of any phone could ever hold',
  '这段文字所说的内容远远超过任何手机上任何一行所能容纳的长度',
];

const container = 'ba-container-cfcbec';
const flow = 'ba-flow-058912';
const button = 'ba-button-d964be';
const text = 'ba-text-4f2fe4';
const switchRow = 'ba-switch-46b848';

const words = (en: string, zh: string) => ({ content: [en, zh], title: [en, zh] }) as const;
const inner = (id: string): ProductNode[] => [
  {
    id: `${id}-inner`,
    component: container,
    at: [8, 8, 160, 28],
    settings: { backgroundColor: colors.page, borderRadius: 8 },
    children: [
      {
        id: `${id}-text`,
        component: text,
        at: [8, 0, 144, 28],
        settings: { ...row, textSize: 12 },
        texts: words('In a box in a box', '盒中之盒'),
      },
    ],
  },
];
const following = (id: string): ProductNode[] =>
  ['One', 'Two'].map((name, index) => ({
    id: `${id}-${index}`,
    component: text,
    at: [80, 28],
    settings: { ...row, textSize: 12, backgroundColor: colors.page },
    texts: words(name, name),
  }));

/** Each widget with what it needs to be seen; what it stands for is one value of the device. */
const widgets: {
  component: string;
  settings?: Settings;
  logics?: Logic[];
  children?: (id: string) => ProductNode[];
}[] = [
  { component: container, settings: { backgroundColor: colors.white }, children: inner },
  {
    component: flow,
    settings: { backgroundColor: colors.white, flexDirection: 'row', alignItems: 'center' },
    children: following,
  },
  {
    component: button,
    settings: { backgroundColor: colors.brand, textColor: colors.white, action: 'press' },
    logics: [{ identifier: 'press', action: [{ type: 'go_page', target: 'actions' }] }],
  },
  { component: text },
  { component: 'ba-image-ddfd16', settings: { img: picture } },
  { component: 'ba-label-be5bbd', settings: { abilityId: property('mode') } },
  { component: 'ba-image-60c05f', settings: { img: picture, abilityId: property('mode') } },
  { component: 'ba-enum-1ae63b', settings: { abilityId: property('mode'), arrowIconVisible: true } },
  { component: switchRow, settings: { abilityId: property('on') } },
  { component: 'ba-switch-54d8a2', settings: { abilityId: property('on') } },
];

/** What can be said of a widget, and by which rule. */
const states: { name: Text; settings?: Settings; texts?: Record<string, Text>; changes?: Settings }[] = [
  { name: ['Usual', '普通'] },
  {
    name: ['With all', '全部'],
    settings: { iconVisible: true, subTitleVisible: true, subIconVisible: true, arrowIconVisible: true },
    texts: { subTitle: ['And what it means', '说明'] },
  },
  { name: long },
  { name: ['Without a value', '没有数值'], settings: { abilityId: property('unheard-of') } },
  { name: ['Grey by a rule', '规则置灰'], changes: { enable: false } },
  { name: ['Hidden by a rule', '规则隐藏'], changes: { visible: false } },
];

const isSmall = (component: string) => ['ba-switch-54d8a2', 'ba-image-ddfd16'].includes(component);

const samples = widgets.flatMap(({ component, settings, logics, children }, kind) =>
  states.map(({ name, texts, changes, ...state }, index) => {
    const id = `sample-${kind}-${index}`;
    const node: ProductNode = {
      id,
      component,
      at: [
        16,
        12 + (kind * states.length + index) * 56,
        isSmall(component) ? 48 : 343,
        isSmall(component) ? 28 : 48,
      ],
      settings: { ...row, backgroundColor: colors.white, ...settings, ...state.settings },
      texts: { ...words(...name), ...texts },
      logics,
      children: children?.(id),
    };
    return { node, changes };
  }),
);

const propsOf = (changes: Settings = {}) => Object.entries(changes).map(([name, value]) => ({ name, value }));

/** A button that does one thing. */
const doing = (index: number, name: string, action: Action, more?: Partial<Logic>): ProductNode => ({
  id: `do-${index}`,
  component: button,
  at: [16, 12 + index * 52, 343, 44],
  settings: { backgroundColor: colors.brand, textColor: colors.white, action: 'press' },
  texts: words(name, name),
  logics: [{ identifier: 'press', action: [action], ...more }],
});

const actions: ProductNode[] = [
  doing(0, 'Hide the next one', {
    type: 'set-component-property',
    target: 'do-1',
    value: [{ name: 'visible', value: false }],
  }),
  doing(1, 'Switch it on', { type: 'set-device-property', target: 'on', value: 1 }),
  doing(2, 'Call its service', { type: 'do_service', target: 'blink', value: { times: 3 } }),
  doing(3, 'Go to the settings', { type: 'go_page', target: 'settings' }),
  doing(4, 'Open a layer', { type: 'go_overlay', target: 'layer' }),
  doing(5, 'Close the page', { type: 'do_event', value: 'page/close' }),
  doing(6, 'Do nothing', { type: 'do_logic' }),
  doing(7, 'Go to a page of the app', {
    type: 'go_router',
    routeType: 'native',
    target: 'quvo://common/mailSetting',
  }),
  doing(8, 'Go to a page of the web', {
    type: 'go_router',
    routeType: 'h5',
    target: 'https://pages.standin.test/help',
  }),
  doing(
    9,
    'Switch it over',
    { type: 'set-device-property', target: 'on', value: 0 },
    {
      condition: { operator: '&&', rules: [{ syntax: 'on', operator: '==', expect: 1 }] },
      elseAction: [{ type: 'set-device-property', target: 'on', value: 1 }],
    },
  ),
  { id: 'unknown', component: 'xx-unknown-000000', at: [16, 532, 343, 8] },
];

const settingsOfLamp = readingLamp.pages[1].nodes;
const settingRows: [component: string, texts: Record<string, Text>][] = [
  ['is-onlinedms-ca829f', { network_networkConf: ['Network by the app', '在线配网'] }],
  ['is-timezone-cc72c3', { time_zone: ['Time', '时间'] }],
  [
    'is-measureunit-44db50',
    {
      measure_unit: ['Areas in', '面积单位'],
      square_meter: ['Square metres', '平方米'],
      square_feet: ['Square feet', '平方英尺'],
      save_success: ['Saved', '保存成功'],
    },
  ],
];

/** Everything that a panel can hold, in every state: no device of anybody's, but a test for the engine. */
export const sampler: Product = {
  ...everyKind,
  thingModel: {
    properties: [
      entry('on', '1'),
      entry('mode', '2', 'enum', { list: [1, 2, 3].map((value) => ({ value, desc: String(value) })) }),
      entry('power', '3', 'int'),
      entry('work_status', '4', 'int'),
      ...everyKind.thingModel.properties,
    ],
    services: [
      {
        ...entry('blink', '10'),
        inputData: [entry('times', '11', 'int')],
        outputData: [entry('left', '12')],
      },
      ...everyKind.thingModel.services,
    ],
    events: everyKind.thingModel.events,
  },
  values: { ...everyKind.values, 1: 1, 2: 2, 3: 80, 4: 3 },
  services: { ...everyKind.services, 10: () => ({ 12: 0 }) },
  texts: {
    ...everyKind.texts,
    mode_1: ['Day', '白天'],
    mode_2: ['Evening', '傍晚'],
    mode_3: ['Night', '夜晚'],
    editTitle_actions: ['Actions', '动作'],
    editTitle_settings: ['Every cell', '全部设置'],
  },
  rules: [
    // Without a condition, with each value that arrives.
    {
      action: samples.flatMap(({ node, changes }) =>
        changes ? [{ type: 'set-component-property', target: node.id, value: propsOf(changes) }] : [],
      ),
    },
    // This cell can be used only once a rule says so.
    {
      action: [
        {
          type: 'set-component-property',
          target: 'is-cruise-a8d56e',
          value: propsOf({ enable: true }),
        },
      ],
    },
    {
      condition: {
        operator: '||',
        rules: [
          { syntax: 'on', operator: '==', expect: 0 },
          { syntax: 'mode', operator: '>', expect: 2 },
        ],
      },
      action: [{ type: 'set-device-property', target: 'power', value: 50 }],
    },
  ],
  overlays: [
    {
      overlayId: 'layer',
      nodes: [
        {
          id: 'layer-card',
          component: container,
          at: [32, 200, 311, 160],
          settings: card,
          children: [
            {
              ...doing(0, 'Close the layer', { type: 'do_event', value: 'overlay/close' }),
              id: 'close',
              at: [24, 92, 263, 44],
            },
            {
              id: 'layer-on',
              component: switchRow,
              at: [0, 16, 311, 56],
              settings: { ...row, ...last, abilityId: property('on') },
              texts: words('On', '开'),
            },
          ],
        },
      ],
    },
  ],
  pages: [
    {
      pageId: 'main',
      type: 'mainpage',
      style: pageStyle,
      nodes: samples.map(({ node }) => node),
    },
    { pageId: 'actions', style: { ...pageStyle, titleEditEnable: true }, nodes: actions },
    { pageId: 'cells', style: pageStyle, nodes: everyCell },
    {
      pageId: 'settings',
      type: 'settingpage',
      style: { ...pageStyle, titleEditEnable: true },
      nodes: [
        ...settingsOfLamp,
        ...settingRows.map(
          ([component, texts], index): ProductNode => ({
            id: `cell-${index}`,
            component,
            at: [16, 508 + index * 64, 343, 56],
            settings: { ...cell, ...card },
            texts,
          }),
        ),
      ],
    },
  ],
};

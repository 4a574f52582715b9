import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { configurationOf, entry, type Product, type ProductNode } from '../../../../standin/products/product';
import { readingLamp } from '../../../../standin/products/readingLamp';
import { property, row } from '../../../../standin/products/style';
import { createStandin, press, pressBack, type Standin, takeAction, wait } from '../../../../standin/testing';
import type { Ability, Action, Rule } from '../template';

/** Opens the lamp as its maker might have made it otherwise. */
async function open(
  changes: Partial<Product> = {},
  { device = 'lamp-1', prepare = (_: Standin) => {} } = {},
) {
  const world = createStandin();
  const data = configurationOf({ ...readingLamp, ...changes });
  world.cloud.next('iot.manager.GetAppConfigContent', { code: 10000, data });
  prepare(world);
  await world.render('iottemplate', { cid: 'lamp-panel', did: device, pid: 'lamp' });
  await screen.findByText('Light');
  return world;
}

const goBack = async () => fireEvent.press((await screen.findAllByLabelText('Back')).at(-1)!);

const light = (state = {}) => screen.queryByRole('switch', { name: 'Light', ...state });
const lightIs = (checked: boolean) => waitFor(() => expect(light({ checked })).toBeVisible());
const pressLight = () => fireEvent.press(light()!);

const whenLight = (operator: string, expect: unknown, writes: object): Rule => ({
  condition: { operator: '&&', rules: [{ syntax: 'light-on-off', operator, expect }] },
  action: Object.entries(writes).map(([target, value]) => ({ type: 'set-device-property', target, value })),
});

test('the lamp is switched by a press, and shows what others do to it', async () => {
  const world = await open();
  await lightIs(true);
  pressLight();
  await lightIs(false);
  expect(world.devices.read('lamp-1', ['1001'])).toEqual({ 1001: 0 });

  world.devices.write('lamp-1', { 1001: 1 });
  await lightIs(true);
});

const setProperties = 'iot.control.SetProperties';

test.each<[string, (world: Standin) => void, boolean, string]>([
  [
    'refused',
    ({ cloud }) => cloud.next(setProperties, { code: 13005, desc: 'The lamp is busy.' }),
    true,
    'The lamp is busy.',
  ],
  ['never sent', ({ cloud }) => cloud.next(setProperties, { offline: true }), true, 'Network error.'],
  [
    'done although its answer was lost',
    ({ cloud, devices }) => {
      cloud.next(setProperties, { offline: true });
      devices.find('lamp-1')!.properties![1001] = 0;
    },
    false,
    'Network error.',
  ],
])('a press that is %s leaves the switch as the lamp is, and says so', async (_, goWrong, isOn, words) => {
  const world = await open();
  await lightIs(true);
  goWrong(world);
  pressLight();

  expect(await screen.findByText(words)).toBeVisible();
  await lightIs(isOn);
  expect(world.asked('SetProperties')).toHaveLength(1);
});

test('a lamp that has left the network is not drawn as one that shines', async () => {
  const world = await open();
  const isDrawn = (picture: string) => JSON.stringify(screen.toJSON()).includes(`/${picture}.png`);
  await waitFor(() => expect(isDrawn('lamp')).toBe(true));
  act(() => world.devices.connect('lamp-1', false));

  await waitFor(() => expect(isDrawn('lamp')).toBe(false));
  expect(isDrawn('lamp-off')).toBe(true);
  expect(light()).toBeNull();
});

test('a light that could not be read is not taken for one that is off, and is asked for again', async () => {
  const world = await open(
    { rules: [whenLight('<', 1, { 'light-on-off': 1 })] },
    { prepare: ({ cloud }) => cloud.next('iot.control.GetProperties', { offline: true }) },
  );
  const [unknown] = await screen.findAllByLabelText('Tap to try again');
  expect(world.asked('SetProperties')).toEqual([]);

  fireEvent.press(unknown);
  await lightIs(true);
});

const label = (title: string, abilityId: Ability): ProductNode => ({
  id: 'label',
  component: 'ba-label-be5bbd',
  at: [0, 0, 343, 60],
  texts: { title: [title, ''] },
  settings: { ...row, abilityId },
});

test.each([
  ['label', 'Tap to try again', [label('Light', property('hours-of-light'))]],
  ['choice', 'Brightness', readingLamp.pages[0].nodes],
])('what a %s could not read is asked for again by a press', async (_, pressed, nodes) => {
  const [main] = readingLamp.pages;
  await open(
    { pages: [{ ...main, nodes }] },
    { prepare: ({ cloud }) => cloud.next('iot.control.GetProperties', { offline: true }) },
  );
  await press(pressed);

  expect(await screen.findByText('1284')).toBeVisible();
});

test.each<[string, Record<string, unknown>, string]>([
  ['that its product names and its model does not list', { 1002: 9 }, 'Blinding'],
  ['that is told as a boolean and named by number', { 1002: true }, 'Soft'],
  ['that nobody names', { 1002: 'odd' }, 'odd'],
  ['whose name is empty', { 1002: 8 }, '8'],
  ['of several parts', { 1503: { 1: 3, 2: [4, 5] } }, '3, 4, 5'],
])('a value %s is told in words', async (_, properties, words) => {
  const brightness = entry('brightness', '1002', 'enum', { list: [{ value: 8, desc: '' }] });
  await open(
    {
      texts: { ...readingLamp.texts, brightness_9: ['Blinding', ''] },
      thingModel: {
        ...readingLamp.thingModel,
        properties: [brightness, ...readingLamp.thingModel.properties],
      },
    },
    {
      prepare({ devices }) {
        const lamp = devices.find('lamp-1')!;
        lamp.properties = { ...lamp.properties, ...properties };
      },
    },
  );
  expect(await screen.findByText(words)).toBeVisible();
});

test('a rule that writes its own key writes once while the device is away', async () => {
  const world = await open(
    { rules: [whenLight('==', 1, { 'light-on-off': 0 })] },
    {
      prepare: ({ cloud }) => cloud.next('iot.control.SetProperties', { code: 13002 }),
    },
  );
  await waitFor(() => expect(world.asked('SetProperties')).toHaveLength(1));
  await wait(50);
  expect(world.asked('SetProperties')).toHaveLength(1);
  expect(light({ checked: true })).toBeVisible();
});

test.each([
  ['', 0],
  [' of a slow lamp', 12_000],
])('rules%s that contradict each other give in, until somebody changes something', async (_, delay) => {
  const world = await open(
    { rules: [whenLight('==', 1, { 'light-on-off': 0 }), whenLight('==', 0, { 'light-on-off': 1 })] },
    {
      prepare({ cloud }) {
        for (let write = 0; write < 20; write++) cloud.next(setProperties, { code: 10000, delay });
      },
    },
  );
  const written = () => world.asked('SetProperties').length;
  await wait(10 * delay + 500);
  const first = written();
  await wait(2 * delay + 200);
  expect(written()).toBe(first);
  expect(first).toBeLessThan(10);

  await wait(20_000);
  act(() => world.devices.write('lamp-1', { 1001: light({ checked: true }) ? '1' : '0' }));
  await wait(2 * delay + 200);
  expect(written()).toBe(first);

  for (const _ of ['long after they gave in', 'at once']) {
    const before = written();
    pressLight();
    await wait(10 * delay + 1000);
    expect(written()).toBeGreaterThan(before + 1);
  }
});

test('a rule gives in to a lamp that goes back by itself each time', async () => {
  const world = await open({ rules: [whenLight('==', 1, { 'light-on-off': 0 })] });
  for (let time = 0; time < 20; time++) {
    await wait(100);
    act(() => world.devices.write('lamp-1', { 1001: 1 }));
  }
  expect(world.asked('SetProperties').length).toBeLessThan(10);

  await wait(20_000);
  const before = world.asked('SetProperties').length;
  act(() => world.devices.write('lamp-1', { 1001: 0 }));
  act(() => world.devices.write('lamp-1', { 1001: 1 }));
  await wait(100);
  expect(world.asked('SetProperties').length).toBeGreaterThan(before);
});

test('a rule writes nothing that the device holds already, in whatever form it tells that', async () => {
  const world = await open({
    rules: [{ action: [{ type: 'set-device-property', target: 'light-on-off', value: 1 }] }],
  });
  await lightIs(true);
  const before = world.asked('SetProperties').length;
  world.devices.write('lamp-1', { 1001: '1' });
  world.devices.write('lamp-1', { 1503: 99 });
  expect(await screen.findByText('99')).toBeVisible();
  expect(world.asked('SetProperties')).toHaveLength(before);
});

test('a refused press leaves what the device has reported meanwhile', async () => {
  const world = await open();
  await lightIs(true);
  world.cloud.next('iot.control.SetProperties', { code: 13005, delay: 50 });
  pressLight();
  world.devices.write('lamp-1', { 1001: 0 });

  await lightIs(false);
});

test.each([
  ['the other', 1],
  ['this', 0],
])('a lamp that two phones switch at once shows as %s one left it', async (_, left) => {
  const world = await open();
  await lightIs(true);
  world.cloud.next('iot.control.SetProperties', { asUsual: true, delay: 100 });
  pressLight();
  await waitFor(() => expect(world.devices.read('lamp-1', ['1001'])).toEqual({ 1001: 0 }));
  expect(screen.getByLabelText('loading')).toBeVisible();
  act(() => world.devices.write('lamp-1', { 1001: 1 }));
  // Notices may cross on their way, so the last one need not be right.
  Object.assign(world.devices.find('lamp-1')!.properties!, { 1001: left });
  await wait(150);

  await lightIs(left === 1);
});

test('a brightness that somebody confirms is set, also where another phone has just changed it', async () => {
  const world = await open();
  const { 1002: reading } = world.devices.read('lamp-1', ['1002']);
  await press('Reading');
  await screen.findByText('Confirm');
  act(() => world.devices.write('lamp-1', { 1002: 1 }));
  // In the row, and among the choices.
  await waitFor(() => expect(screen.getAllByText('Soft', { includeHiddenElements: true })).toHaveLength(2));
  world.cloud.next(setProperties, { asUsual: true, delay: 100 });
  await press('Confirm');

  expect(await screen.findByLabelText('loading')).toBeVisible();
  await waitFor(() => expect(world.devices.read('lamp-1', ['1002'])).toEqual({ 1002: reading }));
});

test('who confirms a brightness that another phone has locked meanwhile reads why nothing happens', async () => {
  const world = await open();
  await press('Reading');
  await screen.findByText('Confirm');
  act(() => world.devices.write('lamp-1', { 1001: 0 }));
  await waitFor(() =>
    expect(screen.getByLabelText('Light', { includeHiddenElements: true })).not.toBeChecked(),
  );
  await press('Confirm');

  expect(await screen.findByText('Something has changed meanwhile. Please check again.')).toBeVisible();
  expect(world.asked('SetProperties')).toEqual([]);
});

const chooseBright = async () => {
  // Who confirms what is chosen already changes nothing.
  await press('Reading');
  await press('Confirm');
  await press('Reading');
  const wheel = await screen.findByRole('adjustable', { name: 'Brightness' });
  takeAction(wheel, 'increment');
  await press('Confirm');
};

const pressBareSwitch = async () =>
  fireEvent.press(screen.getByRole('switch', { name: 'Reading lamp', checked: true }));

/** The lamp's first page, where its maker has made one node otherwise. */
function mainWith({ id, settings, ...changes }: Partial<ProductNode>) {
  const [main] = readingLamp.pages;
  const made = (node: ProductNode): ProductNode => ({
    ...node,
    ...(node.id === id && { ...changes, settings: { ...node.settings, ...settings } }),
    children: node.children?.map(made),
  });
  return { ...main, nodes: main.nodes.map(made) };
}

/** The lamp is to be told 1x where a value x is left, and 2x where it is taken. */
test.each<[string, Partial<ProductNode>, unknown[], number[], () => Promise<void>]>([
  ['a switch', { id: 'light' }, [0, 1], [11, 20], async () => pressLight()],
  ['a bare switch', { id: 'memory', component: 'ba-switch-54d8a2' }, ['0', 1], [11, 20], pressBareSwitch],
  ['a choice', { id: 'brightness' }, [1, 2, 3], [12, 23], chooseBright],
])(
  'where %s has logics for its values, those of the old and of the new one do the rest',
  async (_, changes, keys, told, choose) => {
    const logics = keys.flatMap((key) =>
      [`1${key}`, `2${key}`].map((identifier) => ({
        identifier,
        action: [{ type: 'set-device-property', target: 'indicator-light', value: Number(identifier) }],
      })),
    );
    const asked = keys.map((key) => {
      const value = [
        { name: 'exitCheck' as const, value: `1${key}` },
        { name: 'enterCheck' as const, value: `2${key}` },
      ];
      return { key, value: { value } };
    });
    const settings = { enumValue: asked, enumName: asked };
    const world = await open({ pages: [mainWith({ ...changes, logics, settings })] });
    await lightIs(true);
    await choose();

    const written = told.map((value) => ({ properties: { 1502: value } }));
    await waitFor(() => expect(world.asked('SetProperties')).toMatchObject(written));
  },
);

test('of fifty notices each value counts, and the device is asked for twice at most', async () => {
  const world = await open();
  await lightIs(true);
  const before = world.asked('GetDeviceDetailInfo').length;
  for (let hours = 1; hours <= 24; hours++) {
    world.devices.write('lamp-1', { 1503: hours });
    world.devices.write('ann-lamp', { 1503: 999 });
  }
  world.devices.write('lamp-1', { 1001: 0 });

  await lightIs(false);
  expect(screen.getByText('24')).toBeVisible();
  await wait(50);
  expect(world.asked('GetDeviceDetailInfo').length - before).toBeLessThanOrEqual(2);
});

const setOf = (target: string, name: string, value: unknown): Action => ({
  type: 'set-component-property',
  target,
  value: [{ name, value }],
});

const setVisible = (value: boolean) => setOf('glow', 'visible', value);

const button = (id: string, name: string, ...action: Action[]): ProductNode => ({
  id,
  component: 'ba-button-d964be',
  at: [0, 0, 100, 40],
  settings: { action: 'press' },
  texts: { content: [name, name] },
  logics: [{ identifier: 'press', action }],
});

const feed = button('feed', 'Feed', { type: 'do_service', target: 'countdown', value: { seconds: 5 } });

const glow: ProductNode = {
  id: 'glow',
  component: 'ba-text-4f2fe4',
  at: [0, 40, 100, 40],
  texts: { content: ['It glows', ''] },
};

test('why the device does not do what a button wants is told, and until then it is asked once', async () => {
  const [main] = readingLamp.pages;
  const world = await open({ pages: [{ ...main, nodes: [...main.nodes, feed] }] });
  world.cloud.next('iot.control.SetService', { code: 13005, desc: 'The feeder is empty.', delay: 1000 });
  await press('Feed');
  // From now on a press on the same button counts again.
  await wait(800);
  fireEvent.press(screen.getByText('Feed'));

  expect(await screen.findByText('The feeder is empty.')).toBeVisible();
  expect(world.asked('SetService')).toHaveLength(1);
  await press('Feed');
  await waitFor(() => expect(world.asked('SetService')).toHaveLength(2));
});

test.each([
  ['https://pages.standin.test/help', 1],
  ['HTTP://pages.standin.test/help', 1],
  ['intent://pages.standin.test/#Intent;end', 0],
  ['javascript:alert("https://")', 0],
])('a button that leads to %s opens %d pages of the web', async (target, pages) => {
  const [main] = readingLamp.pages;
  const help = button('help', 'Help', { type: 'go_router', routeType: 'h5', target });
  const world = await open({ pages: [{ ...main, nodes: [...main.nodes, help] }] });
  await press('Help');

  await waitFor(() => expect(screen.queryAllByText(/That did not work/)).toHaveLength(1 - pages));
  expect(world.told('common/webview')).toHaveLength(pages);
});

test('what the device has done at a press shows, also where its answer was lost', async () => {
  const [main] = readingLamp.pages;
  const world = await open({ pages: [{ ...main, nodes: [...main.nodes, feed] }] });
  await lightIs(true);
  // Without a notice, as one that was lost, too.
  Object.assign(world.devices.find('lamp-1')!.properties!, { 1001: 0 });
  world.cloud.next('iot.control.SetService', { offline: true });
  await press('Feed');

  await lightIs(false);
});

test('what a press wants to know of the device shows', async () => {
  const [main] = readingLamp.pages;
  const promise = [
    { name: 'loadProperties', value: ['hours-of-light'] },
    { name: 'loadServices', value: [{ identifier: 'WifiCurrentConnectInfo' }] },
  ];
  const look: ProductNode = {
    ...button('look', 'Look'),
    settings: { action: 'press', toastEnable: true, toast: 'toast' },
    texts: { content: ['Look', ''], toast: ['One moment', ''] },
    logics: [{ identifier: 'press', promise }],
  };
  const signal = label('Wi-Fi', { type: 'services', value: 'WifiCurrentConnectInfo.SSID' });
  const world = await open({ pages: [{ ...main, nodes: [...main.nodes, signal, look] }] });
  await screen.findByText('1284');
  Object.assign(world.devices.find('lamp-1')!.properties!, { 1503: 1285 });
  await press('Look');

  expect(await screen.findByText('One moment')).toBeVisible();
  expect(await screen.findByText('1285')).toBeVisible();
  expect(await screen.findByText('Home')).toBeVisible();
});

test('what a rule changes while its page is closed shows when that opens; what a press changes ends with it', async () => {
  const [main] = readingLamp.pages;
  const goOn = button('on', 'Go on', { type: 'go_page', target: 'more' });
  const world = await open({
    rules: [
      {
        condition: { rules: [{ syntax: 'light-on-off', operator: '==', expect: 0 }] },
        action: [setVisible(false)],
      },
    ],
    pages: [
      { ...main, nodes: [...main.nodes, goOn] },
      { pageId: 'more', nodes: [glow, button('show', 'Show it', setVisible(true))] },
    ],
  });
  await lightIs(true);
  world.devices.write('lamp-1', { 1001: 0 });
  await lightIs(false);

  await press('Go on');
  await screen.findByText('Show it');
  expect(screen.queryByText('It glows')).not.toBeVisible();
  await press('Show it');
  await waitFor(() => expect(screen.getByText('It glows')).toBeVisible());

  await goBack();
  await wait(800);
  await press('Go on');
  await screen.findByText('Show it');
  expect(screen.queryByText('It glows')).not.toBeVisible();
});

const hidesMemory = {
  sharedCategories: ['control'],
  permissionGroups: [
    {
      permissionCategories: [
        { identifier: 'control', permissionSections: [{ identifier: 'light' }] },
        { identifier: 'timer', permissionSections: [{ identifier: 'habits', unauthorizedDisplay: 2 }] },
      ],
    },
  ],
};

const locksLight: Rule = {
  condition: { rules: [{ syntax: 'poweroff-memory', operator: '==', expect: 1 }] },
  action: [setOf('light', 'enable', false)],
};

const getProperties = 'iot.control.GetProperties';

test.each([
  ['at once', false],
  ['at the second try', true],
])('what a row reads %s holds for the rules, also where its user may not see it', async (_, failsFirst) => {
  await open(
    { rules: [locksLight] },
    {
      device: 'ann-lamp',
      prepare({ cloud }) {
        cloud.next('iot.manager.QueryProductPermission', { code: 10000, data: hidesMemory });
        if (failsFirst) cloud.next(getProperties, { offline: true });
      },
    },
  );
  await waitFor(() => expect(screen.queryByText('After a power cut')).toBeNull());
  if (failsFirst) fireEvent.press((await screen.findAllByLabelText('Tap to try again'))[0]);
  await waitFor(() => expect(light({ disabled: true })).toBeVisible());
});

test.each([
  [
    'a locked switch',
    { rules: [{ action: [setOf('inside', 'enable', false)] }] },
    () => screen.getByRole('switch', { name: 'In the card' }),
  ],
  ['a button that is busy', {}, () => screen.getByText('Feed')],
])(
  'a press on %s does nothing, also where that lies on a card that takes presses',
  async (_, changes, find) => {
    const [main] = readingLamp.pages;
    const card: ProductNode = {
      ...button('card', '', { type: 'go_page', target: 'more' }),
      component: 'ba-container-cfcbec',
      children: [
        {
          id: 'inside',
          component: 'ba-switch-46b848',
          at: [0, 0, 300, 40],
          settings: { abilityId: { type: 'properties', value: 'light-on-off' } },
          texts: { content: ['In the card', ''] },
        },
        feed,
      ],
    };
    const pages = [
      { ...main, nodes: [...main.nodes, card] },
      { pageId: 'more', nodes: [glow] },
    ];
    const world = await open({ pages, ...changes });
    world.cloud.next('iot.control.SetService', { code: 10000, delay: 5000 });
    await waitFor(() => expect(light()).toBeVisible());
    await press('Feed');
    await userEvent.press(find());

    await wait(50);
    expect(screen.queryByText('It glows')).toBeNull();
    expect(world.asked('SetProperties')).toEqual([]);
  },
);

const reception = { syntax: 'WifiCurrentConnectInfo.intensity', operator: '==', expect: 1 };

const setService = 'iot.control.SetService';

const fedOf = (world: Standin) =>
  world.asked('SetService').filter((asked) => (asked as { service: string }).service === '2100');

const memoryIs = (expect: number) => ({ rules: [{ syntax: 'poweroff-memory', operator: '==', expect }] });

test.each([
  ['a lock', { condition: memoryIs(1), action: [setOf('feed', 'enable', 'false')] }, feed, 0],
  ['a lock that is open', { condition: memoryIs(0), action: [setOf('feed', 'enable', false)] }, feed, 1],
  [
    'a condition',
    {},
    { ...feed, logics: [{ ...feed.logics![0], condition: memoryIs(0), elseAction: [] }] },
    0,
  ],
  [
    'an own condition that is met',
    {},
    { ...feed, logics: [{ ...feed.logics![0], condition: memoryIs(1) }] },
    1,
  ],
  [
    'a lock that a service tells of',
    { condition: { rules: [reception] }, action: [setOf('feed', 'enable', false)] },
    {
      ...button('card', ''),
      component: 'ba-container-cfcbec',
      settings: { bindServices: [{ identifier: 'WifiCurrentConnectInfo' }] },
      children: [feed],
    },
    0,
  ],
])('a press waits for the first answer about %s', async (_, rule, node, times) => {
  const [main] = readingLamp.pages;
  const world = await open(
    { rules: [rule], pages: [{ ...main, nodes: [...main.nodes, node] }] },
    {
      prepare({ cloud }) {
        for (const path of [getProperties, getProperties, setService]) {
          cloud.next(path, { asUsual: true, delay: 2000 });
        }
      },
    },
  );
  await press('Feed');
  await wait(100);
  expect(fedOf(world)).toEqual([]);
  await wait(2500);
  expect(fedOf(world)).toHaveLength(times);
});

test.each([
  ['and finds out that it may not', { asUsual: true }, undefined],
  ['and says so where nobody answers', { offline: true }, 'Network error. Please try again later.'],
  ['for five seconds at most', { asUsual: true, delay: 60_000 }, 'That did not work. Please try again.'],
] as const)('a press asks again for a lock that could not be read, %s', async (_, answer, words) => {
  const [main] = readingLamp.pages;
  const world = await open(
    {
      rules: [{ condition: memoryIs(1), action: [setOf('feed', 'enable', false)] }],
      pages: [{ ...main, nodes: [...main.nodes, feed] }],
    },
    { prepare: ({ cloud }) => cloud.next(getProperties, { offline: true }) },
  );
  await screen.findByText('Network error.');
  await waitFor(() => expect(screen.queryByText('Network error.')).toBeNull(), { timeout: 5000 });
  world.cloud.next(getProperties, answer);
  await press('Feed');

  if (words) expect(await screen.findByText(words, {}, { timeout: 6000 })).toBeVisible();
  await wait(100);
  expect(fedOf(world)).toEqual([]);
});

test('what an older lamp never tells of its locks is not asked for again at each press', async () => {
  const [main] = readingLamp.pages;
  const settings = { bindServices: [{ identifier: 'WifiCurrentConnectInfo' }] };
  const card = { ...button('card', ''), component: 'ba-container-cfcbec', settings, children: [feed] };
  const conditions = [memoryIs(1), { rules: [reception] }];
  const world = await open(
    {
      rules: conditions.map((condition) => ({ condition, action: [setOf('feed', 'enable', false)] })),
      pages: [{ ...main, nodes: [...main.nodes, card] }],
    },
    {
      prepare({ cloud, devices }) {
        delete devices.find('lamp-1')!.properties![1501];
        cloud.next(setService, { code: 10000, data: { outputData: {} } });
      },
    },
  );
  await lightIs(true);
  const asked = () => ['GetProperties', 'SetService'].map((path) => world.asked(path).length);
  expect(asked()).toEqual([1, 1]);
  await press('Feed');
  await waitFor(() => expect(fedOf(world)).toHaveLength(1));
  expect(asked()).toEqual([1, 2]);
});

test('a press can close the layer, the page and the panel that it lies on', async () => {
  const [main] = readingLamp.pages;
  const closing = (name: string, value: string) => button(name, name, { type: 'do_event', value });
  const nodes = [
    ...main.nodes,
    button('over', 'Over', { type: 'go_overlay', target: 'over' }),
    // Its maker has taken out one of its pages.
    button('on', 'On', { type: 'go_page', target: 'gone' }, { type: 'go_page', target: 'more' }),
    closing('Leave', 'page/close'),
  ];
  const world = await open({
    pages: [
      { ...main, nodes },
      { pageId: 'more', nodes: [closing('To the lamp', 'page/close')] },
    ],
    overlays: [{ overlayId: 'over', nodes: [closing('Close', 'overlay/close')] }],
  });
  await press('Over');
  await press('Close');
  await waitFor(() => expect(screen.queryByText('Close')).toBeNull());
  await press('On');
  await press('To the lamp');
  await press('Leave');
  await waitFor(() => expect(world.told('exitApp')).toHaveLength(1));
});

test('who closes what lies over a page wants no more of what they pressed there', async () => {
  const [main] = readingLamp.pages;
  const world = await open(
    {
      rules: [{ condition: memoryIs(0), action: [setOf('feed', 'enable', false)] }],
      pages: [
        { ...main, nodes: [button('more', 'More', { type: 'go_overlay', target: 'over' }), ...main.nodes] },
      ],
      overlays: [{ overlayId: 'over', nodes: [feed] }],
    },
    { prepare: ({ cloud }) => cloud.next(getProperties, { asUsual: true, delay: 5000 }) },
  );
  await press('More');
  await press('Feed');
  expect(pressBack()).toBe(true);
  await lightIs(true);
  await wait(50);
  expect(world.asked('SetService')).toEqual([]);
});

/** Opens a lamp of which the cloud tells late that it has what its rules ask about. */
function openLate(rule: Rule, page = readingLamp.pages[0]) {
  const { thingModel } = readingLamp;
  const properties = thingModel.properties.filter(({ identifier }) => identifier !== 'poweroff-memory');
  return open(
    { rules: [rule], thingModel: { ...thingModel, properties }, pages: [page] },
    {
      prepare: ({ cloud }) =>
        cloud.next('iot.manager.ServiceModelGet', { code: 10000, data: thingModel, delay: 5000 }),
    },
  );
}

test('of two rows that are pressed while both wait for what may lock them, one opens its sheet', async () => {
  await openLate({
    condition: memoryIs(0),
    action: ['brightness', 'scene'].map((row) => setOf(row, 'enable', false)),
  });
  await lightIs(true);
  for (const row of ['Brightness', 'Scene']) fireEvent.press(screen.getByText(row));
  expect(screen.queryByRole('adjustable')).toBeNull();
  await wait(5000);
  expect(screen.getAllByRole('adjustable', { includeHiddenElements: true })).toHaveLength(1);
});

test('a switch waits for what may lock it, though it shows already what it switches', async () => {
  const world = await openLate(locksLight);
  await lightIs(true);
  pressLight();
  await waitFor(() => expect(light({ disabled: true })).toBeVisible(), { timeout: 8000 });
  expect(world.asked('SetProperties')).toEqual([]);
});

test('who presses a switch twice while nobody knows whether it is locked does once what it does', async () => {
  const enumValue = [{ key: 0, value: { value: [{ name: 'enterCheck' as const, value: 'press' }] } }];
  const world = await openLate(
    { condition: memoryIs(0), action: [setOf('light', 'enable', false)] },
    mainWith({ id: 'light', logics: feed.logics, settings: { enumValue } }),
  );
  await lightIs(true);
  for (const delay of [0, 1000]) world.cloud.next(getProperties, { asUsual: true, delay });
  pressLight();
  await wait(1000);
  pressLight();
  await wait(8000);
  expect(fedOf(world)).toHaveLength(1);
});

test('a lamp that comes back is asked again for what it left unanswered', async () => {
  const world = await open(
    {},
    {
      prepare({ cloud, devices }) {
        devices.find('lamp-1')!.status = 'offline';
        cloud.next(getProperties, { code: 13002, delay: 50_000 });
      },
    },
  );
  await wait(3000);
  act(() => world.devices.connect('lamp-1', true));
  await wait(4000);
  await lightIs(true);
});

test('a page that a press opens does not wait for what the device is told by the same press', async () => {
  const [main] = readingLamp.pages;
  const [toFeed] = feed.logics![0].action!;
  const wake = button('wake', 'Wake and go', toFeed, { type: 'go_page', target: 'more' });
  const world = await open({
    pages: [
      { ...main, nodes: [...main.nodes, wake] },
      { pageId: 'more', nodes: [glow] },
    ],
  });
  world.cloud.next('iot.control.SetService', { code: 10000, delay: 10_000 });
  for (const _ of ['once', 'again']) {
    await press('Wake and go');
    expect(await screen.findByText('It glows')).toBeVisible();
    await goBack();
    await waitFor(() => expect(screen.queryByText('It glows')).toBeNull());
  }
  expect(world.asked('SetService')).toHaveLength(1);
});

test('what a value has locked stays locked when nobody knows that value any more', async () => {
  const world = await open({ rules: [locksLight] });
  await waitFor(() => expect(light({ disabled: true })).toBeVisible());
  world.cloud.next(getProperties, { offline: true });
  world.comeBack();
  await screen.findAllByLabelText('Tap to try again');

  world.devices.write('lamp-1', { 1001: 1 });
  await waitFor(() => expect(light({ disabled: true })).toBeVisible());
});

test('a row that is to appear with its own value does', async () => {
  const whenIt = (syntax: string, visible: boolean): Rule => ({
    condition: { rules: [{ syntax, operator: '==', expect: 1 }] },
    action: [setOf('memory', 'visible', visible)],
  });
  await open({ rules: [whenIt('DeviceState', false), whenIt('poweroff-memory', true)] });

  expect(await screen.findByText('After a power cut')).toBeVisible();
});

test('a guest uses nothing before it is known what they may, and then what the owner gave', async () => {
  const permissions = 'iot.manager.QueryProductPermission';
  await open(
    {},
    {
      device: 'ann-lamp',
      prepare: ({ cloud }) => cloud.next(permissions, { code: 10500 }),
    },
  );
  await waitFor(() => expect(light({ checked: true, disabled: true })).toBeVisible());

  await wait(10_000);
  expect(light({ disabled: false })).toBeVisible();
});

test('the sampler waits for the cloud twice', async () => {
  const world = createStandin();
  await world.render('iottemplate', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });
  await screen.findAllByText('Evening');

  const asked = world.log.flatMap((entry) => (entry.kind === 'cloud' ? [entry.path.split('.').at(-1)] : []));
  expect(asked).toEqual([
    'QueryProductPermission',
    'GetAppConfigContent',
    'GetDeviceDetailInfo',
    'ServiceModelGet',
    'GetProperties',
  ]);
  expect(screen.queryAllByRole('progressbar')).toEqual([]);
});

test('a switch is wider than high also where the phone has large letters', async () => {
  const letters = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  await createStandin().render('iottemplate', { cid: 'sampler', did: 'sampler-1', pid: 'sampler' });

  for (const { props } of await screen.findAllByRole('switch')) {
    const { width, height } = StyleSheet.flatten(props.style);
    expect(width).toBeGreaterThan(height);
  }
  letters.mockRestore();
});

test('what the cloud leaves empty is missing, and no more', async () => {
  const world = createStandin();
  const data = configurationOf({ ...readingLamp, rules: [{ condition: undefined, action: undefined }] });
  const withNulls = JSON.parse(JSON.stringify(data, (_, value) => value ?? null));
  world.cloud.next('iot.manager.GetAppConfigContent', { code: 10000, data: withNulls });
  const noRights = { sharedCategories: null, permissionGroups: null };
  world.cloud.next('iot.manager.QueryProductPermission', { code: 10000, data: noRights });
  await world.render('iottemplate', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });

  await lightIs(true);
  pressLight();
  await lightIs(false);
});

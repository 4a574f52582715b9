import { waitFor } from '@testing-library/react-native';
import { exampleOf } from '../../standin/entries';
import type { PhoneSettings } from '../../standin/phoneSettings';
import { createStandin, press, type Standin, wait } from '../../standin/testing';
import { isRightToLeft, spokenLanguage } from '../core/language/texts';
import { appStore } from '../core/shell/deviceApp';
import { navigation } from '../core/shell/navigation';
import type { LaunchParams } from '../core/shell/start';

const oneWord = (link: string) => link.split('/').at(-1);

/** What the module asked of the host until its first screen stood, in order. */
const asked = ({ log }: Standin) =>
  log.flatMap((entry) => (entry.kind === 'bridge' ? oneWord(entry.link) : []));

async function start(world: Standin, entry: string, params?: Record<string, unknown>) {
  await world.render(entry, params);
  await waitFor(() => expect(navigation.isReady()).toBe(true), { timeout: 5000 });
  return navigation.getCurrentRoute();
}

const device = ['getApplicationInfo', 'getOauthInfo', 'getUserInfo'];

test.each<[string, Record<string, unknown> | undefined, string, string[]]>([
  ['descriptionDocList', {}, 'DescriptionDocList', ['dismissLoading', ...device]],
  [
    'ShareList',
    exampleOf('ShareList'),
    'SharedList',
    ['dismissLoading', 'getOauthInfo', 'getApplicationInfo', 'getUserInfo', 'getApplicationInfo'],
  ],
  [
    'FamilyAllDevice',
    { familyId: 'home-1' },
    'DeviceSort',
    [...device, 'getApplicationInfo', 'dismissLoading'],
  ],
  ['groupControl', {}, 'Example', ['getApplicationInfo', 'getUserInfo', 'dismissLoading']],
  [
    'iottemplate-setting',
    { cid: 'lamp-panel', did: 'lamp-1' },
    'TemplatePage',
    ['dismissLoading', 'getApplicationInfo', 'getUserInfo'],
  ],
  [
    'GlintraDeviceIndex',
    { deviceId: 'cam-1' },
    'DeviceIndex',
    ['getOauthInfo', 'getDeviceInfoCache', 'getApplicationInfo', 'getApplicationInfo', 'dismissLoading'],
  ],
  ['QuvoProtectEquityCompare', {}, 'QuvoProtectEquityTable', ['getOauthInfo', 'getApplicationInfo']],
  ['VasOrderList', {}, 'OrderList', ['getOauthInfo', 'getApplicationInfo', 'dismissLoading']],
])('%s %j opens %s in the language of the phone', async (entry, params, route, questions) => {
  const world = createStandin();
  world.phone.language = 'vi-VN';
  expect(await start(world, entry, params)).toMatchObject({ name: route });
  expect(spokenLanguage()).toBe('vi');
  expect(asked(world).slice(0, questions.length)).toEqual(questions);
});

/** The second lens of a camera that has two, which plans know as one. */
const lens = { deviceId: 'cam-2', channelId: '2' };
const joined = { deviceId: 'cam-2', channelId: '0' };
const encoded = (values: object) => encodeURIComponent(JSON.stringify(values));

test.each<[PhoneSettings['system'], string, LaunchParams, string, object]>([
  [
    'android',
    'GlintraSettings',
    { ext: JSON.stringify({ ...lens, productId: '', enter_from: 'mine' }), enter_from: 'push' },
    'Settings',
    { ...joined, enter_from: 'push', module: 'Glintra' },
  ],
  [
    'ios',
    'QuvoProtectSetting',
    { extendParam: encoded({ ...lens, productId: '-1' }) },
    'QuvoProtectSetting',
    { ...joined, productId: '-1', module: 'QuvoProtect' },
  ],
  [
    'ios',
    'VasOrderDetail',
    { extendParam: JSON.stringify({ orderNo: 'order-1', from: encoded({ page: 'mine' }) }) },
    'OrderDetail',
    { orderNo: 'order-1', from: { page: 'mine' }, module: 'vas-order-oversea' },
  ],
  [
    'android',
    'VasOrderPayResult',
    { extendParam: encoded(lens), initialRouteName: 'OrderList' },
    'OrderList',
    { module: 'vas-order-oversea' },
  ],
])('on %s, %s with %j opens %s with %j', async (system, entry, launch, name, params) => {
  const world = createStandin();
  world.phone.system = system;
  await world.start(entry, { ...launch });
  await waitFor(() => expect(navigation.isReady()).toBe(true));
  expect(navigation.getCurrentRoute()).toEqual({ key: expect.any(String), name, params });
});

test('a host that once keeps its loading view is asked again', async () => {
  const world = createStandin();
  const uncover = jest.spyOn(world, 'uncover');
  world.host.next('quvo://common/dismissLoading', { success: false });
  await start(world, 'aboutList');

  await waitFor(() => expect(uncover).toHaveBeenCalled());
});

test.each([
  ['ShareList', 'quvo://common/getApplicationInfo'],
  ['Families', 'quvo://common/getApplicationInfo'],
  ['groupControl', 'quvo://common/getUserInfo'],
  ['GlintraSettings', 'quvo://device/getDeviceInfoCache'],
  ['VasOrderList', 'quvo://common/getApplicationInfo'],
])('%s opens though the host refuses %s', async (entry, link) => {
  const world = createStandin();
  world.host.next(link, { success: false });
  expect(await start(world, entry, exampleOf(entry))).toBeDefined();
});

test('a camera opens after two seconds though the host says nothing of its lenses', async () => {
  const world = createStandin();
  world.host.next('quvo://device/getDeviceInfoCache', { silent: true });
  await world.render('GlintraSettings', exampleOf('GlintraSettings'));
  await wait(2100);

  expect(navigation.isReady()).toBe(true);
});

test.each(['ShareList', 'Families', 'GlintraSettings', 'QuvoProtectSetting', 'VasOrderList'])(
  '%s cannot open without an account, and does on the second try',
  async (entry) => {
    const world = createStandin();
    world.host.next('quvo://common/getOauthInfo', { success: false });
    const screen = await world.render(entry, exampleOf(entry));

    await press('Try again');

    await waitFor(() => expect(navigation.isReady()).toBe(true));
    expect(screen.queryByText('Try again')).toBeNull();
  },
);

test('what the phone is set to decides over language, direction and theme', async () => {
  const world = createStandin();
  Object.assign(world.phone, { language: 'ar-EG', darkMode: true });
  await start(world, 'ShareList', exampleOf('ShareList'));

  await waitFor(() => expect(appStore.getState().app).toMatchObject({ language: 'ar', theme: 'black' }));
  await start(world, 'aboutList');
  await waitFor(() => expect(isRightToLeft()).toBe(true));
});

test.each([
  ['Families', 'UserFamilyGet'],
  ['ShareList', 'DeviceShareGet'],
  ['groupControl', 'getGroupControlDetailProperties'],
  ['iottemplate', 'GetProperties'],
  ['GlintraDeviceIndex', 'DeviceStrategyList'],
  ['QuvoProtectServiceDetail', 'DeviceStrategyList'],
  ['VasOrderList', 'GetOrderList'],
])('what the first screen of %s asks leaves before that is drawn, and once', async (entry, path) => {
  const world = createStandin();
  const { fetch } = world;
  const wereDrawn: boolean[] = [];
  world.fetch = (url, ...rest) => {
    if (url.endsWith(path)) wereDrawn.push(navigation.isReady());
    return fetch.call(world, url, ...rest);
  };
  await start(world, entry, exampleOf(entry));
  await wait(100);
  expect(wereDrawn).toEqual([false]);
});

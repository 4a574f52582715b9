import { record } from '../shell/record';
import type { ApplicationInfo, AuthInfo, DeviceTriple, UserInfo } from './hostRecords';
import { type BridgeParams, postNative } from './postNative';

interface Links {
  /** The link in the mainland edition, if it is another; `qz:` alone where only the scheme is. */
  mainland?: `qz:${string}`;
  /** A mainland link that only the modules use whose bridge is `fullyMainland`. */
  fullyMainland?: `qz:${string}`;
}

function linkOf(link: string, { mainland, fullyMainland }: Links) {
  const { bridge, mainland: isMainland } = record();
  const own = isMainland && ((bridge.fullyMainland && fullyMainland) || mainland);
  return own === 'qz:' ? link.replace('quvo:', own) : own || link;
}

type Operation<Params, Result> = (
  ...params: undefined extends Params ? [] : [params: Params]
) => Promise<Result>;

/** Asks the host something. `waitsForUser`: the answer comes when the user is done, however long that takes. */
export const question =
  <Result, Params extends BridgeParams | undefined = undefined>(
    link: string,
    { waitsForUser, ...links }: Links & { waitsForUser?: boolean } = {},
  ): Operation<Params, Result> =>
  (...[params]) =>
    postNative<Result>(linkOf(link, links), params, { silence: waitsForUser ? 'waits' : 'fails' });

/** Tells the host to open or to note something. It may say no; a host that says nothing has taken it. */
export const operation =
  <Params extends BridgeParams | undefined = undefined>(
    link: string,
    links: Links = {},
  ): Operation<Params, unknown> =>
  (...[params]) =>
    postNative(linkOf(link, links), params, { silence: 'agrees' });

export type SmartDevice = { productId?: string; deviceId?: string };
type Channel = { deviceId?: string; channelId: '0' };
type ShareState = SmartDevice & { channelId?: string };

/** What people of the chat app are sent: a page, with what stands on it. */
export type SharedPage = { title: string; content?: string; url: string; icon?: string };

type Id = string | number;
type OrderedDevice = { did?: string; pid?: string; cid?: string; aid?: string; catalog?: string };
type MovedParts = { did?: string; pid?: string; cid: string[]; apId: string[]; catalog?: string };

/** Everything that the modules ask of the host app. */
export const host = {
  // The app and its user
  getOAuthInfo: question<AuthInfo>('quvo://common/getOauthInfo', {
    mainland: 'qz://common/getUserInfo',
  }),
  getUserInfo: question<UserInfo>('quvo://common/getUserInfo', { fullyMainland: 'qz:' }),
  getApplicationInfo: question<ApplicationInfo>('quvo://common/getApplicationInfo', {
    fullyMainland: 'qz:',
  }),
  getNativeHost: question<{ host: string }>('qz://common/host'),
  getSystemTime: question<{ date: string }, { timeInterval: number; formate: string }>('quvo://common/date'),
  notifyLogout: operation('quvo://common/logout', { mainland: 'qz://common/loginout' }),

  // Containers and pages
  dismissLoading: operation('quvo://common/dismissLoading', { mainland: 'qz:' }),
  exitApp: leaving(operation('quvo://tq/exitApp', { mainland: 'qz://common/exitTqContainer' })),
  exitTqContainer: leaving(operation('quvo://common/exitTqContainer')),
  gotoAppIndex: leaving(() => gotoHome({ index: '0' })),
  startModule: operation<{ mk: string; mn: string; ext?: string; extendParam?: string }>(
    'quvo://common/startModule',
    { fullyMainland: 'qz:' },
  ),
  openUrl: (url: string) => openWebContainer({ url }),
  goAppStore: operation<{ type: 'appDetail' | 'rate' }>('quvo://common/goAppStore'),
  openCloudSwitch: operation('quvo://common/accountAndSafe'),
  openEmailBinding: operation('quvo://common/mailSetting'),
  sendToFriend: operation<SharedPage>('quvo://common/wechatFriends', { mainland: 'qz:' }),
  postToTimeline: operation<SharedPage>('quvo://common/wechatMoments', { mainland: 'qz:' }),

  // Devices
  notifyDeleteDevice: operation<SmartDevice>('quvo://device/delete', { mainland: 'qz://iot/delete' }),
  notifyModifyDeviceName: operation<SmartDevice & { newName: string }>('quvo://device/modifyDeviceName', {
    mainland: 'qz://iot/modifyDeviceName',
  }),
  setTimeZone: question<unknown, SmartDevice & { permission: 'true' }>('quvo://device/setTimeZone', {
    fullyMainland: 'qz:',
    waitsForUser: true,
  }),
  openOfflineNetwork: question<unknown, SmartDevice & { scCode?: string; communication?: string }>(
    'quvo://device/offlineNetwork',
    { fullyMainland: 'qz:', waitsForUser: true },
  ),
  onlineNetwork: question<
    { ssid?: string; intensity?: string } | null,
    SmartDevice & { channelId: '0'; ssid?: string; intensity?: string | number }
  >('quvo://device/onlineNetwork', { mainland: 'qz:', waitsForUser: true }),
  notifyResetDevice: operation<SmartDevice>('quvo://device/reset', { mainland: 'qz://iot/reset' }),
  createDeviceShortcut: operation<
    SmartDevice & { channelId: '0'; deviceImageUrl: string; shortcutName: string }
  >('quvo://device/createDeviceShortcut', { mainland: 'qz:' }),
  changeMeasureUnit: operation<SmartDevice & { measureUnit: 'squareMeter' | 'squareFeet' }>(
    'quvo://device/changeMeasureUnit',
    { mainland: 'qz:' },
  ),
  /** Gives whether the user has changed them. */
  periodTimeSetting: question<unknown, Channel & { property: 'timingCruise' }>(
    'quvo://device/periodTimeSetting',
    { mainland: 'qz:', waitsForUser: true },
  ),
  /** The address of the picture that the device takes by itself. */
  getAutoPreview: question<string, Channel & { type: '0' }>('quvo://device/getAutoPreview', {
    mainland: 'qz:',
  }),
  /** Type 1 is the picture that the device takes by itself, 2 one that the user has chosen. */
  gotoPreviewSettingPage: question<
    { type?: string | number; url?: string } | null,
    Channel & { type: '1' | '2' }
  >('quvo://device/preview', { mainland: 'qz:', waitsForUser: true }),
  getReadMessages: (device: SmartDevice) =>
    postNative<{ alarmId?: Id[] } | null>(
      'quvo://common/getSweeperMessage',
      device,
      // The phone keeps a list of its own, too.
      { timeLimit: 2000 },
    ),
  /** Also for one that was deleted. */
  noteReadMessage: operation<SmartDevice & { alarmId?: Id; isRead?: boolean; hasBeenRead?: boolean }>(
    'quvo://device/resetReadStatusList',
    { mainland: 'qz:' },
  ),
  turnToCleanPage: operation<SmartDevice & { flag: '01' | '02' | '03' }>('quvo://device/turnToCleanPage', {
    mainland: 'qz:',
  }),
  toCleanRecord: operation<SmartDevice>('quvo://device/toCleanRecord', { mainland: 'qz:' }),
  toMapManage: operation<SmartDevice>('quvo://device/toMapManage', { mainland: 'qz:' }),
  toOrderClean: operation<SmartDevice>('quvo://device/toOrderClean', { mainland: 'qz:' }),
  toSetNetWork: operation<SmartDevice>('quvo://device/toSetNetWork', { mainland: 'qz:' }),
  getDeviceInfo: ({ deviceId, channelId, productId }: DeviceTriple) =>
    postNative<{ refs?: string[] }>(
      'quvo://device/getDeviceInfoCache',
      { pid: productId === '-1' ? '' : productId, cid: channelId, did: deviceId },
      // A first screen waits for it, and can do without.
      { timeLimit: 2000 },
    ),

  // Sharing
  deviceShareNumChange: operation<ShareState>('quvo://device/shareStateChange'),
  shareCodePage: operation<ShareState & { isDeviceBluetooth?: boolean; functions: string }>(
    'quvo://device/shareCodePage',
  ),
  shareFunctionChange: operation<ShareState & { isDeviceBluetooth?: boolean; functions: string }>(
    'quvo://device/shareFunctionChange',
  ),
  shareCodeApplySuccess: operation('quvo://device/shareCodeApplySuccess'),

  // Homes. A notice whose `type` is 0 arrives without one.
  moveDevicesApp: operation<{
    currentFamilyId: Id;
    targetFamilyId: Id;
    targetFamilyRoomId: Id;
    devices: (SmartDevice & { deviceType?: string })[];
  }>('quvo://common/shareCrossFamilies', { mainland: 'qz:' }),
  updateFamilyRoomList: operation<{ type: number; familyId: Id; rooms: { roomId: Id; roomName: string }[] }>(
    'quvo://deviceHome/updateRoomInfo',
  ),
  updateRoomDeviceList: operation<{
    familyId: Id;
    roomId: Id;
    /** In their order. */
    devices: OrderedDevice[];
    /** Only a room's own page knows who came and who went. */
    addedDevices?: MovedParts[];
    deletedDevices?: MovedParts[];
  }>('quvo://deviceHome/updateRoomDeviceInfo'),
  getDeviceSort: (room: { familyId: Id; roomId: Id }) =>
    postNative<Required<Omit<OrderedDevice, 'catalog'>>[]>(
      'quvo://deviceHome/getDeviceSort',
      room,
      // The cloud has an order too.
      { timeLimit: 2000 },
    ),
  updateFamilyInfo: operation<{
    type: number;
    familyId: Id;
    name?: string;
    isDefaultFamily?: boolean;
    role?: string;
    rooms?: { roomId: Id; roomName: string }[];
  }>('quvo://deviceHome/updateFamilyInfo'),
  refreshFamilyWeather: operation<{ familyIds: string }>('quvo://deviceHome/refreshFamilyWeather'),

  // Protection plans and payment
  getDevicesPwd,
  cloudStrategyStateChange,
  stripePay: (payInfo: string) =>
    postNative<CardPayment>('quvo://common/pay', { payChannel: 'StripePay', payInfo }, { silence: 'waits' }),
  openVideo: operation<DeviceTriple & { queryType: '0' | '2'; querySubType: string }>(
    'quvo://media/videoList',
  ),
  openAIbum: operation<DeviceTriple & { queryDate: string; querySubType: string[] }>(
    'quvo://media/cloudPictureAlbum',
  ),
  openPlayLive: (channels: DeviceTriple[] | string) =>
    postNative('quvo://media/playLive', { channels: asText(channels) }, { silence: 'agrees' }),
  openDailyView: operation<DeviceTriple & { queryDateString: string; labelTypes: string[] }>(
    'quvo://message/toDailyEvent',
  ),
  openSecurityReport: operation<DeviceTriple & BridgeParams>('quvo://message/toSecurityReport'),
};

/** What the bank says of a card. */
export interface CardPayment {
  paymentIntent?: { intent?: CardIntent };
  setUpIntentResult?: { intent?: CardIntent };
  paymentMethodId?: string;
}

interface CardIntent {
  status?: string;
  paymentMethodId?: string;
  lastErrorMessage?: string;
}

const openWebContainer = operation<{ url: string }>('quvo://common/webview', {
  mainland: 'qz://common/pushWebviewContainer',
});

export const gotoHome = operation<{ index: string }>('quvo://go/home', { mainland: 'qz:' });

/** The keys of the devices' cloud recordings, by device. */
async function getDevicesPwd(devices: { deviceId: string; encryptSecret: string; productId?: string }[]) {
  const keys = await postNative<Record<string, { cloudKey?: string }> | string>(
    'quvo://media/cloudSpacePassword',
    { devices: JSON.stringify(devices) },
  );
  // The text itself belongs in no report.
  if (typeof keys === 'string') throw new Error('The host gave no readable keys');
  return keys;
}

/** What the host is still to be told about plans. */
let plansToTell: { send: () => void; timer: ReturnType<typeof setTimeout> }[] = [];

/** Tells the host that plans have changed, a second later: by then the cloud answers with the new state. */
function cloudStrategyStateChange(channels: DeviceTriple[] | string) {
  const params = { channels: asText(channels) };
  const news = {
    send() {
      plansToTell = plansToTell.filter((other) => other !== news);
      postNative('quvo://noticeNative/cloudStrategyStateChange', params, { silence: 'agrees' }).catch(
        () => undefined,
      );
    },
    timer: setTimeout(() => news.send(), 1000),
  };
  plansToTell.push(news);
}

/** Nothing runs any more in a container that is closed. */
export function tellPlansNow() {
  for (const { send, timer } of plansToTell) {
    clearTimeout(timer);
    send();
  }
}

export function leaving<Params extends unknown[]>(leave: (...params: Params) => Promise<unknown>) {
  return (...params: Params) => {
    tellPlansNow();
    return leave(...params);
  };
}

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

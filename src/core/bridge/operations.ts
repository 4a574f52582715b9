import { record } from '../shell/record';
import type { ApplicationInfo, AuthInfo, DeviceTriple, UserInfo } from './hostRecords';
import { type BridgeParams, postNative } from './postNative';

interface Links {
  /** The link in the mainland edition; without one the overseas link serves both. */
  mainland?: string;
  /** A mainland link that only the modules use whose bridge is `fullyMainland`. */
  fullyMainland?: string;
  /** The answer comes when the user is done, however long that takes. */
  waitsForUser?: boolean;
}

function operation<Params extends BridgeParams | undefined = undefined, Result = void>(
  link: string,
  { mainland, fullyMainland, waitsForUser }: Links = {},
) {
  return (...[params]: undefined extends Params ? [] : [params: Params]) => {
    const edition = record();
    const mainlandLink = (edition.bridge.fullyMainland && fullyMainland) || mainland;
    return postNative<Result>((edition.mainland && mainlandLink) || link, params, { waitsForUser });
  };
}

type SmartDevice = { productId?: string; deviceId?: string };
type ShareState = SmartDevice & { channelId?: string };

/** Everything that the modules ask of the host app. */
export const host = {
  // The app and its user
  getOAuthInfo: operation<undefined, AuthInfo>('quvo://common/getOauthInfo', {
    mainland: 'qz://common/getUserInfo',
  }),
  getUserInfo: operation<undefined, UserInfo>('quvo://common/getUserInfo', {
    fullyMainland: 'qz://common/getUserInfo',
  }),
  getApplicationInfo: operation<undefined, ApplicationInfo>('quvo://common/getApplicationInfo', {
    fullyMainland: 'qz://common/getApplicationInfo',
  }),
  getNativeHost: operation<undefined, { host: string }>('qz://common/host'),
  getSystemTime: operation<{ timeInterval: number; formate: string }, { date: string }>('quvo://common/date'),
  notifyLogout: operation('quvo://common/logout', { mainland: 'qz://common/loginout' }),

  // Containers and pages
  dismissLoading: operation('quvo://common/dismissLoading', { mainland: 'qz://common/dismissLoading' }),
  exitApp: operation('quvo://tq/exitApp', { mainland: 'qz://common/exitTqContainer' }),
  exitTqContainer: operation('quvo://common/exitTqContainer'),
  gotoAppIndex: () => postNative('quvo://go/home', { index: '0' }),
  startModule: operation<{ mk: string; mn: string; ext?: string; extendParam?: string }>(
    'quvo://common/startModule',
    { fullyMainland: 'qz://common/startModule' },
  ),
  openUrl: (url: string) => openWebContainer({ url }),
  goAppStore: operation<{ type: 'appDetail' | 'rate' }>('quvo://common/goAppStore'),
  openCloudSwitch: operation('quvo://common/accountAndSafe'),
  openEmailBinding: operation('quvo://common/mailSetting'),

  // Devices
  notifyDeleteDevice: operation<SmartDevice>('quvo://device/delete', { mainland: 'qz://iot/delete' }),
  notifyModifyDeviceName: operation<SmartDevice & { newName: string }>('quvo://device/modifyDeviceName', {
    mainland: 'qz://iot/modifyDeviceName',
  }),
  setTimeZone: operation<SmartDevice & { permission: 'true' }>('quvo://device/setTimeZone', {
    fullyMainland: 'qz://device/setTimeZone',
    waitsForUser: true,
  }),
  openOfflineNetwork: operation<SmartDevice & { scCode?: string; communication?: string }>(
    'quvo://device/offlineNetwork',
    { fullyMainland: 'qz://device/offlineNetwork', waitsForUser: true },
  ),
  getDeviceInfo: ({ deviceId, channelId, productId }: DeviceTriple) =>
    postNative<{ refs?: string[] }>('quvo://device/getDeviceInfoCache', {
      pid: productId === '-1' ? '' : productId,
      cid: channelId,
      did: deviceId,
    }),

  // Sharing
  deviceShareNumChange: operation<ShareState>('quvo://device/shareStateChange'),
  shareCodePage: operation<ShareState & { isDeviceBluetooth?: boolean; functions: string }>(
    'quvo://device/shareCodePage',
  ),
  shareFunctionChange: operation<ShareState & { isDeviceBluetooth?: boolean; functions: string }>(
    'quvo://device/shareFunctionChange',
  ),
  shareCodeApplySuccess: operation('quvo://device/shareCodeApplySuccess'),

  // Homes
  moveDevicesApp: operation<{
    currentFamilyId: string;
    targetFamilyId: string;
    targetFamilyRoomId: string;
    devices: { productId: string; deviceId: string; deviceType: string }[];
  }>('quvo://common/shareCrossFamilies', { mainland: 'qz://common/shareCrossFamilies' }),
  updateFamilyRoomList: operation<{ type: number; familyId: string; rooms: unknown[] }>(
    'quvo://deviceHome/updateRoomInfo',
  ),
  updateRoomDeviceList: operation<{
    familyId: string;
    roomId: string;
    devices: unknown[];
    addedDevices: unknown[];
    deletedDevices: unknown[];
  }>('quvo://deviceHome/updateRoomDeviceInfo'),
  getDeviceSort: operation<
    { familyId: string; roomId: string | number },
    { pid: string; did: string; cid: string; aid: string }[]
  >('quvo://deviceHome/getDeviceSort'),
  updateFamilyInfo: operation<{
    type: number;
    familyId: string;
    name?: string;
    isDefaultFamily?: boolean;
    role?: string;
    rooms?: unknown[];
  }>('quvo://deviceHome/updateFamilyInfo'),
  refreshFamilyWeather: operation<{ familyIds: string }>('quvo://deviceHome/refreshFamilyWeather'),

  // Protection plans and payment
  getDevicesPwd,
  cloudStrategyStateChange,
  stripePay: (payInfo: string) =>
    postNative<CardPayment>(
      'quvo://common/pay',
      { payChannel: 'StripePay', payInfo },
      { waitsForUser: true },
    ),
  openVideo: operation<DeviceTriple & { queryType: '0' | '2'; querySubType: string }>(
    'quvo://media/videoList',
  ),
  openAIbum: operation<DeviceTriple & { queryDate: string; querySubType: number[] }>(
    'quvo://media/cloudPictureAlbum',
  ),
  openPlayLive: (channels: DeviceTriple[] | string) =>
    postNative('quvo://media/playLive', { channels: asText(channels) }),
  openDailyView: operation<DeviceTriple & { queryDateString: string; labelTypes: string[] }>(
    'quvo://message/toDailyEvent',
  ),
  openSecurityReport: operation<DeviceTriple & BridgeParams>('quvo://message/toSecurityReport'),
};

export interface CardPayment {
  paymentIntent?: { intent?: { status?: string; lastErrorMessage?: string } };
  setUpIntentResult?: { intent?: { status?: string; lastErrorMessage?: string } };
  paymentMethodId?: string;
}

const openWebContainer = operation<{ url: string }>('quvo://common/webview', {
  mainland: 'qz://common/pushWebviewContainer',
});

/** The keys of the devices' cloud recordings, by device; iOS hands the record over, Android its JSON text. */
async function getDevicesPwd(devices: { deviceId: string; encryptSecret: string; productId?: string }[]) {
  const keys = await postNative<Record<string, { cloudKey?: string }> | string>(
    'quvo://media/cloudSpacePassword',
    { devices: JSON.stringify(devices) },
  );
  return typeof keys === 'string' ? (JSON.parse(keys) as Record<string, { cloudKey?: string }>) : keys;
}

/** Tells the host that plans have changed, a second later: by then the cloud answers with the new state. */
function cloudStrategyStateChange(channels: DeviceTriple[] | string) {
  const params = { channels: asText(channels) };
  setTimeout(() => {
    postNative('quvo://noticeNative/cloudStrategyStateChange', params).catch(() => undefined);
  }, 1000);
}

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

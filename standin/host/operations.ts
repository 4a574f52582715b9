import { account, hostVersion, type PhoneSettings, screenHeight } from '../phoneSettings';
import type { Query } from '../request';
import type { Container, World } from '../world';
import { payByCard } from './bank';
import { homeOperations } from './homes';
import { countShares, plansFor } from './memory';
import { asks, sets, shows } from './pages';

export type Operation = (query: Query, world: World, container: Container) => unknown;

/** Answers by group and action; a scheme in front of a name marks an answer that only this edition gives. */
export const operations: Record<string, Operation> = {
  // The app and its user
  'common/getOauthInfo': (_, { phone }) => authInfo(phone),
  'common/getUserInfo': (_, { phone }) => userInfo(phone),
  // In this edition one link serves the auth record and the user record.
  'qz://common/getUserInfo': (_, { phone }) => ({ ...authInfo(phone), ...userInfo(phone) }),
  'common/getApplicationInfo': (_, { phone }) => ({
    screen_width: String(phone.width),
    screen_height: String(screenHeight),
    darkMode: phone.darkMode ? '1' : '0',
    appVersion: hostVersion,
    language: phone.language,
    isSupportGooglePlayService: String(phone.googleServices),
  }),
  'common/host': () => ({ host: 'app.mainland.standin.test' }),
  'common/date': ({ timeInterval, formate }) => ({ date: formatted(Number(timeInterval), formate) }),
  'common/logout': shows('Signed out'),
  'common/loginout': shows('Signed out'),
  'common/pushLogin': shows('Sign in'),
  'common/openNativeBindPhonePage': shows('Phone number'),

  // Containers and pages
  'common/dismissLoading': (query, world, container) => {
    if (Object.keys(query).length > 0) throw new Error('dismissLoading takes no parameters');
    world.uncover(container);
  },
  'tq/exitApp': (_, world, container) => world.close(container.id),
  'common/exitTqContainer': (_, world, container) => world.close(container.id),
  'common/showLoading': noted,
  'common/showTips': shows('Tips'),
  'go/home': (_, world) => world.goHome(),
  'common/APPGoHome': (_, world) => world.goHome(),
  'common/pushTQContainer': shows('Another module'),
  'common/openNativeContainer': shows('A page of the app'),
  'common/checkThirdAppIsInstall': () => true,
  'common/webview': ({ url }, world, container) => world.visit(url, container),
  'common/pushWebviewContainer': ({ url }, world, container) => world.visit(url, container),
  'common/startModule': startModule,
  'common/goAppStore': shows('App store'),
  'common/accountAndSafe': shows('Account and safety'),
  'common/mailSetting': shows('E-mail address'),
  'common/wechatFriends': shows('Send to a friend'),
  'common/wechatMoments': shows('Post to the timeline'),

  // Devices
  'device/delete': deleteDevice,
  'iot/delete': deleteDevice,
  'device/modifyDeviceName': renameDevice,
  'iot/modifyDeviceName': renameDevice,
  'device/getDeviceInfoCache': ({ pid = '', did }, { devices }) => {
    const { productId = '', abilities = [] } = devices.find(did) ?? {};
    return { refs: pid === productId ? abilities : [] };
  },
  'media/cloudSpacePassword': cloudKeys,
  'device/setTimeZone': asks('Time zone', { 'Use the zone of this phone': undefined }),
  'device/offlineNetwork': asks('Connect the device', { Connect: undefined }),
  'device/onlineNetwork': sets(
    'Network',
    { 'Move to “Garden”': { ssid: 'Garden', intensity: '3' } },
    ({ ssid }, deviceId, { devices }) => {
      devices.find(deviceId)!.ssid = ssid;
    },
  ),
  'device/periodTimeSetting': sets('Cruise times', { 'Every morning': true }, (_, deviceId, { devices }) =>
    devices.write(deviceId, { 21403: [{ 21453: '06:00', 21454: '09:00', 21455: '1,2,3,4,5,6,7' }] }),
  ),
  'device/preview': sets<{ type: string; url?: string }>(
    'Preview picture',
    {
      'The latest picture': { type: '1' },
      'A picture of my own': { type: '2', url: 'https://pictures.standin.test/preview.png' },
    },
    ({ type, url }, deviceId, { devices }) =>
      devices.write(deviceId, { picType: type === '1' ? 0 : 1, pic: url }),
  ),
  'device/getAutoPreview': () => 'https://pictures.standin.test/latest.png',
  'device/deviceVideo': shows('Recordings'),
  'device/reset': noted,
  'iot/reset': noted,
  'iot/openDeviceLabel': shows('Label of the device'),
  'device/addLinkage': shows('New automation'),
  'message/apLinked': shows('Linked alarms'),
  'device/changeMeasureUnit': noted,
  'device/createDeviceShortcut': noted,
  'common/getSweeperMessage': (_, { host }) => ({ alarmId: [...host.memory.readMessages] }),
  'device/resetReadStatusList': ({ alarmId }, { host }) => {
    host.memory.readMessages.add(alarmId);
  },
  'device/turnToCleanPage': shows('Cleaning'),
  'device/toMapManage': shows('Maps'),
  'device/toOrderClean': shows('Cleaning times'),
  'device/toCleanRecord': shows('Cleaning record'),
  'device/toSetNetWork': shows('Network of the robot'),

  // Sharing
  'device/shareStateChange': ({ deviceId }, world) => {
    const device = listed(deviceId, world);
    if (device) device.shares = countShares(deviceId, world.cloud.state);
  },
  'device/shareCodePage': shows('Share by code'),
  'device/shareFunctionChange': shows('Access granted'),
  'device/shareCodeApplySuccess': shows('Access requested'),

  ...homeOperations,

  // Plans and payment
  'noticeNative/cloudStrategyStateChange': ({ channels }, world) => {
    for (const { deviceId } of JSON.parse(channels)) {
      const device = listed(deviceId, world);
      if (device) Object.assign(device, plansFor(deviceId, world.cloud.state));
    }
  },
  'common/pay': payByCard,
  'media/videoList': shows('Recordings'),
  'media/cloudPictureAlbum': shows('Cloud album'),
  'media/playLive': shows('Live view'),
  'media/openCloudPlay': shows('Cloud recordings'),
  'media/startDownLoadWithCloudPlay': shows('Downloads'),
  'message/toDailyEvent': shows('Events of the day'),
  'message/toSecurityReport': shows('Security report'),
};

/** A notice that changes nothing on this phone. */
function noted() {}

const listed = (deviceId: string, { host }: World) =>
  host.memory.devices.find((device) => device.deviceId === deviceId);

function deleteDevice({ deviceId }: Query, { host }: World) {
  host.memory.devices = host.memory.devices.filter((device) => device.deviceId !== deviceId);
}

function renameDevice({ deviceId, newName }: Query, world: World) {
  const device = listed(deviceId, world);
  if (device) device.name = newName;
}

/** Launch values travel as JSON text under either name. */
async function startModule({ mk, mn, ext, extendParam = ext }: Query, world: World) {
  if (mk === 'quvoLifeFeedback') world.show({ title: 'Feedback' });
  else await world.start(mn, { extendParam });
}

/** Android hands a record over as its JSON text. */
function cloudKeys({ devices }: Query, { phone }: World) {
  const asked: { deviceId: string }[] = JSON.parse(devices);
  const keys = Object.fromEntries(
    asked.map(({ deviceId }) => [deviceId, { cloudKey: `key-of-${deviceId}` }]),
  );
  return phone.system === 'android' ? JSON.stringify(keys) : keys;
}

/** Fills a pattern such as "yyyy-MM-dd HH:mm:ss" with a moment in seconds, in the phone's own time. */
function formatted(seconds: number, pattern: string) {
  const moment = new Date(seconds * 1000);
  const parts: Record<string, number> = {
    yyyy: moment.getFullYear(),
    MM: moment.getMonth() + 1,
    dd: moment.getDate(),
    HH: moment.getHours(),
    mm: moment.getMinutes(),
    ss: moment.getSeconds(),
  };
  return pattern.replace(/yyyy|MM|dd|HH|mm|ss/g, (part) => String(parts[part]).padStart(2, '0'));
}

function authInfo({ language }: PhoneSettings) {
  const client = {
    language,
    projectId: 'standin',
    appId: 'phone',
    clientVersion: hostVersion,
    clientProtocolVersion: '8.0.0',
  };
  return {
    clientUA: btoa(JSON.stringify(client)),
    host: 'api.cloud.standin.test',
    logreportAddress: 'log.cloud.standin.test',
    username: account.username,
    password: account.password,
    clientVersion: `V${hostVersion}`,
  };
}

function userInfo({ country }: PhoneSettings) {
  return {
    countryCode: country,
    areaCode: '',
    userLabel: country === 'OM' ? '16' : '0',
    userId: account.userId,
    email: account.email,
  };
}

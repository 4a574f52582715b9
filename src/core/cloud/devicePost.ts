import type { en } from '../../texts/kit/en';
import type { ClientUA } from '../bridge/hostRecords';
import { host } from '../bridge/operations';
import { textsOf } from '../language/texts';
import { asTold } from '../screen/failures';
import { appStore } from '../shell/deviceApp';
import { type DeviceRecord, record } from '../shell/record';
import { remind } from '../ui/reminders';
import { toast } from '../ui/toast';
import { apiHost } from './apiHost';
import { decodeJson, encodeJson } from './base64';
import { type CloudReply, cloudPath, exchange, mostRepeats, type Reading, transportError } from './exchange';
import { replyCodes } from './replyCodes';
import { signedHeaders } from './signature';

type LaunchedDevice = { productId?: string; deviceId?: string };

export interface DeviceCloudRules {
  /** Adds the user's country and label to what the app tells the cloud about itself. */
  tellsUser?: boolean;
  /** Fields of every request; what the caller gives under the same name counts more. */
  alwaysSends?: (device: LaunchedDevice) => object;
  /** Asks again with the cloud's time when it refused the phone's. */
  repeatsOnClockSkew?: boolean;
  /** Shows what the cloud wants the user to read. */
  showsCloudMessages?: boolean;
  /** Puts refusals that mean the same everywhere into words. */
  explainsRefusals?: boolean;
  /** Shows that the network failed, beside other toasts or in their place. */
  showsNetworkFailure?: 'beside' | 'alone';
  /** A device that is gone leaves nothing to show. */
  closesWithoutDevice?: boolean;
  /** What follows where a device could not be reached. */
  onDeviceAway?: () => unknown;
  /** In ms. */
  timeLimit: number;
}

export interface DevicePostOptions extends Reading {
  /** Off where the caller itself says that the network failed. */
  networkToast?: boolean;
  /** Off where the cloud means something else by the code that otherwise tells of a removed device. */
  deviceGone?: boolean;
  /** Another host of the cloud than the one that the account uses. */
  host?: string;
}

const { t } = textsOf<typeof en>();

const refusalTexts = {
  12314: 'share:userNotExist',
  14214: 'component:add_device_home_already_added_toast',
  14215: 'component:message_personal_join_home_already_joined_toast',
} as const;

const toastSeconds = 1.5;

/**
 * Asks the cloud as the signed-in user and resolves with the reply's `data`. It rejects with the reply, or with
 * `{code: 19999}` where the user has been told already; without a `code` the network or the host failed.
 */
export async function Post<Data = void>(
  path: string,
  params: object = {},
  options: DevicePostOptions = {},
): Promise<Data> {
  return (await post({ path, params, ...options })) as Data;
}

interface Call extends DevicePostOptions {
  path: string;
  params: object;
  date?: string;
  repeats?: number;
}

async function post(call: Call): Promise<unknown> {
  const { cloud: rules } = record<DeviceRecord>();
  const { productId, deviceId } = appStore.getState().app.extendParam;
  const device = { productId, deviceId };
  const answer = await ask(call, device, rules);

  if (!('reply' in answer)) {
    const failure = transportError(call.path, answer.status, '连接到服务器失败');
    throw call.networkToast !== false && showNetworkFailure(rules) ? asTold(failure) : failure;
  }
  const { status, reply } = answer;
  const { repeats = 0 } = call;
  if (reply.code === replyCodes.wrongClock && rules.repeatsOnClockSkew && repeats < mostRepeats) {
    return post({ ...call, date: reply.date, repeats: repeats + 1 });
  }
  if (status === 200) {
    if (rules.showsCloudMessages && showMessage(reply)) throw { code: replyCodes.shown };
    if (reply.code === replyCodes.success) return reply.data;
  }
  if (replyCodes.loginExpired.includes(reply.code)) host.notifyLogout().catch(ignore);
  if (reply.code === replyCodes.deviceAway) rules.onDeviceAway?.();
  if (reply.code === replyCodes.deviceGone && call.deviceGone !== false) {
    leaveDevice(device, rules);
    // Who stays reads why nothing can be done any more.
    if (!rules.closesWithoutDevice) throw { ...reply, desc: t('device_gone') };
  }
  throw rules.explainsRefusals ? explained(reply) : reply;
}

async function ask(
  { path, params, date, host: otherHost, keepsNulls }: Call,
  device: LaunchedDevice,
  rules: DeviceCloudRules,
) {
  const { clientUA, host: accountHost, username, password, clientVersion = '' } = await host.getOAuthInfo();
  const sender = {
    apiver: clientVersion,
    'client-ua': rules.tellsUser ? await withUser(clientUA) : clientUA,
    'session-id': '447',
    username: `uuid\\${username}`,
  };
  const address = cloudPath(path);
  const body = JSON.stringify({ data: { ...rules.alwaysSends?.(device), ...params } });
  const headers = signedHeaders({ path: address, body, password, sender, date });
  const { timeLimit } = rules;
  return exchange(`https://${otherHost ?? (await apiHost(accountHost))}${address}`, {
    headers,
    body,
    timeLimit,
    keepsNulls,
  });
}

async function withUser(clientUA: string) {
  const { countryCode: country, userLabel } = await host.getUserInfo();
  return encodeJson({ ...decodeJson<ClientUA>(clientUA), country, userLabel });
}

function showNetworkFailure({ showsNetworkFailure }: DeviceCloudRules) {
  if (showsNetworkFailure === 'alone') toast.removeAll();
  if (showsNetworkFailure) toast.info(t('component:networkError'), toastSeconds);
  return Boolean(showsNetworkFailure);
}

function showMessage({ errorDesc, errorReminder }: CloudReply) {
  if (errorDesc) {
    toast.removeAll();
    toast.info(errorDesc, toastSeconds);
  } else if (errorReminder) {
    const { title, content, btnList } = errorReminder;
    remind({ title, content, confirmText: btnList?.[0] });
  }
  return Boolean(errorDesc || errorReminder);
}

function leaveDevice(device: LaunchedDevice, { closesWithoutDevice }: DeviceCloudRules) {
  host.notifyDeleteDevice(device).catch(ignore);
  if (closesWithoutDevice) host.exitApp().catch(ignore);
}

function explained(reply: CloudReply): CloudReply {
  const text = refusalTexts[reply.code as keyof typeof refusalTexts];
  return text ? { ...reply, desc: t(text) } : reply;
}

/** The host is told without waiting: the caller has its own refusal to show. */
const ignore = () => undefined;

import { listenToNotices } from '../bridge/events';
import type { ClientUA, UserInfo } from '../bridge/hostRecords';
import { host } from '../bridge/operations';
import { decodeJson } from '../cloud/base64';
import { appStore } from './deviceApp';
import { pushCenter } from './notices';
import { isAndroid } from './phone';
import type { LaunchParams, StartStep } from './start';
import { isRightToLeft, switchLanguage } from './texts';

const { dispatch } = appStore;

export const hearDevices: StartStep = {
  run() {
    if (isAndroid()) host.dismissLoading().catch(() => undefined);
    return listenToNotices(pushCenter.receiveNotification);
  },
};

export const readApplication: StartStep = { run: () => host.getApplicationInfo() };

/** The account's language decides every text, so no screen is drawn before it. */
export const readAuth: StartStep = {
  beside: true,
  needed: true,
  async run() {
    const { clientUA, host: cloudHost, clientVersion } = await host.getOAuthInfo();
    const language = await switchLanguage(decodeJson<ClientUA>(clientUA).language);
    dispatch.app.update({ host: cloudHost, clientVersion, language, isRTL: isRightToLeft() });
  },
};

export const readUser: StartStep = {
  beside: true,
  run: async () => dispatch.app.update(phoneAccounts(await host.getUserInfo())),
};

export const keepLaunchValues: StartStep = {
  run: ({ extendParam }) => dispatch.app.update(launchValues(extendParam)),
};

const areaCodes: Record<string, string> = { KH: '855', TH: '66', SA: '966', VN: '84' };

/** In a few countries an account may be a phone number. */
export function phoneAccounts({ countryCode = '', areaCode }: UserInfo) {
  return { supportPhone: countryCode in areaCodes, areaCode: areaCode || areaCodes[countryCode] || areaCode };
}

/** The values of a launch; a text that is no JSON record holds none. */
export function launchValues(text: LaunchParams['extendParam']): Record<string, unknown> {
  try {
    const values = JSON.parse(text || '{}');
    return typeof values === 'object' && !Array.isArray(values) ? (values ?? {}) : {};
  } catch {
    return {};
  }
}

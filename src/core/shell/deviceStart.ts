import type { ApplicationInfo, ClientUA, UserInfo } from '../bridge/hostRecords';
import { listenToNotices } from '../bridge/iotNotices';
import { host } from '../bridge/operations';
import { decodeJson } from '../cloud/base64';
import { switchLanguage } from '../language/texts';
import { appStore, type LaunchValues } from './deviceApp';
import { launchIn } from './launchValues';
import { pushCenter } from './pushCenter';
import type { LaunchParams, StartStep } from './start';
import { withTimeLimit } from './withTimeLimit';

const { dispatch, getState } = appStore;

export const hearDevices: StartStep = { run: () => listenToNotices(pushCenter.receiveNotification) };

export const readLaunch: StartStep = {
  run: (launch) => dispatch.app.update({ extendParam: launchValues(launch) }),
};

export const followDarkMode: StartStep = {
  beside: true,
  run: async () => dispatch.app.update({ theme: themeOf(await host.getApplicationInfo()) }),
};

/** The account's language decides every text, so there is no first screen without it. */
export const readAuth: StartStep = { beside: true, firstScreen: 'needs', run: readAccount };

export const readUser: StartStep = { beside: true, run: getUser };

/** For a module that speaks the phone's language, whoever is signed in. It begins in another where the host is slow. */
export const readPhoneAndUser: StartStep = {
  firstScreen: 'waits',
  async run() {
    const speak = async ({ language }: ApplicationInfo) =>
      dispatch.app.update({
        language: await switchLanguage(
          language || (getState().app.extendParam.language as string | undefined),
        ),
      });
    const told = host.getApplicationInfo().then(speak);
    getUser().catch(() => undefined);
    await withTimeLimit(2000, told).catch(() => speak({}));
  },
};

/** Who is signed in. A host that did not say so at the start is asked again. */
export async function getUser() {
  const known = getState().app.user;
  if (known) return known;
  const user = await host.getUserInfo();
  dispatch.app.update({ user, ...phoneAccounts(user) });
  return user;
}

async function readAccount() {
  const { clientUA, host: cloudHost, clientVersion, username } = await host.getOAuthInfo();
  const language = await switchLanguage(decodeJson<ClientUA>(clientUA).language);
  dispatch.app.update({ host: cloudHost, clientVersion, username, language });
}

const themeOf = ({ darkMode }: ApplicationInfo) => (Number(darkMode) === 1 ? 'black' : 'yellow');

const areaCodes: Record<string, string> = { KH: '855', TH: '66', SA: '966', VN: '84' };

/** In a few countries an account may be a phone number. */
function phoneAccounts({ countryCode = '', areaCode }: UserInfo) {
  return { supportPhone: countryCode in areaCodes, areaCode: areaCode || areaCodes[countryCode] || areaCode };
}

/** Hosts name the device in two ways, and some write "-1" for a camera, which is no product. */
function launchValues(launch: LaunchParams): LaunchValues {
  const values = launchIn(launch) as Record<string, string | undefined>;
  const productId = values.pid || values.productId;
  return {
    ...values,
    deviceId: values.did || values.deviceId,
    productId: productId === '-1' ? undefined : productId,
  };
}

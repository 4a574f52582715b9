import settings from 'build-settings';
import type { ClientUA } from '../bridge/hostRecords';
import { host } from '../bridge/operations';
import { decodeJson } from '../cloud/base64';

/** What a service-side module has learnt since the host opened it. It is read when it is needed, never copied. */
export interface ServiceConfig {
  username: string;
  password: string;
  /** Base64 of the JSON text in which the app introduces itself to the cloud. */
  clientUA: string;
  clientVersion: string;
  clientProtocolVersion: string;
  /** As the host names it: a language and perhaps a region. */
  language: string;
  /** Where the cloud's calls go, and where its event log is. */
  host: string;
  logHost: string;
  onTestHost: boolean;
  /** Where the cloud's web pages are; empty until it has said so. */
  pagesHost: string;
  /** The page of the host app that the user came from. */
  enterFrom: string;
  /** The launch values that the module was opened with. */
  launch: object;
  /** Which cameras have several lenses, as far as the host was asked. */
  severalLenses: Readonly<Record<string, boolean | undefined>>;
  /** When the host opened the module, in ms. */
  openedAt: number;
  /** The payment kit plays without host and cloud. */
  mocksPayments: boolean;
}

const unopened: ServiceConfig = {
  username: '',
  password: '',
  clientUA: '',
  clientVersion: '',
  clientProtocolVersion: '',
  language: 'en',
  host: settings.onlineHost,
  logHost: settings.onlineHost,
  onTestHost: false,
  pagesHost: '',
  enterFrom: '',
  launch: {},
  severalLenses: {},
  openedAt: 0,
  mocksPayments: false,
};

export const serviceConfig = { ...unopened };

export function resetServiceConfig() {
  Object.assign(serviceConfig, unopened, { openedAt: Date.now() });
}

/** Asks the host who is signed in, and where the cloud is for them. */
export async function readServiceAccount() {
  const auth = await host.getOAuthInfo();
  const { language = 'en', clientProtocolVersion = '' } = decodeJson<ClientUA>(auth.clientUA);
  const { clientUA, username, password, clientVersion = '', host: hostName, logreportAddress } = auth;
  Object.assign(serviceConfig, {
    clientUA,
    username,
    password,
    clientVersion,
    clientProtocolVersion,
    language,
    host: hostName ? originOf(hostName) : unopened.host,
    logHost: logreportAddress ? `https://${logreportAddress}` : unopened.logHost,
    onTestHost: Boolean(hostName?.includes('testing')),
  } satisfies Partial<ServiceConfig>);
}

const originOf = (hostName: string) => `https://${hostName}${hostName.includes('debug') ? ':7443' : ''}`;

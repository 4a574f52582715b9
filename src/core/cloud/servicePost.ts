import settings from 'build-settings';
import type { en } from '../../texts/service/en';
import type { ClientUA } from '../bridge/hostRecords';
import { textsOf } from '../language/texts';
import { asTold } from '../screen/failures';
import { currentRoute } from '../shell/navigation';
import { record, type ServiceRecord } from '../shell/record';
import { readServiceAccount, serviceConfig } from '../shell/serviceConfig';
import { toast } from '../ui/toast';
import { decodeJson, encodeJson } from './base64';
import {
  type CloudReply,
  cloudPath,
  type Exchange,
  exchange,
  mostRepeats,
  type Reading,
  transportError,
} from './exchange';
import { masked } from './masked';
import { replyCodes } from './replyCodes';
import { signedHeaders } from './signature';
import { signOut } from './signOut';

export interface ServiceCloudRules {
  apiVersion: string;
  /** Adds the module's name and version to what the app tells the cloud about itself. */
  tellsModule?: boolean;
  /** Asks the host for the account itself while it is not known. */
  findsAccount?: boolean;
  /** Fails every call while payments are mocked. */
  canBeMocked?: boolean;
  toastSeconds: number;
  /** What a report of a failure says about where the user was. */
  whereabouts: () => object;
}

export interface ServicePostOptions extends Reading {
  /** The caller says itself what went wrong. That the cloud is broken is still told, unless it is `always` silent. */
  silent?: boolean | 'always';
  /** The cloud doesn't hear of a failure. */
  unreported?: boolean;
  /** Asks another cloud than the module's own: an origin. */
  host?: string;
  /** For a cloud that wants another one than POST. GET has no body: what it asks stands in the address. */
  method?: 'GET' | 'PUT' | 'DELETE' | 'UPLOAD';
}

/** For what is asked again and again, or by the way. */
export const quietly = { silent: 'always', unreported: true } as const;

const timeLimit = 10_000;

const refusalTexts = new Map<unknown, 'service.abormal.devStatus' | 'response.error.12101'>([
  [13002, 'service.abormal.devStatus'],
  [13400, 'response.error.12101'],
]);

const { t } = textsOf<typeof en>();

interface Call extends ServicePostOptions {
  path: string;
  params: object;
  rules: ServiceCloudRules;
  date?: string;
  repeats?: number;
}

/**
 * Asks the cloud as the signed-in user and resolves with the reply's `data`. It rejects with the reply, or with a
 * `TransportError`, after the toasts that all calls have in common.
 */
export const Post = postBy(() => record<ServiceRecord>().cloud);

/** The same by other rules than the module's own. */
export function postBy(rules: () => ServiceCloudRules) {
  return async <Data = void>(path: string, params: object = {}, options: ServicePostOptions = {}) =>
    (await post({ path, params, ...options, rules: rules() })) as Data;
}

async function post(call: Call): Promise<unknown> {
  const { path, params, rules } = call;
  if (rules.canBeMocked && serviceConfig.mocksPayments) throw 'mock error';
  const { clientUA, username, password } = serviceConfig;
  if (rules.findsAccount && !(clientUA && username && password)) await readServiceAccount();
  const isLog = path.includes('log.event.UserEventLogReport');
  const origin = isLog ? serviceConfig.logHost : (call.host ?? serviceConfig.host);
  const answer = await send(origin, call);
  // Nobody waits for what is written into the event log.
  if (isLog) return undefined;
  const url = origin + cloudPath(path);
  try {
    return await settle(answer, url, call);
  } catch (failure) {
    if (!call.unreported) report(failure, url, params, rules);
    throw failure;
  }
}

function send(origin: string, { path, params, rules, date, method, keepsNulls }: Call) {
  const address = cloudPath(path);
  const isGuest = serviceConfig.username === settings.guestAccount;
  const reads = method === 'GET';
  const body = reads ? '' : JSON.stringify({ data: params });
  const headers = signedHeaders({
    path: address,
    body,
    date,
    password: isGuest ? settings.guestPassword : serviceConfig.password,
    sender: {
      apiver: rules.apiVersion,
      'client-ua': rules.tellsModule ? withModule(serviceConfig.clientUA) : serviceConfig.clientUA,
      username: `${isGuest ? 'default' : 'uuid'}\\${serviceConfig.username}`,
    },
  });
  const query = reads ? `?data=${encodeURIComponent(JSON.stringify(params))}` : '';
  return exchange(origin + address + query, {
    method,
    headers,
    body: reads ? undefined : body,
    timeLimit,
    keepsNulls,
  });
}

function withModule(clientUA: string) {
  if (!clientUA) throw new Error('The host has not told yet who is signed in');
  const { name: tqName, version: tqVersion } = record().reportsAs;
  try {
    return encodeJson({ ...decodeJson<ClientUA>(clientUA), tqVersion, tqName });
  } catch {
    return clientUA;
  }
}

function settle(answer: Exchange, url: string, call: Call): unknown {
  const { rules, silent, repeats = 0 } = call;
  const { status } = answer;
  if ('reply' in answer) {
    const { reply } = answer;
    if (status === 200 && Number(reply.code) === replyCodes.success) return reply.data;
    throw refusal(reply, url, call);
  }
  if (status === 412 && repeats < mostRepeats) {
    return post({ ...call, date: answer.serverDate, repeats: repeats + 1 });
  }
  if (!status && silent) throw answer.reason;
  const failure = transportError(url, status, 'request error, checked the status');
  if (silent === 'always') throw failure;
  toast.info(t('error.offline'), rules.toastSeconds);
  throw asTold(failure);
}

function refusal(reply: CloudReply, url: string, { rules, silent }: Call) {
  if (replyCodes.loginExpired.includes(Number(reply.code))) {
    signOut();
    return { ...reply, url, msg: t('response.error.12001') };
  }
  if (silent || typeof reply !== 'object') return reply;
  const failure = { ...reply, url, msg: reply.msg || reply.desc };
  const text = refusalTexts.get(reply.code);
  if (!text) return failure;
  toast.info(t(text), rules.toastSeconds);
  return asTold(failure);
}

/** Tells the cloud what failed, without the secrets that a request or a launch may carry. Nobody waits for it. */
function report(failure: unknown, url: string, params: object, rules: ServiceCloudRules) {
  const { code, desc, msg: message = desc } = Object(failure) as CloudReply;
  const requestBody = masked({ data: params });
  const details = { url, code, message, requestBody, ...rules.whereabouts(), ...record().reportsAs };
  send(serviceConfig.host, { path: 'vas.log.ErrorLogReport', params: details, rules });
}

/** The route and the launch values, as reports name them. */
export const whereabouts = () => ({ ext: masked(serviceConfig.launch), page: currentRoute() });

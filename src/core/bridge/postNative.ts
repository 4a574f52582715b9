import { NativeModules } from 'react-native';
import { withoutNulls } from '../cloud/withoutNulls';
import { jsonIn } from '../shell/json';
import { record } from '../shell/record';
import { withTimeLimit } from '../shell/withTimeLimit';

export interface BridgeRules {
  /**
   * How a value is written into a link's query:
   * - `component`: every value encoded as a URI component;
   * - `mixed`: records encoded as a URI, `url` as a component, the rest as it is;
   * - `plain`: only `url` encoded.
   */
  values: 'component' | 'mixed' | 'plain';
  /** Sends the number 0 like any other value; otherwise it is left out. */
  keepsZero?: boolean;
  /** Joins the query with "&" to a link that already holds one. */
  extendsQuery?: boolean;
  /** Rejects with the link and its parameters beside the reply, instead of the bare reply text. */
  rejectsWithRequest?: boolean;
  /** Has mainland links also for the operations that other modules post to the overseas links. */
  fullyMainland?: boolean;
}

export type BridgeParams = object;

interface HostModule {
  postNative(request: string): Promise<string>;
}

interface Reading {
  rules?: BridgeRules;
  /** What it means that the host says nothing: no answer, a yes, or that the user is not done yet. */
  silence?: 'fails' | 'agrees' | 'waits';
  /** How long the host has for an answer, in ms. */
  timeLimit?: number;
}

/** Posts a request to the host and resolves with the result of its reply. */
export async function postNative<Result = unknown>(
  link: string,
  params?: BridgeParams,
  {
    rules = record().bridge,
    silence = 'fails',
    timeLimit = silence === 'agrees' ? 1000 : 30_000,
  }: Reading = {},
): Promise<Result> {
  const answer = await askHost(requestText(link, params, rules), silence, timeLimit);
  const reply = answer || (silence === 'agrees' ? '{}' : failureText('The host gave an empty answer'));
  const { success = silence === 'agrees', result } = parseReply(reply);
  if (success && success !== 'false') return opened(result) as Result;
  throw rules.rejectsWithRequest ? { data: reply, nativeUrl: link, nativeParams: params } : reply;
}

export function requestText(link: string, params: BridgeParams | undefined, rules: BridgeRules) {
  if (!params) return link;
  const query = Object.entries(params)
    .filter(([, value]) => value || (rules.keepsZero && value === 0))
    .map(([name, value]) => `${name}=${escapeSeparators(encodeValue(name, value, rules))}`)
    .join('&');
  return `${link}${rules.extendsQuery && link.includes('?') ? '&' : '?'}${query}`;
}

function encodeValue(name: string, value: unknown, { values }: BridgeRules) {
  const isRecord = typeof value === 'object';
  const text = isRecord ? JSON.stringify(value) : String(value);
  if (values === 'component' || name === 'url') return encodeURIComponent(text);
  return isRecord && values === 'mixed' ? encodeURI(text) : text;
}

/** A device may be called "a&deviceId=1": what separates fields must not reach the host inside a value. */
export function escapeSeparators(text: string) {
  return text
    .replace(/%(?![0-9a-f]{2})/gi, '%25')
    .replace(/&/g, '%26')
    .replace(/#/g, '%23');
}

async function askHost(request: string, silence: Reading['silence'], timeLimit: number): Promise<string> {
  const host = NativeModules.ZARevariZozovo as HostModule | undefined;
  if (!host) throw failureText('The host offers no bridge');
  try {
    const answer = host.postNative(request);
    if (silence === 'waits') return await answer;
    return await withTimeLimit(timeLimit, answer, () => {
      if (silence === 'agrees') return '';
      throw new Error('The host did not answer');
    });
  } catch (error) {
    throw failureText(error);
  }
}

function parseReply(reply: string): { success?: unknown; result?: unknown } {
  try {
    return withoutNulls(JSON.parse(reply)) ?? {};
  } catch (error) {
    throw failureText(error);
  }
}

/** Some Android hosts write a record into their answer as its JSON text. */
const opened = (result: unknown) =>
  typeof result === 'string' ? (withoutNulls(jsonIn(result)) ?? result) : result;

/** Callers tell a failed call from a refusal by the missing `code`, so that they get a text and never an error. */
function failureText(error: unknown) {
  return JSON.stringify({ message: error instanceof Error ? error.message : String(error) });
}

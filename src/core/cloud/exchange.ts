import { withoutNulls } from './withoutNulls';

/** What the cloud sends back, whatever the call. */
export interface CloudReply {
  code?: number | string;
  desc?: string;
  msg?: string;
  data?: unknown;
  /** The cloud's own time, where it refused the phone's. */
  date?: string;
  /** A refusal in words that the user is to read. */
  errorDesc?: string;
  errorReminder?: { title?: string; content?: string; btnList?: string[] };
}

/** A call that got no reply. Its `code` is the HTTP status, or empty where nothing came back at all. */
interface TransportError {
  msg: string;
  code: number | '';
  url: string;
}

/** Replies come with a status from 200 to 299; of any other exchange there is at most a status. */
export type Exchange =
  { status: number; reply: CloudReply } | { status?: number; serverDate?: string; reason?: unknown };

/** How often a call is made again because the phone's clock is wrong. */
export const mostRepeats = 2;

/** Every path of the cloud has one form, however its caller writes it. */
export const cloudPath = (path: string) => `/daz/v1/${path.replace(/^\/?(v1\/)?/, '')}`;

export interface Reading {
  /** For a record that is written back whole, or in which null says something. Elsewhere it stands for nothing. */
  keepsNulls?: boolean;
}

interface Request extends Reading {
  method?: string;
  headers: Record<string, string>;
  body?: string;
  timeLimit: number;
}

const departures: (() => void)[] = [];

/** Ends when the next request leaves for the cloud, before which the host has to say who asks. */
export const nextDeparture = () => new Promise<void>((resolve) => void departures.push(resolve));

export class LostConnection extends Error {}

/** Sends a request and waits for the whole answer, for as long as the time limit allows. */
export async function exchange(
  address: string,
  { method = 'POST', headers, body, timeLimit, keepsNulls }: Request,
): Promise<Exchange> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  try {
    const answer = fetch(address, { method, headers, body, signal: limit.signal });
    for (const tell of departures.splice(0)) tell();
    const response = await answer;
    const { status, ok } = response;
    if (status === 401) logRefusal();
    if (!ok) return { status, serverDate: response.headers.get('x-daz-date') ?? undefined };
    const reply = parse(await response.text());
    return { status, reply: keepsNulls ? reply : withoutNulls(reply) };
  } catch (reason) {
    // A lost network is called a TypeError, and so are mistakes of our own.
    return { reason: new LostConnection(String(reason)) };
  } finally {
    clearTimeout(timer);
  }
}

let isLogged = false;

/** To the user it looks like a lost network. */
function logRefusal() {
  // biome-ignore lint/suspicious/noConsole: a host that is being built has nothing else to go by
  if (!isLogged) console.error('The cloud does not accept the account: its name, password or host is wrong');
  isLogged = true;
}

/** A page of text in place of a reply reaches the caller as it came. */
function parse(text: string): CloudReply {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return text as CloudReply;
  }
}

const statusTexts: Record<number, string> = {
  400: '错误请求',
  401: '未授权，请重新登录',
  403: '拒绝访问',
  404: '请求错误,未找到该资源',
  405: '请求方法未允许',
  408: '请求超时',
  413: '请求数据过多',
  500: '服务器端出错',
  501: '网络未实现',
  502: '网络错误',
  503: '服务不可用',
  504: '网络超时',
  505: 'http版本不支持该请求',
};

/** These texts are for reports; no screen shows them. */
export function transportError(
  url: string,
  status: number | undefined,
  withoutStatus: string,
): TransportError {
  if (!status) return { msg: withoutStatus, code: '', url };
  return { msg: statusTexts[status] ?? `连接错误${status}`, code: status, url };
}

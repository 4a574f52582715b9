import { masked } from './log';
import { account, hostVersion, type PhoneSettings } from './phone';
import type { Container, World } from './world';

/** `silent` never answers; everything else is the reply as the host would send it. */
export type HostAnswer = { success: boolean; result?: unknown; msg?: string } | { silent: true };

type Query = Record<string, string>;
type Operation = (query: Query, world: World, container: Container) => unknown;

/** Answers by group and action; a scheme in front of a name marks an answer that only this edition gives. */
const operations: Record<string, Operation> = {
  'common/getOauthInfo': (_, { phone }) => authInfo(phone),
  'common/getUserInfo': (_, { phone }) => userInfo(phone),
  // In this edition one link serves the auth record and the user record.
  'qz://common/getUserInfo': (_, { phone }) => ({ ...authInfo(phone), ...userInfo(phone) }),
  'common/getApplicationInfo': (_, { phone }) => ({
    screen_width: '390',
    screen_height: '844',
    darkMode: phone.darkMode ? '1' : '0',
    appVersion: hostVersion,
    language: phone.language,
    isSupportGooglePlayService: 'true',
  }),
  'common/host': () => ({ host: 'app.mainland.standin.test' }),
  'common/dismissLoading': () => undefined,
  'common/webview': ({ url }, world, container) => world.openPage(url, container),
  'common/pushWebviewContainer': ({ url }, world, container) => world.openPage(url, container),
  'common/startModule': ({ mn, ext, extendParam }, world) => {
    world.start(mn, { extendParam: extendParam ?? ext });
  },
  'tq/exitApp': (_, world, container) => world.close(container.id),
  'common/exitTqContainer': (_, world, container) => world.close(container.id),
};

export function createHost(world: World) {
  let queued: { link: string; answer: HostAnswer }[] = [];

  return {
    /** Queues one answer for a link, in place of what the host would say. */
    next(link: string, answer: HostAnswer) {
      queued.push({ link, answer });
    },

    async postNative(request: string, container: Container): Promise<string> {
      const { link, query } = parseRequest(request);
      const index = queued.findIndex((entry) => entry.link === link || entry.link === '*');
      const answer = index < 0 ? answerTo(link, query, container) : queued.splice(index, 1)[0].answer;
      world.log.push({
        kind: 'bridge',
        container: container.id,
        link,
        query: masked(query) as Query,
        reply: masked(answer),
      });
      if ('silent' in answer) return new Promise(() => undefined);
      return JSON.stringify(answer);
    },

    reset() {
      queued = [];
    },
  };

  function answerTo(link: string, query: Query, container: Container): HostAnswer {
    const operation = operations[link] ?? operations[link.replace(/^\w+:\/\//, '')];
    if (!operation) return { success: false, msg: `The host does not know ${link}` };
    return { success: true, result: operation(query, world, container) };
  }
}

function parseRequest(request: string): { link: string; query: Query } {
  const [link, text = ''] = request.split(/\?(.*)/s);
  const pairs = text.split('&').filter(Boolean);
  return { link, query: Object.fromEntries(pairs.map((pair) => decodePair(pair))) };
}

function decodePair(pair: string): [string, string] {
  const end = pair.indexOf('=');
  return [pair.slice(0, end), decodeURIComponent(pair.slice(end + 1))];
}

function authInfo({ language }: PhoneSettings) {
  const client = {
    language,
    projectId: 'standin',
    appId: 'phone',
    clientVersion: hostVersion,
    clientProtocolVersion: '1',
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
  return { countryCode: country, areaCode: '', userLabel: '0', userId: account.userId, email: account.email };
}

import { masked, maskedAddress } from '../src/core/cloud/masked';
import { createCloud } from './cloud/cloud';
import { payerPageAt } from './cloud/payments/payerPages';
import { createDevices } from './devices';
import { hostModules, moduleOf } from './entries';
import { createHost } from './host/host';
import type { LogEntry } from './log';
import { newPhone, type PhoneSettings } from './phoneSettings';
import { parseReturnLink } from './returnLink';

/** A module on the host's screen, in a JavaScript runtime of its own. */
export interface Container {
  id: string;
  module: string;
  entry: string;
  launch: Record<string, string | undefined>;
  /** Looks at the phone's settings anew. */
  phoneChanged?: () => void;
  /** Takes the host's events once the runtime listens. */
  emit?: (event: string, payload: unknown) => void;
  /** Wants to know when it is covered and when it is in front again. */
  hearState?: (state: object) => void;
  /** On an iPhone, whether it listens to what devices report. */
  hearsNotices?: boolean;
}

/** What can lie over a module without being one: a page of the host app, of the web or of another app. */
export interface Page {
  id: string;
  title: string;
  /** Where it lies, unless it is the host app's own. */
  url?: string;
  facts: Record<string, string>;
  /** What the user can press, beside the way back. */
  answers: Record<string, () => void>;
  /** Hears of the page's end, however it came. */
  closed?: () => void;
}

/** An answer that gives a text leads on to that link. */
type PageContent = Pick<Page, 'title' | 'url' | 'closed'> & {
  facts?: Page['facts'];
  answers?: Record<string, () => unknown>;
};

/** Where containers and pages are shown: frames in a browser, a renderer in a test. */
export interface Stage {
  open(container: Container): void | Promise<void>;
  close(container: Container): void;
  /** The host's loading view is over a starting container on Android until the module asks to be uncovered. */
  uncover?(container: Container): void;
  openPage?(page: Page): void;
  closePage?(page: Page): void;
}

/** Everything that lies outside the product: the phone with its host app, the cloud, the devices. */
export class World {
  phone: PhoneSettings = { ...newPhone };
  /** What apps keep on the phone; it outlives every container. */
  readonly storage = new Map<string, string>();
  readonly log: LogEntry[] = [];
  readonly host = createHost(this);
  readonly cloud = createCloud(this);
  readonly devices = createDevices(this);
  /** What lies over the home screen, the front last. */
  readonly screens: (Container | Page)[] = [];
  private count = 0;

  constructor(private readonly stage: Stage) {}

  get containers(): Container[] {
    return this.screens.filter(isContainer);
  }

  get pages(): Page[] {
    return this.screens.filter((screen) => !isContainer(screen)) as Page[];
  }

  /** Starts an entry on top of what is open, with launch values as the least tidy of hosts would send them. */
  async open(entry: string, params?: Record<string, unknown>): Promise<string> {
    const text = params && JSON.stringify(asTexts(params));
    const encodes = this.phone.system === 'ios' && hostModules[moduleOf(entry)].encodedOnIos;
    return this.start(entry, { extendParam: text && encodes ? encodeURIComponent(text) : text });
  }

  async start(entry: string, launch: Container['launch']): Promise<string> {
    const module = moduleOf(entry);
    const moduleName = hostModules[module].key;
    const container: Container = {
      id: `container-${++this.count}`,
      module,
      entry,
      launch: { moduleName, ...launch },
    };
    this.cover(container);
    await this.stage.open(container);
    return container.id;
  }

  /** Closes a container or a page. */
  close(id: string): void {
    const index = this.screens.findIndex((screen) => screen.id === id);
    if (index < 0) return;
    const [screen] = this.screens.splice(index, 1);
    if (isContainer(screen)) this.stage.close(screen);
    else {
      this.stage.closePage?.(screen);
      screen.closed?.();
    }
    if (index === this.screens.length) this.tellState('Resume');
  }

  goHome(): void {
    // From the back, so that nothing is brought to the front on the way.
    while (this.screens.length) this.close(this.screens[0].id);
  }

  uncover(container: Container): void {
    this.stage.uncover?.(container);
  }

  show({ facts = {}, answers = {}, ...content }: PageContent): void {
    const id = `page-${++this.count}`;
    const press = (answer: () => unknown) => () => {
      const link = answer();
      if (typeof link === 'string') this.visit(link);
      this.close(id);
    };
    const presses = Object.entries(answers).map(([label, answer]) => [label, press(answer)]);
    const page: Page = { id, facts, answers: Object.fromEntries(presses), ...content };
    this.cover(page);
    this.stage.openPage?.(page);
  }

  /** The phone's own sheet for sending a text to somebody; it ends when the user is done with it. */
  send(text: string): Promise<void> {
    return new Promise((closed) =>
      this.show({ title: 'Share', facts: { Text: text }, answers: { Send() {} }, closed }),
    );
  }

  /** Follows a link out of a module: to a page of the web, to another app, or back into a module. */
  visit(url: string, container?: Container): void {
    this.log.push({ kind: 'page', container: container?.id, url: maskedAddress(url) });
    const way = parseReturnLink(url);
    if (way) {
      void this.open(way.entry, way.launch);
      return;
    }
    const payer = payerPageAt(url, this.cloud.state);
    const facts = payer && { For: payer.about, ...(payer.amount && { Amount: payer.amount }) };
    const title = payer?.title ?? (new URL(url).hostname || 'Another app');
    this.show({ title, url, facts, answers: payer?.answers });
  }

  /** Sends a host event to every open container. */
  notify(event: string, payload: unknown): void {
    for (const container of this.containers) this.emit(container, event, payload);
  }

  /** The phone's way to the cloud. */
  async fetch(url: string, init: RequestInit, container: Container): Promise<Response> {
    if (!this.phone.offline) return this.cloud.fetch(url, init, container);
    const request = init.body && masked(JSON.parse(String(init.body)));
    const path = new URL(url).pathname.replace(/^\/daz\/(v1\/)?/, '');
    this.log.push({ kind: 'cloud', container: container.id, path, request, reply: { offline: true } });
    throw new TypeError('Network request failed');
  }

  /** The native modules that a container finds on the phone. */
  nativeModules(container: Container) {
    return {
      ZARevariZozovo: native({ postNative: (request: string) => this.host.postNative(request, container) }),
      // An iPhone's module sends only while somebody listens to it.
      WYSendEventManager: native({
        startObserving: () => undefined,
        addListener: (_event: string) => {
          container.hearsNotices = true;
        },
        removeListeners: (_count: number) => {
          container.hearsNotices = false;
        },
      }),
      WYContainerStateManager:
        this.phone.system === 'android' ? sendsStates(container) : callsListener(container),
      WYAnalytics: native({
        track: (event: string, record: unknown) => {
          this.log.push({ kind: 'track', container: container.id, event, record: masked(record) });
        },
      }),
      PlatformConstants: {
        system: this.phone.system,
        fontScale: this.phone.fontScale,
      },
    };
  }

  reset(): void {
    this.goHome();
    this.phone = { ...newPhone };
    this.storage.clear();
    this.cloud.reset();
    this.devices.reset();
    this.host.reset();
    this.log.length = 0;
  }

  private cover(screen: Container | Page) {
    this.tellState('Pause');
    this.screens.push(screen);
  }

  /** Tells the module in front that it is about to be covered, or in front again. */
  private tellState(state: 'Pause' | 'Resume') {
    const front = this.screens.at(-1);
    if (!front || !isContainer(front) || !front.hearState) return;
    const news = {
      state: `WYTQContainerStateChangeEventOn${state}`,
      moduleName: hostModules[front.module].key,
    };
    this.log.push({ kind: 'event', container: front.id, event: 'WYContainerState', payload: news });
    front.hearState(news);
  }

  private emit(container: Container, event: string, payload: unknown) {
    if (event === 'IOT_NOTICE' && this.phone.system === 'ios' && !container.hearsNotices) return;
    this.log.push({ kind: 'event', container: container.id, event, payload: masked(payload) });
    // Notices travel as text; one that is text already may be any.
    const isRecord = event === 'IOT_NOTICE' && typeof payload !== 'string';
    container.emit?.(event, isRecord ? JSON.stringify(payload) : payload);
  }
}

/** Return links on iPhones know no other values, and "" for none. */
const asTexts = (values: object) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value = '']) => [
      name,
      typeof value === 'object' ? JSON.stringify(value) : String(value),
    ]),
  );

const isContainer = (screen: Container | Page): screen is Container => 'entry' in screen;

/** React Native takes a call only with as many arguments as the native method has. */
function native<Methods extends Record<string, (...values: never[]) => unknown>>(methods: Methods): Methods {
  const strict = Object.entries(methods).map(([name, method]) => [
    name,
    (...values: never[]) => {
      if (values.length === method.length) return method(...values);
      throw new Error(`${name} was called with ${values.length} arguments, but takes ${method.length}`);
    },
  ]);
  return Object.fromEntries(strict);
}

/** Some hosts send a module an event when it is covered and when it is in front again. */
const sendsStates = (container: Container) =>
  native({
    addContainerStateListener: () => {
      container.hearState = (state) => container.emit?.('WYContainerState', state);
    },
    removeContainerStateListener: () => {
      container.hearState = undefined;
    },
  });

/** Others call the listener that they were given. */
const callsListener = (container: Container) =>
  native({
    addContainerStateListener: (listener?: Container['hearState']) => {
      container.hearState = listener;
    },
    removeContainerStateListener: (_listener?: Container['hearState']) => {
      container.hearState = undefined;
    },
  });

import { createCloud } from './cloud/cloud';
import { moduleOf } from './entries';
import { createHost } from './host';
import { type LogEntry, masked } from './log';
import { newPhone, type PhoneSettings } from './phone';

/** A module on the host's screen, in a JavaScript runtime of its own. */
export interface Container {
  id: string;
  module: string;
  entry: string;
  launch: Record<string, string | undefined>;
  /** Takes the host's events once the runtime listens. */
  emit?: (event: string, payload: unknown) => void;
}

/** Where containers and web pages are shown: frames in a browser, a renderer in a test. */
export interface Stage {
  open(container: Container): void | Promise<void>;
  close(container: Container): void;
  openPage?(url: string): void;
}

/** Everything that lies outside the product: the phone with its host app, the cloud, the devices. */
export class World {
  phone: PhoneSettings = { ...newPhone };
  /** What apps keep on the phone; it outlives every container. */
  readonly storage = new Map<string, string>();
  readonly log: LogEntry[] = [];
  readonly containers: Container[] = [];
  readonly host = createHost(this);
  readonly cloud = createCloud(this);
  private count = 0;

  constructor(private readonly stage: Stage) {}

  /** Starts an entry on top of what is open, with launch values as the host app would send them. */
  open(entry: string, params?: Record<string, unknown>): Promise<string> {
    return this.start(entry, { extendParam: params && JSON.stringify(params) });
  }

  async start(entry: string, launch: Container['launch']): Promise<string> {
    const container: Container = { id: `container-${++this.count}`, module: moduleOf(entry), entry, launch };
    this.tellState(this.containers.at(-1), 'Pause');
    this.containers.push(container);
    await this.stage.open(container);
    return container.id;
  }

  close(id: string): void {
    const index = this.containers.findIndex((container) => container.id === id);
    if (index < 0) return;
    const [container] = this.containers.splice(index, 1);
    this.stage.close(container);
    if (index === this.containers.length) this.tellState(this.containers.at(-1), 'Resume');
  }

  openPage(url: string, container: Container): void {
    this.log.push({ kind: 'page', container: container.id, url });
    this.stage.openPage?.(url);
  }

  /** Sends a host event to every open container. */
  notify(event: string, payload: unknown): void {
    for (const container of this.containers) this.emit(container, event, payload);
  }

  /** The native modules that a container finds on the phone. */
  nativeModules(container: Container) {
    return {
      ZARevariZozovo: { postNative: (request: string) => this.host.postNative(request, container) },
      WYSendEventManager: { startObserving: () => undefined },
      WYContainerStateManager: {
        addContainerStateListener: () => undefined,
        removeContainerStateListener: () => undefined,
      },
      WYAnalytics: {
        track: (event: string, record: unknown) =>
          this.log.push({ kind: 'track', container: container.id, event, record: masked(record) }),
      },
      PlatformConstants: { system: this.phone.system },
    };
  }

  reset(): void {
    while (this.containers.length) this.close(this.containers.at(-1)!.id);
    this.phone = { ...newPhone };
    this.storage.clear();
    this.log.length = 0;
    this.host.reset();
    this.cloud.reset();
  }

  private emit(container: Container, event: string, payload: unknown) {
    this.log.push({ kind: 'event', container: container.id, event, payload: masked(payload) });
    container.emit?.(event, event === 'IOT_NOTICE' ? JSON.stringify(payload) : payload);
  }

  private tellState(container: Container | undefined, state: 'Pause' | 'Resume') {
    if (!container) return;
    this.emit(container, 'WYContainerState', {
      state: `WYTQContainerStateChangeEventOn${state}`,
      moduleName: container.module,
    });
  }
}

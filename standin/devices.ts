import { commands } from './commands';
import type { Device } from './deviceList';
import type { LiveDevice } from './products/product';
import { products } from './products/products';
import type { World } from './world';

type Properties = Record<string, unknown>;

/** The devices themselves. What changes on one of them reaches the phone as a notice, whoever changed it. */
export function createDevices(world: World) {
  const timers = new Set<ReturnType<typeof setTimeout>>();

  const find = (deviceId: string) => world.cloud.state.devices.find((device) => device.deviceId === deviceId);

  function known(deviceId: string) {
    const device = find(deviceId);
    if (!device) throw new Error(`No device answers to "${deviceId}"`);
    return device;
  }

  const report = (deviceId: string, news: object) =>
    world.notify('IOT_NOTICE', { did: deviceId, pid: known(deviceId).productId, content: news });

  function change(deviceId: string, changes: Partial<Device>, properties: Properties = {}) {
    Object.assign(known(deviceId), changes);
    report(deviceId, { properties });
  }

  function write(deviceId: string, properties: Properties) {
    change(deviceId, { properties: { ...known(deviceId).properties, ...properties } }, properties);
    products[known(deviceId).cid ?? '']?.told?.(properties, live(deviceId));
  }

  function later(work: () => void, seconds: number) {
    const timer = setTimeout(() => {
      timers.delete(timer);
      work();
    }, seconds * 1000);
    timers.add(timer);
  }

  const live = (deviceId: string): LiveDevice => ({
    ...known(deviceId),
    write: (properties) => write(deviceId, properties),
    change: (changes) => change(deviceId, changes),
    report: (news) => report(deviceId, news),
    later: (work, seconds) => later(() => find(deviceId) && work(), seconds),
  });

  return {
    find,
    write,

    /** The app tells a device something, which may take its time. */
    tell(deviceId: string, properties: Properties) {
      const { takes } = products[known(deviceId).cid ?? ''] ?? {};
      write(deviceId, takes ? takes(properties, live(deviceId)) : properties);
    },

    /** Takes a device off the network, or brings it back. */
    connect: (deviceId: string, online: boolean) =>
      change(deviceId, { status: online ? 'online' : 'offline' }),

    read(deviceId: string, references: string[]): Properties {
      const { properties = {} } = known(deviceId);
      return Object.fromEntries(references.map((reference) => [reference, properties[reference]]));
    },

    call(deviceId: string, service: string, input: Properties = {}): Properties {
      const device = known(deviceId);
      const serve = products[device.cid ?? '']?.services?.[service];
      if (!serve) throw new Error(`${device.name} has no service ${service}`);
      return serve(input, live(deviceId)) ?? {};
    },

    /** Nothing where no device knows the command. */
    command: (deviceId: string, command: string, content: Properties = {}): object | undefined =>
      commands[command]?.(live(deviceId), content),

    reset() {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
    },
  };
}

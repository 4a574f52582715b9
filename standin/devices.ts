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

  function report(deviceId: string, properties: Properties) {
    world.notify('IOT_NOTICE', { did: deviceId, pid: known(deviceId).productId, content: { properties } });
  }

  function write(deviceId: string, properties: Properties) {
    const device = known(deviceId);
    device.properties = { ...device.properties, ...properties };
    report(deviceId, properties);
  }

  function later(work: () => void, seconds: number) {
    const timer = setTimeout(() => {
      timers.delete(timer);
      work();
    }, seconds * 1000);
    timers.add(timer);
  }

  return {
    find,
    write,

    /** Takes a device off the network, or brings it back. */
    connect(deviceId: string, online: boolean) {
      known(deviceId).status = online ? 'online' : 'offline';
      report(deviceId, {});
    },

    read(deviceId: string, references: string[]): Properties {
      const { properties = {} } = known(deviceId);
      return Object.fromEntries(references.map((reference) => [reference, properties[reference]]));
    },

    call(deviceId: string, service: string, input: Properties = {}): Properties {
      const device = known(deviceId);
      const serve = products[device.cid ?? '']?.services?.[service];
      if (!serve) throw new Error(`${device.name} has no service ${service}`);
      const live = { ...device, write: (changes: Properties) => write(deviceId, changes), later };
      return serve(input, live) ?? {};
    },

    reset() {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
    },
  };
}

import type { Device } from './deviceList';
import type { World } from './world';

type Properties = Record<string, unknown>;

const power = '1001';

/** The devices themselves. What changes on one of them reaches the phone as a notice, whoever changed it. */
export function createDevices(world: World) {
  let countdown: ReturnType<typeof setTimeout> | undefined;

  /** What a device does on a call, by the service's reference number; it may answer with values. */
  const services: Record<string, (device: Device, input: Properties) => Properties | undefined> = {
    2100({ deviceId, properties = {} }, { 2101: seconds }) {
      clearTimeout(countdown);
      const end = () => write(deviceId, { [power]: !properties[power] });
      countdown = setTimeout(end, Number(seconds) * 1000);
      return undefined;
    },
  };

  const find = (deviceId: string) => world.cloud.state.devices.find((device) => device.deviceId === deviceId);

  function known(deviceId: string) {
    const device = find(deviceId);
    if (!device) throw new Error(`No device answers to "${deviceId}"`);
    return device;
  }

  function write(deviceId: string, properties: Properties) {
    const device = known(deviceId);
    device.properties = { ...device.properties, ...properties };
    world.notify('IOT_NOTICE', { did: deviceId, pid: device.productId, content: { properties } });
  }

  return {
    find,
    write,

    read(deviceId: string, references: string[]): Properties {
      const { properties = {} } = known(deviceId);
      return Object.fromEntries(references.map((reference) => [reference, properties[reference]]));
    },

    call(deviceId: string, service: string, input: Properties = {}): Properties {
      const device = known(deviceId);
      if (!services[service]) throw new Error(`${device.name} has no service ${service}`);
      return services[service](device, input) ?? {};
    },

    reset() {
      clearTimeout(countdown);
    },
  };
}

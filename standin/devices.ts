export interface Device {
  name: string;
  deviceId: string;
  channelId: string;
  /** Smart devices have one; cameras are known by their id alone. */
  productId?: string;
  /** What the device can do, as the host's device record lists it. */
  abilities: string[];
  /** Its state, by reference number. */
  properties: Record<string, unknown>;
}

export const frontDoor: Device = {
  name: 'Front door',
  deviceId: 'cam-1',
  channelId: '0',
  abilities: [],
  properties: {},
};

/** Two lenses in one housing: whatever concerns its plans goes to channel 0. */
export const garden: Device = {
  name: 'Garden',
  deviceId: 'cam-2',
  channelId: '1',
  abilities: ['cm_multiCamera'],
  properties: {},
};

export const readingLamp: Device = {
  name: 'Reading lamp',
  deviceId: 'lamp-1',
  channelId: '0',
  productId: 'lamp',
  abilities: [],
  properties: { 1001: true, 1501: true, 1502: true },
};

export const livingRoom: Device = {
  name: 'Living room',
  deviceId: 'group-1',
  channelId: '0',
  productId: 'lamp-group',
  abilities: [],
  properties: { 1001: 1, 1002: 80, 1003: 2700, 1004: 40, 1005: 60, 1010: 0 },
};

/** By these three the host, the cloud and the modules name a device. */
export function tripleOf({ deviceId, channelId, productId }: Omit<Device, 'abilities' | 'properties'>) {
  return productId ? { deviceId, channelId, productId } : { deviceId, channelId };
}

type Properties = Device['properties'];

const power = '1001';

/** The devices themselves. What changes on one of them reaches the phone as a notice, whoever changed it. */
export function createDevices(push: (notice: object) => void) {
  const samples = [frontDoor, garden, readingLamp, livingRoom];
  let devices = structuredClone(samples);
  let countdown: ReturnType<typeof setTimeout> | undefined;

  /** What a device does on a call, by the service's reference number; it may answer with values. */
  const services: Record<string, (device: Device, input: Properties) => Properties | undefined> = {
    2100({ deviceId, properties }, { 2101: seconds }) {
      clearTimeout(countdown);
      const end = () => write(deviceId, { [power]: !properties[power] });
      countdown = setTimeout(end, Number(seconds) * 1000);
      return undefined;
    },
  };

  const find = (deviceId: string) => devices.find((device) => device.deviceId === deviceId);

  function known(deviceId: string) {
    const device = find(deviceId);
    if (!device) throw new Error(`No device answers to "${deviceId}"`);
    return device;
  }

  function write(deviceId: string, properties: Properties) {
    const device = known(deviceId);
    Object.assign(device.properties, properties);
    push({ did: deviceId, pid: device.productId, content: { properties } });
  }

  return {
    find,
    write,

    read(deviceId: string, references: string[]): Properties {
      const { properties } = known(deviceId);
      return Object.fromEntries(references.map((reference) => [reference, properties[reference]]));
    },

    call(deviceId: string, service: string, input: Properties = {}): Properties {
      const device = known(deviceId);
      if (!services[service]) throw new Error(`${device.name} has no service ${service}`);
      return services[service](device, input) ?? {};
    },

    reset() {
      clearTimeout(countdown);
      devices = structuredClone(samples);
    },
  };
}

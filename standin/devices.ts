export interface Device {
  name: string;
  kind: 'camera' | 'lamp' | 'lampGroup' | 'lock';
  deviceId: string;
  channelId: string;
  /** Smart devices have one; cameras are known by their id alone. */
  productId?: string;
  online: boolean;
  /** What the device can do, as the host's device record lists it. */
  abilities: string[];
  /** Its state, by reference number. */
  properties: Record<string, unknown>;
}

const device = (known: Pick<Device, 'name' | 'kind' | 'deviceId'> & Partial<Device>): Device => ({
  channelId: '0',
  online: true,
  abilities: [],
  properties: {},
  ...known,
});

export const frontDoor = device({ name: 'Front door', kind: 'camera', deviceId: 'cam-1' });

/** Two lenses in one housing: whatever concerns its plans goes to channel 0. */
export const garden = device({
  name: 'Garden',
  kind: 'camera',
  deviceId: 'cam-2',
  channelId: '1',
  abilities: ['cm_multiCamera'],
});

export const readingLamp = device({
  name: 'Reading lamp',
  kind: 'lamp',
  deviceId: 'lamp-1',
  productId: 'lamp',
  properties: { 1001: true, 1501: true, 1502: true },
});

export const livingRoom = device({
  name: 'Living room',
  kind: 'lampGroup',
  deviceId: 'group-1',
  productId: 'lamp-group',
  properties: { 1001: 1, 1002: 80, 1003: 2700, 1004: 40, 1005: 60, 1010: 0 },
});

export const backDoor = device({ name: 'Back door', kind: 'lock', deviceId: 'lock-1', productId: 'lock' });

const samples = [frontDoor, garden, readingLamp, livingRoom, backDoor];

/** By these three the host, the cloud and the modules name a device. */
export function tripleOf({ deviceId, channelId, productId }: Device) {
  return productId ? { deviceId, channelId, productId } : { deviceId, channelId };
}

type Answer = (device: Device, input: Record<string, unknown>) => Record<string, unknown>;

export type Devices = ReturnType<typeof createDevices>;

/** The devices of the account. What changes on one of them is pushed to the phone, whoever changed it. */
export function createDevices(push: (notice: object) => void) {
  let all = structuredClone(samples);
  let services: Record<string, Answer> = {};

  function find(deviceId: string) {
    const found = all.find((known) => known.deviceId === deviceId);
    if (!found) throw new Error(`There is no device "${deviceId}"`);
    return found;
  }

  return {
    all: () => all,
    find,

    read(deviceId: string, references: string[]) {
      const { properties } = find(deviceId);
      return Object.fromEntries(references.map((reference) => [reference, properties[reference]]));
    },

    write(deviceId: string, properties: Record<string, unknown>) {
      const changed = find(deviceId);
      Object.assign(changed.properties, properties);
      push({ did: deviceId, pid: changed.productId, content: { properties } });
    },

    /** Teaches the devices a service, by its reference number; an unknown one is answered with nothing. */
    teach(service: string, answer: Answer) {
      services[service] = answer;
    },

    call(deviceId: string, service: string, input: Record<string, unknown> = {}) {
      return services[service]?.(find(deviceId), input) ?? {};
    },

    reset() {
      all = structuredClone(samples);
      services = {};
    },
  };
}

import { configurationOf, type Product } from '../products/product';
import { products } from '../products/products';
import { deviceOf } from './devices';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

type DeviceId = { deviceId: string };
type Properties = Record<string, unknown>;

const refused = { parameters: 10003, offline: 13002 };

const productAt = (cid: string): Product => products[cid] ?? refuse(refused.parameters);

const productOf = (deviceId: string, state: CloudState) => productAt(deviceOf(deviceId, state).cid ?? '');

/** The cloud passes on what it is asked to, unless the device is away. */
function reach(deviceId: string, state: CloudState) {
  if (deviceOf(deviceId, state).status === 'offline') {
    refuse(refused.offline, { desc: 'The device is offline.' });
  }
}

export const calls: CloudCalls = {
  'iot.manager.GetAppConfigContent': ({ appConfigId }: { appConfigId: string }) =>
    configurationOf(productAt(appConfigId)),

  'iot.manager.ServiceModelGet': ({ deviceId }: DeviceId, state) => {
    const { services, events } = productOf(deviceId, state).thingModel;
    return { properties: [], services, events };
  },

  'iot.manager.QueryProductPermission': () => ({ sharedCategories: ['all'], permissionGroups: [] }),

  'iot.control.GetProperties': (
    { deviceId, properties }: DeviceId & { properties: string[] },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    return { properties: devices.read(deviceId, properties) };
  },

  'iot.control.SetProperties': (
    { deviceId, properties }: DeviceId & { properties: Properties },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    devices.write(deviceId, properties);
  },

  'iot.control.SetService': (
    { deviceId, service, inputData }: DeviceId & { service: string; inputData: Properties },
    state,
    { devices },
  ) => {
    reach(deviceId, state);
    return { outputData: devices.call(deviceId, service, inputData) };
  },
};

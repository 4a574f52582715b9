import { thingModel } from './panel';
import { entryOf, refOf } from './thingModel';

/** Of an output, as "DeviceInfo" of "DeviceInfo.shareUser". */
export const serviceIn = (name: string) => name.split('.')[0];

export const hasProperty = (name: string) => refOf(thingModel().properties, name) !== undefined;

export const hasService = (identifier: string) => entryOf(thingModel().services, identifier) !== undefined;

export function outputsOf(service: string) {
  const { outputData = [] } = entryOf(thingModel().services, service) ?? {};
  return outputData.map(({ identifier }) => `${service}.${identifier}`);
}

/** The cloud knows its name, model and the like, too. */
export const onlyDeviceTells = (name: string) =>
  hasProperty(name) || (serviceIn(name) !== 'DeviceInfo' && hasService(serviceIn(name)));

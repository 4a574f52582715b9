import { type DevicePostOptions, Post } from '../../core/cloud/devicePost';
import { panelStore, thingModel } from './panel';
import { type Named, named, refOf, type ThingService } from './thingModel';
import { hasProperty } from './valueNames';

/** Not the cloud's: the product has nothing of that name. */
const notOffered = 19404;

/** Everything that is asked of the device itself. Names are identifiers, or refs that are the same in every product. */
export const deviceCalls = {
  /** What the product doesn't have is not asked for, and has no answer. */
  async read(names: string[], options?: DevicePostOptions): Promise<Named> {
    if (!names.every(hasProperty)) await panelStore.dispatch.panel.completeModel().catch(() => undefined);
    const known = thingModel().properties;
    const properties = names.flatMap((name) => refOf(known, name) ?? []);
    if (properties.length === 0) return {};
    const answer = await Post<{ properties?: Named } | undefined>(
      'v1/iot.control.GetProperties',
      { properties },
      options,
    );
    return named(known, answer?.properties);
  },

  async write(name: string, value: unknown) {
    const ref = await findRef('properties', name);
    await Post('v1/iot.control.SetProperties', { properties: { [ref]: value } });
  },

  /** Calls a service and resolves with what it puts out. */
  async call(name: string, input?: Named, options?: DevicePostOptions): Promise<Named> {
    const answer = await deviceCalls.callByRef(name, input, options);
    return named(serviceOf(name)?.outputData, answer);
  },

  /** The same for a service whose outputs have the same refs in every product. */
  async callByRef<Output extends object = Named>(
    name: string,
    input: Named = {},
    options?: DevicePostOptions,
  ): Promise<Partial<Output>> {
    const service = await findRef('services', name);
    const { inputData } = serviceOf(name) ?? {};
    const inputs = Object.entries(input).flatMap(([key, value]) => {
      const ref = refOf(inputData, key);
      return ref ? [[ref, value]] : [];
    });
    const answer = await Post<{ outputData?: Named } | undefined>(
      'v1/iot.control.SetService',
      { service, inputData: Object.fromEntries(inputs) },
      options,
    );
    const output = answer?.outputData ?? {};
    // Some products put their answer under the service's own ref.
    return (output[service] ?? output) as Partial<Output>;
  },

  /** A command that goes through the cloud to the device as it is. */
  tunnel: <Answer = unknown>(url: string, content: object = {}) =>
    Post<Answer>('v1/iot.control.transfer', { url, content }, { networkToast: false }),
};

/** What the cloud calls something that the product has. */
export async function findRef(kind: 'properties' | 'services', name: string) {
  const find = () => refOf(thingModel()[kind], name);
  if (!find()) await panelStore.dispatch.panel.completeModel();
  const ref = find();
  if (!ref) throw { code: notOffered };
  return ref;
}

function serviceOf(name: string): ThingService | undefined {
  const { services } = thingModel();
  const ref = refOf(services, name);
  return services.find((service) => service.ref === ref);
}

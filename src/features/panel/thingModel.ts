/** Something that a device has, does or reports: the app calls it by its identifier, the cloud by its ref. */
export interface ThingEntry {
  identifier: string;
  ref: string;
  /** In the product's own language. */
  name?: string;
  dataType?: { type?: string; specs?: unknown };
}

export interface ThingService extends ThingEntry {
  inputData?: ThingEntry[];
  outputData?: ThingEntry[];
}

export interface ThingModel {
  properties: ThingEntry[];
  services: ThingService[];
  events: ThingEntry[];
}

export const entryOf = <Entry extends ThingEntry>(entries: Entry[] = [], name?: string) =>
  entries.find(({ identifier }) => identifier === name);

/** Some refs are the same in every product that has them; such a ref is a name, too. */
const isRef = (name: string) => /^\d+$/.test(name);

/** What the cloud calls an entry; nothing where the product has none of that name. */
export const refOf = (entries: ThingEntry[] | undefined, name: string) =>
  entryOf(entries, name)?.ref ?? (isRef(name) ? name : undefined);

/** What the app calls an entry of the cloud's; where the product doesn't name it, its ref. */
export const nameOf = (entries: ThingEntry[] = [], ref: string) =>
  entries.find((entry) => String(entry.ref) === ref)?.identifier ?? ref;

/** What the panel knows, asks or says of a device, by name. */
export type Named = Record<string, unknown>;

/** The values of the cloud's by name. */
export const named = (entries: ThingEntry[] | undefined, values: Named = {}): Named =>
  Object.fromEntries(Object.entries(values).map(([ref, value]) => [nameOf(entries, ref), value]));

/** A value of an enumeration, with its name in the product's own language. */
export interface Choice {
  value: string | number;
  desc?: string;
}

/** In the product's order. */
export const choicesOf = (entry?: ThingEntry): Choice[] =>
  (Object(entry?.dataType?.specs) as { list?: Choice[] }).list ?? [];

/** What the value of a structure is made of. */
export const membersOf = (entry?: ThingEntry): ThingEntry[] =>
  Array.isArray(entry?.dataType?.specs) ? entry.dataType.specs : [];

/** The template brings a part of its product's model, which counts more than what the cloud adds to it. */
export const joined = (...models: (Partial<ThingModel> | undefined)[]): ThingModel => ({
  properties: models.flatMap((model) => model?.properties ?? []),
  services: models.flatMap((model) => model?.services ?? []),
  events: models.flatMap((model) => model?.events ?? []),
});

import type { DeviceDetail, Voice } from '../../src/features/panel/panelApi';
import type { Permissions } from '../../src/features/panel/rights';
import type {
  Logic,
  Page,
  PageTemplate,
  Rule,
  Settings,
  TemplateNode,
  TemplateProp,
} from '../../src/features/panel/template';
import type { ThingEntry, ThingModel } from '../../src/features/panel/thingModel';
import type { Device } from '../deviceList';

type RightsCategory = NonNullable<
  NonNullable<Permissions['permissionGroups']>[number]['permissionCategories']
>[number];

type Properties = Record<string, unknown>;

/** A text in English and in Chinese. */
export type Text = readonly [en: string, zh_CN: string];

/** All that makes a smart device one of its kind: what it can do, and the pages from which people control it. */
export interface Product {
  thingModel: ThingModel;
  pages: ProductPage[];
  overlays?: { overlayId: string; nodes: ProductNode[] }[];
  rules?: Rule[];
  /** What belongs to no node: the names of values, as "brightness_1". */
  texts?: Record<string, Text>;
  /** What its owner can share, in parts. */
  rights?: RightsCategory[];
  /** What can be done with it on pages of the host app, in the order of its panel. */
  functions?: { name: Text; picture: string; link: string; corner?: string }[];
  /** By ref, on the first day. */
  values: Properties;
  /** What the cloud tells of every device of its kind beside what is the device's own. */
  details?: Partial<DeviceDetail>;
  /** The languages that its devices can load. */
  voices?: Voice[];
  /** What of the properties that the app writes a device takes at once; otherwise all of them. */
  takes?: (properties: Properties, device: LiveDevice) => Properties;
  /** What comes of it when its properties are written, by whomever. */
  told?: (properties: Properties, device: LiveDevice) => void;
  /** What it does when a service is called, by the service's ref, with inputs and outputs by ref. */
  services?: Record<string, (input: Properties, device: LiveDevice) => Properties | undefined>;
}

export interface LiveDevice extends Device {
  /** Changes by itself, and tells everybody. */
  write: (properties: Properties) => void;
  /** The same for whatever else is true of it. */
  change: (changes: Partial<Device>) => void;
  /** Tells everybody of something that is no value. */
  report: (news: object) => void;
  /** Does something later, unless the world begins anew before. */
  later: (work: () => void, seconds: number) => void;
}

interface ProductPage extends Omit<Page, 'main'> {
  nodes: ProductNode[];
}

/** A node as a designer thinks of it: on a canvas of 375 by 603, with its words beside it. */
export interface ProductNode {
  id: string;
  component: string;
  /** Left, top, width and height. In a flow, which places its nodes itself, width and height. */
  at: readonly [number, number, number, number] | readonly [number, number];
  settings?: Settings;
  texts?: Record<string, Text>;
  logics?: Logic[];
  children?: ProductNode[];
}

export const entry = (identifier: string, ref: string, type = 'bool', specs?: unknown): ThingEntry => ({
  identifier,
  ref,
  dataType: { type, specs },
});

/** What the cloud sends when a panel asks how it is made. */
export function configurationOf({
  pages,
  overlays = [],
  rules = [],
  texts = {},
  functions = [],
  thingModel,
}: Product) {
  const all = [...pages, ...overlays].flatMap(({ nodes }) => nodes.flatMap(withChildren));
  const ofNodes = all.flatMap(({ id, texts = {} }) =>
    Object.entries(texts).map(([key, text]) => [`${key}_${id}`, text] as const),
  );
  // What it can do is named by the device. Here it stands for those who look for it in any language.
  const ofFunctions = functions.map(({ link, name }) => [link, name] as const);
  const entries = [...Object.entries(texts), ...ofNodes, ...ofFunctions];
  const inLanguage = (index: 0 | 1) => Object.fromEntries(entries.map(([key, text]) => [key, text[index]]));
  const pageTemplateContent: PageTemplate = {
    theme: { themeColor: { r: 241, g: 141, b: 0, a: 1 }, radius: 22 },
    restriction: rules,
    overlay: overlays.map(({ overlayId, nodes }) => ({ overlayId, content: { children: nodes.map(sent) } })),
    pages: pages.map(({ nodes, ...page }) => ({ ...page, main: { children: nodes.map(sent) } })),
  };
  return {
    multiLanguageContent: { en: inLanguage(0), zh_CN: inLanguage(1) },
    pageTemplateContent,
    modelJsonContent: { schema: '1.0', properties: thingModel.properties, services: [], events: [] },
  };
}

const withChildren = (node: ProductNode): ProductNode[] => [
  node,
  ...(node.children ?? []).flatMap(withChildren),
];

function sent({ id, component, at, settings = {}, texts = {}, logics, children }: ProductNode): TemplateNode {
  const names = at.length === 4 ? ['left', 'top', 'width', 'height'] : ['width', 'height'];
  const props: TemplateProp[] = [
    ...names.map((name, index) => ({ name, value: at[index] })),
    ...Object.entries(settings).map(([name, value]) =>
      name === 'abilityId' ? { name, ...(value as object) } : { name, value },
    ),
    // A widget names its words by key.
    ...Object.keys(texts).map((key) => ({ name: key, value: key })),
  ];
  return { id, component, props, logics, children: children?.map(sent) };
}

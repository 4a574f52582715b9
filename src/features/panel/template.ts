export type TemplateColor = { r: number; g: number; b: number; a: number } | 'colorful';

/** What the page template of a device says about its panel's looks. */
export interface TemplateTheme {
  themeColor?: TemplateColor;
  radius?: number;
}

/** A value of the device, as a node names it: a property, or what a service has answered. */
export interface Ability {
  type?: 'properties' | 'services';
  value?: string;
}

/** One setting of a node. */
export interface TemplateProp {
  name: string;
  value?: unknown;
}

/** A widget or cell on a page. */
export interface TemplateNode {
  id: string;
  component: string;
  props?: TemplateProp[];
  children?: TemplateNode[];
  logics?: Logic[];
}

export interface Page {
  pageId: string;
  type?: 'mainpage' | 'settingpage' | string;
  style?: {
    backgroundColor?: TemplateColor;
    headBackgroundColor?: TemplateColor;
    /** The page has a title of its own; otherwise it bears the device's name. */
    titleEditEnable?: boolean;
  };
  main?: { children?: TemplateNode[] };
}

export interface Overlay {
  overlayId: string;
  content?: { children?: TemplateNode[] };
}

interface Comparison {
  /** The key of a value that the panel knows of the device. */
  syntax: string;
  operator: string;
  expect?: unknown;
}

/** Holds always where it compares nothing. */
export interface Condition {
  rules?: Comparison[];
  /** How they are joined. */
  operator?: string;
}

export interface Action {
  type: string;
  target?: string;
  value?: unknown;
  routeType?: string;
}

/** A rule of the template: what happens whenever a value of the device arrives. */
export interface Rule {
  condition?: Condition;
  action?: Action[];
}

/** What happens when a widget asks for it by name. */
export interface Logic {
  identifier: string;
  promise?: { name: string; value?: unknown }[];
  condition?: Condition;
  action?: Action[];
  elseAction?: Action[];
}

/** The pages and rules from which a product's panel is made. */
export interface PageTemplate {
  theme?: TemplateTheme;
  restriction?: Rule[];
  overlay?: Overlay[];
  pages?: Page[];
}

type Word = string;
type Percent = number | string;

/** What a template says about a node, and rules change. Texts are named by key; what is missing has a default. */
export interface Settings {
  /** What the node shows, and what the rights to it are for. */
  abilityId?: Ability;
  /** Under which sections of the device's rights it stands. */
  rule?: string[];
  /** "0" greys it while the device is offline. */
  offlineStyle?: unknown;
  visible?: unknown;
  enable?: unknown;
  /** The logic that a press asks for. */
  action?: string;
  /** The logics that a value asks for when the user leaves or chooses it. */
  enumValue?: ValueLogics[];
  enumName?: ValueLogics[];
  /** What a box reads for the rules. */
  bindProperties?: string[];
  bindServices?: ServiceCall[];

  backgroundColor?: TemplateColor;
  borderRadius?: number;
  flexDirection?: Word;
  justifyContent?: Word;
  alignItems?: Word;
  horizontalAlign?: Word;

  content?: string;
  textColor?: TemplateColor;
  textSize?: number;
  title?: string;
  titleVisible?: boolean;
  titleColor?: TemplateColor;
  titleSize?: number;
  subTitle?: string;
  subTitleVisible?: boolean;
  subTitleColor?: TemplateColor;
  subTitleSize?: number;
  contentColor?: TemplateColor;
  contentSize?: number;
  toast?: string;
  toastEnable?: boolean;

  icon?: string;
  iconVisible?: boolean;
  iconColor?: TemplateColor;
  iconSize?: number;
  iconOpacity?: Percent;
  subIcon?: string;
  subIconVisible?: boolean;
  subIconColor?: TemplateColor;
  subIconSize?: number;
  subIconOpacity?: Percent;
  arrowIconVisible?: boolean;
  /** A glyph in a box of its own, and how it looks while what it stands for is on. */
  iconBackgroundColor?: TemplateColor;
  iconBorderColor?: TemplateColor;
  iconBorderRadius?: number;
  activeIconColor?: TemplateColor;
  activeIconBackgroundColor?: TemplateColor;

  img?: string;
  opacity?: Percent;
  imageOpacity?: Percent;
  imageBorderRadius?: number;

  /** A switch that is off, and one that is on. */
  color?: TemplateColor;
  activeColor?: TemplateColor;
}

export interface ServiceCall {
  identifier: string;
  defParams?: Record<string, unknown>;
}

export interface ValueLogics {
  key: unknown;
  value?: { value?: { name: 'enterCheck' | 'exitCheck'; value: string }[] };
}

/** The page that is wanted: one by its id, or the one by which the device is set up; otherwise the first. */
export interface PageChoice {
  pageId?: string;
  isSettings?: boolean;
}

export const settingsIn = ({ pages = [] }: PageTemplate) => pages.find(({ type }) => type === 'settingpage');

export function pageOf(template: PageTemplate, { pageId, isSettings }: PageChoice = {}) {
  const { pages = [] } = template;
  const named =
    pageId === undefined ? isSettings && settingsIn(template) : pages.find((page) => page.pageId === pageId);
  return named || pages[0];
}

/** Nodes with all that lies in them. */
export const nodesIn = (nodes?: TemplateNode[]): TemplateNode[] =>
  (nodes ?? []).flatMap((node) => [node, ...nodesIn(node.children)]);

/** Pages consist of many nodes with many settings each, so this is written to be quick. */
export function settingsOf(props: TemplateProp[] = []): Settings {
  const settings: Record<string, unknown> = {};
  for (const prop of props) {
    const { name, value } = prop;
    if (name === 'abilityId') settings[name] = prop;
    // Numbers and flags may come as texts.
    else if (typeof value !== 'string') settings[name] = value;
    else if (/(Size|Radius)$/.test(name)) settings[name] = Number(value);
    else settings[name] = /(isible|nable)$/.test(name) ? Boolean(meaningOf(value)) : value;
  }
  return settings;
}

/** The cloud chooses these names, so one must not find what every record inherits. */
export function own<T>(table: Readonly<Record<string, T>>, name = ''): T | undefined {
  return Object.hasOwn(table, name) ? table[name] : undefined;
}

const truths = { true: 1, false: 0 };

/** Texts and booleans that mean a number count as that number. */
export function meaningOf(value: unknown) {
  const text = String(value);
  return own(truths, text) ?? (/^[-+]?\d+(\.\d+)?$/.test(text) ? Number(text) : value);
}

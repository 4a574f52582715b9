import { createInstance, type i18n } from 'i18next';
import { cloneElement, type ReactElement, type ReactNode, useSyncExternalStore } from 'react';
import { languageOf } from './languages';

export type Texts = Readonly<Record<string, string>>;

export interface TextRules {
  /** The texts by language code, as functions so that a phone reads only those that it shows. English is a must. */
  tables: Record<string, () => readonly Texts[]>;
  /** The module's own code for the host's language. */
  codeOf: (hostLanguage?: string) => string | undefined;
  alwaysLeftToRight?: boolean;
}

type Placeholders<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never;

/** Takes the values that a text asks for, and none that it doesn't. */
export type Lookup<T extends Texts> = <Key extends keyof T & string>(
  key: Key,
  ...values: [Placeholders<T[Key]>] extends [never]
    ? []
    : [Readonly<Record<Placeholders<T[Key]>, string | number>>]
) => string;

/** The texts into which nothing is to be filled, for tables of them. */
export type PlainKey<T extends Texts> = {
  [Key in keyof T & string]: [Placeholders<T[Key]>] extends [never] ? Key : never;
}[keyof T & string];

const namespace = 'translation';

interface ModuleTexts {
  i18n: i18n;
  rules: TextRules;
  /** A new one for each language and for newer texts, so that what is drawn is drawn again. */
  lookup: unknown;
}

let current: ModuleTexts | undefined;

/** Makes the texts of a module; a container has one. They are English until the host's language is known. */
export function createTexts(rules: TextRules) {
  const i18n = createInstance({
    lng: 'en',
    fallbackLng: 'en',
    load: 'currentOnly',
    resources: { en: { [namespace]: textsIn('en', rules) } },
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
  });
  i18n.init();
  const module: ModuleTexts = { i18n, rules, lookup: i18n.getFixedT('en') };
  i18n.on('languageChanged', (language) => {
    module.lookup = i18n.getFixedT(language);
  });
  current = module;
}

/** "en" and "en_US" are one language. */
function textsIn(code: string, { tables }: TextRules): Record<string, string> {
  const name = Object.keys(tables).find((known) => languageOf(known) === languageOf(code));
  return name ? Object.assign({}, ...tables[name]()) : {};
}

function texts() {
  if (!current) throw new Error('No module has been defined yet');
  return current;
}

/** Speaks the host's language, as far as the module has texts in it. Web pages are told the code that it gives. */
export async function switchLanguage(hostLanguage?: string) {
  const { i18n, rules } = texts();
  const code = rules.codeOf(hostLanguage);
  if (!code) return undefined;
  // English is there already, for whatever another language lacks.
  if (languageOf(code) !== 'en') {
    i18n.addResourceBundle(code, namespace, textsIn(code, rules), true, false);
  }
  await i18n.changeLanguage(code);
  return code;
}

export function isRightToLeft() {
  const { i18n, rules } = texts();
  return !rules.alwaysLeftToRight && ['ar', 'he'].includes(languageOf(i18n.language));
}

/** The texts of the module as one subject knows them: `t` for any code, `useTexts` for what is drawn. */
export function textsOf<T extends Texts>() {
  const t: Lookup<T> = (key, ...[values]) => texts().i18n.t(key, { ...values });
  return { t, useTexts: useTexts<T> };
}

function useTexts<T extends Texts>() {
  return useSyncExternalStore(followTexts, () => texts().lookup) as Lookup<T>;
}

function followTexts(redraw: () => void) {
  const { i18n } = texts();
  i18n.on('languageChanged', redraw);
  return () => i18n.off('languageChanged', redraw);
}

/** Draws what a text holds between `<0>` and `</0>` in the first element, `<1>` and `</1>` in the second. */
export function dress(text: string, ...elements: ReactElement[]): ReactNode[] {
  return text.split(/(<\d>.*?<\/\d>)/).map((piece) => {
    const [, index, words] = piece.match(/^<(\d)>(.*)<\/\d>$/) ?? [];
    return words === undefined ? piece : cloneElement(elements[Number(index)], { key: index }, words);
  });
}

/** The same text for a screen reader, which hears no colours. */
export const undressed = (text: string) => text.replace(/<\/?\d>/g, '');

/** Puts newer texts over those of the language in use. */
export async function renewTexts(newer: Texts) {
  const { i18n } = texts();
  i18n.addResourceBundle(i18n.language, namespace, newer, true, true);
  await i18n.changeLanguage(i18n.language);
}

/** Takes in the texts that the cloud sends by language code. They replace the kit's own of the same name. */
export function addCloudTexts(languages: Record<string, Texts> = {}) {
  const { i18n } = texts();
  for (const [code, sent] of Object.entries(languages)) {
    const named = Object.fromEntries(Object.entries(sent).map(([key, text]) => [cloudKey(key), text]));
    i18n.addResourceBundle(code, namespace, named, true, true);
  }
}

/** A text that came from the cloud. What it did not send is not shown, unless there is something else to show. */
export function cloudText(key: string, otherwise = ''): string {
  const { i18n } = texts();
  return i18n.exists(cloudKey(key)) ? i18n.t(cloudKey(key), { skipInterpolation: true }) : otherwise;
}

const cloudKey = (key: string) => `component:${key}`;

/** Puts a value where a text of the cloud says "%s". */
export const fill = (text: string, value: string) => text.split('%s').join(value);

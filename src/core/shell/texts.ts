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

interface ModuleTexts {
  rules: TextRules;
  language: string;
  /** By language code. */
  tables: Record<string, Texts>;
  /** A new one for each language and for newer texts, so that what is drawn is drawn again. */
  lookup: typeof say;
  /** What is drawn, by how to draw it again. */
  followers: Set<() => void>;
}

let current: ModuleTexts | undefined;

/** Makes the texts of a module; a container has one. They are English until the host's language is known. */
export function createTexts(rules: TextRules) {
  const tables = { en: textsIn('en', rules) };
  current = { rules, language: 'en', tables, lookup: say, followers: new Set() };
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

/** What a language lacks is said in English. */
function textOf(key: string): string | undefined {
  const { tables, language } = texts();
  return tables[language]?.[key] ?? tables.en[key];
}

function say(key: string, values: Readonly<Record<string, string | number>> = {}) {
  return (textOf(key) ?? key).replace(/{{(\w+)}}/g, (place, name) => String(values[name] ?? place));
}

/** Speaks the host's language, as far as the module has texts in it. Web pages are told the code that it gives. */
export async function switchLanguage(hostLanguage?: string) {
  const { rules, tables } = texts();
  const code = rules.codeOf(hostLanguage);
  if (!code) return undefined;
  // English is there already, for whatever another language lacks.
  if (languageOf(code) !== 'en') tables[code] = { ...textsIn(code, rules), ...tables[code] };
  speak(code);
  return code;
}

function speak(language: string) {
  const module = texts();
  module.language = language;
  module.lookup = (key, values) => say(key, values);
  for (const redraw of module.followers) redraw();
}

export function isRightToLeft() {
  const { language, rules } = texts();
  return !rules.alwaysLeftToRight && ['ar', 'he'].includes(languageOf(language));
}

/** The texts of the module as one subject knows them: `t` for any code, `useTexts` for what is drawn. */
export function textsOf<T extends Texts>() {
  return { t: say as Lookup<T>, useTexts: useTexts<T> };
}

function useTexts<T extends Texts>() {
  return useSyncExternalStore(followTexts, () => texts().lookup) as Lookup<T>;
}

function followTexts(redraw: () => void) {
  const { followers } = texts();
  followers.add(redraw);
  return () => followers.delete(redraw);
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
export function renewTexts(newer: Texts) {
  const { language, tables } = texts();
  tables[language] = { ...tables[language], ...newer };
  speak(language);
}

/** Takes in the texts that the cloud sends by language code. They replace the kit's own of the same name. */
export function addCloudTexts(languages: Record<string, Texts> = {}) {
  const { tables } = texts();
  for (const [code, sent] of Object.entries(languages)) {
    const named = Object.fromEntries(Object.entries(sent).map(([key, text]) => [cloudKey(key), text]));
    tables[code] = { ...tables[code], ...named };
  }
}

/** A text that came from the cloud. What it did not send is not shown, unless there is something else to show. */
export const cloudText = (key: string, otherwise = '') => textOf(cloudKey(key)) ?? otherwise;

const cloudKey = (key: string) => `component:${key}`;

/** Puts a value where a text of the cloud says "%s". */
export const fill = (text: string, value: string) => text.split('%s').join(value);

import { cloneElement, type ReactElement, type ReactNode, useSyncExternalStore } from 'react';
import type { Forms, WordsOf } from '../../texts/translation';
import { languageOf } from './languages';
import { numberForm } from './numberForms';
import { keepWordsWhole } from './thaiWords';

export type Texts = Readonly<Record<string, string | Forms>>;

/** Texts by language, as functions so that a phone reads only those that it shows. */
type Catalogue = Readonly<Record<string, () => Texts>> & { readonly en: () => Texts };

export interface TextRules {
  /** The module speaks the languages that all of them have. */
  catalogues: readonly Catalogue[];
  /** The module's own code for the host's language. */
  codeOf: (hostLanguage?: string) => string | undefined;
  alwaysLeftToRight?: boolean;
}

type Placeholders<Text> =
  WordsOf<Text> extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Placeholders<Rest> : never;

/** Takes the values that a text asks for, and none that it doesn't. */
type Lookup<T extends Texts> = <Key extends keyof T & string>(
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
  /** The module's code for the host's language. */
  language: string;
  isRightToLeft: boolean;
  /** By language code. */
  tables: Record<string, Texts>;
  /** What the cloud has sent, by language code, under its own keys. */
  sent: Readonly<Record<string, Texts>>;
  /** A new one for each language and for newer texts, so that what is drawn is drawn again. */
  lookup: typeof say;
  /** What is drawn, by how to draw it again. */
  followers: Set<() => void>;
}

let current: ModuleTexts | undefined;

/** Makes the texts of a module; a container has one. They are English until the host's language is known. */
export function createTexts(rules: TextRules) {
  const tables = { en: textsIn('en', rules) };
  current = {
    rules,
    language: 'en',
    isRightToLeft: false,
    tables,
    sent: {},
    lookup: say,
    followers: new Set(),
  };
}

/** Whether all of a module's catalogues have a language. Where one lacks it, the whole module speaks English. */
const speaks = (language: string, { catalogues }: TextRules) =>
  catalogues.every((catalogue) => Object.hasOwn(catalogue, language));

const textsIn = (language: string, rules: TextRules): Texts =>
  speaks(language, rules)
    ? Object.assign({}, ...rules.catalogues.map((catalogue) => catalogue[language]()))
    : {};

function texts() {
  if (!current) throw new Error('No module has been defined yet');
  return current;
}

/** Names, and what a module doesn't speak, are said in English. */
function textOf(key: string, values: Values = {}): string | undefined {
  const { language } = texts();
  const own = textIn(language, key);
  const text = own ?? textIn('en', key);
  if (typeof text !== 'object') return text;
  // The cloud sends some numbers as texts.
  const number = Object.values(values).find((value) => /^\d+$/.test(String(value)));
  const form = number === undefined ? 'other' : numberForm(own ? languageOf(language) : 'en', Number(number));
  return text[form] ?? text.other;
}

/** A text of the cloud's replaces the kit's own of the same name. */
function textIn(language: string, key: string): Texts[string] | undefined {
  const { tables, sent } = texts();
  const name = key.startsWith(kit) ? key.slice(kit.length) : undefined;
  if (name && sent[language] && Object.hasOwn(sent[language], name)) return sent[language][name];
  return tables[language]?.[key];
}

const kit = 'component:';

type Values = Readonly<Record<string, string | number>>;

function say(key: string, values: Values = {}) {
  const text = textOf(key, values) ?? key;
  const said = text.replace(/{{(\w+)}}/g, (place, name) => String(values[name] ?? place));
  return texts().language.startsWith('th') ? keepWordsWhole(said) : said;
}

/** Speaks the host's language, as far as the module has texts in it. Web pages are told the code that it gives. */
export async function switchLanguage(hostLanguage?: string) {
  const { rules, tables } = texts();
  const code = rules.codeOf(hostLanguage);
  if (!code) return undefined;
  const spoken = languageOf(code);
  if (spoken !== 'en') tables[code] = textsIn(spoken, rules);
  speak(code);
  return code;
}

function speak(language: string) {
  const module = texts();
  module.language = language;
  module.isRightToLeft = !module.rules.alwaysLeftToRight && isWrittenRightToLeft();
  module.lookup = (key, values) => say(key, values);
  for (const redraw of module.followers) redraw();
}

/** Of the language, also where the module keeps its pages as they are. */
export const isWrittenRightToLeft = () => ['ar', 'he'].includes(spokenLanguage());

/** The language that the module's own texts are in. */
export function spokenLanguage() {
  const { language, rules } = texts();
  const wanted = languageOf(language);
  return speaks(wanted, rules) ? wanted : 'en';
}

/** Worked out once for each language, since every glyph needs it. */
export const isRightToLeft = () => texts().isRightToLeft;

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

/** Takes in the texts that the cloud sends by language code. They are many, of which few are ever shown. */
export function takeCloudTexts(languages?: Record<string, Texts>) {
  texts().sent = languages ?? {};
}

/** A text that came from the cloud. What it did not send is not shown, unless there is something else to show. */
export const cloudText = (key: string, otherwise = '') => textOf(kit + key) ?? otherwise;

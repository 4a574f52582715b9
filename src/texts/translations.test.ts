import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { hostModules } from '../../standin/entries';
import { createStandin } from '../../standin/testing';
import { numberForm } from '../core/language/numberForms';
import { spokenLanguage, switchLanguage } from '../core/language/texts';
import { record } from '../core/shell/record';
import type { Forms } from './translation';

type Texts = Record<string, string | Forms>;

/**
 * `share/zh_TW.ts` becomes `{ catalogue: 'share', language: 'zh_TW' }`. Files directly in this
 * folder are no catalogues and drop out.
 */
const files = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .flatMap(({ name }) =>
    readdirSync(join(__dirname, name))
      .filter((file) => file !== 'languages.ts')
      .map((file) => ({ catalogue: name, language: file.replace('.ts', '') })),
  );

const textsOf = (catalogue: string, language: string): Texts =>
  require(`./${catalogue}/${language}`)[language];

/**
 * The empty default stands for a key that English lacks: it yields no marks, so whatever the
 * translation fills in is reported.
 */
const wordingsOf = (text: string | Forms = ''): string[] =>
  typeof text === 'string' ? [text] : Object.values(text);

const marks = (text: string): string[] => text.match(/{{\w+}}|<\/?\d>/g) ?? [];

test.each(files.filter(({ catalogue }) => catalogue !== 'common'))(
  '$catalogue in $language can be spoken',
  ({ catalogue, language }) => {
    // Takes the first export by position, because its name differs from catalogue to catalogue.
    const [languages] = Object.values(require(`./${catalogue}/languages`)) as Record<string, () => Texts>[];
    // `toBe` asks for the very object that the language's file exports, so a copy fails, and so
    // does a language left out of the list.
    expect(languages[language]?.()).toBe(textsOf(catalogue, language));
  },
);

test.each(Object.keys(hostModules))('%s speaks each language that all of its texts have', async (module) => {
  createStandin().load(module);
  const [first, ...others] = record().texts.catalogues;
  // A language counts only if every catalogue of the module has it: `en, ro, th` beside `en, th`
  // leaves `en, th`.
  const languages = Object.keys(first).filter((name) => others.every((texts) => Object.hasOwn(texts, name)));
  const spoken: string[] = [];
  for (const language of languages) {
    // The language is shared state, so the switches run one after another, and each is read back
    // before the next.
    await switchLanguage(language);
    spoken.push(spokenLanguage());
  }
  expect(spoken).toEqual(languages);
});

/** The compiler finds what is missing. */
test.each(files)(
  '$catalogue in $language has no empty text, and fills in nothing that English does not',
  ({ catalogue, language }) => {
    const english = textsOf(catalogue, 'en');
    const faulty = Object.entries(textsOf(catalogue, language)).filter(([key, text]) => {
      // The marks of all English forms are pooled, so a form may use a placeholder that stands in
      // just one of them.
      const known = wordingsOf(english[key]).flatMap(marks);
      return wordingsOf(text).some(
        (words) => !words.trim() || marks(words).some((mark) => !known.includes(mark)),
      );
    });
    expect(faulty).toEqual([]);
  },
);

test.each(files)(
  '$catalogue in $language has the forms that numbers take there',
  ({ catalogue, language }) => {
    // Asks for the form of each number from 0 to 111 and keeps the distinct answers, sorted to
    // compare with the sorted keys of a text.
    const forms = [
      ...new Set(Array.from({ length: 112 }, (_, number) => numberForm(language, number))),
    ].sort();
    const faulty = Object.entries(textsOf(catalogue, language)).filter(
      ([, text]) => typeof text === 'object' && String(Object.keys(text).sort()) !== String(forms),
    );
    expect(faulty).toEqual([]);
  },
);

/** What stands in Latin letters in every language: names, units, and signs that are known everywhere. */
const latin =
  /Quvo( (Life|Protect|Cloud))?|Glintra|Dovadu Vovivo Vured|PayPal|MoMo|Google( Play)?|Wi-Fi|Apple|\b(OK|AI|SD|SIM|QR|PIN|CVC|FAQ|HDR|ISO|IoT|GB|MB|Plus|Basic|Lite|Starter)\b|{{\w+}}|<\/?\d>/g;

/**
 * A language that is not listed is held to Latin. Japanese names `ー` by itself, because Unicode
 * counts that letter to no single script.
 */
const scripts: Record<string, RegExp> = {
  ar: /\p{Script=Arabic}/u,
  bg: /\p{Script=Cyrillic}/u,
  he: /\p{Script=Hebrew}/u,
  ja: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー]/u,
  ko: /\p{Script=Hangul}/u,
  ru: /\p{Script=Cyrillic}/u,
  th: /\p{Script=Thai}/u,
  uk: /\p{Script=Cyrillic}/u,
  zh_CN: /\p{Script=Han}/u,
  zh_TW: /\p{Script=Han}/u,
};

test.each(files)('$catalogue in $language is written in its script', ({ catalogue, language }) => {
  const script = scripts[language] ?? /\p{Script=Latin}/u;
  // Romanian has a comma below its letters, never a cedilla.
  const foreign = language === 'ro' ? /[şţŞŢ]/ : /[٠-٩]/;
  const faulty = Object.values(textsOf(catalogue, language))
    .flatMap(wordingsOf)
    .filter((text) => {
      // Names and signs go first: `以 QR 碼分享` leaves only Han letters to test. Digits and
      // punctuation are no letters and pass.
      const letters = text.replace(latin, '').match(/\p{L}/gu) ?? [];
      return foreign.test(text) || letters.some((letter) => !script.test(letter));
    });
  expect(faulty).toEqual([]);
});

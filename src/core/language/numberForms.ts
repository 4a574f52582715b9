/*
 * Chooses which form of a text goes with a number. numberForm finds the rule by language code and
 * hands it the number; a code without a rule gets the singular, which tells only 1 from the rest.
 * Rules look at the last digits where a language repeats its forms, and at the whole number where
 * it doesn't.
 */
import type { Forms } from '../../texts/translation';

type Form = keyof Forms;
type Rule = (number: number) => Form;

const always: Rule = () => 'other';
const singular: Rule = (number) => (number === 1 ? 'one' : 'other');

const few = (number: number) => {
  // 112 gives unit 2 and ten 1, so it is not few; 122 gives 2 and 2, so it is.
  const [unit, ten] = [number % 10, Math.floor(number / 10) % 10];
  return unit >= 2 && unit <= 4 && ten !== 1;
};
const endsInOne = (number: number) => number % 10 === 1 && number % 100 !== 11;

const slavic: Rule = (number) => {
  if (endsInOne(number)) return 'one';
  return few(number) ? 'few' : 'other';
};
const czech: Rule = (number) => {
  if (number === 1) return 'one';
  return number >= 2 && number <= 4 ? 'few' : 'other';
};

/** The engines of phones don't know these. All numbers in texts are whole; languages that aren't named have a singular. */
const rules: Record<string, Rule | undefined> = {
  ar(number) {
    if (number === 1) return 'one';
    if (number === 2) return 'two';
    const rest = number % 100;
    // 103 leaves 3 and is few, 111 leaves 11 and is many, 100 leaves 0 and is other.
    if (rest >= 3 && rest <= 10) return 'few';
    return rest >= 11 ? 'many' : 'other';
  },
  cs: czech,
  fr: (number) => (number < 2 ? 'one' : 'other'),
  he: (number) => (number === 2 ? 'two' : singular(number)),
  id: always,
  ja: always,
  ko: always,
  pl(number) {
    if (number === 1) return 'one';
    return few(number) ? 'few' : 'other';
  },
  ro(number) {
    if (number === 1) return 'one';
    const rest = number % 100;
    return number === 0 || (rest >= 1 && rest <= 19) ? 'few' : 'other';
  },
  ru: slavic,
  sk: czech,
  sr: slavic,
  th: always,
  uk: slavic,
  vi: always,
  zh_CN: always,
  zh_TW: always,
};

/** The form that a language has for a number. */
export const numberForm = (language: string, number: number): Form => (rules[language] ?? singular)(number);

/** A text whose words change with its number, in the forms that `core/shell/numberForms` knows for the language. */
export interface Forms<Words = string> {
  one?: string;
  two?: string;
  few?: Words;
  many?: Words;
  other: Words;
}

/** What is never translated: it stands in English only, and every language shows it from there. */
type Name = 'Quvo Life' | 'Quvo Protect' | Level | `Quvo Protect ${Level}` | 'Dovadu Vovivo Vured' | 'CVC';

type Level = 'Basic' | 'Lite' | 'Plus' | 'Starter';

/**
 * The texts of a catalogue in another language: every key of the English ones and no other, each with the same
 * placeholders and tags, in any order.
 */
export type Translation<English> = {
  readonly [Key in keyof English as English[Key] extends Name ? never : Key]: Translated<
    WordsOf<English[Key]>
  >;
};

/** The languages of a catalogue, named as their files. A phone runs the file of a language only when it speaks that. */
export type Catalogue<English> = { readonly en: () => English } & Readonly<
  Record<string, () => Translation<English>>
>;

/** Of a text with several forms, those that ask for every value. */
export type WordsOf<Text> = Text extends { other: infer Words } ? Words : Text;

type Translated<Text> = Text extends `${string}{{${string}`
  ? Marked<Text> | Forms<Marked<Text>>
  : Marked<Text>;

type Marked<Text> = Filled<Text> & Tagged<Text>;

type Filled<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? `${string}{{${Name}}}${string}` & Filled<Rest>
  : string;

type Tagged<Text> = Text extends `${string}</${infer Tag}>${infer Rest}`
  ? `${string}<${Tag}>${string}</${Tag}>${string}` & Tagged<Rest>
  : string;

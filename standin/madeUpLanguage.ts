import type { TextRules, Texts } from '../src/core/language/texts';

/**
 * As a phone's language: English in brackets and 40 % longer, as texts grow on their way to other languages. What is
 * cut will be cut in German, and what stands outside the brackets can't be translated.
 */
export const madeUp = 'en-XA';

export const inMadeUpLanguage = ({ catalogues, ...rules }: TextRules): TextRules => ({
  ...rules,
  catalogues: catalogues.map(({ en }) => ({ en: () => stretchedAll(en()) })),
});

const stretchedAll = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      typeof text === 'string'
        ? stretched(text)
        : { ...text, ...(text.one && { one: stretched(text.one) }), other: stretched(text.other) },
    ]),
  );

function stretched(text: string) {
  const more = Math.ceil(text.replace(/{{\w+}}|<\/?\d>/g, '').length * 0.4);
  return `[${text}${filling.repeat(more).slice(0, more)}]`;
}

const filling = ' one two three four';

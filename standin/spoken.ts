import { spokenLanguage, type Texts, textsOf, undressed } from '../src/core/language/texts';

/**
 * What a way names: one of the module's own texts by its key, with values where only they tell it from others like it.
 * People, devices and pages outside the module are named as they are.
 */
export type Name = string | [key: string, values: Record<string, string | number>];

const { t } = textsOf<Texts>();

type Say = (key: string, values?: object) => string;

/** A pattern for what a name is in the language that the module speaks, whatever is filled into it. */
export function patternOf(name: Name, say = t as Say) {
  const [key, values] = typeof name === 'string' ? [name] : name;
  const text = undressed(say(key, values));
  return text
    .split(/{{\w+}}/)
    .map(literally)
    .join('[^]*');
}

export const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** For those who walk through a page in any language. */
export const spoken = { patternOf, language: spokenLanguage };

declare global {
  interface Window {
    spoken: typeof spoken;
  }
}

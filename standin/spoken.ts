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

/**
 * Which of the things that can be pressed bears a name, by what each of them says: the one that says least besides, and of
 * equals the one that lies on top.
 */
export function bearerOf(pattern: string, said: string[]) {
  const lengths = said.map((words) => (words.match(pattern) ? words.length : Number.POSITIVE_INFINITY));
  const least = Math.min(...lengths);
  return Number.isFinite(least) ? lengths.lastIndexOf(least) : -1;
}

export const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** For those who walk through a page in any language. */
export const spoken = { patternOf, language: spokenLanguage };

declare global {
  interface Window {
    spoken: typeof spoken;
  }
}

import { type Texts, textsOf } from '../../core/language/texts';
import { type PlanWord, product } from './product';

const { t, useTexts } = textsOf<Texts>();

/** What the product says in words of its own. */
export const say = (word: PlanWord) => t(product().words[word]);

export function useWords() {
  useTexts();
  return say;
}

import { type Texts, textsOf } from '../../core/shell/texts';
import { type PlanWord, product } from './product';

const { useTexts } = textsOf<Texts>();

/** What the product says in words of its own. */
export function useWords() {
  const t = useTexts();
  return (word: PlanWord) => t(product().words[word]);
}

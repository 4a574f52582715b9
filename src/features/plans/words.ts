import { type Texts, textsOf } from '../../core/language/texts';
import { type PlanWord, product } from './product';

const { t } = textsOf<Texts>();

/** What the product says in words of its own. A component that draws them also follows `useTexts`. */
export const say = (word: PlanWord) => t(product().words[word]);

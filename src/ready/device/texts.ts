import { textsOf } from '../../core/language/texts';
import type { en as kit } from '../../texts/kit/en';
import type { en as ready } from '../../texts/ready/en';

/** For parts that no module shows yet. */
export const { useTexts } = textsOf<typeof kit & typeof ready>();

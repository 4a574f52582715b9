import { textsOf } from '../../core/language/texts';
import type { en as common } from '../../texts/common/en';
import type { en as ready } from '../../texts/ready/en';

/** For parts that no module shows yet. */
export const { t, useTexts } = textsOf<typeof common & typeof ready>();

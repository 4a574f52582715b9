/*
 * Types the text lookup by the keys of both English catalogues.
 */
import { textsOf } from '../../core/language/texts';
import type { en as about } from '../../texts/about/en';
import type { en as kit } from '../../texts/kit/en';

export const { t, useTexts } = textsOf<typeof about & typeof kit>();

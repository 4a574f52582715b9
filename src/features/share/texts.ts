/*
 * Binds the kit's and sharing's texts to one typed lookup.
 */
import { textsOf } from '../../core/language/texts';
import type { en as kit } from '../../texts/kit/en';
import type { en } from '../../texts/share/en';

export const { t, useTexts } = textsOf<typeof kit & typeof en>();

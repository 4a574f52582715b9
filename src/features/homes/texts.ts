/*
 * Binds the text lookup to the kit's and the homes' texts together.
 */
import { textsOf } from '../../core/language/texts';
import type { en } from '../../texts/homes/en';
import type { en as kit } from '../../texts/kit/en';

export type HomesTexts = typeof kit & typeof en;

export const { t, useTexts } = textsOf<HomesTexts>();

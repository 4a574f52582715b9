import { textsOf } from '../../core/shell/texts';
import type { en } from '../../texts/homes/en';

export type HomesTexts = typeof en;

export const { t, useTexts } = textsOf<HomesTexts>();

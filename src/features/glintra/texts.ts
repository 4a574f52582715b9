import { textsOf } from '../../core/language/texts';
import type { en } from '../../texts/glintra/en';

export const { t, useTexts } = textsOf<typeof en>();

import { textsOf } from '../../core/language/texts';
import type { en as glintra } from '../../texts/glintra/en';
import type { en as service } from '../../texts/service/en';

export const { t, useTexts } = textsOf<typeof service & typeof glintra>();

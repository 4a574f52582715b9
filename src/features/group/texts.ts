import { textsOf } from '../../core/language/texts';
import type { en as groupEn } from '../../texts/group/en';
import type { en as kitEn } from '../../texts/kit/en';

export const { useTexts } = textsOf<typeof groupEn & typeof kitEn>();

import { textsOf } from '../../core/shell/texts';
import type { en } from '../../texts/service/en';

export const { t, useTexts } = textsOf<typeof en>();

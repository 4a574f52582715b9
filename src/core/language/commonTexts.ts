import type { en } from '../../texts/common/en';
import { textsOf } from './texts';

/** The texts that every module has. */
export const { t, useTexts } = textsOf<typeof en>();

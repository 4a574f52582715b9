import { textsOf } from '../../core/shell/texts';
import type { en } from '../../texts/share/en';

export type ShareTexts = typeof en;

export const { t, useTexts } = textsOf<ShareTexts>();

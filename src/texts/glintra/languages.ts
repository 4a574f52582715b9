import type { Catalogue } from '../translation';
import { en } from './en';

export const glintraTexts: Catalogue<typeof en> = {
  en: () => en,
};

import type { Catalogue } from '../translation';
import { en } from './en';

export const shareTexts: Catalogue<typeof en> = {
  en: () => en,
};

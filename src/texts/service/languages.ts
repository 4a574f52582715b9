import type { Catalogue } from '../translation';
import { en } from './en';

export const serviceTexts: Catalogue<typeof en> = {
  en: () => en,
};

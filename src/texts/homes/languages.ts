import type { Catalogue } from '../translation';
import { en } from './en';

export const homesTexts: Catalogue<typeof en> = {
  en: () => en,
};

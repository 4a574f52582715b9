import type { Catalogue } from '../translation';
import { en } from './en';
import { ru } from './ru';

export const homesTexts: Catalogue<typeof en> = {
  en: () => en,
  ru: () => ru,
};

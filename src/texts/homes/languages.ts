import type { Catalogue } from '../translation';
import { en } from './en';
import { ru } from './ru';

export const homesTexts: Catalogue<typeof en> = {
  en: () => en,
  ru: () => ru,
import { zh_CN } from './zh_CN';

export const homesTexts: Catalogue<typeof en> = {
  en: () => en,
  zh_CN: () => zh_CN,
};

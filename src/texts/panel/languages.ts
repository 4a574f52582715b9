import type { Catalogue } from '../translation';
import { en } from './en';
import { ru } from './ru';
import { zh_CN } from './zh_CN';

export const panelTexts: Catalogue<typeof en> = {
  en: () => en,
  ru: () => ru,
  zh_CN: () => zh_CN,
};

/*
 * Maps language codes to functions that return the panel texts, with English setting the keys.
 */
import type { Catalogue } from '../translation';
import { en } from './en';
import { ru } from './ru';
import { zh_CN } from './zh_CN';
import { zh_TW } from './zh_TW';

export const panelTexts: Catalogue<typeof en> = {
  en: () => en,
  ru: () => ru,
  zh_CN: () => zh_CN,
  zh_TW: () => zh_TW,
};

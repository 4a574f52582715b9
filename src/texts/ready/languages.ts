/*
 * Maps four language codes to functions returning text tables that are already imported.
 */
import type { Catalogue } from '../translation';
import { ar } from './ar';
import { de } from './de';
import { en } from './en';
import { zh_CN } from './zh_CN';

export const readyTexts: Catalogue<typeof en> = {
  ar: () => ar,
  de: () => de,
  en: () => en,
  zh_CN: () => zh_CN,
};

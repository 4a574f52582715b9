import type { Catalogue } from '../translation';
import { en } from './en';
import { zh_CN } from './zh_CN';

export const glintraTexts: Catalogue<typeof en> = {
  en: () => en,
  zh_CN: () => zh_CN,
};

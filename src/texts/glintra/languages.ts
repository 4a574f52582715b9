import type { Catalogue } from '../translation';
import { en } from './en';
import { th } from './th';
import { vi } from './vi';
import { zh_CN } from './zh_CN';

export const glintraTexts: Catalogue<typeof en> = {
  en: () => en,
  th: () => th,
  vi: () => vi,
  zh_CN: () => zh_CN,
};

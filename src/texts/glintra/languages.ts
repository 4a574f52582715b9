import type { Catalogue } from '../translation';
import { en } from './en';
import { th } from './th';
import { vi } from './vi';
import { zh_CN } from './zh_CN';

/** Each with the texts of the service side in it, so that a phone loads those in no other language. */
export const glintraTexts: Catalogue<typeof en> = {
  en: () => en,
  th: () => th,
  vi: () => vi,
  zh_CN: () => zh_CN,
};

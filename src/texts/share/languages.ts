/*
 * Gathers the sharing texts of the supported languages into one catalogue keyed by language code.
 * A reader picks an entry and calls it to get that language's table. The tables are imported
 * statically, so they are all loaded together with this module and a call merely returns the one
 * already built.
 */
import type { Catalogue } from '../translation';
import { ar } from './ar';
import { bg } from './bg';
import { cs } from './cs';
import { da } from './da';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fi } from './fi';
import { fr } from './fr';
import { he } from './he';
import { hu } from './hu';
import { id } from './id';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { nl } from './nl';
import { pl } from './pl';
import { pt } from './pt';
import { ro } from './ro';
import { ru } from './ru';
import { sk } from './sk';
import { sr } from './sr';
import { sv } from './sv';
import { th } from './th';
import { tr } from './tr';
import { uk } from './uk';
import { vi } from './vi';
import { zh_CN } from './zh_CN';
import { zh_TW } from './zh_TW';

/**
 * Each entry is a function, so callers must call it: shareTexts.it() gives the Italian table,
 * while shareTexts.it is just the getter. Repeated calls return the same object, so a change made
 * to it would be seen by its other readers. A new language needs both its import and its entry
 * here. The two Chinese codes use an underscore, as in zh_CN, and must be looked up in that
 * spelling.
 */
export const shareTexts: Catalogue<typeof en> = {
  ar: () => ar,
  bg: () => bg,
  cs: () => cs,
  da: () => da,
  de: () => de,
  en: () => en,
  es: () => es,
  fi: () => fi,
  fr: () => fr,
  he: () => he,
  hu: () => hu,
  id: () => id,
  it: () => it,
  ja: () => ja,
  ko: () => ko,
  nl: () => nl,
  pl: () => pl,
  pt: () => pt,
  ro: () => ro,
  ru: () => ru,
  sk: () => sk,
  sr: () => sr,
  sv: () => sv,
  th: () => th,
  tr: () => tr,
  uk: () => uk,
  vi: () => vi,
  zh_CN: () => zh_CN,
  zh_TW: () => zh_TW,
};

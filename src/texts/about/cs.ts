/*
 * Holds the Czech wording of the about texts, under the same keys as English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} is put in as it stands, without a Czech case ending, so the sentences around it must
 * read well with the bare name.
 */
export const cs: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aktualizovat',
  'about:aboutListStr1': 'Ohodnotit {{app}}',
  'about:aboutListStr2': 'Novinky',
  'about:aboutListStr3': 'Poslat nám návrh',
  'about:aboutListStr4': 'Licence open source',
  'about:aboutListStr5': 'Registrační smlouva {{app}}',
  'about:aboutListStr6': 'Zásady ochrany soukromí {{app}}',
  'about:aboutListStr7': '© Quvo. Všechna práva vyhrazena.',
  'about:aboutListStr9': 'Verze: {{version}}',
  'about:aboutListStr10': 'Už máte nejnovější verzi.',
  'about:aboutListStr11': 'Aktualizace aplikace',
};

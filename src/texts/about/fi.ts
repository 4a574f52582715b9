/*
 * Finnish wording for the about list: update, rating, feedback, licences, legal documents and
 * version.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * "Sovelluksen" carries the genitive ending before {{app}}, so the inserted name needs no Finnish
 * case ending in the agreement and privacy titles.
 */
export const fi: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Päivitä',
  'about:aboutListStr1': 'Arvostele {{app}}',
  'about:aboutListStr2': 'Uutta',
  'about:aboutListStr3': 'Anna palautetta',
  'about:aboutListStr4': 'Avoimen lähdekoodin lisenssit',
  'about:aboutListStr5': 'Sovelluksen {{app}} rekisteröitymissopimus',
  'about:aboutListStr6': 'Sovelluksen {{app}} tietosuojakäytäntö',
  'about:aboutListStr7': '© Quvo. Kaikki oikeudet pidätetään.',
  'about:aboutListStr9': 'Versio: {{version}}',
  'about:aboutListStr10': 'Sinulla on jo uusin versio.',
  'about:aboutListStr11': 'Sovelluspäivitys',
};

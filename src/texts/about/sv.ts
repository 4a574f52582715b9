/*
 * Swedish wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The legal titles use "för {{app}}" instead of a genitive, so no "s" has to be added to the
 * inserted name.
 */
export const sv: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Uppdatera',
  'about:aboutListStr1': 'Betygsätt {{app}}',
  'about:aboutListStr2': 'Nyheter',
  'about:aboutListStr3': 'Lämna förslag',
  'about:aboutListStr4': 'Licenser för öppen källkod',
  'about:aboutListStr5': 'Registreringsavtal för {{app}}',
  'about:aboutListStr6': 'Integritetspolicy för {{app}}',
  'about:aboutListStr7': '© Quvo. Med ensamrätt.',
  'about:aboutListStr9': 'Version: {{version}}',
  'about:aboutListStr10': 'Du har redan den senaste versionen.',
  'about:aboutListStr11': 'Appuppdatering',
};

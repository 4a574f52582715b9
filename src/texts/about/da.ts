/*
 * Holds the Danish wording of the about texts, under the same keys as English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The type ties this table to the English one, so a key renamed there has to be renamed here as
 * well.
 */
export const da: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Opdatér',
  'about:aboutListStr1': 'Bedøm {{app}}',
  'about:aboutListStr2': 'Nyheder',
  'about:aboutListStr3': 'Kom med forslag',
  'about:aboutListStr4': 'Open source-licenser',
  'about:aboutListStr5': 'Registreringsaftale for {{app}}',
  'about:aboutListStr6': 'Privatlivspolitik for {{app}}',
  'about:aboutListStr7': '© Quvo. Alle rettigheder forbeholdes.',
  'about:aboutListStr9': 'Version: {{version}}',
  'about:aboutListStr10': 'Du har allerede den nyeste version.',
  'about:aboutListStr11': 'Appopdatering',
};

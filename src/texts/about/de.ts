/*
 * Holds the German wording of the about texts, under the same keys as English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * A placeholder may stand wherever the grammar wants it: {{app}} opens the rating text here,
 * though it ends the English one. Only its spelling is fixed.
 */
export const de: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aktualisieren',
  'about:aboutListStr1': '{{app}} bewerten',
  'about:aboutListStr2': 'Neuigkeiten',
  'about:aboutListStr3': 'Vorschläge machen',
  'about:aboutListStr4': 'Open-Source-Lizenzen',
  'about:aboutListStr5': 'Nutzungsvereinbarung für {{app}}',
  'about:aboutListStr6': 'Datenschutzerklärung für {{app}}',
  'about:aboutListStr7': '© Quvo. Alle Rechte vorbehalten.',
  'about:aboutListStr9': 'Version: {{version}}',
  'about:aboutListStr10': 'Sie haben bereits die neueste Version.',
  'about:aboutListStr11': 'App-Update',
};

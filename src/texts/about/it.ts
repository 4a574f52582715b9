/*
 * Italian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Apostrophes are the curly ’ as in "l’ultima", which does not end the single-quoted string; a
 * straight one would have to be escaped.
 */
export const it: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aggiorna',
  'about:aboutListStr1': 'Valuta {{app}}',
  'about:aboutListStr2': 'Novità',
  'about:aboutListStr3': 'Invia suggerimenti',
  'about:aboutListStr4': 'Licenze open source',
  'about:aboutListStr5': 'Contratto di registrazione di {{app}}',
  'about:aboutListStr6': 'Informativa sulla privacy di {{app}}',
  'about:aboutListStr7': '© Quvo. Tutti i diritti riservati.',
  'about:aboutListStr9': 'Versione: {{version}}',
  'about:aboutListStr10': 'Hai già l’ultima versione.',
  'about:aboutListStr11': 'Aggiornamento dell’app',
};

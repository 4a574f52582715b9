/*
 * Serbian wording for the about list, written in Latin script throughout.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The legal titles link the name with "za {{app}}" rather than a genitive, which would call for a
 * case ending on the inserted name.
 */
export const sr: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Ažuriraj',
  'about:aboutListStr1': 'Oceni {{app}}',
  'about:aboutListStr2': 'Šta je novo',
  'about:aboutListStr3': 'Pošalji predlog',
  'about:aboutListStr4': 'Licence otvorenog koda',
  'about:aboutListStr5': 'Ugovor o registraciji za {{app}}',
  'about:aboutListStr6': 'Politika privatnosti za {{app}}',
  'about:aboutListStr7': '© Quvo. Sva prava zadržana.',
  'about:aboutListStr9': 'Verzija: {{version}}',
  'about:aboutListStr10': 'Već imate najnoviju verziju.',
  'about:aboutListStr11': 'Ažuriranje aplikacije',
};

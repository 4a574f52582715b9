/*
 * Slovak wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Actions are infinitives ("Ohodnotiť", "Poslať"), which suit a list entry, and {{app}} stands
 * undeclined after its noun or verb.
 */
export const sk: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aktualizovať',
  'about:aboutListStr1': 'Ohodnotiť {{app}}',
  'about:aboutListStr2': 'Čo je nové',
  'about:aboutListStr3': 'Poslať nám návrh',
  'about:aboutListStr4': 'Licencie open source',
  'about:aboutListStr5': 'Registračná zmluva {{app}}',
  'about:aboutListStr6': 'Zásady ochrany súkromia {{app}}',
  'about:aboutListStr7': '© Quvo. Všetky práva vyhradené.',
  'about:aboutListStr9': 'Verzia: {{version}}',
  'about:aboutListStr10': 'Už máte najnovšiu verziu.',
  'about:aboutListStr11': 'Aktualizácia aplikácie',
};

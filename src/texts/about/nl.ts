/*
 * Dutch wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The rating entry puts {{app}} before the verb, as Dutch infinitive phrases do, while the legal
 * titles put it after "van"; readers are addressed as "U".
 */
export const nl: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Bijwerken',
  'about:aboutListStr1': '{{app}} beoordelen',
  'about:aboutListStr2': 'Wat is er nieuw',
  'about:aboutListStr3': 'Suggesties doen',
  'about:aboutListStr4': 'Opensourcelicenties',
  'about:aboutListStr5': 'Registratieovereenkomst van {{app}}',
  'about:aboutListStr6': 'Privacybeleid van {{app}}',
  'about:aboutListStr7': '© Quvo. Alle rechten voorbehouden.',
  'about:aboutListStr9': 'Versie: {{version}}',
  'about:aboutListStr10': 'U hebt al de nieuwste versie.',
  'about:aboutListStr11': 'App-update',
};

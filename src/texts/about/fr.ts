/*
 * French wording for the about list, from the update entry to the legal titles and version line.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Mettre à jour',
  'about:aboutListStr1': 'Noter {{app}}',
  'about:aboutListStr2': 'Nouveautés',
  'about:aboutListStr3': 'Donner un avis',
  'about:aboutListStr4': 'Licences open source',
  'about:aboutListStr5': 'Contrat d’inscription à {{app}}',
  'about:aboutListStr6': 'Politique de confidentialité de {{app}}',
  'about:aboutListStr7': '© Quvo. Tous droits réservés.',
  'about:aboutListStr9': 'Version\u00a0: {{version}}',
  'about:aboutListStr10': 'Vous avez déjà la dernière version.',
  'about:aboutListStr11': 'Mise à jour de l’app',
};

/*
 * French wording for the device group panel, covering the guide and the control labels.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Certains appareils du groupe ne réagissent pas.',
  'groupControl:noActionTipDescription':
    'Les appareils d’un groupe n’ont pas tous les mêmes fonctions. Seuls ceux qui en sont capables exécutent votre commande\u00a0; consultez chaque appareil pour savoir ce qu’il peut faire.',
  'groupControl:offlineTipTitle': 'Puis-je commander les autres appareils si certains sont hors ligne\u00a0?',
  'groupControl:offlineTipDescription':
    'Oui. Les appareils en ligne ne sont pas concernés et peuvent toujours être commandés.',
  'groupControl:ok': 'Compris',
  'groupControl:help': 'Fonctionnement d’un groupe',

  // Controls
  'groupControl:brightness': 'Luminosité',
  'groupControl:warmth': 'Température',
  'groupControl:power': 'Marche/Arrêt',
  'groupControl:color': 'Couleur',
  'groupControl:paler': 'Plus pâle',
  'groupControl:stronger': 'Plus vive',
};

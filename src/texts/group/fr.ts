import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Certains appareils du groupe ne réagissent pas.',
  'groupControl:noActionTipDescription':
    'Les appareils d’un groupe n’ont pas tous les mêmes fonctions. Seuls ceux qui en sont capables exécutent votre commande\u00a0; vérifiez sur place ce que fait chacun.',
  'groupControl:offlineTipTitle': 'Puis-je commander les autres appareils si certains sont hors ligne\u00a0?',
  'groupControl:offlineTipDescription':
    'Oui. Les appareils en ligne ne sont pas concernés et obéissent comme d’habitude.',
  'groupControl:ok': 'Compris',
  'groupControl:help': 'Fonctionnement d’un groupe',

  // Controls
  'groupControl:brightness': 'Luminosité',
  'groupControl:warmth': 'Température',
  'groupControl:power': 'Alimentation',
  'groupControl:color': 'Couleur',
  'groupControl:paler': 'Plus pâle',
  'groupControl:stronger': 'Plus vive',
};

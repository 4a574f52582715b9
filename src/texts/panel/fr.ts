/*
 * Gives the French wording of the panel's own texts as a constant object without any logic. Its
 * type comes from the English table, which is imported for its type alone and leaves nothing
 * behind at run time. Keys and the names in double braces are shared with English, and just the
 * words around them differ. The texts address the user with the polite vous, which a new entry
 * should follow.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Paramètres',
  'panel:offline': 'HORS LIGNE',
  'panel:offlineSince': 'Hors ligne depuis {{time}}',
  'panel:newVersion': 'NOUVEAU',
  'panel:copy': 'Copier',
  'panel:updateFailedTip': 'Vérifiez que l’appareil est allumé et proche de votre Wi-Fi.',
  'panel:resetBegun':
    'L’appareil est en cours de réinitialisation. Il sera hors ligne pendant quelques minutes.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Batterie',
  'panel:charging': 'En charge',
  'panel:hasPassword': 'Avec mot de passe',
  'panel:wifiName': 'Nom du réseau',
  'panel:passwordNotKept':
    'L’appareil a reçu le réseau. Le mot de passe n’a pas pu être conservé sur ce téléphone.',
  'panel:noRights': 'Aucune autorisation',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'Carte SD',
  'panel:unread': 'Non lu',
  'panel:waiting': 'En attente',
  'component:brightness': 'Niveau sonore',

  // Time zone and date format
  'time:more': 'Autres paramètres',
  'time:timeZone': 'Fuseau horaire',
  'time:dateFormat': 'Format de date',
  'time:dateFormatTip':
    'Le format de date ne change que les heures affichées dans la vue en direct et les enregistrements.',

  // Robot vacuums
  'robot:forward': 'Avancer',
  'robot:left': 'Tourner à gauche',
  'robot:right': 'Tourner à droite',

  // The voice of a device
  'voice:language': 'Langue',
  'voice:late': 'L’appareil n’a pas encore chargé cette langue. Réessayez plus tard.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Pièces d’usure',
  'consumables:edgeBrush': 'Brosse latérale',
  'consumables:rollerBrush': 'Brosse rotative',
  'consumables:filterElement': 'Filtre',
  'consumables:edgeBrushTip':
    'La brosse latérale ramène la saleté des coins vers la brosse rotative. Elle s’use et nettoie alors moins bien. Remplacez-la après 180 heures d’utilisation ou avant.',
  'consumables:rollerBrushTip':
    'La brosse rotative ramasse la saleté du sol. Elle s’use et nettoie alors moins bien. Remplacez-la après 300 heures d’utilisation ou avant.',
  'consumables:filterElementTip':
    'Le filtre retient la poussière. Il s’encrasse et le robot nettoie alors moins bien. Remplacez-le après 180 heures d’utilisation ou avant.',
  'consumables:remaining': 'Reste {{percent}}\u00a0%',
  'consumables:hoursLeft': 'Reste environ {{hours}}\u00a0h',
  'consumables:replaced': 'J’ai remplacé la pièce',
  'consumables:resetTip': 'Recommencer le décompte pour cette pièce\u00a0?',
  'consumables:reset': 'Réinitialiser',
};

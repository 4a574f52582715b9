/*
 * Slovak wording for the device group panel, with the guide texts ahead of the control labels and
 * the same keys as in English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are feminine, since they agree with "farba", the colour label.
 * The offline answer starts with "yes", so its title has to remain a yes-or-no question.
 */
export const sk: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Nie všetky zariadenia v skupine reagujú.',
  'groupControl:noActionTipDescription':
    'Zariadenia v skupine môžu vedieť rôzne veci. Na príkazy reagujú iba tie, ktoré ich zvládnu. Ako fungujú, zistíte priamo na zariadeniach.',
  'groupControl:offlineTipTitle': 'Môžem ovládať zvyšné zariadenia, keď sú niektoré offline?',
  'groupControl:offlineTipDescription': 'Áno. Zariadenia, ktoré sú online, fungujú ďalej a dajú sa ovládať.',
  'groupControl:ok': 'Rozumiem',
  'groupControl:help': 'Ako funguje skupina',

  // Controls
  'groupControl:brightness': 'Jas',
  'groupControl:warmth': 'Teplota svetla',
  'groupControl:power': 'Napájanie',
  'groupControl:color': 'Farba',
  'groupControl:paler': 'Bledšia',
  'groupControl:stronger': 'Sýtejšia',
};

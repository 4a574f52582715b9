/*
 * Dutch wording for the device group panel. Its keys repeat those of the English object, and only
 * the values differ from language to language.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The guide uses the formal "u", so added sentences should not switch to the informal form. The
 * offline answer begins with "yes" and makes sense only under its question, so the two texts
 * belong together when either is changed.
 */
export const nl: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Niet alle apparaten in de groep reageren.',
  'groupControl:noActionTipDescription':
    'Apparaten in een groep kunnen niet allemaal hetzelfde. Op een opdracht reageren alleen de apparaten die hem kunnen uitvoeren. Wat een apparaat kan, ziet u bij het apparaat zelf.',
  'groupControl:offlineTipTitle': 'Kan ik de andere apparaten bedienen als er apparaten offline zijn?',
  'groupControl:offlineTipDescription': 'Ja. De apparaten die online zijn, kunt u gewoon bedienen.',
  'groupControl:ok': 'Begrepen',
  'groupControl:help': 'Zo werkt een groep',

  // Controls
  'groupControl:brightness': 'Helderheid',
  'groupControl:warmth': 'Kleurtemperatuur',
  'groupControl:power': 'Aan/uit',
  'groupControl:color': 'Kleur',
  'groupControl:paler': 'Bleker',
  'groupControl:stronger': 'Krachtiger',
};

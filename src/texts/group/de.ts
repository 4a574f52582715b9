/*
 * German wording for the device group panel. The import of the English object is type-only, so
 * this module can be loaded without pulling in the English texts.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The guide addresses the reader with the formal "Sie", which new sentences should keep. Power is
 * worded as "on/off" and warmth as "colour temperature", so neither label is a word-for-word copy
 * of the English.
 */
export const de: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Nicht alle Geräte der Gruppe reagieren.',
  'groupControl:noActionTipDescription':
    'Die Geräte einer Gruppe können Unterschiedliches. Auf einen Befehl reagieren nur die, die ihn beherrschen. Was ein Gerät kann, sehen Sie bei dem Gerät selbst.',
  'groupControl:offlineTipTitle': 'Kann ich die übrigen Geräte steuern, wenn einige offline sind?',
  'groupControl:offlineTipDescription': 'Ja. Die Geräte, die online sind, lassen sich weiterhin steuern.',
  'groupControl:ok': 'Verstanden',
  'groupControl:help': 'So funktioniert eine Gruppe',

  // Controls
  'groupControl:brightness': 'Helligkeit',
  'groupControl:warmth': 'Farbtemperatur',
  'groupControl:power': 'Ein/Aus',
  'groupControl:color': 'Farbe',
  'groupControl:paler': 'Blasser',
  'groupControl:stronger': 'Kräftiger',
};

/*
 * Swedish wording for the device group panel, keyed like the English object and typed from it
 * without loading it.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The first title says that some devices do not respond, which is the English statement seen from
 * the other side. Power is given as "on/off", and the offline answer opens with "yes" to match its
 * question.
 */
export const sv: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Några enheter i gruppen reagerar inte.',
  'groupControl:noActionTipDescription':
    'Enheterna i en grupp kan göra olika saker. Bara de som klarar ett kommando reagerar på det. Titta på varje enhet för att se vad den klarar.',
  'groupControl:offlineTipTitle': 'Kan jag styra de andra enheterna om några är offline?',
  'groupControl:offlineTipDescription':
    'Ja. Enheterna som är online påverkas inte och kan styras som vanligt.',
  'groupControl:ok': 'Jag förstår',
  'groupControl:help': 'Så fungerar en grupp',

  // Controls
  'groupControl:brightness': 'Ljusstyrka',
  'groupControl:warmth': 'Färgtemperatur',
  'groupControl:power': 'På/av',
  'groupControl:color': 'Färg',
  'groupControl:paler': 'Blekare',
  'groupControl:stronger': 'Starkare',
};

/*
 * Romanian wording for the device group panel, with values that are plain strings and need nothing
 * filled in before they are shown.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The offline answer does not open with "yes" but states directly that connected devices can still
 * be controlled, so it also reads well without its title. The labels for paler and stronger are
 * feminine, in agreement with "culoare".
 */
export const ro: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Nu toate dispozitivele din grup reacționează.',
  'groupControl:noActionTipDescription':
    'Capacitățile dispozitivelor din grup pot fi diferite. Doar dispozitivele compatibile răspund la comenzi. Verificați dispozitivele ca să vedeți cum funcționează.',
  'groupControl:offlineTipTitle':
    'Pot controla restul dispozitivelor dacă unele dintre ele sunt deconectate?',
  'groupControl:offlineTipDescription':
    'Dispozitivele conectate nu sunt afectate și pot fi controlate în continuare.',
  'groupControl:ok': 'Am înțeles',
  'groupControl:help': 'Cum funcționează un grup',

  // Controls
  'groupControl:brightness': 'Luminozitate',
  'groupControl:warmth': 'Temperatură de culoare',
  'groupControl:power': 'Pornire/oprire',
  'groupControl:color': 'Culoare',
  'groupControl:paler': 'Mai palidă',
  'groupControl:stronger': 'Mai intensă',
};

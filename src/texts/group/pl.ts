/*
 * Polish wording for the device group panel, holding the guide about devices that do not respond
 * or are offline, and the labels of the controls.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are masculine because they agree with "kolor", the colour
 * label above them. Replacing that noun with one of another gender would mean changing both
 * endings as well.
 */
export const pl: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Nie wszystkie urządzenia w grupie reagują.',
  'groupControl:noActionTipDescription':
    'Urządzenia w grupie mogą mieć różne możliwości. Na polecenia reagują tylko te, które je obsługują. Sprawdź na urządzeniach, jak działają.',
  'groupControl:offlineTipTitle': 'Czy mogę sterować pozostałymi urządzeniami, gdy niektóre są offline?',
  'groupControl:offlineTipDescription':
    'Tak. Urządzenia, które są online, działają bez zmian i można nimi sterować.',
  'groupControl:ok': 'Rozumiem',
  'groupControl:help': 'Jak działa grupa',

  // Controls
  'groupControl:brightness': 'Jasność',
  'groupControl:warmth': 'Temperatura barwowa',
  'groupControl:power': 'Zasilanie',
  'groupControl:color': 'Kolor',
  'groupControl:paler': 'Bledszy',
  'groupControl:stronger': 'Mocniejszy',
};

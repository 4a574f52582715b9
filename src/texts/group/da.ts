/*
 * Danish wording for the device group panel, with the guide texts first and the control labels
 * after them; the order has no effect on a lookup by key.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The power label reads "on/off", naming the two states where the English has one noun. The
 * offline answer starts with "yes", so title and description have to be reworded together.
 */
export const da: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Ikke alle enheder i gruppen reagerer.',
  'groupControl:noActionTipDescription':
    'Enhederne i en gruppe kan noget forskelligt. Kun de enheder, der kan udføre en kommando, reagerer på den. Hvad en enhed kan, ser du på selve enheden.',
  'groupControl:offlineTipTitle': 'Kan jeg styre de andre enheder, hvis nogle er offline?',
  'groupControl:offlineTipDescription':
    'Ja. De enheder, der er online, påvirkes ikke og kan styres som normalt.',
  'groupControl:ok': 'Forstået',
  'groupControl:help': 'Sådan virker en gruppe',

  // Controls
  'groupControl:brightness': 'Lysstyrke',
  'groupControl:warmth': 'Farvetemperatur',
  'groupControl:power': 'Til/fra',
  'groupControl:color': 'Farve',
  'groupControl:paler': 'Blegere',
  'groupControl:stronger': 'Kraftigere',
};

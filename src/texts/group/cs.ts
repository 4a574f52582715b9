/*
 * Czech wording for the guide and the controls of the device group panel, stored as plain strings
 * without slots to fill in.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The keys are the same as in the English object and must not be translated, since only the values
 * are wording. The label for warmth reads "light temperature", and the last one means "more
 * saturated".
 */
export const cs: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Ne všechna zařízení ve skupině reagují.',
  'groupControl:noActionTipDescription':
    'Zařízení ve skupině mohou umět různé věci. Na příkazy reagují jen ta, která je zvládnou. Jak fungují, zjistíte přímo na zařízeních.',
  'groupControl:offlineTipTitle': 'Mohu ovládat zbývající zařízení, když jsou některá offline?',
  'groupControl:offlineTipDescription': 'Ano. Zařízení, která jsou online, fungují dál a lze je ovládat.',
  'groupControl:ok': 'Rozumím',
  'groupControl:help': 'Jak funguje skupina',

  // Controls
  'groupControl:brightness': 'Jas',
  'groupControl:warmth': 'Teplota světla',
  'groupControl:power': 'Napájení',
  'groupControl:color': 'Barva',
  'groupControl:paler': 'Bledší',
  'groupControl:stronger': 'Sytější',
};

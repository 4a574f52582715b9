/*
 * Hungarian wording for the device group panel, keyed like the English object, which is used here
 * for its type alone.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The power label is the word for a switch, so it names the control itself and not the
 * electricity. The sentence about what a device can do addresses the reader formally, and added
 * guide texts should match that.
 */
export const hu: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Nem minden csoportosított eszköz reagál.',
  'groupControl:noActionTipDescription':
    'A csoport eszközeinek képességei eltérhetnek. A parancsokra csak azok reagálnak, amelyek támogatják őket. Hogy melyik mire képes, azt magánál az eszköznél nézheti meg.',
  'groupControl:offlineTipTitle': 'Vezérelhetem a többi eszközt, ha néhány offline?',
  'groupControl:offlineTipDescription': 'Igen. Az online eszközök a szokásos módon vezérelhetők.',
  'groupControl:ok': 'Értem',
  'groupControl:help': 'Hogyan működik a csoport',

  // Controls
  'groupControl:brightness': 'Fényerő',
  'groupControl:warmth': 'Színhőmérséklet',
  'groupControl:power': 'Kapcsoló',
  'groupControl:color': 'Szín',
  'groupControl:paler': 'Halványabb',
  'groupControl:stronger': 'Élénkebb',
};

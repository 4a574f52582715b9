import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Kaikki ryhmän laitteet eivät toimi.',
  'groupControl:noActionTipDescription':
    'Ryhmän laitteiden ominaisuudet voivat erota toisistaan. Vain laitteet, jotka osaavat, noudattavat komentojasi. Katso laitteista, miten ne toimivat.',
  'groupControl:offlineTipTitle': 'Voinko ohjata muita laitteita, jos jokin laite on offline-tilassa?',
  'groupControl:offlineTipDescription':
    'Online-tilassa oleviin laitteisiin se ei vaikuta, voit ohjata niitä.',
  'groupControl:ok': 'Ymmärrän',
  'groupControl:help': 'Näin ryhmä toimii',

  // Controls
  'groupControl:brightness': 'Kirkkaus',
  'groupControl:warmth': 'Värilämpötila',
  'groupControl:power': 'Virta',
  'groupControl:color': 'Väri',
  'groupControl:paler': 'Vaaleampi',
  'groupControl:stronger': 'Voimakkaampi',
};

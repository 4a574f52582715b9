/*
 * Finnish wording for the device group panel. All values are complete strings with no slots, so
 * they can be shown just as they are stored.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The first title says that some of the devices do not respond, turning round the English "not all
 * act" with the same meaning. The offline answer opens with "yes" and needs its title kept as a
 * question.
 */
export const fi: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Osa ryhmän laitteista ei reagoi.',
  'groupControl:noActionTipDescription':
    'Ryhmän laitteiden ominaisuudet voivat erota toisistaan. Vain komentoasi tukevat laitteet noudattavat sitä. Katso laitteista, miten ne toimivat.',
  'groupControl:offlineTipTitle': 'Voinko ohjata muita laitteita, jos jokin laite on offline-tilassa?',
  'groupControl:offlineTipDescription':
    'Kyllä. Online-tilassa olevat laitteet toimivat tavalliseen tapaan, ja niitä voi ohjata.',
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

/*
 * Italian wording for the device group panel, with the guide texts and the control labels kept in
 * one flat object.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The reader is addressed informally, as in "il tuo comando", and new sentences should keep that
 * tone. The power label is a pair of verbs, "switch on/switch off", and is longer than the
 * English, which matters where space for a label is tight.
 */
export const it: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Alcuni dispositivi del gruppo non reagiscono.',
  'groupControl:noActionTipDescription':
    'I dispositivi di un gruppo non hanno tutti le stesse funzioni. Solo quelli che ne sono capaci eseguono il tuo comando; controlla su ciascuno che cosa fa.',
  'groupControl:offlineTipTitle': 'Posso controllare gli altri dispositivi se alcuni sono offline?',
  'groupControl:offlineTipDescription':
    'Sì. I dispositivi online non ne risentono e puoi controllarli come sempre.',
  'groupControl:ok': 'Ho capito',
  'groupControl:help': 'Come funziona un gruppo',

  // Controls
  'groupControl:brightness': 'Luminosità',
  'groupControl:warmth': 'Temperatura',
  'groupControl:power': 'Accendi/spegni',
  'groupControl:color': 'Colore',
  'groupControl:paler': 'Più tenue',
  'groupControl:stronger': 'Più intenso',
};

/*
 * Portuguese wording for the device group panel, in one flat object whose keys contain a colon and
 * therefore have to be quoted.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are feminine to agree with "cor", the word used for colour.
 * Power is worded as a pair of verbs, "switch on/switch off", so it describes the action and not a
 * state.
 */
export const pt: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Alguns dispositivos do grupo não reagem.',
  'groupControl:noActionTipDescription':
    'Os dispositivos de um grupo não têm todos as mesmas funções. Só os que são capazes cumprem o comando; verifique em cada um o que ele faz.',
  'groupControl:offlineTipTitle': 'Posso controlar os outros dispositivos se houver alguns offline?',
  'groupControl:offlineTipDescription':
    'Sim. Os dispositivos online não são afetados e podem ser controlados como sempre.',
  'groupControl:ok': 'Entendi',
  'groupControl:help': 'Como funciona um grupo',

  // Controls
  'groupControl:brightness': 'Brilho',
  'groupControl:warmth': 'Temperatura',
  'groupControl:power': 'Ligar/desligar',
  'groupControl:color': 'Cor',
  'groupControl:paler': 'Mais clara',
  'groupControl:stronger': 'Mais viva',
};

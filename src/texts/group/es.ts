/*
 * Spanish wording for the device group panel, made of guide texts and short control labels under
 * the same keys as the English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The reader is addressed informally, as in "tu orden" and "puedes", so new sentences should do
 * the same. The labels for paler and stronger are masculine to agree with "color", and a different
 * noun there could require other endings.
 */
export const es: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Algunos dispositivos del grupo no responden.',
  'groupControl:noActionTipDescription':
    'No todos los dispositivos de un grupo tienen las mismas funciones. Solo los que pueden cumplen tu orden; comprueba en cada uno cómo funciona.',
  'groupControl:offlineTipTitle': '¿Puedo controlar los demás dispositivos si hay algunos sin conexión?',
  'groupControl:offlineTipDescription':
    'Sí. Los dispositivos conectados no se ven afectados y puedes controlarlos como siempre.',
  'groupControl:ok': 'Entendido',
  'groupControl:help': 'Cómo funciona un grupo',

  // Controls
  'groupControl:brightness': 'Brillo',
  'groupControl:warmth': 'Temperatura',
  'groupControl:power': 'Encender/apagar',
  'groupControl:color': 'Color',
  'groupControl:paler': 'Más pálido',
  'groupControl:stronger': 'Más vivo',
};

/*
 * Bulgarian wording for the device group panel, both its guide and its control labels. The English
 * object serves only as a type here and is not loaded with it.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The warmth label says "colour temperature", so it names the quantity and not a warmer setting.
 * The offline answer begins with "yes" and depends on the question in the title above it.
 */
export const bg: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Не всички устройства в групата реагират.',
  'groupControl:noActionTipDescription':
    'Възможностите на устройствата в групата може да се различават. На командите реагират само тези, които ги поддържат. Какво може всяко устройство, вижте в самото него.',
  'groupControl:offlineTipTitle': 'Мога ли да управлявам останалите устройства, ако някои са офлайн?',
  'groupControl:offlineTipDescription': 'Да. Устройствата, които са онлайн, работят както обикновено.',
  'groupControl:ok': 'Разбрах',
  'groupControl:help': 'Как работи групата',

  // Controls
  'groupControl:brightness': 'Яркост',
  'groupControl:warmth': 'Цветна температура',
  'groupControl:power': 'Захранване',
  'groupControl:color': 'Цвят',
  'groupControl:paler': 'По-блед',
  'groupControl:stronger': 'По-наситен',
};

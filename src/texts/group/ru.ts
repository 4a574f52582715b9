/*
 * Russian wording for the device group panel. The English object is referred to by type only and
 * adds no import at run time.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are comparatives that do not change with gender, so they would
 * still fit if the colour label were reworded. The offline answer opens with "yes" and relies on
 * the question before it.
 */
export const ru: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Реагируют не все устройства группы.',
  'groupControl:noActionTipDescription':
    'Возможности устройств в группе могут различаться. На команды реагируют только те, которые их поддерживают. Что умеет каждое устройство, смотрите в нем самом.',
  'groupControl:offlineTipTitle': 'Можно ли управлять остальными устройствами, если некоторые не в сети?',
  'groupControl:offlineTipDescription': 'Да. Устройства, которые в сети, работают как обычно.',
  'groupControl:ok': 'Понятно',
  'groupControl:help': 'Как работает группа',

  // Controls
  'groupControl:brightness': 'Яркость',
  'groupControl:warmth': 'Цветовая температура',
  'groupControl:power': 'Питание',
  'groupControl:color': 'Цвет',
  'groupControl:paler': 'Бледнее',
  'groupControl:stronger': 'Насыщеннее',
};

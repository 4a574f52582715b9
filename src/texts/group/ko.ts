/*
 * Korean wording for the device group panel, under the same keys as the English object.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are adverbial, telling which way the colour is changed. The
 * guide keeps one formal sentence style throughout, which added texts should follow.
 */
export const ko: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': '그룹의 모든 기기가 동작하지는 않습니다.',
  'groupControl:noActionTipDescription':
    '그룹 안의 기기마다 기능이 다를 수 있습니다. 해당 기능이 있는 기기만 명령에 응답하며, 동작 결과는 기기에서 확인해야 합니다.',
  'groupControl:offlineTipTitle': '오프라인 기기가 있어도 나머지 기기를 제어할 수 있습니까?',
  'groupControl:offlineTipDescription': '온라인 기기는 영향을 받지 않으며 그대로 제어할 수 있습니다.',
  'groupControl:ok': '확인',
  'groupControl:help': '그룹 작동 방식',

  // Controls
  'groupControl:brightness': '밝기',
  'groupControl:warmth': '색온도',
  'groupControl:power': '전원',
  'groupControl:color': '색상',
  'groupControl:paler': '연하게',
  'groupControl:stronger': '진하게',
};

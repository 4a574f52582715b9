/*
 * Supplies the Traditional Chinese wording of the group control panel, under the same keys as the
 * Simplified table, so a caller can look up one key in either.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The wording is its own, not a character conversion of zh_CN: power is 電源 here and 开关 there, so
 * an edit in one table can't be carried over mechanically.
 */
export const zh_TW: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': '並非燈組中的所有裝置都會動作。',
  'groupControl:noActionTipDescription':
    '燈組中各裝置的功能可能不同，只有支援該功能的裝置才會回應您的指令。執行結果請直接查看裝置。',
  'groupControl:offlineTipTitle': '部分裝置離線時，還能控制其他裝置嗎？',
  'groupControl:offlineTipDescription': '線上的裝置不受影響，仍可控制。',
  'groupControl:ok': '知道了',
  'groupControl:help': '燈組如何運作',

  // Controls
  'groupControl:brightness': '亮度',
  'groupControl:warmth': '色溫',
  'groupControl:power': '電源',
  'groupControl:color': '顏色',
  'groupControl:paler': '變淡',
  'groupControl:stronger': '變濃',
};

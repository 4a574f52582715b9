/*
 * Supplies the Simplified Chinese wording of the group control panel as a flat table of key to
 * string, with its help texts first and its control labels after them.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keys are shared identifiers and stay untranslated; only the values change. The type comes from
 * the English table, so a key is added or renamed there as well.
 */
export const zh_CN: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': '为什么有些设备没有反应？',
  'groupControl:noActionTipDescription':
    '同一灯组内的设备功能可能不同，只有支持该功能的设备才会执行您的指令，执行结果请在设备上查看。',
  'groupControl:offlineTipTitle': '部分设备离线时，还能控制其他设备吗？',
  'groupControl:offlineTipDescription': '离线设备无法控制，在线设备不受影响，仍可正常控制。',
  'groupControl:ok': '知道了',
  'groupControl:help': '灯组如何工作',

  // Controls
  'groupControl:brightness': '亮度',
  'groupControl:warmth': '色温',
  'groupControl:power': '开关',
  'groupControl:color': '颜色',
  'groupControl:paler': '变淡',
  'groupControl:stronger': '变浓',
};

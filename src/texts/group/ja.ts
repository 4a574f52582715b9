/*
 * Japanese wording for the device group panel, split into guide texts and control labels.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The last two labels are adverbial forms, "paler" and "deeper" as a direction of change, so they
 * suit a control that shifts the colour and not a description of it.
 */
export const ja: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'グループのすべてのデバイスが動作するわけではありません。',
  'groupControl:noActionTipDescription':
    'デバイスの機能はグループ内で異なることがあります。操作に反応するのは対応するデバイスだけです。動作はデバイスで確認してください。',
  'groupControl:offlineTipTitle': 'オフラインのデバイスがあっても、残りのデバイスを操作できますか？',
  'groupControl:offlineTipDescription': 'オンラインのデバイスは影響を受けず、そのまま操作できます。',
  'groupControl:ok': 'わかりました',
  'groupControl:help': 'グループのしくみ',

  // Controls
  'groupControl:brightness': '明るさ',
  'groupControl:warmth': '色温度',
  'groupControl:power': '電源',
  'groupControl:color': '色',
  'groupControl:paler': '淡く',
  'groupControl:stronger': '濃く',
};

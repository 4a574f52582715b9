/*
 * Arabic wording for the panel that controls a group of devices: a short guide and the control
 * labels.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The strings are stored in reading order, and the right-to-left layout is left to whatever
 * displays them. The offline answer opens with "yes", so it must stay a reply to the question in
 * its title.
 */
export const ar: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'بعض أجهزة المجموعة لا تستجيب.',
  'groupControl:noActionTipDescription':
    'قد تختلف قدرات الأجهزة داخل المجموعة. لا يستجيب لأوامرك إلا الأجهزة التي تدعمها، لذا تحقق من كل جهاز لمعرفة ما يمكنه فعله.',
  'groupControl:offlineTipTitle': 'هل يمكنني التحكم في بقية الأجهزة إذا كان بعضها غير متصل؟',
  'groupControl:offlineTipDescription': 'نعم، لا تتأثر الأجهزة المتصلة ويمكنك التحكم فيها كالمعتاد.',
  'groupControl:ok': 'فهمت',
  'groupControl:help': 'كيف تعمل المجموعة',

  // Controls
  'groupControl:brightness': 'السطوع',
  'groupControl:warmth': 'دفء الضوء',
  'groupControl:power': 'التشغيل',
  'groupControl:color': 'اللون',
  'groupControl:paler': 'أفتح',
  'groupControl:stronger': 'أقوى',
};

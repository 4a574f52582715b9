import type { Translation } from '../translation';
import type { en } from './en';

export const he: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'עדכון',
  'about:aboutListStr1': 'דירוג {{app}}',
  'about:aboutListStr2': 'מה חדש',
  'about:aboutListStr3': 'שליחת הצעות לשיפור',
  'about:aboutListStr4': 'רישיונות קוד פתוח',
  'about:aboutListStr5': 'הסכם ההרשמה של {{app}}',
  'about:aboutListStr6': 'מדיניות הפרטיות של {{app}}',
  'about:aboutListStr7': '\u200f© Quvo. כל הזכויות שמורות.',
  'about:aboutListStr9': 'גרסה: {{version}}',
  'about:aboutListStr10': 'זו כבר הגרסה העדכנית ביותר.',
  'about:aboutListStr11': 'עדכון האפליקציה',
};

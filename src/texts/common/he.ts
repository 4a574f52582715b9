/*
 * Hebrew wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const he: Translation<typeof en> = {
  common_back: 'חזרה',
  common_close: 'סגירה',
  common_clear: 'ניקוי',
  common_search: 'חיפוש',
  common_try_again: 'ניסיון נוסף',
  common_please_wait: 'נא להמתין',
  common_named_value: '{{name}}:\u00a0\u200e{{value}}',
  common_joined: '\u200f{{one}}, {{other}}',
  common_with: '\u200f{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} מתוך {{count}}',
  common_show_password: 'הצגת הסיסמה',
  common_hide_password: 'הסתרת הסיסמה',

  // Lists and pages without content
  common_loading_more: 'בטעינה…',
  common_no_more: 'אין עוד',
  common_no_data: 'אין נתונים',
  common_tap_to_retry: 'יש להקיש לניסיון נוסף',
  common_tap_to_reload: 'יש להקיש לטעינה מחדש',
  common_refused: 'זה לא הצליח. יש לנסות שוב.',
  common_changed: 'משהו השתנה בינתיים. יש לבדוק שוב.',

  // Pages that fail
  common_error_title: 'משהו השתבש',
  common_error_content: 'אנו מצטערים על כך. יש לחזור אחורה ולנסות שוב.',
  common_start_failed: 'לא ניתן לפתוח את הדף.',

  // Buttons and titles of all screens
  common_next: 'הבא',
  common_complete: 'סיום',
  'component:notice': 'הודעה',
  'component:save': 'שמירה',
  'component:delete': 'מחיקה',
  'common:exit': 'יציאה',
  'common:unsaved': 'ההגדרות שלכם לא נשמרו. לצאת?',
};

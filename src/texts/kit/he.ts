import { he as common } from '../common/he';
import type { Translation } from '../translation';
import type { en } from './en';

export const he: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'ביטול',
  'component:confirm': 'אישור',
  'component:refresh': 'רענון',
  common_no_devices: 'אין מכשיר',
  'common:selectAll': 'בחירת הכול',
  'component:loading': 'בטעינה',
  'component:none': 'אין',
  'component:networkError': 'שגיאת רשת.',
  'component:network_error': 'שגיאת רשת. יש לנסות שוב מאוחר יותר.',
  'common:saveSuccess': 'נשמר בהצלחה.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'המכשיר הזה כבר נמצא בבית שהצטרפתם אליו.',
  'component:message_personal_join_home_already_joined_toast': 'החבר הזה כבר נמצא בבית שלכם.',
  'share:userNotExist': 'המשתמש לא נמצא',

  // Names
  name_signs: 'שם לא יכול לכלול אף אחד מהסימנים האלה: {{signs}}',
  name_letters: 'שם יכול לכלול אותיות לטיניות, תווים סיניים, ספרות, רווחים ו־{{signs}}',
  name_length: 'השם הזה ארוך מדי. אפשר עד {{number}} תווים.',

  // State of a device
  'help:offlineTip': 'לא מחובר',
  device_gone: 'המכשיר הזה כבר לא נמצא בחשבון שלכם.',

  // Units beside the numbers of a wheel
  'timing:hour': 'שע׳',
  'timing:minute': 'דק׳',

  // Days, as a calendar heads its columns
  'common:sun': 'א׳',
  'common:mon': 'ב׳',
  'common:tue': 'ג׳',
  'common:wed': 'ד׳',
  'common:thu': 'ה׳',
  'common:fri': 'ו׳',
  'common:sat': 'ש׳',

  // People, their accounts, and what they are invited to
  'share:phone': 'מספר טלפון',
  'share:email': 'אימייל',
  'share:wrongPhone': 'יש להזין מספר טלפון נייד נכון',
  'share:wrongEmail': 'כתובת האימייל לא תקינה',
  'share:region': 'אזור',
  'share:alreadyInvited': 'ההזמנה נשלחה',
  'share:inviteFailed': 'ההזמנה נכשלה',
  'share:accept': 'אישור',
  'share:accepted': 'אושרה',
  'share:expired': 'פג תוקף ההזמנה',
  'share:askToDisinvite': 'לבטל את ההזמנה?',
  'share:disinvited': 'ההזמנה בוטלה',
  'share:disinviteFailed': 'ביטול ההזמנה נכשל',
  'share:userGone': 'המשתמש הזה לא קיים',
  'share:tooManyRequests': 'נשלחו יותר מדי בקשות. יש לנסות שוב מחר.',
  'share:sharedBy': 'שותף על ידי \u200e{{name}}\u200e',
};

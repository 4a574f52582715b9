import type { Translation } from '../translation';
import type { en } from './en';

export const he: Translation<typeof en> = {
  tab_back_to_app: 'חזרה לאפליקציה',

  // Buttons beside a number
  number_less: 'פחות',
  number_more: 'יותר',

  // Sending a page to people of the chat app
  share_to_friend: 'חבר בצ׳אט',
  share_to_timeline: 'ציר הזמן בצ׳אט',
  share_no_app: 'אפליקציית הצ׳אט לא מותקנת.',

  // State of a device
  device_online: 'מחובר',
  device_on: 'פועל',
  device_off: 'כבוי',
  device_need_help: 'דרושה לי עזרה',
  device_event: 'התרחש אירוע',
  device_turns_on: 'הפעלה בעוד {{hours}} שע׳ {{minutes}} דק׳ {{seconds}} שנ׳',
  device_turns_off: 'כיבוי בעוד {{hours}} שע׳ {{minutes}} דק׳ {{seconds}} שנ׳',

  // A time of day at which something begins or ends
  period_from: 'משעה',
  period_to: 'עד שעה',
};

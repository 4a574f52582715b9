import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  tab_back_to_app: 'العودة إلى التطبيق',

  // Buttons beside a number
  number_less: 'أقل',
  number_more: 'أكثر',

  // Sending a page to people of the chat app
  share_to_friend: 'صديق في الدردشة',
  share_to_timeline: 'يوميات الدردشة',
  share_no_app: 'تطبيق الدردشة غير مثبَّت.',

  // State of a device
  device_online: 'متصل',
  device_on: 'يعمل',
  device_off: 'متوقف',
  device_need_help: 'أحتاج إلى مساعدة',
  device_event: 'وقع حدث',
  device_turns_on: 'يعمل بعد {{hours}} س {{minutes}} د {{seconds}} ث',
  device_turns_off: 'يتوقف بعد {{hours}} س {{minutes}} د {{seconds}} ث',

  // A time of day at which something begins or ends
  period_from: 'من',
  period_to: 'إلى',
};

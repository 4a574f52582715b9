import { ar as common } from '../common/ar';
import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'تنبيه',
  'component:cancel': 'إلغاء',
  'component:confirm': 'تأكيد',
  'component:start': 'بدء',
  'component:refresh': 'تحديث',
  'component:loading': 'جارٍ التحميل',
  'component:none': 'لا يوجد شيء',
  'component:network_error': 'خطأ في الشبكة. يُرجى المحاولة مرة أخرى لاحقًا.',
  'component:backToApp': 'العودة إلى التطبيق',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'هذا الجهاز موجود بالفعل في المنزل الذي انضممت إليه.',
  'component:message_personal_join_home_already_joined_toast': 'هذا العضو موجود بالفعل في منزلك.',
};

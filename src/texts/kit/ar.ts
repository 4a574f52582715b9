import { ar as common } from '../common/ar';
import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'تنبيه',
  'component:cancel': 'إلغاء',
  'component:confirm': 'تأكيد',
  'component:save': 'حفظ',
  'component:delete': 'حذف',
  'component:refresh': 'تحديث',
  'component:loading': 'جارٍ التحميل',
  'component:none': 'لا يوجد شيء',
  'component:networkError': 'خطأ في الشبكة.',
  'component:network_error': 'خطأ في الشبكة. يُرجى المحاولة مرة أخرى لاحقًا.',
  'common:saveSuccess': 'تم الحفظ.',
  'common:exit': 'خروج',
  'common:unsaved': 'لم تحفظ إعداداتك. هل تريد الخروج بالتأكيد؟',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'هذا الجهاز موجود بالفعل في المنزل الذي انضممت إليه.',
  'component:message_personal_join_home_already_joined_toast': 'هذا العضو موجود بالفعل في منزلك.',
  'share:userNotExist': 'لم يُعثر على المستخدم',

  // Names
  name_signs: 'لا يمكن أن يحتوي الاسم على أي من هذه الرموز: {{signs}}',
  name_letters: 'يمكن أن يتضمن الاسم أحرفًا لاتينية وصينية وأرقامًا ومسافات و{{signs}}',
  name_length: 'هذا الاسم طويل جدًا. الحد الأقصى هو {{number}} حرفًا.',

  // State of a device
  'help:offlineTip': 'غير متصل',

  // Units beside the numbers of a wheel
  'timing:hour': 'س',
  'timing:minute': 'د',

  // Days, as a calendar heads its columns
  'common:sun': 'الأحد',
  'common:mon': 'الإثنين',
  'common:tue': 'الثلاثاء',
  'common:wed': 'الأربعاء',
  'common:thu': 'الخميس',
  'common:fri': 'الجمعة',
  'common:sat': 'السبت',
};

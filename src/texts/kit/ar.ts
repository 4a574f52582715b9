import { ar as common } from '../common/ar';
import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'إلغاء',
  'component:confirm': 'تأكيد',
  'component:refresh': 'تحديث',
  common_no_devices: 'لا يوجد جهاز',
  'common:selectAll': 'تحديد الكل',
  'component:loading': 'جارٍ التحميل',
  'component:none': 'لا يوجد شيء',
  'component:networkError': 'خطأ في الشبكة.',
  'component:network_error': 'خطأ في الشبكة. يُرجى المحاولة مرة أخرى لاحقًا.',
  'common:saveSuccess': 'تم الحفظ.',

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
  device_gone: 'لم يعد هذا الجهاز في حسابك.',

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

  // People, their accounts, and what they are invited to
  'share:phone': 'رقم الهاتف',
  'share:email': 'البريد الإلكتروني',
  'share:wrongPhone': 'يُرجى إدخال رقم هاتف محمول صحيح',
  'share:wrongEmail': 'عنوان البريد الإلكتروني غير صالح',
  'share:region': 'المنطقة',
  'share:alreadyInvited': 'تم إرسال الدعوة',
  'share:inviteFailed': 'تعذّرت الدعوة',
  'share:accept': 'قبول',
  'share:accepted': 'تم القبول',
  'share:expired': 'انتهت صلاحية الدعوة',
  'share:askToDisinvite': 'هل تريد بالتأكيد إلغاء هذه الدعوة؟',
  'share:disinvited': 'تم إلغاء الدعوة',
  'share:disinviteFailed': 'تعذّر إلغاء الدعوة',
  'share:userGone': 'هذا المستخدم غير موجود',
  'share:tooManyRequests': 'أُرسلت طلبات كثيرة جدًا. يُرجى المحاولة غدًا.',
  'share:sharedBy': 'شاركه \u200e{{name}}\u200e',
};

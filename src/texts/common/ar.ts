/*
 * Arabic wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  common_back: 'رجوع',
  common_close: 'إغلاق',
  common_clear: 'مسح',
  common_search: 'بحث',
  common_try_again: 'حاول مرة أخرى',
  common_please_wait: 'يُرجى الانتظار',
  common_named_value: '{{name}}:\u00a0\u200e{{value}}',
  common_joined: '\u200f{{one}}، {{other}}',
  common_with: '\u200f{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} من {{count}}',
  common_show_password: 'إظهار كلمة المرور',
  common_hide_password: 'إخفاء كلمة المرور',

  // Lists and pages without content
  common_loading_more: 'جارٍ التحميل…',
  common_no_more: 'لا يوجد المزيد',
  common_no_data: 'لا توجد بيانات',
  common_tap_to_retry: 'اضغط للمحاولة مرة أخرى',
  common_tap_to_reload: 'اضغط لإعادة التحميل',
  common_refused: 'تعذّر ذلك. يُرجى المحاولة مرة أخرى.',
  common_changed: 'تغيّر شيء في هذه الأثناء. يُرجى التحقق مرة أخرى.',

  // Pages that fail
  common_error_title: 'حدث خطأ ما',
  common_error_content: 'نأسف لذلك. يُرجى الرجوع والمحاولة مرة أخرى.',
  common_start_failed: 'تعذّر فتح الصفحة.',

  // Buttons and titles of all screens
  common_next: 'التالي',
  common_complete: 'تم',
  'component:notice': 'تنبيه',
  'component:save': 'حفظ',
  'component:delete': 'حذف',
  'common:exit': 'خروج',
  'common:unsaved': 'لم تحفظ إعداداتك. هل تريد الخروج بالتأكيد؟',
};

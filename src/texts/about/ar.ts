/*
 * Holds the Arabic wording of the about texts, typed against the English ones.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const ar: Translation<typeof en> = {
  'about:aboutListStr0': 'تحديث',
  'about:aboutListStr1': 'قيّم {{app}}',
  'about:aboutListStr2': 'ما الجديد',
  'about:aboutListStr3': 'شاركنا اقتراحاتك',
  'about:aboutListStr4': 'تراخيص المصادر المفتوحة',
  'about:aboutListStr5': 'اتفاقية التسجيل في {{app}}',
  'about:aboutListStr6': 'سياسة الخصوصية في {{app}}',
  'about:aboutListStr7': '\u200f© Quvo. جميع الحقوق محفوظة.',
  'about:aboutListStr9': 'الإصدار: {{version}}',
  'about:aboutListStr10': 'لديك أحدث إصدار بالفعل.',
  'about:aboutListStr11': 'تحديث التطبيق',
};

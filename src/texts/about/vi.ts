/*
 * Vietnamese wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} closes each entry that uses it, and since Vietnamese words do not inflect, the inserted
 * name needs no change.
 */
export const vi: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Cập nhật',
  'about:aboutListStr1': 'Đánh giá {{app}}',
  'about:aboutListStr2': 'Có gì mới',
  'about:aboutListStr3': 'Góp ý cho chúng tôi',
  'about:aboutListStr4': 'Giấy phép nguồn mở',
  'about:aboutListStr5': 'Thỏa thuận đăng ký {{app}}',
  'about:aboutListStr6': 'Chính sách quyền riêng tư của {{app}}',
  'about:aboutListStr7': '© Quvo. Bảo lưu mọi quyền.',
  'about:aboutListStr9': 'Phiên bản: {{version}}',
  'about:aboutListStr10': 'Đây đã là phiên bản mới nhất.',
  'about:aboutListStr11': 'Cập nhật ứng dụng',
};

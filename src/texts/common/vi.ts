import type { Translation } from '../translation';
import type { en } from './en';

export const vi: Translation<typeof en> = {
  common_back: 'Quay lại',
  common_close: 'Đóng',
  common_clear: 'Xóa',
  common_search: 'Tìm kiếm',
  common_try_again: 'Thử lại',
  common_please_wait: 'Vui lòng đợi',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} trên {{count}}',
  common_show_password: 'Hiện mật khẩu',
  common_hide_password: 'Ẩn mật khẩu',

  // Lists and pages without content
  common_loading_more: 'Đang tải…',
  common_no_more: 'Hết danh sách',
  common_no_data: 'Không có dữ liệu',
  common_tap_to_retry: 'Chạm để thử lại',
  common_tap_to_reload: 'Chạm để tải lại',
  common_refused: 'Không thực hiện được. Vui lòng thử lại.',
  common_changed: 'Nội dung đã thay đổi trong lúc đó. Vui lòng kiểm tra lại.',

  // Pages that fail
  common_error_title: 'Đã xảy ra lỗi',
  common_error_content: 'Rất tiếc về sự cố này. Vui lòng quay lại và thử lần nữa.',
  common_start_failed: 'Không mở được trang này.',

  // Buttons and titles of all screens
  common_next: 'Tiếp theo',
  common_complete: 'Xong',
  'component:notice': 'Lưu ý',
  'component:save': 'Lưu',
  'component:delete': 'Xóa',
  'common:exit': 'Thoát',
  'common:unsaved': 'Bạn chưa lưu cài đặt. Bạn có chắc muốn thoát không?',
};

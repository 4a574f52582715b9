import type { Translation } from '../translation';
import type { en } from './en';

export const zh_TW: Translation<typeof en> = {
  common_back: '返回',
  common_close: '關閉',
  common_clear: '清除',
  common_search: '搜尋',
  common_try_again: '重試',
  common_please_wait: '請稍候',
  common_named_value: '{{name}}：{{value}}',
  common_joined: '{{one}}，{{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '第{{place}}項，共{{count}}項',
  common_show_password: '顯示密碼',
  common_hide_password: '隱藏密碼',

  // Lists and pages without content
  common_loading_more: '載入中…',
  common_no_more: '沒有更多了',
  common_no_data: '暫無資料',
  common_tap_to_retry: '點一下重試',
  common_tap_to_reload: '點一下重新載入',
  common_refused: '操作失敗，請重試。',
  common_changed: '內容已有變更，請重新確認。',

  // Pages that fail
  common_error_title: '發生錯誤',
  common_error_content: '很抱歉，請返回後重試。',
  common_start_failed: '無法開啟頁面。',

  // Buttons and titles of all screens
  common_next: '下一步',
  common_complete: '完成',
  'component:notice': '注意事項',
  'component:save': '保存',
  'component:delete': '刪除',
  'common:exit': '離開',
  'common:unsaved': '您的設定尚未保存。確定要離開嗎？',
};

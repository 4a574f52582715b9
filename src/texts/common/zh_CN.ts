import type { Translation } from '../translation';
import type { en } from './en';

export const zh_CN: Translation<typeof en> = {
  common_back: '返回',
  common_close: '关闭',
  common_clear: '清除',
  common_search: '搜索',
  common_try_again: '重试',
  common_please_wait: '请稍候',
  common_named_value: '{{name}}：{{value}}',
  common_joined: '{{one}}，{{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '第{{place}}项，共{{count}}项',
  common_show_password: '显示密码',
  common_hide_password: '隐藏密码',

  // Lists and pages without content
  common_loading_more: '正在加载...',
  common_no_more: '没有更多了~',
  common_no_data: '暂无数据',
  common_tap_to_retry: '点击重试',
  common_tap_to_reload: '轻触重新加载',
  common_refused: '操作失败，请重试',
  common_changed: '内容已有变化，请重新确认',

  // Pages that fail
  common_error_title: '出错啦',
  common_error_content: '服务器开小差了~',
  common_start_failed: '页面打不开',

  // Buttons and titles of all screens
  common_next: '下一步',
  common_complete: '完成',
  'component:notice': '提示',
  'component:save': '保存',
  'component:delete': '删除',
  'common:exit': '退出',
  'common:unsaved': '设置尚未保存，确定退出吗？',
};

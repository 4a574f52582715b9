import type { Translation } from '../translation';
import type { en } from './en';

export const ja: Translation<typeof en> = {
  common_back: '戻る',
  common_close: '閉じる',
  common_clear: 'クリア',
  common_search: '検索',
  common_try_again: '再試行',
  common_please_wait: 'お待ちください',
  common_named_value: '{{name}}：{{value}}',
  common_joined: '{{one}}、{{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{count}}件中{{place}}番目',
  common_show_password: 'パスワードを表示',
  common_hide_password: 'パスワードを隠す',

  // Lists and pages without content
  common_loading_more: '読み込み中…',
  common_no_more: 'これ以上ありません',
  common_no_data: 'データがありません',
  common_tap_to_retry: 'タップして再試行',
  common_tap_to_reload: 'タップして再読み込み',
  common_refused: 'うまくいきませんでした。もう一度お試しください。',
  common_changed: 'その間に内容が変わりました。もう一度ご確認ください。',

  // Pages that fail
  common_error_title: '問題が発生しました',
  common_error_content: '申し訳ありません。前の画面に戻ってもう一度お試しください。',
  common_start_failed: 'ページを開けませんでした。',

  // Buttons and titles of all screens
  common_next: '次へ',
  common_complete: '完了',
  'component:notice': 'ご注意',
  'component:save': '保存',
  'component:delete': '削除',
  'common:exit': '終了',
  'common:unsaved': '設定が保存されていません。終了しますか？',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const ja: Translation<typeof en> = {
  tab_back_to_app: 'アプリに戻る',

  // Buttons beside a number
  number_less: '減らす',
  number_more: '増やす',

  // Sending a page to people of the chat app
  share_to_friend: 'チャットの友だち',
  share_to_timeline: 'チャットのタイムライン',
  share_no_app: 'チャットアプリがインストールされていません。',

  // State of a device
  device_online: 'オンライン',
  device_on: 'オン',
  device_off: 'オフ',
  device_need_help: 'サポートが必要',
  device_event: 'イベントが発生しました',
  device_turns_on: '{{hours}}時間{{minutes}}分{{seconds}}秒後にオン',
  device_turns_off: '{{hours}}時間{{minutes}}分{{seconds}}秒後にオフ',

  // A time of day at which something begins or ends
  period_from: '開始',
  period_to: '終了',
};

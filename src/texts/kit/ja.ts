import { ja as common } from '../common/ja';
import type { Translation } from '../translation';
import type { en } from './en';

export const ja: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'ご注意',
  'component:cancel': 'キャンセル',
  'component:confirm': 'OK',
  'component:save': '保存',
  'component:delete': '削除',
  'component:refresh': '再読み込み',
  'component:loading': '読み込み中',
  'component:none': 'お知らせはありません',
  'component:networkError': 'ネットワークエラーです。',
  'component:network_error': 'ネットワークエラーです。しばらくしてからもう一度お試しください。',
  'common:saveSuccess': '保存しました。',
  'common:exit': '終了',
  'common:unsaved': '設定が保存されていません。終了しますか？',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'このデバイスは、参加中のホームにすでにあります。',
  'component:message_personal_join_home_already_joined_toast': 'このメンバーはすでにホームに参加しています。',
  'share:userNotExist': 'ユーザーが見つかりません',

  // Names
  name_signs: '次の記号は名前に使えません：{{signs}}',
  name_letters: '名前に使えるのは、ラテン文字、漢字、数字、スペース、{{signs}} です',
  name_length: '名前が長すぎます。{{number}} 文字以内で入力してください。',

  // State of a device
  'help:offlineTip': 'オフライン',

  // Units beside the numbers of a wheel
  'timing:hour': '時',
  'timing:minute': '分',

  // Days, as a calendar heads its columns
  'common:sun': '日',
  'common:mon': '月',
  'common:tue': '火',
  'common:wed': '水',
  'common:thu': '木',
  'common:fri': '金',
  'common:sat': '土',
};

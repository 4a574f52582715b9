import { ja as common } from '../common/ja';
import type { Translation } from '../translation';
import type { en } from './en';

export const ja: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'キャンセル',
  'component:confirm': 'OK',
  'component:refresh': '再読み込み',
  common_no_devices: 'デバイスがありません',
  'common:selectAll': 'すべて選択',
  'component:loading': '読み込み中',
  'component:none': 'お知らせはありません',
  'component:networkError': 'ネットワークエラーです。',
  'component:network_error': 'ネットワークエラーです。しばらくしてからもう一度お試しください。',
  'common:saveSuccess': '保存しました。',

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
  device_gone: 'このデバイスはもうアカウントにありません。',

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

  // People, their accounts, and what they are invited to
  'share:phone': '電話番号',
  'share:email': 'メールアドレス',
  'share:wrongPhone': '正しい携帯電話番号を入力してください',
  'share:wrongEmail': 'メールアドレスが無効です',
  'share:region': '国または地域',
  'share:alreadyInvited': '招待を送信しました',
  'share:inviteFailed': '招待できませんでした',
  'share:accept': '承諾',
  'share:accepted': '承諾済み',
  'share:expired': '招待の期限が切れています',
  'share:askToDisinvite': '招待を取り消しますか？',
  'share:disinvited': '招待を取り消しました',
  'share:disinviteFailed': '招待を取り消せませんでした',
  'share:userGone': 'このユーザーは存在しません',
  'share:tooManyRequests': 'リクエストの送信回数が多すぎます。明日もう一度お試しください。',
  'share:sharedBy': '{{name}}によって共有',
};

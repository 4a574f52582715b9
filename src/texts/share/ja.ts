/*
 * Gives the Japanese texts for device sharing, from inviting a user and picking permissions to
 * answering an invitation and ending a temporary share. Nothing is computed here: the object is
 * built once when the module loads, and shareTexts returns that same object through its ja entry.
 * The English table is imported as a type, so this module does not pull the English strings in at
 * run time. A value such as a name or a remaining time enters through a slot in double braces, and
 * each sentence is built around the place where its slot stands.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Brackets and colons around the slots are full width and bring their own spacing, so no blank is
 * added: '共有ユーザー' with 2 of 5 gives '共有ユーザー（2/5）'. Minutes and seconds likewise join their unit
 * directly, so 12 gives '12分', and that passed as time gives '残り時間：12分'. Slots may move within a
 * sentence but keep their names; {{name}} comes first in the shared-by text because Japanese puts
 * the particle after it. The empty-list text stands under two keys, which should be changed
 * together. The span of 20分間 is fixed text in both the tips and the confirm popup.
 */
export const ja: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'デバイスを共有',
  deviceshare_shareduser_model: 'モデル',
  deviceshare_qr_code_share: 'QRコードで共有',
  share_shareListTitle_component_e5db5d: '共有ユーザー',
  share_title_with_count: '{{title}}（{{number}}/{{limit}}）',
  share_emptyTip_component_e5db5d: '共有ユーザーはまだいません',
  deviceshare_inviting: '招待中',
  device_setting_share_users_waiting: '承諾待ち',
  share_cancelInviting_component_e5db5d: '招待を取り消す',
  share_deleteRegisteredUserTip_component_e5db5d:
    '外すと、このユーザーはデバイスを利用できなくなります。続けますか？',
  deviceshare_common_remove: '外す',
  deviceshare_intercccount_cancel_suc: '招待を取り消しました',
  share_deleteSuccess_component_e5db5d: '外しました',

  // Finding the account to share with
  device_settings_share_list_title: '共有ユーザー',
  device_setting_share_device_share_with_email: 'メールアドレスで共有',
  device_setting_share_device_share_with_phone: '電話番号で共有',
  device_settings_share_not_to_self: '自分とは共有できません',
  deviceshare_interaccount_already_shared: 'すでに共有しています',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: '共有する権限を選択：',
  deviceshare_sharepermissions_1: '1. デバイスを共有するときは、プライバシーの保護にご注意ください。',
  deviceshare_sharepermissions_2:
    '2. 共有ユーザーは、デバイスの連携解除やアップデート、ネットワークの設定、録音の操作などはできません。',
  common_share_device_live_video: 'ライブ映像',
  common_share_device_alarm: 'アラーム',
  common_share_device_management: '管理',
  deviceshare_sharepermissions_home_security_accessory: 'ホームセキュリティ用アクセサリー',
  common_share_device_live_view: 'ライブビュー',
  common_share_device_basic_device_functions: 'デバイスの基本機能',
  common_share_device_events: 'イベント',
  common_share_device_cloud_recordings: 'クラウド録画',
  common_share_device_local_recordings: 'ローカル録画',
  common_share_device_cloud_recording_management: 'クラウド録画の管理',
  device_manager_device_manager: 'デバイス管理',
  deviceshare_sharepermissions_smart_accessory: 'スマートアクセサリー',
  deviceshare_sharepermissions_unlock_door: 'ドアの解錠',
  common_share_device_watch_live_video: 'デバイスのライブ映像を見る',
  common_share_device_access_basic_deivce_functions:
    '双方向の会話、パン・チルト・ズーム、呼び出しへの応答など、デバイスの基本機能を使う',
  common_share_device_receive_notifications: '通知を受け取り、イベントメッセージを編集する',
  common_share_device_view_edit_cloud_recordings: 'クラウドに保存された録画を見る、編集する',
  common_share_device_view_local_recording: 'ローカルに保存された録画を見る',
  common_share_device_configure_device_settings: 'デバイスのほとんどの設定を変更する',
  common_share_device_delete_cloud_recordings: 'クラウド録画を削除する',
  deviceshare_sharepermissions_smart_accessory_2:
    'アラーム用アクセサリーを操作し、そのすべての設定を変更する',
  deviceshare_sharepermissions_unlock_door_2: 'アプリでドアを解錠する',
  mobile_common_success: '設定しました',
  'share.invited': '招待済み',
  share_invitedFailTip_component_e5db5d: 'デバイスを共有できませんでした',
  common_share_device_limit_general: 'さらに多くのユーザーと共有するには、Quvo Protectにお申し込みください。',
  common_share_device_limit_basic:
    'さらに多くのユーザーと共有するには、Quvo Protect Plusにお申し込みください。',
  common_share_device_limit_plus: 'これ以上のユーザーとは共有できません。',
  common_learn_more_button: '詳細',

  // A device that is shared with me
  shared_device: '共有デバイス',
  deviceshare_sharepermissions_shared_by: '{{name}}によって共有',
  deviceshare_sharepermissions_shared_access: '共有された権限',
  deviceshare_sharepermissions_request_access: '権限をリクエスト',
  deviceshare_neterror_12100: 'QRコードが無効です',
  deviceshare_neterror_14207: 'QRコードの有効期限が切れています',
  deviceshare_neterror_14210: '権限のリクエストは返答待ちです',
  deviceshare_neterror_toast: '操作できませんでした。ネットワークエラーです。',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: '辞退',
  homepage_device_share_invitation_popup_declined: '辞退済み',
  device_share_state_invalid: '無効',
  homepage_device_share_invitation_popup_users_max: 'これ以上のユーザーとは共有できません',
  homepage_device_share_invitation_popup_already_in_account: 'このデバイスはすでにアカウントにあります',

  // Sharing for twenty minutes
  user_tool_temporary_share: '一時共有',
  user_tool_temporary_share_tips:
    '共有ユーザーは、20分間デバイスのすべての機能を利用できます。プライバシーの保護にご注意ください。',
  user_tool_temporary_share_countdown: '残り時間：{{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}分',
  user_tool_temporary_share_seconds: '{{seconds}}秒',
  'share.emptyTip': '共有ユーザーはまだいません',
  user_tool_temporary_share_detail_countdown: '一時共有の残り時間は{{time}}です',
  user_tool_temporary_share_waiting_tips: '招待が承諾されると、ユーザーは次のデバイスを利用できます',
  user_tool_temporary_share_detail_cancel: '共有をやめる',
  home_details_invite_member_with_account_disinvite_1: '招待を取り消す',
  user_tool_temporary_share_detail_cancel_tips:
    '共有をやめると、このユーザーはデバイスを利用できなくなります。共有をやめますか？',
  user_tool_temporary_share_waiting_disinvite_tips: '取り消すと、ユーザーに届いた招待は無効になります。',
  user_tool_temporary_share_detail_cancel_suc_toast: '一時共有をやめました',
  user_tool_temporary_share_detail_cancel_fail_toast: '一時共有をやめられませんでした',
  add_device_iot_type_title: 'デバイスを選択',
  user_tool_temporary_share_add_confirm_popup:
    'このデバイスを{{account}}と共有します。共有は20分間有効です。続けますか？',
};

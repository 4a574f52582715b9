/*
 * Gives the sharing screens their words in Traditional Chinese, as one flat object from key to
 * text with no logic of its own. Both imports are types, so they are gone at run time and serve
 * only to check this object while it is compiled. The tests beside the catalogues require the file
 * by its path and read the export of the same name, so `zh_TW` must be spelled alike in both. They
 * also reject an empty text, a placeholder that English lacks, and a letter that is neither Han
 * nor in their list of Latin names and signs, such as `QR`.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The keys must be those of `en`, less the ones whose English text is a `Name`; a missing or
 * surplus key stops compilation. Placeholders keep their English spelling but may move:
 * `share_title_with_count` with 分享使用者, 2 and 5 reads 分享使用者（2/5）. Every text is a plain string,
 * since Chinese words do not change with a number: 1 and 20 both fit `{{minutes}} 分`. Some keys
 * carry the same words, such as `share_emptyTip_component_e5db5d` and `'share.emptyTip'`, and have
 * to be changed one by one. The 20 minutes of a temporary share are written out in two texts and
 * follow no value.
 */
export const zh_TW: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: '分享裝置',
  deviceshare_shareduser_model: '型號',
  deviceshare_qr_code_share: '以 QR 碼分享',
  share_shareListTitle_component_e5db5d: '分享使用者',
  share_title_with_count: '{{title}}（{{number}}/{{limit}}）',
  share_emptyTip_component_e5db5d: '尚無分享使用者',
  deviceshare_inviting: '邀請中',
  device_setting_share_users_waiting: '等待接受',
  share_cancelInviting_component_e5db5d: '撤回邀請',
  share_deleteRegisteredUserTip_component_e5db5d: '移除存取權後，該使用者將無法再使用您的裝置。要繼續嗎？',
  deviceshare_common_remove: '移除',
  deviceshare_intercccount_cancel_suc: '已撤回邀請',
  share_deleteSuccess_component_e5db5d: '已移除',

  // Finding the account to share with
  device_settings_share_list_title: '分享使用者',
  device_setting_share_device_share_with_email: '以電子郵件分享',
  device_setting_share_device_share_with_phone: '以手機號碼分享',
  device_settings_share_not_to_self: '無法分享給自己',
  deviceshare_interaccount_already_shared: '已經分享過了',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: '請選擇分享的權限：',
  deviceshare_sharepermissions_1: '1. 分享裝置時，請注意保護您的隱私。',
  deviceshare_sharepermissions_2: '2. 對方不能解除綁定或更新裝置、設定網路、控制錄音等。',
  common_share_device_live_video: '即時影像',
  common_share_device_alarm: '警報',
  common_share_device_management: '管理',
  deviceshare_sharepermissions_home_security_accessory: '居家安全配件',
  common_share_device_live_view: '即時畫面',
  common_share_device_basic_device_functions: '裝置基本功能',
  common_share_device_events: '事件',
  common_share_device_cloud_recordings: '雲端錄影',
  common_share_device_local_recordings: '本機錄影',
  common_share_device_cloud_recording_management: '雲端錄影管理',
  device_manager_device_manager: '裝置管理',
  deviceshare_sharepermissions_smart_accessory: '智慧配件',
  deviceshare_sharepermissions_unlock_door: '開門',
  common_share_device_watch_live_video: '觀看裝置的即時影像',
  common_share_device_access_basic_deivce_functions:
    '使用裝置的基本功能，例如雙向對講、水平/垂直轉動和縮放、接聽來電等',
  common_share_device_receive_notifications: '接收通知並編輯事件訊息',
  common_share_device_view_edit_cloud_recordings: '查看和編輯儲存在雲端的錄影',
  common_share_device_view_local_recording: '查看儲存在本機的錄影',
  common_share_device_configure_device_settings: '變更裝置的大部分設定',
  common_share_device_delete_cloud_recordings: '刪除雲端錄影',
  deviceshare_sharepermissions_smart_accessory_2: '控制警報配件並變更其所有設定',
  deviceshare_sharepermissions_unlock_door_2: '透過應用程式開門',
  mobile_common_success: '操作成功',
  'share.invited': '已邀請',
  share_invitedFailTip_component_e5db5d: '裝置分享失敗',
  common_share_device_limit_general: '若要分享給更多使用者，請訂閱 Quvo Protect。',
  common_share_device_limit_basic: '若要分享給更多使用者，請訂閱 Quvo Protect Plus。',
  common_share_device_limit_plus: '分享使用者已達上限。',
  common_learn_more_button: '瞭解更多',

  // A device that is shared with me
  shared_device: '分享的裝置',
  deviceshare_sharepermissions_shared_by: '分享人：{{name}}',
  deviceshare_sharepermissions_shared_access: '分享的權限',
  deviceshare_sharepermissions_request_access: '申請權限',
  deviceshare_neterror_12100: 'QR 碼無效',
  deviceshare_neterror_14207: 'QR 碼已過期',
  deviceshare_neterror_14210: '權限申請待處理',
  deviceshare_neterror_toast: '操作失敗，網路錯誤。',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: '拒絕',
  homepage_device_share_invitation_popup_declined: '已拒絕',
  device_share_state_invalid: '已失效',
  homepage_device_share_invitation_popup_users_max: '分享使用者已達上限',
  homepage_device_share_invitation_popup_already_in_account: '此裝置已在您的帳戶中',

  // Sharing for twenty minutes
  user_tool_temporary_share: '臨時分享',
  user_tool_temporary_share_tips: '對方可在 20 分鐘內使用您裝置的所有功能，請注意保護隱私。',
  user_tool_temporary_share_countdown: '剩餘時間：{{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} 分',
  user_tool_temporary_share_seconds: '{{seconds}} 秒',
  'share.emptyTip': '尚無分享使用者',
  user_tool_temporary_share_detail_countdown: '臨時分享的剩餘時間為 {{time}}',
  user_tool_temporary_share_waiting_tips: '使用者接受邀請後，即可使用以下裝置',
  user_tool_temporary_share_detail_cancel: '取消分享',
  home_details_invite_member_with_account_disinvite_1: '撤回邀請',
  user_tool_temporary_share_detail_cancel_tips: '取消後，該使用者將無法再使用裝置。確定要取消嗎？',
  user_tool_temporary_share_waiting_disinvite_tips: '撤回後，使用者收到的邀請將失效。',
  user_tool_temporary_share_detail_cancel_suc_toast: '臨時分享已取消',
  user_tool_temporary_share_detail_cancel_fail_toast: '無法取消臨時分享',
  add_device_iot_type_title: '選擇裝置',
  user_tool_temporary_share_add_confirm_popup:
    '此裝置將分享給 {{account}}，授權有效時間為 20 分鐘。確定要繼續嗎？',
};

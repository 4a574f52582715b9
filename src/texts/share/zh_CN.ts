/*
 * Gives the Simplified Chinese wording for the device sharing screens, including permissions,
 * invitations and the twenty-minute share. The module only exports a constant table; choosing the
 * language and filling in the names in double braces is left to its callers. Keys are checked
 * through a type derived from en, so a key renamed there has to be renamed here as well, dots and
 * odd spellings included. The texts address the reader with the polite 您, which new entries should
 * keep.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Chinese punctuation is full width and brings its own spacing, so share_title_with_count has no
 * space before the bracket: title "分享用户", number 2 and limit 5 give "分享用户（2/5）". Placeholders
 * likewise touch the words around them, and minutes 5 gives "5分钟". The limit texts differ by plan:
 * the general and basic ones each point to a subscription, while common_share_device_limit_plus
 * only says that the maximum is reached, in the same words as
 * homepage_device_share_invitation_popup_users_max.
 * device_settings_share_user_not_existdevice_share_reject holds the word for declining, so choose
 * it by its text and not by its key. Keys with a dot, such as 'share.invited', need quotes to be
 * valid.
 */
export const zh_CN: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: '分享设备',
  deviceshare_shareduser_model: '型号',
  deviceshare_qr_code_share: '二维码分享',
  share_shareListTitle_component_e5db5d: '分享用户',
  share_title_with_count: '{{title}}（{{number}}/{{limit}}）',
  share_emptyTip_component_e5db5d: '暂无分享用户',
  deviceshare_inviting: '邀请中',
  device_setting_share_users_waiting: '待接受',
  share_cancelInviting_component_e5db5d: '撤回邀请',
  share_deleteRegisteredUserTip_component_e5db5d: '移除后，该用户将无法再使用您的设备。是否继续？',
  deviceshare_common_remove: '移除',
  deviceshare_intercccount_cancel_suc: '已撤回邀请',
  share_deleteSuccess_component_e5db5d: '已移除',

  // Finding the account to share with
  device_settings_share_list_title: '分享用户',
  device_setting_share_device_share_with_email: '通过邮箱分享',
  device_setting_share_device_share_with_phone: '通过手机号分享',
  device_settings_share_not_to_self: '不能分享给自己',
  deviceshare_interaccount_already_shared: '已分享给该用户',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: '请选择对方的权限：',
  deviceshare_sharepermissions_1: '1. 分享设备时，请注意保护您的隐私。',
  deviceshare_sharepermissions_2: '2. 对方不能解绑或更新设备、配置网络、控制录音等。',
  common_share_device_live_video: '实时视频',
  common_share_device_alarm: '报警',
  common_share_device_management: '管理',
  deviceshare_sharepermissions_home_security_accessory: '家庭安防配件',
  common_share_device_live_view: '实时画面',
  common_share_device_basic_device_functions: '设备基本功能',
  common_share_device_events: '事件',
  common_share_device_cloud_recordings: '云端录像',
  common_share_device_local_recordings: '本地录像',
  common_share_device_cloud_recording_management: '云端录像管理',
  device_manager_device_manager: '设备管理',
  deviceshare_sharepermissions_smart_accessory: '智能配件',
  deviceshare_sharepermissions_unlock_door: '开门',
  common_share_device_watch_live_video: '观看设备的实时视频',
  common_share_device_access_basic_deivce_functions:
    '使用设备的基本功能，如双向对讲、云台转动和变焦、接听呼叫等',
  common_share_device_receive_notifications: '接收通知，编辑事件消息',
  common_share_device_view_edit_cloud_recordings: '查看和编辑云端保存的录像',
  common_share_device_view_local_recording: '查看本地保存的录像',
  common_share_device_configure_device_settings: '更改设备的大部分设置',
  common_share_device_delete_cloud_recordings: '删除云端录像',
  deviceshare_sharepermissions_smart_accessory_2: '控制报警配件，并更改其全部设置',
  deviceshare_sharepermissions_unlock_door_2: '通过应用开门',
  mobile_common_success: '操作成功',
  'share.invited': '已邀请',
  share_invitedFailTip_component_e5db5d: '设备分享失败',
  common_share_device_limit_general: '如需分享给更多用户，请订阅Quvo Protect。',
  common_share_device_limit_basic: '如需分享给更多用户，请订阅Quvo Protect Plus。',
  common_share_device_limit_plus: '分享用户数已达上限',
  common_learn_more_button: '了解更多',

  // A device that is shared with me
  shared_device: '分享的设备',
  deviceshare_sharepermissions_shared_by: '分享来自{{name}}',
  deviceshare_sharepermissions_shared_access: '分享的权限',
  deviceshare_sharepermissions_request_access: '申请权限',
  deviceshare_neterror_12100: '二维码无效',
  deviceshare_neterror_14207: '二维码已过期',
  deviceshare_neterror_14210: '权限申请待处理',
  deviceshare_neterror_toast: '操作失败，请检查网络',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: '拒绝',
  homepage_device_share_invitation_popup_declined: '已拒绝',
  device_share_state_invalid: '已失效',
  homepage_device_share_invitation_popup_users_max: '分享用户数已达上限',
  homepage_device_share_invitation_popup_already_in_account: '该设备已在您的账号中',

  // Sharing for twenty minutes
  user_tool_temporary_share: '临时分享',
  user_tool_temporary_share_tips: '对方在20分钟内可使用您设备的全部功能，请注意保护隐私。',
  user_tool_temporary_share_countdown: '剩余时间：{{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}分钟',
  user_tool_temporary_share_seconds: '{{seconds}}秒',
  'share.emptyTip': '暂无分享用户',
  user_tool_temporary_share_detail_countdown: '临时分享剩余时间为{{time}}',
  user_tool_temporary_share_waiting_tips: '对方接受邀请后，即可使用以下设备',
  user_tool_temporary_share_detail_cancel: '取消分享',
  home_details_invite_member_with_account_disinvite_1: '撤回邀请',
  user_tool_temporary_share_detail_cancel_tips: '取消后，该用户将无法再使用设备。确定取消吗？',
  user_tool_temporary_share_waiting_disinvite_tips: '撤回后，用户收到的邀请将失效。',
  user_tool_temporary_share_detail_cancel_suc_toast: '临时分享已取消',
  user_tool_temporary_share_detail_cancel_fail_toast: '临时分享取消失败',
  add_device_iot_type_title: '选择设备',
  user_tool_temporary_share_add_confirm_popup: '设备将分享给{{account}}，授权有效期为20分钟。确定继续吗？',
};

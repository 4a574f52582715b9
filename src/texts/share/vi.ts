/*
 * Gives the Vietnamese wording for sharing a device, covering the owner's steps, the messages
 * around QR codes and the replies of the invited user. Each entry stands alone, so the order of
 * entries has no effect on a lookup and the section comments only help the reader. Entries with
 * names in double braces are patterns, and those names are the link to the code that supplies the
 * values. The type of en fixes the set of keys that this object is checked against, without
 * bringing in the English strings at run time.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * In deviceshare_sharepermissions_shared_by the name stands in the middle: name "An" gives "Được
 * An chia sẻ". Code must therefore fill the whole pattern and not join a fixed prefix to a name.
 * Nouns have no plural form, so "phút" and "giây" fit any number. Several texts appear under two
 * keys, such as share_emptyTip_component_e5db5d and 'share.emptyTip', or the two for withdrawing
 * an invitation; reword both or the screens will differ. The numbers "1." and "2." are typed into
 * the two privacy notes, so swapping or adding a note means renumbering by hand. Removing access,
 * cancelling and deleting recordings each have their own verb.
 */
export const vi: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Chia sẻ thiết bị',
  deviceshare_shareduser_model: 'Mẫu',
  deviceshare_qr_code_share: 'Chia sẻ bằng mã QR',
  share_shareListTitle_component_e5db5d: 'Người được chia sẻ',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Chưa chia sẻ với ai',
  deviceshare_inviting: 'Đang mời',
  device_setting_share_users_waiting: 'Đang chờ',
  share_cancelInviting_component_e5db5d: 'Hủy lời mời',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Nếu bạn gỡ quyền truy cập, người này sẽ không dùng được thiết bị của bạn nữa. Tiếp tục?',
  deviceshare_common_remove: 'Gỡ',
  deviceshare_intercccount_cancel_suc: 'Đã hủy thành công',
  share_deleteSuccess_component_e5db5d: 'Đã gỡ',

  // Finding the account to share with
  device_settings_share_list_title: 'Chia sẻ với ai',
  device_setting_share_device_share_with_email: 'Chia sẻ qua email',
  device_setting_share_device_share_with_phone: 'Chia sẻ qua số điện thoại',
  device_settings_share_not_to_self: 'Không thể chia sẻ cho chính bạn',
  deviceshare_interaccount_already_shared: 'Đã chia sẻ với người này',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Chọn quyền cho người được chia sẻ:',
  deviceshare_sharepermissions_1: '1. Vui lòng bảo vệ quyền riêng tư của bạn khi chia sẻ thiết bị.',
  deviceshare_sharepermissions_2:
    '2. Người được chia sẻ không được phép hủy liên kết hay cập nhật thiết bị, cấu hình mạng, điều khiển ghi âm và những việc tương tự.',
  common_share_device_live_video: 'Video trực tiếp',
  common_share_device_alarm: 'Báo động',
  common_share_device_management: 'Quản lý',
  deviceshare_sharepermissions_home_security_accessory: 'Phụ kiện an ninh gia đình',
  common_share_device_live_view: 'Xem trực tiếp',
  common_share_device_basic_device_functions: 'Chức năng cơ bản',
  common_share_device_events: 'Sự kiện',
  common_share_device_cloud_recordings: 'Bản ghi trên đám mây',
  common_share_device_local_recordings: 'Bản ghi trên thiết bị',
  common_share_device_cloud_recording_management: 'Quản lý bản ghi trên đám mây',
  device_manager_device_manager: 'Quản lý thiết bị',
  deviceshare_sharepermissions_smart_accessory: 'Phụ kiện thông minh',
  deviceshare_sharepermissions_unlock_door: 'Mở khóa cửa',
  common_share_device_watch_live_video: 'Xem video trực tiếp từ thiết bị',
  common_share_device_access_basic_deivce_functions:
    'Dùng các chức năng cơ bản của thiết bị như đàm thoại hai chiều, xoay, nghiêng, thu phóng và trả lời cuộc gọi',
  common_share_device_receive_notifications: 'Nhận thông báo và chỉnh sửa tin nhắn sự kiện',
  common_share_device_view_edit_cloud_recordings: 'Xem và chỉnh sửa bản ghi lưu trên đám mây',
  common_share_device_view_local_recording: 'Xem bản ghi lưu trên thiết bị',
  common_share_device_configure_device_settings: 'Thay đổi hầu hết cài đặt của thiết bị',
  common_share_device_delete_cloud_recordings: 'Xóa bản ghi trên đám mây',
  deviceshare_sharepermissions_smart_accessory_2:
    'Điều khiển phụ kiện báo động và thay đổi mọi cài đặt của chúng',
  deviceshare_sharepermissions_unlock_door_2: 'Mở khóa cửa qua ứng dụng',
  mobile_common_success: 'Thành công',
  'share.invited': 'Đã mời',
  share_invitedFailTip_component_e5db5d: 'Không chia sẻ được thiết bị',
  common_share_device_limit_general: 'Để chia sẻ với nhiều người hơn, vui lòng đăng ký Quvo Protect.',
  common_share_device_limit_basic: 'Để chia sẻ với nhiều người hơn, vui lòng đăng ký Quvo Protect Plus.',
  common_share_device_limit_plus: 'Không thể chia sẻ với thêm người nào nữa.',
  common_learn_more_button: 'Xem thêm',

  // A device that is shared with me
  shared_device: 'Thiết bị được chia sẻ',
  deviceshare_sharepermissions_shared_by: 'Được {{name}} chia sẻ',
  deviceshare_sharepermissions_shared_access: 'Quyền được chia sẻ',
  deviceshare_sharepermissions_request_access: 'Yêu cầu quyền',
  deviceshare_neterror_12100: 'Mã QR không hợp lệ',
  deviceshare_neterror_14207: 'Mã QR đã hết hạn',
  deviceshare_neterror_14210: 'Yêu cầu quyền đang chờ trả lời',
  deviceshare_neterror_toast: 'Thao tác không thành công. Lỗi mạng.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Từ chối',
  homepage_device_share_invitation_popup_declined: 'Đã từ chối',
  device_share_state_invalid: 'Không còn hiệu lực',
  homepage_device_share_invitation_popup_users_max: 'Không thể chia sẻ với thêm người nào nữa',
  homepage_device_share_invitation_popup_already_in_account: 'Thiết bị này đã có trong tài khoản của bạn',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Chia sẻ tạm thời',
  user_tool_temporary_share_tips:
    'Người được chia sẻ có thể dùng mọi chức năng của thiết bị trong 20 phút. Vui lòng bảo vệ quyền riêng tư của bạn.',
  user_tool_temporary_share_countdown: 'Thời gian còn lại: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} phút',
  user_tool_temporary_share_seconds: '{{seconds}} giây',
  'share.emptyTip': 'Chưa chia sẻ với ai',
  user_tool_temporary_share_detail_countdown: 'Thời gian chia sẻ tạm thời còn lại là {{time}}',
  user_tool_temporary_share_waiting_tips: 'Người dùng có thể dùng các thiết bị sau khi họ chấp nhận lời mời',
  user_tool_temporary_share_detail_cancel: 'Hủy chia sẻ',
  home_details_invite_member_with_account_disinvite_1: 'Hủy lời mời',
  user_tool_temporary_share_detail_cancel_tips:
    'Sau khi hủy, người này sẽ không dùng được thiết bị nữa. Bạn có chắc muốn hủy không?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Sau khi hủy, lời mời mà người dùng nhận được sẽ hết hạn.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Đã hủy chia sẻ tạm thời',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Không hủy được chia sẻ tạm thời',
  add_device_iot_type_title: 'Chọn thiết bị',
  user_tool_temporary_share_add_confirm_popup:
    'Thiết bị này sẽ được chia sẻ với {{account}}. Quyền truy cập có hiệu lực trong 20 phút. Bạn có chắc muốn tiếp tục không?',
};

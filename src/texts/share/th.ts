/*
 * Gives the Thai wording for the device sharing screens, from inviting a user and choosing
 * permissions to ending a temporary share. The object is built once when the module loads and
 * holds nothing but strings, so the caller picks a key and puts its own values in place of the
 * names in double braces. The type taken from en decides which keys belong here, and since it is
 * imported as a type only, no English text comes along at run time. Related texts work as sets: a
 * button, the question that confirms it, and the messages for success and failure should use the
 * same verb.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const th: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'แชร์อุปกรณ์',
  deviceshare_shareduser_model: 'รุ่น',
  deviceshare_qr_code_share: 'แชร์ด้วยรหัส QR',
  share_shareListTitle_component_e5db5d: 'ผู้ใช้ที่แชร์ด้วย',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'ยังไม่ได้แชร์กับใคร',
  deviceshare_inviting: 'กำลังเชิญ',
  device_setting_share_users_waiting: 'รอตอบรับ',
  share_cancelInviting_component_e5db5d: 'ยกเลิกคำเชิญ',
  share_deleteRegisteredUserTip_component_e5db5d:
    'หากคุณนำสิทธิ์การเข้าถึงออก ผู้ใช้รายนี้จะใช้อุปกรณ์ของคุณไม่ได้อีก ดำเนินการต่อหรือไม่',
  deviceshare_common_remove: 'นำออก',
  deviceshare_intercccount_cancel_suc: 'ยกเลิกเรียบร้อย',
  share_deleteSuccess_component_e5db5d: 'นำออกแล้ว',

  // Finding the account to share with
  device_settings_share_list_title: 'ผู้ใช้ที่จะแชร์ด้วย',
  device_setting_share_device_share_with_email: 'แชร์ทางอีเมล',
  device_setting_share_device_share_with_phone: 'แชร์ทางหมายเลขโทรศัพท์',
  device_settings_share_not_to_self: 'ไม่สามารถแชร์ให้ตัวเองได้',
  deviceshare_interaccount_already_shared: 'แชร์กับผู้ใช้รายนี้แล้ว',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'โปรดเลือกสิทธิ์สำหรับผู้ใช้ที่แชร์ด้วย:',
  deviceshare_sharepermissions_1: '1. โปรดปกป้องความเป็นส่วนตัวของคุณเมื่อแชร์อุปกรณ์',
  deviceshare_sharepermissions_2:
    '2. ผู้ใช้ที่แชร์ด้วยไม่สามารถยกเลิกการผูกหรืออัปเดตอุปกรณ์ ตั้งค่าเครือข่าย ควบคุมการบันทึกเสียง และอื่น\u00a0ๆ',
  common_share_device_live_video: 'วิดีโอสด',
  common_share_device_alarm: 'การเตือนภัย',
  common_share_device_management: 'การจัดการ',
  deviceshare_sharepermissions_home_security_accessory: 'อุปกรณ์เสริมรักษาความปลอดภัยในบ้าน',
  common_share_device_live_view: 'ภาพสด',
  common_share_device_basic_device_functions: 'ฟังก์ชันพื้นฐานของอุปกรณ์',
  common_share_device_events: 'เหตุการณ์',
  common_share_device_cloud_recordings: 'วิดีโอบันทึกบนคลาวด์',
  common_share_device_local_recordings: 'วิดีโอบันทึกในเครื่อง',
  common_share_device_cloud_recording_management: 'จัดการวิดีโอบันทึกบนคลาวด์',
  device_manager_device_manager: 'จัดการอุปกรณ์',
  deviceshare_sharepermissions_smart_accessory: 'อุปกรณ์เสริมอัจฉริยะ',
  deviceshare_sharepermissions_unlock_door: 'ปลดล็อกประตู',
  common_share_device_watch_live_video: 'ดูวิดีโอสดจากอุปกรณ์',
  common_share_device_access_basic_deivce_functions:
    'ใช้ฟังก์ชันพื้นฐานของอุปกรณ์ เช่น สนทนาสองทาง หมุน ปรับมุม และซูมกล้อง รับสาย เป็นต้น',
  common_share_device_receive_notifications: 'รับการแจ้งเตือนและแก้ไขข้อความเหตุการณ์',
  common_share_device_view_edit_cloud_recordings: 'ดูและแก้ไขวิดีโอบันทึกที่เก็บบนคลาวด์',
  common_share_device_view_local_recording: 'ดูวิดีโอบันทึกที่เก็บในเครื่อง',
  common_share_device_configure_device_settings: 'กำหนดการตั้งค่าส่วนใหญ่ของอุปกรณ์',
  common_share_device_delete_cloud_recordings: 'ลบวิดีโอบันทึกบนคลาวด์',
  deviceshare_sharepermissions_smart_accessory_2: 'ควบคุมอุปกรณ์เสริมเตือนภัยและกำหนดการตั้งค่าทั้งหมด',
  deviceshare_sharepermissions_unlock_door_2: 'ปลดล็อกประตูผ่านแอป',
  mobile_common_success: 'สำเร็จ',
  'share.invited': 'เชิญแล้ว',
  share_invitedFailTip_component_e5db5d: 'แชร์อุปกรณ์ไม่สำเร็จ',
  common_share_device_limit_general: 'หากต้องการแชร์กับผู้ใช้เพิ่ม โปรดสมัคร Quvo Protect',
  common_share_device_limit_basic: 'หากต้องการแชร์กับผู้ใช้เพิ่ม โปรดสมัคร Quvo Protect Plus',
  common_share_device_limit_plus: 'แชร์กับผู้ใช้เพิ่มไม่ได้แล้ว',
  common_learn_more_button: 'เพิ่มเติม',

  // A device that is shared with me
  shared_device: 'อุปกรณ์ที่แชร์กับฉัน',
  deviceshare_sharepermissions_shared_by: 'แชร์โดย {{name}}',
  deviceshare_sharepermissions_shared_access: 'สิทธิ์ที่ได้รับ',
  deviceshare_sharepermissions_request_access: 'ขอสิทธิ์เข้าถึง',
  deviceshare_neterror_12100: 'รหัส QR ไม่ถูกต้อง',
  deviceshare_neterror_14207: 'รหัส QR หมดอายุ',
  deviceshare_neterror_14210: 'คำขอสิทธิ์เข้าถึงอยู่ระหว่างรอตอบ',
  deviceshare_neterror_toast: 'ดำเนินการไม่สำเร็จ ข้อผิดพลาดของเครือข่าย',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'ปฏิเสธ',
  homepage_device_share_invitation_popup_declined: 'ปฏิเสธแล้ว',
  device_share_state_invalid: 'ใช้ไม่ได้แล้ว',
  homepage_device_share_invitation_popup_users_max: 'แชร์กับผู้ใช้เพิ่มไม่ได้แล้ว',
  homepage_device_share_invitation_popup_already_in_account: 'อุปกรณ์นี้อยู่ในบัญชีของคุณแล้ว',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'การแชร์ชั่วคราว',
  user_tool_temporary_share_tips:
    'ผู้ใช้ที่แชร์ด้วยจะใช้ฟังก์ชันทั้งหมดของอุปกรณ์ได้เป็นเวลา 20 นาที โปรดรักษาความเป็นส่วนตัวของคุณ',
  user_tool_temporary_share_countdown: 'เวลาที่เหลือ: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} นาที',
  user_tool_temporary_share_seconds: '{{seconds}} วินาที',
  'share.emptyTip': 'ยังไม่ได้แชร์กับใคร',
  user_tool_temporary_share_detail_countdown: 'เวลาที่เหลือของการแชร์ชั่วคราวคือ {{time}}',
  user_tool_temporary_share_waiting_tips: 'ผู้ใช้จะใช้อุปกรณ์ต่อไปนี้ได้หลังจากยอมรับคำเชิญ',
  user_tool_temporary_share_detail_cancel: 'ยกเลิกการแชร์',
  home_details_invite_member_with_account_disinvite_1: 'ยกเลิกคำเชิญ',
  user_tool_temporary_share_detail_cancel_tips: 'หลังจากยกเลิก ผู้ใช้รายนี้จะใช้อุปกรณ์ไม่ได้อีก คุณแน่ใจหรือไม่ว่าต้องการยกเลิก',
  user_tool_temporary_share_waiting_disinvite_tips: 'หลังจากยกเลิก คำเชิญที่ผู้ใช้ได้รับจะหมดอายุ',
  user_tool_temporary_share_detail_cancel_suc_toast: 'ยกเลิกการแชร์ชั่วคราวแล้ว',
  user_tool_temporary_share_detail_cancel_fail_toast: 'ยกเลิกการแชร์ชั่วคราวไม่สำเร็จ',
  add_device_iot_type_title: 'เลือกอุปกรณ์',
  user_tool_temporary_share_add_confirm_popup:
    'อุปกรณ์นี้จะถูกแชร์กับ {{account}} สิทธิ์เข้าถึงมีผล 20 นาที คุณแน่ใจหรือไม่ว่าต้องการดำเนินการต่อ',
};

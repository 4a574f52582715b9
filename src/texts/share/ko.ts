/*
 * Supplies the Korean texts of the sharing screens, covering the owner who invites and revokes as
 * well as the user who receives a device or asks for access. The table is constant data that
 * shareTexts passes on through its ko entry, so an edit here reaches whatever reads the Korean
 * texts from that catalogue. Its type is derived from the English table, which ties the two
 * together at compile time without loading the English module. Values that change at run time are
 * left as named slots in double braces.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Korean particles depend on the last sound of the word before them, so the slots are followed by
 * wording that suits whatever value comes in. {{name}} and {{account}} are followed by 님, and the
 * particles 이 and 과 then agree with 님 instead of the unknown name. {{time}} is followed by 입니다,
 * which fits after both vowels and consonants: 12 minutes give '12분', then '임시 공유의 남은 시간은 12분입니다'.
 * Keep these endings when rewording. The empty-list text and '초대 취소' each stand under two keys,
 * and 20분 is written out in the tips and in the confirm popup.
 */
export const ko: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: '기기 공유',
  deviceshare_shareduser_model: '모델',
  deviceshare_qr_code_share: 'QR 코드로 공유',
  share_shareListTitle_component_e5db5d: '공유 사용자',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: '아직 공유 사용자가 없습니다',
  deviceshare_inviting: '초대 중',
  device_setting_share_users_waiting: '수락 대기 중',
  share_cancelInviting_component_e5db5d: '초대 취소',
  share_deleteRegisteredUserTip_component_e5db5d:
    '접근 권한을 제거하면 이 사용자는 더 이상 기기를 사용할 수 없습니다. 계속하시겠습니까?',
  deviceshare_common_remove: '제거',
  deviceshare_intercccount_cancel_suc: '초대 취소됨',
  share_deleteSuccess_component_e5db5d: '제거됨',

  // Finding the account to share with
  device_settings_share_list_title: '공유 사용자',
  device_setting_share_device_share_with_email: '이메일로 공유',
  device_setting_share_device_share_with_phone: '전화번호로 공유',
  device_settings_share_not_to_self: '자신에게 공유할 수 없습니다',
  deviceshare_interaccount_already_shared: '이미 공유했습니다',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: '공유 사용자의 권한을 선택하십시오:',
  deviceshare_sharepermissions_1: '1. 기기를 공유할 때는 개인정보 보호에 유의하십시오.',
  deviceshare_sharepermissions_2:
    '2. 공유 사용자는 공유 기기의 연결 해제나 업데이트, 네트워크 설정, 오디오 녹음 제어 등을 할 수 없습니다.',
  common_share_device_live_video: '실시간 영상',
  common_share_device_alarm: '경보',
  common_share_device_management: '관리',
  deviceshare_sharepermissions_home_security_accessory: '홈 보안 액세서리',
  common_share_device_live_view: '실시간 보기',
  common_share_device_basic_device_functions: '기기 기본 기능',
  common_share_device_events: '이벤트',
  common_share_device_cloud_recordings: '클라우드 녹화 영상',
  common_share_device_local_recordings: '로컬 녹화 영상',
  common_share_device_cloud_recording_management: '클라우드 녹화 영상 관리',
  device_manager_device_manager: '기기 관리',
  deviceshare_sharepermissions_smart_accessory: '스마트 액세서리',
  deviceshare_sharepermissions_unlock_door: '문 잠금 해제',
  common_share_device_watch_live_video: '기기의 실시간 영상 시청',
  common_share_device_access_basic_deivce_functions:
    '양방향 오디오, 팬/틸트/줌, 호출 응답 등 기기 기본 기능 사용',
  common_share_device_receive_notifications: '알림 수신 및 이벤트 메시지 편집',
  common_share_device_view_edit_cloud_recordings: '클라우드에 저장된 녹화 영상 보기 및 편집',
  common_share_device_view_local_recording: '로컬에 저장된 녹화 영상 보기',
  common_share_device_configure_device_settings: '기기 설정 대부분 변경',
  common_share_device_delete_cloud_recordings: '클라우드 녹화 영상 삭제',
  deviceshare_sharepermissions_smart_accessory_2: '경보 액세서리 제어 및 모든 설정 변경',
  deviceshare_sharepermissions_unlock_door_2: '앱으로 문 잠금 해제',
  mobile_common_success: '완료되었습니다',
  'share.invited': '초대됨',
  share_invitedFailTip_component_e5db5d: '기기를 공유하지 못했습니다',
  common_share_device_limit_general: '더 많은 사용자와 공유하려면 Quvo Protect를 구독하십시오.',
  common_share_device_limit_basic: '더 많은 사용자와 공유하려면 Quvo Protect Plus를 구독하십시오.',
  common_share_device_limit_plus: '더 이상 다른 사용자와 공유할 수 없습니다.',
  common_learn_more_button: '더 보기',

  // A device that is shared with me
  shared_device: '공유 기기',
  deviceshare_sharepermissions_shared_by: '{{name}}님이 공유함',
  deviceshare_sharepermissions_shared_access: '공유된 권한',
  deviceshare_sharepermissions_request_access: '권한 요청',
  deviceshare_neterror_12100: '유효하지 않은 QR 코드입니다',
  deviceshare_neterror_14207: 'QR 코드가 만료되었습니다',
  deviceshare_neterror_14210: '권한 요청 대기 중',
  deviceshare_neterror_toast: '작업을 완료하지 못했습니다. 네트워크 오류.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: '거절',
  homepage_device_share_invitation_popup_declined: '거절함',
  device_share_state_invalid: '유효하지 않음',
  homepage_device_share_invitation_popup_users_max: '더 이상 다른 사용자와 공유할 수 없습니다',
  homepage_device_share_invitation_popup_already_in_account: '이 기기는 이미 계정에 있습니다',

  // Sharing for twenty minutes
  user_tool_temporary_share: '임시 공유',
  user_tool_temporary_share_tips:
    '공유 사용자는 20분 동안 기기의 모든 기능을 사용할 수 있습니다. 개인정보 보호에 유의하십시오.',
  user_tool_temporary_share_countdown: '남은 시간: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}분',
  user_tool_temporary_share_seconds: '{{seconds}}초',
  'share.emptyTip': '아직 공유 사용자가 없습니다',
  user_tool_temporary_share_detail_countdown: '임시 공유의 남은 시간은 {{time}}입니다',
  user_tool_temporary_share_waiting_tips: '초대를 수락하면 사용자가 다음 기기를 사용할 수 있습니다',
  user_tool_temporary_share_detail_cancel: '공유 취소',
  home_details_invite_member_with_account_disinvite_1: '초대 취소',
  user_tool_temporary_share_detail_cancel_tips:
    '취소하면 이 사용자는 더 이상 기기를 사용할 수 없습니다. 취소하시겠습니까?',
  user_tool_temporary_share_waiting_disinvite_tips: '취소하면 사용자가 받은 초대가 만료됩니다.',
  user_tool_temporary_share_detail_cancel_suc_toast: '임시 공유가 취소되었습니다',
  user_tool_temporary_share_detail_cancel_fail_toast: '임시 공유를 취소하지 못했습니다',
  add_device_iot_type_title: '기기 선택',
  user_tool_temporary_share_add_confirm_popup:
    '이 기기를 {{account}} 님과 공유합니다. 허용된 접근 권한은 20분 동안 유효합니다. 계속하시겠습니까?',
};

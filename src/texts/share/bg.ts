import type { Translation } from '../translation';
import type { en } from './en';

export const bg: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Споделяне на устройството',
  deviceshare_shareduser_model: 'Модел',
  deviceshare_qr_code_share: 'Споделяне с QR код',
  share_shareListTitle_component_e5db5d: 'Потребители с достъп',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Още никой няма достъп',
  deviceshare_inviting: 'поканен',
  device_setting_share_users_waiting: 'Изчаква се',
  share_cancelInviting_component_e5db5d: 'Отмяна',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Ако премахнете достъпа, потребителят вече няма да може да използва вашето устройство. Искате ли да продължите?',
  deviceshare_common_remove: 'Премахване',
  deviceshare_intercccount_cancel_suc: 'Поканата е отменена',
  share_deleteSuccess_component_e5db5d: 'Достъпът е премахнат',

  // Finding the account to share with
  device_settings_share_list_title: 'С кого споделяте',
  device_setting_share_device_share_with_email: 'Споделяне по имейл',
  device_setting_share_device_share_with_phone: 'Споделяне по телефонен номер',
  device_settings_share_not_to_self: 'Не можете да споделите със себе си',
  deviceshare_interaccount_already_shared: 'Вече е споделено',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Изберете какво разрешавате на потребителя:',
  deviceshare_sharepermissions_1: '1. Пазете поверителността си, когато споделяте устройство.',
  deviceshare_sharepermissions_2:
    '2. Потребителите с достъп не могат например да премахват или актуализират устройството, да настройват мрежата и да управляват записа на звук.',
  common_share_device_live_video: 'Видео на живо',
  common_share_device_alarm: 'Аларма',
  common_share_device_management: 'Управление',
  deviceshare_sharepermissions_home_security_accessory: 'Аксесоари за сигурност на дома',
  common_share_device_live_view: 'Гледане на живо',
  common_share_device_basic_device_functions: 'Основни функции на устройството',
  common_share_device_events: 'Събития',
  common_share_device_cloud_recordings: 'Записи в облака',
  common_share_device_local_recordings: 'Записи в устройството',
  common_share_device_cloud_recording_management: 'Управление на записите в облака',
  device_manager_device_manager: 'Управление на устройството',
  deviceshare_sharepermissions_smart_accessory: 'Умни аксесоари',
  deviceshare_sharepermissions_unlock_door: 'Отключване на вратата',
  common_share_device_watch_live_video: 'Гледане на видео на живо от устройството',
  common_share_device_access_basic_deivce_functions:
    'Използване на основни функции на устройството като двупосочен звук, завъртане и увеличаване, отговор на повикване и др.',
  common_share_device_receive_notifications: 'Получаване на известия и редактиране на съобщения за събития',
  common_share_device_view_edit_cloud_recordings: 'Преглед и редактиране на записите в облака',
  common_share_device_view_local_recording: 'Преглед на записите, запазени в устройството',
  common_share_device_configure_device_settings: 'Промяна на повечето настройки на устройството',
  common_share_device_delete_cloud_recordings: 'Изтриване на записи в облака',
  deviceshare_sharepermissions_smart_accessory_2:
    'Управление на алармените аксесоари и промяна на всичките им настройки',
  deviceshare_sharepermissions_unlock_door_2: 'Отключване на вратата през приложението',
  mobile_common_success: 'Готово',
  'share.invited': 'поканен',
  share_invitedFailTip_component_e5db5d: 'Устройството не можа да се сподели',
  common_share_device_limit_general: 'За да споделяте с повече потребители, абонирайте се за Quvo Protect.',
  common_share_device_limit_basic:
    'За да споделяте с повече потребители, абонирайте се за Quvo Protect Plus.',
  common_share_device_limit_plus: 'Не можете да споделяте с повече потребители.',
  common_learn_more_button: 'Повече',

  // A device that is shared with me
  shared_device: 'Споделено устройство',
  deviceshare_sharepermissions_shared_by: 'Споделено от {{name}}',
  deviceshare_sharepermissions_shared_access: 'Вашите права',
  deviceshare_sharepermissions_request_access: 'Искане на достъп',
  deviceshare_neterror_12100: 'QR кодът е невалиден',
  deviceshare_neterror_14207: 'QR кодът е изтекъл',
  deviceshare_neterror_14210: 'Заявката за достъп чака отговор',
  deviceshare_neterror_toast: 'Действието не бе изпълнено. Грешка в мрежата.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Отхвърляне',
  homepage_device_share_invitation_popup_declined: 'Отхвърлено',
  device_share_state_invalid: 'Невалидна',
  homepage_device_share_invitation_popup_users_max: 'Не може да се споделя с повече потребители',
  homepage_device_share_invitation_popup_already_in_account: 'Това устройство вече е във вашия акаунт',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Временно споделяне',
  user_tool_temporary_share_tips:
    'Потребителите получават достъп до всички функции на вашето устройство за 20 минути. Пазете поверителността си.',
  user_tool_temporary_share_countdown: 'Оставащо време: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} мин',
  user_tool_temporary_share_seconds: '{{seconds}} с',
  'share.emptyTip': 'Още никой няма достъп',
  user_tool_temporary_share_detail_countdown: 'До края на временното споделяне остава: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Потребителят ще може да използва тези устройства, след като приеме поканата',
  user_tool_temporary_share_detail_cancel: 'Край на споделянето',
  home_details_invite_member_with_account_disinvite_1: 'Отмяна',
  user_tool_temporary_share_detail_cancel_tips:
    'Потребителят вече няма да може да използва устройството. Искате ли да прекратите споделянето?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'След отмяната поканата, която потребителят е получил, вече няма да важи.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Временното споделяне е прекратено',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Временното споделяне не можа да се прекрати',
  add_device_iot_type_title: 'Избор на устройство',
  user_tool_temporary_share_add_confirm_popup:
    'Това устройство ще бъде споделено с {{account}}. Достъпът важи 20 минути. Искате ли да продължите?',
};

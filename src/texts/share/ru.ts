/*
 * Provides the Russian strings for giving other people access to a device. The first half follows
 * the owner, who sees who has access, picks an account by e-mail or phone, chooses permissions and
 * learns whether sharing worked or a limit was reached. The rest covers the receiving side, with
 * QR code errors and answers to an invitation, and then the temporary share with its countdown and
 * cancellation. Nothing is computed here: the table is a constant read by key, and its
 * double-brace placeholders are filled by the reader. The English table is imported for its type
 * only, so no English text arrives through it at run time.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const ru: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Доступ к устройству',
  deviceshare_shareduser_model: 'Модель',
  deviceshare_qr_code_share: 'Доступ по QR-коду',
  share_shareListTitle_component_e5db5d: 'Кому открыт доступ',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Доступ пока никому не открыт',
  deviceshare_inviting: 'приглашается',
  device_setting_share_users_waiting: 'Ожидание',
  share_cancelInviting_component_e5db5d: 'Отозвать',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Если исключить пользователя, он больше не сможет пользоваться вашим устройством. Продолжить?',
  deviceshare_common_remove: 'Исключить',
  deviceshare_intercccount_cancel_suc: 'Приглашение отозвано',
  share_deleteSuccess_component_e5db5d: 'Доступ закрыт',

  // Finding the account to share with
  device_settings_share_list_title: 'Кому открыть доступ',
  device_setting_share_device_share_with_email: 'Указать эл. почту',
  device_setting_share_device_share_with_phone: 'Указать номер телефона',
  device_settings_share_not_to_self: 'Нельзя открыть доступ самому себе',
  deviceshare_interaccount_already_shared: 'Доступ уже открыт',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Выберите, что разрешить пользователю:',
  deviceshare_sharepermissions_1: '1. Открывая доступ к устройству, помните о своей конфиденциальности.',
  deviceshare_sharepermissions_2:
    '2. Пользователи с доступом не могут, например, отвязать или обновить устройство, настроить сеть и управлять записью звука.',
  common_share_device_live_video: 'Прямой эфир',
  common_share_device_alarm: 'Тревога',
  common_share_device_management: 'Управление',
  deviceshare_sharepermissions_home_security_accessory: 'Устройства охраны дома',
  common_share_device_live_view: 'Просмотр прямого эфира',
  common_share_device_basic_device_functions: 'Основные функции устройства',
  common_share_device_events: 'События',
  common_share_device_cloud_recordings: 'Записи в облаке',
  common_share_device_local_recordings: 'Записи на устройстве',
  common_share_device_cloud_recording_management: 'Управление записями в облаке',
  device_manager_device_manager: 'Управление устройством',
  deviceshare_sharepermissions_smart_accessory: 'Умные аксессуары',
  deviceshare_sharepermissions_unlock_door: 'Открывание двери',
  common_share_device_watch_live_video: 'Смотреть видео с устройства в прямом эфире',
  common_share_device_access_basic_deivce_functions:
    'Пользоваться основными функциями устройства: двусторонней связью, поворотом и зумом, ответом на вызов и т.\u00a0д.',
  common_share_device_receive_notifications: 'Получать уведомления и редактировать сообщения о событиях',
  common_share_device_view_edit_cloud_recordings: 'Просматривать и редактировать записи в облаке',
  common_share_device_view_local_recording: 'Просматривать записи, сохраненные на устройстве',
  common_share_device_configure_device_settings: 'Менять большинство настроек устройства',
  common_share_device_delete_cloud_recordings: 'Удалять записи в облаке',
  deviceshare_sharepermissions_smart_accessory_2:
    'Управлять охранными аксессуарами и менять все их настройки',
  deviceshare_sharepermissions_unlock_door_2: 'Открывать дверь через приложение',
  mobile_common_success: 'Готово',
  'share.invited': 'приглашение отправлено',
  share_invitedFailTip_component_e5db5d: 'Не удалось открыть доступ к устройству',
  common_share_device_limit_general:
    'Чтобы открыть доступ большему числу пользователей, подпишитесь на Quvo Protect.',
  common_share_device_limit_basic:
    'Чтобы открыть доступ большему числу пользователей, подпишитесь на Quvo Protect Plus.',
  common_share_device_limit_plus: 'Больше никому открыть доступ нельзя.',
  common_learn_more_button: 'Подробнее',

  // A device that is shared with me
  shared_device: 'Общее устройство',
  deviceshare_sharepermissions_shared_by: 'Доступ от {{name}}',
  deviceshare_sharepermissions_shared_access: 'Вам доступно',
  deviceshare_sharepermissions_request_access: 'Запросить доступ',
  deviceshare_neterror_12100: 'QR-код недействителен',
  deviceshare_neterror_14207: 'Срок действия QR-кода истек',
  deviceshare_neterror_14210: 'Запрос доступа ожидает ответа',
  deviceshare_neterror_toast: 'Не удалось выполнить действие. Сетевая ошибка.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Отклонить',
  homepage_device_share_invitation_popup_declined: 'Отклонено',
  device_share_state_invalid: 'Не действует',
  homepage_device_share_invitation_popup_users_max: 'Больше никому открыть доступ нельзя',
  homepage_device_share_invitation_popup_already_in_account: 'Это устройство уже есть в вашем аккаунте',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Временный доступ',
  user_tool_temporary_share_tips:
    'Пользователи получат доступ ко всем функциям вашего устройства на 20 минут. Помните о своей конфиденциальности.',
  user_tool_temporary_share_countdown: 'Осталось: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} мин',
  user_tool_temporary_share_seconds: '{{seconds}} с',
  'share.emptyTip': 'Доступ пока никому не открыт',
  user_tool_temporary_share_detail_countdown: 'До конца временного доступа осталось: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Приняв приглашение, пользователь сможет пользоваться этими устройствами',
  user_tool_temporary_share_detail_cancel: 'Закрыть доступ',
  home_details_invite_member_with_account_disinvite_1: 'Отозвать',
  user_tool_temporary_share_detail_cancel_tips:
    'Пользователь больше не сможет пользоваться устройством. Закрыть доступ?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Приглашение, которое получил пользователь, перестанет действовать.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Временный доступ закрыт',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Не удалось закрыть временный доступ',
  add_device_iot_type_title: 'Выбор устройства',
  user_tool_temporary_share_add_confirm_popup:
    'Доступ к этому устройству получит {{account}}. Он действует 20 минут. Продолжить?',
};

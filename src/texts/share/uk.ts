/*
 * Gives the Ukrainian wording for granting, limiting and closing access to a device. Most of these
 * texts speak of access rather than of sharing, and a new text should keep to that so the screens
 * agree with each other. The table is plain data: a key leads to a string, and names in double
 * braces are left for the caller to fill. Its annotation relies on the type of en, so a new key
 * starts there and is then worded here. The type-only imports leave no trace in the running
 * program.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Ukrainian nouns change with the number: 1 хвилина, 2 хвилини, 20 хвилин. The fixed 20 can
 * therefore use the full word, while {{minutes}} and {{seconds}} take the short "хв" and "с",
 * which suit 1, 2 or 20 alike. Gender matters too: device_share_state_invalid is neuter, as the
 * word for invitation is, while deviceshare_neterror_12100 is masculine for the QR code, so one
 * cannot stand in for the other. The curly apostrophe inside words such as "зв’язком" does not
 * close the single-quoted string as a straight one would. Removing a user ("Вилучити") and
 * deleting recordings ("Видаляти") use different verbs.
 */
export const uk: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Доступ до пристрою',
  deviceshare_shareduser_model: 'Модель',
  deviceshare_qr_code_share: 'Доступ за QR-кодом',
  share_shareListTitle_component_e5db5d: 'Хто має доступ',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Доступу поки ніхто не має',
  deviceshare_inviting: 'запрошується',
  device_setting_share_users_waiting: 'Очікування',
  share_cancelInviting_component_e5db5d: 'Відкликати',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Якщо вилучити користувача, він більше не зможе користуватися вашим пристроєм. Продовжити?',
  deviceshare_common_remove: 'Вилучити',
  deviceshare_intercccount_cancel_suc: 'Запрошення відкликано',
  share_deleteSuccess_component_e5db5d: 'Доступ закрито',

  // Finding the account to share with
  device_settings_share_list_title: 'Кому надати доступ',
  device_setting_share_device_share_with_email: 'Вказати ел. пошту',
  device_setting_share_device_share_with_phone: 'Вказати номер телефону',
  device_settings_share_not_to_self: 'Не можна надати доступ самому собі',
  deviceshare_interaccount_already_shared: 'Доступ уже надано',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Виберіть, що дозволити користувачеві:',
  deviceshare_sharepermissions_1: '1. Надаючи доступ до пристрою, дбайте про свою приватність.',
  deviceshare_sharepermissions_2:
    '2. Користувачі з доступом не можуть, наприклад, відв’язати чи оновити пристрій, налаштувати мережу та керувати записом звуку.',
  common_share_device_live_video: 'Прямий ефір',
  common_share_device_alarm: 'Тривога',
  common_share_device_management: 'Керування',
  deviceshare_sharepermissions_home_security_accessory: 'Пристрої охорони дому',
  common_share_device_live_view: 'Перегляд прямого ефіру',
  common_share_device_basic_device_functions: 'Основні функції пристрою',
  common_share_device_events: 'Події',
  common_share_device_cloud_recordings: 'Записи в хмарі',
  common_share_device_local_recordings: 'Записи на пристрої',
  common_share_device_cloud_recording_management: 'Керування записами в хмарі',
  device_manager_device_manager: 'Керування пристроєм',
  deviceshare_sharepermissions_smart_accessory: 'Розумні аксесуари',
  deviceshare_sharepermissions_unlock_door: 'Відмикання дверей',
  common_share_device_watch_live_video: 'Дивитися відео з пристрою в прямому ефірі',
  common_share_device_access_basic_deivce_functions:
    'Користуватися основними функціями пристрою: двостороннім зв’язком, поворотом і зумом, відповіддю на виклик тощо.',
  common_share_device_receive_notifications: 'Отримувати сповіщення та редагувати повідомлення про події',
  common_share_device_view_edit_cloud_recordings: 'Переглядати та редагувати записи в хмарі',
  common_share_device_view_local_recording: 'Переглядати записи, збережені на пристрої',
  common_share_device_configure_device_settings: 'Змінювати більшість налаштувань пристрою',
  common_share_device_delete_cloud_recordings: 'Видаляти записи в хмарі',
  deviceshare_sharepermissions_smart_accessory_2:
    'Керувати охоронними аксесуарами та змінювати всі їхні налаштування',
  deviceshare_sharepermissions_unlock_door_2: 'Відмикати двері через застосунок',
  mobile_common_success: 'Готово',
  'share.invited': 'запрошення надіслано',
  share_invitedFailTip_component_e5db5d: 'Не вдалося надати доступ до пристрою',
  common_share_device_limit_general:
    'Щоб надати доступ більшій кількості користувачів, підпишіться на Quvo Protect.',
  common_share_device_limit_basic:
    'Щоб надати доступ більшій кількості користувачів, підпишіться на Quvo Protect Plus.',
  common_share_device_limit_plus: 'Більше нікому надати доступ не можна.',
  common_learn_more_button: 'Докладніше',

  // A device that is shared with me
  shared_device: 'Спільний пристрій',
  deviceshare_sharepermissions_shared_by: 'Доступ від {{name}}',
  deviceshare_sharepermissions_shared_access: 'Надані права',
  deviceshare_sharepermissions_request_access: 'Попросити доступ',
  deviceshare_neterror_12100: 'QR-код недійсний',
  deviceshare_neterror_14207: 'Термін дії QR-коду минув',
  deviceshare_neterror_14210: 'Запит на доступ очікує відповіді',
  deviceshare_neterror_toast: 'Не вдалося виконати дію. Помилка мережі.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Відхилити',
  homepage_device_share_invitation_popup_declined: 'Відхилено',
  device_share_state_invalid: 'Недійсне',
  homepage_device_share_invitation_popup_users_max: 'Більше нікому надати доступ не можна',
  homepage_device_share_invitation_popup_already_in_account: 'Цей пристрій уже є у вашому обліковому записі',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Тимчасовий доступ',
  user_tool_temporary_share_tips:
    'Користувачі отримають доступ до всіх функцій вашого пристрою на 20\u00a0хвилин. Дбайте про свою приватність.',
  user_tool_temporary_share_countdown: 'Залишилося: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} хв',
  user_tool_temporary_share_seconds: '{{seconds}} с',
  'share.emptyTip': 'Доступу поки ніхто не має',
  user_tool_temporary_share_detail_countdown: 'До кінця тимчасового доступу залишилося: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Прийнявши запрошення, користувач зможе користуватися цими пристроями',
  user_tool_temporary_share_detail_cancel: 'Закрити доступ',
  home_details_invite_member_with_account_disinvite_1: 'Відкликати',
  user_tool_temporary_share_detail_cancel_tips:
    'Користувач більше не зможе користуватися пристроєм. Закрити доступ?',
  user_tool_temporary_share_waiting_disinvite_tips: 'Запрошення, яке отримав користувач, перестане діяти.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Тимчасовий доступ закрито',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Не вдалося закрити тимчасовий доступ',
  add_device_iot_type_title: 'Вибір пристрою',
  user_tool_temporary_share_add_confirm_popup:
    '{{account}} отримає доступ до цього пристрою на 20\u00a0хвилин. Продовжити?',
};

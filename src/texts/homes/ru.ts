/*
 * Provides the Russian side of the home, member, invitation, room and device texts as a single
 * exported object without any logic. Each entry pairs a key, which code uses to ask for a text,
 * with the wording the user reads. The type comes from the English table through a shared generic,
 * so a change to the English keys should be followed by a look at this table too. Since those
 * imports exist only for the type checker, the strings here stand on their own at run time, and
 * nothing in this module falls back to English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Russian nouns change their ending with their role, so the room texts place the name after a
 * colon: 'Удалить: {{name}}' filled with Кухня gives 'Удалить: Кухня', whereas without the colon
 * the sentence would need 'Кухню'. Keep that pattern for new texts that take a name. Written-in
 * numbers also govern endings: 'через 10 минут' would become 'через 2 минуты'. Some strings rely
 * on a neighbour, such as the second member removal text, whose 'он' points back to the member
 * named in the first. The two create_new_home keys differ here, 'Создать дом' and 'Новый дом', so
 * one cannot stand in for the other.
 */
export const ru: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Групповое управление',
  'familyManagement:exit_button': 'Выйти',
  'familyManagement:failMsg': 'Не удалось удалить',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Указать',
  'familyManagement:home_details_add_people': 'Добавить людей',
  'familyManagement:home_details_all_devices': 'Все устройства',
  'familyManagement:home_details_delete_home_button': 'Удалить дом',
  'familyManagement:home_details_delete_home_fail_popup':
    'Не удалось удалить. Чтобы удалить этот дом, убедитесь, что к нему не привязано ни одно устройство.',
  'familyManagement:home_details_delete_home_popup': 'После удаления:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Все данные о доме будут удалены без возможности восстановления.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Никто из участников, кроме вас, не сможет просматривать устройства этого дома и управлять ими.',
  'familyManagement:home_details_delete_home_popup_title': 'Удалить этот дом?',
  'familyManagement:home_details_get_location_fail': 'Не удалось определить ваше местоположение',
  'familyManagement:home_details_home_location': 'Адрес',
  'familyManagement:home_details_home_member_copy_link': 'Копировать ссылку',
  'familyManagement:home_details_home_member_invite_share': 'Отправить',
  'familyManagement:home_details_home_member_invite_tips':
    'Участники этого дома могут управлять всеми устройствами и настраивать их. Помните о своей конфиденциальности.',
  'familyManagement:home_details_home_member_invite_with': 'Как пригласить участника',
  'familyManagement:home_details_home_member_list': 'Участники',
  'familyManagement:home_details_home_member_me': '{{name}} (я)',
  'familyManagement:home_details_home_name': 'Название',
  'familyManagement:home_details_no_location_yet': 'Адрес не указан',
  'familyManagement:home_details_no_google_maps': 'Карты Google недоступны',
  'familyManagement:home_details_no_google_services': 'Ваш телефон не поддерживает сервисы Google.',
  'familyManagement:home_details_room_manage': 'Комнаты',
  'familyManagement:home_details_select_home_location': 'Адрес дома',
  'familyManagement:my_location': 'Моё местоположение',
  'familyManagement:home_manage_create_new_home': 'Создать дом',
  'familyManagement:home_manage_create_upper_limit_reached': 'К сожалению, больше домов создать нельзя.',
  'familyManagement:home_manage_join_home': 'Присоединиться к дому',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Скопировано',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Такого дома нет.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'К сожалению, вы не можете присоединиться к другим домам.',
  'familyManagement:home_manage_member_exit_home': 'Выйти из этого дома?',
  'familyManagement:home_manage_member_exit_home_button': 'Выйти из дома',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Не удалось выйти',
  'familyManagement:home_manage_member_exit_home_popup':
    'После выхода вы не сможете просматривать устройства этого дома и управлять ими.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Вы вышли из дома',
  'familyManagement:homepage_home_mode_my_home': 'Мой дом',
  'familyManagement:homepage_manage_home_title': 'Управление домами',
  'familyManagement:message_personal_removed_from_home_title': 'Вас исключили из дома.',
  'familyManagement:mobile_common_plz_input': 'Введите текст',
  'familyManagement:save_fail': 'Не удалось сохранить.',
  'familyManagement:successMsg': 'Удалено.',
  'familyManagement:mobile_common_permission_explain_location':
    'Разрешите доступ к геоданным, чтобы пользоваться функциями, которые зависят от местоположения.',

  // One member
  'memberDetail:home_details_home_member': 'Участник',
  'memberDetail:home_details_home_member_owner_tips':
    'Владелец может добавлять и убирать устройства и участников общего дома и управлять ими.',
  'memberDetail:home_details_home_member_remove_button': 'Исключить участника',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Не удалось исключить',
  'memberDetail:home_details_home_member_remove_popup_1': 'Исключить этого участника?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'После этого он не сможет управлять устройствами этого дома.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Участник исключен',
  'memberDetail:home_details_home_member_role': 'Роль',
  'memberDetail:home_details_home_owner': 'Владелец',
  'memberDetail:home_details_home_waiting': 'Ожидание',
  'memberDetail:home_details_home_invalid': 'Не действует',
  'memberDetail:remove_popup_remove': 'Исключить',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Отозвать',
  'share:invited': 'приглашение отправлено',
  'share:interAccountStr7': 'Пригласить снова',
  'share:interAccountStr8': 'Указать эл. почту',
  'share:interAccountStr9': 'Указать номер телефона',
  'share:interAccountStr12': 'Нельзя пригласить самого себя',
  'share:interAccountStr13': 'Удалено',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Достигнуто предельное число участников.',
  'share:interAccountStr19': 'Приглашение будет отправлено {{account}}',
  'share:interAccountStr20': 'Нельзя пригласить пользователей, которые еще не пользовались функцией «Дом».',
  'share:interAccountStr21': 'Не удалось выполнить действие. Закройте эту страницу и попробуйте еще раз.',
  'share:interAccountStr22': 'К сожалению, вы не можете присоединиться к другим домам',
  'share:interAccountStr23':
    'Приглашение по аккаунту получат только те, у кого последняя версия приложения. Остальных пригласите с помощью кода приглашения.',
  'share:homeDetailsInviteMemberWithAccount': 'Аккаунт',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Приглашение в дом',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Код приглашения перестанет действовать, и получатель не сможет присоединиться к этому дому.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Вы уже состоите в этом доме.',

  // Joining a home
  'joinFamily:agree_button': 'Разрешить',
  'joinFamily:agreed': 'Разрешено',
  'joinFamily:apply_invalid': 'Срок запроса истек',
  'joinFamily:apply_repeat': 'Запрос ожидает ответа',
  'joinFamily:home_manage_join_home_already_join_toast': 'Вы уже участник этого дома.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Код приглашения',
  'joinFamily:home_manage_join_home_has_sent': 'Ваш запрос отправлен.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Присоединившись к дому, вы сможете просматривать его устройства, управлять ими и настраивать их.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Срок кода приглашения истек',
  'joinFamily:home_manage_join_home_join_button': 'Вступить',
  'joinFamily:home_manage_join_home_tips': 'Попросите приглашение у владельца этого дома.',
  'joinFamily:invalid': 'Срок истек',
  'joinFamily:message_personal_join_home_suc_toast': 'Новый участник присоединился',
  'joinFamily:wrongCode': 'Неверный код приглашения',
  'joinFamily:reject_button': 'Отклонить',
  'joinFamily:rejected': 'Отклонено',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Слишком много неудачных попыток ввода кода. Повторите попытку через 10 минут.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Столовая',
  'createFamily:home_details_add_room_fail_toast': 'Не удалось создать. Попробуйте еще раз.',
  'createFamily:home_details_add_room_kitchen': 'Кухня',
  'createFamily:home_details_add_room_living_room': 'Гостиная',
  'createFamily:home_details_add_room_primary_bedroom': 'Главная спальня',
  'createFamily:home_details_add_room_secondary_bedroom': 'Вторая спальня',
  'createFamily:home_details_add_room_suc_toast': 'Создано',
  'roomManager:home_details_set_room_name': 'Название комнаты',
  'createFamily:home_manage_create_new_home': 'Новый дом',
  'roomManager:home_details_add_room_title': 'Добавить комнату',

  // Rooms
  'roomManager:edit': 'Порядок и удаление комнат',
  'roomManager:delete': 'Удалить: {{name}}',
  'roomManager:put_in': 'Поместить в комнату: {{name}}',
  'roomManager:take_out': 'Убрать из комнаты: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Не удалось создать. Попробуйте еще раз.',
  'roomManager:home_details_add_room_suc_toast': 'Создано',
  'roomManager:home_details_add_room_upper_limit': 'Достигнуто предельное число комнат.',
  'roomManager:home_details_room_manage_null': 'Комнат пока нет',
  'roomManager:home_details_home_manage_null': 'Домов пока нет',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Можно создать не более 32 комнат. Удалите некоторые комнаты и сохраните настройки.',
  'roomManager:home_details_set_room': 'Настройки комнаты',
  'roomManager:home_details_set_room_not_selected_device': 'Устройства не в этой комнате',
  'roomManager:home_details_set_room_selected_device': 'Выбранные устройства',
  'roomManager:home_group_create_selected_channels_none': 'Не выбрано ни одного устройства.',
  'roomManager:input_placeholder': 'Введите текст',

  // Devices of a home
  'allDevice:common_no_devices': 'Нет устройств',
  'allDevice:device_sort_disable_tip': 'Устройств слишком много, поэтому их порядок изменить нельзя.',
  'allDevice:allDevicesStr1': 'Некоторые устройства нельзя перенести в другой дом. Они останутся здесь.',
  'allDevice:allDevicesStr2': 'В другой дом',
  'allDevice:allDevicesStr3': 'Выбор дома',
  'allDevice:allDevicesStr4': 'Выбор комнаты',
  'allDevice:allDevicesStr5': 'Пока не решено',
  'allDevice:allDevicesStr6': 'Переместить устройство',
  'allDevice:allDevicesStr7': 'В новую комнату',
  'allDevice:allDevicesStr8': 'Перемещено',
  'allDevice:allDevicesStr9': 'Этого устройства нет в вашем аккаунте',
  'allDevice:allDevicesStr10': 'Такой комнаты нет.',
  'allDevice:allDevicesStr11': 'Не удалось переместить устройство. Попробуйте еще раз.',
  'allDevice:home_all_device_long_press_order_tips':
    'Нажмите и удерживайте, затем перетащите, чтобы изменить порядок устройств',
  'allDevice:home_details_order_devices': 'Порядок устройств',
};

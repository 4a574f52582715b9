/*
 * Holds the Bulgarian wording for managing homes: their members, invitations, join requests, rooms
 * and devices. It is one flat object without logic, in which a caller finds a text by its full
 * key, prefix included. Both imports are type-only and vanish when compiled, so loading this table
 * doesn't load the English one; English serves only as the shape that the annotation is built
 * from. Names in double braces are plain characters here and stay in the text until the code that
 * displays it replaces them.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The full key matters, since equal endings can carry different texts: home_manage_create_new_home
 * is 'Създаване на дом' under familyManagement but 'Нов дом' under createFamily. Prefixes don't
 * strictly follow the section comments either; createFamily:confirm sits among the homes and
 * roomManager:home_details_set_room_name under creating a home, so search by key. Keep {{name}}
 * and {{account}} spelled exactly so. In put_in and take_out the name follows a colon, which lets
 * it stand uninflected: with "Лампа", put_in reads "Добавяне в стаята: Лампа". The limits of 32
 * rooms and 10 minutes are typed into the sentences and don't follow a change made elsewhere.
 */
export const bg: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Групово управление',
  'familyManagement:exit_button': 'Напускане',
  'familyManagement:failMsg': 'Изтриването не успя',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Задаване',
  'familyManagement:home_details_add_people': 'Добавяне на хора',
  'familyManagement:home_details_all_devices': 'Всички устройства',
  'familyManagement:home_details_delete_home_button': 'Изтриване на дома',
  'familyManagement:home_details_delete_home_fail_popup':
    'Изтриването не успя. За да изтриете този дом, уверете се, че към него няма свързани устройства.',
  'familyManagement:home_details_delete_home_popup': 'След изтриването:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Всички данни за дома ще бъдат изтрити безвъзвратно.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Освен вас никой от членовете няма да може да вижда и управлява устройствата в този дом.',
  'familyManagement:home_details_delete_home_popup_title': 'Искате ли да изтриете този дом?',
  'familyManagement:home_details_get_location_fail': 'Местоположението ви не можа да се определи',
  'familyManagement:home_details_home_location': 'Адрес',
  'familyManagement:home_details_home_member_copy_link': 'Копиране на връзката',
  'familyManagement:home_details_home_member_invite_share': 'Изпращане',
  'familyManagement:home_details_home_member_invite_tips':
    'Членовете на този дом могат да управляват и настройват всички устройства. Пазете поверителността си.',
  'familyManagement:home_details_home_member_invite_with': 'Покана на член чрез',
  'familyManagement:home_details_home_member_list': 'Членове',
  'familyManagement:home_details_home_member_me': '{{name}} (аз)',
  'familyManagement:home_details_home_name': 'Име',
  'familyManagement:home_details_no_location_yet': 'Още няма адрес',
  'familyManagement:home_details_no_google_maps': 'Google Карти не са достъпни',
  'familyManagement:home_details_no_google_services': 'Вашият телефон не поддържа услугите на Google Play.',
  'familyManagement:home_details_room_manage': 'Стаи',
  'familyManagement:home_details_select_home_location': 'Адрес на дома',
  'familyManagement:my_location': 'Моето местоположение',
  'familyManagement:home_manage_create_new_home': 'Създаване на дом',
  'familyManagement:home_manage_create_upper_limit_reached':
    'За съжаление не можете да създадете повече домове.',
  'familyManagement:home_manage_join_home': 'Присъединяване към дом',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Копирано',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Няма такъв дом.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'За съжаление не можете да се присъедините към повече домове.',
  'familyManagement:home_manage_member_exit_home': 'Искате ли да напуснете този дом?',
  'familyManagement:home_manage_member_exit_home_button': 'Напускане на дома',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Напускането не успя',
  'familyManagement:home_manage_member_exit_home_popup':
    'След като напуснете, няма да можете да виждате и управлявате устройствата в този дом.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Напуснахте дома',
  'familyManagement:homepage_home_mode_my_home': 'Моят дом',
  'familyManagement:homepage_manage_home_title': 'Управление на домовете',
  'familyManagement:message_personal_removed_from_home_title': 'Премахнаха ви от дома.',
  'familyManagement:mobile_common_plz_input': 'Въведете текст',
  'familyManagement:save_fail': 'Запазването не успя.',
  'familyManagement:successMsg': 'Изтрито.',
  'familyManagement:mobile_common_permission_explain_location':
    'Разрешете достъп до местоположението, за да използвате функциите, които зависят от него.',

  // One member
  'memberDetail:home_details_home_member': 'Член',
  'memberDetail:home_details_home_member_owner_tips':
    'Собственикът може да добавя, премахва и управлява устройствата и членовете на споделения дом.',
  'memberDetail:home_details_home_member_remove_button': 'Премахване на члена',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Премахването не успя',
  'memberDetail:home_details_home_member_remove_popup_1': 'Искате ли да премахнете този член?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'След това той няма да може да управлява устройствата в този дом.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Членът е премахнат',
  'memberDetail:home_details_home_member_role': 'Роля',
  'memberDetail:home_details_home_owner': 'Собственик',
  'memberDetail:home_details_home_waiting': 'Изчаква се',
  'memberDetail:home_details_home_invalid': 'Невалидна',
  'memberDetail:remove_popup_remove': 'Премахване',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Отмяна',
  'share:invited': 'поканен',
  'share:interAccountStr7': 'Нова покана',
  'share:interAccountStr8': 'Покана по имейл',
  'share:interAccountStr9': 'Покана по телефонен номер',
  'share:interAccountStr12': 'Не можете да поканите себе си',
  'share:interAccountStr13': 'Изтрито',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Достигнат е максималният брой членове.',
  'share:interAccountStr19': 'Поканата ще бъде изпратена на {{account}}',
  'share:interAccountStr20': 'Не можете да поканите потребители, които още не са използвали функцията „Дом“.',
  'share:interAccountStr21': 'Действието не успя. Излезте от тази страница и опитайте отново.',
  'share:interAccountStr22': 'За съжаление не можете да се присъедините към повече домове',
  'share:interAccountStr23':
    'Само членове с най-новата версия на приложението получават поканата в акаунта си. Останалите поканете с код за покана.',
  'share:homeDetailsInviteMemberWithAccount': 'Акаунт',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Покана в дома',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'След отмяната кодът за покана вече няма да важи и получателят няма да може да се присъедини към този дом.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Вече сте в този дом.',

  // Joining a home
  'joinFamily:agree_button': 'Одобряване',
  'joinFamily:agreed': 'Одобрено',
  'joinFamily:apply_invalid': 'Заявката е изтекла',
  'joinFamily:apply_repeat': 'Заявката чака отговор',
  'joinFamily:home_manage_join_home_already_join_toast': 'Вече сте член на този дом.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Код за покана',
  'joinFamily:home_manage_join_home_has_sent': 'Заявката ви е изпратена.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'След като се присъедините към този дом, ще можете да виждате, управлявате и настройвате устройствата в него.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Кодът за покана е изтекъл',
  'joinFamily:home_manage_join_home_join_button': 'Присъединяване',
  'joinFamily:home_manage_join_home_tips': 'Поискайте покана от собственика на този дом.',
  'joinFamily:invalid': 'Изтекла',
  'joinFamily:message_personal_join_home_suc_toast': 'Присъедини се нов член',
  'joinFamily:wrongCode': 'Кодът за покана е неправилен',
  'joinFamily:reject_button': 'Отхвърляне',
  'joinFamily:rejected': 'Отхвърлено',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Твърде много опити с невалиден код. Опитайте отново след 10 минути.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Трапезария',
  'createFamily:home_details_add_room_fail_toast': 'Създаването не успя. Опитайте отново.',
  'createFamily:home_details_add_room_kitchen': 'Кухня',
  'createFamily:home_details_add_room_living_room': 'Дневна',
  'createFamily:home_details_add_room_primary_bedroom': 'Главна спалня',
  'createFamily:home_details_add_room_secondary_bedroom': 'Втора спалня',
  'createFamily:home_details_add_room_suc_toast': 'Създадено',
  'roomManager:home_details_set_room_name': 'Име на стаята',
  'createFamily:home_manage_create_new_home': 'Нов дом',
  'roomManager:home_details_add_room_title': 'Добавяне на стая',

  // Rooms
  'roomManager:edit': 'Подреждане и изтриване на стаи',
  'roomManager:delete': 'Изтриване на {{name}}',
  'roomManager:put_in': 'Добавяне в стаята: {{name}}',
  'roomManager:take_out': 'Премахване от стаята: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Създаването не успя. Опитайте отново.',
  'roomManager:home_details_add_room_suc_toast': 'Създадено',
  'roomManager:home_details_add_room_upper_limit': 'Достигнат е максималният брой стаи.',
  'roomManager:home_details_room_manage_null': 'Още няма стаи',
  'roomManager:home_details_home_manage_null': 'Още няма домове',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Могат да се създадат най-много 32 стаи. Изтрийте някои стаи и запазете настройките.',
  'roomManager:home_details_set_room': 'Настройки на стаята',
  'roomManager:home_details_set_room_not_selected_device': 'Устройства извън тази стая',
  'roomManager:home_details_set_room_selected_device': 'Избрани устройства',
  'roomManager:home_group_create_selected_channels_none': 'Не е избрано устройство.',
  'roomManager:input_placeholder': 'Въведете текст',

  // Devices of a home
  'allDevice:common_no_devices': 'Няма устройства',
  'allDevice:device_sort_disable_tip': 'Устройствата са твърде много, затова не могат да се подреждат.',
  'allDevice:allDevicesStr1': 'Някои от устройствата не могат да се преместят в друг дом. Те остават тук.',
  'allDevice:allDevicesStr2': 'Преместване в друг дом',
  'allDevice:allDevicesStr3': 'Избор на дом',
  'allDevice:allDevicesStr4': 'Избор на стая',
  'allDevice:allDevicesStr5': 'Още не е решено',
  'allDevice:allDevicesStr6': 'Преместване',
  'allDevice:allDevicesStr7': 'Преместване в нова стая',
  'allDevice:allDevicesStr8': 'Преместено',
  'allDevice:allDevicesStr9': 'Устройството не е във вашия акаунт',
  'allDevice:allDevicesStr10': 'Няма такава стая.',
  'allDevice:allDevicesStr11': 'Устройството не можа да се премести. Опитайте отново.',
  'allDevice:home_all_device_long_press_order_tips':
    'Натиснете продължително и плъзнете, за да промените подредбата на устройствата',
  'allDevice:home_details_order_devices': 'Подредба на устройствата',
};

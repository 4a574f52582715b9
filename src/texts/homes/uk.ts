/*
 * Supplies the Ukrainian wording for homes and for the people, rooms and devices in them. The
 * module does no work beyond building one exported object of strings, and whoever reads it picks a
 * text by key and fills in any token in double braces. Its two imports exist for type checking
 * only and are erased from the output. The English table shapes the type, while the phrasing is
 * free to differ: several questions and titles are shorter here, and some lean on the text shown
 * next to them.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Групове керування',
  'familyManagement:exit_button': 'Вийти',
  'familyManagement:failMsg': 'Не вдалося видалити',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Вказати',
  'familyManagement:home_details_add_people': 'Додати людей',
  'familyManagement:home_details_all_devices': 'Усі пристрої',
  'familyManagement:home_details_delete_home_button': 'Видалити дім',
  'familyManagement:home_details_delete_home_fail_popup':
    'Не вдалося видалити. Щоб видалити цей дім, переконайтеся, що до нього не прив’язано жодного пристрою.',
  'familyManagement:home_details_delete_home_popup': 'Після видалення:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Усі дані про дім буде видалено, і відновити їх не можна.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Ніхто з учасників, крім вас, не зможе переглядати пристрої цього дому та керувати ними.',
  'familyManagement:home_details_delete_home_popup_title': 'Видалити цей дім?',
  'familyManagement:home_details_get_location_fail': 'Не вдалося визначити ваше місцезнаходження',
  'familyManagement:home_details_home_location': 'Адреса',
  'familyManagement:home_details_home_member_copy_link': 'Копіювати посилання',
  'familyManagement:home_details_home_member_invite_share': 'Надіслати',
  'familyManagement:home_details_home_member_invite_tips':
    'Учасники цього дому можуть керувати всіма пристроями та налаштовувати їх. Дбайте про свою приватність.',
  'familyManagement:home_details_home_member_invite_with': 'Як запросити учасника',
  'familyManagement:home_details_home_member_list': 'Учасники',
  'familyManagement:home_details_home_member_me': '{{name}} (я)',
  'familyManagement:home_details_home_name': 'Назва',
  'familyManagement:home_details_no_location_yet': 'Адресу не вказано',
  'familyManagement:home_details_no_google_maps': 'Карти Google недоступні',
  'familyManagement:home_details_no_google_services': 'Ваш телефон не підтримує сервіси Google.',
  'familyManagement:home_details_room_manage': 'Кімнати',
  'familyManagement:home_details_select_home_location': 'Адреса дому',
  'familyManagement:my_location': 'Моє місцезнаходження',
  'familyManagement:home_manage_create_new_home': 'Створити дім',
  'familyManagement:home_manage_create_upper_limit_reached': 'На жаль, більше домів створити не можна.',
  'familyManagement:home_manage_join_home': 'Приєднатися до дому',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Скопійовано',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Такого дому немає.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'На жаль, ви не можете приєднатися до інших домів.',
  'familyManagement:home_manage_member_exit_home': 'Вийти з цього дому?',
  'familyManagement:home_manage_member_exit_home_button': 'Вийти з дому',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Не вдалося вийти',
  'familyManagement:home_manage_member_exit_home_popup':
    'Після виходу ви не зможете переглядати пристрої цього дому та керувати ними.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Ви вийшли з дому',
  'familyManagement:homepage_home_mode_my_home': 'Мій дім',
  'familyManagement:homepage_manage_home_title': 'Керування домами',
  'familyManagement:message_personal_removed_from_home_title': 'Вас вилучили з дому.',
  'familyManagement:mobile_common_plz_input': 'Введіть текст',
  'familyManagement:save_fail': 'Не вдалося зберегти.',
  'familyManagement:successMsg': 'Видалено.',
  'familyManagement:mobile_common_permission_explain_location':
    'Дозвольте доступ до геоданих, щоб користуватися функціями, які залежать від місцезнаходження.',

  // One member
  'memberDetail:home_details_home_member': 'Учасник',
  'memberDetail:home_details_home_member_owner_tips':
    'Власник може додавати та прибирати пристрої й учасників спільного дому і керувати ними.',
  'memberDetail:home_details_home_member_remove_button': 'Вилучити учасника',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Не вдалося вилучити',
  'memberDetail:home_details_home_member_remove_popup_1': 'Вилучити цього учасника?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Після цього він не зможе керувати пристроями цього дому.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Учасника вилучено',
  'memberDetail:home_details_home_member_role': 'Роль',
  'memberDetail:home_details_home_owner': 'Власник',
  'memberDetail:home_details_home_waiting': 'Очікування',
  'memberDetail:home_details_home_invalid': 'Недійсне',
  'memberDetail:remove_popup_remove': 'Вилучити',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Відкликати',
  'share:invited': 'запрошення надіслано',
  'share:interAccountStr7': 'Запросити знову',
  'share:interAccountStr8': 'Вказати ел.\u00a0пошту',
  'share:interAccountStr9': 'Вказати номер телефону',
  'share:interAccountStr12': 'Не можна запросити самого себе',
  'share:interAccountStr13': 'Видалено',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Досягнуто граничної кількості учасників.',
  'share:interAccountStr19': 'Запрошення буде надіслане {{account}}',
  'share:interAccountStr20': 'Не можна запросити користувачів, які ще не користувалися функцією «Дім».',
  'share:interAccountStr21': 'Не вдалося виконати дію. Закрийте цю сторінку і спробуйте ще раз.',
  'share:interAccountStr22': 'На жаль, ви не можете приєднатися до інших домів',
  'share:interAccountStr23':
    'Запрошення за обліковим записом отримають лише ті, хто має останню версію застосунку. Решту запросіть за допомогою коду запрошення.',
  'share:homeDetailsInviteMemberWithAccount': 'Обліковий запис',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Запрошення до дому',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Код запрошення перестане діяти, і отримувач не зможе приєднатися до цього дому.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Ви вже є в цьому домі.',

  // Joining a home
  'joinFamily:agree_button': 'Дозволити',
  'joinFamily:agreed': 'Дозволено',
  'joinFamily:apply_invalid': 'Термін дії запиту минув',
  'joinFamily:apply_repeat': 'Запит очікує відповіді',
  'joinFamily:home_manage_join_home_already_join_toast': 'Ви вже учасник цього дому.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Код запрошення',
  'joinFamily:home_manage_join_home_has_sent': 'Ваш запит надіслано.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Приєднавшись до дому, ви зможете переглядати його пристрої, керувати ними та налаштовувати їх.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Термін дії коду запрошення минув',
  'joinFamily:home_manage_join_home_join_button': 'Приєднатися',
  'joinFamily:home_manage_join_home_tips': 'Попросіть запрошення у власника цього дому.',
  'joinFamily:invalid': 'Термін дії минув',
  'joinFamily:message_personal_join_home_suc_toast': 'Новий учасник приєднався',
  'joinFamily:wrongCode': 'Неправильний код запрошення',
  'joinFamily:reject_button': 'Відхилити',
  'joinFamily:rejected': 'Відхилено',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Забагато невдалих спроб ввести код. Спробуйте ще раз через 10 хвилин.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Їдальня',
  'createFamily:home_details_add_room_fail_toast': 'Не вдалося створити. Спробуйте ще раз.',
  'createFamily:home_details_add_room_kitchen': 'Кухня',
  'createFamily:home_details_add_room_living_room': 'Вітальня',
  'createFamily:home_details_add_room_primary_bedroom': 'Головна спальня',
  'createFamily:home_details_add_room_secondary_bedroom': 'Друга спальня',
  'createFamily:home_details_add_room_suc_toast': 'Створено',
  'roomManager:home_details_set_room_name': 'Назва кімнати',
  'createFamily:home_manage_create_new_home': 'Новий дім',
  'roomManager:home_details_add_room_title': 'Додати кімнату',

  // Rooms
  'roomManager:edit': 'Порядок і видалення кімнат',
  'roomManager:delete': 'Видалити: {{name}}',
  'roomManager:put_in': 'Помістити в кімнату: {{name}}',
  'roomManager:take_out': 'Прибрати з кімнати: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Не вдалося створити. Спробуйте ще раз.',
  'roomManager:home_details_add_room_suc_toast': 'Створено',
  'roomManager:home_details_add_room_upper_limit': 'Досягнуто граничної кількості кімнат.',
  'roomManager:home_details_room_manage_null': 'Кімнат поки немає',
  'roomManager:home_details_home_manage_null': 'Домів поки немає',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Можна створити не більше ніж 32\u00a0кімнати. Видаліть деякі кімнати і збережіть налаштування.',
  'roomManager:home_details_set_room': 'Кімната',
  'roomManager:home_details_set_room_not_selected_device': 'Пристрої не в цій кімнаті',
  'roomManager:home_details_set_room_selected_device': 'Вибрані пристрої',
  'roomManager:home_group_create_selected_channels_none': 'Не вибрано жодного пристрою.',
  'roomManager:input_placeholder': 'Введіть текст',

  // Devices of a home
  'allDevice:common_no_devices': 'Немає пристроїв',
  'allDevice:device_sort_disable_tip': 'Пристроїв забагато, тому їхній порядок змінити не можна.',
  'allDevice:allDevicesStr1': 'Деякі пристрої не можна перенести до іншого дому. Вони залишаться тут.',
  'allDevice:allDevicesStr2': 'До іншого дому',
  'allDevice:allDevicesStr3': 'Вибір дому',
  'allDevice:allDevicesStr4': 'Вибір кімнати',
  'allDevice:allDevicesStr5': 'Ще не вирішено',
  'allDevice:allDevicesStr6': 'Перемістити пристрій',
  'allDevice:allDevicesStr7': 'До нової кімнати',
  'allDevice:allDevicesStr8': 'Переміщено',
  'allDevice:allDevicesStr9': 'Цього пристрою немає у вашому обліковому записі',
  'allDevice:allDevicesStr10': 'Такої кімнати немає.',
  'allDevice:allDevicesStr11': 'Не вдалося перемістити пристрій. Спробуйте ще раз.',
  'allDevice:home_all_device_long_press_order_tips':
    'Натисніть і утримуйте, а потім перетягніть, щоб змінити порядок пристроїв',
  'allDevice:home_details_order_devices': 'Порядок пристроїв',
};

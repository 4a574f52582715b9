/*
 * Supplies the Polish wording for homes, their members, invitations, rooms and devices. The module
 * only exports a constant table; choosing the language, looking up the key and filling the slots
 * happen in the code that uses it. Its type is derived from the English table through type-only
 * imports, which cost nothing at run time. Keys such as 'share:interAccountStr12' say nothing
 * about their message, so the Polish text has to be compared with the English entry of the same
 * key rather than judged from the key.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Slots for names stand after a colon because Polish nouns change their ending: with name
 * "Kuchnia", 'Usuń: {{name}}' gives the correct "Usuń: Kuchnia", whereas without the colon the
 * sentence would need "Kuchnię". Forms such as 'Utworzono' and 'Usunięto cię z domu.' are
 * impersonal, and 'Nie należysz już do tego domu' is in the present tense, so none of them has to
 * know the user's gender. Numbers written into the text also govern the noun: 'za 10 minut' would
 * become "za 3 minuty", so editing the number can mean editing the word after it.
 */
export const pl: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Sterowanie grupowe',
  'familyManagement:exit_button': 'Opuść',
  'familyManagement:failMsg': 'Nie udało się usunąć',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Ustaw',
  'familyManagement:home_details_add_people': 'Dodaj osoby',
  'familyManagement:home_details_all_devices': 'Wszystkie urządzenia',
  'familyManagement:home_details_delete_home_button': 'Usuń dom',
  'familyManagement:home_details_delete_home_fail_popup':
    'Nie udało się usunąć. Aby usunąć ten dom, upewnij się, że nie są z nim połączone żadne urządzenia.',
  'familyManagement:home_details_delete_home_popup': 'Po usunięciu:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Wszystkie informacje o domu zostaną nieodwracalnie usunięte.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Oprócz ciebie nikt z domowników nie będzie mógł oglądać urządzeń w tym domu ani nimi sterować.',
  'familyManagement:home_details_delete_home_popup_title': 'Czy na pewno chcesz usunąć ten dom?',
  'familyManagement:home_details_get_location_fail': 'Nie udało się ustalić twojej lokalizacji',
  'familyManagement:home_details_home_location': 'Lokalizacja',
  'familyManagement:home_details_home_member_copy_link': 'Kopiuj link',
  'familyManagement:home_details_home_member_invite_share': 'Wyślij',
  'familyManagement:home_details_home_member_invite_tips':
    'Domownicy mogą sterować wszystkimi urządzeniami i nimi zarządzać. Zadbaj o swoją prywatność.',
  'familyManagement:home_details_home_member_invite_with': 'Zaproś domownika przez',
  'familyManagement:home_details_home_member_list': 'Domownicy',
  'familyManagement:home_details_home_member_me': '{{name}} (ja)',
  'familyManagement:home_details_home_name': 'Nazwa',
  'familyManagement:home_details_no_location_yet': 'Brak lokalizacji',
  'familyManagement:home_details_no_google_maps': 'Nie można użyć Google Maps',
  'familyManagement:home_details_no_google_services': 'Ten telefon nie obsługuje usług Google Play.',
  'familyManagement:home_details_room_manage': 'Pokoje',
  'familyManagement:home_details_select_home_location': 'Lokalizacja domu',
  'familyManagement:my_location': 'Moja lokalizacja',
  'familyManagement:home_manage_create_new_home': 'Utwórz dom',
  'familyManagement:home_manage_create_upper_limit_reached': 'Nie możesz utworzyć więcej domów.',
  'familyManagement:home_manage_join_home': 'Dołącz do domu',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Skopiowano',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Ten dom nie istnieje.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Nie możesz dołączyć do większej liczby domów.',
  'familyManagement:home_manage_member_exit_home': 'Czy na pewno chcesz opuścić ten dom?',
  'familyManagement:home_manage_member_exit_home_button': 'Opuść ten dom',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Nie udało się opuścić domu',
  'familyManagement:home_manage_member_exit_home_popup':
    'Po opuszczeniu domu nie będziesz móc oglądać połączonych z nim urządzeń ani nimi sterować.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Nie należysz już do tego domu',
  'familyManagement:homepage_home_mode_my_home': 'Mój dom',
  'familyManagement:homepage_manage_home_title': 'Zarządzanie domami',
  'familyManagement:message_personal_removed_from_home_title': 'Usunięto cię z domu.',
  'familyManagement:mobile_common_plz_input': 'Wpisz tekst',
  'familyManagement:save_fail': 'Nie udało się zapisać.',
  'familyManagement:successMsg': 'Usunięto.',
  'familyManagement:mobile_common_permission_explain_location':
    'Zezwól na dostęp do lokalizacji, aby korzystać z usług zależnych od położenia.',

  // One member
  'memberDetail:home_details_home_member': 'Domownik',
  'memberDetail:home_details_home_member_owner_tips':
    'Właściciel może dodawać i usuwać urządzenia oraz domowników wspólnego domu i nimi zarządzać.',
  'memberDetail:home_details_home_member_remove_button': 'Usuń z domu',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Nie udało się usunąć z domu',
  'memberDetail:home_details_home_member_remove_popup_1': 'Czy na pewno chcesz usunąć tę osobę z domu?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Po usunięciu ta osoba nie będzie mogła sterować urządzeniami w tym domu.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Usunięto z domu',
  'memberDetail:home_details_home_member_role': 'Rola',
  'memberDetail:home_details_home_owner': 'Właściciel',
  'memberDetail:home_details_home_waiting': 'Oczekuje',
  'memberDetail:home_details_home_invalid': 'Nieważne',
  'memberDetail:remove_popup_remove': 'Usuń',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Wycofaj',
  'share:invited': 'zaproszono',
  'share:interAccountStr7': 'Zaproś ponownie',
  'share:interAccountStr8': 'Zaproś przez e-mail',
  'share:interAccountStr9': 'Zaproś na numer telefonu',
  'share:interAccountStr12': 'Nie możesz zaprosić siebie',
  'share:interAccountStr13': 'Usunięto',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Osiągnięto maksymalną liczbę domowników.',
  'share:interAccountStr19': 'Zaproszenie zostanie wysłane do {{account}}',
  'share:interAccountStr20':
    'Nie możesz zaprosić użytkowników, którzy jeszcze nie korzystali z funkcji domu.',
  'share:interAccountStr21': 'Operacja nie powiodła się. Opuść tę stronę i spróbuj ponownie.',
  'share:interAccountStr22': 'Nie możesz dołączyć do większej liczby domów',
  'share:interAccountStr23':
    'Zaproszenie na koncie otrzymają tylko osoby z najnowszą wersją aplikacji. Pozostałe zaproś kodem zaproszenia.',
  'share:homeDetailsInviteMemberWithAccount': 'Konto',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Zaproś domownika',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Po wycofaniu kod zaproszenia straci ważność, a odbiorca nie będzie mógł dołączyć do tego domu.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Należysz już do tego domu.',

  // Joining a home
  'joinFamily:agree_button': 'Zgadzam się',
  'joinFamily:agreed': 'Przyjęto',
  'joinFamily:apply_invalid': 'Prośba o dostęp wygasła',
  'joinFamily:apply_repeat': 'Prośba o dostęp czeka na odpowiedź',
  'joinFamily:home_manage_join_home_already_join_toast': 'Należysz już do tego domu.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Kod zaproszenia',
  'joinFamily:home_manage_join_home_has_sent': 'Twoja prośba została wysłana.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Gdy dołączysz do tego domu, możesz oglądać jego urządzenia, sterować nimi i nimi zarządzać.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Kod zaproszenia wygasł',
  'joinFamily:home_manage_join_home_join_button': 'Dołącz',
  'joinFamily:home_manage_join_home_tips': 'Poproś o zaproszenie właściciela tego domu.',
  'joinFamily:invalid': 'Wygasło',
  'joinFamily:message_personal_join_home_suc_toast': 'Dołączył nowy domownik',
  'joinFamily:wrongCode': 'Kod zaproszenia jest nieprawidłowy',
  'joinFamily:reject_button': 'Odrzuć',
  'joinFamily:rejected': 'Odrzucono',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Zbyt wiele nieprawidłowych prób wprowadzenia kodu. Spróbuj ponownie za 10 minut.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Jadalnia',
  'createFamily:home_details_add_room_fail_toast': 'Nie udało się utworzyć. Spróbuj ponownie.',
  'createFamily:home_details_add_room_kitchen': 'Kuchnia',
  'createFamily:home_details_add_room_living_room': 'Salon',
  'createFamily:home_details_add_room_primary_bedroom': 'Główna sypialnia',
  'createFamily:home_details_add_room_secondary_bedroom': 'Druga sypialnia',
  'createFamily:home_details_add_room_suc_toast': 'Utworzono',
  'roomManager:home_details_set_room_name': 'Nazwa pokoju',
  'createFamily:home_manage_create_new_home': 'Utwórz dom',
  'roomManager:home_details_add_room_title': 'Dodaj pokój',

  // Rooms
  'roomManager:edit': 'Uporządkuj lub usuń pokoje',
  'roomManager:delete': 'Usuń: {{name}}',
  'roomManager:put_in': 'Dodaj do pokoju: {{name}}',
  'roomManager:take_out': 'Usuń z pokoju: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Nie udało się utworzyć. Spróbuj ponownie.',
  'roomManager:home_details_add_room_suc_toast': 'Utworzono',
  'roomManager:home_details_add_room_upper_limit': 'Osiągnięto maksymalną liczbę pokoi.',
  'roomManager:home_details_room_manage_null': 'Nie ma jeszcze pokoi',
  'roomManager:home_details_home_manage_null': 'Nie ma jeszcze domu',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Można utworzyć do 32 pokoi. Usuń niektóre pokoje i zapisz ustawienia.',
  'roomManager:home_details_set_room': 'Ustawienia pokoju',
  'roomManager:home_details_set_room_not_selected_device': 'Urządzenia poza tym pokojem',
  'roomManager:home_details_set_room_selected_device': 'Wybrane urządzenia',
  'roomManager:home_group_create_selected_channels_none': 'Nie wybrano urządzenia.',
  'roomManager:input_placeholder': 'Wpisz tekst',

  // Devices of a home
  'allDevice:common_no_devices': 'Brak urządzeń',
  'allDevice:device_sort_disable_tip': 'Urządzeń jest zbyt wiele, aby zmieniać ich kolejność.',
  'allDevice:allDevicesStr1': 'Niektórych urządzeń nie można przenieść do innego domu. Pozostaną tutaj.',
  'allDevice:allDevicesStr2': 'Przenieś do innego domu',
  'allDevice:allDevicesStr3': 'Wybierz dom',
  'allDevice:allDevicesStr4': 'Wybierz pokój',
  'allDevice:allDevicesStr5': 'Jeszcze nie wiem',
  'allDevice:allDevicesStr6': 'Przenieś urządzenie',
  'allDevice:allDevicesStr7': 'Przenieś do innego pokoju',
  'allDevice:allDevicesStr8': 'Przeniesiono',
  'allDevice:allDevicesStr9': 'Tego urządzenia nie ma na twoim koncie',
  'allDevice:allDevicesStr10': 'Ten pokój nie istnieje.',
  'allDevice:allDevicesStr11': 'Nie udało się przenieść urządzenia. Spróbuj ponownie.',
  'allDevice:home_all_device_long_press_order_tips':
    'Przytrzymaj i przeciągnij, aby zmienić kolejność urządzeń',
  'allDevice:home_details_order_devices': 'Kolejność urządzeń',
};

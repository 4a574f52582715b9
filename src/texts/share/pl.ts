/*
 * Provides the Polish texts for handing a device to other users, choosing what they may do, and
 * withdrawing that access again. It is a constant table of strings that shareTexts exposes through
 * its pl entry. The type argument comes from the English table, and since type imports are erased,
 * neither import leaves a trace at run time. Some texts are complete sentences and others are
 * templates whose double-braced slots await a name, an account, a count or a time. Those templates
 * are worded so that the inserted value need not change its form.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Polish nouns change with case and number, which a slot cannot do. The confirm popup therefore
 * puts the dative on 'użytkownikowi' and leaves {{account}} as it is, and both countdowns place
 * {{time}} after a colon. The units are the abbreviations min and s, which stay the same for 1, 2
 * and 5, whereas the full word would need minuta, minuty or minut. So 12 minutes give '12 min' and
 * then 'Pozostały czas: 12 min'. Forms such as 'Wycofano' and 'Odebrano' name no person and so
 * avoid choosing a gender. The 20 minut are written into the tips and the popup.
 */
export const pl: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Udostępnij urządzenie',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Udostępnij kodem QR',
  share_shareListTitle_component_e5db5d: 'Współużytkownicy',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Brak współużytkowników',
  deviceshare_inviting: 'zaproszono',
  device_setting_share_users_waiting: 'Oczekuje',
  share_cancelInviting_component_e5db5d: 'Wycofaj',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Jeśli odbierzesz dostęp, użytkownik nie będzie już mógł korzystać z urządzenia. Kontynuować?',
  deviceshare_common_remove: 'Odbierz',
  deviceshare_intercccount_cancel_suc: 'Wycofano zaproszenie',
  share_deleteSuccess_component_e5db5d: 'Odebrano dostęp',

  // Finding the account to share with
  device_settings_share_list_title: 'Współużytkownik',
  device_setting_share_device_share_with_email: 'Udostępnij przez e-mail',
  device_setting_share_device_share_with_phone: 'Udostępnij na numer telefonu',
  device_settings_share_not_to_self: 'Nie można udostępnić samemu sobie',
  deviceshare_interaccount_already_shared: 'Już udostępniono',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Wybierz uprawnienia współużytkownika:',
  deviceshare_sharepermissions_1: '1. Udostępniając urządzenie, pamiętaj o swojej prywatności.',
  deviceshare_sharepermissions_2:
    '2. Współużytkownicy nie mogą między innymi odłączyć ani zaktualizować udostępnionego urządzenia, skonfigurować sieci ani sterować nagrywaniem dźwięku.',
  common_share_device_live_video: 'Obraz na żywo',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Zarządzanie',
  deviceshare_sharepermissions_home_security_accessory: 'Akcesoria do ochrony domu',
  common_share_device_live_view: 'Podgląd na żywo',
  common_share_device_basic_device_functions: 'Podstawowe funkcje urządzenia',
  common_share_device_events: 'Zdarzenia',
  common_share_device_cloud_recordings: 'Nagrania w chmurze',
  common_share_device_local_recordings: 'Nagrania lokalne',
  common_share_device_cloud_recording_management: 'Zarządzanie nagraniami w chmurze',
  device_manager_device_manager: 'Zarządzanie urządzeniem',
  deviceshare_sharepermissions_smart_accessory: 'Inteligentne akcesoria',
  deviceshare_sharepermissions_unlock_door: 'Otwieranie drzwi',
  common_share_device_watch_live_video: 'Oglądanie obrazu na żywo z urządzenia',
  common_share_device_access_basic_deivce_functions:
    'Korzystanie z podstawowych funkcji urządzenia, takich jak rozmowa w obie strony, obrót, pochylenie i zoom czy odbieranie połączeń',
  common_share_device_receive_notifications: 'Otrzymywanie powiadomień i edycja wiadomości o zdarzeniach',
  common_share_device_view_edit_cloud_recordings: 'Oglądanie i edycja nagrań zapisanych w chmurze',
  common_share_device_view_local_recording: 'Oglądanie nagrań zapisanych lokalnie',
  common_share_device_configure_device_settings: 'Zmiana większości ustawień urządzenia',
  common_share_device_delete_cloud_recordings: 'Usuwanie nagrań z chmury',
  deviceshare_sharepermissions_smart_accessory_2:
    'Sterowanie akcesoriami alarmowymi i zmiana wszystkich ich ustawień',
  deviceshare_sharepermissions_unlock_door_2: 'Otwieranie drzwi z aplikacji',
  mobile_common_success: 'Udało się',
  'share.invited': 'zaproszono',
  share_invitedFailTip_component_e5db5d: 'Nie udało się udostępnić urządzenia',
  common_share_device_limit_general:
    'Aby udostępnić urządzenie większej liczbie osób, subskrybuj Quvo Protect.',
  common_share_device_limit_basic:
    'Aby udostępnić urządzenie większej liczbie osób, subskrybuj Quvo Protect Plus.',
  common_share_device_limit_plus: 'Nie można udostępnić większej liczbie osób.',
  common_learn_more_button: 'Więcej',

  // A device that is shared with me
  shared_device: 'Udostępnione urządzenie',
  deviceshare_sharepermissions_shared_by: 'Udostępnione przez {{name}}',
  deviceshare_sharepermissions_shared_access: 'Przyznany dostęp',
  deviceshare_sharepermissions_request_access: 'Poproś o dostęp',
  deviceshare_neterror_12100: 'Nieprawidłowy kod QR',
  deviceshare_neterror_14207: 'Kod QR wygasł',
  deviceshare_neterror_14210: 'Prośba o dostęp czeka na odpowiedź',
  deviceshare_neterror_toast: 'Operacja nie powiodła się. Błąd sieciowy.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Odrzuć',
  homepage_device_share_invitation_popup_declined: 'Odrzucono',
  device_share_state_invalid: 'Nieważne',
  homepage_device_share_invitation_popup_users_max: 'Nie można udostępnić większej liczbie osób',
  homepage_device_share_invitation_popup_already_in_account: 'To urządzenie jest już na twoim koncie',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Udostępnianie tymczasowe',
  user_tool_temporary_share_tips:
    'Współużytkownicy mają przez 20 minut dostęp do wszystkich funkcji urządzenia. Zadbaj o swoją prywatność.',
  user_tool_temporary_share_countdown: 'Pozostały czas: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Brak współużytkowników',
  user_tool_temporary_share_detail_countdown: 'Do końca udostępniania tymczasowego pozostało: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Użytkownik będzie mógł korzystać z poniższych urządzeń, gdy przyjmie zaproszenie',
  user_tool_temporary_share_detail_cancel: 'Zakończ udostępnianie',
  home_details_invite_member_with_account_disinvite_1: 'Wycofaj zaproszenie',
  user_tool_temporary_share_detail_cancel_tips:
    'Po zakończeniu ten użytkownik nie będzie już mógł korzystać z urządzenia. Czy na pewno chcesz zakończyć udostępnianie?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Po wycofaniu zaproszenie otrzymane przez użytkowników wygaśnie.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Zakończono udostępnianie tymczasowe',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Nie udało się zakończyć udostępniania tymczasowego',
  add_device_iot_type_title: 'Wybierz urządzenie',
  user_tool_temporary_share_add_confirm_popup:
    'To urządzenie zostanie udostępnione użytkownikowi {{account}}. Dostęp jest ważny przez 20 minut. Czy na pewno chcesz kontynuować?',
};

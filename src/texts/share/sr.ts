/*
 * Holds the Serbian texts, in Latin script, for the screens on which a device is shared, an
 * invitation is answered and a temporary share is watched or ended. Each entry is a finished
 * sentence or label, and eight of them contain double-brace placeholders for values known only at
 * run time, such as a name, a count or the time left. Choosing an entry, filling it and displaying
 * it all happen in the code that reads the table. Since the imports bring in types alone, the
 * object stands on its own when loaded and English serves purely as the pattern for its type.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keep the two voices apart: actions use the short imperative, as in "Ukloni" and "Povuci", while
 * full sentences address the reader politely, as in "Ako želite". The circumflex in "kôd"
 * separates the word for a code from the preposition "kod". In
 * user_tool_temporary_share_add_confirm_popup the noun "korisnikom" takes the case required by
 * "sa", so {{account}} goes in as it is. That entry and user_tool_temporary_share_tips both spell
 * out "20 minuta"; 21 would need "minut". The two empty-list texts differ, since only
 * share_emptyTip_component_e5db5d mentions "uređaj", so changing one leaves the other as it was.
 * With time "5 min", user_tool_temporary_share_countdown reads "Preostalo vreme: 5 min".
 */
export const sr: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Podeli uređaj',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Podeli QR kôdom',
  share_shareListTitle_component_e5db5d: 'Korisnici sa pristupom',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Još ni sa kim ne delite uređaj',
  deviceshare_inviting: 'Pozivnica poslata',
  device_setting_share_users_waiting: 'Čeka se…',
  share_cancelInviting_component_e5db5d: 'Povuci',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Ako uklonite pristup, korisnik više neće moći da koristi uređaj. Želite li da nastavite?',
  deviceshare_common_remove: 'Ukloni',
  deviceshare_intercccount_cancel_suc: 'Pozivnica je povučena',
  share_deleteSuccess_component_e5db5d: 'Pristup je uklonjen',

  // Finding the account to share with
  device_settings_share_list_title: 'S kim delite',
  device_setting_share_device_share_with_email: 'Podeli e-poštom',
  device_setting_share_device_share_with_phone: 'Podeli na broj telefona',
  device_settings_share_not_to_self: 'Ne možete da delite sa sobom',
  deviceshare_interaccount_already_shared: 'Već je podeljeno',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Izaberite dozvole za korisnika:',
  deviceshare_sharepermissions_1: '1. Kada delite uređaj, zaštitite svoju privatnost.',
  deviceshare_sharepermissions_2:
    '2. Korisnici sa pristupom ne mogu, između ostalog, da odvoje deljeni uređaj od naloga, da ga ažuriraju, da podešavaju mrežu niti da upravljaju snimanjem zvuka.',
  common_share_device_live_video: 'Video uživo',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Upravljanje',
  deviceshare_sharepermissions_home_security_accessory: 'Dodaci za bezbednost doma',
  common_share_device_live_view: 'Prikaz uživo',
  common_share_device_basic_device_functions: 'Osnovne funkcije uređaja',
  common_share_device_events: 'Događaji',
  common_share_device_cloud_recordings: 'Snimci u oblaku',
  common_share_device_local_recordings: 'Lokalni snimci',
  common_share_device_cloud_recording_management: 'Upravljanje snimcima u oblaku',
  device_manager_device_manager: 'Upravljanje uređajem',
  deviceshare_sharepermissions_smart_accessory: 'Pametni dodaci',
  deviceshare_sharepermissions_unlock_door: 'Otključavanje vrata',
  common_share_device_watch_live_video: 'Gledanje videa uživo sa uređaja',
  common_share_device_access_basic_deivce_functions:
    'Korišćenje osnovnih funkcija uređaja, kao što su dvosmerni zvuk, okretanje, naginjanje i zumiranje ili javljanje na poziv',
  common_share_device_receive_notifications: 'Primanje obaveštenja i uređivanje poruka o događajima',
  common_share_device_view_edit_cloud_recordings: 'Gledanje i uređivanje snimaka sačuvanih u oblaku',
  common_share_device_view_local_recording: 'Gledanje lokalno sačuvanih snimaka',
  common_share_device_configure_device_settings: 'Menjanje većine podešavanja uređaja',
  common_share_device_delete_cloud_recordings: 'Brisanje snimaka u oblaku',
  deviceshare_sharepermissions_smart_accessory_2:
    'Upravljanje alarmnim dodacima i menjanje svih njihovih podešavanja',
  deviceshare_sharepermissions_unlock_door_2: 'Otključavanje vrata iz aplikacije',
  mobile_common_success: 'Uspelo je',
  'share.invited': 'Pozivnica poslata',
  share_invitedFailTip_component_e5db5d: 'Deljenje uređaja nije uspelo',
  common_share_device_limit_general:
    'Ako želite da delite sa više korisnika, pretplatite se na Quvo Protect.',
  common_share_device_limit_basic:
    'Ako želite da delite sa više korisnika, pretplatite se na Quvo Protect Plus.',
  common_share_device_limit_plus: 'Nije moguće deliti sa više korisnika.',
  common_learn_more_button: 'Više',

  // A device that is shared with me
  shared_device: 'Deljeni uređaj',
  deviceshare_sharepermissions_shared_by: 'Deli ga {{name}}',
  deviceshare_sharepermissions_shared_access: 'Odobren pristup',
  deviceshare_sharepermissions_request_access: 'Zatraži pristup',
  deviceshare_neterror_12100: 'QR kôd nije važeći',
  deviceshare_neterror_14207: 'QR kôd je istekao',
  deviceshare_neterror_14210: 'Zahtev za pristup čeka odgovor',
  deviceshare_neterror_toast: 'Radnja nije uspela. Greška mreže.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Odbij',
  homepage_device_share_invitation_popup_declined: 'Odbijeno',
  device_share_state_invalid: 'Nevažeća',
  homepage_device_share_invitation_popup_users_max: 'Nije moguće deliti sa više korisnika',
  homepage_device_share_invitation_popup_already_in_account: 'Ovaj uređaj je već na vašem nalogu',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Privremeno deljenje',
  user_tool_temporary_share_tips:
    'Korisnici 20 minuta imaju pristup svim funkcijama vašeg uređaja. Zaštitite svoju privatnost.',
  user_tool_temporary_share_countdown: 'Preostalo vreme: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Još ni sa kim ne delite',
  user_tool_temporary_share_detail_countdown: 'Do kraja privremenog deljenja preostaje {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Kada korisnik prihvati pozivnicu, moći će da koristi sledeće uređaje',
  user_tool_temporary_share_detail_cancel: 'Prekini deljenje',
  home_details_invite_member_with_account_disinvite_1: 'Povuci pozivnicu',
  user_tool_temporary_share_detail_cancel_tips:
    'Posle prekida ovaj korisnik više neće moći da koristi uređaj. Da li ste sigurni da želite da prekinete deljenje?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Kada je povučete, pozivnica koju su korisnici dobili prestaje da važi.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Privremeno deljenje je prekinuto',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Prekid privremenog deljenja nije uspeo',
  add_device_iot_type_title: 'Izaberite uređaj',
  user_tool_temporary_share_add_confirm_popup:
    'Ovaj uređaj ćete podeliti sa korisnikom {{account}}. Pristup važi 20 minuta. Da li ste sigurni da želite da nastavite?',
};

/*
 * Gives the device-sharing screens their Hungarian words, including the messages for failed
 * requests and for reaching the user limit. The entries follow the course of a share: who has
 * access, whom to add, what they may do, how the other side answers, and last the temporary
 * variant. That grouping is only for people reading the source, because entries are found by key
 * and their order has no effect. The related texts still depend on one another in meaning, so a
 * term changed in a button should also be changed in the question and the result message that go
 * with it.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Hungarian adds endings that depend on the vowels of the word, which cannot be known for an
 * inserted value. The sentences therefore leave placeholders bare: {{account}} is the subject of
 * "is használhatja majd", and {{name}} and most {{time}} values follow a colon. No article stands
 * directly before a placeholder either, since "a" or "az" depends on the next sound. The plan
 * names get the same treatment, with "szolgáltatásra" carrying the ending. The three limit texts
 * form steps: general offers the first plan, basic offers the Plus plan, and plus offers no
 * upgrade, only that the limit is reached. Verbs use the formal address, as in "Folytatja?".
 */
export const hu: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Eszköz megosztása',
  deviceshare_shareduser_model: 'Modell',
  deviceshare_qr_code_share: 'Megosztás QR-kóddal',
  share_shareListTitle_component_e5db5d: 'Akikkel megosztotta',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Még senkivel sincs megosztva',
  deviceshare_inviting: 'Meghívva',
  device_setting_share_users_waiting: 'Függőben',
  share_cancelInviting_component_e5db5d: 'Visszavonás',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Ha megszünteti a hozzáférést, a felhasználó többé nem használhatja az eszközt. Folytatja?',
  deviceshare_common_remove: 'Eltávolítás',
  deviceshare_intercccount_cancel_suc: 'A meghívó visszavonva',
  share_deleteSuccess_component_e5db5d: 'A hozzáférés megszűnt',

  // Finding the account to share with
  device_settings_share_list_title: 'Kivel osztja meg?',
  device_setting_share_device_share_with_email: 'Megosztás e-mail-címmel',
  device_setting_share_device_share_with_phone: 'Megosztás telefonszámmal',
  device_settings_share_not_to_self: 'Saját magával nem oszthatja meg',
  deviceshare_interaccount_already_shared: 'Már meg van osztva',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Válassza ki, mit engedélyez a felhasználónak:',
  deviceshare_sharepermissions_1: '1. Ha megosztja az eszközt, ügyeljen a magánszférájára.',
  deviceshare_sharepermissions_2:
    '2. Akikkel megosztja, nem tehetnek meg mindent: például nem választhatják le és nem frissíthetik az eszközt, nem állíthatják be a hálózatot, és nem kezelhetik a hangfelvételt.',
  common_share_device_live_video: 'Élő videó',
  common_share_device_alarm: 'Riasztás',
  common_share_device_management: 'Kezelés',
  deviceshare_sharepermissions_home_security_accessory: 'Otthonvédelmi kiegészítők',
  common_share_device_live_view: 'Élő kép',
  common_share_device_basic_device_functions: 'Az eszköz alapfunkciói',
  common_share_device_events: 'Események',
  common_share_device_cloud_recordings: 'Felvételek a felhőben',
  common_share_device_local_recordings: 'Felvételek az eszközön',
  common_share_device_cloud_recording_management: 'A felhőbeli felvételek kezelése',
  device_manager_device_manager: 'Eszközkezelés',
  deviceshare_sharepermissions_smart_accessory: 'Okoskiegészítők',
  deviceshare_sharepermissions_unlock_door: 'Ajtónyitás',
  common_share_device_watch_live_video: 'Az eszköz élő videójának megtekintése',
  common_share_device_access_basic_deivce_functions:
    'Az eszköz alapfunkcióinak használata: kétirányú hang, forgatás és nagyítás, hívásfogadás stb.',
  common_share_device_receive_notifications: 'Értesítések fogadása és az eseményüzenetek szerkesztése',
  common_share_device_view_edit_cloud_recordings: 'A felhőben tárolt felvételek megtekintése és szerkesztése',
  common_share_device_view_local_recording: 'Az eszközön tárolt felvételek megtekintése',
  common_share_device_configure_device_settings: 'Az eszköz legtöbb beállításának módosítása',
  common_share_device_delete_cloud_recordings: 'A felhőbeli felvételek törlése',
  deviceshare_sharepermissions_smart_accessory_2:
    'A riasztókiegészítők vezérlése és összes beállításuk módosítása',
  deviceshare_sharepermissions_unlock_door_2: 'Az ajtó kinyitása az alkalmazásból',
  mobile_common_success: 'Kész',
  'share.invited': 'Meghívva',
  share_invitedFailTip_component_e5db5d: 'Az eszközt nem sikerült megosztani',
  common_share_device_limit_general:
    'Ha több felhasználóval szeretné megosztani, fizessen elő a Quvo Protect szolgáltatásra.',
  common_share_device_limit_basic:
    'Ha több felhasználóval szeretné megosztani, fizessen elő a Quvo Protect Plus szolgáltatásra.',
  common_share_device_limit_plus: 'Több felhasználóval nem osztható meg.',
  common_learn_more_button: 'Bővebben',

  // A device that is shared with me
  shared_device: 'Megosztott eszköz',
  deviceshare_sharepermissions_shared_by: 'Megosztotta: {{name}}',
  deviceshare_sharepermissions_shared_access: 'Megosztott jogosultságok',
  deviceshare_sharepermissions_request_access: 'Hozzáférés kérése',
  deviceshare_neterror_12100: 'A QR-kód érvénytelen',
  deviceshare_neterror_14207: 'A QR-kód lejárt',
  deviceshare_neterror_14210: 'A hozzáférési kérelem válaszra vár',
  deviceshare_neterror_toast: 'A művelet nem sikerült. Hálózati hiba.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Elutasítás',
  homepage_device_share_invitation_popup_declined: 'Elutasítva',
  device_share_state_invalid: 'Érvénytelen',
  homepage_device_share_invitation_popup_users_max: 'Több felhasználóval nem osztható meg',
  homepage_device_share_invitation_popup_already_in_account: 'Ez az eszköz már szerepel a fiókjában',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Ideiglenes megosztás',
  user_tool_temporary_share_tips:
    'Akikkel megosztja, 20 percig az eszköz összes funkcióját használhatják. Ügyeljen a magánszférájára.',
  user_tool_temporary_share_countdown: 'Hátralévő idő: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Még senkivel sincs megosztva',
  user_tool_temporary_share_detail_countdown: 'Az ideiglenes megosztásból hátravan: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'A felhasználó ezeket az eszközöket használhatja, miután elfogadta a meghívót',
  user_tool_temporary_share_detail_cancel: 'Megosztás megszüntetése',
  home_details_invite_member_with_account_disinvite_1: 'Visszavonás',
  user_tool_temporary_share_detail_cancel_tips:
    'A felhasználó ezután nem használhatja az eszközt. Megszünteti a megosztást?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'A visszavonás után a felhasználó által kapott meghívó érvényét veszti.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Az ideiglenes megosztás megszűnt',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Az ideiglenes megosztást nem sikerült megszüntetni',
  add_device_iot_type_title: 'Eszköz kiválasztása',
  user_tool_temporary_share_add_confirm_popup:
    'Az eszközt {{account}} is használhatja majd. A hozzáférés 20 percig érvényes. Folytatja?',
};

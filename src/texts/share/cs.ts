/*
 * Holds the Czech wording for sharing a device, from the list of people with access, through
 * finding an account and choosing permissions, to answering an invitation and the twenty-minute
 * share. It is one constant object without logic: a screen looks a text up by its key and the
 * placeholders in double braces are filled in elsewhere. Both imports are type-only, so they
 * vanish when the code is built, and loading Czech doesn't load the English texts. English still
 * sets the shape, because the object is typed from `typeof en`. The keys therefore have to match
 * the English ones character for character, while the values are free to differ.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Placeholder names must stay untranslated, since values are put in by name. Some texts nest: 18
 * minutes first becomes "18 min", which then fills {{time}} and gives "Zbývající čas: 18 min".
 * Czech inflects nouns, so the sentences are built to let inserted names keep their basic form:
 * "uživatelem" carries the case ending ahead of {{account}}, and "Sdílí {{name}}" makes the name
 * the subject. Rewording either can force an ending that inserted text can't take. "Neplatná" is
 * feminine to agree with "pozvánka", the invitation it describes. Users are addressed formally
 * throughout, as in "Chcete-li" and "Nemůžete".
 */
export const cs: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Sdílet zařízení',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Sdílet pomocí QR kódu',
  share_shareListTitle_component_e5db5d: 'Uživatelé s přístupem',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Zařízení zatím s nikým nesdílíte',
  deviceshare_inviting: 'Pozvánka odeslána',
  device_setting_share_users_waiting: 'Čeká',
  share_cancelInviting_component_e5db5d: 'Odvolat',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Pokud přístup odeberete, uživatel už nebude moci zařízení používat. Pokračovat?',
  deviceshare_common_remove: 'Odebrat',
  deviceshare_intercccount_cancel_suc: 'Pozvánka odvolána',
  share_deleteSuccess_component_e5db5d: 'Přístup odebrán',

  // Finding the account to share with
  device_settings_share_list_title: 'S kým sdílet',
  device_setting_share_device_share_with_email: 'Sdílet e-mailem',
  device_setting_share_device_share_with_phone: 'Sdílet na telefonní číslo',
  device_settings_share_not_to_self: 'Nemůžete sdílet sami se sebou',
  deviceshare_interaccount_already_shared: 'Už je sdíleno',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Vyberte oprávnění pro uživatele:',
  deviceshare_sharepermissions_1: '1. Když zařízení sdílíte, chraňte své soukromí.',
  deviceshare_sharepermissions_2:
    '2. Uživatelé s přístupem nesmějí například odpojit sdílené zařízení od účtu, aktualizovat ho, nastavovat síť ani ovládat nahrávání zvuku.',
  common_share_device_live_video: 'Živé video',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Správa',
  deviceshare_sharepermissions_home_security_accessory: 'Příslušenství pro zabezpečení domova',
  common_share_device_live_view: 'Živý obraz',
  common_share_device_basic_device_functions: 'Základní funkce zařízení',
  common_share_device_events: 'Události',
  common_share_device_cloud_recordings: 'Záznamy v cloudu',
  common_share_device_local_recordings: 'Místní záznamy',
  common_share_device_cloud_recording_management: 'Správa záznamů v cloudu',
  device_manager_device_manager: 'Správa zařízení',
  deviceshare_sharepermissions_smart_accessory: 'Chytré příslušenství',
  deviceshare_sharepermissions_unlock_door: 'Odemykání dveří',
  common_share_device_watch_live_video: 'Sledování živého videa ze zařízení',
  common_share_device_access_basic_deivce_functions:
    'Používání základních funkcí zařízení, například obousměrného zvuku, otáčení, naklápění a přiblížení nebo příjmu hovorů',
  common_share_device_receive_notifications: 'Příjem oznámení a úpravy zpráv o událostech',
  common_share_device_view_edit_cloud_recordings: 'Sledování a úpravy záznamů uložených v cloudu',
  common_share_device_view_local_recording: 'Sledování záznamů uložených místně',
  common_share_device_configure_device_settings: 'Změny většiny nastavení zařízení',
  common_share_device_delete_cloud_recordings: 'Mazání záznamů v cloudu',
  deviceshare_sharepermissions_smart_accessory_2:
    'Ovládání alarmového příslušenství a změny všech jeho nastavení',
  deviceshare_sharepermissions_unlock_door_2: 'Odemykání dveří v aplikaci',
  mobile_common_success: 'Podařilo se',
  'share.invited': 'Pozvánka odeslána',
  share_invitedFailTip_component_e5db5d: 'Zařízení se nepodařilo sdílet',
  common_share_device_limit_general: 'Chcete-li sdílet s více uživateli, předplaťte si Quvo Protect.',
  common_share_device_limit_basic: 'Chcete-li sdílet s více uživateli, předplaťte si Quvo Protect Plus.',
  common_share_device_limit_plus: 'S více uživateli už sdílet nelze.',
  common_learn_more_button: 'Více',

  // A device that is shared with me
  shared_device: 'Sdílené zařízení',
  deviceshare_sharepermissions_shared_by: 'Sdílí {{name}}',
  deviceshare_sharepermissions_shared_access: 'Udělený přístup',
  deviceshare_sharepermissions_request_access: 'Požádat o přístup',
  deviceshare_neterror_12100: 'Neplatný QR kód',
  deviceshare_neterror_14207: 'Platnost QR kódu vypršela',
  deviceshare_neterror_14210: 'Žádost o přístup čeká na vyřízení',
  deviceshare_neterror_toast: 'Operace se nezdařila. Chyba sítě.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Odmítnout',
  homepage_device_share_invitation_popup_declined: 'Odmítnuto',
  device_share_state_invalid: 'Neplatná',
  homepage_device_share_invitation_popup_users_max: 'S více uživateli už sdílet nelze',
  homepage_device_share_invitation_popup_already_in_account: 'Toto zařízení už ve svém účtu máte',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Dočasné sdílení',
  user_tool_temporary_share_tips:
    'Uživatelé mají po dobu 20 minut přístup ke všem funkcím vašeho zařízení. Chraňte své soukromí.',
  user_tool_temporary_share_countdown: 'Zbývající čas: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Zatím s nikým nesdílíte',
  user_tool_temporary_share_detail_countdown: 'Do konce dočasného sdílení zbývá {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Jakmile uživatel pozvánku přijme, bude moci používat tato zařízení',
  user_tool_temporary_share_detail_cancel: 'Ukončit sdílení',
  home_details_invite_member_with_account_disinvite_1: 'Odvolat pozvánku',
  user_tool_temporary_share_detail_cancel_tips:
    'Po ukončení už tento uživatel nebude moci zařízení používat. Opravdu chcete sdílení ukončit?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Po odvolání přestane pozvánka, kterou uživatelé dostali, platit.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Dočasné sdílení je ukončeno',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Dočasné sdílení se nepodařilo ukončit',
  add_device_iot_type_title: 'Vyberte zařízení',
  user_tool_temporary_share_add_confirm_popup:
    'Toto zařízení bude sdíleno s uživatelem {{account}}. Přístup platí 20 minut. Opravdu chcete pokračovat?',
};

/*
 * Carries the Slovak texts for lending a device to other accounts, either with chosen permissions
 * or for 20 minutes with all functions. An ordinary share runs from picking the account and its
 * permissions, through a sent and waiting invitation, to access that can later be removed; a
 * temporary one adds a countdown and its own cancel messages. The strings hold no state and do not
 * know which step is active, so the calling code must choose the right key and supply the
 * placeholder values. The type annotation ties the table to the English one at compile time, while
 * the type-only imports leave nothing behind at run time.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The three common_share_device_limit texts form a ladder: general offers a subscription, basic
 * offers the higher one, and plus only says that sharing has reached its end, so swapping them
 * would advertise the wrong plan. The plan names stay untranslated. 'share.invited' and
 * 'share.emptyTip' need quotes because of the dot, and each is a single flat key:
 * sk['share.invited'] finds the text, whereas sk.share does not lead to it. In the confirmation
 * the noun "používateľom" carries the case ending after "s", so {{account}} can be inserted
 * unchanged. "Neplatná" is feminine to match "pozvánka". For 20 the noun is "minút", but 2 to 4
 * would need "minúty".
 */
export const sk: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Zdieľať zariadenie',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Zdieľať cez QR kód',
  share_shareListTitle_component_e5db5d: 'Používatelia s prístupom',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Zariadenie zatiaľ s nikým nezdieľate',
  deviceshare_inviting: 'Pozvánka odoslaná',
  device_setting_share_users_waiting: 'Čaká',
  share_cancelInviting_component_e5db5d: 'Odvolať',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Ak prístup odoberiete, používateľ už nebude môcť zariadenie používať. Pokračovať?',
  deviceshare_common_remove: 'Odobrať',
  deviceshare_intercccount_cancel_suc: 'Pozvánka odvolaná',
  share_deleteSuccess_component_e5db5d: 'Prístup odobratý',

  // Finding the account to share with
  device_settings_share_list_title: 'S kým zdieľať',
  device_setting_share_device_share_with_email: 'Zdieľať e-mailom',
  device_setting_share_device_share_with_phone: 'Zdieľať na telefónne číslo',
  device_settings_share_not_to_self: 'Nemôžete zdieľať sami so sebou',
  deviceshare_interaccount_already_shared: 'Už je zdieľané',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Vyberte oprávnenia pre používateľa:',
  deviceshare_sharepermissions_1: '1. Keď zariadenie zdieľate, chráňte si súkromie.',
  deviceshare_sharepermissions_2:
    '2. Používatelia s prístupom nesmú napríklad odpojiť zdieľané zariadenie od účtu, aktualizovať ho, nastavovať sieť ani ovládať nahrávanie zvuku.',
  common_share_device_live_video: 'Živé video',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Správa',
  deviceshare_sharepermissions_home_security_accessory: 'Príslušenstvo na zabezpečenie domova',
  common_share_device_live_view: 'Živý obraz',
  common_share_device_basic_device_functions: 'Základné funkcie zariadenia',
  common_share_device_events: 'Udalosti',
  common_share_device_cloud_recordings: 'Záznamy v cloude',
  common_share_device_local_recordings: 'Miestne záznamy',
  common_share_device_cloud_recording_management: 'Spravovanie záznamov v cloude',
  device_manager_device_manager: 'Spravovanie zariadenia',
  deviceshare_sharepermissions_smart_accessory: 'Inteligentné príslušenstvo',
  deviceshare_sharepermissions_unlock_door: 'Odomykanie dverí',
  common_share_device_watch_live_video: 'Sledovanie živého videa zo zariadenia',
  common_share_device_access_basic_deivce_functions:
    'Používanie základných funkcií zariadenia, napríklad obojsmerného zvuku, otáčania, nakláňania a priblíženia alebo prijímania hovorov',
  common_share_device_receive_notifications: 'Prijímanie upozornení a úprava správ o udalostiach',
  common_share_device_view_edit_cloud_recordings: 'Sledovanie a úprava záznamov uložených v cloude',
  common_share_device_view_local_recording: 'Sledovanie miestne uložených záznamov',
  common_share_device_configure_device_settings: 'Zmena väčšiny nastavení zariadenia',
  common_share_device_delete_cloud_recordings: 'Odstraňovanie záznamov v cloude',
  deviceshare_sharepermissions_smart_accessory_2:
    'Ovládanie alarmového príslušenstva a zmena všetkých jeho nastavení',
  deviceshare_sharepermissions_unlock_door_2: 'Odomykanie dverí v aplikácii',
  mobile_common_success: 'Podarilo sa',
  'share.invited': 'Pozvánka odoslaná',
  share_invitedFailTip_component_e5db5d: 'Zariadenie sa nepodarilo zdieľať',
  common_share_device_limit_general:
    'Ak chcete zdieľať s viacerými používateľmi, predplaťte si Quvo Protect.',
  common_share_device_limit_basic:
    'Ak chcete zdieľať s viacerými používateľmi, predplaťte si Quvo Protect Plus.',
  common_share_device_limit_plus: 'S viacerými používateľmi už zdieľať nemožno.',
  common_learn_more_button: 'Viac',

  // A device that is shared with me
  shared_device: 'Zdieľané zariadenie',
  deviceshare_sharepermissions_shared_by: 'Zdieľa {{name}}',
  deviceshare_sharepermissions_shared_access: 'Udelený prístup',
  deviceshare_sharepermissions_request_access: 'Požiadať o prístup',
  deviceshare_neterror_12100: 'Neplatný QR kód',
  deviceshare_neterror_14207: 'Platnosť QR kódu uplynula',
  deviceshare_neterror_14210: 'Žiadosť o prístup čaká na vybavenie',
  deviceshare_neterror_toast: 'Operácia zlyhala. Chyba siete.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Odmietnuť',
  homepage_device_share_invitation_popup_declined: 'Odmietnuté',
  device_share_state_invalid: 'Neplatná',
  homepage_device_share_invitation_popup_users_max: 'S viacerými používateľmi už zdieľať nemožno',
  homepage_device_share_invitation_popup_already_in_account: 'Toto zariadenie už vo svojom účte máte',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Dočasné zdieľanie',
  user_tool_temporary_share_tips:
    'Používatelia majú 20 minút prístup ku všetkým funkciám vášho zariadenia. Chráňte si súkromie.',
  user_tool_temporary_share_countdown: 'Zostávajúci čas: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Zatiaľ s nikým nezdieľate',
  user_tool_temporary_share_detail_countdown: 'Do konca dočasného zdieľania zostáva {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Keď používateľ pozvánku prijme, bude môcť používať tieto zariadenia',
  user_tool_temporary_share_detail_cancel: 'Ukončiť zdieľanie',
  home_details_invite_member_with_account_disinvite_1: 'Odvolať pozvánku',
  user_tool_temporary_share_detail_cancel_tips:
    'Po ukončení už tento používateľ nebude môcť zariadenie používať. Naozaj chcete zdieľanie ukončiť?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Po odvolaní prestane pozvánka, ktorú používatelia dostali, platiť.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Dočasné zdieľanie je ukončené',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Dočasné zdieľanie sa nepodarilo ukončiť',
  add_device_iot_type_title: 'Vyberte zariadenie',
  user_tool_temporary_share_add_confirm_popup:
    'Toto zariadenie sa bude zdieľať s používateľom {{account}}. Prístup platí 20 minút. Naozaj chcete pokračovať?',
};

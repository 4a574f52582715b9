/*
 * Contains the Dutch wording for sharing a device with others, permanently or for twenty minutes,
 * together with the replies shown when an invitation or a QR code cannot be used. The object has
 * no logic of its own; shareTexts offers it through its nl entry, and a text is then found by its
 * key. The key names are shared with the other language tables, so renaming one here alone would
 * break that match. Because the English table is imported for its type only, a missing Dutch text
 * is not filled from it in this module.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The wording addresses the user formally with u and uw, so new texts should do the same. Some
 * texts depend on what surrounds them: 'Gedeeld met' is the list heading and becomes 'Gedeeld met
 * (2/5)' once title, number and limit are filled in, and the waiting tip ends in a colon because
 * it leads into the devices it speaks of. {{time}} sits mid-sentence in the detail countdown, so
 * it has to be a short span: '12 min' gives 'Er wordt nog 12 min tijdelijk gedeeld'. The 20
 * minuten appear in both the tips and the confirm popup.
 */
export const nl: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Apparaat delen',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Delen met QR-code',
  share_shareListTitle_component_e5db5d: 'Gedeeld met',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Nog met niemand gedeeld',
  deviceshare_inviting: 'Uitgenodigd',
  device_setting_share_users_waiting: 'Wacht op antwoord',
  share_cancelInviting_component_e5db5d: 'Intrekken',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Als u de toegang verwijdert, kan de gebruiker uw apparaat niet meer gebruiken. Doorgaan?',
  deviceshare_common_remove: 'Verwijderen',
  deviceshare_intercccount_cancel_suc: 'Uitnodiging ingetrokken',
  share_deleteSuccess_component_e5db5d: 'Toegang verwijderd',

  // Finding the account to share with
  device_settings_share_list_title: 'Met wie delen?',
  device_setting_share_device_share_with_email: 'Delen via e-mailadres',
  device_setting_share_device_share_with_phone: 'Delen via telefoonnummer',
  device_settings_share_not_to_self: 'U kunt het apparaat niet met uzelf delen.',
  deviceshare_interaccount_already_shared: 'Al gedeeld',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Rechten van de gebruiker:',
  deviceshare_sharepermissions_1: '1. Bescherm uw privacy als u een apparaat deelt.',
  deviceshare_sharepermissions_2:
    '2. Andere gebruikers kunnen het gedeelde apparaat bijvoorbeeld niet loskoppelen, bijwerken, met een netwerk verbinden of de geluidsopname bedienen.',
  common_share_device_live_video: 'Livevideo',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Beheer',
  deviceshare_sharepermissions_home_security_accessory: 'Beveiligingsaccessoire',
  common_share_device_live_view: 'Livebeeld',
  common_share_device_basic_device_functions: 'Basisfuncties van het apparaat',
  common_share_device_events: 'Gebeurtenissen',
  common_share_device_cloud_recordings: 'Cloudopnamen',
  common_share_device_local_recordings: 'Lokale opnamen',
  common_share_device_cloud_recording_management: 'Cloudopnamen beheren',
  device_manager_device_manager: 'Apparaat beheren',
  deviceshare_sharepermissions_smart_accessory: 'Slim accessoire',
  deviceshare_sharepermissions_unlock_door: 'Deur ontgrendelen',
  common_share_device_watch_live_video: 'Livevideo van het apparaat bekijken',
  common_share_device_access_basic_deivce_functions:
    'Basisfuncties van het apparaat gebruiken, zoals tweewegaudio, draaien, kantelen en zoomen of oproepen aannemen',
  common_share_device_receive_notifications: 'Meldingen ontvangen en berichten over gebeurtenissen bewerken',
  common_share_device_view_edit_cloud_recordings: 'Opnamen in de cloud bekijken en bewerken',
  common_share_device_view_local_recording: 'Lokaal opgeslagen opnamen bekijken',
  common_share_device_configure_device_settings: 'De meeste instellingen van het apparaat wijzigen',
  common_share_device_delete_cloud_recordings: 'Cloudopnamen verwijderen',
  deviceshare_sharepermissions_smart_accessory_2: 'Alarmaccessoires bedienen en al hun instellingen wijzigen',
  deviceshare_sharepermissions_unlock_door_2: 'De deur ontgrendelen met de app',
  mobile_common_success: 'Rechten gewijzigd',
  'share.invited': 'Uitnodiging verstuurd',
  share_invitedFailTip_component_e5db5d: 'Het apparaat kon niet worden gedeeld.',
  common_share_device_limit_general: 'Wilt u met meer gebruikers delen? Abonneer u dan op Quvo Protect.',
  common_share_device_limit_basic: 'Wilt u met meer gebruikers delen? Abonneer u dan op Quvo Protect Plus.',
  common_share_device_limit_plus: 'U kunt niet met meer gebruikers delen.',
  common_learn_more_button: 'Meer',

  // A device that is shared with me
  shared_device: 'Gedeeld apparaat',
  deviceshare_sharepermissions_shared_by: 'Gedeeld door {{name}}',
  deviceshare_sharepermissions_shared_access: 'Uw rechten',
  deviceshare_sharepermissions_request_access: 'Toegang vragen',
  deviceshare_neterror_12100: 'QR-code ongeldig',
  deviceshare_neterror_14207: 'QR-code verlopen',
  deviceshare_neterror_14210: 'Uw verzoek om toegang is nog niet beantwoord.',
  deviceshare_neterror_toast: 'Dat is niet gelukt. Netwerkfout.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Weigeren',
  homepage_device_share_invitation_popup_declined: 'Geweigerd',
  device_share_state_invalid: 'Ongeldig',
  homepage_device_share_invitation_popup_users_max: 'Er kan niet met meer gebruikers worden gedeeld.',
  homepage_device_share_invitation_popup_already_in_account: 'Dit apparaat staat al in uw account.',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Tijdelijk delen',
  user_tool_temporary_share_tips:
    'De gebruikers kunnen 20 minuten lang alle functies van uw apparaat gebruiken. Bescherm uw privacy.',
  user_tool_temporary_share_countdown: 'Resterende tijd: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Nog met niemand gedeeld',
  user_tool_temporary_share_detail_countdown: 'Er wordt nog {{time}} tijdelijk gedeeld',
  user_tool_temporary_share_waiting_tips:
    'Zodra de gebruiker de uitnodiging accepteert, kan hij of zij deze apparaten gebruiken:',
  user_tool_temporary_share_detail_cancel: 'Stoppen met delen',
  home_details_invite_member_with_account_disinvite_1: 'Intrekken',
  user_tool_temporary_share_detail_cancel_tips:
    'Daarna kan deze gebruiker het apparaat niet meer gebruiken. Weet u zeker dat u wilt stoppen met delen?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Als u de uitnodiging intrekt, kan de gebruiker die niet meer accepteren.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Het tijdelijk delen is gestopt.',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Het tijdelijk delen kon niet worden gestopt.',
  add_device_iot_type_title: 'Apparaat kiezen',
  user_tool_temporary_share_add_confirm_popup:
    'Dit apparaat wordt gedeeld met {{account}}. De toegang geldt 20 minuten. Weet u zeker dat u wilt doorgaan?',
};

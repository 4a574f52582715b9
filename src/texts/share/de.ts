/*
 * Provides the German side of device sharing: labels, questions, results and error messages for
 * lasting access, for invitations and for the temporary share. Screens read the strings by key,
 * and values such as a name, an account or a remaining time are set into the double braces outside
 * this object. The order of the entries follows the steps of sharing but has no effect on lookup.
 * Typing the constant from the English texts ties the two key sets together, and since only types
 * are imported, neither language needs the other to be loaded first.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Gerät freigeben',
  deviceshare_shareduser_model: 'Modell',
  deviceshare_qr_code_share: 'Per QR-Code freigeben',
  share_shareListTitle_component_e5db5d: 'Berechtigte Benutzer',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Noch für niemanden freigegeben',
  deviceshare_inviting: 'Eingeladen',
  device_setting_share_users_waiting: 'Ausstehend',
  share_cancelInviting_component_e5db5d: 'Widerrufen',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Wenn Sie den Zugriff entfernen, kann der Benutzer Ihr Gerät nicht mehr verwenden. Fortfahren?',
  deviceshare_common_remove: 'Entfernen',
  deviceshare_intercccount_cancel_suc: 'Einladung widerrufen',
  share_deleteSuccess_component_e5db5d: 'Zugriff entfernt',

  // Finding the account to share with
  device_settings_share_list_title: 'Für wen freigeben?',
  device_setting_share_device_share_with_email: 'Per E-Mail-Adresse freigeben',
  device_setting_share_device_share_with_phone: 'Per Telefonnummer freigeben',
  device_settings_share_not_to_self: 'Sie können das Gerät nicht für sich selbst freigeben.',
  deviceshare_interaccount_already_shared: 'Bereits freigegeben',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Berechtigungen des Benutzers:',
  deviceshare_sharepermissions_1: '1. Bitte achten Sie auf Ihre Privatsphäre, wenn Sie ein Gerät freigeben.',
  deviceshare_sharepermissions_2:
    '2. Andere Benutzer können das freigegebene Gerät zum Beispiel nicht aus dem Konto entfernen, aktualisieren, mit einem Netzwerk verbinden oder die Tonaufnahme steuern.',
  common_share_device_live_video: 'Live-Video',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Verwaltung',
  deviceshare_sharepermissions_home_security_accessory: 'Sicherheitszubehör',
  common_share_device_live_view: 'Live-Ansicht',
  common_share_device_basic_device_functions: 'Gerät bedienen',
  common_share_device_events: 'Ereignisse',
  common_share_device_cloud_recordings: 'Cloud-Aufzeichnungen',
  common_share_device_local_recordings: 'Lokale Aufzeichnungen',
  common_share_device_cloud_recording_management: 'Cloud-Aufzeichnungen verwalten',
  device_manager_device_manager: 'Gerät verwalten',
  deviceshare_sharepermissions_smart_accessory: 'Smartes Zubehör',
  deviceshare_sharepermissions_unlock_door: 'Tür entriegeln',
  common_share_device_watch_live_video: 'Das Live-Video des Geräts ansehen',
  common_share_device_access_basic_deivce_functions:
    'Grundfunktionen des Geräts verwenden, zum Beispiel Gegensprechen, Schwenken, Neigen und Zoomen oder Anrufe annehmen',
  common_share_device_receive_notifications: 'Benachrichtigungen erhalten und Ereignismeldungen bearbeiten',
  common_share_device_view_edit_cloud_recordings:
    'In der Cloud gespeicherte Aufzeichnungen ansehen und bearbeiten',
  common_share_device_view_local_recording: 'Lokal gespeicherte Aufzeichnungen ansehen',
  common_share_device_configure_device_settings: 'Die meisten Einstellungen des Geräts ändern',
  common_share_device_delete_cloud_recordings: 'Cloud-Aufzeichnungen löschen',
  deviceshare_sharepermissions_smart_accessory_2: 'Alarmzubehör steuern und alle seine Einstellungen ändern',
  deviceshare_sharepermissions_unlock_door_2: 'Die Tür mit der App entriegeln',
  mobile_common_success: 'Berechtigungen geändert',
  'share.invited': 'Einladung gesendet',
  share_invitedFailTip_component_e5db5d: 'Das Gerät konnte nicht freigegeben werden.',
  common_share_device_limit_general:
    'Um das Gerät für mehr Benutzer freizugeben, abonnieren Sie bitte Quvo Protect.',
  common_share_device_limit_basic:
    'Um das Gerät für mehr Benutzer freizugeben, abonnieren Sie bitte Quvo Protect Plus.',
  common_share_device_limit_plus: 'Das Gerät kann für keine weiteren Benutzer freigegeben werden.',
  common_learn_more_button: 'Mehr erfahren',

  // A device that is shared with me
  shared_device: 'Freigegebenes Gerät',
  deviceshare_sharepermissions_shared_by: 'Freigegeben von {{name}}',
  deviceshare_sharepermissions_shared_access: 'Ihre Berechtigungen',
  deviceshare_sharepermissions_request_access: 'Zugriff anfragen',
  deviceshare_neterror_12100: 'QR-Code ungültig',
  deviceshare_neterror_14207: 'QR-Code abgelaufen',
  deviceshare_neterror_14210: 'Ihre Zugriffsanfrage ist noch offen.',
  deviceshare_neterror_toast: 'Das hat nicht geklappt. Netzwerkfehler.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Ablehnen',
  homepage_device_share_invitation_popup_declined: 'Abgelehnt',
  device_share_state_invalid: 'Ungültig',
  homepage_device_share_invitation_popup_users_max:
    'Das Gerät kann für keine weiteren Benutzer freigegeben werden.',
  homepage_device_share_invitation_popup_already_in_account: 'Dieses Gerät ist bereits in Ihrem Konto.',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Zeitweise Freigabe',
  user_tool_temporary_share_tips:
    'Die Benutzer können 20 Minuten lang alle Funktionen Ihres Geräts verwenden. Bitte achten Sie auf Ihre Privatsphäre.',
  user_tool_temporary_share_countdown: 'Verbleibende Zeit: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0Min.',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0Sek.',
  'share.emptyTip': 'Noch für niemanden freigegeben',
  user_tool_temporary_share_detail_countdown: 'Die zeitweise Freigabe läuft noch {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Sobald der Benutzer die Einladung annimmt, kann er diese Geräte verwenden:',
  user_tool_temporary_share_detail_cancel: 'Freigabe beenden',
  home_details_invite_member_with_account_disinvite_1: 'Widerrufen',
  user_tool_temporary_share_detail_cancel_tips:
    'Danach kann dieser Benutzer das Gerät nicht mehr verwenden. Möchten Sie die Freigabe wirklich beenden?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Wenn Sie die Einladung widerrufen, kann der Benutzer sie nicht mehr annehmen.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Die zeitweise Freigabe ist beendet.',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Die zeitweise Freigabe konnte nicht beendet werden.',
  add_device_iot_type_title: 'Gerät auswählen',
  user_tool_temporary_share_add_confirm_popup:
    'Dieses Gerät wird für {{account}} freigegeben. Der Zugriff gilt 20 Minuten. Möchten Sie fortfahren?',
};

/*
 * Gives the Swedish wording for sharing a device: the list of shared users, the search for an
 * account, the choice of permissions, the answer to an invitation and the twenty-minute share. It
 * is one constant object with no logic, in which a text is found by its key. Both imports are
 * type-only and vanish when compiled, so loading this table does not load the English one. The
 * annotation still checks the object against a type built from en, so keys are changed together
 * with en, while the wording can change alone. Names in double braces mark the places where the
 * caller's values belong.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Dela enheten',
  deviceshare_shareduser_model: 'Modell',
  deviceshare_qr_code_share: 'Dela med QR-kod',
  share_shareListTitle_component_e5db5d: 'Delas med',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Delas inte med någon än',
  deviceshare_inviting: 'Inbjuden',
  device_setting_share_users_waiting: 'Väntar på svar',
  share_cancelInviting_component_e5db5d: 'Dra tillbaka',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Om du tar bort åtkomsten kan användaren inte längre använda din enhet. Vill du fortsätta?',
  deviceshare_common_remove: 'Ta bort',
  deviceshare_intercccount_cancel_suc: 'Inbjudan är tillbakadragen',
  share_deleteSuccess_component_e5db5d: 'Åtkomsten är borttagen',

  // Finding the account to share with
  device_settings_share_list_title: 'Vem vill du dela med?',
  device_setting_share_device_share_with_email: 'Dela via e-postadress',
  device_setting_share_device_share_with_phone: 'Dela via telefonnummer',
  device_settings_share_not_to_self: 'Du kan inte dela enheten med dig själv.',
  deviceshare_interaccount_already_shared: 'Delas redan',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Användarens behörigheter:',
  deviceshare_sharepermissions_1: '1. Tänk på din integritet när du delar en enhet.',
  deviceshare_sharepermissions_2:
    '2. Andra användare kan till exempel inte koppla bort eller uppdatera den delade enheten, ansluta den till ett nätverk eller styra ljudinspelningen.',
  common_share_device_live_video: 'Livevideo',
  common_share_device_alarm: 'Larm',
  common_share_device_management: 'Hantering',
  deviceshare_sharepermissions_home_security_accessory: 'Säkerhetstillbehör',
  common_share_device_live_view: 'Livevisning',
  common_share_device_basic_device_functions: 'Enhetens grundfunktioner',
  common_share_device_events: 'Händelser',
  common_share_device_cloud_recordings: 'Molninspelningar',
  common_share_device_local_recordings: 'Lokala inspelningar',
  common_share_device_cloud_recording_management: 'Hantera molninspelningar',
  device_manager_device_manager: 'Hantera enheten',
  deviceshare_sharepermissions_smart_accessory: 'Smart tillbehör',
  deviceshare_sharepermissions_unlock_door: 'Lås upp dörren',
  common_share_device_watch_live_video: 'Se livevideo från enheten',
  common_share_device_access_basic_deivce_functions:
    'Använda enhetens grundfunktioner, till exempel tvåvägsljud, panorering, lutning och zoom eller att ta emot samtal',
  common_share_device_receive_notifications: 'Få aviseringar och redigera meddelanden om händelser',
  common_share_device_view_edit_cloud_recordings: 'Se och redigera inspelningar som sparats i molnet',
  common_share_device_view_local_recording: 'Se inspelningar som sparats lokalt',
  common_share_device_configure_device_settings: 'Ändra de flesta av enhetens inställningar',
  common_share_device_delete_cloud_recordings: 'Radera molninspelningar',
  deviceshare_sharepermissions_smart_accessory_2: 'Styra larmtillbehör och ändra alla deras inställningar',
  deviceshare_sharepermissions_unlock_door_2: 'Låsa upp dörren med appen',
  mobile_common_success: 'Behörigheterna har ändrats',
  'share.invited': 'Inbjuden',
  share_invitedFailTip_component_e5db5d: 'Enheten kunde inte delas.',
  common_share_device_limit_general: 'Om du vill dela med fler användare kan du prenumerera på Quvo Protect.',
  common_share_device_limit_basic:
    'Om du vill dela med fler användare kan du prenumerera på Quvo Protect Plus.',
  common_share_device_limit_plus: 'Du kan inte dela med fler användare.',
  common_learn_more_button: 'Läs mer',

  // A device that is shared with me
  shared_device: 'Delad enhet',
  deviceshare_sharepermissions_shared_by: 'Delad av {{name}}',
  deviceshare_sharepermissions_shared_access: 'Dina behörigheter',
  deviceshare_sharepermissions_request_access: 'Begär åtkomst',
  deviceshare_neterror_12100: 'QR-koden är ogiltig',
  deviceshare_neterror_14207: 'QR-koden har gått ut',
  deviceshare_neterror_14210: 'Din begäran om åtkomst väntar på svar.',
  deviceshare_neterror_toast: 'Det gick inte. Nätverksfel.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Avböj',
  homepage_device_share_invitation_popup_declined: 'Avböjd',
  device_share_state_invalid: 'Ogiltig',
  homepage_device_share_invitation_popup_users_max: 'Det går inte att dela med fler användare.',
  homepage_device_share_invitation_popup_already_in_account: 'Den här enheten finns redan i ditt konto.',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Tillfällig delning',
  user_tool_temporary_share_tips:
    'Användarna kan använda alla funktioner i din enhet i 20 minuter. Tänk på din integritet.',
  user_tool_temporary_share_countdown: 'Återstående tid: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Delas inte med någon än',
  user_tool_temporary_share_detail_countdown: 'Den tillfälliga delningen varar i {{time}} till',
  user_tool_temporary_share_waiting_tips:
    'När användaren har accepterat inbjudan kan hen använda de här enheterna:',
  user_tool_temporary_share_detail_cancel: 'Sluta dela',
  home_details_invite_member_with_account_disinvite_1: 'Dra tillbaka',
  user_tool_temporary_share_detail_cancel_tips:
    'Efter det kan användaren inte längre använda enheten. Vill du verkligen sluta dela?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Om du drar tillbaka inbjudan kan användaren inte längre acceptera den.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Den tillfälliga delningen är avslutad.',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Den tillfälliga delningen kunde inte avslutas.',
  add_device_iot_type_title: 'Välj enhet',
  user_tool_temporary_share_add_confirm_popup:
    'Den här enheten delas med {{account}}. Åtkomsten gäller i 20 minuter. Vill du fortsätta?',
};

/*
 * Gives the Danish texts for the device-sharing screens, both for the owner who hands out access
 * and for the person who receives it. The object is plain data that is built once when the module
 * loads and does no formatting itself. A text with a placeholder is a template, and some templates
 * take another text of this object as their value: the list title "Delt med" with 3 people out of
 * 6 becomes "Delt med (3/6)". The English object serves only as a type here, so its keys guide
 * this one at compile time and none of its strings is a fallback at run time.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The permission names and their longer descriptions use different verb forms: "Lås døren op" is
 * an imperative, while "Låse døren op med appen" is an infinitive that reads on from "Brugerens
 * rettigheder:". Keep new descriptions in the infinitive. The unit texts end in a dot, so the
 * countdown sentences have none of their own: 18 minutes gives "Den midlertidige deling slutter om
 * 18 min.", and a full stop after {{time}} would double it. `mobile_common_success` says that the
 * rights were changed, so despite its general key it doesn't suit other successes. The waiting tip
 * ends in a colon because the devices it speaks of follow it.
 */
export const da: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Del enheden',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Del med QR-kode',
  share_shareListTitle_component_e5db5d: 'Delt med',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Ikke delt med nogen endnu',
  deviceshare_inviting: 'Inviteret',
  device_setting_share_users_waiting: 'Venter på svar',
  share_cancelInviting_component_e5db5d: 'Træk tilbage',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Hvis du fjerner adgangen, kan brugeren ikke længere bruge din enhed. Vil du fortsætte?',
  deviceshare_common_remove: 'Fjern',
  deviceshare_intercccount_cancel_suc: 'Invitationen er trukket tilbage',
  share_deleteSuccess_component_e5db5d: 'Adgangen er fjernet',

  // Finding the account to share with
  device_settings_share_list_title: 'Hvem deler du med?',
  device_setting_share_device_share_with_email: 'Del via e-mailadresse',
  device_setting_share_device_share_with_phone: 'Del via telefonnummer',
  device_settings_share_not_to_self: 'Du kan ikke dele enheden med dig selv.',
  deviceshare_interaccount_already_shared: 'Allerede delt',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Brugerens rettigheder:',
  deviceshare_sharepermissions_1: '1. Pas på dit privatliv, når du deler en enhed.',
  deviceshare_sharepermissions_2:
    '2. Andre brugere kan for eksempel ikke frakoble eller opdatere den delte enhed, slutte den til et netværk eller styre lydoptagelsen.',
  common_share_device_live_video: 'Livevideo',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Administration',
  deviceshare_sharepermissions_home_security_accessory: 'Sikkerhedstilbehør',
  common_share_device_live_view: 'Livevisning',
  common_share_device_basic_device_functions: 'Enhedens grundfunktioner',
  common_share_device_events: 'Hændelser',
  common_share_device_cloud_recordings: 'Cloudoptagelser',
  common_share_device_local_recordings: 'Lokale optagelser',
  common_share_device_cloud_recording_management: 'Administrér cloudoptagelser',
  device_manager_device_manager: 'Administrér enheden',
  deviceshare_sharepermissions_smart_accessory: 'Smart tilbehør',
  deviceshare_sharepermissions_unlock_door: 'Lås døren op',
  common_share_device_watch_live_video: 'Se livevideo fra enheden',
  common_share_device_access_basic_deivce_functions:
    'Bruge enhedens grundfunktioner, for eksempel tovejslyd, panorering, vipning og zoom eller besvarelse af opkald',
  common_share_device_receive_notifications: 'Få notifikationer og redigere beskeder om hændelser',
  common_share_device_view_edit_cloud_recordings: 'Se og redigere optagelser, der er gemt i skyen',
  common_share_device_view_local_recording: 'Se optagelser, der er gemt lokalt',
  common_share_device_configure_device_settings: 'Ændre de fleste af enhedens indstillinger',
  common_share_device_delete_cloud_recordings: 'Slette cloudoptagelser',
  deviceshare_sharepermissions_smart_accessory_2: 'Styre alarmtilbehør og ændre alle dets indstillinger',
  deviceshare_sharepermissions_unlock_door_2: 'Låse døren op med appen',
  mobile_common_success: 'Rettighederne er ændret.',
  'share.invited': 'Invitationen er sendt.',
  share_invitedFailTip_component_e5db5d: 'Enheden kunne ikke deles.',
  common_share_device_limit_general: 'Hvis du vil dele med flere brugere, kan du abonnere på Quvo Protect.',
  common_share_device_limit_basic:
    'Hvis du vil dele med flere brugere, kan du abonnere på Quvo Protect Plus.',
  common_share_device_limit_plus: 'Du kan ikke dele med flere brugere.',
  common_learn_more_button: 'Mere',

  // A device that is shared with me
  shared_device: 'Delt enhed',
  deviceshare_sharepermissions_shared_by: 'Delt af {{name}}',
  deviceshare_sharepermissions_shared_access: 'Dine rettigheder',
  deviceshare_sharepermissions_request_access: 'Anmod om adgang',
  deviceshare_neterror_12100: 'QR-koden er ugyldig',
  deviceshare_neterror_14207: 'QR-koden er udløbet',
  deviceshare_neterror_14210: 'Din anmodning om adgang venter på svar.',
  deviceshare_neterror_toast: 'Det lykkedes ikke. Netværksfejl.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Afvis',
  homepage_device_share_invitation_popup_declined: 'Afvist',
  device_share_state_invalid: 'Ugyldig',
  homepage_device_share_invitation_popup_users_max: 'Der kan ikke deles med flere brugere.',
  homepage_device_share_invitation_popup_already_in_account: 'Denne enhed er allerede i din konto.',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Midlertidig deling',
  user_tool_temporary_share_tips:
    'Brugerne kan bruge alle enhedens funktioner i 20 minutter. Pas på dit privatliv.',
  user_tool_temporary_share_countdown: 'Resterende tid: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min.',
  user_tool_temporary_share_seconds: '{{seconds}} sek.',
  'share.emptyTip': 'Ikke delt med nogen endnu',
  user_tool_temporary_share_detail_countdown: 'Den midlertidige deling slutter om {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Når brugeren har accepteret invitationen, kan vedkommende bruge disse enheder:',
  user_tool_temporary_share_detail_cancel: 'Stop delingen',
  home_details_invite_member_with_account_disinvite_1: 'Træk tilbage',
  user_tool_temporary_share_detail_cancel_tips:
    'Derefter kan brugeren ikke længere bruge enheden. Er du sikker på, at du vil stoppe delingen?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Hvis du trækker invitationen tilbage, kan brugeren ikke længere acceptere den.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Den midlertidige deling er stoppet.',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Den midlertidige deling kunne ikke stoppes.',
  add_device_iot_type_title: 'Vælg enhed',
  user_tool_temporary_share_add_confirm_popup:
    'Denne enhed bliver delt med {{account}}. Adgangen gælder i 20 minutter. Er du sikker på, at du vil fortsætte?',
};

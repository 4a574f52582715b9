/*
 * Supplies the Finnish wording for sharing a device: the list of people who have access, the
 * choice of account and permissions, the replies to an invitation, and the twenty-minute share.
 * The wording sits in one flat constant with no functions and no changing state, so a lookup by
 * key is all a reader of it needs. Both imports are type-only and vanish when the code is
 * compiled, so the English table shapes this one during type checking without being loaded by it.
 * Text that depends on a value carries a double-brace placeholder, to be filled in before the
 * sentence is shown.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Jaa laite',
  deviceshare_shareduser_model: 'Malli',
  deviceshare_qr_code_share: 'Jaa QR-koodilla',
  share_shareListTitle_component_e5db5d: 'Jaettu käyttäjille',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Laitetta ei ole vielä jaettu',
  deviceshare_inviting: 'Kutsuttu',
  device_setting_share_users_waiting: 'Odottaa',
  share_cancelInviting_component_e5db5d: 'Poista kutsu',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Jos poistat käyttöoikeuden, käyttäjä ei voi enää käyttää laitettasi. Jatketaanko?',
  deviceshare_common_remove: 'Poista oikeus',
  deviceshare_intercccount_cancel_suc: 'Kutsu poistettu',
  share_deleteSuccess_component_e5db5d: 'Käyttöoikeus poistettu',

  // Finding the account to share with
  device_settings_share_list_title: 'Kenelle jaetaan?',
  device_setting_share_device_share_with_email: 'Jaa sähköpostiosoitteella',
  device_setting_share_device_share_with_phone: 'Jaa puhelinnumerolla',
  device_settings_share_not_to_self: 'Et voi jakaa itsellesi',
  deviceshare_interaccount_already_shared: 'Jaettu jo tälle käyttäjälle',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Valitse käyttäjän oikeudet:',
  deviceshare_sharepermissions_1: '1. Huolehdi yksityisyydestäsi, kun jaat laitteen.',
  deviceshare_sharepermissions_2:
    '2. Käyttäjät, joille laite on jaettu, eivät voi esimerkiksi poistaa laitteen liitosta, päivittää laitetta, määrittää verkkoa tai ohjata äänen tallennusta.',
  common_share_device_live_video: 'Livevideo',
  common_share_device_alarm: 'Hälytykset',
  common_share_device_management: 'Hallinta',
  deviceshare_sharepermissions_home_security_accessory: 'Kodin turvalisälaite',
  common_share_device_live_view: 'Livekuva',
  common_share_device_basic_device_functions: 'Laitteen perustoiminnot',
  common_share_device_events: 'Tapahtumat',
  common_share_device_cloud_recordings: 'Pilvitallenteet',
  common_share_device_local_recordings: 'Paikalliset tallenteet',
  common_share_device_cloud_recording_management: 'Pilvitallenteiden hallinta',
  device_manager_device_manager: 'Laitteen hallinta',
  deviceshare_sharepermissions_smart_accessory: 'Älylisälaite',
  deviceshare_sharepermissions_unlock_door: 'Oven avaaminen',
  common_share_device_watch_live_video: 'Livevideon katselu laitteesta',
  common_share_device_access_basic_deivce_functions:
    'Laitteen perustoimintojen käyttö, kuten kaksisuuntainen ääni, kääntö, kallistus, zoomaus ja puheluihin vastaaminen',
  common_share_device_receive_notifications: 'Ilmoitusten saaminen ja tapahtumaviestien muokkaus',
  common_share_device_view_edit_cloud_recordings: 'Pilveen tallennettujen videoiden katselu ja muokkaus',
  common_share_device_view_local_recording: 'Paikallisesti tallennettujen videoiden katselu',
  common_share_device_configure_device_settings: 'Useimpien laitteen asetusten muuttaminen',
  common_share_device_delete_cloud_recordings: 'Pilvitallenteiden poistaminen',
  deviceshare_sharepermissions_smart_accessory_2:
    'Hälytyslisälaitteiden ohjaus ja kaikkien niiden asetusten muuttaminen',
  deviceshare_sharepermissions_unlock_door_2: 'Oven avaaminen sovelluksella',
  mobile_common_success: 'Onnistui',
  'share.invited': 'Kutsuttu',
  share_invitedFailTip_component_e5db5d: 'Laitteen jakaminen epäonnistui',
  common_share_device_limit_general: 'Jos haluat jakaa useammalle käyttäjälle, tilaa Quvo Protect.',
  common_share_device_limit_basic: 'Jos haluat jakaa useammalle käyttäjälle, tilaa Quvo Protect Plus.',
  common_share_device_limit_plus: 'Et voi jakaa useammalle käyttäjälle.',
  common_learn_more_button: 'Lue lisää',

  // A device that is shared with me
  shared_device: 'Jaettu laite',
  deviceshare_sharepermissions_shared_by: 'Jakaja: {{name}}',
  deviceshare_sharepermissions_shared_access: 'Saadut oikeudet',
  deviceshare_sharepermissions_request_access: 'Pyydä oikeutta',
  deviceshare_neterror_12100: 'Virheellinen QR-koodi',
  deviceshare_neterror_14207: 'QR-koodi on vanhentunut',
  deviceshare_neterror_14210: 'Käyttöoikeuspyyntö odottaa vastausta',
  deviceshare_neterror_toast: 'Toiminto epäonnistui. Verkkovirhe.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Hylkää',
  homepage_device_share_invitation_popup_declined: 'Hylätty',
  device_share_state_invalid: 'Ei voimassa',
  homepage_device_share_invitation_popup_users_max: 'Ei voi jakaa useammalle käyttäjälle',
  homepage_device_share_invitation_popup_already_in_account: 'Laite on jo tililläsi',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Tilapäinen jakaminen',
  user_tool_temporary_share_tips:
    'Käyttäjät voivat käyttää kaikkia laitteesi toimintoja 20 minuutin ajan. Huolehdi yksityisyydestäsi.',
  user_tool_temporary_share_countdown: 'Aikaa jäljellä: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Laitetta ei ole vielä jaettu',
  user_tool_temporary_share_detail_countdown: 'Tilapäistä jakamista jäljellä: {{time}}',
  user_tool_temporary_share_waiting_tips: 'Käyttäjä voi käyttää seuraavia laitteita hyväksyttyään kutsun',
  user_tool_temporary_share_detail_cancel: 'Lopeta jakaminen',
  home_details_invite_member_with_account_disinvite_1: 'Poista kutsu',
  user_tool_temporary_share_detail_cancel_tips:
    'Lopettamisen jälkeen tämä käyttäjä ei voi enää käyttää laitetta. Haluatko varmasti lopettaa jakamisen?',
  user_tool_temporary_share_waiting_disinvite_tips: 'Sen jälkeen käyttäjä ei voi enää hyväksyä kutsua.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Tilapäinen jakaminen on lopetettu',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Tilapäisen jakamisen lopettaminen epäonnistui',
  add_device_iot_type_title: 'Valitse laite',
  user_tool_temporary_share_add_confirm_popup:
    'Tämä laite jaetaan tilille {{account}}. Käyttöoikeus on voimassa 20 minuuttia. Haluatko varmasti jatkaa?',
};

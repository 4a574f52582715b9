/*
 * Supplies the Romanian wording for sharing a device: the list of users with access, finding an
 * account, choosing permissions, QR code and invitation outcomes, and the temporary share that
 * lasts 20 minutes. It is one flat table of constant strings with no logic, so a text is reached
 * by its key alone and the lookup does not depend on the order of entries. Parts that vary at run
 * time stand as names in double braces, which the code that shows the text has to fill in. Both
 * imports are type-only and vanish on compilation, so loading this table does not load the English
 * one.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Translate the words around a placeholder but keep its name and braces exactly:
 * share_title_with_count with title "Utilizatori cu acces", number 2 and limit 5 reads
 * "Utilizatori cu acces (2/5)". The 20 minutes are written out in user_tool_temporary_share_tips
 * and user_tool_temporary_share_add_confirm_popup, so a new duration means editing both; Romanian
 * needs "de" after 20, but 15 would read "15 minute". "Refuzată" and "Nevalidă" are feminine to
 * agree with "invitație". Permission descriptions such as "Vede" and "Descuie" are in the third
 * person because they tell what the other user may do, while actions such as "Eliminați" address
 * the reader politely.
 */
export const ro: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Partajați dispozitivul',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Partajați prin cod QR',
  share_shareListTitle_component_e5db5d: 'Utilizatori cu acces',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Încă nu are acces nimeni',
  deviceshare_inviting: 'Invitație trimisă',
  device_setting_share_users_waiting: 'În așteptare',
  share_cancelInviting_component_e5db5d: 'Anulați invitația',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Dacă eliminați accesul, utilizatorul nu va mai putea folosi dispozitivul. Continuați?',
  deviceshare_common_remove: 'Eliminați',
  deviceshare_intercccount_cancel_suc: 'Invitație anulată',
  share_deleteSuccess_component_e5db5d: 'Acces eliminat',

  // Finding the account to share with
  device_settings_share_list_title: 'Utilizator cu acces',
  device_setting_share_device_share_with_email: 'Partajați prin e-mail',
  device_setting_share_device_share_with_phone: 'Partajați prin număr de telefon',
  device_settings_share_not_to_self: 'Nu puteți partaja cu propriul cont',
  deviceshare_interaccount_already_shared: 'Acest utilizator are deja acces',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Alegeți permisiunile pentru acest utilizator:',
  deviceshare_sharepermissions_1:
    '1. Vă rugăm să vă protejați confidențialitatea dacă partajați dispozitivul.',
  deviceshare_sharepermissions_2:
    '2. Utilizatorii cu acces nu pot, de exemplu, să dezasocieze sau să actualizeze dispozitivul, să configureze rețeaua ori să controleze înregistrarea audio.',
  common_share_device_live_video: 'Video în direct',
  common_share_device_alarm: 'Alarmă',
  common_share_device_management: 'Gestionare',
  deviceshare_sharepermissions_home_security_accessory: 'Accesoriu de securitate pentru locuință',
  common_share_device_live_view: 'Vizualizare în direct',
  common_share_device_basic_device_functions: 'Funcții de bază ale dispozitivului',
  common_share_device_events: 'Evenimente',
  common_share_device_cloud_recordings: 'Înregistrări în cloud',
  common_share_device_local_recordings: 'Înregistrări locale',
  common_share_device_cloud_recording_management: 'Gestionarea înregistrărilor în cloud',
  device_manager_device_manager: 'Gestionarea dispozitivului',
  deviceshare_sharepermissions_smart_accessory: 'Accesoriu inteligent',
  deviceshare_sharepermissions_unlock_door: 'Descuierea ușii',
  common_share_device_watch_live_video: 'Urmărește în direct imaginile dispozitivului',
  common_share_device_access_basic_deivce_functions:
    'Folosește funcțiile de bază ale dispozitivului, cum ar fi convorbirea în ambele sensuri, rotirea, înclinarea și zoomul sau preluarea apelurilor',
  common_share_device_receive_notifications: 'Primește notificări și editează mesajele despre evenimente',
  common_share_device_view_edit_cloud_recordings: 'Vede și editează înregistrările stocate în cloud',
  common_share_device_view_local_recording: 'Vede înregistrările stocate local',
  common_share_device_configure_device_settings: 'Modifică majoritatea setărilor dispozitivului',
  common_share_device_delete_cloud_recordings: 'Șterge înregistrări din cloud',
  deviceshare_sharepermissions_smart_accessory_2:
    'Controlează accesoriile de alarmă și le modifică toate setările',
  deviceshare_sharepermissions_unlock_door_2: 'Descuie ușa din aplicație',
  mobile_common_success: 'Permisiuni modificate',
  'share.invited': 'Invitație trimisă',
  share_invitedFailTip_component_e5db5d: 'Dispozitivul nu a putut fi partajat',
  common_share_device_limit_general:
    'Dacă doriți să partajați cu mai mulți utilizatori, abonați-vă la Quvo Protect.',
  common_share_device_limit_basic:
    'Dacă doriți să partajați cu mai mulți utilizatori, abonați-vă la Quvo Protect Plus.',
  common_share_device_limit_plus: 'Nu se mai poate partaja cu alți utilizatori.',
  common_learn_more_button: 'Mai multe',

  // A device that is shared with me
  shared_device: 'Dispozitiv partajat',
  deviceshare_sharepermissions_shared_by: 'Partajat de {{name}}',
  deviceshare_sharepermissions_shared_access: 'Acces partajat',
  deviceshare_sharepermissions_request_access: 'Cereți acces',
  deviceshare_neterror_12100: 'Cod QR nevalid',
  deviceshare_neterror_14207: 'Cod QR expirat',
  deviceshare_neterror_14210: 'Cererea de acces așteaptă răspuns',
  deviceshare_neterror_toast: 'Operațiunea nu a reușit. Eroare de rețea.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Refuzați',
  homepage_device_share_invitation_popup_declined: 'Refuzată',
  device_share_state_invalid: 'Nevalidă',
  homepage_device_share_invitation_popup_users_max: 'Nu se mai poate partaja cu alți utilizatori',
  homepage_device_share_invitation_popup_already_in_account:
    'Acest dispozitiv este deja în contul dumneavoastră',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Partajare temporară',
  user_tool_temporary_share_tips:
    'Utilizatorii cu acces pot folosi toate funcțiile dispozitivului timp de 20 de minute. Vă rugăm să vă protejați confidențialitatea.',
  user_tool_temporary_share_countdown: 'Timp rămas: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Încă nu are acces nimeni',
  user_tool_temporary_share_detail_countdown: 'Timpul rămas pentru partajarea temporară este de {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Utilizatorul poate folosi următoarele dispozitive după ce acceptă invitația',
  user_tool_temporary_share_detail_cancel: 'Anulați partajarea',
  home_details_invite_member_with_account_disinvite_1: 'Anulați invitația',
  user_tool_temporary_share_detail_cancel_tips:
    'Acest utilizator nu va mai putea folosi dispozitivul. Sigur doriți să anulați partajarea?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'După anulare, invitația primită de utilizatori va expira.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Partajarea temporară a fost anulată',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Partajarea temporară nu a putut fi anulată',
  add_device_iot_type_title: 'Selectați dispozitivul',
  user_tool_temporary_share_add_confirm_popup:
    'Acest dispozitiv va fi partajat cu {{account}}. Accesul este valabil 20 de minute. Sigur doriți să continuați?',
};

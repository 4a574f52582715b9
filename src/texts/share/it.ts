/*
 * Holds the Italian wording for sharing a device: the list of invited users, the choice of
 * permissions, the messages on the receiving side and the share that lasts twenty minutes. It is
 * plain data without functions, and shareTexts hands the whole table out through its it entry.
 * Both imports are type imports, so they vanish at run time; the English table serves here just as
 * the source of the type. The keys are what callers look up, so a key has to stay as spelled,
 * however odd, while the text beside it can change. Text in double braces marks a slot for a
 * value.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const it: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Condividi dispositivo',
  deviceshare_shareduser_model: 'Modello',
  deviceshare_qr_code_share: 'Condividi con codice QR',
  share_shareListTitle_component_e5db5d: 'Utenti invitati',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Ancora nessun utente invitato',
  deviceshare_inviting: 'Invitato',
  device_setting_share_users_waiting: 'In attesa',
  share_cancelInviting_component_e5db5d: 'Annulla invito',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Se gli togli l’accesso, questo utente non potrà più usare il tuo dispositivo. Continuare?',
  deviceshare_common_remove: 'Rimuovi',
  deviceshare_intercccount_cancel_suc: 'Invito annullato',
  share_deleteSuccess_component_e5db5d: 'Accesso rimosso',

  // Finding the account to share with
  device_settings_share_list_title: 'Utente invitato',
  device_setting_share_device_share_with_email: 'Condividi via email',
  device_setting_share_device_share_with_phone: 'Condividi via telefono',
  device_settings_share_not_to_self: 'Non puoi condividere con te stesso',
  deviceshare_interaccount_already_shared: 'Già condiviso',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Scegli le autorizzazioni dell’utente invitato:',
  deviceshare_sharepermissions_1: '1. Proteggi la tua privacy quando condividi il dispositivo.',
  deviceshare_sharepermissions_2:
    '2. Gli utenti invitati non possono, tra l’altro, scollegare o aggiornare il dispositivo condiviso, configurare la rete o gestire la registrazione dell’audio.',
  common_share_device_live_video: 'Video in diretta',
  common_share_device_alarm: 'Allarme',
  common_share_device_management: 'Gestione',
  deviceshare_sharepermissions_home_security_accessory: 'Accessorio di sicurezza',
  common_share_device_live_view: 'Visione in diretta',
  common_share_device_basic_device_functions: 'Funzioni di base del dispositivo',
  common_share_device_events: 'Eventi',
  common_share_device_cloud_recordings: 'Registrazioni nel cloud',
  common_share_device_local_recordings: 'Registrazioni locali',
  common_share_device_cloud_recording_management: 'Gestione delle registrazioni nel cloud',
  device_manager_device_manager: 'Gestione del dispositivo',
  deviceshare_sharepermissions_smart_accessory: 'Accessorio smart',
  deviceshare_sharepermissions_unlock_door: 'Sblocca la porta',
  common_share_device_watch_live_video: 'Guardare il video in diretta del dispositivo',
  common_share_device_access_basic_deivce_functions:
    'Usare le funzioni di base del dispositivo: parlare e ascoltare, orientare la telecamera e zoomare, rispondere alle chiamate ecc.',
  common_share_device_receive_notifications: 'Ricevere le notifiche e modificare i messaggi degli eventi',
  common_share_device_view_edit_cloud_recordings: 'Vedere e modificare le registrazioni salvate nel cloud',
  common_share_device_view_local_recording: 'Vedere le registrazioni salvate localmente',
  common_share_device_configure_device_settings:
    'Modificare la maggior parte delle impostazioni del dispositivo',
  common_share_device_delete_cloud_recordings: 'Eliminare le registrazioni nel cloud',
  deviceshare_sharepermissions_smart_accessory_2:
    'Controllare gli accessori di allarme e modificare tutte le loro impostazioni',
  deviceshare_sharepermissions_unlock_door_2: 'Sbloccare la porta dall’app',
  mobile_common_success: 'Autorizzazioni modificate',
  'share.invited': 'Invito inviato',
  share_invitedFailTip_component_e5db5d: 'Non è stato possibile condividere il dispositivo',
  common_share_device_limit_general: 'Per condividere con più utenti, abbonati a Quvo Protect.',
  common_share_device_limit_basic: 'Per condividere con più utenti, abbonati a Quvo Protect Plus.',
  common_share_device_limit_plus: 'Non è possibile condividere con altri utenti.',
  common_learn_more_button: 'Scopri di più',

  // A device that is shared with me
  shared_device: 'Dispositivo condiviso',
  deviceshare_sharepermissions_shared_by: 'Condiviso da {{name}}',
  deviceshare_sharepermissions_shared_access: 'Accesso condiviso',
  deviceshare_sharepermissions_request_access: 'Richiedi l’accesso',
  deviceshare_neterror_12100: 'Codice QR non valido',
  deviceshare_neterror_14207: 'Codice QR scaduto',
  deviceshare_neterror_14210: 'Richiesta di accesso in attesa',
  deviceshare_neterror_toast: 'Operazione non riuscita. Errore di rete.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Rifiuta',
  homepage_device_share_invitation_popup_declined: 'Rifiutato',
  device_share_state_invalid: 'Non valido',
  homepage_device_share_invitation_popup_users_max: 'Non è possibile condividere con altri utenti',
  homepage_device_share_invitation_popup_already_in_account: 'Questo dispositivo è già nel tuo account',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Condivisione temporanea',
  user_tool_temporary_share_tips:
    'Gli utenti invitati possono usare tutte le funzioni del tuo dispositivo per 20 minuti. Proteggi la tua privacy.',
  user_tool_temporary_share_countdown: 'Tempo rimasto: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Ancora nessun utente invitato',
  user_tool_temporary_share_detail_countdown: 'La condivisione temporanea dura ancora {{time}}',
  user_tool_temporary_share_waiting_tips:
    'L’utente potrà usare questi dispositivi dopo aver accettato l’invito',
  user_tool_temporary_share_detail_cancel: 'Termina condivisione',
  home_details_invite_member_with_account_disinvite_1: 'Annulla invito',
  user_tool_temporary_share_detail_cancel_tips:
    'Questo utente non potrà più usare il dispositivo. Vuoi davvero terminare la condivisione?',
  user_tool_temporary_share_waiting_disinvite_tips: 'Se lo annulli, l’invito ricevuto dall’utente scadrà.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'La condivisione temporanea è terminata',
  user_tool_temporary_share_detail_cancel_fail_toast:
    'Non è stato possibile terminare la condivisione temporanea',
  add_device_iot_type_title: 'Scegli dispositivo',
  user_tool_temporary_share_add_confirm_popup:
    'Questo dispositivo sarà condiviso con {{account}}. L’accesso è valido per 20 minuti. Vuoi davvero continuare?',
};

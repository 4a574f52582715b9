/*
 * Supplies the Italian wording for the home screens: managing homes, members, invitations,
 * joining, rooms and devices. It is one flat table of constant strings, with no logic and no
 * state; a caller looks a text up by its full key, such as 'roomManager:edit'. Both imports are
 * type-only and vanish when compiled, so loading the Italian texts does not pull in the English
 * ones. The English table still matters at build time, because its type is what this one is
 * checked against. A key is therefore added or renamed in English first and then followed here.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keys are grouped by the task they serve, not by prefix: 'createFamily:confirm' sits among the
 * home details, so search for the full key. Names in double braces are slots to be filled and must
 * keep their exact spelling; with name "Anna", '{{name}} (io)' is meant to read "Anna (io)". The
 * typographic apostrophe in words like 'l’invito' also keeps the single-quoted strings intact,
 * where a straight one would end the string early. The limits of 32 rooms and 10 minutes are plain
 * text, so changing a limit elsewhere does not change these messages.
 */
export const it: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Controllo di gruppo',
  'familyManagement:exit_button': 'Lascia',
  'familyManagement:failMsg': 'Eliminazione non riuscita',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Imposta',
  'familyManagement:home_details_add_people': 'Aggiungi persone',
  'familyManagement:home_details_all_devices': 'Tutti i dispositivi',
  'familyManagement:home_details_delete_home_button': 'Elimina casa',
  'familyManagement:home_details_delete_home_fail_popup':
    'Eliminazione non riuscita. Per eliminare questa casa, controlla che nessun dispositivo vi sia collegato.',
  'familyManagement:home_details_delete_home_popup': 'Dopo l’eliminazione:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Tutte le informazioni sulla casa saranno eliminate per sempre.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Gli altri membri non potranno più vedere né controllare i dispositivi di questa casa.',
  'familyManagement:home_details_delete_home_popup_title': 'Vuoi davvero eliminare questa casa?',
  'familyManagement:home_details_get_location_fail': 'Non è stato possibile trovare la tua posizione',
  'familyManagement:home_details_home_location': 'Posizione',
  'familyManagement:home_details_home_member_copy_link': 'Copia il link',
  'familyManagement:home_details_home_member_invite_share': 'Condividi',
  'familyManagement:home_details_home_member_invite_tips':
    'I membri di questa casa possono controllare e gestire tutti i dispositivi. Proteggi la tua privacy.',
  'familyManagement:home_details_home_member_invite_with': 'Invita un membro con',
  'familyManagement:home_details_home_member_list': 'Membri',
  'familyManagement:home_details_home_member_me': '{{name}} (io)',
  'familyManagement:home_details_home_name': 'Nome',
  'familyManagement:home_details_no_location_yet': 'Ancora nessuna posizione',
  'familyManagement:home_details_no_google_maps': 'Impossibile usare Google Maps',
  'familyManagement:home_details_no_google_services': 'Il tuo telefono non supporta i servizi Google Play.',
  'familyManagement:home_details_room_manage': 'Stanze',
  'familyManagement:home_details_select_home_location': 'Posizione della casa',
  'familyManagement:my_location': 'La mia posizione',
  'familyManagement:home_manage_create_new_home': 'Crea casa',
  'familyManagement:home_manage_create_upper_limit_reached': 'Spiacenti, non puoi creare altre case.',
  'familyManagement:home_manage_join_home': 'Entra in una casa',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copiato',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Questa casa non esiste.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Spiacenti, non puoi entrare in altre case.',
  'familyManagement:home_manage_member_exit_home': 'Vuoi davvero lasciare questa casa?',
  'familyManagement:home_manage_member_exit_home_button': 'Lascia questa casa',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Non è stato possibile lasciare la casa',
  'familyManagement:home_manage_member_exit_home_popup':
    'Dopo averla lasciata, non potrai più vedere né controllare i dispositivi collegati a questa casa.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Hai lasciato la casa',
  'familyManagement:homepage_home_mode_my_home': 'La mia casa',
  'familyManagement:homepage_manage_home_title': 'Gestisci case',
  'familyManagement:message_personal_removed_from_home_title': 'Sei stato rimosso dalla casa.',
  'familyManagement:mobile_common_plz_input': 'Scrivi qui',
  'familyManagement:save_fail': 'Salvataggio non riuscito.',
  'familyManagement:successMsg': 'Eliminato.',
  'familyManagement:mobile_common_permission_explain_location':
    'Consenti l’accesso alla posizione per usare i servizi che ne hanno bisogno.',

  // One member
  'memberDetail:home_details_home_member': 'Membro',
  'memberDetail:home_details_home_member_owner_tips':
    'Il proprietario può aggiungere, rimuovere e gestire i dispositivi e i membri della casa condivisa.',
  'memberDetail:home_details_home_member_remove_button': 'Rimuovi membro',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Rimozione non riuscita',
  'memberDetail:home_details_home_member_remove_popup_1': 'Vuoi davvero rimuovere questo membro?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Una volta rimosso, questo membro non potrà controllare i dispositivi di questa casa.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Membro rimosso',
  'memberDetail:home_details_home_member_role': 'Ruolo',
  'memberDetail:home_details_home_owner': 'Proprietario',
  'memberDetail:home_details_home_waiting': 'In attesa',
  'memberDetail:home_details_home_invalid': 'Non valido',
  'memberDetail:remove_popup_remove': 'Rimuovi',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Annulla invito',
  'share:invited': 'Invito inviato',
  'share:interAccountStr7': 'Invita di nuovo',
  'share:interAccountStr8': 'Invita via email',
  'share:interAccountStr9': 'Invita via telefono',
  'share:interAccountStr12': 'Non puoi invitare te stesso',
  'share:interAccountStr13': 'Invito eliminato',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'È stato raggiunto il numero massimo di membri.',
  'share:interAccountStr19': 'L’invito sarà inviato a {{account}}',
  'share:interAccountStr20': 'Non puoi invitare utenti che non hanno ancora usato la funzione Casa.',
  'share:interAccountStr21': 'Operazione non riuscita. Esci da questa pagina e riprova.',
  'share:interAccountStr22': 'Spiacenti, non puoi entrare in altre case',
  'share:interAccountStr23':
    'Solo i membri con l’ultima versione dell’app ricevono l’invito sul loro account. Invita gli altri con il codice di invito.',
  'share:homeDetailsInviteMemberWithAccount': 'Account',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Invita un membro',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Se annulli, il codice di invito non sarà più valido e chi l’ha ricevuto non potrà entrare in questa casa.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Sei già in questa casa.',

  // Joining a home
  'joinFamily:agree_button': 'Accetta',
  'joinFamily:agreed': 'Accettata',
  'joinFamily:apply_invalid': 'Richiesta di accesso scaduta',
  'joinFamily:apply_repeat': 'Richiesta di accesso in attesa',
  'joinFamily:home_manage_join_home_already_join_toast': 'Sei già membro di questa casa.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Codice di invito',
  'joinFamily:home_manage_join_home_has_sent': 'La tua richiesta è stata inviata.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Quando sarai entrato in questa casa, potrai vedere, controllare e gestire i suoi dispositivi.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Codice di invito scaduto',
  'joinFamily:home_manage_join_home_join_button': 'Entra',
  'joinFamily:home_manage_join_home_tips': 'Chiedi un invito al proprietario di questa casa.',
  'joinFamily:invalid': 'Scaduta',
  'joinFamily:message_personal_join_home_suc_toast': 'È entrato un nuovo membro',
  'joinFamily:wrongCode': 'Il codice di invito non è corretto',
  'joinFamily:reject_button': 'Rifiuta',
  'joinFamily:rejected': 'Rifiutata',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Troppi tentativi con codice non valido. Riprovare tra 10 minuti.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Sala da pranzo',
  'createFamily:home_details_add_room_fail_toast': 'Creazione non riuscita. Riprova.',
  'createFamily:home_details_add_room_kitchen': 'Cucina',
  'createFamily:home_details_add_room_living_room': 'Soggiorno',
  'createFamily:home_details_add_room_primary_bedroom': 'Camera da letto principale',
  'createFamily:home_details_add_room_secondary_bedroom': 'Camera da letto secondaria',
  'createFamily:home_details_add_room_suc_toast': 'Casa creata',
  'roomManager:home_details_set_room_name': 'Nome della stanza',
  'createFamily:home_manage_create_new_home': 'Crea casa',
  'roomManager:home_details_add_room_title': 'Aggiungi stanza',

  // Rooms
  'roomManager:edit': 'Ordina o elimina stanze',
  'roomManager:delete': 'Elimina {{name}}',
  'roomManager:put_in': 'Metti {{name}} nella stanza',
  'roomManager:take_out': 'Togli {{name}} dalla stanza',
  'roomManager:home_details_add_room_fail_toast': 'Creazione non riuscita. Riprova.',
  'roomManager:home_details_add_room_suc_toast': 'Stanza creata',
  'roomManager:home_details_add_room_upper_limit': 'È stato raggiunto il numero massimo di stanze.',
  'roomManager:home_details_room_manage_null': 'Ancora nessuna stanza',
  'roomManager:home_details_home_manage_null': 'Ancora nessuna casa',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'È possibile creare un massimo di 32 stanze. Elimina delle stanze e salva le impostazioni.',
  'roomManager:home_details_set_room': 'Stanza',
  'roomManager:home_details_set_room_not_selected_device': 'Dispositivi non in questa stanza',
  'roomManager:home_details_set_room_selected_device': 'Dispositivi scelti',
  'roomManager:home_group_create_selected_channels_none': 'Non hai scelto nessun dispositivo.',
  'roomManager:input_placeholder': 'Scrivi qui',

  // Devices of a home
  'allDevice:common_no_devices': 'Nessun dispositivo',
  'allDevice:device_sort_disable_tip': 'I dispositivi sono troppi per cambiarne l’ordine.',
  'allDevice:allDevicesStr1': 'Alcuni dispositivi non possono essere spostati in un’altra casa. Restano qui.',
  'allDevice:allDevicesStr2': 'Sposta in un’altra casa',
  'allDevice:allDevicesStr3': 'Scegli casa',
  'allDevice:allDevicesStr4': 'Scegli stanza',
  'allDevice:allDevicesStr5': 'Non ancora deciso',
  'allDevice:allDevicesStr6': 'Sposta dispositivo',
  'allDevice:allDevicesStr7': 'Sposta in una nuova stanza',
  'allDevice:allDevicesStr8': 'Spostato',
  'allDevice:allDevicesStr9': 'Il dispositivo non è nel tuo account',
  'allDevice:allDevicesStr10': 'Questa stanza non esiste.',
  'allDevice:allDevicesStr11': 'Non è stato possibile spostare il dispositivo. Riprova.',
  'allDevice:home_all_device_long_press_order_tips':
    'Tieni premuto un dispositivo e trascinalo per cambiare l’ordine',
  'allDevice:home_details_order_devices': 'Ordina dispositivi',
};

/*
 * Holds the Romanian texts for managing homes, from creating and sharing one to arranging its
 * rooms and devices. It is pure data: a caller picks an entry by its full key, prefix included,
 * and gets back a string that may still contain a marker to fill. The annotation derives the
 * table's type from the English one, which ties the two together at compile time only, since type
 * imports leave nothing behind at run time. The order of entries has no effect on lookup by key;
 * the grouping just keeps related sentences together for whoever edits them.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The texts address the user in the polite plural, as in 'Ștergeți' or 'Sigur doriți', so new
 * buttons and questions need the same form. Status words agree with their noun instead:
 * 'Acceptată', 'Refuzată' and 'Expirată' are feminine, fitting 'cerere'. Numbers written into
 * sentences affect the grammar: 32 takes 'de' ('32 de camere') while 10 does not ('10 minute'), so
 * raising the wait to 20 would need '20 de minute'. The delete warning is spread over several
 * keys, with '1.' and '2.' typed into the strings, so reordering the points means renumbering
 * them. Keep {{name}} and {{account}} exactly as spelled.
 */
export const ro: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Grup de lămpi',
  'familyManagement:exit_button': 'Părăsiți',
  'familyManagement:failMsg': 'Ștergerea nu a reușit',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Configurați',
  'familyManagement:home_details_add_people': 'Adăugați persoane',
  'familyManagement:home_details_all_devices': 'Toate dispozitivele',
  'familyManagement:home_details_delete_home_button': 'Ștergeți locuința',
  'familyManagement:home_details_delete_home_fail_popup':
    'Ștergerea nu a reușit. Dacă doriți să ștergeți această locuință, asigurați-vă că niciun dispozitiv nu este asociat cu ea.',
  'familyManagement:home_details_delete_home_popup': 'După ștergere:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Toate informațiile despre locuință vor fi șterse definitiv.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Ceilalți membri nu vor mai putea vedea sau controla dispozitivele din această locuință.',
  'familyManagement:home_details_delete_home_popup_title': 'Sigur doriți să ștergeți această locuință?',
  'familyManagement:home_details_get_location_fail': 'Locația dumneavoastră nu a putut fi obținută',
  'familyManagement:home_details_home_location': 'Locație',
  'familyManagement:home_details_home_member_copy_link': 'Copiați linkul',
  'familyManagement:home_details_home_member_invite_share': 'Partajați',
  'familyManagement:home_details_home_member_invite_tips':
    'Membrii acestei locuințe pot controla și gestiona toate dispozitivele. Vă rugăm să vă protejați confidențialitatea.',
  'familyManagement:home_details_home_member_invite_with': 'Invitați un membru prin',
  'familyManagement:home_details_home_member_list': 'Membri',
  'familyManagement:home_details_home_member_me': '{{name}} (eu)',
  'familyManagement:home_details_home_name': 'Nume',
  'familyManagement:home_details_no_location_yet': 'Nicio locație încă',
  'familyManagement:home_details_no_google_maps': 'Google Maps nu poate fi folosit',
  'familyManagement:home_details_no_google_services':
    'Telefonul dumneavoastră mobil nu acceptă serviciile Google Play.',
  'familyManagement:home_details_room_manage': 'Camere',
  'familyManagement:home_details_select_home_location': 'Locația locuinței',
  'familyManagement:my_location': 'Locația mea',
  'familyManagement:home_manage_create_new_home': 'Creați o locuință',
  'familyManagement:home_manage_create_upper_limit_reached': 'Ne pare rău, nu mai puteți crea locuințe.',
  'familyManagement:home_manage_join_home': 'Alăturați-vă unei locuințe',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copiat',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Această locuință nu există.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'Ne pare rău, nu vă mai puteți alătura altor locuințe.',
  'familyManagement:home_manage_member_exit_home': 'Sigur doriți să părăsiți această locuință?',
  'familyManagement:home_manage_member_exit_home_button': 'Părăsiți această locuință',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Locuința nu a putut fi părăsită',
  'familyManagement:home_manage_member_exit_home_popup':
    'După ce o părăsiți, nu veți mai putea vedea și controla dispozitivele asociate cu această locuință.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Ați părăsit locuința',
  'familyManagement:homepage_home_mode_my_home': 'Locuința mea',
  'familyManagement:homepage_manage_home_title': 'Gestionați locuințele',
  'familyManagement:message_personal_removed_from_home_title': 'Ați fost eliminat din locuință.',
  'familyManagement:mobile_common_plz_input': 'Introduceți',
  'familyManagement:save_fail': 'Salvarea nu a reușit.',
  'familyManagement:successMsg': 'Șters cu succes.',
  'familyManagement:mobile_common_permission_explain_location':
    'Vă rugăm să permiteți accesul la locație, pentru servicii bazate pe poziția geografică.',

  // One member
  'memberDetail:home_details_home_member': 'Membru',
  'memberDetail:home_details_home_member_owner_tips':
    'Proprietarul poate adăuga, elimina și gestiona atât dispozitivele, cât și membrii locuinței partajate.',
  'memberDetail:home_details_home_member_remove_button': 'Eliminați membrul',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Eliminarea nu a reușit',
  'memberDetail:home_details_home_member_remove_popup_1': 'Sigur doriți să eliminați acest membru?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'După eliminare, acest membru nu va mai putea controla dispozitivele din această locuință.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Membru eliminat',
  'memberDetail:home_details_home_member_role': 'Rol',
  'memberDetail:home_details_home_owner': 'Proprietar',
  'memberDetail:home_details_home_waiting': 'În așteptare',
  'memberDetail:home_details_home_invalid': 'Invitație nevalidă',
  'memberDetail:remove_popup_remove': 'Eliminați',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Anulați invitația',
  'share:invited': 'Invitație trimisă',
  'share:interAccountStr7': 'Invitați din nou',
  'share:interAccountStr8': 'Partajați prin e-mail',
  'share:interAccountStr9': 'Partajați prin număr de telefon',
  'share:interAccountStr12': 'Nu vă puteți invita pe dumneavoastră',
  'share:interAccountStr13': 'Invitație ștearsă',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Numărul de membri a atins limita maximă.',
  'share:interAccountStr19': 'Invitația va fi trimisă la {{account}}',
  'share:interAccountStr20': 'Nu puteți invita utilizatori care nu au folosit încă funcția de locuință.',
  'share:interAccountStr21': 'Operațiunea nu a reușit. Ieșiți din această pagină și încercați din nou.',
  'share:interAccountStr22': 'Ne pare rău, nu vă mai puteți alătura altor locuințe',
  'share:interAccountStr23':
    'Doar membrii care folosesc cea mai recentă versiune a aplicației pot primi invitația în contul lor. Pe ceilalți vă rugăm să îi invitați cu codul de invitație.',
  'share:homeDetailsInviteMemberWithAccount': 'Cont',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Invitați un membru în locuință',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'După anulare, codul de invitație nu va mai fi valabil, iar destinatarul nu se va putea alătura acestei locuințe.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Faceți deja parte din această locuință.',

  // Joining a home
  'joinFamily:agree_button': 'Sunt de acord',
  'joinFamily:agreed': 'Acceptată',
  'joinFamily:apply_invalid': 'Cerere de acces expirată',
  'joinFamily:apply_repeat': 'Cererea de acces așteaptă răspuns',
  'joinFamily:home_manage_join_home_already_join_toast': 'Sunteți deja membru al acestei locuințe.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Cod de invitație',
  'joinFamily:home_manage_join_home_has_sent': 'Cererea a fost trimisă.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Puteți vedea, controla și gestiona dispozitivele din această locuință după ce vă alăturați.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Codul de invitație a expirat',
  'joinFamily:home_manage_join_home_join_button': 'Alăturați-vă',
  'joinFamily:home_manage_join_home_tips': 'Vă rugăm să cereți o invitație proprietarului acestei locuințe.',
  'joinFamily:invalid': 'Expirată',
  'joinFamily:message_personal_join_home_suc_toast': 'S-a alăturat un membru nou',
  'joinFamily:wrongCode': 'Codul de invitație este incorect',
  'joinFamily:reject_button': 'Refuzați',
  'joinFamily:rejected': 'Refuzată',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Prea multe încercări de cod nevalide. Încercați din nou după 10 minute.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Sufragerie',
  'createFamily:home_details_add_room_fail_toast': 'Crearea nu a reușit. Vă rugăm să încercați din nou.',
  'createFamily:home_details_add_room_kitchen': 'Bucătărie',
  'createFamily:home_details_add_room_living_room': 'Cameră de zi',
  'createFamily:home_details_add_room_primary_bedroom': 'Dormitor principal',
  'createFamily:home_details_add_room_secondary_bedroom': 'Dormitor secundar',
  'createFamily:home_details_add_room_suc_toast': 'Locuință creată',
  'roomManager:home_details_set_room_name': 'Numele camerei',
  'createFamily:home_manage_create_new_home': 'Creați o locuință',
  'roomManager:home_details_add_room_title': 'Adăugați o cameră',

  // Rooms
  'roomManager:edit': 'Ordonați sau ștergeți camere',
  'roomManager:delete': 'Ștergeți {{name}}',
  'roomManager:put_in': 'Puneți {{name}} în cameră',
  'roomManager:take_out': 'Scoateți {{name}} din cameră',
  'roomManager:home_details_add_room_fail_toast': 'Crearea nu a reușit. Vă rugăm să încercați din nou.',
  'roomManager:home_details_add_room_suc_toast': 'Cameră creată',
  'roomManager:home_details_add_room_upper_limit': 'Numărul de camere a atins limita maximă.',
  'roomManager:home_details_room_manage_null': 'Nicio cameră încă',
  'roomManager:home_details_home_manage_null': 'Nicio locuință încă',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Pot fi create până la 32 de camere. Vă rugăm să ștergeți unele camere și să salvați setările.',
  'roomManager:home_details_set_room': 'Setările camerei',
  'roomManager:home_details_set_room_not_selected_device': 'Dispozitive din afara acestei camere',
  'roomManager:home_details_set_room_selected_device': 'Dispozitive selectate',
  'roomManager:home_group_create_selected_channels_none': 'Nu este selectat niciun dispozitiv.',
  'roomManager:input_placeholder': 'Introduceți',

  // Devices of a home
  'allDevice:common_no_devices': 'Niciun dispozitiv',
  'allDevice:device_sort_disable_tip': 'Ordonarea nu este posibilă, deoarece sunt prea multe dispozitive.',
  'allDevice:allDevicesStr1': 'Unele dispozitive nu pot fi mutate în altă locuință. Acestea rămân aici.',
  'allDevice:allDevicesStr2': 'Mutați în altă locuință',
  'allDevice:allDevicesStr3': 'Selectați locuința',
  'allDevice:allDevicesStr4': 'Selectați camera',
  'allDevice:allDevicesStr5': 'Încă nedecis',
  'allDevice:allDevicesStr6': 'Mutați dispozitivul',
  'allDevice:allDevicesStr7': 'Mutați într-o cameră nouă',
  'allDevice:allDevicesStr8': 'Mutat cu succes',
  'allDevice:allDevicesStr9': 'Dispozitivul nu este în contul dumneavoastră',
  'allDevice:allDevicesStr10': 'Această cameră nu există.',
  'allDevice:allDevicesStr11': 'Dispozitivul nu a putut fi mutat. Vă rugăm să încercați din nou.',
  'allDevice:home_all_device_long_press_order_tips':
    'Apăsați lung și trageți pentru a schimba ordinea dispozitivelor',
  'allDevice:home_details_order_devices': 'Ordonați dispozitivele',
};

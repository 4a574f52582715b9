/*
 * Holds the Danish wording for managing homes, from creating, joining and leaving one to arranging
 * its rooms and moving its devices. All of it is constant data in a single exported object, read
 * by key, so the order of entries and the section comments serve the reader and not the lookup.
 * The type imports leave no trace at run time, which means that this table can't fall back on
 * English by itself: whatever string stands here is what a lookup gets.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Entries that look like duplicates are separate on purpose of meaning:
 * home_details_add_room_suc_toast says 'Hjemmet er oprettet.' under createFamily and 'Rummet er
 * oprettet.' under roomManager, so merging them would announce the wrong thing. Others do share a
 * text, such as the two home_details_add_room_fail_toast entries, and need the same edit twice.
 * Some strings lean on a neighbour: home_details_delete_home_popup ends in a colon and the two
 * numbered strings continue it, with "1." and "2." being part of the text. The user is addressed
 * as "du" throughout, and new strings should match.
 */
export const da: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Lampegruppe',
  'familyManagement:exit_button': 'Forlad',
  'familyManagement:failMsg': 'Sletningen mislykkedes',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Angiv',
  'familyManagement:home_details_add_people': 'Tilføj person',
  'familyManagement:home_details_all_devices': 'Alle enheder',
  'familyManagement:home_details_delete_home_button': 'Slet hjemmet',
  'familyManagement:home_details_delete_home_fail_popup':
    'Sletningen mislykkedes. Et hjem kan først slettes, når der ikke længere hører enheder til det.',
  'familyManagement:home_details_delete_home_popup': 'Efter sletningen:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Alle oplysninger om hjemmet slettes og kan ikke gendannes.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Bortset fra dig kan ingen medlemmer længere se eller styre enhederne i hjemmet.',
  'familyManagement:home_details_delete_home_popup_title': 'Er du sikker på, at du vil slette dette hjem?',
  'familyManagement:home_details_get_location_fail': 'Din placering kunne ikke findes.',
  'familyManagement:home_details_home_location': 'Placering',
  'familyManagement:home_details_home_member_copy_link': 'Kopiér linket',
  'familyManagement:home_details_home_member_invite_share': 'Del',
  'familyManagement:home_details_home_member_invite_tips':
    'Medlemmer af hjemmet kan styre og administrere alle enheder. Pas på dit privatliv.',
  'familyManagement:home_details_home_member_invite_with': 'Invitér medlem via',
  'familyManagement:home_details_home_member_list': 'Medlemmer',
  'familyManagement:home_details_home_member_me': '{{name}} (mig)',
  'familyManagement:home_details_home_name': 'Navn',
  'familyManagement:home_details_no_location_yet': 'Ingen placering endnu',
  'familyManagement:home_details_no_google_maps': 'Google Maps er ikke tilgængelig.',
  'familyManagement:home_details_no_google_services':
    'Din mobiltelefon understøtter ikke Google Play-tjenester.',
  'familyManagement:home_details_room_manage': 'Rum',
  'familyManagement:home_details_select_home_location': 'Hjemmets placering',
  'familyManagement:my_location': 'Min placering',
  'familyManagement:home_manage_create_new_home': 'Opret hjem',
  'familyManagement:home_manage_create_upper_limit_reached': 'Du kan desværre ikke oprette flere hjem.',
  'familyManagement:home_manage_join_home': 'Bliv medlem af hjem',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Kopieret',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Dette hjem findes ikke.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Du kan desværre ikke blive medlem af flere hjem.',
  'familyManagement:home_manage_member_exit_home': 'Er du sikker på, at du vil forlade dette hjem?',
  'familyManagement:home_manage_member_exit_home_button': 'Forlad hjemmet',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Du kunne ikke forlade hjemmet',
  'familyManagement:home_manage_member_exit_home_popup':
    'Derefter kan du ikke længere se eller styre enhederne i hjemmet.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Du har forladt hjemmet.',
  'familyManagement:homepage_home_mode_my_home': 'Mit hjem',
  'familyManagement:homepage_manage_home_title': 'Administrér hjem',
  'familyManagement:message_personal_removed_from_home_title': 'Du er blevet fjernet fra hjemmet.',
  'familyManagement:mobile_common_plz_input': 'Indtast',
  'familyManagement:save_fail': 'Det kunne ikke gemmes.',
  'familyManagement:successMsg': 'Slettet.',
  'familyManagement:mobile_common_permission_explain_location':
    'Giv adgang til din placering, så tjenester, der afhænger af den, kan virke.',

  // One member
  'memberDetail:home_details_home_member': 'Medlem',
  'memberDetail:home_details_home_member_owner_tips':
    'Ejeren kan tilføje, fjerne og administrere både enheder og medlemmer i det delte hjem.',
  'memberDetail:home_details_home_member_remove_button': 'Fjern medlem',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Medlemmet kunne ikke fjernes',
  'memberDetail:home_details_home_member_remove_popup_1': 'Er du sikker på, at du vil fjerne dette medlem?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Derefter kan medlemmet ikke længere styre enhederne i hjemmet.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Fjernet',
  'memberDetail:home_details_home_member_role': 'Rolle',
  'memberDetail:home_details_home_owner': 'Ejer',
  'memberDetail:home_details_home_waiting': 'Inviteret',
  'memberDetail:home_details_home_invalid': 'Ugyldig',
  'memberDetail:remove_popup_remove': 'Fjern',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Træk tilbage',
  'share:invited': 'Invitationen er sendt.',
  'share:interAccountStr7': 'Invitér igen',
  'share:interAccountStr8': 'Invitér via e-mailadresse',
  'share:interAccountStr9': 'Invitér via telefonnummer',
  'share:interAccountStr12': 'Du kan ikke invitere dig selv.',
  'share:interAccountStr13': 'Slettet',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Der er ikke plads til flere medlemmer.',
  'share:interAccountStr19': 'Invitationen bliver sendt til {{account}}',
  'share:interAccountStr20': 'Du kan ikke invitere nogen, der endnu ikke har brugt hjemfunktionen.',
  'share:interAccountStr21': 'Det lykkedes ikke. Forlad siden, og prøv igen.',
  'share:interAccountStr22': 'Du kan desværre ikke blive medlem af flere hjem.',
  'share:interAccountStr23':
    'Kun personer med den nyeste version af appen får invitationen til deres konto. Invitér andre med invitationskoden.',
  'share:homeDetailsInviteMemberWithAccount': 'Konto',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Invitér medlem',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Derefter er invitationskoden ugyldig, og modtageren kan ikke blive medlem af hjemmet.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Du er allerede medlem af dette hjem.',

  // Joining a home
  'joinFamily:agree_button': 'Godkend',
  'joinFamily:agreed': 'Godkendt',
  'joinFamily:apply_invalid': 'Anmodningen om adgang er udløbet',
  'joinFamily:apply_repeat': 'Din anmodning om adgang venter på svar.',
  'joinFamily:home_manage_join_home_already_join_toast': 'Du er allerede medlem af dette hjem.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Invitationskode',
  'joinFamily:home_manage_join_home_has_sent': 'Din anmodning er sendt.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Når du er blevet medlem, kan du se, styre og administrere enhederne i hjemmet.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Invitationskoden er udløbet',
  'joinFamily:home_manage_join_home_join_button': 'Bliv medlem',
  'joinFamily:home_manage_join_home_tips': 'Bed hjemmets ejer om en invitation.',
  'joinFamily:invalid': 'Udløbet',
  'joinFamily:message_personal_join_home_suc_toast': 'Der er kommet et nyt medlem.',
  'joinFamily:wrongCode': 'Invitationskoden er forkert',
  'joinFamily:reject_button': 'Afvis',
  'joinFamily:rejected': 'Afvist',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Koden er indtastet forkert for mange gange. Prøv igen om 10 minutter.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Spisestue',
  'createFamily:home_details_add_room_fail_toast': 'Oprettelsen mislykkedes. Prøv igen.',
  'createFamily:home_details_add_room_kitchen': 'Køkken',
  'createFamily:home_details_add_room_living_room': 'Stue',
  'createFamily:home_details_add_room_primary_bedroom': 'Soveværelse',
  'createFamily:home_details_add_room_secondary_bedroom': 'Andet soveværelse',
  'createFamily:home_details_add_room_suc_toast': 'Hjemmet er oprettet.',
  'roomManager:home_details_set_room_name': 'Rummets navn',
  'createFamily:home_manage_create_new_home': 'Opret hjem',
  'roomManager:home_details_add_room_title': 'Tilføj rum',

  // Rooms
  'roomManager:edit': 'Sortér eller slet rum',
  'roomManager:delete': 'Slet {{name}}',
  'roomManager:put_in': 'Sæt {{name}} ind i rummet',
  'roomManager:take_out': 'Tag {{name}} ud af rummet',
  'roomManager:home_details_add_room_fail_toast': 'Oprettelsen mislykkedes. Prøv igen.',
  'roomManager:home_details_add_room_suc_toast': 'Rummet er oprettet.',
  'roomManager:home_details_add_room_upper_limit': 'Der kan ikke oprettes flere rum.',
  'roomManager:home_details_room_manage_null': 'Ingen rum endnu',
  'roomManager:home_details_home_manage_null': 'Intet hjem endnu',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Der kan højst oprettes 32 rum. Slet nogle rum, og gem indstillingerne.',
  'roomManager:home_details_set_room': 'Rumindstillinger',
  'roomManager:home_details_set_room_not_selected_device': 'Enheder uden for rummet',
  'roomManager:home_details_set_room_selected_device': 'Valgte enheder',
  'roomManager:home_group_create_selected_channels_none': 'Ingen enhed er valgt.',
  'roomManager:input_placeholder': 'Indtast',

  // Devices of a home
  'allDevice:common_no_devices': 'Ingen enheder',
  'allDevice:device_sort_disable_tip': 'Rækkefølgen kan ikke ændres, når der er så mange enheder.',
  'allDevice:allDevicesStr1': 'Nogle af enhederne kan ikke flyttes til et andet hjem. De bliver her.',
  'allDevice:allDevicesStr2': 'Til et andet hjem',
  'allDevice:allDevicesStr3': 'Vælg hjem',
  'allDevice:allDevicesStr4': 'Vælg rum',
  'allDevice:allDevicesStr5': 'Ikke besluttet endnu',
  'allDevice:allDevicesStr6': 'Flyt enheden',
  'allDevice:allDevicesStr7': 'Til et nyt rum',
  'allDevice:allDevicesStr8': 'Flyttet',
  'allDevice:allDevicesStr9': 'Enheden er ikke i din konto.',
  'allDevice:allDevicesStr10': 'Dette rum findes ikke.',
  'allDevice:allDevicesStr11': 'Enheden kunne ikke flyttes. Prøv igen.',
  'allDevice:home_all_device_long_press_order_tips':
    'Hold en enhed nede, og træk den for at ændre rækkefølgen.',
  'allDevice:home_details_order_devices': 'Sortér enheder',
};

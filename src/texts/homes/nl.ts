/*
 * Supplies the Dutch wording for the home screens as one constant object, read by key and never
 * changed in this module. The keys carry a prefix before the colon, and the same ending can occur
 * under two prefixes with different text, so only the whole key identifies a message. The
 * type-only imports tie the object to the shape of the English table during compilation and
 * disappear from the emitted code. As a result a mismatch in keys is a matter for the type
 * checker, while a wrong or swapped sentence compiles without complaint.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The user is addressed formally with "u" and "uw", and a home is called "woning"; new strings
 * should follow both. Some texts are only half of a message: those opening with "Daarna" refer
 * back to an action named just before, so 'memberDetail:home_details_home_member_remove_popup_2'
 * makes sense only after the question in 'memberDetail:home_details_home_member_remove_popup_1'.
 * The verb follows the slot, so name "Keuken" turns '{{name}} verwijderen' into "Keuken
 * verwijderen". Two keys ending in 'home_details_add_room_suc_toast' differ on purpose of use:
 * under 'createFamily' the text reports a new home, under 'roomManager' a new room.
 */
export const nl: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Lampgroep',
  'familyManagement:exit_button': 'Verlaten',
  'familyManagement:failMsg': 'Verwijderen mislukt',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Instellen',
  'familyManagement:home_details_add_people': 'Iemand toevoegen',
  'familyManagement:home_details_all_devices': 'Alle apparaten',
  'familyManagement:home_details_delete_home_button': 'Woning verwijderen',
  'familyManagement:home_details_delete_home_fail_popup':
    'Verwijderen mislukt. U kunt een woning pas verwijderen als er geen apparaten meer bij horen.',
  'familyManagement:home_details_delete_home_popup': 'Na het verwijderen:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Alle gegevens van de woning worden voorgoed verwijderd.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Behalve uzelf kan geen enkel lid de apparaten in deze woning nog zien of bedienen.',
  'familyManagement:home_details_delete_home_popup_title': 'Weet u zeker dat u deze woning wilt verwijderen?',
  'familyManagement:home_details_get_location_fail': 'Uw locatie kon niet worden bepaald.',
  'familyManagement:home_details_home_location': 'Locatie',
  'familyManagement:home_details_home_member_copy_link': 'Link kopiëren',
  'familyManagement:home_details_home_member_invite_share': 'Delen',
  'familyManagement:home_details_home_member_invite_tips':
    'Leden van deze woning kunnen alle apparaten bedienen en beheren. Bescherm uw privacy.',
  'familyManagement:home_details_home_member_invite_with': 'Lid uitnodigen via',
  'familyManagement:home_details_home_member_list': 'Leden',
  'familyManagement:home_details_home_member_me': '{{name}} (ik)',
  'familyManagement:home_details_home_name': 'Naam',
  'familyManagement:home_details_no_location_yet': 'Nog geen locatie',
  'familyManagement:home_details_no_google_maps': 'Google Maps is niet beschikbaar.',
  'familyManagement:home_details_no_google_services':
    'Uw mobiele telefoon ondersteunt Google Play-services niet.',
  'familyManagement:home_details_room_manage': 'Kamers',
  'familyManagement:home_details_select_home_location': 'Locatie van de woning',
  'familyManagement:my_location': 'Mijn locatie',
  'familyManagement:home_manage_create_new_home': 'Woning aanmaken',
  'familyManagement:home_manage_create_upper_limit_reached': 'Helaas kunt u niet meer woningen aanmaken.',
  'familyManagement:home_manage_join_home': 'Lid worden van woning',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Gekopieerd',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Deze woning bestaat niet.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Helaas kunt u niet van meer woningen lid worden.',
  'familyManagement:home_manage_member_exit_home': 'Weet u zeker dat u deze woning wilt verlaten?',
  'familyManagement:home_manage_member_exit_home_button': 'Woning verlaten',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Verlaten mislukt',
  'familyManagement:home_manage_member_exit_home_popup':
    'Daarna kunt u de apparaten in deze woning niet meer zien en niet meer bedienen.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'U hebt de woning verlaten.',
  'familyManagement:homepage_home_mode_my_home': 'Mijn woning',
  'familyManagement:homepage_manage_home_title': 'Woningen beheren',
  'familyManagement:message_personal_removed_from_home_title': 'U bent uit de woning verwijderd.',
  'familyManagement:mobile_common_plz_input': 'Invoeren',
  'familyManagement:save_fail': 'Opslaan mislukt.',
  'familyManagement:successMsg': 'Verwijderd.',
  'familyManagement:mobile_common_permission_explain_location':
    'Geef toegang tot uw locatie, zodat diensten die daarvan afhangen kunnen werken.',

  // One member
  'memberDetail:home_details_home_member': 'Lid',
  'memberDetail:home_details_home_member_owner_tips':
    'De eigenaar kan apparaten en leden van de gedeelde woning toevoegen, verwijderen en beheren.',
  'memberDetail:home_details_home_member_remove_button': 'Uit woning verwijderen',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Verwijderen mislukt',
  'memberDetail:home_details_home_member_remove_popup_1':
    'Weet u zeker dat u dit lid uit de woning wilt verwijderen?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Daarna kan dit lid de apparaten in deze woning niet meer bedienen.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Uit de woning verwijderd',
  'memberDetail:home_details_home_member_role': 'Rol',
  'memberDetail:home_details_home_owner': 'Eigenaar',
  'memberDetail:home_details_home_waiting': 'Uitgenodigd',
  'memberDetail:home_details_home_invalid': 'Ongeldig',
  'memberDetail:remove_popup_remove': 'Verwijderen',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Intrekken',
  'share:invited': 'Uitnodiging verstuurd',
  'share:interAccountStr7': 'Opnieuw uitnodigen',
  'share:interAccountStr8': 'Uitnodigen via e-mailadres',
  'share:interAccountStr9': 'Uitnodigen via telefoonnummer',
  'share:interAccountStr12': 'U kunt uzelf niet uitnodigen.',
  'share:interAccountStr13': 'Verwijderd',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Er kunnen geen leden meer bij.',
  'share:interAccountStr19': 'De uitnodiging wordt verstuurd naar {{account}}',
  'share:interAccountStr20': 'U kunt niemand uitnodigen die de woningfunctie nog niet heeft gebruikt.',
  'share:interAccountStr21': 'Dat is niet gelukt. Verlaat deze pagina en probeer het opnieuw.',
  'share:interAccountStr22': 'Helaas kunt u niet van meer woningen lid worden.',
  'share:interAccountStr23':
    'Alleen wie de nieuwste versie van de app gebruikt, krijgt de uitnodiging in zijn of haar account. Nodig anderen uit met de uitnodigingscode.',
  'share:homeDetailsInviteMemberWithAccount': 'Account',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Lid uitnodigen',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Daarna is de uitnodigingscode ongeldig en kan de ontvanger geen lid meer worden van deze woning.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'U bent al lid van deze woning.',

  // Joining a home
  'joinFamily:agree_button': 'Akkoord',
  'joinFamily:agreed': 'Akkoord gegeven',
  'joinFamily:apply_invalid': 'Verzoek om toegang verlopen',
  'joinFamily:apply_repeat': 'Uw verzoek om toegang is nog niet beantwoord.',
  'joinFamily:home_manage_join_home_already_join_toast': 'U bent al lid van deze woning.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Uitnodigingscode',
  'joinFamily:home_manage_join_home_has_sent': 'Uw verzoek is verstuurd.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Als u lid bent, kunt u de apparaten in deze woning zien, bedienen en beheren.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Uitnodigingscode verlopen',
  'joinFamily:home_manage_join_home_join_button': 'Lid worden',
  'joinFamily:home_manage_join_home_tips': 'Vraag de eigenaar van deze woning om een uitnodiging.',
  'joinFamily:invalid': 'Verlopen',
  'joinFamily:message_personal_join_home_suc_toast': 'Er is een nieuw lid bij gekomen.',
  'joinFamily:wrongCode': 'De uitnodigingscode is onjuist',
  'joinFamily:reject_button': 'Weigeren',
  'joinFamily:rejected': 'Geweigerd',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'De code is te vaak verkeerd ingevoerd. Probeer het over 10 minuten opnieuw.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Eetkamer',
  'createFamily:home_details_add_room_fail_toast': 'Aanmaken mislukt. Probeer het opnieuw.',
  'createFamily:home_details_add_room_kitchen': 'Keuken',
  'createFamily:home_details_add_room_living_room': 'Woonkamer',
  'createFamily:home_details_add_room_primary_bedroom': 'Slaapkamer',
  'createFamily:home_details_add_room_secondary_bedroom': 'Tweede slaapkamer',
  'createFamily:home_details_add_room_suc_toast': 'Woning aangemaakt',
  'roomManager:home_details_set_room_name': 'Kamernaam',
  'createFamily:home_manage_create_new_home': 'Woning aanmaken',
  'roomManager:home_details_add_room_title': 'Kamer toevoegen',

  // Rooms
  'roomManager:edit': 'Kamers sorteren of verwijderen',
  'roomManager:delete': '{{name}} verwijderen',
  'roomManager:put_in': '{{name}} in de kamer zetten',
  'roomManager:take_out': '{{name}} uit de kamer halen',
  'roomManager:home_details_add_room_fail_toast': 'Toevoegen mislukt. Probeer het opnieuw.',
  'roomManager:home_details_add_room_suc_toast': 'Kamer toegevoegd',
  'roomManager:home_details_add_room_upper_limit': 'Er kunnen geen kamers meer bij.',
  'roomManager:home_details_room_manage_null': 'Nog geen kamers',
  'roomManager:home_details_home_manage_null': 'Nog geen woning',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Er kunnen max. 32 kamers worden gecreëerd. Verwijder enkele kamers en sla de instellingen op.',
  'roomManager:home_details_set_room': 'Kamer instellen',
  'roomManager:home_details_set_room_not_selected_device': 'Apparaten buiten deze kamer',
  'roomManager:home_details_set_room_selected_device': 'Geselecteerde apparaten',
  'roomManager:home_group_create_selected_channels_none': 'Er is geen apparaat geselecteerd.',
  'roomManager:input_placeholder': 'Invoeren',

  // Devices of a home
  'allDevice:common_no_devices': 'Geen apparaten',
  'allDevice:device_sort_disable_tip': 'Met zo veel apparaten kunt u de volgorde niet wijzigen.',
  'allDevice:allDevicesStr1': 'Enkele apparaten kunnen niet naar een andere woning. Ze blijven hier.',
  'allDevice:allDevicesStr2': 'Naar een andere woning',
  'allDevice:allDevicesStr3': 'Woning kiezen',
  'allDevice:allDevicesStr4': 'Kamer kiezen',
  'allDevice:allDevicesStr5': 'Nog niet beslist',
  'allDevice:allDevicesStr6': 'Apparaat verplaatsen',
  'allDevice:allDevicesStr7': 'Naar een nieuwe kamer',
  'allDevice:allDevicesStr8': 'Verplaatst',
  'allDevice:allDevicesStr9': 'Het apparaat staat niet in uw account.',
  'allDevice:allDevicesStr10': 'Deze kamer bestaat niet.',
  'allDevice:allDevicesStr11': 'Het apparaat kon niet worden verplaatst. Probeer het opnieuw.',
  'allDevice:home_all_device_long_press_order_tips':
    'Houd een apparaat vast en sleep het om de volgorde te wijzigen.',
  'allDevice:home_details_order_devices': 'Apparaten sorteren',
};

/*
 * Supplies the Serbian wording, in Latin script, for screens about homes: their members,
 * invitations, rooms and devices. It holds one flat object that maps full keys to finished
 * strings, with no functions, state or order of calls. Both imports bring in types alone and
 * vanish when compiled, so loading the Serbian texts does not load the English ones through this
 * module. The English object still matters at compile time, because the type of the table is
 * worked out from it. Text reaches the user as it stands here, apart from values put in place of
 * tokens in double braces.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Look entries up by the full key, since the headings do not follow the prefix:
 * 'createFamily:confirm' sits under homes and 'roomManager:home_details_set_room_name' under
 * creating a home. Keep {{name}} and {{account}} spelled exactly, or their values have nowhere to
 * go. Room names come after a colon so they can stay in the nominative: a room called Kuhinja
 * gives "Obriši: Kuhinja", while a running sentence would need "Kuhinju". The limits of 32 rooms
 * and 10 minutes are fixed text that must be edited by hand, and the noun depends on the number:
 * "32 prostorije" but "35 prostorija".
 */
export const sr: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Grupno upravljanje',
  'familyManagement:exit_button': 'Napusti',
  'familyManagement:failMsg': 'Brisanje nije uspelo',
  'createFamily:confirm': 'U redu',
  'familyManagement:go_to_setting': 'Podesi',
  'familyManagement:home_details_add_people': 'Dodaj osobe',
  'familyManagement:home_details_all_devices': 'Svi uređaji',
  'familyManagement:home_details_delete_home_button': 'Obriši dom',
  'familyManagement:home_details_delete_home_fail_popup':
    'Brisanje nije uspelo. Ako želite da obrišete ovaj dom, proverite da nijedan uređaj nije povezan s njim.',
  'familyManagement:home_details_delete_home_popup': 'Posle brisanja:',
  'familyManagement:home_details_delete_home_popup_1': '1. Sve informacije o domu biće nepovratno obrisane.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Osim vas, ostali članovi neće moći da gledaju uređaje u ovom domu niti da upravljaju njima.',
  'familyManagement:home_details_delete_home_popup_title':
    'Da li ste sigurni da želite da obrišete ovaj dom?',
  'familyManagement:home_details_get_location_fail': 'Vaša lokacija nije mogla da se utvrdi',
  'familyManagement:home_details_home_location': 'Lokacija',
  'familyManagement:home_details_home_member_copy_link': 'Kopiraj vezu',
  'familyManagement:home_details_home_member_invite_share': 'Pošalji',
  'familyManagement:home_details_home_member_invite_tips':
    'Članovi ovog doma mogu da koriste sve uređaje i da upravljaju njima. Zaštitite svoju privatnost.',
  'familyManagement:home_details_home_member_invite_with': 'Pozovi člana putem',
  'familyManagement:home_details_home_member_list': 'Članovi',
  'familyManagement:home_details_home_member_me': '{{name}} (ja)',
  'familyManagement:home_details_home_name': 'Naziv',
  'familyManagement:home_details_no_location_yet': 'Još nema lokacije',
  'familyManagement:home_details_no_google_maps': 'Google mape ne mogu da se koriste',
  'familyManagement:home_details_no_google_services': 'Vaš telefon ne podržava Google Play usluge.',
  'familyManagement:home_details_room_manage': 'Prostorije',
  'familyManagement:home_details_select_home_location': 'Lokacija doma',
  'familyManagement:my_location': 'Moja lokacija',
  'familyManagement:home_manage_create_new_home': 'Napravi dom',
  'familyManagement:home_manage_create_upper_limit_reached': 'Ne možete da napravite više domova.',
  'familyManagement:home_manage_join_home': 'Pridruži se domu',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Kopirano',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Ovaj dom ne postoji.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Ne možete da se pridružite još nekom domu.',
  'familyManagement:home_manage_member_exit_home': 'Da li ste sigurni da želite da napustite ovaj dom?',
  'familyManagement:home_manage_member_exit_home_button': 'Napusti ovaj dom',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Napuštanje doma nije uspelo',
  'familyManagement:home_manage_member_exit_home_popup':
    'Kada napustite dom, nećete moći da gledate uređaje povezane s njim niti da upravljate njima.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Napustili ste dom',
  'familyManagement:homepage_home_mode_my_home': 'Moj dom',
  'familyManagement:homepage_manage_home_title': 'Upravljanje domovima',
  'familyManagement:message_personal_removed_from_home_title': 'Uklonjeni ste iz doma.',
  'familyManagement:mobile_common_plz_input': 'Unesite tekst',
  'familyManagement:save_fail': 'Čuvanje nije uspelo.',
  'familyManagement:successMsg': 'Obrisano.',
  'familyManagement:mobile_common_permission_explain_location':
    'Dozvolite pristup lokaciji da bi radile usluge koje zavise od nje.',

  // One member
  'memberDetail:home_details_home_member': 'Član',
  'memberDetail:home_details_home_member_owner_tips':
    'Vlasnik može da dodaje i uklanja uređaje i članove zajedničkog doma i da upravlja njima.',
  'memberDetail:home_details_home_member_remove_button': 'Ukloni člana',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Uklanjanje nije uspelo',
  'memberDetail:home_details_home_member_remove_popup_1':
    'Da li ste sigurni da želite da uklonite ovog člana?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Kada ga uklonite, ovaj član neće moći da upravlja uređajima u ovom domu.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Uklonjeno',
  'memberDetail:home_details_home_member_role': 'Uloga',
  'memberDetail:home_details_home_owner': 'Vlasnik',
  'memberDetail:home_details_home_waiting': 'Čeka se…',
  'memberDetail:home_details_home_invalid': 'Pozivnica ne važi',
  'memberDetail:remove_popup_remove': 'Ukloni',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Povuci',
  'share:invited': 'Pozivnica poslata',
  'share:interAccountStr7': 'Pozovi ponovo',
  'share:interAccountStr8': 'Pozovi e-poštom',
  'share:interAccountStr9': 'Pozovi na broj telefona',
  'share:interAccountStr12': 'Ne možete da pozovete sebe',
  'share:interAccountStr13': 'Obrisano',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Dostignut je najveći broj članova.',
  'share:interAccountStr19': 'Pozivnica će biti poslata na {{account}}',
  'share:interAccountStr20': 'Ne možete da pozovete korisnike koji još nisu koristili domove.',
  'share:interAccountStr21': 'Radnja nije uspela. Napustite ovu stranicu i pokušajte ponovo.',
  'share:interAccountStr22': 'Ne možete da se pridružite još nekom domu',
  'share:interAccountStr23':
    'Pozivnicu na svom nalogu dobijaju samo članovi sa najnovijom verzijom aplikacije. Ostale pozovite kôdom pozivnice.',
  'share:homeDetailsInviteMemberWithAccount': 'Nalog',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Pozovi člana doma',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Kada je povučete, kôd pozivnice prestaje da važi i primalac neće moći da se pridruži ovom domu.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Već pripadate ovom domu.',

  // Joining a home
  'joinFamily:agree_button': 'Odobri',
  'joinFamily:agreed': 'Odobreno',
  'joinFamily:apply_invalid': 'Zahtev za pristup je istekao',
  'joinFamily:apply_repeat': 'Zahtev za pristup čeka odgovor',
  'joinFamily:home_manage_join_home_already_join_toast': 'Već ste član ovog doma.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Kôd pozivnice',
  'joinFamily:home_manage_join_home_has_sent': 'Vaš zahtev je poslat.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Kada se pridružite ovom domu, možete da gledate i koristite njegove uređaje i da upravljate njima.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Kôd pozivnice je istekao',
  'joinFamily:home_manage_join_home_join_button': 'Pridruži se',
  'joinFamily:home_manage_join_home_tips': 'Zatražite pozivnicu od vlasnika ovog doma.',
  'joinFamily:invalid': 'Isteklo',
  'joinFamily:message_personal_join_home_suc_toast': 'Pridružio se novi član',
  'joinFamily:wrongCode': 'Kôd pozivnice nije tačan',
  'joinFamily:reject_button': 'Odbij',
  'joinFamily:rejected': 'Odbijeno',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Suviše pokušaja sa pogrešnim kôdom. Probajte ponovo nakon 10 minuta.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Trpezarija',
  'createFamily:home_details_add_room_fail_toast': 'Pravljenje nije uspelo. Pokušajte ponovo.',
  'createFamily:home_details_add_room_kitchen': 'Kuhinja',
  'createFamily:home_details_add_room_living_room': 'Dnevna soba',
  'createFamily:home_details_add_room_primary_bedroom': 'Glavna spavaća soba',
  'createFamily:home_details_add_room_secondary_bedroom': 'Druga spavaća soba',
  'createFamily:home_details_add_room_suc_toast': 'Napravljeno',
  'roomManager:home_details_set_room_name': 'Naziv prostorije',
  'createFamily:home_manage_create_new_home': 'Napravi dom',
  'roomManager:home_details_add_room_title': 'Dodaj prostoriju',

  // Rooms
  'roomManager:edit': 'Poređaj ili obriši prostorije',
  'roomManager:delete': 'Obriši: {{name}}',
  'roomManager:put_in': 'Dodaj u prostoriju: {{name}}',
  'roomManager:take_out': 'Ukloni iz prostorije: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Pravljenje nije uspelo. Pokušajte ponovo.',
  'roomManager:home_details_add_room_suc_toast': 'Napravljeno',
  'roomManager:home_details_add_room_upper_limit': 'Dostignut je najveći broj prostorija.',
  'roomManager:home_details_room_manage_null': 'Još nema prostorija',
  'roomManager:home_details_home_manage_null': 'Još nema doma',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Može se kreirati do 32 prostorije. Obrišite neke prostorije i sačuvajte podešavanja.',
  'roomManager:home_details_set_room': 'Prostorija',
  'roomManager:home_details_set_room_not_selected_device': 'Uređaji van ove prostorije',
  'roomManager:home_details_set_room_selected_device': 'Izabrani uređaji',
  'roomManager:home_group_create_selected_channels_none': 'Nijedan uređaj nije izabran.',
  'roomManager:input_placeholder': 'Unesite tekst',

  // Devices of a home
  'allDevice:common_no_devices': 'Nema uređaja',
  'allDevice:device_sort_disable_tip': 'Uređaja je previše da bi se menjao redosled.',
  'allDevice:allDevicesStr1': 'Neki uređaji ne mogu da se premeste u drugi dom. Oni ostaju ovde.',
  'allDevice:allDevicesStr2': 'Premesti u drugi dom',
  'allDevice:allDevicesStr3': 'Izaberite dom',
  'allDevice:allDevicesStr4': 'Izaberite prostoriju',
  'allDevice:allDevicesStr5': 'Još ne znam',
  'allDevice:allDevicesStr6': 'Premesti uređaj',
  'allDevice:allDevicesStr7': 'Premesti u drugu prostoriju',
  'allDevice:allDevicesStr8': 'Premešteno',
  'allDevice:allDevicesStr9': 'Ovaj uređaj nije na vašem nalogu',
  'allDevice:allDevicesStr10': 'Ova prostorija ne postoji.',
  'allDevice:allDevicesStr11': 'Premeštanje uređaja nije uspelo. Pokušajte ponovo.',
  'allDevice:home_all_device_long_press_order_tips': 'Zadržite i prevucite da promenite redosled uređaja',
  'allDevice:home_details_order_devices': 'Redosled uređaja',
};

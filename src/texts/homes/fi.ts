/*
 * Holds the Finnish wording for the home screens under the same keys as the English and Spanish
 * tables. As in the Spanish table, the English object is imported for its type alone, so it shapes
 * the declared type of fi but contributes nothing at run time. What reaches a Finnish reader from
 * this object is therefore exactly the text written below, with its markers still unfilled.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Finnish marks case on the end of a word, and a name dropped in at a marker cannot be inflected
 * here. Several texts are built to avoid that: 'Lisää huoneeseen: {{name}}' and 'Ota pois
 * huoneesta: {{name}}' put the name after a colon in its basic form, and 'Kutsu lähetetään tilille
 * {{account}}' lets the word tilille carry the ending. With Lamppu filled in, the first reads
 * 'Lisää huoneeseen: Lamppu'. Moving the marker into the middle of such a sentence would call for
 * an ending the string cannot supply.
 */
export const fi: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Ryhmäohjaus',
  'familyManagement:exit_button': 'Eroa',
  'familyManagement:failMsg': 'Poistaminen epäonnistui',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Määritä',
  'familyManagement:home_details_add_people': 'Lisää ihmisiä',
  'familyManagement:home_details_all_devices': 'Kaikki laitteet',
  'familyManagement:home_details_delete_home_button': 'Poista koti',
  'familyManagement:home_details_delete_home_fail_popup':
    'Poistaminen epäonnistui. Jos haluat poistaa tämän kodin, varmista, ettei siihen ole liitetty laitteita.',
  'familyManagement:home_details_delete_home_popup': 'Poistamisen jälkeen:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Kaikki kodin tiedot poistetaan, eikä niitä voi palauttaa.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Muut jäsenet eivät voi enää katsoa tai ohjata tämän kodin laitteita.',
  'familyManagement:home_details_delete_home_popup_title': 'Haluatko varmasti poistaa tämän kodin?',
  'familyManagement:home_details_get_location_fail': 'Sijaintiasi ei saatu selville',
  'familyManagement:home_details_home_location': 'Sijainti',
  'familyManagement:home_details_home_member_copy_link': 'Kopioi linkki',
  'familyManagement:home_details_home_member_invite_share': 'Jaa',
  'familyManagement:home_details_home_member_invite_tips':
    'Tämän kodin jäsenet voivat ohjata ja hallita kaikkia laitteita. Huolehdi yksityisyydestäsi.',
  'familyManagement:home_details_home_member_invite_with': 'Kutsu jäsen',
  'familyManagement:home_details_home_member_list': 'Jäsenet',
  'familyManagement:home_details_home_member_me': '{{name}} (minä)',
  'familyManagement:home_details_home_name': 'Nimi',
  'familyManagement:home_details_no_location_yet': 'Ei vielä sijaintia',
  'familyManagement:home_details_no_google_maps': 'Google Mapsia ei voi käyttää',
  'familyManagement:home_details_no_google_services': 'Puhelimesi ei tue Google Play -palveluja.',
  'familyManagement:home_details_room_manage': 'Huoneet',
  'familyManagement:home_details_select_home_location': 'Kodin sijainti',
  'familyManagement:my_location': 'Oma sijainti',
  'familyManagement:home_manage_create_new_home': 'Luo koti',
  'familyManagement:home_manage_create_upper_limit_reached': 'Valitettavasti et voi luoda enempää koteja.',
  'familyManagement:home_manage_join_home': 'Liity kotiin',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Kopioitu',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Tätä kotia ei ole.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Valitettavasti et voi liittyä useampaan kotiin.',
  'familyManagement:home_manage_member_exit_home': 'Haluatko varmasti erota tästä kodista?',
  'familyManagement:home_manage_member_exit_home_button': 'Eroa tästä kodista',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Eroaminen epäonnistui',
  'familyManagement:home_manage_member_exit_home_popup':
    'Erottuasi et voi enää katsoa ja ohjata tähän kotiin liitettyjä laitteita.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Erosit kodista',
  'familyManagement:homepage_home_mode_my_home': 'Oma koti',
  'familyManagement:homepage_manage_home_title': 'Hallitse koteja',
  'familyManagement:message_personal_removed_from_home_title': 'Sinut on poistettu kodista.',
  'familyManagement:mobile_common_plz_input': 'Kirjoita tähän',
  'familyManagement:save_fail': 'Tallennus epäonnistui.',
  'familyManagement:successMsg': 'Poistettu.',
  'familyManagement:mobile_common_permission_explain_location':
    'Salli sijaintitietojen käyttö, jotta voit käyttää sijaintiin perustuvia palveluja.',

  // One member
  'memberDetail:home_details_home_member': 'Jäsen',
  'memberDetail:home_details_home_member_owner_tips':
    'Omistaja voi lisätä, poistaa ja hallita jaetun kodin laitteita ja jäseniä.',
  'memberDetail:home_details_home_member_remove_button': 'Poista jäsen kodista',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Poistaminen epäonnistui',
  'memberDetail:home_details_home_member_remove_popup_1': 'Haluatko varmasti poistaa tämän jäsenen kodista?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Kun jäsen on poistettu kodista, hän ei voi enää ohjata tämän kodin laitteita.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Poistettu kodista',
  'memberDetail:home_details_home_member_role': 'Rooli',
  'memberDetail:home_details_home_owner': 'Omistaja',
  'memberDetail:home_details_home_waiting': 'Odottaa',
  'memberDetail:home_details_home_invalid': 'Kutsu ei voimassa',
  'memberDetail:remove_popup_remove': 'Poista',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Poista kutsu',
  'share:invited': 'Kutsu on lähetetty',
  'share:interAccountStr7': 'Kutsu uudelleen',
  'share:interAccountStr8': 'Kutsu sähköpostiosoitteella',
  'share:interAccountStr9': 'Kutsu puhelinnumerolla',
  'share:interAccountStr12': 'Et voi kutsua itseäsi',
  'share:interAccountStr13': 'Poistettu',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Jäsenten enimmäismäärä on saavutettu.',
  'share:interAccountStr19': 'Kutsu lähetetään tilille {{account}}',
  'share:interAccountStr20': 'Et voi kutsua käyttäjiä, jotka eivät ole vielä käyttäneet kotitoimintoa.',
  'share:interAccountStr21': 'Toiminto epäonnistui. Poistu sivulta ja yritä uudelleen.',
  'share:interAccountStr22': 'Valitettavasti et voi liittyä useampaan kotiin',
  'share:interAccountStr23':
    'Vain sovelluksen uusinta versiota käyttävät jäsenet saavat kutsun tililleen. Kutsu muut kutsukoodilla.',
  'share:homeDetailsInviteMemberWithAccount': 'Tilillä',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Kutsu kodin jäsen',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Sen jälkeen kutsukoodi ei ole enää voimassa, eikä vastaanottaja voi liittyä tähän kotiin.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Olet jo tässä kodissa.',

  // Joining a home
  'joinFamily:agree_button': 'Hyväksy',
  'joinFamily:agreed': 'Hyväksytty',
  'joinFamily:apply_invalid': 'Liittymispyyntö on vanhentunut',
  'joinFamily:apply_repeat': 'Liittymispyyntö odottaa vastausta',
  'joinFamily:home_manage_join_home_already_join_toast': 'Olet jo tämän kodin jäsen.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Kutsukoodi',
  'joinFamily:home_manage_join_home_has_sent': 'Pyyntösi on lähetetty.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Voit katsoa, ohjata ja hallita tämän kodin laitteita liityttyäsi siihen.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Kutsukoodi on vanhentunut',
  'joinFamily:home_manage_join_home_join_button': 'Liity',
  'joinFamily:home_manage_join_home_tips': 'Pyydä kutsu tämän kodin omistajalta.',
  'joinFamily:invalid': 'Vanhentunut',
  'joinFamily:message_personal_join_home_suc_toast': 'Uusi jäsen liittyi',
  'joinFamily:wrongCode': 'Kutsukoodi on virheellinen',
  'joinFamily:reject_button': 'Hylkää',
  'joinFamily:rejected': 'Hylätty',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Liian monta väärää koodia. Yritä uudelleen 10 minuutin kuluttua.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Ruokailuhuone',
  'createFamily:home_details_add_room_fail_toast': 'Luominen epäonnistui. Yritä uudelleen.',
  'createFamily:home_details_add_room_kitchen': 'Keittiö',
  'createFamily:home_details_add_room_living_room': 'Olohuone',
  'createFamily:home_details_add_room_primary_bedroom': 'Päämakuuhuone',
  'createFamily:home_details_add_room_secondary_bedroom': 'Toinen makuuhuone',
  'createFamily:home_details_add_room_suc_toast': 'Luotu',
  'roomManager:home_details_set_room_name': 'Huoneen nimi',
  'createFamily:home_manage_create_new_home': 'Luo koti',
  'roomManager:home_details_add_room_title': 'Lisää huone',

  // Rooms
  'roomManager:edit': 'Järjestä tai poista huoneita',
  'roomManager:delete': 'Poista {{name}}',
  'roomManager:put_in': 'Lisää huoneeseen: {{name}}',
  'roomManager:take_out': 'Ota pois huoneesta: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Luominen epäonnistui. Yritä uudelleen.',
  'roomManager:home_details_add_room_suc_toast': 'Luotu',
  'roomManager:home_details_add_room_upper_limit': 'Huoneiden enimmäismäärä on saavutettu.',
  'roomManager:home_details_room_manage_null': 'Ei vielä huoneita',
  'roomManager:home_details_home_manage_null': 'Ei vielä kotia',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Huoneita voi luoda enintään 32. Poista joitakin huoneita ja tallenna asetukset.',
  'roomManager:home_details_set_room': 'Huoneen asetukset',
  'roomManager:home_details_set_room_not_selected_device': 'Laitteet, jotka eivät ole huoneessa',
  'roomManager:home_details_set_room_selected_device': 'Valitut laitteet',
  'roomManager:home_group_create_selected_channels_none': 'Yhtään laitetta ei ole valittu.',
  'roomManager:input_placeholder': 'Kirjoita tähän',

  // Devices of a home
  'allDevice:common_no_devices': 'Ei laitteita',
  'allDevice:device_sort_disable_tip': 'Järjestystä ei voi muuttaa, koska laitteita on liikaa.',
  'allDevice:allDevicesStr1': 'Joitakin laitteita ei voi siirtää toiseen kotiin. Ne jäävät tänne.',
  'allDevice:allDevicesStr2': 'Siirrä toiseen kotiin',
  'allDevice:allDevicesStr3': 'Valitse koti',
  'allDevice:allDevicesStr4': 'Valitse huone',
  'allDevice:allDevicesStr5': 'Ei vielä päätetty',
  'allDevice:allDevicesStr6': 'Siirrä laite',
  'allDevice:allDevicesStr7': 'Siirrä uuteen huoneeseen',
  'allDevice:allDevicesStr8': 'Siirretty',
  'allDevice:allDevicesStr9': 'Laite ei ole tililläsi',
  'allDevice:allDevicesStr10': 'Tätä huonetta ei ole.',
  'allDevice:allDevicesStr11': 'Laitteen siirtäminen epäonnistui. Yritä uudelleen.',
  'allDevice:home_all_device_long_press_order_tips':
    'Muuta laitteiden järjestystä painamalla pitkään ja vetämällä',
  'allDevice:home_details_order_devices': 'Järjestä laitteet',
};

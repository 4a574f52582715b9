/*
 * Holds the Hungarian texts for homes and their members, invitations, rooms and devices in a
 * single object of plain strings. The type annotation ties its shape to typeof en at compile time,
 * and because both imports are type-only, nothing of that link remains at run time. Five entries
 * carry a slot in double braces, four with {{name}} and one with {{account}}; the strings keep the
 * slot as literal text, and no code here fills it. Numbered keys such as share:interAccountStr7
 * say nothing about their message and skip some numbers, so the wording itself is the only guide
 * to what they mean.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Slots stand where the inserted value needs no Hungarian case ending, because the right ending
 * depends on the vowels of the word it joins. That is why share:interAccountStr19 puts the
 * separate word "számára" after {{account}}, and roomManager:delete starts with the name: "Lámpa"
 * gives "Lámpa törlése". Keep that pattern when rewording. Users are addressed formally
 * throughout, with third-person verbs, so "Törli ezt az otthont?" asks the reader directly. Keys
 * with the same ending may differ on purpose of place: home_manage_create_new_home is "Otthon
 * létrehozása" under familyManagement but "Új otthon" under createFamily, so changing one leaves
 * the other as it is.
 */
export const hu: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Csoportos vezérlés',
  'familyManagement:exit_button': 'Kilépés',
  'familyManagement:failMsg': 'A törlés nem sikerült',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Megadás',
  'familyManagement:home_details_add_people': 'Emberek hozzáadása',
  'familyManagement:home_details_all_devices': 'Összes eszköz',
  'familyManagement:home_details_delete_home_button': 'Otthon törlése',
  'familyManagement:home_details_delete_home_fail_popup':
    'A törlés nem sikerült. Ha törölni szeretné ezt az otthont, győződjön meg róla, hogy egyetlen eszköz sincs hozzákapcsolva.',
  'familyManagement:home_details_delete_home_popup': 'A törlés után:',
  'familyManagement:home_details_delete_home_popup_1': '1. Az otthon minden adata véglegesen törlődik.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Önön kívül a többi tag nem láthatja és nem vezérelheti az otthon eszközeit.',
  'familyManagement:home_details_delete_home_popup_title': 'Törli ezt az otthont?',
  'familyManagement:home_details_get_location_fail': 'A tartózkodási helyét nem sikerült meghatározni',
  'familyManagement:home_details_home_location': 'Hely',
  'familyManagement:home_details_home_member_copy_link': 'Hivatkozás másolása',
  'familyManagement:home_details_home_member_invite_share': 'Küldés',
  'familyManagement:home_details_home_member_invite_tips':
    'Az otthon tagjai minden eszközt vezérelhetnek és kezelhetnek. Ügyeljen a magánszférájára.',
  'familyManagement:home_details_home_member_invite_with': 'Tag meghívása',
  'familyManagement:home_details_home_member_list': 'Tagok',
  'familyManagement:home_details_home_member_me': '{{name}} (én)',
  'familyManagement:home_details_home_name': 'Név',
  'familyManagement:home_details_no_location_yet': 'Még nincs hely megadva',
  'familyManagement:home_details_no_google_maps': 'A Google Térkép nem használható',
  'familyManagement:home_details_no_google_services':
    'A telefonja nem támogatja a Google Play-szolgáltatásokat.',
  'familyManagement:home_details_room_manage': 'Szobák',
  'familyManagement:home_details_select_home_location': 'Az otthon helye',
  'familyManagement:my_location': 'Saját hely',
  'familyManagement:home_manage_create_new_home': 'Otthon létrehozása',
  'familyManagement:home_manage_create_upper_limit_reached': 'Sajnos több otthont nem hozhat létre.',
  'familyManagement:home_manage_join_home': 'Csatlakozás otthonhoz',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Másolva',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Nincs ilyen otthon.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Sajnos több otthonhoz nem csatlakozhat.',
  'familyManagement:home_manage_member_exit_home': 'Kilép ebből az otthonból?',
  'familyManagement:home_manage_member_exit_home_button': 'Kilépés az otthonból',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'A kilépés nem sikerült',
  'familyManagement:home_manage_member_exit_home_popup':
    'A kilépés után nem láthatja és nem vezérelheti az otthon eszközeit.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Kilépett az otthonból',
  'familyManagement:homepage_home_mode_my_home': 'Otthonom',
  'familyManagement:homepage_manage_home_title': 'Otthonok kezelése',
  'familyManagement:message_personal_removed_from_home_title': 'Eltávolították az otthonból.',
  'familyManagement:mobile_common_plz_input': 'Írja be ide',
  'familyManagement:save_fail': 'A mentés nem sikerült.',
  'familyManagement:successMsg': 'Törölve.',
  'familyManagement:mobile_common_permission_explain_location':
    'Engedélyezze a helymeghatározást, hogy a helyhez kötött funkciókat használhassa.',

  // One member
  'memberDetail:home_details_home_member': 'Tag',
  'memberDetail:home_details_home_member_owner_tips':
    'A tulajdonos a megosztott otthon eszközeit és tagjait is hozzáadhatja, eltávolíthatja és kezelheti.',
  'memberDetail:home_details_home_member_remove_button': 'Tag eltávolítása',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Az eltávolítás nem sikerült',
  'memberDetail:home_details_home_member_remove_popup_1': 'Eltávolítja ezt a tagot?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Ezután ez a tag nem vezérelheti az otthon eszközeit.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Eltávolítva',
  'memberDetail:home_details_home_member_role': 'Szerep',
  'memberDetail:home_details_home_owner': 'Tulajdonos',
  'memberDetail:home_details_home_waiting': 'Függőben',
  'memberDetail:home_details_home_invalid': 'Érvénytelen meghívó',
  'memberDetail:remove_popup_remove': 'Eltávolítás',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Visszavonás',
  'share:invited': 'A meghívó elküldve',
  'share:interAccountStr7': 'Meghívás újra',
  'share:interAccountStr8': 'Meghívás e-mail-címmel',
  'share:interAccountStr9': 'Meghívás telefonszámmal',
  'share:interAccountStr12': 'Saját magát nem hívhatja meg',
  'share:interAccountStr13': 'Törölve',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'A tagok száma elérte a felső határt.',
  'share:interAccountStr19': 'A meghívó {{account}} számára lesz kiküldve',
  'share:interAccountStr20': 'Nem hívhat meg olyan felhasználókat, akik még nem használták az otthonokat.',
  'share:interAccountStr21': 'A művelet nem sikerült. Lépjen ki erről az oldalról, és próbálja meg újra.',
  'share:interAccountStr22': 'Sajnos több otthonhoz nem csatlakozhat',
  'share:interAccountStr23':
    'Csak azok a tagok kapják meg a meghívót a fiókjukban, akik az alkalmazás legújabb verzióját használják. A többieket meghívókóddal hívja meg.',
  'share:homeDetailsInviteMemberWithAccount': 'Fiók',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Tag meghívása az otthonba',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'A visszavonás után a meghívókód érvényét veszti, és a címzett nem csatlakozhat ehhez az otthonhoz.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Már tagja ennek az otthonnak.',

  // Joining a home
  'joinFamily:agree_button': 'Jóváhagyás',
  'joinFamily:agreed': 'Jóváhagyva',
  'joinFamily:apply_invalid': 'A csatlakozási kérelem lejárt',
  'joinFamily:apply_repeat': 'A csatlakozási kérelem válaszra vár',
  'joinFamily:home_manage_join_home_already_join_toast': 'Már tagja ennek az otthonnak.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Meghívókód',
  'joinFamily:home_manage_join_home_has_sent': 'A kérelmét elküldtük.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Miután csatlakozott ehhez az otthonhoz, láthatja, vezérelheti és kezelheti az eszközeit.',
  'joinFamily:home_manage_join_home_invalid_toast': 'A meghívókód lejárt',
  'joinFamily:home_manage_join_home_join_button': 'Csatlakozás',
  'joinFamily:home_manage_join_home_tips': 'Kérjen meghívót az otthon tulajdonosától.',
  'joinFamily:invalid': 'Lejárt',
  'joinFamily:message_personal_join_home_suc_toast': 'Új tag csatlakozott',
  'joinFamily:wrongCode': 'A meghívókód helytelen',
  'joinFamily:reject_button': 'Elutasítás',
  'joinFamily:rejected': 'Elutasítva',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Túl sokszor próbálkozott érvénytelen kóddal. Próbálja meg újra 10 perc múlva.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Étkező',
  'createFamily:home_details_add_room_fail_toast': 'A létrehozás nem sikerült. Próbálja meg újra.',
  'createFamily:home_details_add_room_kitchen': 'Konyha',
  'createFamily:home_details_add_room_living_room': 'Nappali',
  'createFamily:home_details_add_room_primary_bedroom': 'Nagy hálószoba',
  'createFamily:home_details_add_room_secondary_bedroom': 'Kis hálószoba',
  'createFamily:home_details_add_room_suc_toast': 'Létrehozva',
  'roomManager:home_details_set_room_name': 'Szoba neve',
  'createFamily:home_manage_create_new_home': 'Új otthon',
  'roomManager:home_details_add_room_title': 'Szoba hozzáadása',

  // Rooms
  'roomManager:edit': 'Szobák rendezése vagy törlése',
  'roomManager:delete': '{{name}} törlése',
  'roomManager:put_in': '{{name}} áthelyezése a szobába',
  'roomManager:take_out': '{{name}} kivétele a szobából',
  'roomManager:home_details_add_room_fail_toast': 'A létrehozás nem sikerült. Próbálja meg újra.',
  'roomManager:home_details_add_room_suc_toast': 'Létrehozva',
  'roomManager:home_details_add_room_upper_limit': 'A szobák száma elérte a felső határt.',
  'roomManager:home_details_room_manage_null': 'Még nincs szoba',
  'roomManager:home_details_home_manage_null': 'Még nincs otthon',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Legfeljebb 32 szoba hozható létre. Kérjük, töröljön ki néhány szobát, és mentse el a beállításokat.',
  'roomManager:home_details_set_room': 'Szobabeállítások',
  'roomManager:home_details_set_room_not_selected_device': 'Eszközök a szobán kívül',
  'roomManager:home_details_set_room_selected_device': 'Kiválasztott eszközök',
  'roomManager:home_group_create_selected_channels_none': 'Nincs eszköz kiválasztva.',
  'roomManager:input_placeholder': 'Írja be ide',

  // Devices of a home
  'allDevice:common_no_devices': 'Nincs eszköz',
  'allDevice:device_sort_disable_tip': 'Túl sok az eszköz, ezért a sorrendjük nem módosítható.',
  'allDevice:allDevicesStr1': 'Néhány eszköz nem vihető át másik otthonba. Ezek itt maradnak.',
  'allDevice:allDevicesStr2': 'Másik otthonba',
  'allDevice:allDevicesStr3': 'Otthon kiválasztása',
  'allDevice:allDevicesStr4': 'Szoba kiválasztása',
  'allDevice:allDevicesStr5': 'Még nem döntött',
  'allDevice:allDevicesStr6': 'Eszköz áthelyezése',
  'allDevice:allDevicesStr7': 'Áthelyezés új szobába',
  'allDevice:allDevicesStr8': 'Áthelyezve',
  'allDevice:allDevicesStr9': 'Az eszköz nem szerepel a fiókjában',
  'allDevice:allDevicesStr10': 'Nincs ilyen szoba.',
  'allDevice:allDevicesStr11': 'Az eszközt nem sikerült áthelyezni. Próbálja meg újra.',
  'allDevice:home_all_device_long_press_order_tips':
    'Az eszközök sorrendjét hosszan megnyomva és húzva módosíthatja',
  'allDevice:home_details_order_devices': 'Eszközök sorrendje',
};

/*
 * Supplies the Turkish wording for managing homes, from creating and joining one to arranging its
 * rooms and moving devices. Everything sits in a single constant object, built once when the
 * module loads, and a text is found by its complete key. The imports are used by the type checker
 * and leave nothing behind at run time, so the English table serves here as a model for the type
 * and not as a source of fallback text. Sentences that belong to one dialog are spread over
 * several keys, so they have to be read together when one of them changes.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Turkish adds case endings to nouns, so the wording keeps inserted values free of them. With the
 * name Mutfak, 'roomManager:put_in' gives "Odaya koy: Mutfak", where a running phrase would need
 * "Mutfağa"; in 'share:interAccountStr19' the ending sits on "kişisine", so {{account}} stays
 * unchanged. Three verbs are kept apart: "sil" deletes a home or room, "çıkar" removes a member or
 * takes something out of a room, and "ayrıl" is leaving by choice. Change letter case only with
 * Turkish rules: "Davetiye" becomes "DAVETİYE", while plain toUpperCase gives "DAVETIYE". After a
 * number the noun stays singular, as in "32 oda".
 */
export const tr: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Grup Kontrolü',
  'familyManagement:exit_button': 'Ayrıl',
  'familyManagement:failMsg': 'Silinemedi',
  'createFamily:confirm': 'Tamam',
  'familyManagement:go_to_setting': 'Ayarla',
  'familyManagement:home_details_add_people': 'Kişi Ekle',
  'familyManagement:home_details_all_devices': 'Tüm Cihazlar',
  'familyManagement:home_details_delete_home_button': 'Evi Sil',
  'familyManagement:home_details_delete_home_fail_popup':
    'Silinemedi. Bu evi silmek istiyorsanız lütfen eve bağlı cihaz olmadığından emin olun.',
  'familyManagement:home_details_delete_home_popup': 'Sildikten sonra:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Evle ilgili tüm bilgiler silinir ve bu işlem geri alınamaz.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Sizin dışınızdaki üyeler bu evdeki cihazları görüntüleyemez ve kontrol edemez.',
  'familyManagement:home_details_delete_home_popup_title': 'Bu evi silmek istediğinizden emin misiniz?',
  'familyManagement:home_details_get_location_fail': 'Konumunuz alınamadı',
  'familyManagement:home_details_home_location': 'Konum',
  'familyManagement:home_details_home_member_copy_link': 'Bağlantıyı Kopyala',
  'familyManagement:home_details_home_member_invite_share': 'Paylaş',
  'familyManagement:home_details_home_member_invite_tips':
    'Bu evin üyeleri tüm cihazları kontrol edebilir ve yönetebilir. Lütfen gizliliğinizi koruyun.',
  'familyManagement:home_details_home_member_invite_with': 'Davet Yöntemi',
  'familyManagement:home_details_home_member_list': 'Üyeler',
  'familyManagement:home_details_home_member_me': '{{name}} (siz)',
  'familyManagement:home_details_home_name': 'Ad',
  'familyManagement:home_details_no_location_yet': 'Henüz konum yok',
  'familyManagement:home_details_no_google_maps': 'Google Haritalar kullanılamıyor',
  'familyManagement:home_details_no_google_services': 'Telefonunuz Google Play hizmetlerini desteklemiyor.',
  'familyManagement:home_details_room_manage': 'Odalar',
  'familyManagement:home_details_select_home_location': 'Ev Konumu',
  'familyManagement:my_location': 'Konumum',
  'familyManagement:home_manage_create_new_home': 'Ev Oluştur',
  'familyManagement:home_manage_create_upper_limit_reached': 'Üzgünüz, daha fazla ev oluşturamazsınız.',
  'familyManagement:home_manage_join_home': 'Eve Katıl',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Kopyalandı',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Bu ev mevcut değil.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Üzgünüz, daha fazla eve katılamazsınız.',
  'familyManagement:home_manage_member_exit_home': 'Bu evden ayrılmak istediğinizden emin misiniz?',
  'familyManagement:home_manage_member_exit_home_button': 'Bu Evden Ayrıl',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Ayrılamadınız',
  'familyManagement:home_manage_member_exit_home_popup':
    'Ayrıldıktan sonra bu eve bağlı cihazları görüntüleme ve kontrol etme izniniz olmaz.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Evden ayrıldınız',
  'familyManagement:homepage_home_mode_my_home': 'Evim',
  'familyManagement:homepage_manage_home_title': 'Evleri Yönet',
  'familyManagement:message_personal_removed_from_home_title': 'Evden çıkarıldınız.',
  'familyManagement:mobile_common_plz_input': 'Lütfen girin',
  'familyManagement:save_fail': 'Kaydedilemedi.',
  'familyManagement:successMsg': 'Başarıyla silindi.',
  'familyManagement:mobile_common_permission_explain_location':
    'Konuma dayalı hizmetler için lütfen konum iznini verin.',

  // One member
  'memberDetail:home_details_home_member': 'Üye',
  'memberDetail:home_details_home_member_owner_tips':
    'Ev sahibi, paylaşılan evdeki cihazları ve üyeleri ekleyebilir, kaldırabilir ve yönetebilir.',
  'memberDetail:home_details_home_member_remove_button': 'Üyeyi Çıkar',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Çıkarılamadı',
  'memberDetail:home_details_home_member_remove_popup_1': 'Bu üyeyi çıkarmak istediğinizden emin misiniz?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Üye çıkarıldığında bu evdeki cihazları kontrol etme izni olmaz.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Çıkarıldı',
  'memberDetail:home_details_home_member_role': 'Rol',
  'memberDetail:home_details_home_owner': 'Ev sahibi',
  'memberDetail:home_details_home_waiting': 'Bekleniyor',
  'memberDetail:home_details_home_invalid': 'Davetiye geçersiz',
  'memberDetail:remove_popup_remove': 'Çıkar',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Daveti İptal Et',
  'share:invited': 'Davetiye gönderildi',
  'share:interAccountStr7': 'Tekrar Davet Et',
  'share:interAccountStr8': 'E-posta ile davet et',
  'share:interAccountStr9': 'Telefon numarasıyla davet et',
  'share:interAccountStr12': 'Kendinizi davet edemezsiniz',
  'share:interAccountStr13': 'Silindi',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Üye sayısı üst sınıra ulaştı.',
  'share:interAccountStr19': 'Davetiye {{account}} kişisine gönderilecek',
  'share:interAccountStr20': 'Ev özelliğini henüz kullanmamış kullanıcıları davet edemezsiniz.',
  'share:interAccountStr21': 'İşlem başarısız. Lütfen bu sayfadan çıkıp tekrar deneyin.',
  'share:interAccountStr22': 'Üzgünüz, daha fazla eve katılamazsınız',
  'share:interAccountStr23':
    'Davet mesajını hesabında yalnızca uygulamanın en son sürümünü kullanan üyeler alabilir. Diğerlerini lütfen davet koduyla davet edin.',
  'share:homeDetailsInviteMemberWithAccount': 'Hesap',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Eve Üye Davet Et',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'İptal ettikten sonra davet kodu geçersiz olur ve kodu alan kişi bu eve katılamaz.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Zaten bu evdesiniz.',

  // Joining a home
  'joinFamily:agree_button': 'Kabul Et',
  'joinFamily:agreed': 'Kabul edildi',
  'joinFamily:apply_invalid': 'Erişim isteğinin süresi doldu',
  'joinFamily:apply_repeat': 'Erişim isteği yanıt bekliyor',
  'joinFamily:home_manage_join_home_already_join_toast': 'Zaten bu evin üyesisiniz.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Davet kodu',
  'joinFamily:home_manage_join_home_has_sent': 'İsteğiniz gönderildi.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Eve katıldıktan sonra bu evdeki cihazları görüntüleyebilir, kontrol edebilir ve yönetebilirsiniz.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Davet kodunun süresi doldu',
  'joinFamily:home_manage_join_home_join_button': 'Katıl',
  'joinFamily:home_manage_join_home_tips': 'Lütfen bu evin sahibinden davetiye isteyin.',
  'joinFamily:invalid': 'Süresi doldu',
  'joinFamily:message_personal_join_home_suc_toast': 'Yeni üye katıldı',
  'joinFamily:wrongCode': 'Davet kodu yanlış',
  'joinFamily:reject_button': 'Reddet',
  'joinFamily:rejected': 'Reddedildi',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Çok fazla geçersiz kod denendi. Lütfen 10 dakika sonra tekrar deneyin.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Yemek Odası',
  'createFamily:home_details_add_room_fail_toast': 'Oluşturulamadı. Lütfen tekrar deneyin.',
  'createFamily:home_details_add_room_kitchen': 'Mutfak',
  'createFamily:home_details_add_room_living_room': 'Oturma Odası',
  'createFamily:home_details_add_room_primary_bedroom': 'Ana Yatak Odası',
  'createFamily:home_details_add_room_secondary_bedroom': 'İkinci Yatak Odası',
  'createFamily:home_details_add_room_suc_toast': 'Oluşturuldu',
  'roomManager:home_details_set_room_name': 'Oda Adı',
  'createFamily:home_manage_create_new_home': 'Ev Oluştur',
  'roomManager:home_details_add_room_title': 'Oda Ekle',

  // Rooms
  'roomManager:edit': 'Odaları sırala veya sil',
  'roomManager:delete': 'Sil: {{name}}',
  'roomManager:put_in': 'Odaya koy: {{name}}',
  'roomManager:take_out': 'Odadan çıkar: {{name}}',
  'roomManager:home_details_add_room_fail_toast': 'Oluşturulamadı. Lütfen tekrar deneyin.',
  'roomManager:home_details_add_room_suc_toast': 'Oluşturuldu',
  'roomManager:home_details_add_room_upper_limit': 'Oda sayısı üst sınıra ulaştı.',
  'roomManager:home_details_room_manage_null': 'Henüz oda yok',
  'roomManager:home_details_home_manage_null': 'Henüz ev yok',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'En fazla 32 oda oluşturulabilir. Lütfen bazı odaları silip ayarları kaydedin.',
  'roomManager:home_details_set_room': 'Oda Ayarları',
  'roomManager:home_details_set_room_not_selected_device': 'Bu Odada Olmayan Cihazlar',
  'roomManager:home_details_set_room_selected_device': 'Seçilen Cihazlar',
  'roomManager:home_group_create_selected_channels_none': 'Cihaz seçilmedi.',
  'roomManager:input_placeholder': 'Lütfen girin',

  // Devices of a home
  'allDevice:common_no_devices': 'Cihaz yok',
  'allDevice:device_sort_disable_tip': 'Çok fazla cihaz olduğu için sıralama desteklenmiyor.',
  'allDevice:allDevicesStr1': 'Bazı cihazlar başka bir eve taşınamıyor. Burada kalacaklar.',
  'allDevice:allDevicesStr2': 'Başka Eve Taşı',
  'allDevice:allDevicesStr3': 'Ev Seç',
  'allDevice:allDevicesStr4': 'Oda Seç',
  'allDevice:allDevicesStr5': 'Henüz Karar Verilmedi',
  'allDevice:allDevicesStr6': 'Cihazı Taşı',
  'allDevice:allDevicesStr7': 'Yeni Odaya Taşı',
  'allDevice:allDevicesStr8': 'Başarıyla taşındı',
  'allDevice:allDevicesStr9': 'Cihaz hesabınızda değil',
  'allDevice:allDevicesStr10': 'Bu oda mevcut değil.',
  'allDevice:allDevicesStr11': 'Cihaz taşınamadı. Lütfen tekrar deneyin.',
  'allDevice:home_all_device_long_press_order_tips':
    'Cihazların sırasını değiştirmek için basılı tutup sürükleyin',
  'allDevice:home_details_order_devices': 'Cihazları Sırala',
};

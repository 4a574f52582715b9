/*
 * Gives the Turkish wording for sharing a device permanently or for twenty minutes, on the side of
 * the owner as well as of the person invited. A lookup by key returns a finished sentence or a
 * pattern with names in double braces, and the caller has to supply the values for a pattern.
 * Nothing is computed here and no state is kept. The annotation compares the keys with a type
 * derived from en, which is why en is imported although no English text is used. Turkish adds
 * endings to words, so the patterns are built to leave inserted values without one.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Inserted values never carry a Turkish ending: {{name}} and {{time}} follow a colon and
 * {{account}} is followed by the separate word "ile", so any name fits unchanged. The plan names
 * in the two limit texts do carry one, "e" after Protect and "a" after Plus, chosen by the last
 * vowel, so a renamed plan may need another ending. The curly apostrophe there also keeps the
 * single-quoted string from ending early. Changing case in code needs the Turkish locale, since
 * plain toUpperCase turns "i" into "I" and not "İ". With minutes 5 the pattern gives "5 dk", held
 * together by a no-break space.
 */
export const tr: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Cihazı Paylaş',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'QR Koduyla Paylaş',
  share_shareListTitle_component_e5db5d: 'Paylaştığınız Kişiler',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Henüz kimseyle paylaşmadınız',
  deviceshare_inviting: 'Davet edildi',
  device_setting_share_users_waiting: 'Bekleniyor',
  share_cancelInviting_component_e5db5d: 'Daveti İptal Et',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Erişimi kaldırırsanız kullanıcı artık cihazınızı kullanamaz. Devam edilsin mi?',
  deviceshare_common_remove: 'Kaldır',
  deviceshare_intercccount_cancel_suc: 'Davet iptal edildi',
  share_deleteSuccess_component_e5db5d: 'Erişim kaldırıldı',

  // Finding the account to share with
  device_settings_share_list_title: 'Paylaşılacak Kişi',
  device_setting_share_device_share_with_email: 'E-posta ile paylaş',
  device_setting_share_device_share_with_phone: 'Telefon numarasıyla paylaş',
  device_settings_share_not_to_self: 'Kendinizle paylaşamazsınız',
  deviceshare_interaccount_already_shared: 'Zaten paylaşıldı',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Bu kişiye vereceğiniz izinleri seçin:',
  deviceshare_sharepermissions_1: '1. Cihazınızı paylaşırken lütfen gizliliğinizi koruyun.',
  deviceshare_sharepermissions_2:
    '2. Cihazı paylaştığınız kişiler; cihazın bağlantısını kaldırma, cihazı güncelleme, ağı yapılandırma ve ses kaydını kontrol etme gibi işlemleri yapamaz.',
  common_share_device_live_video: 'Canlı Video',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Yönetim',
  deviceshare_sharepermissions_home_security_accessory: 'Ev Güvenliği Aksesuarı',
  common_share_device_live_view: 'Canlı görüntü',
  common_share_device_basic_device_functions: 'Temel cihaz işlevleri',
  common_share_device_events: 'Olaylar',
  common_share_device_cloud_recordings: 'Bulut kayıtları',
  common_share_device_local_recordings: 'Yerel kayıtlar',
  common_share_device_cloud_recording_management: 'Bulut kaydı yönetimi',
  device_manager_device_manager: 'Cihaz yönetimi',
  deviceshare_sharepermissions_smart_accessory: 'Akıllı aksesuar',
  deviceshare_sharepermissions_unlock_door: 'Kapı kilidini açma',
  common_share_device_watch_live_video: 'Cihazdan canlı video izleme',
  common_share_device_access_basic_deivce_functions:
    'İki yönlü ses, döndürme, eğme ve yakınlaştırma, çağrı yanıtlama gibi temel cihaz işlevlerini kullanma',
  common_share_device_receive_notifications: 'Bildirim alma ve olay mesajlarını düzenleme',
  common_share_device_view_edit_cloud_recordings: 'Bulutta saklanan kayıtları görüntüleme ve düzenleme',
  common_share_device_view_local_recording: 'Yerel olarak saklanan kayıtları görüntüleme',
  common_share_device_configure_device_settings: 'Cihaz ayarlarının çoğunu yapılandırma',
  common_share_device_delete_cloud_recordings: 'Bulut kayıtlarını silme',
  deviceshare_sharepermissions_smart_accessory_2:
    'Alarm aksesuarlarını kontrol etme ve tüm ayarlarını yapılandırma',
  deviceshare_sharepermissions_unlock_door_2: 'Kapı kilidini uygulamadan açma',
  mobile_common_success: 'Başarılı',
  'share.invited': 'Davet edildi',
  share_invitedFailTip_component_e5db5d: 'Cihaz paylaşılamadı',
  common_share_device_limit_general:
    'Daha fazla kullanıcıyla paylaşmak için lütfen Quvo Protect’e abone olun.',
  common_share_device_limit_basic:
    'Daha fazla kullanıcıyla paylaşmak için lütfen Quvo Protect Plus’a abone olun.',
  common_share_device_limit_plus: 'Daha fazla kullanıcıyla paylaşılamaz.',
  common_learn_more_button: 'Daha Fazla',

  // A device that is shared with me
  shared_device: 'Paylaşılan Cihaz',
  deviceshare_sharepermissions_shared_by: 'Paylaşan: {{name}}',
  deviceshare_sharepermissions_shared_access: 'İzinleriniz',
  deviceshare_sharepermissions_request_access: 'Erişim İste',
  deviceshare_neterror_12100: 'QR kodu geçersiz',
  deviceshare_neterror_14207: 'QR kodunun süresi doldu',
  deviceshare_neterror_14210: 'Erişim isteği yanıt bekliyor',
  deviceshare_neterror_toast: 'İşlem başarısız. Ağ hatası.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Reddet',
  homepage_device_share_invitation_popup_declined: 'Reddedildi',
  device_share_state_invalid: 'Geçersiz',
  homepage_device_share_invitation_popup_users_max: 'Daha fazla kullanıcıyla paylaşılamaz',
  homepage_device_share_invitation_popup_already_in_account: 'Bu cihaz zaten hesabınızda',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Geçici Paylaşım',
  user_tool_temporary_share_tips:
    'Cihazınızı paylaştığınız kişiler 20 dakika boyunca tüm işlevlerine erişebilir. Lütfen gizliliğinizi koruyun.',
  user_tool_temporary_share_countdown: 'Kalan süre: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0dk',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0sn',
  'share.emptyTip': 'Henüz kimseyle paylaşmadınız',
  user_tool_temporary_share_detail_countdown: 'Geçici paylaşım için kalan süre: {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Kullanıcı, davetiyeyi kabul ettikten sonra aşağıdaki cihazları kullanabilir',
  user_tool_temporary_share_detail_cancel: 'Paylaşımı İptal Et',
  home_details_invite_member_with_account_disinvite_1: 'Daveti İptal Et',
  user_tool_temporary_share_detail_cancel_tips:
    'İptal ettikten sonra bu kullanıcı cihazı artık kullanamaz. İptal etmek istediğinizden emin misiniz?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'İptal ettikten sonra kullanıcının aldığı davetiyenin süresi dolar.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Geçici paylaşım iptal edildi',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Geçici paylaşım iptal edilemedi',
  add_device_iot_type_title: 'Cihaz Seç',
  user_tool_temporary_share_add_confirm_popup:
    'Bu cihaz {{account}} ile paylaşılacak. Erişim izni 20 dakika geçerlidir. Devam etmek istediğinizden emin misiniz?',
};

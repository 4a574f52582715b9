/*
 * Provides the Indonesian strings for running a shared home, from creating or joining it to
 * arranging its rooms and devices, as one exported lookup object. Keys are quoted because they
 * contain a colon, which a bare property name can't hold. Each key may appear once: in an object
 * literal a later duplicate would replace the earlier value, and TypeScript reports it as an
 * error. Some messages are split over several entries, such as the delete-home warning, whose
 * lead-in ends in a colon and whose two points carry "1." and "2." in their own text, so those
 * entries have to be reworded together.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Three verbs are kept apart here: "hapus" deletes a home or room, "keluarkan" takes a member out
 * of a home or a device out of a room, and "tinggalkan" is leaving a home oneself. Mixing them
 * would blur what a confirmation is about. With "Lampu" as {{name}}, roomManager:delete reads
 * "Hapus Lampu" and roomManager:take_out "Keluarkan Lampu dari ruangan". The limits of 32 rooms
 * and 10 minutes are written into the sentences without a slot, so a changed limit needs an edit
 * here too. "Dibuat" names no object and serves both the createFamily and the roomManager success
 * toast.
 */
export const id: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Kontrol Grup',
  'familyManagement:exit_button': 'Tinggalkan',
  'familyManagement:failMsg': 'Gagal menghapus',
  'createFamily:confirm': 'Oke',
  'familyManagement:go_to_setting': 'Atur',
  'familyManagement:home_details_add_people': 'Tambah Orang',
  'familyManagement:home_details_all_devices': 'Semua Perangkat',
  'familyManagement:home_details_delete_home_button': 'Hapus Rumah',
  'familyManagement:home_details_delete_home_fail_popup':
    'Gagal menghapus. Jika ingin menghapus rumah ini, pastikan tidak ada perangkat yang tertaut dengannya.',
  'familyManagement:home_details_delete_home_popup': 'Setelah dihapus:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Semua informasi tentang rumah akan dihapus dan tidak dapat dipulihkan.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Selain Anda, anggota lain tidak dapat melihat atau mengontrol perangkat di rumah ini.',
  'familyManagement:home_details_delete_home_popup_title': 'Anda yakin ingin menghapus rumah ini?',
  'familyManagement:home_details_get_location_fail': 'Gagal mendapatkan lokasi Anda',
  'familyManagement:home_details_home_location': 'Lokasi',
  'familyManagement:home_details_home_member_copy_link': 'Salin Tautan',
  'familyManagement:home_details_home_member_invite_share': 'Bagikan',
  'familyManagement:home_details_home_member_invite_tips':
    'Anggota rumah ini dapat mengontrol dan mengelola semua perangkat. Lindungi privasi Anda.',
  'familyManagement:home_details_home_member_invite_with': 'Undang anggota lewat',
  'familyManagement:home_details_home_member_list': 'Anggota',
  'familyManagement:home_details_home_member_me': '{{name}} (Saya)',
  'familyManagement:home_details_home_name': 'Nama',
  'familyManagement:home_details_no_location_yet': 'Belum ada lokasi',
  'familyManagement:home_details_no_google_maps': 'Tidak dapat menggunakan Google Maps',
  'familyManagement:home_details_no_google_services': 'Ponsel Anda tidak mendukung layanan Google Play.',
  'familyManagement:home_details_room_manage': 'Ruangan',
  'familyManagement:home_details_select_home_location': 'Lokasi Rumah',
  'familyManagement:my_location': 'Lokasi saya',
  'familyManagement:home_manage_create_new_home': 'Buat Rumah',
  'familyManagement:home_manage_create_upper_limit_reached':
    'Maaf, Anda tidak dapat membuat lebih banyak rumah.',
  'familyManagement:home_manage_join_home': 'Gabung Rumah',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Disalin',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Rumah ini tidak ada.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'Maaf, Anda tidak dapat bergabung dengan lebih banyak rumah.',
  'familyManagement:home_manage_member_exit_home': 'Anda yakin ingin meninggalkan rumah ini?',
  'familyManagement:home_manage_member_exit_home_button': 'Tinggalkan Rumah Ini',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Gagal meninggalkan rumah',
  'familyManagement:home_manage_member_exit_home_popup':
    'Setelah keluar, Anda tidak diizinkan melihat dan mengontrol perangkat yang tertaut dengan rumah ini.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Anda telah meninggalkan rumah',
  'familyManagement:homepage_home_mode_my_home': 'Rumah Saya',
  'familyManagement:homepage_manage_home_title': 'Kelola Rumah',
  'familyManagement:message_personal_removed_from_home_title': 'Anda telah dikeluarkan dari rumah.',
  'familyManagement:mobile_common_plz_input': 'Silakan isi',
  'familyManagement:save_fail': 'Gagal menyimpan.',
  'familyManagement:successMsg': 'Berhasil dihapus.',
  'familyManagement:mobile_common_permission_explain_location':
    'Aktifkan izin lokasi untuk layanan yang berdasarkan lokasi geografis.',

  // One member
  'memberDetail:home_details_home_member': 'Anggota',
  'memberDetail:home_details_home_member_owner_tips':
    'Pemilik dapat menambahkan, mengeluarkan, dan mengelola perangkat serta anggota di rumah bersama.',
  'memberDetail:home_details_home_member_remove_button': 'Keluarkan Anggota',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Gagal mengeluarkan',
  'memberDetail:home_details_home_member_remove_popup_1': 'Anda yakin ingin mengeluarkan anggota ini?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Setelah dikeluarkan, anggota ini tidak diizinkan mengontrol perangkat di rumah ini.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Dikeluarkan',
  'memberDetail:home_details_home_member_role': 'Peran',
  'memberDetail:home_details_home_owner': 'Pemilik',
  'memberDetail:home_details_home_waiting': 'Menunggu',
  'memberDetail:home_details_home_invalid': 'Undangan tak berlaku',
  'memberDetail:remove_popup_remove': 'Keluarkan',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Batalkan Undangan',
  'share:invited': 'Undangan terkirim',
  'share:interAccountStr7': 'Undang Lagi',
  'share:interAccountStr8': 'Bagikan lewat email',
  'share:interAccountStr9': 'Bagikan lewat nomor telepon',
  'share:interAccountStr12': 'Anda tidak dapat mengundang diri sendiri',
  'share:interAccountStr13': 'Dihapus',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Jumlah anggota telah mencapai batas maksimum.',
  'share:interAccountStr19': 'Undangan akan dikirim ke {{account}}',
  'share:interAccountStr20':
    'Anda tidak dapat mengundang pengguna yang belum pernah menggunakan fitur rumah.',
  'share:interAccountStr21': 'Operasi gagal. Silakan keluar dari halaman ini dan coba lagi.',
  'share:interAccountStr22': 'Maaf, Anda tidak dapat bergabung dengan lebih banyak rumah',
  'share:interAccountStr23':
    'Hanya anggota yang menggunakan versi terbaru aplikasi yang dapat menerima pesan undangan di akunnya. Jika tidak, undang mereka dengan kode undangan.',
  'share:homeDetailsInviteMemberWithAccount': 'Akun',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Undang Anggota Rumah',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Setelah dibatalkan, kode undangan menjadi tidak valid dan penerima tidak dapat bergabung dengan rumah ini.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Anda sudah ada di rumah ini.',

  // Joining a home
  'joinFamily:agree_button': 'Setujui',
  'joinFamily:agreed': 'Disetujui',
  'joinFamily:apply_invalid': 'Permintaan akses kedaluwarsa',
  'joinFamily:apply_repeat': 'Permintaan akses menunggu jawaban',
  'joinFamily:home_manage_join_home_already_join_toast': 'Anda sudah menjadi anggota rumah ini.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Kode undangan',
  'joinFamily:home_manage_join_home_has_sent': 'Permintaan Anda telah dikirim.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Anda dapat melihat, mengontrol, dan mengelola perangkat di rumah ini setelah bergabung.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Kode undangan kedaluwarsa',
  'joinFamily:home_manage_join_home_join_button': 'Gabung',
  'joinFamily:home_manage_join_home_tips': 'Mintalah undangan dari pemilik rumah ini.',
  'joinFamily:invalid': 'Kedaluwarsa',
  'joinFamily:message_personal_join_home_suc_toast': 'Anggota baru bergabung',
  'joinFamily:wrongCode': 'Kode undangan salah',
  'joinFamily:reject_button': 'Tolak',
  'joinFamily:rejected': 'Ditolak',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Terlalu banyak percobaan kode yang tidak valid. Silakan coba lagi setelah 10 menit.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Ruang Makan',
  'createFamily:home_details_add_room_fail_toast': 'Gagal membuat. Silakan coba lagi.',
  'createFamily:home_details_add_room_kitchen': 'Dapur',
  'createFamily:home_details_add_room_living_room': 'Ruang Keluarga',
  'createFamily:home_details_add_room_primary_bedroom': 'Kamar Tidur Utama',
  'createFamily:home_details_add_room_secondary_bedroom': 'Kamar Tidur Kedua',
  'createFamily:home_details_add_room_suc_toast': 'Dibuat',
  'roomManager:home_details_set_room_name': 'Nama Ruangan',
  'createFamily:home_manage_create_new_home': 'Buat Rumah',
  'roomManager:home_details_add_room_title': 'Tambah Ruangan',

  // Rooms
  'roomManager:edit': 'Urutkan atau hapus ruangan',
  'roomManager:delete': 'Hapus {{name}}',
  'roomManager:put_in': 'Masukkan {{name}} ke ruangan',
  'roomManager:take_out': 'Keluarkan {{name}} dari ruangan',
  'roomManager:home_details_add_room_fail_toast': 'Gagal membuat. Silakan coba lagi.',
  'roomManager:home_details_add_room_suc_toast': 'Dibuat',
  'roomManager:home_details_add_room_upper_limit': 'Jumlah ruangan telah mencapai batas maksimum.',
  'roomManager:home_details_room_manage_null': 'Belum ada ruangan',
  'roomManager:home_details_home_manage_null': 'Belum ada rumah',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Paling banyak 32 ruangan dapat dibuat. Hapus beberapa ruangan dan simpan pengaturan.',
  'roomManager:home_details_set_room': 'Atur Ruangan',
  'roomManager:home_details_set_room_not_selected_device': 'Perangkat yang Tidak di Ruangan Ini',
  'roomManager:home_details_set_room_selected_device': 'Perangkat yang Dipilih',
  'roomManager:home_group_create_selected_channels_none': 'Tidak ada perangkat yang dipilih.',
  'roomManager:input_placeholder': 'Silakan isi',

  // Devices of a home
  'allDevice:common_no_devices': 'Tidak ada perangkat',
  'allDevice:device_sort_disable_tip': 'Pengurutan tidak didukung karena perangkat terlalu banyak.',
  'allDevice:allDevicesStr1': 'Beberapa perangkat tidak dapat dipindahkan ke rumah lain dan tetap di sini.',
  'allDevice:allDevicesStr2': 'Pindahkan ke Rumah Lain',
  'allDevice:allDevicesStr3': 'Pilih Rumah',
  'allDevice:allDevicesStr4': 'Pilih Ruangan',
  'allDevice:allDevicesStr5': 'Belum Ditentukan',
  'allDevice:allDevicesStr6': 'Pindahkan Perangkat',
  'allDevice:allDevicesStr7': 'Pindahkan ke Ruangan Baru',
  'allDevice:allDevicesStr8': 'Berhasil dipindahkan',
  'allDevice:allDevicesStr9': 'Perangkat tidak ada di akun Anda',
  'allDevice:allDevicesStr10': 'Ruangan ini tidak ada.',
  'allDevice:allDevicesStr11': 'Gagal memindahkan perangkat. Silakan coba lagi.',
  'allDevice:home_all_device_long_press_order_tips': 'Tekan lama dan seret untuk mengatur urutan perangkat',
  'allDevice:home_details_order_devices': 'Urutkan Perangkat',
};

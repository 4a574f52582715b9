/*
 * Carries the Indonesian version of the sharing texts, covering lasting access granted by
 * invitation as well as access that ends after twenty minutes. The two kinds use different verbs
 * for ending them: "Cabut" withdraws access already given, while "Batalkan" cancels an invitation
 * or a temporary share. Each button, its confirmation question and its result message keep to the
 * same verb, so the user can tell which action is meant. The data is plain strings without code to
 * run, and the imports serve type checking alone.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The constant is named after the language code for Indonesian and is not an identifier of
 * anything, which is easy to misread where it is imported. The twenty minutes are written into
 * user_tool_temporary_share_tips and user_tool_temporary_share_add_confirm_popup as fixed text, so
 * a different duration means editing both here and in the other languages. The countdown does use
 * placeholders: 12 minutes gives "12 mnt", and with that as the time the line reads "Sisa waktu:
 * 12 mnt". Short permission names use the base verb, as in "Buka kunci pintu", and the longer
 * descriptions the me- form, as in "Membuka kunci pintu melalui aplikasi". The numbers "1." and
 * "2." are part of the two notices, so they must be shown in that order.
 */
export const id: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Bagikan Perangkat',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Bagikan lewat Kode QR',
  share_shareListTitle_component_e5db5d: 'Pengguna dengan Akses',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Perangkat belum dibagikan',
  deviceshare_inviting: 'Sedang diundang',
  device_setting_share_users_waiting: 'Menunggu',
  share_cancelInviting_component_e5db5d: 'Batalkan Undangan',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Jika Anda mencabut aksesnya, pengguna ini tidak dapat lagi menggunakan perangkat Anda. Lanjutkan?',
  deviceshare_common_remove: 'Cabut',
  deviceshare_intercccount_cancel_suc: 'Undangan dibatalkan',
  share_deleteSuccess_component_e5db5d: 'Akses dicabut',

  // Finding the account to share with
  device_settings_share_list_title: 'Bagikan dengan',
  device_setting_share_device_share_with_email: 'Bagikan lewat email',
  device_setting_share_device_share_with_phone: 'Bagikan lewat nomor telepon',
  device_settings_share_not_to_self: 'Tidak dapat berbagi dengan diri sendiri',
  deviceshare_interaccount_already_shared: 'Sudah dibagikan',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Pilih izin untuk pengguna:',
  deviceshare_sharepermissions_1: '1. Lindungi privasi Anda jika perangkat Anda dibagikan.',
  deviceshare_sharepermissions_2:
    '2. Pengguna dengan akses tidak diizinkan melakukan hal seperti melepas tautan atau memperbarui perangkat yang dibagikan, mengatur jaringan, dan mengontrol perekaman audio.',
  common_share_device_live_video: 'Video Langsung',
  common_share_device_alarm: 'Alarm',
  common_share_device_management: 'Pengelolaan',
  deviceshare_sharepermissions_home_security_accessory: 'Aksesori Keamanan Rumah',
  common_share_device_live_view: 'Tampilan langsung',
  common_share_device_basic_device_functions: 'Fungsi dasar perangkat',
  common_share_device_events: 'Peristiwa',
  common_share_device_cloud_recordings: 'Rekaman cloud',
  common_share_device_local_recordings: 'Rekaman lokal',
  common_share_device_cloud_recording_management: 'Pengelolaan rekaman cloud',
  device_manager_device_manager: 'Pengelolaan perangkat',
  deviceshare_sharepermissions_smart_accessory: 'Aksesori pintar',
  deviceshare_sharepermissions_unlock_door: 'Buka kunci pintu',
  common_share_device_watch_live_video: 'Menonton video langsung dari perangkat',
  common_share_device_access_basic_deivce_functions:
    'Menggunakan fungsi dasar perangkat seperti audio dua arah, memutar, memiringkan, dan memperbesar tampilan, menjawab panggilan, dll.',
  common_share_device_receive_notifications: 'Menerima notifikasi dan mengedit pesan peristiwa',
  common_share_device_view_edit_cloud_recordings: 'Melihat dan mengedit rekaman yang disimpan di cloud',
  common_share_device_view_local_recording: 'Melihat rekaman yang disimpan secara lokal',
  common_share_device_configure_device_settings: 'Mengatur sebagian besar pengaturan perangkat',
  common_share_device_delete_cloud_recordings: 'Menghapus rekaman cloud',
  deviceshare_sharepermissions_smart_accessory_2:
    'Mengontrol aksesori alarm dan mengatur semua pengaturannya',
  deviceshare_sharepermissions_unlock_door_2: 'Membuka kunci pintu melalui aplikasi',
  mobile_common_success: 'Berhasil',
  'share.invited': 'Undangan terkirim',
  share_invitedFailTip_component_e5db5d: 'Gagal membagikan perangkat',
  common_share_device_limit_general:
    'Jika ingin berbagi dengan lebih banyak pengguna, silakan berlangganan Quvo Protect.',
  common_share_device_limit_basic:
    'Jika ingin berbagi dengan lebih banyak pengguna, silakan berlangganan Quvo Protect Plus.',
  common_share_device_limit_plus: 'Tidak dapat berbagi dengan lebih banyak pengguna.',
  common_learn_more_button: 'Selengkapnya',

  // A device that is shared with me
  shared_device: 'Perangkat yang Dibagikan',
  deviceshare_sharepermissions_shared_by: 'Dibagikan oleh {{name}}',
  deviceshare_sharepermissions_shared_access: 'Akses yang Dibagikan',
  deviceshare_sharepermissions_request_access: 'Minta Akses',
  deviceshare_neterror_12100: 'Kode QR tidak valid',
  deviceshare_neterror_14207: 'Kode QR kedaluwarsa',
  deviceshare_neterror_14210: 'Permintaan akses menunggu jawaban',
  deviceshare_neterror_toast: 'Operasi gagal. Kesalahan jaringan.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Tolak',
  homepage_device_share_invitation_popup_declined: 'Ditolak',
  device_share_state_invalid: 'Tidak valid',
  homepage_device_share_invitation_popup_users_max: 'Tidak dapat berbagi dengan lebih banyak pengguna',
  homepage_device_share_invitation_popup_already_in_account: 'Perangkat ini sudah ada di akun Anda',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Berbagi Sementara',
  user_tool_temporary_share_tips:
    'Pengguna yang diundang dapat mengakses semua fungsi perangkat Anda selama 20 menit. Jaga privasi Anda.',
  user_tool_temporary_share_countdown: 'Sisa waktu: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} mnt',
  user_tool_temporary_share_seconds: '{{seconds}} dtk',
  'share.emptyTip': 'Belum berbagi dengan siapa pun',
  user_tool_temporary_share_detail_countdown: 'Sisa waktu berbagi sementara adalah {{time}}',
  user_tool_temporary_share_waiting_tips:
    'Pengguna dapat menggunakan perangkat berikut setelah menerima undangan',
  user_tool_temporary_share_detail_cancel: 'Batalkan Berbagi',
  home_details_invite_member_with_account_disinvite_1: 'Batalkan Undangan',
  user_tool_temporary_share_detail_cancel_tips:
    'Setelah dibatalkan, pengguna ini tidak dapat lagi menggunakan perangkat. Anda yakin ingin membatalkannya?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Setelah dibatalkan, undangan yang diterima pengguna akan kedaluwarsa.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Berbagi sementara dibatalkan',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Gagal membatalkan berbagi sementara',
  add_device_iot_type_title: 'Pilih Perangkat',
  user_tool_temporary_share_add_confirm_popup:
    'Perangkat ini akan dibagikan dengan {{account}}. Izin akses berlaku selama 20 menit. Anda yakin ingin melanjutkan?',
};

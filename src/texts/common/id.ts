/*
 * Indonesian wording shared by screens: buttons, search and password labels, empty or failed
 * pages, and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const id: Translation<typeof en> = {
  common_back: 'Kembali',
  common_close: 'Tutup',
  common_clear: 'Kosongkan',
  common_search: 'Cari',
  common_try_again: 'Coba Lagi',
  common_please_wait: 'Harap tunggu',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} dari {{count}}',
  common_show_password: 'Tampilkan kata sandi',
  common_hide_password: 'Sembunyikan kata sandi',

  // Lists and pages without content
  common_loading_more: 'Memuat…',
  common_no_more: 'Tidak ada lagi',
  common_no_data: 'Tidak ada data',
  common_tap_to_retry: 'Ketuk untuk mencoba lagi',
  common_tap_to_reload: 'Ketuk untuk memuat ulang',
  common_refused: 'Tidak berhasil. Silakan coba lagi.',
  common_changed: 'Ada yang berubah sementara itu. Silakan periksa lagi.',

  // Pages that fail
  common_error_title: 'Terjadi kesalahan',
  common_error_content: 'Mohon maaf. Silakan kembali dan coba lagi.',
  common_start_failed: 'Halaman tidak dapat dibuka.',

  // Buttons and titles of all screens
  common_next: 'Berikutnya',
  common_complete: 'Selesai',
  'component:notice': 'Pemberitahuan',
  'component:save': 'Simpan',
  'component:delete': 'Hapus',
  'common:exit': 'Keluar',
  'common:unsaved': 'Anda belum menyimpan pengaturan. Anda yakin ingin keluar?',
};

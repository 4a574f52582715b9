/*
 * Assembles the Indonesian text table from two sources: the strings of ../common/id and the
 * entries listed here. Merging them at module load gives one object in which both are found by
 * key. The spread copies the common entries, so the imported object itself is left unchanged.
 * Typing goes through the English table, of which only the type is imported, so no English text
 * comes in through this module.
 */
import { id as common } from '../common/id';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Entries placed after the spread replace common ones of the same key, so the order matters. Two
 * short forms are easy to confuse: "Min" is Sunday, from Minggu, while minutes are written "mnt".
 * Marker names such as {{number}} belong to the key's contract and stay in English; 20 put there
 * makes name_length end "Maksimal 20 karakter." Indonesian nouns do not change with the number, so
 * one wording fits all values. The texts address the user as Anda.
 */
export const id: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Batal',
  'component:confirm': 'Konfirmasi',
  'component:refresh': 'Muat Ulang',
  common_no_devices: 'Tidak ada perangkat',
  'common:selectAll': 'Pilih semua',
  'component:loading': 'memuat',
  'component:none': 'Tidak ada',
  'component:networkError': 'Kesalahan jaringan.',
  'component:network_error': 'Kesalahan jaringan. Silakan coba lagi nanti.',
  'common:saveSuccess': 'Berhasil disimpan.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Perangkat ini sudah ada di rumah yang Anda ikuti.',
  'component:message_personal_join_home_already_joined_toast': 'Anggota ini sudah ada di rumah Anda.',
  'share:userNotExist': 'Pengguna tidak ditemukan',

  // Names
  name_signs: 'Nama tidak boleh berisi tanda berikut: {{signs}}',
  name_letters: 'Nama boleh berisi huruf Latin, aksara Tionghoa, angka, spasi, dan {{signs}}',
  name_length: 'Nama ini terlalu panjang. Maksimal {{number}} karakter.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Perangkat ini sudah tidak ada di akun Anda.',

  // Units beside the numbers of a wheel
  'timing:hour': 'jam',
  'timing:minute': 'mnt',

  // Days, as a calendar heads its columns
  'common:sun': 'Min',
  'common:mon': 'Sen',
  'common:tue': 'Sel',
  'common:wed': 'Rab',
  'common:thu': 'Kam',
  'common:fri': 'Jum',
  'common:sat': 'Sab',

  // People, their accounts, and what they are invited to
  'share:phone': 'Nomor telepon',
  'share:email': 'Email',
  'share:wrongPhone': 'Masukkan nomor ponsel yang benar',
  'share:wrongEmail': 'Alamat email tidak valid',
  'share:region': 'Wilayah',
  'share:alreadyInvited': 'Undangan telah dikirim',
  'share:inviteFailed': 'Gagal mengundang',
  'share:accept': 'Terima',
  'share:accepted': 'Diterima',
  'share:expired': 'Undangan kedaluwarsa',
  'share:askToDisinvite': 'Anda yakin ingin membatalkan undangan Anda?',
  'share:disinvited': 'Undangan dibatalkan',
  'share:disinviteFailed': 'Gagal membatalkan undangan',
  'share:userGone': 'Pengguna ini tidak ada',
  'share:tooManyRequests': 'Terlalu banyak permintaan dikirim. Silakan coba lagi besok.',
  'share:sharedBy': 'Dibagikan oleh {{name}}',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const id: Translation<typeof en> = {
  tab_back_to_app: 'Kembali ke aplikasi',

  // Buttons beside a number
  number_less: 'Kurangi',
  number_more: 'Tambah',

  // Sending a page to people of the chat app
  share_to_friend: 'Teman chat',
  share_to_timeline: 'Linimasa chat',
  share_no_app: 'Aplikasi chat tidak terpasang.',

  // State of a device
  device_online: 'Online',
  device_on: 'NYALA',
  device_off: 'MATI',
  device_need_help: 'Saya butuh bantuan',
  device_event: 'Terjadi suatu peristiwa',
  device_turns_on: 'Menyala dalam {{hours}} jam {{minutes}} mnt {{seconds}} dtk',
  device_turns_off: 'Mati dalam {{hours}} jam {{minutes}} mnt {{seconds}} dtk',

  // A time of day at which something begins or ends
  period_from: 'Dari',
  period_to: 'Sampai',
};

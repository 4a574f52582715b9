import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  tab_back_to_app: 'Uygulamaya dön',

  // Buttons beside a number
  number_less: 'Azalt',
  number_more: 'Artır',

  // Sending a page to people of the chat app
  share_to_friend: 'Sohbet arkadaşı',
  share_to_timeline: 'Sohbet akışı',
  share_no_app: 'Sohbet uygulaması yüklü değil.',

  // State of a device
  device_online: 'Çevrimiçi',
  device_on: 'AÇIK',
  device_off: 'KAPALI',
  device_need_help: 'Yardıma ihtiyacım var',
  device_event: 'Bir olay meydana geldi',
  device_turns_on: '{{hours}} sa {{minutes}} dk {{seconds}} sn sonra açılacak',
  device_turns_off: '{{hours}} sa {{minutes}} dk {{seconds}} sn sonra kapanacak',

  // A time of day at which something begins or ends
  period_from: 'Başlangıç',
  period_to: 'Bitiş',
};

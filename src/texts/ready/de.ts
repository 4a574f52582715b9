import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  tab_back_to_app: 'Zurück zur App',

  // Buttons beside a number
  number_less: 'Weniger',
  number_more: 'Mehr',

  // Sending a page to people of the chat app
  share_to_friend: 'Freund im Chat',
  share_to_timeline: 'Chronik im Chat',
  share_no_app: 'Die Chat-App ist nicht installiert.',

  // State of a device
  device_online: 'Online',
  device_on: 'EIN',
  device_off: 'AUS',
  device_need_help: 'Ich brauche Hilfe',
  device_event: 'Es ist etwas passiert',
  device_turns_on: 'Schaltet sich in {{hours}} h {{minutes}} min {{seconds}} s ein',
  device_turns_off: 'Schaltet sich in {{hours}} h {{minutes}} min {{seconds}} s aus',

  // A time of day at which something begins or ends
  period_from: 'Von',
  period_to: 'Bis',
};

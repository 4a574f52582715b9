import type { Translation } from '../translation';
import type { en } from './en';

export const sk: Translation<typeof en> = {
  tab_back_to_app: 'Späť do aplikácie',

  // Buttons beside a number
  number_less: 'Menej',
  number_more: 'Viac',

  // Sending a page to people of the chat app
  share_to_friend: 'Priateľ v čete',
  share_to_timeline: 'Časová os četu',
  share_no_app: 'Aplikácia na čet nie je nainštalovaná.',

  // State of a device
  device_online: 'Online',
  device_on: 'ZAP.',
  device_off: 'VYP.',
  device_need_help: 'Potrebujem pomoc',
  device_event: 'Došlo k udalosti',
  device_turns_on: 'Zapne sa o {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Vypne sa o {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Od',
  period_to: 'Do',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const sr: Translation<typeof en> = {
  tab_back_to_app: 'Nazad u aplikaciju',

  // Buttons beside a number
  number_less: 'Manje',
  number_more: 'Više',

  // Sending a page to people of the chat app
  share_to_friend: 'Prijatelj iz četa',
  share_to_timeline: 'Vremenska linija četa',
  share_no_app: 'Aplikacija za čet nije instalirana.',

  // State of a device
  device_online: 'Na mreži',
  device_on: 'UKLJ.',
  device_off: 'ISKLJ.',
  device_need_help: 'Potrebna mi je pomoć',
  device_event: 'Desio se događaj',
  device_turns_on: 'Uključuje se za {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Isključuje se za {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Od',
  period_to: 'Do',
};

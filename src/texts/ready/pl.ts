import type { Translation } from '../translation';
import type { en } from './en';

export const pl: Translation<typeof en> = {
  tab_back_to_app: 'Wróć do aplikacji',

  // Buttons beside a number
  number_less: 'Mniej',
  number_more: 'Więcej',

  // Sending a page to people of the chat app
  share_to_friend: 'Znajomy z czatu',
  share_to_timeline: 'Oś czasu na czacie',
  share_no_app: 'Aplikacja czatu nie jest zainstalowana.',

  // State of a device
  device_online: 'Online',
  device_on: 'WŁ.',
  device_off: 'WYŁ.',
  device_need_help: 'Potrzebuję pomocy',
  device_event: 'Wystąpiło zdarzenie',
  device_turns_on: 'Włączy się za {{hours}} godz. {{minutes}} min {{seconds}} s',
  device_turns_off: 'Wyłączy się za {{hours}} godz. {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Od',
  period_to: 'Do',
};

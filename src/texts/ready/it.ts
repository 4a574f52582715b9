import type { Translation } from '../translation';
import type { en } from './en';

export const it: Translation<typeof en> = {
  tab_back_to_app: 'Torna all’app',

  // Buttons beside a number
  number_less: 'Meno',
  number_more: 'Più',

  // Sending a page to people of the chat app
  share_to_friend: 'Amico in chat',
  share_to_timeline: 'Diario della chat',
  share_no_app: 'L’app di chat non è installata.',

  // State of a device
  device_online: 'Online',
  device_on: 'ACCESO',
  device_off: 'SPENTO',
  device_need_help: 'Ho bisogno di aiuto',
  device_event: 'Si è verificato un evento',
  device_turns_on: 'Si accende tra {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Si spegne tra {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Dalle',
  period_to: 'Alle',
};

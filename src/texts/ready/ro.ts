import type { Translation } from '../translation';
import type { en } from './en';

export const ro: Translation<typeof en> = {
  tab_back_to_app: 'Înapoi la aplicație',

  // Buttons beside a number
  number_less: 'Mai puțin',
  number_more: 'Mai mult',

  // Sending a page to people of the chat app
  share_to_friend: 'Prieten din chat',
  share_to_timeline: 'Cronologia din chat',
  share_no_app: 'Aplicația de chat nu este instalată.',

  // State of a device
  device_online: 'Conectat',
  device_on: 'PORNIT',
  device_off: 'OPRIT',
  device_need_help: 'Am nevoie de ajutor',
  device_event: 'S-a produs un eveniment',
  device_turns_on: 'Pornește peste {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Se oprește peste {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'De la',
  period_to: 'Până la',
};

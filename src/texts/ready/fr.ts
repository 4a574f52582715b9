import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  tab_back_to_app: 'Retour à l’app',

  // Buttons beside a number
  number_less: 'Moins',
  number_more: 'Plus',

  // Sending a page to people of the chat app
  share_to_friend: 'Ami du chat',
  share_to_timeline: 'Fil du chat',
  share_no_app: 'L’app de chat n’est pas installée.',

  // State of a device
  device_online: 'En ligne',
  device_on: 'ALLUMÉ',
  device_off: 'ÉTEINT',
  device_need_help: 'J’ai besoin d’aide',
  device_event: 'Un événement s’est produit',
  device_turns_on: 'S’allume dans {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'S’éteint dans {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'De',
  period_to: 'À',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const pt: Translation<typeof en> = {
  tab_back_to_app: 'Voltar à app',

  // Buttons beside a number
  number_less: 'Menos',
  number_more: 'Mais',

  // Sending a page to people of the chat app
  share_to_friend: 'Amigo do chat',
  share_to_timeline: 'Mural do chat',
  share_no_app: 'A app de chat não está instalada.',

  // State of a device
  device_online: 'Online',
  device_on: 'LIGADO',
  device_off: 'DESLIGADO',
  device_need_help: 'Estou com dúvidas',
  device_event: 'Ocorreu um evento',
  device_turns_on: 'Liga em {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Desliga em {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'De',
  period_to: 'Até',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const es: Translation<typeof en> = {
  tab_back_to_app: 'Volver a la app',

  // Buttons beside a number
  number_less: 'Menos',
  number_more: 'Más',

  // Sending a page to people of the chat app
  share_to_friend: 'Amigo del chat',
  share_to_timeline: 'Muro del chat',
  share_no_app: 'La app de chat no está instalada.',

  // State of a device
  device_online: 'En línea',
  device_on: 'ENCENDIDO',
  device_off: 'APAGADO',
  device_need_help: 'Necesito ayuda',
  device_event: 'Se ha producido un evento',
  device_turns_on: 'Se enciende en {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Se apaga en {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Desde',
  period_to: 'Hasta',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const nl: Translation<typeof en> = {
  tab_back_to_app: 'Terug naar de app',

  // Buttons beside a number
  number_less: 'Minder',
  number_more: 'Meer',

  // Sending a page to people of the chat app
  share_to_friend: 'Vriend in de chat',
  share_to_timeline: 'Tijdlijn in de chat',
  share_no_app: 'De chat-app is niet geïnstalleerd.',

  // State of a device
  device_online: 'Online',
  device_on: 'AAN',
  device_off: 'UIT',
  device_need_help: 'Ik heb hulp nodig',
  device_event: 'Gebeurtenis opgetreden',
  device_turns_on: 'Gaat aan over {{hours}} u {{minutes}} min {{seconds}} s',
  device_turns_off: 'Gaat uit over {{hours}} u {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Van',
  period_to: 'Tot',
};

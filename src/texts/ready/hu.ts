import type { Translation } from '../translation';
import type { en } from './en';

export const hu: Translation<typeof en> = {
  tab_back_to_app: 'Vissza az alkalmazásba',

  // Buttons beside a number
  number_less: 'Kevesebb',
  number_more: 'Több',

  // Sending a page to people of the chat app
  share_to_friend: 'Ismerősnek a csevegőben',
  share_to_timeline: 'A csevegő idővonalára',
  share_no_app: 'A csevegőalkalmazás nincs telepítve.',

  // State of a device
  device_online: 'Online',
  device_on: 'BE',
  device_off: 'KI',
  device_need_help: 'Segítségre van szükségem',
  device_event: 'Esemény történt',
  device_turns_on: 'Bekapcsolásig: {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Kikapcsolásig: {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Kezdete',
  period_to: 'Vége',
};

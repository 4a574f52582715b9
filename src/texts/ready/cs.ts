import type { Translation } from '../translation';
import type { en } from './en';

export const cs: Translation<typeof en> = {
  tab_back_to_app: 'Zpět do aplikace',

  // Buttons beside a number
  number_less: 'Méně',
  number_more: 'Více',

  // Sending a page to people of the chat app
  share_to_friend: 'Přítel v chatu',
  share_to_timeline: 'Časová osa chatu',
  share_no_app: 'Aplikace pro chat není nainstalovaná.',

  // State of a device
  device_online: 'Online',
  device_on: 'ZAP',
  device_off: 'VYP',
  device_need_help: 'Potřebuji pomoc',
  device_event: 'Došlo k události',
  device_turns_on: 'Zapne se za {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Vypne se za {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Od',
  period_to: 'Do',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  tab_back_to_app: 'Tillbaka till appen',

  // Buttons beside a number
  number_less: 'Mindre',
  number_more: 'Mer',

  // Sending a page to people of the chat app
  share_to_friend: 'Vän i chatten',
  share_to_timeline: 'Tidslinje i chatten',
  share_no_app: 'Chattappen är inte installerad.',

  // State of a device
  device_online: 'Online',
  device_on: 'PÅ',
  device_off: 'AV',
  device_need_help: 'Jag behöver hjälp',
  device_event: 'En händelse har inträffat',
  device_turns_on: 'Slås på om {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Stängs av om {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Från',
  period_to: 'Till',
};

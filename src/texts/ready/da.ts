import type { Translation } from '../translation';
import type { en } from './en';

export const da: Translation<typeof en> = {
  tab_back_to_app: 'Tilbage til appen',

  // Buttons beside a number
  number_less: 'Mindre',
  number_more: 'Mere',

  // Sending a page to people of the chat app
  share_to_friend: 'Ven i chatten',
  share_to_timeline: 'Tidslinje i chatten',
  share_no_app: 'Chatappen er ikke installeret.',

  // State of a device
  device_online: 'Online',
  device_on: 'TIL',
  device_off: 'FRA',
  device_need_help: 'Jeg har brug for hjælp',
  device_event: 'Der er sket noget',
  device_turns_on: 'Tændes om {{hours}} t. {{minutes}} min. {{seconds}} s',
  device_turns_off: 'Slukkes om {{hours}} t. {{minutes}} min. {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Fra',
  period_to: 'Til',
};

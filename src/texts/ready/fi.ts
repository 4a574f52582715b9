import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  tab_back_to_app: 'Takaisin sovellukseen',

  // Buttons beside a number
  number_less: 'Vähemmän',
  number_more: 'Enemmän',

  // Sending a page to people of the chat app
  share_to_friend: 'Chat-ystävä',
  share_to_timeline: 'Chatin aikajana',
  share_no_app: 'Chat-sovellusta ei ole asennettu.',

  // State of a device
  device_online: 'Online',
  device_on: 'PÄÄLLÄ',
  device_off: 'POIS',
  device_need_help: 'Tarvitsen apua',
  device_event: 'Uusi tapahtuma',
  device_turns_on: 'Käynnistyy: {{hours}} t {{minutes}} min {{seconds}} s',
  device_turns_off: 'Sammuu: {{hours}} t {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'Alkaa',
  period_to: 'Päättyy',
};

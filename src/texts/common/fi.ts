/*
 * Finnish wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  common_back: 'Takaisin',
  common_close: 'Sulje',
  common_clear: 'Tyhjennä',
  common_search: 'Hae',
  common_try_again: 'Yritä uudelleen',
  common_please_wait: 'Odota hetki',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}}/{{count}}',
  common_show_password: 'Näytä salasana',
  common_hide_password: 'Piilota salasana',

  // Lists and pages without content
  common_loading_more: 'Ladataan…',
  common_no_more: 'Ei enempää',
  common_no_data: 'Ei tietoja',
  common_tap_to_retry: 'Yritä uudelleen napauttamalla',
  common_tap_to_reload: 'Lataa uudelleen napauttamalla',
  common_refused: 'Se ei onnistunut. Yritä uudelleen.',
  common_changed: 'Jokin muuttui sillä välin. Tarkista uudelleen.',

  // Pages that fail
  common_error_title: 'Jokin meni vikaan',
  common_error_content: 'Pahoittelut. Palaa takaisin ja yritä uudelleen.',
  common_start_failed: 'Sivua ei voitu avata.',

  // Buttons and titles of all screens
  common_next: 'Seuraava',
  common_complete: 'Valmis',
  'component:notice': 'Huomautus',
  'component:save': 'Tallenna',
  'component:delete': 'Poista',
  'common:exit': 'Poistu',
  'common:unsaved': 'Et ole tallentanut asetuksia. Haluatko varmasti poistua?',
};

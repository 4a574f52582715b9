import type { Translation } from '../translation';
import type { en } from './en';

export const nl: Translation<typeof en> = {
  common_back: 'Terug',
  common_close: 'Sluiten',
  common_clear: 'Wissen',
  common_search: 'Zoeken',
  common_try_again: 'Opnieuw',
  common_please_wait: 'Even geduld',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} van {{count}}',
  common_show_password: 'Wachtwoord tonen',
  common_hide_password: 'Wachtwoord verbergen',

  // Lists and pages without content
  common_loading_more: 'Laden…',
  common_no_more: 'Dit is alles',
  common_no_data: 'Geen gegevens',
  common_tap_to_retry: 'Tik om het opnieuw te proberen',
  common_tap_to_reload: 'Tik om opnieuw te laden',
  common_refused: 'Dat is niet gelukt. Probeer het opnieuw.',
  common_changed: 'Er is intussen iets veranderd. Controleer het opnieuw.',

  // Pages that fail
  common_error_title: 'Er is iets misgegaan',
  common_error_content: 'Onze excuses. Ga terug en probeer het opnieuw.',
  common_start_failed: 'De pagina kon niet worden geopend.',

  // Buttons and titles of all screens
  common_next: 'Volgende',
  common_complete: 'Klaar',
  'component:notice': 'Opmerking',
  'component:save': 'Opslaan',
  'component:delete': 'Verwijderen',
  'common:exit': 'Verlaten',
  'common:unsaved': 'U hebt uw instellingen niet opgeslagen. Weet u zeker dat u de pagina wilt verlaten?',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const sr: Translation<typeof en> = {
  common_back: 'Nazad',
  common_close: 'Zatvori',
  common_clear: 'Obriši',
  common_search: 'Traži',
  common_try_again: 'Ponovi',
  common_please_wait: 'Sačekajte',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} od {{count}}',
  common_show_password: 'Prikaži lozinku',
  common_hide_password: 'Sakrij lozinku',

  // Lists and pages without content
  common_loading_more: 'Učitava se…',
  common_no_more: 'To je sve',
  common_no_data: 'Nema podataka',
  common_tap_to_retry: 'Dodirnite da pokušate ponovo',
  common_tap_to_reload: 'Dodirnite da učitate ponovo',
  common_refused: 'Nije uspelo. Pokušajte ponovo.',
  common_changed: 'U međuvremenu se nešto promenilo. Proverite ponovo.',

  // Pages that fail
  common_error_title: 'Nešto nije u redu',
  common_error_content: 'Žao nam je. Vratite se i pokušajte ponovo.',
  common_start_failed: 'Stranica nije mogla da se otvori.',

  // Buttons and titles of all screens
  common_next: 'Dalje',
  common_complete: 'Gotovo',
  'component:notice': 'Obaveštenje',
  'component:save': 'Sačuvaj',
  'component:delete': 'Obriši',
  'common:exit': 'Izađi',
  'common:unsaved': 'Niste sačuvali podešavanja. Da li ste sigurni da želite da izađete?',
};

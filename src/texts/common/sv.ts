import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  common_back: 'Tillbaka',
  common_close: 'Stäng',
  common_clear: 'Rensa',
  common_search: 'Sök',
  common_try_again: 'Försök igen',
  common_please_wait: 'Ett ögonblick',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} av {{count}}',
  common_show_password: 'Visa lösenordet',
  common_hide_password: 'Dölj lösenordet',

  // Lists and pages without content
  common_loading_more: 'Läser in …',
  common_no_more: 'Det var allt',
  common_no_data: 'Inga uppgifter',
  common_tap_to_retry: 'Tryck för att försöka igen',
  common_tap_to_reload: 'Tryck för att läsa in igen',
  common_refused: 'Det gick inte. Försök igen.',
  common_changed: 'Något har ändrats under tiden. Kontrollera igen.',

  // Pages that fail
  common_error_title: 'Något gick fel',
  common_error_content: 'Vi ber om ursäkt. Gå tillbaka och försök igen.',
  common_start_failed: 'Sidan kunde inte öppnas.',

  // Buttons and titles of all screens
  common_next: 'Nästa',
  common_complete: 'Klar',
  'component:notice': 'Meddelande',
  'component:save': 'Spara',
  'component:delete': 'Radera',
  'common:exit': 'Lämna',
  'common:unsaved': 'Du har inte sparat dina inställningar. Vill du verkligen lämna sidan?',
};

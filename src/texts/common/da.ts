/*
 * Danish wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const da: Translation<typeof en> = {
  common_back: 'Tilbage',
  common_close: 'Luk',
  common_clear: 'Ryd',
  common_search: 'Søg',
  common_try_again: 'Prøv igen',
  common_please_wait: 'Vent venligst',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} af {{count}}',
  common_show_password: 'Vis adgangskoden',
  common_hide_password: 'Skjul adgangskoden',

  // Lists and pages without content
  common_loading_more: 'Indlæser …',
  common_no_more: 'Det var det hele',
  common_no_data: 'Ingen data',
  common_tap_to_retry: 'Tryk for at prøve igen',
  common_tap_to_reload: 'Tryk for at indlæse igen',
  common_refused: 'Det lykkedes ikke. Prøv igen.',
  common_changed: 'Noget er ændret i mellemtiden. Tjek det igen.',

  // Pages that fail
  common_error_title: 'Noget gik galt',
  common_error_content: 'Det beklager vi. Gå tilbage, og prøv igen.',
  common_start_failed: 'Siden kunne ikke åbnes.',

  // Buttons and titles of all screens
  common_next: 'Næste',
  common_complete: 'Færdig',
  'component:notice': 'Meddelelse',
  'component:save': 'Gem',
  'component:delete': 'Slet',
  'common:exit': 'Forlad',
  'common:unsaved': 'Du har ikke gemt dine indstillinger. Er du sikker på, at du vil forlade siden?',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const sk: Translation<typeof en> = {
  common_back: 'Späť',
  common_close: 'Zavrieť',
  common_clear: 'Vymazať',
  common_search: 'Hľadať',
  common_try_again: 'Skúsiť znova',
  common_please_wait: 'Chvíľku',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} z {{count}}',
  common_show_password: 'Zobraziť heslo',
  common_hide_password: 'Skryť heslo',

  // Lists and pages without content
  common_loading_more: 'Načítava sa…',
  common_no_more: 'To je všetko',
  common_no_data: 'Žiadne údaje',
  common_tap_to_retry: 'Ťuknutím to skúsite znova',
  common_tap_to_reload: 'Ťuknutím načítate znova',
  common_refused: 'Nepodarilo sa to. Skúste to znova.',
  common_changed: 'Medzitým sa niečo zmenilo. Skontrolujte to znova.',

  // Pages that fail
  common_error_title: 'Niečo sa pokazilo',
  common_error_content: 'Ospravedlňujeme sa. Vráťte sa a skúste to znova.',
  common_start_failed: 'Stránku sa nepodarilo otvoriť.',

  // Buttons and titles of all screens
  common_next: 'Ďalej',
  common_complete: 'Hotovo',
  'component:notice': 'Oznámenie',
  'component:save': 'Uložiť',
  'component:delete': 'Odstrániť',
  'common:exit': 'Odísť',
  'common:unsaved': 'Nastavenia ste neuložili. Naozaj chcete odísť?',
};

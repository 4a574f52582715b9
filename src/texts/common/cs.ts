/*
 * Czech wording shared by screens: buttons, search and password labels, empty or failed pages, and
 * small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const cs: Translation<typeof en> = {
  common_back: 'Zpět',
  common_close: 'Zavřít',
  common_clear: 'Vymazat',
  common_search: 'Hledat',
  common_try_again: 'Zkusit znovu',
  common_please_wait: 'Okamžik',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} z {{count}}',
  common_show_password: 'Zobrazit heslo',
  common_hide_password: 'Skrýt heslo',

  // Lists and pages without content
  common_loading_more: 'Načítání…',
  common_no_more: 'To je vše',
  common_no_data: 'Žádná data',
  common_tap_to_retry: 'Klepnutím to zkusíte znovu',
  common_tap_to_reload: 'Klepnutím načtete znovu',
  common_refused: 'To se nepodařilo. Zkuste to znovu.',
  common_changed: 'Mezitím se něco změnilo. Zkontrolujte to znovu.',

  // Pages that fail
  common_error_title: 'Něco se pokazilo',
  common_error_content: 'Omlouváme se. Vraťte se a zkuste to znovu.',
  common_start_failed: 'Stránku se nepodařilo otevřít.',

  // Buttons and titles of all screens
  common_next: 'Další',
  common_complete: 'Hotovo',
  'component:notice': 'Upozornění',
  'component:save': 'Uložit',
  'component:delete': 'Smazat',
  'common:exit': 'Odejít',
  'common:unsaved': 'Nastavení jste neuložili. Opravdu chcete odejít?',
};

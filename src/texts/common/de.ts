/*
 * German wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  common_back: 'Zurück',
  common_close: 'Schließen',
  common_clear: 'Leeren',
  common_search: 'Suchen',
  common_try_again: 'Noch einmal',
  common_please_wait: 'Bitte warten',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} von {{count}}',
  common_show_password: 'Passwort anzeigen',
  common_hide_password: 'Passwort verbergen',

  // Lists and pages without content
  common_loading_more: 'Wird geladen …',
  common_no_more: 'Das ist alles',
  common_no_data: 'Keine Daten',
  common_tap_to_retry: 'Tippen, um es noch einmal zu versuchen',
  common_tap_to_reload: 'Tippen, um neu zu laden',
  common_refused: 'Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.',
  common_changed: 'Inzwischen hat sich etwas geändert. Bitte prüfen Sie es noch einmal.',

  // Pages that fail
  common_error_title: 'Da ist etwas schiefgegangen',
  common_error_content: 'Das tut uns leid. Bitte gehen Sie zurück und versuchen Sie es noch einmal.',
  common_start_failed: 'Die Seite konnte nicht geöffnet werden.',

  // Buttons and titles of all screens
  common_next: 'Weiter',
  common_complete: 'Fertig',
  'component:notice': 'Hinweis',
  'component:save': 'Speichern',
  'component:delete': 'Löschen',
  'common:exit': 'Verlassen',
  'common:unsaved':
    'Sie haben Ihre Einstellungen nicht gespeichert. Möchten Sie die Seite wirklich verlassen?',
};

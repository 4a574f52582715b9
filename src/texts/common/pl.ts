import type { Translation } from '../translation';
import type { en } from './en';

export const pl: Translation<typeof en> = {
  common_back: 'Wstecz',
  common_close: 'Zamknij',
  common_clear: 'Wyczyść',
  common_search: 'Szukaj',
  common_try_again: 'Ponów',
  common_please_wait: 'Chwileczkę',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} z {{count}}',
  common_show_password: 'Pokaż hasło',
  common_hide_password: 'Ukryj hasło',

  // Lists and pages without content
  common_loading_more: 'Wczytywanie…',
  common_no_more: 'To już wszystko',
  common_no_data: 'Brak danych',
  common_tap_to_retry: 'Dotknij, aby spróbować ponownie',
  common_tap_to_reload: 'Dotknij, aby wczytać ponownie',
  common_refused: 'Nie udało się. Spróbuj ponownie.',
  common_changed: 'W międzyczasie coś się zmieniło. Sprawdź ponownie.',

  // Pages that fail
  common_error_title: 'Coś poszło nie tak',
  common_error_content: 'Przepraszamy. Wróć i spróbuj ponownie.',
  common_start_failed: 'Nie udało się otworzyć strony.',

  // Buttons and titles of all screens
  common_next: 'Dalej',
  common_complete: 'Gotowe',
  'component:notice': 'Uwaga',
  'component:save': 'Zapisz',
  'component:delete': 'Usuń',
  'common:exit': 'Wyjdź',
  'common:unsaved': 'Nie zapisano ustawień. Czy na pewno chcesz wyjść?',
};

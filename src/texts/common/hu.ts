/*
 * Hungarian wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * common_clear and component:delete share the word "Törlés" but remain separate keys, since other
 * languages tell them apart. A slash in common_place spares the numbers a suffix: place 3 and
 * count 10 give "3/10". The percent sign follows its number without a space, so 50 gives "50%".
 */
export const hu: Translation<typeof en> = {
  common_back: 'Vissza',
  common_close: 'Bezárás',
  common_clear: 'Törlés',
  common_search: 'Keresés',
  common_try_again: 'Újra',
  common_please_wait: 'Kis türelmet',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}}/{{count}}',
  common_show_password: 'Jelszó megjelenítése',
  common_hide_password: 'Jelszó elrejtése',

  // Lists and pages without content
  common_loading_more: 'Betöltés…',
  common_no_more: 'Nincs több',
  common_no_data: 'Nincs adat',
  common_tap_to_retry: 'Koppintson az ismétléshez',
  common_tap_to_reload: 'Koppintson az újratöltéshez',
  common_refused: 'Nem sikerült. Próbálja meg újra.',
  common_changed: 'Közben valami megváltozott. Ellenőrizze újra.',

  // Pages that fail
  common_error_title: 'Valami hiba történt',
  common_error_content: 'Elnézést kérünk. Lépjen vissza, és próbálja meg újra.',
  common_start_failed: 'Az oldalt nem sikerült megnyitni.',

  // Buttons and titles of all screens
  common_next: 'Tovább',
  common_complete: 'Kész',
  'component:notice': 'Figyelem',
  'component:save': 'Mentés',
  'component:delete': 'Törlés',
  'common:exit': 'Kilépés',
  'common:unsaved': 'A beállítások nincsenek mentve. Kilép?',
};

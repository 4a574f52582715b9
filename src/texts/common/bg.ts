/*
 * Bulgarian wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const bg: Translation<typeof en> = {
  common_back: 'Назад',
  common_close: 'Затваряне',
  common_clear: 'Изчистване',
  common_search: 'Търсене',
  common_try_again: 'Нов опит',
  common_please_wait: 'Изчакайте',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} от {{count}}',
  common_show_password: 'Показване на паролата',
  common_hide_password: 'Скриване на паролата',

  // Lists and pages without content
  common_loading_more: 'Зареждане…',
  common_no_more: 'Това е всичко',
  common_no_data: 'Няма данни',
  common_tap_to_retry: 'Докоснете за нов опит',
  common_tap_to_reload: 'Докоснете, за да заредите отново',
  common_refused: 'Не се получи. Опитайте отново.',
  common_changed: 'Междувременно нещо се промени. Проверете отново.',

  // Pages that fail
  common_error_title: 'Нещо се обърка',
  common_error_content: 'Съжаляваме. Върнете се назад и опитайте отново.',
  common_start_failed: 'Страницата не можа да се отвори.',

  // Buttons and titles of all screens
  common_next: 'Напред',
  common_complete: 'Готово',
  'component:notice': 'Внимание',
  'component:save': 'Запазване',
  'component:delete': 'Изтриване',
  'common:exit': 'Изход',
  'common:unsaved': 'Настройките не са запазени. Искате ли да излезете?',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  common_back: 'Назад',
  common_close: 'Закрити',
  common_clear: 'Очистити',
  common_search: 'Пошук',
  common_try_again: 'Повторити',
  common_please_wait: 'Зачекайте',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} з {{count}}',
  common_show_password: 'Показати пароль',
  common_hide_password: 'Приховати пароль',

  // Lists and pages without content
  common_loading_more: 'Завантаження…',
  common_no_more: 'Це все',
  common_no_data: 'Немає даних',
  common_tap_to_retry: 'Торкніться, щоб повторити',
  common_tap_to_reload: 'Торкніться, щоб завантажити знову',
  common_refused: 'Не вдалося. Спробуйте ще раз.',
  common_changed: 'Тим часом щось змінилося. Перевірте ще раз.',

  // Pages that fail
  common_error_title: 'Щось пішло не так',
  common_error_content: 'Перепрошуємо. Поверніться назад і спробуйте ще раз.',
  common_start_failed: 'Не вдалося відкрити сторінку.',

  // Buttons and titles of all screens
  common_next: 'Далі',
  common_complete: 'Готово',
  'component:notice': 'Увага',
  'component:save': 'Зберегти',
  'component:delete': 'Видалити',
  'common:exit': 'Вийти',
  'common:unsaved': 'Налаштування не збережено. Вийти?',
};

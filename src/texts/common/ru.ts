import type { Translation } from '../translation';
import type { en } from './en';

export const ru: Translation<typeof en> = {
  common_back: 'Назад',
  common_close: 'Закрыть',
  common_clear: 'Очистить',
  common_search: 'Поиск',
  common_try_again: 'Повторить',
  common_please_wait: 'Подождите',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} из {{count}}',
  common_show_password: 'Показать пароль',
  common_hide_password: 'Скрыть пароль',

  // Lists and pages without content
  common_loading_more: 'Загрузка…',
  common_no_more: 'Это всё',
  common_no_data: 'Нет данных',
  common_tap_to_retry: 'Нажмите, чтобы повторить',
  common_tap_to_reload: 'Нажмите, чтобы загрузить снова',
  common_refused: 'Не получилось. Попробуйте еще раз.',
  common_changed: 'За это время что-то изменилось. Проверьте еще раз.',

  // Pages that fail
  common_error_title: 'Что-то пошло не так',
  common_error_content: 'Приносим извинения. Вернитесь назад и попробуйте еще раз.',
  common_start_failed: 'Не удалось открыть страницу.',

  // Buttons and titles of all screens
  common_next: 'Далее',
  common_complete: 'Готово',
  'component:notice': 'Внимание',
  'component:save': 'Сохранить',
  'component:delete': 'Удалить',
  'common:exit': 'Выйти',
  'common:unsaved': 'Настройки не сохранены. Выйти?',
};

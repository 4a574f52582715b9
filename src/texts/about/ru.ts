/*
 * Russian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} follows its verb or noun undeclined, so one form of the name fits all three entries that
 * use it; actions are infinitives such as "Оценить".
 */
export const ru: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Обновить',
  'about:aboutListStr1': 'Оценить {{app}}',
  'about:aboutListStr2': 'Что нового',
  'about:aboutListStr3': 'Предложить улучшение',
  'about:aboutListStr4': 'Лицензии открытого ПО',
  'about:aboutListStr5': 'Регистрационное соглашение {{app}}',
  'about:aboutListStr6': 'Политика конфиденциальности {{app}}',
  'about:aboutListStr7': '© Quvo. Все права защищены.',
  'about:aboutListStr9': 'Версия: {{version}}',
  'about:aboutListStr10': 'У вас уже последняя версия.',
  'about:aboutListStr11': 'Обновление приложения',
};

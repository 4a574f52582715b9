/*
 * Holds the Bulgarian wording of the about texts, under the same keys as English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Names in double braces are filled in with values, so they stay in Latin letters while the words
 * around them are translated.
 */
export const bg: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Актуализиране',
  'about:aboutListStr1': 'Оценете {{app}}',
  'about:aboutListStr2': 'Какво ново',
  'about:aboutListStr3': 'Дайте предложение',
  'about:aboutListStr4': 'Лицензи за отворен код',
  'about:aboutListStr5': 'Споразумение за регистрация в {{app}}',
  'about:aboutListStr6': 'Политика за поверителност на {{app}}',
  'about:aboutListStr7': '© Quvo. Всички права запазени.',
  'about:aboutListStr9': 'Версия: {{version}}',
  'about:aboutListStr10': 'Вече имате най-новата версия.',
  'about:aboutListStr11': 'Актуализация на приложението',
};

/*
 * Ukrainian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} follows its verb or noun undeclined, so the same form of the name fits the rating entry
 * and both legal titles.
 */
export const uk: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Оновити',
  'about:aboutListStr1': 'Оцінити {{app}}',
  'about:aboutListStr2': 'Що нового',
  'about:aboutListStr3': 'Запропонувати покращення',
  'about:aboutListStr4': 'Ліцензії відкритого ПЗ',
  'about:aboutListStr5': 'Реєстраційна угода {{app}}',
  'about:aboutListStr6': 'Політика приватності {{app}}',
  'about:aboutListStr7': '© Quvo. Усі права захищено.',
  'about:aboutListStr9': 'Версія: {{version}}',
  'about:aboutListStr10': 'У вас уже остання версія.',
  'about:aboutListStr11': 'Оновлення застосунку',
};

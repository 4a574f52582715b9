import type { Translation } from '../translation';
import type { en } from './en';

export const uk: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Оновити',
  'about:aboutListStr1': 'Оцінити Quvo Life',
  'about:aboutListStr2': 'Що нового',
  'about:aboutListStr3': 'Запропонувати покращення',
  'about:aboutListStr4': 'Ліцензії відкритого ПЗ',
  'about:aboutListStr5': 'Реєстраційна угода Quvo Life',
  'about:aboutListStr6': 'Політика приватності Quvo Life',
  'about:aboutListStr7': '© Quvo. Усі права захищено.',
  'about:aboutListStr9': 'Версія: {{version}}',
  'about:aboutListStr10': 'У вас уже остання версія.',
  'about:aboutListStr11': 'Оновлення застосунку',
};

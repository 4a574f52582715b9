import type { Translation } from '../translation';
import type { en } from './en';

export const pl: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aktualizuj',
  'about:aboutListStr1': 'Oceń Quvo Life',
  'about:aboutListStr2': 'Co nowego',
  'about:aboutListStr3': 'Podziel się sugestią',
  'about:aboutListStr4': 'Licencje open source',
  'about:aboutListStr5': 'Umowa rejestracyjna Quvo Life',
  'about:aboutListStr6': 'Polityka prywatności Quvo Life',
  'about:aboutListStr7': '© Quvo. Wszelkie prawa zastrzeżone.',
  'about:aboutListStr9': 'Wersja: {{version}}',
  'about:aboutListStr10': 'Masz już najnowszą wersję.',
  'about:aboutListStr11': 'Aktualizacja aplikacji',
};

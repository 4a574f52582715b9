/*
 * Polish wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} is inserted as it is, without a case ending, after "Oceń" and after the nouns of the two
 * legal titles; readers are addressed informally ("Masz").
 */
export const pl: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Aktualizuj',
  'about:aboutListStr1': 'Oceń {{app}}',
  'about:aboutListStr2': 'Co nowego',
  'about:aboutListStr3': 'Podziel się sugestią',
  'about:aboutListStr4': 'Licencje open source',
  'about:aboutListStr5': 'Umowa rejestracyjna {{app}}',
  'about:aboutListStr6': 'Polityka prywatności {{app}}',
  'about:aboutListStr7': '© Quvo. Wszelkie prawa zastrzeżone.',
  'about:aboutListStr9': 'Wersja: {{version}}',
  'about:aboutListStr10': 'Masz już najnowszą wersję.',
  'about:aboutListStr11': 'Aktualizacja aplikacji',
};

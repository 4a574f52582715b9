/*
 * Hungarian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} comes first and the noun after it takes the possessive ending, as in "{{app}}
 * értékelése", so the inserted name stays without a suffix.
 */
export const hu: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Frissítés',
  'about:aboutListStr1': '{{app}} értékelése',
  'about:aboutListStr2': 'Újdonságok',
  'about:aboutListStr3': 'Javaslat küldése',
  'about:aboutListStr4': 'Nyílt forráskódú licencek',
  'about:aboutListStr5': '{{app}} regisztrációs szerződése',
  'about:aboutListStr6': '{{app}} adatvédelmi szabályzata',
  'about:aboutListStr7': '© Quvo. Minden jog fenntartva.',
  'about:aboutListStr9': 'Verzió: {{version}}',
  'about:aboutListStr10': 'Már a legújabb verziót használja.',
  'about:aboutListStr11': 'Alkalmazásfrissítés',
};

/*
 * Romanian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Requests use the polite plural ("Evaluați", "Trimiteți-ne"), and {{app}} stands right after its
 * noun or verb, so the inserted name takes no ending.
 */
export const ro: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Actualizați',
  'about:aboutListStr1': 'Evaluați {{app}}',
  'about:aboutListStr2': 'Noutăți',
  'about:aboutListStr3': 'Trimiteți-ne sugestii',
  'about:aboutListStr4': 'Licențe open source',
  'about:aboutListStr5': 'Acordul de înregistrare {{app}}',
  'about:aboutListStr6': 'Politica de confidențialitate {{app}}',
  'about:aboutListStr7': '© Quvo. Toate drepturile rezervate.',
  'about:aboutListStr9': 'Versiune: {{version}}',
  'about:aboutListStr10': 'Aveți deja cea mai recentă versiune.',
  'about:aboutListStr11': 'Actualizarea aplicației',
};

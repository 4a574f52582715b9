/*
 * Indonesian wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * {{app}} and {{version}} are placeholders, not words to translate; the app name follows its noun
 * or verb directly, with no linking word to adapt.
 */
export const id: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Perbarui',
  'about:aboutListStr1': 'Beri Nilai {{app}}',
  'about:aboutListStr2': 'Yang Baru',
  'about:aboutListStr3': 'Beri Kami Saran',
  'about:aboutListStr4': 'Lisensi Sumber Terbuka',
  'about:aboutListStr5': 'Perjanjian Pendaftaran {{app}}',
  'about:aboutListStr6': 'Kebijakan Privasi {{app}}',
  'about:aboutListStr7': '© Quvo. Hak cipta dilindungi.',
  'about:aboutListStr9': 'Versi: {{version}}',
  'about:aboutListStr10': 'Anda sudah memiliki versi terbaru.',
  'about:aboutListStr11': 'Pembaruan Aplikasi',
};

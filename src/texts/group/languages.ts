/*
 * Maps a language code to a function that returns its texts.
 */
import type { Catalogue } from '../translation';
import { en } from './en';

export const groupTexts: Catalogue<typeof en> = {
  en: () => en,
};

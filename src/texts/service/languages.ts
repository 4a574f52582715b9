/*
 * Maps en and ru to functions that return their text tables, both of which are loaded with this
 * module.
 */
import type { Catalogue } from '../translation';
import { en } from './en';
import { ru } from './ru';

export const serviceTexts: Catalogue<typeof en> = {
  en: () => en,
  ru: () => ru,
};

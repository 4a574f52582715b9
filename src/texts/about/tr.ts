/*
 * Turkish wording for the about list, covering updates, rating, suggestions, licences and legal
 * titles.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * "{{app}} için" avoids a case suffix on the inserted name, whose vowels would depend on the name
 * itself; the legal titles put the ending on the noun.
 */
export const tr: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Güncelle',
  'about:aboutListStr1': '{{app}} için puan verin',
  'about:aboutListStr2': 'Yenilikler',
  'about:aboutListStr3': 'Öneride Bulunun',
  'about:aboutListStr4': 'Açık kaynak lisansları',
  'about:aboutListStr5': '{{app}} Kayıt Sözleşmesi',
  'about:aboutListStr6': '{{app}} Gizlilik Politikası',
  'about:aboutListStr7': '© Quvo. Tüm hakları saklıdır.',
  'about:aboutListStr9': 'Sürüm: {{version}}',
  'about:aboutListStr10': 'Zaten en son sürümü kullanıyorsunuz.',
  'about:aboutListStr11': 'Uygulama Güncellemesi',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Güncelle',
  'about:aboutListStr1': 'Quvo Life’ı değerlendirin',
  'about:aboutListStr2': 'Yenilikler',
  'about:aboutListStr3': 'Öneride Bulunun',
  'about:aboutListStr4': 'Açık kaynak lisansları',
  'about:aboutListStr5': 'Quvo Life Kayıt Sözleşmesi',
  'about:aboutListStr6': 'Quvo Life Gizlilik Politikası',
  'about:aboutListStr7': '© Quvo. Tüm hakları saklıdır.',
  'about:aboutListStr9': 'Sürüm: {{version}}',
  'about:aboutListStr10': 'Zaten en son sürümü kullanıyorsunuz.',
  'about:aboutListStr11': 'Uygulama Güncellemesi',
};

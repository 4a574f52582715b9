import { tr as common } from '../common/tr';
import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Uyarı',
  'component:cancel': 'Vazgeç',
  'component:confirm': 'Onayla',
  'component:save': 'Kaydet',
  'component:delete': 'Sil',
  'component:refresh': 'Yenile',
  'component:loading': 'Yükleniyor',
  'component:none': 'Yok',
  'component:networkError': 'Ağ hatası.',
  'component:network_error': 'Ağ hatası. Lütfen daha sonra tekrar deneyin.',
  'common:saveSuccess': 'Başarıyla kaydedildi.',
  'common:exit': 'Çıkış',
  'common:unsaved': 'Ayarlarınızı kaydetmediniz. Çıkmak istediğinizden emin misiniz?',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Bu cihaz zaten katıldığınız evde.',
  'component:message_personal_join_home_already_joined_toast': 'Bu üye zaten evinizde.',
  'share:userNotExist': 'Kullanıcı bulunamadı',

  // Names
  name_signs: 'Adda şu işaretler bulunamaz: {{signs}}',
  name_letters: 'Adda Latin harfleri, Çince karakterler, rakamlar, boşluklar ve {{signs}} bulunabilir',
  name_length: 'Bu ad çok uzun. En fazla {{number}} karakter olabilir.',

  // State of a device
  'help:offlineTip': 'Çevrimdışı',

  // Units beside the numbers of a wheel
  'timing:hour': 'sa',
  'timing:minute': 'dk',

  // Days, as a calendar heads its columns
  'common:sun': 'Paz',
  'common:mon': 'Pts',
  'common:tue': 'Sal',
  'common:wed': 'Çar',
  'common:thu': 'Per',
  'common:fri': 'Cum',
  'common:sat': 'Cts',
};

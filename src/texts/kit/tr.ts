import { tr as common } from '../common/tr';
import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Vazgeç',
  'component:confirm': 'Onayla',
  'component:refresh': 'Yenile',
  common_no_devices: 'Cihaz yok',
  'common:selectAll': 'Tümünü seç',
  'component:loading': 'Yükleniyor',
  'component:none': 'Yok',
  'component:networkError': 'Ağ hatası.',
  'component:network_error': 'Ağ hatası. Lütfen daha sonra tekrar deneyin.',
  'common:saveSuccess': 'Başarıyla kaydedildi.',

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
  device_gone: 'Bu cihaz artık hesabınızda değil.',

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

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefon numarası',
  'share:email': 'E-posta',
  'share:wrongPhone': 'Lütfen doğru bir cep telefonu numarası girin',
  'share:wrongEmail': 'Geçersiz e-posta adresi',
  'share:region': 'Bölge',
  'share:alreadyInvited': 'Davetiye gönderildi',
  'share:inviteFailed': 'Davet edilemedi',
  'share:accept': 'Kabul Et',
  'share:accepted': 'Kabul edildi',
  'share:expired': 'Davetiyenin süresi doldu',
  'share:askToDisinvite': 'Davetinizi iptal etmek istediğinizden emin misiniz?',
  'share:disinvited': 'Davet iptal edildi',
  'share:disinviteFailed': 'Davet iptal edilemedi',
  'share:userGone': 'Bu kullanıcı mevcut değil',
  'share:tooManyRequests': 'Çok fazla istek gönderildi. Lütfen yarın tekrar deneyin.',
  'share:sharedBy': 'Paylaşan: {{name}}',
};

/*
 * Turkish wording for the device group panel, stored as fixed strings under the same keys as the
 * English object.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The offline answer is one sentence that begins with "yes", so it has to be changed together with
 * the question above it. The last label means "more vivid", which makes it a matter of colour and
 * not of brightness.
 */
export const tr: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Gruptaki cihazların hepsi tepki vermiyor.',
  'groupControl:noActionTipDescription':
    'Gruptaki cihazların yetenekleri farklı olabilir. Komutlarınıza yalnızca bunları destekleyen cihazlar yanıt verir. Nasıl çalıştıklarını görmek için cihazları kontrol edin.',
  'groupControl:offlineTipTitle': 'Çevrimdışı cihazlar varsa diğerlerini kontrol edebilir miyim?',
  'groupControl:offlineTipDescription': 'Evet, çevrimiçi cihazlar etkilenmez ve kontrol edilebilir.',
  'groupControl:ok': 'Anladım',
  'groupControl:help': 'Grup nasıl çalışır',

  // Controls
  'groupControl:brightness': 'Parlaklık',
  'groupControl:warmth': 'Renk sıcaklığı',
  'groupControl:power': 'Güç',
  'groupControl:color': 'Renk',
  'groupControl:paler': 'Daha soluk',
  'groupControl:stronger': 'Daha canlı',
};

/*
 * Defines what the panel says in Turkish about a device: connection, power, durations, date
 * format, vacuum steering, voice language and part wear. Each key maps to a single string, and
 * word order may differ from other languages because slots are found by name, not by position. The
 * imports exist for the compiler and are erased from the output.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Ayarlar',
  'panel:offline': 'ÇEVRİMDIŞI',
  'panel:offlineSince': '{{time}} itibarıyla çevrimdışı',
  'panel:newVersion': 'YENİ',
  'panel:copy': 'Kopyala',
  'panel:updateFailedTip': 'Cihazın açık ve Wi-Fi ağınıza yakın olduğundan emin olun.',
  'panel:resetBegun': 'Cihaz sıfırlanıyor. Birkaç dakika çevrimdışı olacak.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Pil',
  'panel:charging': 'Şarj oluyor',
  'panel:hasPassword': 'Parolalı',
  'panel:wifiName': 'Ağ adı',
  'panel:passwordNotKept': 'Cihaz ağ bilgilerini aldı. Parola bu telefonda saklanamadı.',
  'panel:noRights': 'İzin yok',
  'panel:seconds': '{{seconds}} sn',
  'panel:minutes': '{{minutes}} dk',
  'panel:hours': '{{hours}} sa',
  'panel:hoursAndMinutes': '{{hours}} sa {{minutes}} dk',
  'panel:memoryCard': 'SD Kart',
  'panel:unread': 'Okunmadı',
  'panel:waiting': 'Bekleniyor',
  'component:brightness': 'Ses seviyesi',

  // Time zone and date format
  'time:more': 'Daha Fazla',
  'time:timeZone': 'Saat Dilimi',
  'time:dateFormat': 'Tarih Biçimi',
  'time:dateFormatTip': 'Tarih biçimi yalnızca canlı görüntüdeki ve kayıtlardaki saatleri değiştirir.',

  // Robot vacuums
  'robot:forward': 'İleri',
  'robot:left': 'Sola dön',
  'robot:right': 'Sağa dön',

  // The voice of a device
  'voice:language': 'Dil',
  'voice:late': 'Cihaz bu dili henüz yüklemedi. Daha sonra tekrar deneyin.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Aşınan Parçalar',
  'consumables:edgeBrush': 'Kenar Fırçası',
  'consumables:rollerBrush': 'Silindir Fırça',
  'consumables:filterElement': 'Filtre',
  'consumables:edgeBrushTip':
    'Kenar fırçası köşelerdeki kiri silindir fırçaya süpürür. Kullandıkça aşınır ve temizliği zayıflar. 180 çalışma saatinden sonra veya daha erken değiştirin.',
  'consumables:rollerBrushTip':
    'Silindir fırça yerdeki kiri toplar. Kullandıkça aşınır ve temizliği zayıflar. 300 çalışma saatinden sonra veya daha erken değiştirin.',
  'consumables:filterElementTip':
    'Filtre tozu tutar. Kullandıkça tıkanır ve robotun temizliği zayıflar. 180 çalışma saatinden sonra veya daha erken değiştirin.',
  'consumables:remaining': '%{{percent}} kaldı',
  'consumables:hoursLeft': 'Yaklaşık {{hours}} saat kaldı',
  'consumables:replaced': 'Değiştirdim',
  'consumables:resetTip': 'Bu parça için sayım baştan başlasın mı?',
  'consumables:reset': 'Sıfırla',
};

import type { Translation } from '../translation';
import type { en } from './en';

export const tr: Translation<typeof en> = {
  common_back: 'Geri',
  common_close: 'Kapat',
  common_clear: 'Temizle',
  common_search: 'Ara',
  common_try_again: 'Tekrar Dene',
  common_please_wait: 'Lütfen bekleyin',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '%{{number}}',
  common_place: '{{place}}/{{count}}',
  common_show_password: 'Parolayı göster',
  common_hide_password: 'Parolayı gizle',

  // Lists and pages without content
  common_loading_more: 'Yükleniyor…',
  common_no_more: 'Hepsi bu kadar',
  common_no_data: 'Veri yok',
  common_tap_to_retry: 'Tekrar denemek için dokunun',
  common_tap_to_reload: 'Yeniden yüklemek için dokunun',
  common_refused: 'İşlem tamamlanamadı. Lütfen tekrar deneyin.',
  common_changed: 'Bu arada bir şey değişti. Lütfen tekrar kontrol edin.',

  // Pages that fail
  common_error_title: 'Bir sorun oluştu',
  common_error_content: 'Bunun için üzgünüz. Lütfen geri dönüp tekrar deneyin.',
  common_start_failed: 'Sayfa açılamadı.',

  // Buttons and titles of all screens
  common_next: 'İleri',
  common_complete: 'Bitti',
  'component:notice': 'Uyarı',
  'component:save': 'Kaydet',
  'component:delete': 'Sil',
  'common:exit': 'Çıkış',
  'common:unsaved': 'Ayarlarınızı kaydetmediniz. Çıkmak istediğinizden emin misiniz?',
};

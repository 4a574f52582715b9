import type { Translation } from '../translation';
import type { en } from './en';

export const it: Translation<typeof en> = {
  common_back: 'Indietro',
  common_close: 'Chiudi',
  common_clear: 'Cancella',
  common_search: 'Cerca',
  common_try_again: 'Riprova',
  common_please_wait: 'Attendi un momento',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} di {{count}}',
  common_show_password: 'Mostra la password',
  common_hide_password: 'Nascondi la password',

  // Lists and pages without content
  common_loading_more: 'Caricamento…',
  common_no_more: 'Non c’è altro',
  common_no_data: 'Nessun dato',
  common_tap_to_retry: 'Tocca per riprovare',
  common_tap_to_reload: 'Tocca per ricaricare',
  common_refused: 'Non ha funzionato. Riprova.',
  common_changed: 'Nel frattempo qualcosa è cambiato. Controlla di nuovo.',

  // Pages that fail
  common_error_title: 'Qualcosa è andato storto',
  common_error_content: 'Ci dispiace. Torna indietro e riprova.',
  common_start_failed: 'Non è stato possibile aprire la pagina.',

  // Buttons and titles of all screens
  common_next: 'Avanti',
  common_complete: 'Fatto',
  'component:notice': 'Avviso',
  'component:save': 'Salva',
  'component:delete': 'Elimina',
  'common:exit': 'Esci',
  'common:unsaved': 'Non hai salvato le impostazioni. Vuoi davvero uscire?',
};

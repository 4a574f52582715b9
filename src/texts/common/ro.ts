import type { Translation } from '../translation';
import type { en } from './en';

export const ro: Translation<typeof en> = {
  common_back: 'Înapoi',
  common_close: 'Închideți',
  common_clear: 'Goliți',
  common_search: 'Căutați',
  common_try_again: 'Reîncercați',
  common_please_wait: 'Vă rugăm să așteptați',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} din {{count}}',
  common_show_password: 'Afișați parola',
  common_hide_password: 'Ascundeți parola',

  // Lists and pages without content
  common_loading_more: 'Se încarcă…',
  common_no_more: 'Nu mai sunt altele',
  common_no_data: 'Nu există date',
  common_tap_to_retry: 'Atingeți pentru a reîncerca',
  common_tap_to_reload: 'Atingeți pentru a reîncărca',
  common_refused: 'Nu a funcționat. Vă rugăm să încercați din nou.',
  common_changed: 'Între timp s-a schimbat ceva. Vă rugăm să verificați din nou.',

  // Pages that fail
  common_error_title: 'A apărut o problemă',
  common_error_content: 'Ne pare rău. Vă rugăm să reveniți și să încercați din nou.',
  common_start_failed: 'Pagina nu a putut fi deschisă.',

  // Buttons and titles of all screens
  common_next: 'Înainte',
  common_complete: 'Gata',
  'component:notice': 'Notificare',
  'component:save': 'Salvați',
  'component:delete': 'Ștergeți',
  'common:exit': 'Ieșire',
  'common:unsaved': 'Nu ați salvat setările. Sigur doriți să ieșiți?',
};

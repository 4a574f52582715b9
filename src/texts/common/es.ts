/*
 * Spanish wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const es: Translation<typeof en> = {
  common_back: 'Atrás',
  common_close: 'Cerrar',
  common_clear: 'Borrar',
  common_search: 'Buscar',
  common_try_again: 'Reintentar',
  common_please_wait: 'Espera un momento',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} de {{count}}',
  common_show_password: 'Mostrar la contraseña',
  common_hide_password: 'Ocultar la contraseña',

  // Lists and pages without content
  common_loading_more: 'Cargando…',
  common_no_more: 'No hay más',
  common_no_data: 'Sin datos',
  common_tap_to_retry: 'Toca para reintentar',
  common_tap_to_reload: 'Toca para volver a cargar',
  common_refused: 'No ha funcionado. Inténtalo de nuevo.',
  common_changed: 'Algo ha cambiado mientras tanto. Compruébalo de nuevo.',

  // Pages that fail
  common_error_title: 'Algo ha salido mal',
  common_error_content: 'Lo sentimos. Vuelve atrás e inténtalo de nuevo.',
  common_start_failed: 'No se ha podido abrir la página.',

  // Buttons and titles of all screens
  common_next: 'Siguiente',
  common_complete: 'Listo',
  'component:notice': 'Aviso',
  'component:save': 'Guardar',
  'component:delete': 'Eliminar',
  'common:exit': 'Salir',
  'common:unsaved': 'No has guardado la configuración. ¿Seguro que quieres salir?',
};

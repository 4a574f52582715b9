/*
 * Holds the Spanish wording of the about texts, under the same keys as English.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keys are matched by name, not by place, so their numbers must not be closed up where one is left
 * out, as between 7 and 9.
 */
export const es: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Actualizar',
  'about:aboutListStr1': 'Valorar {{app}}',
  'about:aboutListStr2': 'Novedades',
  'about:aboutListStr3': 'Enviar sugerencias',
  'about:aboutListStr4': 'Licencias de código abierto',
  'about:aboutListStr5': 'Acuerdo de registro de {{app}}',
  'about:aboutListStr6': 'Política de privacidad de {{app}}',
  'about:aboutListStr7': '© Quvo. Todos los derechos reservados.',
  'about:aboutListStr9': 'Versión: {{version}}',
  'about:aboutListStr10': 'Ya tienes la última versión.',
  'about:aboutListStr11': 'Actualización de la app',
};

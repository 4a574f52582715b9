/*
 * Holds the Spanish wording of the panel's own texts as one constant table with no logic. The keys
 * are those of the English table, and the type built from typeof en ties the two together. Both
 * imports are type-only, so they vanish when the code is compiled and no English text is loaded
 * through this module. Names in double braces mark values filled in later, so they stay in English
 * while the words around them are translated.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const es: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Configuración',
  'panel:offline': 'SIN CONEXIÓN',
  'panel:offlineSince': 'Sin conexión desde {{time}}',
  'panel:newVersion': 'NUEVO',
  'panel:copy': 'Copiar',
  'panel:updateFailedTip': 'Comprueba que el dispositivo está encendido y cerca de tu Wi-Fi.',
  'panel:resetBegun': 'El dispositivo se está restableciendo. Estará sin conexión unos minutos.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Batería',
  'panel:charging': 'Cargando',
  'panel:hasPassword': 'Con contraseña',
  'panel:wifiName': 'Nombre de la red',
  'panel:passwordNotKept':
    'La red ya está configurada en el dispositivo. No se ha podido guardar la contraseña en este teléfono.',
  'panel:noRights': 'Sin permiso',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'Tarjeta SD',
  'panel:unread': 'No leído',
  'panel:waiting': 'Pendiente',
  'component:brightness': 'Nivel de sonido',

  // Time zone and date format
  'time:more': 'Más ajustes',
  'time:timeZone': 'Zona horaria',
  'time:dateFormat': 'Formato de fecha',
  'time:dateFormatTip':
    'El formato de fecha solo cambia las horas que se ven en la vista en vivo y en las grabaciones.',

  // Robot vacuums
  'robot:forward': 'Avanzar',
  'robot:left': 'Girar a la izquierda',
  'robot:right': 'Girar a la derecha',

  // The voice of a device
  'voice:language': 'Idioma',
  'voice:late': 'El dispositivo aún no ha cargado este idioma. Inténtalo de nuevo más tarde.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Piezas de desgaste',
  'consumables:edgeBrush': 'Cepillo lateral',
  'consumables:rollerBrush': 'Cepillo central',
  'consumables:filterElement': 'Filtro',
  'consumables:edgeBrushTip':
    'El cepillo lateral lleva la suciedad de los rincones hasta el cepillo central. Se desgasta con el uso y entonces limpia peor. Cámbialo tras 180 horas de trabajo o antes.',
  'consumables:rollerBrushTip':
    'El cepillo central recoge la suciedad del suelo. Se desgasta con el uso y entonces limpia peor. Cámbialo tras 300 horas de trabajo o antes.',
  'consumables:filterElementTip':
    'El filtro retiene el polvo. Se obstruye con el uso y entonces el robot limpia peor. Cámbialo tras 180 horas de trabajo o antes.',
  'consumables:remaining': 'Queda un {{percent}} %',
  'consumables:hoursLeft': { one: 'Queda alrededor de 1\u00a0h', other: 'Quedan unas {{hours}}\u00a0h' },
  'consumables:replaced': 'Ya lo he cambiado',
  'consumables:resetTip': '¿Empezar a contar de nuevo para esta pieza?',
  'consumables:reset': 'Restablecer',
};

/*
 * Builds the Spanish text table by merging the Spanish strings of ../common/es with the entries
 * written here. The result is one flat object looked up by key, and it holds data only, no
 * functions. Both type imports are erased when compiled, so the English table shapes the checking
 * of this one without being loaded by it. Double-brace markers are plain characters at this point,
 * since nothing here fills them.
 */
import { es as common } from '../common/es';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The spread comes first, so an entry below wins over a common one with the same key; moved to the
 * end, it would let the common text win. Keys that look alike are separate: component:networkError
 * names the error, while component:network_error adds the advice to retry. Keep marker names
 * untranslated. With 20 put in for {{number}}, name_length ends "Puede tener 20 caracteres como
 * máximo." The texts address the user as tú, and "Aceptada" is feminine to agree with
 * "invitación".
 */
export const es: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Cancelar',
  'component:confirm': 'Confirmar',
  'component:refresh': 'Actualizar',
  common_no_devices: 'Ningún dispositivo',
  'common:selectAll': 'Seleccionar todo',
  'component:loading': 'Cargando',
  'component:none': 'Sin novedades',
  'component:networkError': 'Error de red.',
  'component:network_error': 'Error de red. Inténtalo de nuevo más tarde.',
  'common:saveSuccess': 'Guardado.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Este dispositivo ya está en el hogar al que te has unido.',
  'component:message_personal_join_home_already_joined_toast': 'Esta persona ya es miembro de tu hogar.',
  'share:userNotExist': 'Usuario no encontrado',

  // Names
  name_signs: 'Un nombre no puede tener ninguno de estos signos: {{signs}}',
  name_letters: 'Un nombre puede tener letras latinas, caracteres chinos, cifras, espacios y {{signs}}',
  name_length: 'Este nombre es demasiado largo. Puede tener {{number}} caracteres como máximo.',

  // State of a device
  'help:offlineTip': 'Sin conexión',
  device_gone: 'Este dispositivo ya no está en tu cuenta.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Dom',
  'common:mon': 'Lun',
  'common:tue': 'Mar',
  'common:wed': 'Mié',
  'common:thu': 'Jue',
  'common:fri': 'Vie',
  'common:sat': 'Sáb',

  // People, their accounts, and what they are invited to
  'share:phone': 'Número de teléfono',
  'share:email': 'Correo electrónico',
  'share:wrongPhone': 'Escribe un número de teléfono correcto',
  'share:wrongEmail': 'Correo electrónico no válido',
  'share:region': 'País o región',
  'share:alreadyInvited': 'La invitación se ha enviado',
  'share:inviteFailed': 'La invitación ha fallado',
  'share:accept': 'Aceptar',
  'share:accepted': 'Aceptada',
  'share:expired': 'Invitación caducada',
  'share:askToDisinvite': '¿Seguro que quieres cancelar tu invitación?',
  'share:disinvited': 'Invitación cancelada',
  'share:disinviteFailed': 'No se ha podido cancelar la invitación',
  'share:userGone': 'Este usuario no existe',
  'share:tooManyRequests': 'Has enviado demasiadas solicitudes. Inténtalo de nuevo mañana.',
  'share:sharedBy': 'Compartido por {{name}}',
};

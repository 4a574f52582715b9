/*
 * Holds the Spanish wording for the same home screens, keyed exactly as the English table is. Both
 * imports are type-only and vanish when the code is compiled, so loading this table does not load
 * the English one, and no English text is available here as a fallback. The link between the two
 * exists only while types are checked: typeof en passes the shape of the English object to
 * Translation, and the result is the declared type of es.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The entries follow the sections and order of the English table, which makes the two easy to
 * compare side by side; the order has no effect on looking up a key. Marker names such as {{name}}
 * and {{account}} must stay in English and keep their spelling, because they are names to be
 * matched and not words to be read. Only the text around them is translated: with Cocina filled
 * in, 'Poner {{name}} en la habitación' becomes 'Poner Cocina en la habitación'.
 */
export const es: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Control de grupo',
  'familyManagement:exit_button': 'Salir',
  'familyManagement:failMsg': 'No se ha podido eliminar',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Configurar',
  'familyManagement:home_details_add_people': 'Añadir personas',
  'familyManagement:home_details_all_devices': 'Todos los dispositivos',
  'familyManagement:home_details_delete_home_button': 'Eliminar hogar',
  'familyManagement:home_details_delete_home_fail_popup':
    'No se ha podido eliminar. Para eliminar este hogar, comprueba que no tiene ningún dispositivo vinculado.',
  'familyManagement:home_details_delete_home_popup': 'Después de eliminarlo:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Toda la información del hogar se eliminará para siempre.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Los demás miembros ya no podrán ver ni controlar los dispositivos de este hogar.',
  'familyManagement:home_details_delete_home_popup_title': '¿Seguro que quieres eliminar este hogar?',
  'familyManagement:home_details_get_location_fail': 'No se ha podido obtener tu ubicación',
  'familyManagement:home_details_home_location': 'Ubicación',
  'familyManagement:home_details_home_member_copy_link': 'Copiar el enlace',
  'familyManagement:home_details_home_member_invite_share': 'Compartir',
  'familyManagement:home_details_home_member_invite_tips':
    'Los miembros de este hogar pueden controlar y gestionar todos los dispositivos. Protege tu privacidad.',
  'familyManagement:home_details_home_member_invite_with': 'Invitar a un miembro con',
  'familyManagement:home_details_home_member_list': 'Miembros',
  'familyManagement:home_details_home_member_me': '{{name}} (yo)',
  'familyManagement:home_details_home_name': 'Nombre',
  'familyManagement:home_details_no_location_yet': 'Aún sin ubicación',
  'familyManagement:home_details_no_google_maps': 'No se puede usar Google Maps',
  'familyManagement:home_details_no_google_services':
    'Tu teléfono no es compatible con los servicios de Google Play.',
  'familyManagement:home_details_room_manage': 'Habitaciones',
  'familyManagement:home_details_select_home_location': 'Ubicación del hogar',
  'familyManagement:my_location': 'Mi ubicación',
  'familyManagement:home_manage_create_new_home': 'Crear hogar',
  'familyManagement:home_manage_create_upper_limit_reached': 'Lo sentimos, no puedes crear más hogares.',
  'familyManagement:home_manage_join_home': 'Unirse a un hogar',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copiado',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Este hogar no existe.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Lo sentimos, no puedes unirte a más hogares.',
  'familyManagement:home_manage_member_exit_home': '¿Seguro que quieres salir de este hogar?',
  'familyManagement:home_manage_member_exit_home_button': 'Salir de este hogar',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'No se ha podido salir',
  'familyManagement:home_manage_member_exit_home_popup':
    'Después de salir, no podrás ver ni controlar los dispositivos vinculados a este hogar.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Has salido del hogar',
  'familyManagement:homepage_home_mode_my_home': 'Mi hogar',
  'familyManagement:homepage_manage_home_title': 'Gestionar hogares',
  'familyManagement:message_personal_removed_from_home_title': 'Te han quitado del hogar.',
  'familyManagement:mobile_common_plz_input': 'Escribe aquí',
  'familyManagement:save_fail': 'No se ha podido guardar.',
  'familyManagement:successMsg': 'Eliminado.',
  'familyManagement:mobile_common_permission_explain_location':
    'Activa el permiso de ubicación para usar los servicios que dependen de ella.',

  // One member
  'memberDetail:home_details_home_member': 'Miembro',
  'memberDetail:home_details_home_member_owner_tips':
    'El propietario puede añadir, quitar y gestionar los dispositivos y los miembros del hogar compartido.',
  'memberDetail:home_details_home_member_remove_button': 'Quitar miembro',
  'memberDetail:home_details_home_member_remove_fail_toast': 'No se ha podido quitar',
  'memberDetail:home_details_home_member_remove_popup_1': '¿Seguro que quieres quitar a este miembro?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Cuando lo quites, este miembro no podrá controlar los dispositivos de este hogar.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Miembro quitado',
  'memberDetail:home_details_home_member_role': 'Rol',
  'memberDetail:home_details_home_owner': 'Propietario',
  'memberDetail:home_details_home_waiting': 'Pendiente',
  'memberDetail:home_details_home_invalid': 'No válida',
  'memberDetail:remove_popup_remove': 'Quitar',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Cancelar invitación',
  'share:invited': 'Invitación enviada',
  'share:interAccountStr7': 'Volver a invitar',
  'share:interAccountStr8': 'Invitar por correo',
  'share:interAccountStr9': 'Invitar por teléfono',
  'share:interAccountStr12': 'No puedes invitarte a ti mismo',
  'share:interAccountStr13': 'Invitación eliminada',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Se ha alcanzado el número máximo de miembros.',
  'share:interAccountStr19': 'La invitación se enviará a {{account}}',
  'share:interAccountStr20': 'No puedes invitar a usuarios que aún no han usado la función Hogar.',
  'share:interAccountStr21': 'La operación ha fallado. Sal de esta página e inténtalo de nuevo.',
  'share:interAccountStr22': 'Lo sentimos, no puedes unirte a más hogares',
  'share:interAccountStr23':
    'Solo los miembros que usan la última versión de la app reciben la invitación en su cuenta. A los demás, invítalos con el código de invitación.',
  'share:homeDetailsInviteMemberWithAccount': 'Cuenta',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Invitar a un miembro',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Si la cancelas, el código de invitación dejará de ser válido y quien lo ha recibido no podrá unirse a este hogar.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Ya estás en este hogar.',

  // Joining a home
  'joinFamily:agree_button': 'Aceptar',
  'joinFamily:agreed': 'Aceptada',
  'joinFamily:apply_invalid': 'Solicitud de acceso caducada',
  'joinFamily:apply_repeat': 'Solicitud de acceso pendiente',
  'joinFamily:home_manage_join_home_already_join_toast': 'Ya eres miembro de este hogar.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Código de invitación',
  'joinFamily:home_manage_join_home_has_sent': 'Tu solicitud se ha enviado.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Cuando te unas a este hogar, podrás ver, controlar y gestionar sus dispositivos.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Código de invitación caducado',
  'joinFamily:home_manage_join_home_join_button': 'Unirse',
  'joinFamily:home_manage_join_home_tips': 'Pide una invitación al propietario de este hogar.',
  'joinFamily:invalid': 'Caducada',
  'joinFamily:message_personal_join_home_suc_toast': 'Se ha unido un nuevo miembro',
  'joinFamily:wrongCode': 'El código de invitación es incorrecto',
  'joinFamily:reject_button': 'Rechazar',
  'joinFamily:rejected': 'Rechazada',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Demasiados intentos con códigos no válidos. Inténtalo de nuevo en 10 minutos.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Comedor',
  'createFamily:home_details_add_room_fail_toast': 'No se ha podido crear. Inténtalo de nuevo.',
  'createFamily:home_details_add_room_kitchen': 'Cocina',
  'createFamily:home_details_add_room_living_room': 'Sala de estar',
  'createFamily:home_details_add_room_primary_bedroom': 'Dormitorio principal',
  'createFamily:home_details_add_room_secondary_bedroom': 'Segundo dormitorio',
  'createFamily:home_details_add_room_suc_toast': 'Hogar creado',
  'roomManager:home_details_set_room_name': 'Nombre de la habitación',
  'createFamily:home_manage_create_new_home': 'Crear hogar',
  'roomManager:home_details_add_room_title': 'Añadir habitación',

  // Rooms
  'roomManager:edit': 'Ordenar o eliminar habitaciones',
  'roomManager:delete': 'Eliminar {{name}}',
  'roomManager:put_in': 'Poner {{name}} en la habitación',
  'roomManager:take_out': 'Sacar {{name}} de la habitación',
  'roomManager:home_details_add_room_fail_toast': 'No se ha podido crear. Inténtalo de nuevo.',
  'roomManager:home_details_add_room_suc_toast': 'Habitación creada',
  'roomManager:home_details_add_room_upper_limit': 'Se ha alcanzado el número máximo de habitaciones.',
  'roomManager:home_details_room_manage_null': 'Aún no hay habitaciones',
  'roomManager:home_details_home_manage_null': 'Aún no hay hogares',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Puedes crear hasta 32 habitaciones. Elimina algunas y guarda la configuración.',
  'roomManager:home_details_set_room': 'Habitación',
  'roomManager:home_details_set_room_not_selected_device': 'Dispositivos fuera de esta habitación',
  'roomManager:home_details_set_room_selected_device': 'Dispositivos elegidos',
  'roomManager:home_group_create_selected_channels_none': 'No has elegido ningún dispositivo.',
  'roomManager:input_placeholder': 'Escribe aquí',

  // Devices of a home
  'allDevice:common_no_devices': 'Ningún dispositivo',
  'allDevice:device_sort_disable_tip': 'Hay demasiados dispositivos para cambiar el orden.',
  'allDevice:allDevicesStr1': 'Algunos dispositivos no se pueden mover a otro hogar. Se quedan aquí.',
  'allDevice:allDevicesStr2': 'Mover a otro hogar',
  'allDevice:allDevicesStr3': 'Elegir hogar',
  'allDevice:allDevicesStr4': 'Elegir habitación',
  'allDevice:allDevicesStr5': 'Aún sin decidir',
  'allDevice:allDevicesStr6': 'Mover dispositivo',
  'allDevice:allDevicesStr7': 'Mover a una habitación nueva',
  'allDevice:allDevicesStr8': 'Movido',
  'allDevice:allDevicesStr9': 'El dispositivo no está en tu cuenta',
  'allDevice:allDevicesStr10': 'Esta habitación no existe.',
  'allDevice:allDevicesStr11': 'No se ha podido mover el dispositivo. Inténtalo de nuevo.',
  'allDevice:home_all_device_long_press_order_tips':
    'Mantén pulsado un dispositivo y arrástralo para cambiar el orden',
  'allDevice:home_details_order_devices': 'Ordenar dispositivos',
};

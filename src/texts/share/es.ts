/*
 * Contains the Spanish texts shown while a device is shared, from picking the user and the
 * permissions to ending a temporary share. Nothing is computed here: the code that shows a text
 * selects it by key and supplies the values for its placeholders. Several keys carry the same
 * wording, such as the two for "Cancelar invitación" and the two for an empty list, but they are
 * independent entries, so changing one leaves the other as it was. The English texts are imported
 * for their type alone, which gives this object its keys without bringing English strings into it.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const es: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Compartir dispositivo',
  deviceshare_shareduser_model: 'Modelo',
  deviceshare_qr_code_share: 'Compartir con código QR',
  share_shareListTitle_component_e5db5d: 'Usuarios invitados',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Aún no hay usuarios invitados',
  deviceshare_inviting: 'Invitado',
  device_setting_share_users_waiting: 'Pendiente',
  share_cancelInviting_component_e5db5d: 'Cancelar invitación',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Si le quitas el acceso, este usuario ya no podrá usar tu dispositivo. ¿Continuar?',
  deviceshare_common_remove: 'Quitar',
  deviceshare_intercccount_cancel_suc: 'Invitación cancelada',
  share_deleteSuccess_component_e5db5d: 'Acceso eliminado',

  // Finding the account to share with
  device_settings_share_list_title: 'Usuario invitado',
  device_setting_share_device_share_with_email: 'Compartir por correo',
  device_setting_share_device_share_with_phone: 'Compartir por teléfono',
  device_settings_share_not_to_self: 'No puedes compartir contigo mismo',
  deviceshare_interaccount_already_shared: 'Ya compartido',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Elige los permisos del usuario invitado:',
  deviceshare_sharepermissions_1: '1. Protege tu privacidad cuando compartas tu dispositivo.',
  deviceshare_sharepermissions_2:
    '2. Los usuarios invitados no pueden, entre otras cosas, desvincular ni actualizar el dispositivo compartido, configurar la red ni controlar la grabación de audio.',
  common_share_device_live_video: 'Vídeo en vivo',
  common_share_device_alarm: 'Alarma',
  common_share_device_management: 'Gestión',
  deviceshare_sharepermissions_home_security_accessory: 'Accesorio de seguridad',
  common_share_device_live_view: 'Vista en vivo',
  common_share_device_basic_device_functions: 'Funciones básicas del dispositivo',
  common_share_device_events: 'Eventos',
  common_share_device_cloud_recordings: 'Grabaciones en la nube',
  common_share_device_local_recordings: 'Grabaciones locales',
  common_share_device_cloud_recording_management: 'Gestión de grabaciones en la nube',
  device_manager_device_manager: 'Gestión del dispositivo',
  deviceshare_sharepermissions_smart_accessory: 'Accesorio inteligente',
  deviceshare_sharepermissions_unlock_door: 'Abrir la puerta',
  common_share_device_watch_live_video: 'Ver el vídeo en vivo del dispositivo',
  common_share_device_access_basic_deivce_functions:
    'Usar las funciones básicas del dispositivo: hablar y escuchar, mover la cámara y hacer zoom, responder a la llamada, etc.',
  common_share_device_receive_notifications: 'Recibir notificaciones y editar los mensajes de eventos',
  common_share_device_view_edit_cloud_recordings: 'Ver y editar las grabaciones guardadas en la nube',
  common_share_device_view_local_recording: 'Ver las grabaciones guardadas localmente',
  common_share_device_configure_device_settings: 'Cambiar la mayoría de los ajustes del dispositivo',
  common_share_device_delete_cloud_recordings: 'Eliminar grabaciones de la nube',
  deviceshare_sharepermissions_smart_accessory_2:
    'Controlar los accesorios de alarma y cambiar todos sus ajustes',
  deviceshare_sharepermissions_unlock_door_2: 'Abrir la puerta desde la app',
  mobile_common_success: 'Permisos modificados',
  'share.invited': 'Invitación enviada',
  share_invitedFailTip_component_e5db5d: 'No se ha podido compartir el dispositivo',
  common_share_device_limit_general: 'Para compartir con más usuarios, suscríbete a Quvo Protect.',
  common_share_device_limit_basic: 'Para compartir con más usuarios, suscríbete a Quvo Protect Plus.',
  common_share_device_limit_plus: 'No se puede compartir con más usuarios.',
  common_learn_more_button: 'Saber más',

  // A device that is shared with me
  shared_device: 'Dispositivo compartido',
  deviceshare_sharepermissions_shared_by: 'Compartido por {{name}}',
  deviceshare_sharepermissions_shared_access: 'Acceso compartido',
  deviceshare_sharepermissions_request_access: 'Solicitar acceso',
  deviceshare_neterror_12100: 'Código QR no válido',
  deviceshare_neterror_14207: 'Código QR caducado',
  deviceshare_neterror_14210: 'Solicitud de acceso pendiente',
  deviceshare_neterror_toast: 'La operación ha fallado. Error de red.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Rechazar',
  homepage_device_share_invitation_popup_declined: 'Rechazada',
  device_share_state_invalid: 'No válida',
  homepage_device_share_invitation_popup_users_max: 'No se puede compartir con más usuarios',
  homepage_device_share_invitation_popup_already_in_account: 'Este dispositivo ya está en tu cuenta',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Uso temporal',
  user_tool_temporary_share_tips:
    'Los usuarios invitados pueden usar todas las funciones de tu dispositivo durante 20\u00a0minutos. Protege tu privacidad.',
  user_tool_temporary_share_countdown: 'Tiempo restante: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Aún no hay usuarios invitados',
  user_tool_temporary_share_detail_countdown: 'El uso temporal termina en {{time}}',
  user_tool_temporary_share_waiting_tips:
    'El usuario podrá usar estos dispositivos cuando acepte la invitación',
  user_tool_temporary_share_detail_cancel: 'Dejar de compartir',
  home_details_invite_member_with_account_disinvite_1: 'Cancelar invitación',
  user_tool_temporary_share_detail_cancel_tips:
    'Este usuario ya no podrá usar el dispositivo. ¿Seguro que quieres dejar de compartirlo?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Si la cancelas, la invitación que ha recibido el usuario caducará.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'El uso temporal se ha cancelado',
  user_tool_temporary_share_detail_cancel_fail_toast: 'No se ha podido cancelar el uso temporal',
  add_device_iot_type_title: 'Elegir dispositivo',
  user_tool_temporary_share_add_confirm_popup:
    'Este dispositivo se compartirá con {{account}}. El acceso es válido durante 20 minutos. ¿Seguro que quieres continuar?',
};

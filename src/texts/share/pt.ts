/*
 * Carries the Portuguese texts for sharing a device, in the same groups as the other languages:
 * shared users, finding an account, permissions, a received device, answers to an invitation and
 * the temporary share. Like them it is static data, reached through the pt entry of shareTexts.
 * Vocabulary and spelling are Brazilian, as in 'compartilhar' and 'câmera', and there is one table
 * for the language, so new texts should follow that usage. The type built from the English table
 * is checked during compilation and has no effect on the running program.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The short share is called 'acesso temporário' throughout its title, countdown and closing
 * messages, and its button says 'Terminar acesso', so renaming it means changing that whole group.
 * {{time}} follows 'termina em' and must be a remaining span, not a clock time: 12 minutes give
 * '12 min', then 'O acesso temporário termina em 12 min'. The leading '1.' and '2.' of the two
 * permission notes are part of the text, so their order on screen has to match. 'Convite enviado',
 * 'Cancelar convite' and the empty-list text each stand under two keys. The 20 minutos are spelled
 * out in both the tips and the confirm popup.
 */
export const pt: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Compartilhar dispositivo',
  deviceshare_shareduser_model: 'Modelo',
  deviceshare_qr_code_share: 'Compartilhar por código QR',
  share_shareListTitle_component_e5db5d: 'Pessoas convidadas',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Ainda não há pessoas convidadas',
  deviceshare_inviting: 'Convite enviado',
  device_setting_share_users_waiting: 'Pendente',
  share_cancelInviting_component_e5db5d: 'Cancelar convite',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Se remover o acesso, esta pessoa deixará de poder usar o seu dispositivo. Continuar?',
  deviceshare_common_remove: 'Remover',
  deviceshare_intercccount_cancel_suc: 'Convite cancelado',
  share_deleteSuccess_component_e5db5d: 'Acesso removido',

  // Finding the account to share with
  device_settings_share_list_title: 'Pessoa convidada',
  device_setting_share_device_share_with_email: 'Compartilhar por e-mail',
  device_setting_share_device_share_with_phone: 'Compartilhar por telefone',
  device_settings_share_not_to_self: 'Não pode compartilhar consigo mesmo',
  deviceshare_interaccount_already_shared: 'Já compartilhado',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Escolha as permissões da pessoa convidada:',
  deviceshare_sharepermissions_1: '1. Proteja a sua privacidade quando compartilhar o dispositivo.',
  deviceshare_sharepermissions_2:
    '2. As pessoas convidadas não podem, entre outras coisas, desassociar ou atualizar o dispositivo compartilhado, configurar a rede nem controlar a gravação de áudio.',
  common_share_device_live_video: 'Vídeo ao vivo',
  common_share_device_alarm: 'Alarme',
  common_share_device_management: 'Gestão',
  deviceshare_sharepermissions_home_security_accessory: 'Acessório de segurança',
  common_share_device_live_view: 'Imagem ao vivo',
  common_share_device_basic_device_functions: 'Funções básicas do dispositivo',
  common_share_device_events: 'Eventos',
  common_share_device_cloud_recordings: 'Gravações na nuvem',
  common_share_device_local_recordings: 'Gravações locais',
  common_share_device_cloud_recording_management: 'Gestão das gravações na nuvem',
  device_manager_device_manager: 'Gestão do dispositivo',
  deviceshare_sharepermissions_smart_accessory: 'Acessório inteligente',
  deviceshare_sharepermissions_unlock_door: 'Destrancar a porta',
  common_share_device_watch_live_video: 'Ver o vídeo ao vivo do dispositivo',
  common_share_device_access_basic_deivce_functions:
    'Usar as funções básicas do dispositivo: falar e ouvir, mover a câmera e usar o zoom, atender a chamada, etc.',
  common_share_device_receive_notifications: 'Receber notificações e editar as mensagens de eventos',
  common_share_device_view_edit_cloud_recordings: 'Ver e editar as gravações guardadas na nuvem',
  common_share_device_view_local_recording: 'Ver as gravações guardadas localmente',
  common_share_device_configure_device_settings: 'Mudar a maioria das configurações do dispositivo',
  common_share_device_delete_cloud_recordings: 'Apagar gravações na nuvem',
  deviceshare_sharepermissions_smart_accessory_2:
    'Controlar os acessórios de alarme e mudar todas as suas configurações',
  deviceshare_sharepermissions_unlock_door_2: 'Destrancar a porta pela app',
  mobile_common_success: 'Permissões alteradas',
  'share.invited': 'Convite enviado',
  share_invitedFailTip_component_e5db5d: 'Não foi possível compartilhar o dispositivo',
  common_share_device_limit_general: 'Para compartilhar com mais pessoas, assine o Quvo Protect.',
  common_share_device_limit_basic: 'Para compartilhar com mais pessoas, assine o Quvo Protect Plus.',
  common_share_device_limit_plus: 'Não é possível compartilhar com mais pessoas.',
  common_learn_more_button: 'Saber mais',

  // A device that is shared with me
  shared_device: 'Dispositivo compartilhado',
  deviceshare_sharepermissions_shared_by: 'Compartilhado por {{name}}',
  deviceshare_sharepermissions_shared_access: 'Acesso compartilhado',
  deviceshare_sharepermissions_request_access: 'Pedir acesso',
  deviceshare_neterror_12100: 'Código QR inválido',
  deviceshare_neterror_14207: 'Código QR expirado',
  deviceshare_neterror_14210: 'Solicitação de acesso pendente',
  deviceshare_neterror_toast: 'A operação falhou. Falha na rede.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Recusar',
  homepage_device_share_invitation_popup_declined: 'Recusou o convite',
  device_share_state_invalid: 'Convite inválido',
  homepage_device_share_invitation_popup_users_max: 'Não é possível compartilhar com mais pessoas',
  homepage_device_share_invitation_popup_already_in_account: 'Este dispositivo já está na sua conta',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Acesso temporário',
  user_tool_temporary_share_tips:
    'As pessoas convidadas podem usar todas as funções do seu dispositivo durante 20 minutos. Proteja a sua privacidade.',
  user_tool_temporary_share_countdown: 'Tempo restante: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}} min',
  user_tool_temporary_share_seconds: '{{seconds}} s',
  'share.emptyTip': 'Ainda não há pessoas convidadas',
  user_tool_temporary_share_detail_countdown: 'O acesso temporário termina em {{time}}',
  user_tool_temporary_share_waiting_tips:
    'A pessoa poderá usar estes dispositivos depois de aceitar o convite',
  user_tool_temporary_share_detail_cancel: 'Terminar acesso',
  home_details_invite_member_with_account_disinvite_1: 'Cancelar convite',
  user_tool_temporary_share_detail_cancel_tips:
    'Esta pessoa deixará de poder usar o dispositivo. Quer mesmo terminar o acesso?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Se o cancelar, o convite que a pessoa recebeu vai expirar.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'O acesso temporário terminou',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Não foi possível terminar o acesso temporário',
  add_device_iot_type_title: 'Escolher dispositivo',
  user_tool_temporary_share_add_confirm_popup:
    'Este dispositivo será compartilhado com {{account}}. O acesso é válido por 20 minutos. Quer mesmo continuar?',
};

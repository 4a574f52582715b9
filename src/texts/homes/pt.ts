/*
 * Supplies the Portuguese wording for the home screens as one constant lookup table: homes,
 * members, invitations, joining, rooms and moving devices. A lookup goes from a key of the form
 * area, colon, name to a finished sentence or label, and no code runs here beyond building that
 * object. Its type is computed from the type of the English table, so the English keys are the
 * reference to work from when entries are added or renamed. Both imports are type-only and vanish
 * when compiled, so loading this table does not load the English one. Callers share the one
 * exported object, so treat it as read-only.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keys are matched as plain strings, so they stay untranslated, and the part before the colon does
 * not always follow the group: createFamily:confirm sits among the homes texts. Text in double
 * braces is a marker to be filled in later and must survive editing letter for letter; with
 * Cozinha put in, 'Apagar {{name}}' reads 'Apagar Cozinha'. The figures 32 for rooms and 10 for
 * minutes are typed into the sentences, so a changed limit means editing them by hand. The
 * add_room_suc_toast key under createFamily announces a new home, while its roomManager namesake
 * announces a new room, so they cannot be swapped.
 */
export const pt: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Grupo de lâmpadas',
  'familyManagement:exit_button': 'Sair',
  'familyManagement:failMsg': 'Não foi possível apagar',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Configurar',
  'familyManagement:home_details_add_people': 'Adicionar pessoas',
  'familyManagement:home_details_all_devices': 'Todos os dispositivos',
  'familyManagement:home_details_delete_home_button': 'Apagar casa',
  'familyManagement:home_details_delete_home_fail_popup':
    'Não foi possível apagar. Para apagar esta casa, verifique se nenhum dispositivo está associado a ela.',
  'familyManagement:home_details_delete_home_popup': 'Depois de apagar:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Todas as informações da casa serão apagadas para sempre.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Os outros membros deixarão de poder ver e controlar os dispositivos desta casa.',
  'familyManagement:home_details_delete_home_popup_title': 'Quer mesmo apagar esta casa?',
  'familyManagement:home_details_get_location_fail': 'Não foi possível obter a sua localização',
  'familyManagement:home_details_home_location': 'Localização',
  'familyManagement:home_details_home_member_copy_link': 'Copiar o link',
  'familyManagement:home_details_home_member_invite_share': 'Compartilhar',
  'familyManagement:home_details_home_member_invite_tips':
    'Os membros desta casa podem controlar e gerir todos os dispositivos. Proteja a sua privacidade.',
  'familyManagement:home_details_home_member_invite_with': 'Convidar um membro com',
  'familyManagement:home_details_home_member_list': 'Membros',
  'familyManagement:home_details_home_member_me': '{{name}} (eu)',
  'familyManagement:home_details_home_name': 'Nome',
  'familyManagement:home_details_no_location_yet': 'Ainda sem localização',
  'familyManagement:home_details_no_google_maps': 'Não é possível usar o Google Maps',
  'familyManagement:home_details_no_google_services':
    'O seu telefone não é compatível com os serviços do Google Play.',
  'familyManagement:home_details_room_manage': 'Divisões',
  'familyManagement:home_details_select_home_location': 'Localização da casa',
  'familyManagement:my_location': 'Minha localização',
  'familyManagement:home_manage_create_new_home': 'Criar casa',
  'familyManagement:home_manage_create_upper_limit_reached': 'Lamentamos, não pode criar mais casas.',
  'familyManagement:home_manage_join_home': 'Entrar numa casa',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copiado',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Esta casa não existe.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Lamentamos, não pode entrar em mais casas.',
  'familyManagement:home_manage_member_exit_home': 'Quer mesmo sair desta casa?',
  'familyManagement:home_manage_member_exit_home_button': 'Sair desta casa',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Não foi possível sair',
  'familyManagement:home_manage_member_exit_home_popup':
    'Depois de sair, não poderá ver nem controlar os dispositivos associados a esta casa.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Saiu da casa',
  'familyManagement:homepage_home_mode_my_home': 'Minha casa',
  'familyManagement:homepage_manage_home_title': 'Gerir casas',
  'familyManagement:message_personal_removed_from_home_title': 'O seu acesso à casa foi removido.',
  'familyManagement:mobile_common_plz_input': 'Digite aqui',
  'familyManagement:save_fail': 'Não foi possível salvar.',
  'familyManagement:successMsg': 'Apagado.',
  'familyManagement:mobile_common_permission_explain_location':
    'Permita o acesso à localização para usar os serviços que dependem dela.',

  // One member
  'memberDetail:home_details_home_member': 'Membro',
  'memberDetail:home_details_home_member_owner_tips':
    'O proprietário pode adicionar, remover e gerir os dispositivos e os membros da casa compartilhada.',
  'memberDetail:home_details_home_member_remove_button': 'Remover membro',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Não foi possível remover',
  'memberDetail:home_details_home_member_remove_popup_1': 'Quer mesmo remover este membro?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Depois de removido, este membro não poderá controlar os dispositivos desta casa.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Membro removido',
  'memberDetail:home_details_home_member_role': 'Função',
  'memberDetail:home_details_home_owner': 'Proprietário',
  'memberDetail:home_details_home_waiting': 'Pendente',
  'memberDetail:home_details_home_invalid': 'Convite inválido',
  'memberDetail:remove_popup_remove': 'Remover',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Cancelar convite',
  'share:invited': 'Convite enviado',
  'share:interAccountStr7': 'Convidar de novo',
  'share:interAccountStr8': 'Compartilhar por e-mail',
  'share:interAccountStr9': 'Compartilhar por telefone',
  'share:interAccountStr12': 'Não pode convidar-se a si mesmo',
  'share:interAccountStr13': 'Convite apagado',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'O número máximo de membros foi atingido.',
  'share:interAccountStr19': 'O convite será enviado para {{account}}',
  'share:interAccountStr20': 'Não pode convidar pessoas que ainda não usaram a função Casa.',
  'share:interAccountStr21': 'A operação falhou. Saia desta página e tente novamente.',
  'share:interAccountStr22': 'Lamentamos, não pode entrar em mais casas',
  'share:interAccountStr23':
    'Só os membros com a versão mais recente da app recebem o convite na sua conta. Convide os outros com o código de convite.',
  'share:homeDetailsInviteMemberWithAccount': 'Conta',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Convidar um membro',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Se cancelar, o código de convite ficará inválido e quem o recebeu não poderá entrar nesta casa.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Já está nesta casa.',

  // Joining a home
  'joinFamily:agree_button': 'Aceitar',
  'joinFamily:agreed': 'Aceitou a solicitação',
  'joinFamily:apply_invalid': 'Solicitação de acesso expirada',
  'joinFamily:apply_repeat': 'Solicitação de acesso pendente',
  'joinFamily:home_manage_join_home_already_join_toast': 'Já é membro desta casa.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Código de convite',
  'joinFamily:home_manage_join_home_has_sent': 'A sua solicitação foi enviada.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Depois de entrar nesta casa, poderá ver, controlar e gerir os seus dispositivos.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Código de convite expirado',
  'joinFamily:home_manage_join_home_join_button': 'Entrar',
  'joinFamily:home_manage_join_home_tips': 'Peça um convite ao proprietário desta casa.',
  'joinFamily:invalid': 'Expirada',
  'joinFamily:message_personal_join_home_suc_toast': 'Entrou um novo membro',
  'joinFamily:wrongCode': 'O código de convite está incorreto',
  'joinFamily:reject_button': 'Recusar',
  'joinFamily:rejected': 'Recusou a solicitação',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Demasiadas tentativas com códigos inválidos. Tente novamente após 10 minutos.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Sala de jantar',
  'createFamily:home_details_add_room_fail_toast': 'Não foi possível criar. Tente novamente.',
  'createFamily:home_details_add_room_kitchen': 'Cozinha',
  'createFamily:home_details_add_room_living_room': 'Sala de estar',
  'createFamily:home_details_add_room_primary_bedroom': 'Quarto principal',
  'createFamily:home_details_add_room_secondary_bedroom': 'Segundo quarto',
  'createFamily:home_details_add_room_suc_toast': 'Casa criada',
  'roomManager:home_details_set_room_name': 'Nome da divisão',
  'createFamily:home_manage_create_new_home': 'Criar casa',
  'roomManager:home_details_add_room_title': 'Adicionar divisão',

  // Rooms
  'roomManager:edit': 'Ordenar ou apagar divisões',
  'roomManager:delete': 'Apagar {{name}}',
  'roomManager:put_in': 'Pôr {{name}} na divisão',
  'roomManager:take_out': 'Tirar {{name}} da divisão',
  'roomManager:home_details_add_room_fail_toast': 'Não foi possível criar. Tente novamente.',
  'roomManager:home_details_add_room_suc_toast': 'Divisão criada',
  'roomManager:home_details_add_room_upper_limit': 'O número máximo de divisões foi atingido.',
  'roomManager:home_details_room_manage_null': 'Ainda não há divisões',
  'roomManager:home_details_home_manage_null': 'Ainda não há casas',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Pode criar até 32 divisões. Apague algumas e salve as configurações.',
  'roomManager:home_details_set_room': 'Divisão',
  'roomManager:home_details_set_room_not_selected_device': 'Dispositivos fora desta divisão',
  'roomManager:home_details_set_room_selected_device': 'Dispositivos escolhidos',
  'roomManager:home_group_create_selected_channels_none': 'Nenhum dispositivo foi escolhido.',
  'roomManager:input_placeholder': 'Digite aqui',

  // Devices of a home
  'allDevice:common_no_devices': 'Nenhum dispositivo',
  'allDevice:device_sort_disable_tip': 'Há demasiados dispositivos para mudar a ordem.',
  'allDevice:allDevicesStr1': 'Alguns dispositivos não podem ser movidos para outra casa. Ficam aqui.',
  'allDevice:allDevicesStr2': 'Mover para outra casa',
  'allDevice:allDevicesStr3': 'Escolher casa',
  'allDevice:allDevicesStr4': 'Escolher divisão',
  'allDevice:allDevicesStr5': 'Ainda não decidido',
  'allDevice:allDevicesStr6': 'Mover dispositivo',
  'allDevice:allDevicesStr7': 'Mover para uma nova divisão',
  'allDevice:allDevicesStr8': 'Movido',
  'allDevice:allDevicesStr9': 'O dispositivo não está na sua conta',
  'allDevice:allDevicesStr10': 'Esta divisão não existe.',
  'allDevice:allDevicesStr11': 'Não foi possível mover o dispositivo. Tente novamente.',
  'allDevice:home_all_device_long_press_order_tips':
    'Toque longamente num dispositivo e arraste para mudar a ordem',
  'allDevice:home_details_order_devices': 'Ordenar dispositivos',
};

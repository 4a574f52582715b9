/*
 * Provides the Portuguese texts by key, starting from a copy of the strings in ../common/pt and
 * laying the entries written here over it. Whoever imports the table gets both sets in one object
 * and need not know which source a string came from. The type is worked out from the English
 * table, whose import disappears on compiling, so the two languages are linked in checking but not
 * in loading.
 */
import { pt as common } from '../common/pt';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Order decides which text wins: a key given below replaces the one brought in by the spread. The
 * user texts speak of an account, "Conta não encontrada" and "Esta conta não existe", under two
 * separate keys, so a change to one leaves the other as it was. "Aceitou o convite" says that the
 * person accepted, rather than describing the invitation. Marker names stay in English; 20 for
 * {{number}} gives "Pode ter, no máximo, 20 caracteres."
 */
export const pt: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Cancelar',
  'component:confirm': 'Confirmar',
  'component:refresh': 'Atualizar',
  common_no_devices: 'Nenhum dispositivo',
  'common:selectAll': 'Selecionar tudo',
  'component:loading': 'Carregando',
  'component:none': 'Sem novidades',
  'component:networkError': 'Falha na rede',
  'component:network_error': 'Falha na rede. Tente novamente mais tarde.',
  'common:saveSuccess': 'Salvo.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Este dispositivo já está na casa em que entrou.',
  'component:message_personal_join_home_already_joined_toast': 'Esta pessoa já é membro da sua casa.',
  'share:userNotExist': 'Conta não encontrada',

  // Names
  name_signs: 'Um nome não pode ter nenhum destes sinais: {{signs}}',
  name_letters: 'Um nome pode ter letras latinas, caracteres chineses, algarismos, espaços e {{signs}}',
  name_length: 'Este nome é demasiado longo. Pode ter, no máximo, {{number}} caracteres.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Este dispositivo já não está na sua conta.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Dom',
  'common:mon': 'Seg',
  'common:tue': 'Ter',
  'common:wed': 'Qua',
  'common:thu': 'Qui',
  'common:fri': 'Sex',
  'common:sat': 'Sáb',

  // People, their accounts, and what they are invited to
  'share:phone': 'Número de telefone',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Digite um número de telefone correto',
  'share:wrongEmail': 'E-mail inválido',
  'share:region': 'País ou região',
  'share:alreadyInvited': 'O convite foi enviado',
  'share:inviteFailed': 'O convite falhou',
  'share:accept': 'Aceitar',
  'share:accepted': 'Aceitou o convite',
  'share:expired': 'Convite expirado',
  'share:askToDisinvite': 'Quer mesmo cancelar o seu convite?',
  'share:disinvited': 'Convite cancelado',
  'share:disinviteFailed': 'Não foi possível cancelar o convite',
  'share:userGone': 'Esta conta não existe',
  'share:tooManyRequests': 'Foram enviadas demasiadas solicitações. Tente novamente amanhã.',
  'share:sharedBy': 'Compartilhado por {{name}}',
};

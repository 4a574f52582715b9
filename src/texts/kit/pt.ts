import { pt as common } from '../common/pt';
import type { Translation } from '../translation';
import type { en } from './en';

export const pt: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Notificação',
  'component:cancel': 'Cancelar',
  'component:confirm': 'Confirmar',
  'component:save': 'Salvar',
  'component:delete': 'Apagar',
  'component:refresh': 'Atualizar',
  'component:loading': 'Carregando',
  'component:none': 'Sem novidades',
  'component:networkError': 'Falha na rede',
  'component:network_error': 'Falha na rede. Tente novamente mais tarde.',
  'common:saveSuccess': 'Salvo.',
  'common:exit': 'Sair',
  'common:unsaved': 'Não salvou as configurações. Quer mesmo sair?',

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
};

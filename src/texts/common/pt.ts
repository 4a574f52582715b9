import type { Translation } from '../translation';
import type { en } from './en';

export const pt: Translation<typeof en> = {
  common_back: 'Voltar',
  common_close: 'Fechar',
  common_clear: 'Limpar',
  common_search: 'Procurar',
  common_try_again: 'Tentar novamente',
  common_please_wait: 'Aguarde um momento',
  common_named_value: '{{name}}:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  common_place: '{{place}} de {{count}}',
  common_show_password: 'Mostrar a senha',
  common_hide_password: 'Ocultar a senha',

  // Lists and pages without content
  common_loading_more: 'Carregando…',
  common_no_more: 'Não há mais',
  common_no_data: 'Sem dados',
  common_tap_to_retry: 'Toque para tentar novamente',
  common_tap_to_reload: 'Toque para recarregar',
  common_refused: 'Não funcionou. Tente novamente.',
  common_changed: 'Algo mudou nesse meio-tempo. Verifique novamente.',

  // Pages that fail
  common_error_title: 'Ocorreu um problema',
  common_error_content: 'Lamentamos. Volte e tente novamente.',
  common_start_failed: 'Não foi possível abrir a página.',

  // Buttons and titles of all screens
  common_next: 'Seguinte',
  common_complete: 'Concluir',
  'component:notice': 'Notificação',
  'component:save': 'Salvar',
  'component:delete': 'Apagar',
  'common:exit': 'Sair',
  'common:unsaved': 'Não salvou as configurações. Quer mesmo sair?',
};

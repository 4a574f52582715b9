/*
 * Portuguese wording for the about list, in European spelling such as "registo".
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The article is written into the text around the placeholder ("a {{app}}", "da {{app}}"), so
 * these entries treat the inserted name as feminine.
 */
export const pt: Translation<typeof en> = {
  // List
  'about:aboutListStr0': 'Atualizar',
  'about:aboutListStr1': 'Avaliar a {{app}}',
  'about:aboutListStr2': 'Novidades',
  'about:aboutListStr3': 'Enviar sugestões',
  'about:aboutListStr4': 'Licenças de código aberto',
  'about:aboutListStr5': 'Contrato de registo da {{app}}',
  'about:aboutListStr6': 'Política de privacidade da {{app}}',
  'about:aboutListStr7': '© Quvo. Todos os direitos reservados.',
  'about:aboutListStr9': 'Versão: {{version}}',
  'about:aboutListStr10': 'Já tem a versão mais recente.',
  'about:aboutListStr11': 'Atualização da app',
};

/*
 * Has the Portuguese wording of the panel's own texts, set out in the same groups and under the
 * same keys as the English table. It is a constant object whose type derives from that table, and
 * the import for it exists at compile time alone. The sentences are complete in themselves, with
 * placeholders for the time, the percentage and the hours. A placeholder keeps its English name
 * even inside a Portuguese sentence.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The hours left have two forms, as verb and noun both follow the number: "Resta cerca de 1 hora"
 * and "Restam cerca de 5 horas". The one form needs no placeholder because its 1 is written out.
 * The short times use h, which has no plural, so "1 h" and "5 h" come from one string. In the tips
 * "Troque-a" goes with a brush and "Troque-o" with the filter, following the gender of the noun.
 */
export const pt: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Configurações',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline desde {{time}}',
  'panel:newVersion': 'NOVO',
  'panel:copy': 'Copiar',
  'panel:updateFailedTip': 'Verifique se o dispositivo está ligado e perto do seu Wi-Fi.',
  'panel:resetBegun': 'O dispositivo está sendo redefinido. Ele ficará offline por alguns minutos.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Bateria',
  'panel:charging': 'Carregando',
  'panel:hasPassword': 'Com palavra-passe',
  'panel:wifiName': 'Nome da rede',
  'panel:passwordNotKept':
    'A rede já está configurada no dispositivo. Não foi possível guardar a senha neste telefone.',
  'panel:noRights': 'Sem permissão',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'Cartão SD',
  'panel:unread': 'Não lida',
  'panel:waiting': 'Pendente',
  'component:brightness': 'Nível de som',

  // Time zone and date format
  'time:more': 'Mais',
  'time:timeZone': 'Fuso horário',
  'time:dateFormat': 'Formato da data',
  'time:dateFormatTip': 'O formato da data só muda as horas que aparecem na imagem ao vivo e nas gravações.',

  // Robot vacuums
  'robot:forward': 'Avançar',
  'robot:left': 'Virar à esquerda',
  'robot:right': 'Virar à direita',

  // The voice of a device
  'voice:language': 'Idioma',
  'voice:late': 'O dispositivo ainda não carregou este idioma. Tente novamente mais tarde.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Peças de desgaste',
  'consumables:edgeBrush': 'Escova lateral',
  'consumables:rollerBrush': 'Escova central',
  'consumables:filterElement': 'Filtro',
  'consumables:edgeBrushTip':
    'A escova lateral leva a sujeira dos cantos até à escova central. Gasta-se com o uso e passa a limpar pior. Troque-a após 180 horas de trabalho ou antes.',
  'consumables:rollerBrushTip':
    'A escova central recolhe a sujeira do chão. Gasta-se com o uso e passa a limpar pior. Troque-a após 300 horas de trabalho ou antes.',
  'consumables:filterElementTip':
    'O filtro retém o pó. Entope com o uso e o robô passa a limpar pior. Troque-o após 180 horas de trabalho ou antes.',
  'consumables:remaining': 'Restam {{percent}}%',
  'consumables:hoursLeft': { one: 'Resta cerca de 1 hora', other: 'Restam cerca de {{hours}} horas' },
  'consumables:replaced': 'Peça trocada',
  'consumables:resetTip': 'Começar a contar de novo para esta peça?',
  'consumables:reset': 'Reiniciar',
};

/*
 * Contains the Italian wording of the panel's own texts, one entry for a key of the English table.
 * The object is only data, and the English table serves purely as the source of its type.
 * Placeholders keep their English names inside the Italian sentences, where they may stand at
 * another place than in English. The tips speak to the user informally, as in "Controlla" and
 * "Riprova", so new texts should keep that tone.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const it: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Impostazioni',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline dalle ore {{time}}',
  'panel:newVersion': 'NUOVO',
  'panel:copy': 'Copia',
  'panel:updateFailedTip': 'Controlla che il dispositivo sia acceso e vicino al tuo Wi-Fi.',
  'panel:resetBegun': 'Il dispositivo è in fase di ripristino. Sarà offline per alcuni minuti.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Batteria',
  'panel:charging': 'In carica',
  'panel:hasPassword': 'Con password',
  'panel:wifiName': 'Nome della rete',
  'panel:passwordNotKept':
    'La rete è già impostata sul dispositivo. Non è stato possibile conservare la password su questo telefono.',
  'panel:noRights': 'Nessuna autorizzazione',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'Scheda SD',
  'panel:unread': 'Non letto',
  'panel:waiting': 'In attesa',
  'component:brightness': 'Livello sonoro',

  // Time zone and date format
  'time:more': 'Altre impostazioni',
  'time:timeZone': 'Fuso orario',
  'time:dateFormat': 'Formato della data',
  'time:dateFormatTip':
    'Il formato della data cambia solo gli orari nella visione in diretta e nelle registrazioni.',

  // Robot vacuums
  'robot:forward': 'Avanti',
  'robot:left': 'Gira a sinistra',
  'robot:right': 'Gira a destra',

  // The voice of a device
  'voice:language': 'Lingua',
  'voice:late': 'Il dispositivo non ha ancora caricato questa lingua. Riprova più tardi.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Parti soggette a usura',
  'consumables:edgeBrush': 'Spazzola laterale',
  'consumables:rollerBrush': 'Spazzola centrale',
  'consumables:filterElement': 'Filtro',
  'consumables:edgeBrushTip':
    'La spazzola laterale porta lo sporco dagli angoli alla spazzola centrale. Con l’uso si consuma e pulisce peggio. Sostituiscila dopo 180 ore di lavoro o prima.',
  'consumables:rollerBrushTip':
    'La spazzola centrale raccoglie lo sporco dal pavimento. Con l’uso si consuma e pulisce peggio. Sostituiscila dopo 300 ore di lavoro o prima.',
  'consumables:filterElementTip':
    'Il filtro trattiene la polvere. Con l’uso si intasa e il robot pulisce peggio. Sostituiscilo dopo 180 ore di lavoro o prima.',
  'consumables:remaining': 'Resta il {{percent}}%',
  'consumables:hoursLeft': { one: 'Resta circa 1\u00a0h', other: 'Restano circa {{hours}}\u00a0h' },
  'consumables:replaced': 'Ho sostituito la parte',
  'consumables:resetTip': 'Ricominciare il conteggio per questa parte?',
  'consumables:reset': 'Azzera',
};

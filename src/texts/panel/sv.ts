/*
 * Contains the Swedish texts for a device's panel, covering its state, the network, clock display,
 * driving a robot vacuum and looking after its worn parts. Callers reach a text by its prefixed
 * key, and the prefixes group the entries by subject. Remaining hours have a singular and a plural
 * form, the other entries are single strings. The imports are used for type checking alone.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Inställningar',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline sedan {{time}}',
  'panel:newVersion': 'NY',
  'panel:copy': 'Kopiera',
  'panel:updateFailedTip': 'Kontrollera att enheten är påslagen och nära ditt wifi.',
  'panel:resetBegun': 'Enheten återställs. Den är offline i några minuter.',
  'panel:wifi': 'Wifi',
  'panel:battery': 'Batteri',
  'panel:charging': 'Laddas',
  'panel:hasPassword': 'Med lösenord',
  'panel:wifiName': 'Nätverkets namn',
  'panel:passwordNotKept':
    'Enheten känner till nätverket. Lösenordet kunde inte sparas på den här telefonen.',
  'panel:noRights': 'Ingen behörighet',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD-kort',
  'panel:unread': 'Olästa',
  'panel:waiting': 'Väntar',
  'component:brightness': 'Ljudnivå',

  // Time zone and date format
  'time:more': 'Fler inställningar',
  'time:timeZone': 'Tidszon',
  'time:dateFormat': 'Datumformat',
  'time:dateFormatTip': 'Datumformatet ändrar bara tiderna i livevisningen och i inspelningar.',

  // Robot vacuums
  'robot:forward': 'Framåt',
  'robot:left': 'Sväng vänster',
  'robot:right': 'Sväng höger',

  // The voice of a device
  'voice:language': 'Språk',
  'voice:late': 'Enheten har inte läst in det här språket än. Försök igen senare.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Slitdelar',
  'consumables:edgeBrush': 'Sidoborste',
  'consumables:rollerBrush': 'Rullborste',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'Sidoborsten sopar smuts från hörnen till rullborsten. Den slits och städar då sämre. Byt den senast efter 180 arbetstimmar.',
  'consumables:rollerBrushTip':
    'Rullborsten tar upp smutsen från golvet. Den slits och städar då sämre. Byt den senast efter 300 arbetstimmar.',
  'consumables:filterElementTip':
    'Filtret håller kvar dammet. Det täpps till med tiden, och roboten städar då sämre. Byt det senast efter 180 arbetstimmar.',
  'consumables:remaining': '{{percent}}\u00a0% kvar',
  'consumables:hoursLeft': { one: 'Cirka 1 timme kvar', other: 'Cirka {{hours}} timmar kvar' },
  'consumables:replaced': 'Jag har bytt delen',
  'consumables:resetTip': 'Vill du börja räkna om för den här delen?',
  'consumables:reset': 'Återställ',
};

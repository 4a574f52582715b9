/*
 * Contains the Danish panel texts, keyed by the same names as the other languages so that one key
 * leads to the matching wording in each. The table is a constant literal, with no state and no
 * work beyond creating it. Slots in double braces mark where a time, a duration, a percentage or a
 * count goes, and the surrounding words are arranged for Danish.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const da: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Indstillinger',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline siden {{time}}',
  'panel:newVersion': 'NY',
  'panel:copy': 'Kopiér',
  'panel:updateFailedTip': 'Sørg for, at enheden er tændt og tæt på dit wi-fi.',
  'panel:resetBegun': 'Enheden nulstilles. Den er offline i et par minutter.',
  'panel:wifi': 'Wi-fi',
  'panel:battery': 'Batteri',
  'panel:charging': 'Lader op',
  'panel:hasPassword': 'Med adgangskode',
  'panel:wifiName': 'Netværkets navn',
  'panel:passwordNotKept': 'Enheden kender netværket. Adgangskoden kunne ikke gemmes på denne telefon.',
  'panel:noRights': 'Ingen rettigheder',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min.',
  'panel:hours': '{{hours}} t.',
  'panel:hoursAndMinutes': '{{hours}} t. {{minutes}} min.',
  'panel:memoryCard': 'SD-kort',
  'panel:unread': 'Ulæst',
  'panel:waiting': 'Venter på svar',
  'component:brightness': 'Lydstyrke',

  // Time zone and date format
  'time:more': 'Mere',
  'time:timeZone': 'Tidszone',
  'time:dateFormat': 'Datoformat',
  'time:dateFormatTip': 'Datoformatet ændrer kun tiderne i livevisningen og i optagelser.',

  // Robot vacuums
  'robot:forward': 'Fremad',
  'robot:left': 'Drej til venstre',
  'robot:right': 'Drej til højre',

  // The voice of a device
  'voice:language': 'Sprog',
  'voice:late': 'Enheden har ikke indlæst dette sprog endnu. Prøv igen senere.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Sliddele',
  'consumables:edgeBrush': 'Sidebørste',
  'consumables:rollerBrush': 'Rullebørste',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'Sidebørsten fejer snavs fra hjørnerne hen til rullebørsten. Den slides og gør så dårligere rent. Udskift den senest efter 180 driftstimer.',
  'consumables:rollerBrushTip':
    'Rullebørsten tager snavset op fra gulvet. Den slides og gør så dårligere rent. Udskift den senest efter 300 driftstimer.',
  'consumables:filterElementTip':
    'Filteret holder støvet tilbage. Det stopper til med tiden, og robotten gør så dårligere rent. Udskift det senest efter 180 driftstimer.',
  'consumables:remaining': '{{percent}}\u00a0% tilbage',
  'consumables:hoursLeft': { one: 'Ca. 1 time tilbage', other: 'Ca. {{hours}} timer tilbage' },
  'consumables:replaced': 'Jeg har udskiftet delen',
  'consumables:resetTip': 'Vil du begynde at tælle forfra for denne del?',
  'consumables:reset': 'Nulstil',
};

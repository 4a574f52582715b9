/*
 * Keeps the Dutch wording of the panel's own texts in a constant table keyed like the English one.
 * There is no code to run: the panel's values reach a text through the names in double braces,
 * which are therefore not translated. The declared type is worked out from the English table, so
 * that table decides which keys belong here. The user is addressed with the formal uw, and new
 * texts should do the same.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Dutch leaves uur unchanged after a number, so a single string does for the hours left: 1 gives
 * "Nog ongeveer 1 uur" and 5 gives "Nog ongeveer 5 uur". The short times use u instead, as in "2 u
 * 5 min". The tips refer to a brush as hem and to the filter as het, so the pronoun has to change
 * when a sentence is reused for another part. Their hour limits are fixed text, not placeholders.
 */
export const nl: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Instellingen',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline sinds {{time}}',
  'panel:newVersion': 'NIEUW',
  'panel:copy': 'Kopiëren',
  'panel:updateFailedTip': 'Controleer of het apparaat is ingeschakeld en dicht bij uw wifi staat.',
  'panel:resetBegun': 'Het apparaat wordt gereset. Het is enkele minuten offline.',
  'panel:wifi': 'Wifi',
  'panel:battery': 'Accu',
  'panel:charging': 'Wordt opgeladen',
  'panel:hasPassword': 'Met wachtwoord',
  'panel:wifiName': 'Naam van het netwerk',
  'panel:passwordNotKept':
    'Het apparaat kent het netwerk nu. Het wachtwoord kon niet op deze telefoon worden bewaard.',
  'panel:noRights': 'Geen rechten',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} u',
  'panel:hoursAndMinutes': '{{hours}} u {{minutes}} min',
  'panel:memoryCard': 'SD-kaart',
  'panel:unread': 'Ongelezen',
  'panel:waiting': 'Wacht op antwoord',
  'component:brightness': 'Geluidssterkte',

  // Time zone and date format
  'time:more': 'Meer',
  'time:timeZone': 'Tijdzone',
  'time:dateFormat': 'Datumnotatie',
  'time:dateFormatTip': 'De datumnotatie verandert alleen de tijden in het livebeeld en in opnamen.',

  // Robot vacuums
  'robot:forward': 'Vooruit',
  'robot:left': 'Linksom draaien',
  'robot:right': 'Rechtsom draaien',

  // The voice of a device
  'voice:language': 'Taal',
  'voice:late': 'Het apparaat heeft deze taal nog niet geladen. Probeer het later opnieuw.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Slijtdelen',
  'consumables:edgeBrush': 'Zijborstel',
  'consumables:rollerBrush': 'Rolborstel',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'De zijborstel veegt vuil uit de hoeken naar de rolborstel. Hij slijt door gebruik en maakt dan minder goed schoon. Vervang hem uiterlijk na 180 bedrijfsuren.',
  'consumables:rollerBrushTip':
    'De rolborstel neemt het vuil van de vloer op. Hij slijt door gebruik en maakt dan minder goed schoon. Vervang hem uiterlijk na 300 bedrijfsuren.',
  'consumables:filterElementTip':
    'Het filter houdt het stof tegen. Het raakt door gebruik verstopt, en de robot maakt dan minder goed schoon. Vervang het uiterlijk na 180 bedrijfsuren.',
  'consumables:remaining': 'Nog {{percent}}%',
  'consumables:hoursLeft': 'Nog ongeveer {{hours}} uur',
  'consumables:replaced': 'Ik heb het vervangen',
  'consumables:resetTip': 'De teller voor dit onderdeel opnieuw laten beginnen?',
  'consumables:reset': 'Resetten',
};

/*
 * Gives the Czech wording of the device panel as a single constant object with no base table
 * beneath it. A value is either one string or, where the count changes the grammar, a set of
 * strings named by plural category. The type built from the English table accepts both kinds, and
 * Czech uses a category that the Bulgarian and Danish tables do without.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * consumables:hoursLeft needs three forms, since Czech changes both verb and noun: 1 gives 'Zbývá
 * asi 1 hodina', 3 falls under few and gives 'Zbývají asi 3 hodiny', 5 falls under other and gives
 * 'Zbývá asi 5 hodin'. Without few, counts from 2 to 4 would have no correct wording. Units such
 * as 'h' and 'min' do not inflect, so the panel durations manage with one string each: hours 1 and
 * minutes 30 read '1 h 30 min'.
 */
export const cs: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Nastavení',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline od {{time}}',
  'panel:newVersion': 'NOVÉ',
  'panel:copy': 'Kopírovat',
  'panel:updateFailedTip': 'Zkontrolujte, že je zařízení zapnuté a v dosahu vaší Wi-Fi.',
  'panel:resetBegun': 'Zařízení se resetuje. Několik minut bude offline.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Baterie',
  'panel:charging': 'Nabíjí se',
  'panel:hasPassword': 'S heslem',
  'panel:wifiName': 'Název sítě',
  'panel:passwordNotKept': 'Zařízení síť zná. Její heslo se v tomto telefonu nepodařilo uložit.',
  'panel:noRights': 'Žádné oprávnění',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD karta',
  'panel:unread': 'Nepřečtené',
  'panel:waiting': 'Čeká',
  'component:brightness': 'Hlasitost',

  // Time zone and date format
  'time:more': 'Více',
  'time:timeZone': 'Časové pásmo',
  'time:dateFormat': 'Formát data',
  'time:dateFormatTip': 'Formát data mění jen časy v živém obrazu a v záznamech.',

  // Robot vacuums
  'robot:forward': 'Vpřed',
  'robot:left': 'Otočit doleva',
  'robot:right': 'Otočit doprava',

  // The voice of a device
  'voice:language': 'Jazyk',
  'voice:late': 'Zařízení tento jazyk ještě nenačetlo. Zkuste to znovu později.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Spotřební díly',
  'consumables:edgeBrush': 'Postranní kartáč',
  'consumables:rollerBrush': 'Hlavní kartáč',
  'consumables:filterElement': 'Filtr',
  'consumables:edgeBrushTip':
    'Postranní kartáč vymetá nečistoty z rohů k hlavnímu kartáči. Používáním se opotřebuje a uklízí hůř. Vyměňte ho po 180 hodinách práce nebo dřív.',
  'consumables:rollerBrushTip':
    'Hlavní kartáč sbírá nečistoty z podlahy. Používáním se opotřebuje a uklízí hůř. Vyměňte ho po 300 hodinách práce nebo dřív.',
  'consumables:filterElementTip':
    'Filtr zachycuje prach. Používáním se zanáší a robot pak uklízí hůř. Vyměňte ho po 180 hodinách práce nebo dřív.',
  'consumables:remaining': 'Zbývá {{percent}} %',
  'consumables:hoursLeft': {
    one: 'Zbývá asi 1 hodina',
    few: 'Zbývají asi {{hours}} hodiny',
    other: 'Zbývá asi {{hours}} hodin',
  },
  'consumables:replaced': 'Díl je vyměněný',
  'consumables:resetTip': 'Začít u tohoto dílu počítat znovu?',
  'consumables:reset': 'Vynulovat',
};

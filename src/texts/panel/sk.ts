/*
 * Supplies the Slovak wording of the device panel, from connection state and durations to vacuum
 * steering and replacement of worn parts. Entries are plain strings, except the remaining hours,
 * which come as a set of plural forms because the Slovak noun and verb change with the number. The
 * type-only imports serve the compiler and leave no run-time dependency.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Slovak plural rules put 1 under one, 2 to 4 under few, and whole numbers from 5 up, as well as
 * 0, under other. So 3 reads "Zostávajú asi 3 hodiny" and 5 reads "Zostáva asi 5 hodín". The one
 * form can spell out the digit because it covers just the number 1. The limits of 180 and 300
 * hours are fixed words inside the tips, not slots, so a new limit has to be typed into the text.
 */
export const sk: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Nastavenia',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline od {{time}}',
  'panel:newVersion': 'NOVÉ',
  'panel:copy': 'Kopírovať',
  'panel:updateFailedTip': 'Skontrolujte, či je zariadenie zapnuté a v dosahu vašej Wi-Fi.',
  'panel:resetBegun': 'Zariadenie sa resetuje. Niekoľko minút bude offline.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Batéria',
  'panel:charging': 'Nabíja sa',
  'panel:hasPassword': 'S heslom',
  'panel:wifiName': 'Názov siete',
  'panel:passwordNotKept': 'Zariadenie sieť pozná. Jej heslo sa v tomto telefóne nepodarilo uložiť.',
  'panel:noRights': 'Žiadne oprávnenie',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD karta',
  'panel:unread': 'Neprečítané',
  'panel:waiting': 'Čaká',
  'component:brightness': 'Hlasitosť',

  // Time zone and date format
  'time:more': 'Viac',
  'time:timeZone': 'Časové pásmo',
  'time:dateFormat': 'Formát dátumu',
  'time:dateFormatTip': 'Formát dátumu mení iba časy v živom obraze a v záznamoch.',

  // Robot vacuums
  'robot:forward': 'Dopredu',
  'robot:left': 'Otočiť doľava',
  'robot:right': 'Otočiť doprava',

  // The voice of a device
  'voice:language': 'Jazyk',
  'voice:late': 'Zariadenie tento jazyk ešte nenačítalo. Skúste to znova neskôr.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Spotrebné diely',
  'consumables:edgeBrush': 'Bočná kefa',
  'consumables:rollerBrush': 'Hlavná kefa',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'Bočná kefa vymetá nečistoty z rohov k hlavnej kefe. Používaním sa opotrebuje a upratuje horšie. Vymeňte ju po 180 hodinách práce alebo skôr.',
  'consumables:rollerBrushTip':
    'Hlavná kefa zbiera nečistoty z podlahy. Používaním sa opotrebuje a upratuje horšie. Vymeňte ju po 300 hodinách práce alebo skôr.',
  'consumables:filterElementTip':
    'Filter zachytáva prach. Používaním sa zanáša a robot potom upratuje horšie. Vymeňte ho po 180 hodinách práce alebo skôr.',
  'consumables:remaining': 'Zostáva {{percent}} %',
  'consumables:hoursLeft': {
    one: 'Zostáva asi 1 hodina',
    few: 'Zostávajú asi {{hours}} hodiny',
    other: 'Zostáva asi {{hours}} hodín',
  },
  'consumables:replaced': 'Diel je vymenený',
  'consumables:resetTip': 'Začať pri tomto diele počítať odznova?',
  'consumables:reset': 'Vynulovať',
};

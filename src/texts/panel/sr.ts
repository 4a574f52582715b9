/*
 * Provides the Serbian panel texts, written in Latin letters, for device status, network messages,
 * time settings, vacuum controls and wearing parts. A value is either one string or, for the hours
 * left, a group of plural forms. Nothing runs here beyond building the object, and the imported
 * types are gone after compilation.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * In Serbian the one form also covers numbers such as 21 and 31, though not 11, so it must keep
 * the {{hours}} slot rather than a written 1: 21 reads "Još oko 21 sat". The few form takes
 * endings 2 to 4 except 12 to 14, so 22 reads "22 sata", while 11 falls to other and reads "11
 * sati". passwordNotKept reports a half success: the device knows the network, but this phone
 * could not store the password.
 */
export const sr: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Podešavanja',
  'panel:offline': 'VAN MREŽE',
  'panel:offlineSince': 'Van mreže od {{time}}',
  'panel:newVersion': 'NOVO',
  'panel:copy': 'Kopiraj',
  'panel:updateFailedTip': 'Proverite da li je uređaj uključen i blizu vaše Wi-Fi mreže.',
  'panel:resetBegun': 'Uređaj se resetuje. Biće van mreže nekoliko minuta.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Baterija',
  'panel:charging': 'Puni se',
  'panel:hasPassword': 'Sa lozinkom',
  'panel:wifiName': 'Naziv mreže',
  'panel:passwordNotKept': 'Uređaj zna mrežu. Njena lozinka nije mogla da se sačuva na ovom telefonu.',
  'panel:noRights': 'Nema dozvole',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD kartica',
  'panel:unread': 'Nepročitano',
  'panel:waiting': 'Čeka se…',
  'component:brightness': 'Jačina zvuka',

  // Time zone and date format
  'time:more': 'Više',
  'time:timeZone': 'Vremenska zona',
  'time:dateFormat': 'Format datuma',
  'time:dateFormatTip': 'Format datuma menja samo vreme u prikazu uživo i na snimcima.',

  // Robot vacuums
  'robot:forward': 'Napred',
  'robot:left': 'Skreni levo',
  'robot:right': 'Skreni desno',

  // The voice of a device
  'voice:language': 'Jezik',
  'voice:late': 'Uređaj još nije učitao ovaj jezik. Pokušajte ponovo kasnije.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Potrošni delovi',
  'consumables:edgeBrush': 'Bočna četka',
  'consumables:rollerBrush': 'Glavna četka',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'Bočna četka izbacuje prljavštinu iz uglova ka glavnoj četki. Vremenom se haba i lošije čisti. Zamenite je posle 180 sati rada ili ranije.',
  'consumables:rollerBrushTip':
    'Glavna četka skuplja prljavštinu sa poda. Vremenom se haba i lošije čisti. Zamenite je posle 300 sati rada ili ranije.',
  'consumables:filterElementTip':
    'Filter zadržava prašinu. Vremenom se zapuši i robot tada lošije čisti. Zamenite ga posle 180 sati rada ili ranije.',
  'consumables:remaining': 'Preostalo {{percent}}%',
  'consumables:hoursLeft': {
    one: 'Još oko {{hours}} sat',
    few: 'Još oko {{hours}} sata',
    other: 'Još oko {{hours}} sati',
  },
  'consumables:replaced': 'Deo je zamenjen',
  'consumables:resetTip': 'Početi brojanje iznova za ovaj deo?',
  'consumables:reset': 'Vrati na nulu',
};

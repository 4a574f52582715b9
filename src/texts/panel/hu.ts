/*
 * Carries the Hungarian wording of the panel's own texts under the same keys as the English table.
 * Nothing is computed here: the object is constant, and its placeholders are left for whoever
 * shows the text to fill in. The type parameter typeof en links the object to the English keys, so
 * a key is renamed in both places together. The sentences use the formal form of address
 * throughout the tips.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Hungarian keeps a noun in the singular after a number, so the hours left need no plural forms: 1
 * gives "Még kb. 1 óra" and 5 gives "Még kb. 5 óra". In the offline text the word óta follows the
 * time as a separate word, so no ending has to be fitted to the value, as in "Offline 14:30 óta".
 * Keep placeholders free of attached endings, because the right ending would depend on the value.
 */
export const hu: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Beállítások',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline {{time}} óta',
  'panel:newVersion': 'ÚJ',
  'panel:copy': 'Másolás',
  'panel:updateFailedTip':
    'Ellenőrizze, hogy az eszköz be van-e kapcsolva, és közel van-e a Wi-Fi-hálózathoz.',
  'panel:resetBegun': 'Az eszköz visszaállítása folyamatban van. Néhány percig offline lesz.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Akkumulátor',
  'panel:charging': 'Töltés',
  'panel:hasPassword': 'Jelszóval',
  'panel:wifiName': 'Hálózat neve',
  'panel:passwordNotKept':
    'Az eszköz megkapta a hálózatot. A jelszót nem sikerült megőrizni ezen a telefonon.',
  'panel:noRights': 'Nincs jogosultság',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD-kártya',
  'panel:unread': 'Olvasatlan',
  'panel:waiting': 'Függőben',
  'component:brightness': 'Hangszint',

  // Time zone and date format
  'time:more': 'Továbbiak',
  'time:timeZone': 'Időzóna',
  'time:dateFormat': 'Dátumformátum',
  'time:dateFormatTip': 'A dátumformátum csak az élő képen és a felvételeken látható időt módosítja.',

  // Robot vacuums
  'robot:forward': 'Előre',
  'robot:left': 'Fordulás balra',
  'robot:right': 'Fordulás jobbra',

  // The voice of a device
  'voice:language': 'Nyelv',
  'voice:late': 'Az eszköz még nem töltötte be ezt a nyelvet. Próbálja meg újra később.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Kopó alkatrészek',
  'consumables:edgeBrush': 'Oldalkefe',
  'consumables:rollerBrush': 'Hengerkefe',
  'consumables:filterElement': 'Szűrő',
  'consumables:edgeBrushTip':
    'Az oldalkefe a sarkokból a hengerkeféhez söpri a piszkot. Használat közben elkopik, és kevésbé jól tisztít. Cserélje ki 180 üzemóra után vagy hamarabb.',
  'consumables:rollerBrushTip':
    'A hengerkefe felszedi a piszkot a padlóról. Használat közben elkopik, és kevésbé jól tisztít. Cserélje ki 300 üzemóra után vagy hamarabb.',
  'consumables:filterElementTip':
    'A szűrő megfogja a port. Használat közben eltömődik, és a robot kevésbé jól tisztít. Cserélje ki 180 üzemóra után vagy hamarabb.',
  'consumables:remaining': '{{percent}}% van hátra',
  'consumables:hoursLeft': 'Még kb. {{hours}} óra',
  'consumables:replaced': 'Kicseréltem',
  'consumables:resetTip': 'Elölről kezdi a számlálást ennél az alkatrésznél?',
  'consumables:reset': 'Nullázás',
};

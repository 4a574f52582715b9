/*
 * Offers the Polish wording of the panel's own texts, as constant data under the English keys. The
 * type is taken from the English table, yet it leaves room for plural forms that English does not
 * have, which this language uses once. Values are inserted at the names in double braces, and
 * those names are the same in all the tables shown. The tips address the user informally, as in
 * "Sprawdź" and "Wymień".
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The hours left need a third form, few, because both verb and noun change: "Pozostała około 1
 * godzina", "Pozostały około 3 godziny", "Pozostało około 5 godzin". Dropping few would leave 3
 * with the wording meant for 5, which is wrong in Polish. The short times avoid the matter with
 * the abbreviation godz., which stays the same for 1, 3 and 5. In the tips, "ją" refers to a brush
 * and "go" to the filter.
 */
export const pl: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Ustawienia',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline od {{time}}',
  'panel:newVersion': 'NOWE',
  'panel:copy': 'Kopiuj',
  'panel:updateFailedTip': 'Sprawdź, czy urządzenie jest włączone i znajduje się blisko routera Wi-Fi.',
  'panel:resetBegun': 'Trwa resetowanie urządzenia. Przez kilka minut będzie ono offline.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Bateria',
  'panel:charging': 'Ładowanie',
  'panel:hasPassword': 'Z hasłem',
  'panel:wifiName': 'Nazwa sieci',
  'panel:passwordNotKept': 'Urządzenie zna sieć. Jej hasła nie udało się zachować na tym telefonie.',
  'panel:noRights': 'Brak uprawnień',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} godz.',
  'panel:hoursAndMinutes': '{{hours}} godz. {{minutes}} min',
  'panel:memoryCard': 'Karta SD',
  'panel:unread': 'Nieprzeczytane',
  'panel:waiting': 'Oczekuje',
  'component:brightness': 'Głośność',

  // Time zone and date format
  'time:more': 'Więcej',
  'time:timeZone': 'Strefa czasowa',
  'time:dateFormat': 'Format daty',
  'time:dateFormatTip': 'Format daty zmienia tylko czas w podglądzie na żywo i na nagraniach.',

  // Robot vacuums
  'robot:forward': 'Do przodu',
  'robot:left': 'Skręć w lewo',
  'robot:right': 'Skręć w prawo',

  // The voice of a device
  'voice:language': 'Język',
  'voice:late': 'Urządzenie nie wczytało jeszcze tego języka. Spróbuj ponownie później.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Części eksploatacyjne',
  'consumables:edgeBrush': 'Szczotka boczna',
  'consumables:rollerBrush': 'Szczotka główna',
  'consumables:filterElement': 'Filtr',
  'consumables:edgeBrushTip':
    'Szczotka boczna wymiata brud z kątów pod szczotkę główną. Z czasem się zużywa i sprząta gorzej. Wymień ją po 180 godzinach pracy lub wcześniej.',
  'consumables:rollerBrushTip':
    'Szczotka główna zbiera brud z podłogi. Z czasem się zużywa i sprząta gorzej. Wymień ją po 300 godzinach pracy lub wcześniej.',
  'consumables:filterElementTip':
    'Filtr zatrzymuje kurz. Z czasem się zapycha i robot sprząta gorzej. Wymień go po 180 godzinach pracy lub wcześniej.',
  'consumables:remaining': 'Pozostało {{percent}}%',
  'consumables:hoursLeft': {
    one: 'Pozostała około 1 godzina',
    few: 'Pozostały około {{hours}} godziny',
    other: 'Pozostało około {{hours}} godzin',
  },
  'consumables:replaced': 'Część wymieniona',
  'consumables:resetTip': 'Rozpocząć liczenie od nowa dla tej części?',
  'consumables:reset': 'Wyzeruj',
};

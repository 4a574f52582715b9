/*
 * Supplies the Finnish wording for the panel's own texts, keyed like the English table. It is
 * plain data: a text is looked up by its key, and values such as a time or a percentage take the
 * place of the names in double braces. Those names must match the English ones letter for letter,
 * since a translated name would no longer fit the value meant for it. The declared type is derived
 * from the English table.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The hours left are one plain string here, although English has a one and an other form. The type
 * accepts both shapes, and the short unit t does not change with the number: 1 gives "Noin 1 t
 * jäljellä" and 5 gives "Noin 5 t jäljellä". Spelling the unit out would call for separate forms.
 * The charging text stands in place of the battery name, so it has to make sense alone.
 */
export const fi: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Asetukset',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline klo {{time}} alkaen',
  'panel:newVersion': 'UUSI',
  'panel:copy': 'Kopioi',
  'panel:updateFailedTip': 'Varmista, että laite on päällä ja lähellä Wi-Fi-verkkoasi.',
  'panel:resetBegun': 'Laitetta nollataan. Se on offline-tilassa muutaman minuutin.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Akku',
  'panel:charging': 'Latautuu',
  'panel:hasPassword': 'Salasanalla',
  'panel:wifiName': 'Verkon nimi',
  'panel:passwordNotKept': 'Laite sai verkon tiedot. Verkon salasanaa ei voitu säilyttää tässä puhelimessa.',
  'panel:noRights': 'Ei oikeuksia',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} t',
  'panel:hoursAndMinutes': '{{hours}} t {{minutes}} min',
  'panel:memoryCard': 'SD-kortti',
  'panel:unread': 'Lukematta',
  'panel:waiting': 'Odottaa',
  'component:brightness': 'Äänitaso',

  // Time zone and date format
  'time:more': 'Lisäasetukset',
  'time:timeZone': 'Aikavyöhyke',
  'time:dateFormat': 'Päivämäärän muoto',
  'time:dateFormatTip': 'Päivämäärän muoto muuttaa vain livekuvassa ja tallenteissa näkyvät ajat.',

  // Robot vacuums
  'robot:forward': 'Eteenpäin',
  'robot:left': 'Käänny vasemmalle',
  'robot:right': 'Käänny oikealle',

  // The voice of a device
  'voice:language': 'Kieli',
  'voice:late': 'Laite ei ole vielä ladannut tätä kieltä. Yritä myöhemmin uudelleen.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Kuluvat osat',
  'consumables:edgeBrush': 'Sivuharja',
  'consumables:rollerBrush': 'Telaharja',
  'consumables:filterElement': 'Suodatin',
  'consumables:edgeBrushTip':
    'Sivuharja lakaisee lian nurkista telaharjalle. Se kuluu käytössä ja puhdistaa silloin huonommin. Vaihda se 180 käyttötunnin jälkeen tai aiemmin.',
  'consumables:rollerBrushTip':
    'Telaharja kerää lian lattialta. Se kuluu käytössä ja puhdistaa silloin huonommin. Vaihda se 300 käyttötunnin jälkeen tai aiemmin.',
  'consumables:filterElementTip':
    'Suodatin pidättää pölyn. Se tukkeutuu käytössä, ja robotti puhdistaa silloin huonommin. Vaihda se 180 käyttötunnin jälkeen tai aiemmin.',
  'consumables:remaining': '{{percent}} % jäljellä',
  'consumables:hoursLeft': 'Noin {{hours}} t jäljellä',
  'consumables:replaced': 'Vaihdoin sen',
  'consumables:resetTip': 'Aloitetaanko tämän osan laskenta alusta?',
  'consumables:reset': 'Nollaa',
};

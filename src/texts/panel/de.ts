/*
 * Defines the German texts of the device panel in one object that depends on no other table at run
 * time. Its keys are grouped by a prefix before the colon, which is simply part of the key string
 * and creates no nesting. The English table serves as the model for the type, yet a single entry
 * may still choose between a plain string and plural forms, as the hours left do here.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Einstellungen',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline seit {{time}}',
  'panel:newVersion': 'NEU',
  'panel:copy': 'Kopieren',
  'panel:updateFailedTip':
    'Bitte prüfen Sie, ob das Gerät eingeschaltet ist und in der Nähe Ihres WLANs steht.',
  'panel:resetBegun': 'Das Gerät wird zurückgesetzt. Es ist einige Minuten lang offline.',
  'panel:wifi': 'WLAN',
  'panel:battery': 'Akku',
  'panel:charging': 'Wird geladen',
  'panel:hasPassword': 'Mit Passwort',
  'panel:wifiName': 'Name des Netzwerks',
  'panel:passwordNotKept':
    'Das Gerät kennt jetzt das Netzwerk. Das Passwort konnte auf diesem Telefon nicht gespeichert werden.',
  'panel:noRights': 'Keine Berechtigung',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD-Karte',
  'panel:unread': 'Ungelesen',
  'panel:waiting': 'Ausstehend',
  'component:brightness': 'Lautstärke',

  // Time zone and date format
  'time:more': 'Weitere Einstellungen',
  'time:timeZone': 'Zeitzone',
  'time:dateFormat': 'Datumsformat',
  'time:dateFormatTip':
    'Das Datumsformat ändert nur die Zeitangaben in der Live-Ansicht und in Aufzeichnungen.',

  // Robot vacuums
  'robot:forward': 'Vorwärts',
  'robot:left': 'Nach links drehen',
  'robot:right': 'Nach rechts drehen',

  // The voice of a device
  'voice:language': 'Sprache',
  'voice:late': 'Das Gerät hat diese Sprache noch nicht geladen. Bitte versuchen Sie es später noch einmal.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Verschleißteile',
  'consumables:edgeBrush': 'Seitenbürste',
  'consumables:rollerBrush': 'Hauptbürste',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'Die Seitenbürste kehrt den Schmutz aus den Ecken zur Hauptbürste. Sie nutzt sich ab und reinigt dann schlechter. Bitte tauschen Sie sie spätestens nach 180 Betriebsstunden aus.',
  'consumables:rollerBrushTip':
    'Die Hauptbürste nimmt den Schmutz vom Boden auf. Sie nutzt sich ab und reinigt dann schlechter. Bitte tauschen Sie sie spätestens nach 300 Betriebsstunden aus.',
  'consumables:filterElementTip':
    'Der Filter hält den Staub zurück. Er setzt sich mit der Zeit zu, und der Roboter reinigt dann schlechter. Bitte tauschen Sie ihn spätestens nach 180 Betriebsstunden aus.',
  'consumables:remaining': 'Noch {{percent}}\u00a0%',
  'consumables:hoursLeft': 'Noch etwa {{hours}}\u00a0Std.',
  'consumables:replaced': 'Ich habe das Teil getauscht',
  'consumables:resetTip': 'Soll die Zählung für dieses Teil neu beginnen?',
  'consumables:reset': 'Zurücksetzen',
};

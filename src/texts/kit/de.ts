import { de as common } from '../common/de';
import type { Translation } from '../translation';
import type { en } from './en';

export const de: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Hinweis',
  'component:cancel': 'Abbrechen',
  'component:confirm': 'Bestätigen',
  'component:save': 'Speichern',
  'component:delete': 'Löschen',
  'component:refresh': 'Neu laden',
  'component:loading': 'Wird geladen',
  'component:none': 'Keine Neuigkeiten',
  'component:networkError': 'Netzwerkfehler.',
  'component:network_error': 'Netzwerkfehler. Bitte versuchen Sie es später noch einmal.',
  'common:saveSuccess': 'Gespeichert.',
  'common:exit': 'Verlassen',
  'common:unsaved':
    'Sie haben Ihre Einstellungen nicht gespeichert. Möchten Sie die Seite wirklich verlassen?',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Dieses Gerät gehört bereits zu dem Zuhause, dem Sie beigetreten sind.',
  'component:message_personal_join_home_already_joined_toast':
    'Diese Person ist bereits Mitglied in Ihrem Zuhause.',
  'share:userNotExist': 'Benutzer nicht gefunden',

  // Names
  name_signs: 'Ein Name kann diese Zeichen nicht enthalten: {{signs}}',
  name_letters:
    'Ein Name kann lateinische Buchstaben, chinesische Schriftzeichen, Ziffern, Leerzeichen und {{signs}} enthalten',
  name_length: 'Dieser Name ist zu lang. Möglich sind höchstens {{number}} Zeichen.',

  // State of a device
  'help:offlineTip': 'Offline',

  // Units beside the numbers of a wheel
  'timing:hour': 'Std.',
  'timing:minute': 'Min.',

  // Days, as a calendar heads its columns
  'common:sun': 'So',
  'common:mon': 'Mo',
  'common:tue': 'Di',
  'common:wed': 'Mi',
  'common:thu': 'Do',
  'common:fri': 'Fr',
  'common:sat': 'Sa',
};

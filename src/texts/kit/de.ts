/*
 * Combines the common German strings with the German wording that dialogs, name checks, device
 * state, calendars and invitations have in common. The result is a single constant without
 * functions or changing state, put together when the module loads. The compiler holds it against
 * the English table through types alone, so no English string is pulled in by these imports.
 */
import { de as common } from '../common/de';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Word order may differ from English as long as each slot survives: name_letters puts {{signs}}
 * before the closing verb, so the signs - and _ would land in '... Leerzeichen und - _ enthalten'.
 * Text after a slot is therefore part of the sentence and must not be cut. 'share:region' is
 * 'Land' because the English note describes it as the country of a phone number. The wording
 * addresses the user formally with 'Sie', which new entries should match. Keys below override
 * equal ones from the spread above them.
 */
export const de: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Abbrechen',
  'component:confirm': 'Bestätigen',
  'component:refresh': 'Neu laden',
  common_no_devices: 'Keine Geräte',
  'common:selectAll': 'Alle auswählen',
  'component:loading': 'Wird geladen',
  'component:none': 'Keine Neuigkeiten',
  'component:networkError': 'Netzwerkfehler.',
  'component:network_error': 'Netzwerkfehler. Bitte versuchen Sie es später noch einmal.',
  'common:saveSuccess': 'Gespeichert.',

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
  device_gone: 'Dieses Gerät ist nicht mehr in Ihrem Konto.',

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

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefonnummer',
  'share:email': 'E-Mail-Adresse',
  'share:wrongPhone': 'Bitte geben Sie eine gültige Mobilnummer ein.',
  'share:wrongEmail': 'Ungültige E-Mail-Adresse',
  'share:region': 'Land',
  'share:alreadyInvited': 'Die Einladung wurde gesendet.',
  'share:inviteFailed': 'Die Einladung ist fehlgeschlagen.',
  'share:accept': 'Annehmen',
  'share:accepted': 'Angenommen',
  'share:expired': 'Einladung abgelaufen',
  'share:askToDisinvite': 'Möchten Sie Ihre Einladung wirklich widerrufen?',
  'share:disinvited': 'Einladung widerrufen',
  'share:disinviteFailed': 'Die Einladung konnte nicht widerrufen werden.',
  'share:userGone': 'Diesen Benutzer gibt es nicht.',
  'share:tooManyRequests': 'Zu viele Anfragen gesendet. Bitte versuchen Sie es morgen noch einmal.',
  'share:sharedBy': 'Freigegeben von {{name}}',
};

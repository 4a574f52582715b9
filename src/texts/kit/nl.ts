/*
 * Supplies the Dutch texts as a single table of strings by key, with those of ../common/nl as its
 * base and the entries here added on top. The merge happens while the module loads, so the common
 * table has to be evaluated first, which the import ensures. English enters as a type only: the
 * compiler uses it to check this table, and nothing of it remains at run time.
 */
import { nl as common } from '../common/nl';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * In name_letters the {{signs}} marker stands before the closing verb "bevatten", so whatever
 * replaces it must read as part of a running sentence, not as its end. For {{number}}, 20 gives
 * "Hij kan hoogstens 20 tekens hebben." Marker names are not translated. "u" as the hour unit is
 * short for uur, whereas in the sentences it is the formal "you" used throughout. Keep the spread
 * on top, since an entry overrides a common string only by coming after it.
 */
export const nl: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Annuleren',
  'component:confirm': 'Bevestigen',
  'component:refresh': 'Vernieuwen',
  common_no_devices: 'Geen apparaten',
  'common:selectAll': 'Alles selecteren',
  'component:loading': 'Laden',
  'component:none': 'Niets nieuws',
  'component:networkError': 'Netwerkfout.',
  'component:network_error': 'Netwerkfout. Probeer het later opnieuw.',
  'common:saveSuccess': 'Bewaren gelukt.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Dit apparaat hoort al bij de woning waar u lid van bent geworden.',
  'component:message_personal_join_home_already_joined_toast': 'Deze persoon is al lid van uw woning.',
  'share:userNotExist': 'Gebruiker niet gevonden',

  // Names
  name_signs: 'Een naam kan deze tekens niet bevatten: {{signs}}',
  name_letters: 'Een naam kan Latijnse letters, Chinese tekens, cijfers, spaties en {{signs}} bevatten',
  name_length: 'Deze naam is te lang. Hij kan hoogstens {{number}} tekens hebben.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Dit apparaat staat niet meer in uw account.',

  // Units beside the numbers of a wheel
  'timing:hour': 'u',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Zo',
  'common:mon': 'Ma',
  'common:tue': 'Di',
  'common:wed': 'Wo',
  'common:thu': 'Do',
  'common:fri': 'Vr',
  'common:sat': 'Za',

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefoonnummer',
  'share:email': 'E-mailadres',
  'share:wrongPhone': 'Voer een geldig mobiel nummer in.',
  'share:wrongEmail': 'Ongeldig e-mailadres',
  'share:region': 'Land',
  'share:alreadyInvited': 'De uitnodiging is verstuurd.',
  'share:inviteFailed': 'Uitnodigen is mislukt.',
  'share:accept': 'Accepteren',
  'share:accepted': 'Geaccepteerd',
  'share:expired': 'Uitnodiging verlopen',
  'share:askToDisinvite': 'Weet u zeker dat u uw uitnodiging wilt intrekken?',
  'share:disinvited': 'Uitnodiging ingetrokken',
  'share:disinviteFailed': 'De uitnodiging kon niet worden ingetrokken.',
  'share:userGone': 'Deze gebruiker bestaat niet.',
  'share:tooManyRequests': 'Te veel verzoeken verstuurd. Probeer het morgen opnieuw.',
  'share:sharedBy': 'Gedeeld door {{name}}',
};

import { nl as common } from '../common/nl';
import type { Translation } from '../translation';
import type { en } from './en';

export const nl: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Opmerking',
  'component:cancel': 'Annuleren',
  'component:confirm': 'Bevestigen',
  'component:save': 'Opslaan',
  'component:delete': 'Verwijderen',
  'component:refresh': 'Vernieuwen',
  'component:loading': 'Laden',
  'component:none': 'Niets nieuws',
  'component:networkError': 'Netwerkfout.',
  'component:network_error': 'Netwerkfout. Probeer het later opnieuw.',
  'common:saveSuccess': 'Bewaren gelukt.',
  'common:exit': 'Verlaten',
  'common:unsaved': 'U hebt uw instellingen niet opgeslagen. Weet u zeker dat u de pagina wilt verlaten?',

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
};

/*
 * Joins the common Swedish texts with the Swedish wording for dialogs, names, devices, weekdays
 * and invitations, and exports the result as one flat object. Values from the common table are
 * copied in at load time, so readers need just this one object for both sets. The annotation ties
 * the table to the shape of the English one at compile time and leaves no trace at run time.
 */
import { sv as common } from '../common/sv';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Entries written after the spread replace common ones with the same key, so their position
 * matters. name_length needs no plural forms, since 'tecken' is the same in singular and plural: 1
 * gives 'högst 1 tecken' and 20 gives 'högst 20 tecken'. name_signs lists what a name must not
 * contain, whereas name_letters lists what it may contain; both use the slot {{signs}}, so the two
 * lists must not be mixed up. The user is addressed as 'du', unlike the formal address in some
 * other languages.
 */
export const sv: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Avbryt',
  'component:confirm': 'Bekräfta',
  'component:refresh': 'Uppdatera',
  common_no_devices: 'Inga enheter',
  'common:selectAll': 'Välj alla',
  'component:loading': 'läser in',
  'component:none': 'Inget nytt',
  'component:networkError': 'Nätverksfel.',
  'component:network_error': 'Nätverksfel. Försök igen senare.',
  'common:saveSuccess': 'Sparat.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Den här enheten finns redan i hemmet som du gått med i.',
  'component:message_personal_join_home_already_joined_toast': 'Den här personen är redan medlem i ditt hem.',
  'share:userNotExist': 'Användaren hittades inte',

  // Names
  name_signs: 'Ett namn kan inte innehålla de här tecknen: {{signs}}',
  name_letters:
    'Ett namn kan innehålla latinska bokstäver, kinesiska tecken, siffror, mellanslag och {{signs}}',
  name_length: 'Namnet är för långt. Det kan ha högst {{number}} tecken.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Den här enheten finns inte längre i ditt konto.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Sön',
  'common:mon': 'Mån',
  'common:tue': 'Tis',
  'common:wed': 'Ons',
  'common:thu': 'Tor',
  'common:fri': 'Fre',
  'common:sat': 'Lör',

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefonnummer',
  'share:email': 'E-postadress',
  'share:wrongPhone': 'Ange ett giltigt mobilnummer.',
  'share:wrongEmail': 'Ogiltig e-postadress',
  'share:region': 'Land',
  'share:alreadyInvited': 'Inbjudan har skickats.',
  'share:inviteFailed': 'Det gick inte att bjuda in.',
  'share:accept': 'Acceptera',
  'share:accepted': 'Accepterad',
  'share:expired': 'Inbjudan har gått ut',
  'share:askToDisinvite': 'Vill du verkligen dra tillbaka inbjudan?',
  'share:disinvited': 'Inbjudan är tillbakadragen',
  'share:disinviteFailed': 'Inbjudan kunde inte dras tillbaka.',
  'share:userGone': 'Den här användaren finns inte.',
  'share:tooManyRequests': 'För många förfrågningar har skickats. Försök igen i morgon.',
  'share:sharedBy': 'Delad av {{name}}',
};

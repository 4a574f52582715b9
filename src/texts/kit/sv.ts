import { sv as common } from '../common/sv';
import type { Translation } from '../translation';
import type { en } from './en';

export const sv: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Meddelande',
  'component:cancel': 'Avbryt',
  'component:confirm': 'Bekräfta',
  'component:save': 'Spara',
  'component:delete': 'Radera',
  'component:refresh': 'Uppdatera',
  'component:loading': 'läser in',
  'component:none': 'Inget nytt',
  'component:networkError': 'Nätverksfel.',
  'component:network_error': 'Nätverksfel. Försök igen senare.',
  'common:saveSuccess': 'Sparat.',
  'common:exit': 'Lämna',
  'common:unsaved': 'Du har inte sparat dina inställningar. Vill du verkligen lämna sidan?',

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
};

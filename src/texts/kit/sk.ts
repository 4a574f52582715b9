import { sk as common } from '../common/sk';
import type { Translation } from '../translation';
import type { en } from './en';

export const sk: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Oznámenie',
  'component:cancel': 'Zrušiť',
  'component:confirm': 'Potvrdiť',
  'component:save': 'Uložiť',
  'component:delete': 'Odstrániť',
  'component:refresh': 'Obnoviť',
  'component:loading': 'Načítavanie',
  'component:none': 'Žiadne novinky',
  'component:networkError': 'Chyba siete.',
  'component:network_error': 'Chyba siete. Skúste to znova neskôr.',
  'common:saveSuccess': 'Úspešne uložené.',
  'common:exit': 'Odísť',
  'common:unsaved': 'Nastavenia ste neuložili. Naozaj chcete odísť?',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Toto zariadenie už je v domácnosti, do ktorej patríte.',
  'component:message_personal_join_home_already_joined_toast': 'Tento člen už vo vašej domácnosti je.',
  'share:userNotExist': 'Používateľ sa nenašiel',

  // Names
  name_signs: 'Názov nemôže obsahovať tieto znaky: {{signs}}',
  name_letters: 'Názov môže obsahovať písmená latinky, čínske znaky, číslice, medzery a {{signs}}',
  name_length: 'Tento názov je príliš dlhý. Môže mať najviac {{number}} znakov.',

  // State of a device
  'help:offlineTip': 'Offline',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Ned',
  'common:mon': 'Pon',
  'common:tue': 'Uto',
  'common:wed': 'Str',
  'common:thu': 'Štv',
  'common:fri': 'Pia',
  'common:sat': 'Sob',
};

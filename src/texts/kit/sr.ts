import { sr as common } from '../common/sr';
import type { Translation } from '../translation';
import type { en } from './en';

export const sr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Obaveštenje',
  'component:cancel': 'Otkaži',
  'component:confirm': 'Potvrdi',
  'component:save': 'Sačuvaj',
  'component:delete': 'Obriši',
  'component:refresh': 'Osveži',
  'component:loading': 'Učitava se',
  'component:none': 'Nema novosti',
  'component:networkError': 'Greška mreže.',
  'component:network_error': 'Greška mreže. Pokušajte ponovo kasnije.',
  'common:saveSuccess': 'Sačuvano.',
  'common:exit': 'Izađi',
  'common:unsaved': 'Niste sačuvali podešavanja. Da li ste sigurni da želite da izađete?',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Ovaj uređaj je već u domu kojem pripadate.',
  'component:message_personal_join_home_already_joined_toast': 'Ovaj član je već u vašem domu.',
  'share:userNotExist': 'Korisnik nije pronađen',

  // Names
  name_signs: 'Naziv ne može da sadrži ove znakove: {{signs}}',
  name_letters: 'Naziv može da sadrži latinična slova, kineske znakove, cifre, razmake i {{signs}}',
  name_length: 'Ovaj naziv je predugačak. Najveći broj znakova: {{number}}.',

  // State of a device
  'help:offlineTip': 'Van mreže',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Ned',
  'common:mon': 'Pon',
  'common:tue': 'Uto',
  'common:wed': 'Sre',
  'common:thu': 'Čet',
  'common:fri': 'Pet',
  'common:sat': 'Sub',
};

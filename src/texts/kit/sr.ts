import { sr as common } from '../common/sr';
import type { Translation } from '../translation';
import type { en } from './en';

export const sr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Otkaži',
  'component:confirm': 'Potvrdi',
  'component:refresh': 'Osveži',
  common_no_devices: 'Nema uređaja',
  'common:selectAll': 'Izaberi sve',
  'component:loading': 'Učitava se',
  'component:none': 'Nema novosti',
  'component:networkError': 'Greška mreže.',
  'component:network_error': 'Greška mreže. Pokušajte ponovo kasnije.',
  'common:saveSuccess': 'Sačuvano.',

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
  device_gone: 'Ovaj uređaj više nije na vašem nalogu.',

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

  // People, their accounts, and what they are invited to
  'share:phone': 'Broj telefona',
  'share:email': 'E-pošta',
  'share:wrongPhone': 'Unesite ispravan broj mobilnog telefona',
  'share:wrongEmail': 'Nevažeća adresa e-pošte',
  'share:region': 'Region',
  'share:alreadyInvited': 'Pozivnica je poslata',
  'share:inviteFailed': 'Slanje pozivnice nije uspelo',
  'share:accept': 'Prihvati',
  'share:accepted': 'Prihvaćeno',
  'share:expired': 'Pozivnica je istekla',
  'share:askToDisinvite': 'Da li ste sigurni da želite da povučete pozivnicu?',
  'share:disinvited': 'Pozivnica je povučena',
  'share:disinviteFailed': 'Povlačenje pozivnice nije uspelo',
  'share:userGone': 'Ovaj korisnik ne postoji',
  'share:tooManyRequests': 'Poslali ste previše zahteva. Pokušajte ponovo sutra.',
  'share:sharedBy': 'Deli ga {{name}}',
};

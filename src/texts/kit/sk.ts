/*
 * Supplies the shared interface texts in Slovak as one object, made of the common Slovak entries
 * and the ones written here. The object is put together when the module is loaded and involves no
 * function calls. Its type is derived from the English table, which is imported for types alone
 * and so is not loaded at run time through this import.
 */
import { sk as common } from '../common/sk';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Keys with a colon need quotes, while name_signs and its like are valid identifiers and go
 * without. component:networkError and component:network_error are two separate keys: the first
 * just names the error, the second also asks the user to try again later, so neither can stand in
 * for the other. share:sharedBy makes the name the subject of the sentence, so it can be inserted
 * in its basic form. Texts address the user formally, as in 'Skúste'; new ones should match.
 */
export const sk: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Zrušiť',
  'component:confirm': 'Potvrdiť',
  'component:refresh': 'Obnoviť',
  common_no_devices: 'Žiadne zariadenie',
  'common:selectAll': 'Vybrať všetko',
  'component:loading': 'Načítavanie',
  'component:none': 'Žiadne novinky',
  'component:networkError': 'Chyba siete.',
  'component:network_error': 'Chyba siete. Skúste to znova neskôr.',
  'common:saveSuccess': 'Úspešne uložené.',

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
  device_gone: 'Toto zariadenie už vo vašom účte nie je.',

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

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefónne číslo',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Zadajte správne číslo mobilného telefónu',
  'share:wrongEmail': 'Neplatná e-mailová adresa',
  'share:region': 'Región',
  'share:alreadyInvited': 'Pozvánka bola odoslaná',
  'share:inviteFailed': 'Pozvánku sa nepodarilo odoslať',
  'share:accept': 'Prijať',
  'share:accepted': 'Prijaté',
  'share:expired': 'Platnosť pozvánky uplynula',
  'share:askToDisinvite': 'Naozaj chcete pozvánku odvolať?',
  'share:disinvited': 'Pozvánka odvolaná',
  'share:disinviteFailed': 'Pozvánku sa nepodarilo odvolať',
  'share:userGone': 'Tento používateľ neexistuje',
  'share:tooManyRequests': 'Odoslali ste priveľa žiadostí. Skúste to znova zajtra.',
  'share:sharedBy': 'Zdieľa {{name}}',
};

/*
 * Defines the Polish side of a keyed text table, combining the strings of ../common/pl with the
 * entries written here. The common ones are copied in first and the local ones follow, which
 * yields one object for both. No text is computed: markers in double braces stay in the strings as
 * written. The English table serves as a type for the compiler and is not imported as a value.
 */
import { pl as common } from '../common/pl';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Polish nouns change form with the number before them: 2 znaki, but 5 znaków. name_length avoids
 * this by putting the number after a colon, so 22 gives "Największa liczba znaków: 22." and any
 * other value fits as well. Keep that shape when rewording. "Przyjęto" is impersonal for a similar
 * reason and needs no agreement in gender. Day names are lower case, as Polish writes them.
 * Entries below the spread take the place of common ones with the same key.
 */
export const pl: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Anuluj',
  'component:confirm': 'Potwierdź',
  'component:refresh': 'Odśwież',
  common_no_devices: 'Brak urządzeń',
  'common:selectAll': 'Zaznacz wszystko',
  'component:loading': 'Wczytywanie',
  'component:none': 'Brak nowości',
  'component:networkError': 'Błąd sieciowy.',
  'component:network_error': 'Błąd sieciowy. Spróbuj ponownie później.',
  'common:saveSuccess': 'Zapisano.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'To urządzenie jest już w domu, do którego należysz.',
  'component:message_personal_join_home_already_joined_toast': 'Ta osoba jest już domownikiem.',
  'share:userNotExist': 'Nie znaleziono użytkownika',

  // Names
  name_signs: 'Nazwa nie może zawierać tych znaków: {{signs}}',
  name_letters: 'Nazwa może zawierać litery łacińskie, znaki chińskie, cyfry, spacje oraz {{signs}}',
  name_length: 'Ta nazwa jest za długa. Największa liczba znaków: {{number}}.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Tego urządzenia nie ma już na twoim koncie.',

  // Units beside the numbers of a wheel
  'timing:hour': 'godz.',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'nd',
  'common:mon': 'pn',
  'common:tue': 'wt',
  'common:wed': 'śr',
  'common:thu': 'cz',
  'common:fri': 'pt',
  'common:sat': 'sb',

  // People, their accounts, and what they are invited to
  'share:phone': 'Numer telefonu',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Podaj prawidłowy numer telefonu komórkowego',
  'share:wrongEmail': 'Nieprawidłowy adres e-mail',
  'share:region': 'Region',
  'share:alreadyInvited': 'Zaproszenie zostało wysłane',
  'share:inviteFailed': 'Nie udało się wysłać zaproszenia',
  'share:accept': 'Przyjmij',
  'share:accepted': 'Przyjęto',
  'share:expired': 'Zaproszenie wygasło',
  'share:askToDisinvite': 'Czy na pewno chcesz wycofać zaproszenie?',
  'share:disinvited': 'Wycofano zaproszenie',
  'share:disinviteFailed': 'Nie udało się wycofać zaproszenia',
  'share:userGone': 'Ten użytkownik nie istnieje',
  'share:tooManyRequests': 'Wysłano zbyt wiele próśb. Spróbuj ponownie jutro.',
  'share:sharedBy': 'Udostępnione przez {{name}}',
};

/*
 * Gives the Hungarian wording for a keyed set of interface texts, joining the strings of
 * ../common/hu and those written here in one object. The common strings are the base and the local
 * ones are laid on top, so a lookup needs only this table. Its declared type is derived from the
 * English table, which is imported for its type alone and leaves no trace in the running code.
 */
import { hu as common } from '../common/hu';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Day labels differ in length for a reason: szerda and szombat both begin with "Sz", so they need
 * three letters, "Sze" and "Szo", to stay apart, while Sunday, Monday, Tuesday and Friday manage
 * with one. The markers sit where Hungarian grammar wants them and must keep their names; 20 in
 * place of {{number}} gives "Legfeljebb 20 karakterből állhat." The spread has to stay above the
 * entries for them to override common strings under the same key.
 */
export const hu: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Mégse',
  'component:confirm': 'Megerősítés',
  'component:refresh': 'Frissítés',
  common_no_devices: 'Nincs eszköz',
  'common:selectAll': 'Összes kijelölése',
  'component:loading': 'Betöltés',
  'component:none': 'Nincs újdonság',
  'component:networkError': 'Hálózati hiba.',
  'component:network_error': 'Hálózati hiba. Próbálja meg újra később.',
  'common:saveSuccess': 'Mentve.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Ez az eszköz már szerepel abban az otthonban, amelyhez csatlakozott.',
  'component:message_personal_join_home_already_joined_toast': 'Ez a tag már szerepel az otthonában.',
  'share:userNotExist': 'A felhasználó nem található',

  // Names
  name_signs: 'A név nem tartalmazhatja ezeket a jeleket: {{signs}}',
  name_letters:
    'A név latin betűket, kínai írásjegyeket, számjegyeket, szóközöket és ezeket tartalmazhatja: {{signs}}',
  name_length: 'Ez a név túl hosszú. Legfeljebb {{number}} karakterből állhat.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Ez az eszköz már nem szerepel a fiókjában.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'V',
  'common:mon': 'H',
  'common:tue': 'K',
  'common:wed': 'Sze',
  'common:thu': 'Cs',
  'common:fri': 'P',
  'common:sat': 'Szo',

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefonszám',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Adjon meg helyes mobiltelefonszámot',
  'share:wrongEmail': 'Érvénytelen e-mail-cím',
  'share:region': 'Régió',
  'share:alreadyInvited': 'A meghívó elküldve',
  'share:inviteFailed': 'A meghívás nem sikerült',
  'share:accept': 'Elfogadás',
  'share:accepted': 'Elfogadva',
  'share:expired': 'A meghívó lejárt',
  'share:askToDisinvite': 'Visszavonja a meghívót?',
  'share:disinvited': 'A meghívó visszavonva',
  'share:disinviteFailed': 'A meghívót nem sikerült visszavonni',
  'share:userGone': 'Nincs ilyen felhasználó',
  'share:tooManyRequests': 'Túl sok kérés. Próbálja meg újra holnap.',
  'share:sharedBy': 'Megosztotta: {{name}}',
};

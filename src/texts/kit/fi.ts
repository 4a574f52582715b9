import { fi as common } from '../common/fi';
import type { Translation } from '../translation';
import type { en } from './en';

export const fi: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Peruuta',
  'component:confirm': 'Vahvista',
  'component:refresh': 'Päivitä',
  common_no_devices: 'Ei laitteita',
  'common:selectAll': 'Valitse kaikki',
  'component:loading': 'ladataan',
  'component:none': 'Ei uutta',
  'component:networkError': 'Verkkovirhe.',
  'component:network_error': 'Verkkovirhe. Yritä myöhemmin uudelleen.',
  'common:saveSuccess': 'Tallennettu.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Laite on jo kodissa, johon liityit.',
  'component:message_personal_join_home_already_joined_toast': 'Tämä jäsen on jo kodissasi.',
  'share:userNotExist': 'Käyttäjää ei löytynyt',

  // Names
  name_signs: 'Nimessä ei voi olla näitä merkkejä: {{signs}}',
  name_letters:
    'Nimessä voi olla latinalaisia kirjaimia, kiinalaisia merkkejä, numeroita, välilyöntejä ja {{signs}}',
  name_length: 'Nimi on liian pitkä. Siinä voi olla enintään {{number}} merkkiä.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Laite ei ole enää tililläsi.',

  // Units beside the numbers of a wheel
  'timing:hour': 't',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Su',
  'common:mon': 'Ma',
  'common:tue': 'Ti',
  'common:wed': 'Ke',
  'common:thu': 'To',
  'common:fri': 'Pe',
  'common:sat': 'La',

  // People, their accounts, and what they are invited to
  'share:phone': 'Puhelinnumero',
  'share:email': 'Sähköposti',
  'share:wrongPhone': 'Anna oikea matkapuhelinnumero',
  'share:wrongEmail': 'Virheellinen sähköpostiosoite',
  'share:region': 'Alue',
  'share:alreadyInvited': 'Kutsu on lähetetty',
  'share:inviteFailed': 'Kutsuminen epäonnistui',
  'share:accept': 'Hyväksy',
  'share:accepted': 'Hyväksytty',
  'share:expired': 'Kutsu on vanhentunut',
  'share:askToDisinvite': 'Haluatko varmasti poistaa kutsun?',
  'share:disinvited': 'Kutsu poistettu',
  'share:disinviteFailed': 'Kutsun poistaminen epäonnistui',
  'share:userGone': 'Tätä käyttäjää ei ole',
  'share:tooManyRequests': 'Liian monta pyyntöä lähetetty. Yritä huomenna uudelleen.',
  'share:sharedBy': 'Jakaja: {{name}}',
};

import { cs as common } from '../common/cs';
import type { Translation } from '../translation';
import type { en } from './en';

export const cs: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Zrušit',
  'component:confirm': 'Potvrdit',
  'component:refresh': 'Obnovit',
  common_no_devices: 'Žádné zařízení',
  'common:selectAll': 'Vybrat vše',
  'component:loading': 'Načítání',
  'component:none': 'Žádné novinky',
  'component:networkError': 'Chyba sítě.',
  'component:network_error': 'Chyba sítě. Zkuste to znovu později.',
  'common:saveSuccess': 'Uloženo.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Toto zařízení už je v domácnosti, ke které patříte.',
  'component:message_personal_join_home_already_joined_toast': 'Tento člen už ve vaší domácnosti je.',
  'share:userNotExist': 'Uživatel nenalezen',

  // Names
  name_signs: 'Název nesmí obsahovat tyto znaky: {{signs}}',
  name_letters: 'Název může obsahovat písmena latinky, čínské znaky, číslice, mezery a {{signs}}',
  name_length: 'Tento název je příliš dlouhý. Může mít nejvýše {{number}} znaků.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Toto zařízení už ve vašem účtu není.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Ne',
  'common:mon': 'Po',
  'common:tue': 'Út',
  'common:wed': 'St',
  'common:thu': 'Čt',
  'common:fri': 'Pá',
  'common:sat': 'So',

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefonní číslo',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Zadejte správné číslo mobilního telefonu',
  'share:wrongEmail': 'Neplatná e-mailová adresa',
  'share:region': 'Region',
  'share:alreadyInvited': 'Pozvánka byla odeslána',
  'share:inviteFailed': 'Pozvánku se nepodařilo odeslat',
  'share:accept': 'Přijmout',
  'share:accepted': 'Přijato',
  'share:expired': 'Platnost pozvánky vypršela',
  'share:askToDisinvite': 'Opravdu chcete pozvánku odvolat?',
  'share:disinvited': 'Pozvánka odvolána',
  'share:disinviteFailed': 'Pozvánku se nepodařilo odvolat',
  'share:userGone': 'Tento uživatel neexistuje',
  'share:tooManyRequests': 'Odeslali jste příliš mnoho žádostí. Zkuste to znovu zítra.',
  'share:sharedBy': 'Sdílí {{name}}',
};

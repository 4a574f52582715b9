/*
 * Creates the Romanian text table in a single expression: the strings of ../common/ro are spread
 * into a new object and the entries written here complete it. All of it is static data, ready as
 * soon as the module has loaded. The type imports exist for the compiler alone, which measures the
 * table against a type made from the English one. The texts address the user formally, with verbs
 * in the plural.
 */
import { ro as common } from '../common/ro';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Romanian puts "de" between many numbers and their noun: 5 caractere, but 20 de caractere.
 * name_length sidesteps this by placing the number last, so 20 gives "Numărul maxim de caractere:
 * 20." and the wording holds for other values too. A sentence with the number before the noun
 * would lose that. "Acceptată" is feminine to agree with "invitație". Keep the marker names as
 * they are, and keep the spread first, or common strings would overwrite entries here that share a
 * key.
 */
export const ro: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Anulare',
  'component:confirm': 'Confirmare',
  'component:refresh': 'Reîmprospătați',
  common_no_devices: 'Niciun dispozitiv',
  'common:selectAll': 'Selectați tot',
  'component:loading': 'În curs de încărcare',
  'component:none': 'Nicio noutate',
  'component:networkError': 'Eroare de rețea.',
  'component:network_error': 'Eroare de rețea. Vă rugăm să încercați din nou mai târziu.',
  'common:saveSuccess': 'Salvat cu succes.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Acest dispozitiv se află deja în locuința la care v-ați alăturat.',
  'component:message_personal_join_home_already_joined_toast':
    'Acest membru se află deja în locuința dumneavoastră.',
  'share:userNotExist': 'Utilizatorul nu a fost găsit',

  // Names
  name_signs: 'Un nume nu poate conține aceste semne: {{signs}}',
  name_letters: 'Un nume poate conține litere latine, caractere chinezești, cifre, spații și {{signs}}',
  name_length: 'Acest nume este prea lung. Numărul maxim de caractere: {{number}}.',

  // State of a device
  'help:offlineTip': 'Deconectat',
  device_gone: 'Acest dispozitiv nu mai este în contul dumneavoastră.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Dum.',
  'common:mon': 'Luni',
  'common:tue': 'Ma',
  'common:wed': 'Mie',
  'common:thu': 'Joi',
  'common:fri': 'Vin',
  'common:sat': 'Sâmb',

  // People, their accounts, and what they are invited to
  'share:phone': 'Număr de telefon',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Introduceți un număr corect de telefon mobil',
  'share:wrongEmail': 'Adresă de e-mail nevalidă',
  'share:region': 'Regiune',
  'share:alreadyInvited': 'Invitația a fost trimisă',
  'share:inviteFailed': 'Invitația nu a reușit',
  'share:accept': 'Acceptați',
  'share:accepted': 'Acceptată',
  'share:expired': 'Invitație expirată',
  'share:askToDisinvite': 'Sigur doriți să anulați invitația?',
  'share:disinvited': 'Invitație anulată',
  'share:disinviteFailed': 'Invitația nu a putut fi anulată',
  'share:userGone': 'Acest utilizator nu există',
  'share:tooManyRequests': 'S-au trimis prea multe cereri. Vă rugăm să încercați din nou mâine.',
  'share:sharedBy': 'Partajat de {{name}}',
};

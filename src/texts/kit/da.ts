/*
 * Joins the common Danish strings with the Danish wording for dialogs, names, device state,
 * weekdays and invitations into one flat table. Only the common strings are a run-time dependency;
 * the two type imports vanish once compiled. The English table sets which keys are expected, so a
 * new text starts there and is then given its Danish wording here.
 */
import { da as common } from '../common/da';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Some entries follow the notes beside the English strings rather than the bare English word.
 * 'component:none' says 'Intet nyt', nothing new, because it stands for an absence of news, and
 * 'share:region' says 'Land', country, because it heads the choice of a phone number's country.
 * Translating 'None' or 'Region' literally would lose that. Entries written after the spread take
 * precedence over equal keys in common, so their order matters.
 */
export const da: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Fortryd',
  'component:confirm': 'Bekræft',
  'component:refresh': 'Opdatér',
  common_no_devices: 'Ingen enheder',
  'common:selectAll': 'Vælg alle',
  'component:loading': 'Indlæser',
  'component:none': 'Intet nyt',
  'component:networkError': 'Netværksfejl.',
  'component:network_error': 'Netværksfejl. Prøv igen senere.',
  'common:saveSuccess': 'Gemt.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Denne enhed findes allerede i det hjem, du er blevet medlem af.',
  'component:message_personal_join_home_already_joined_toast': 'Denne person er allerede medlem af dit hjem.',
  'share:userNotExist': 'Brugeren blev ikke fundet',

  // Names
  name_signs: 'Et navn kan ikke indeholde disse tegn: {{signs}}',
  name_letters: 'Et navn kan indeholde latinske bogstaver, kinesiske tegn, tal, mellemrum og {{signs}}',
  name_length: 'Navnet er for langt. Det kan højst have {{number}} tegn.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Denne enhed er ikke længere i din konto.',

  // Units beside the numbers of a wheel
  'timing:hour': 't.',
  'timing:minute': 'min.',

  // Days, as a calendar heads its columns
  'common:sun': 'Søn',
  'common:mon': 'Man',
  'common:tue': 'Tir',
  'common:wed': 'Ons',
  'common:thu': 'Tor',
  'common:fri': 'Fre',
  'common:sat': 'Lør',

  // People, their accounts, and what they are invited to
  'share:phone': 'Telefonnummer',
  'share:email': 'E-mailadresse',
  'share:wrongPhone': 'Indtast et gyldigt mobilnummer.',
  'share:wrongEmail': 'Ugyldig e-mailadresse',
  'share:region': 'Land',
  'share:alreadyInvited': 'Invitationen er sendt.',
  'share:inviteFailed': 'Invitationen mislykkedes.',
  'share:accept': 'Acceptér',
  'share:accepted': 'Accepteret',
  'share:expired': 'Invitationen er udløbet',
  'share:askToDisinvite': 'Er du sikker på, at du vil trække din invitation tilbage?',
  'share:disinvited': 'Invitationen er trukket tilbage',
  'share:disinviteFailed': 'Invitationen kunne ikke trækkes tilbage.',
  'share:userGone': 'Denne bruger findes ikke.',
  'share:tooManyRequests': 'Der er sendt for mange anmodninger. Prøv igen i morgen.',
  'share:sharedBy': 'Delt af {{name}}',
};

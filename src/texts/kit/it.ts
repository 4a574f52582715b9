/*
 * Holds the Italian interface texts as one flat table, made by copying the strings of ../common/it
 * and then adding the entries written here. There is no logic beyond that merge, and it runs once
 * when the module loads. The annotation ties the table to the type of the English one, so a change
 * of shape there is checked here by the compiler, although the English module is not loaded for
 * it.
 */
import { it as common } from '../common/it';
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * A key present in both sources ends with the value written below, because later properties
 * overwrite spread ones. The apostrophe in "l’invito" is the curly one; a straight one would close
 * the single-quoted string unless escaped. "Accettato" and "Scaduto" are masculine to agree with
 * "invito". Markers may move within a sentence but keep their names: 20 for {{number}} turns
 * name_length into "Può avere al massimo 20 caratteri." The user is addressed as tu.
 */
export const it: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Annulla',
  'component:confirm': 'Confermare',
  'component:refresh': 'Aggiorna',
  common_no_devices: 'Nessun dispositivo',
  'common:selectAll': 'Seleziona tutto',
  'component:loading': 'Caricamento',
  'component:none': 'Nessuna novità',
  'component:networkError': 'Errore di rete.',
  'component:network_error': 'Errore di rete. Riprova più tardi.',
  'common:saveSuccess': 'Salvato.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'Questo dispositivo è già nella casa di cui fai parte.',
  'component:message_personal_join_home_already_joined_toast': 'Questa persona è già membro della tua casa.',
  'share:userNotExist': 'Utente non trovato',

  // Names
  name_signs: 'Un nome non può contenere questi segni: {{signs}}',
  name_letters: 'Un nome può contenere lettere latine, caratteri cinesi, cifre, spazi e {{signs}}',
  name_length: 'Questo nome è troppo lungo. Può avere al massimo {{number}} caratteri.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'Questo dispositivo non è più nel tuo account.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Dom',
  'common:mon': 'Lun',
  'common:tue': 'Mar',
  'common:wed': 'Mer',
  'common:thu': 'Gio',
  'common:fri': 'Ven',
  'common:sat': 'Sab',

  // People, their accounts, and what they are invited to
  'share:phone': 'Numero di telefono',
  'share:email': 'Email',
  'share:wrongPhone': 'Inserisci un numero di cellulare corretto',
  'share:wrongEmail': 'Indirizzo email non valido',
  'share:region': 'Paese o regione',
  'share:alreadyInvited': 'L’invito è stato inviato',
  'share:inviteFailed': 'Invito non riuscito',
  'share:accept': 'Accetta',
  'share:accepted': 'Accettato',
  'share:expired': 'Invito scaduto',
  'share:askToDisinvite': 'Annullare l’invito?',
  'share:disinvited': 'Invito annullato',
  'share:disinviteFailed': 'Non è stato possibile annullare l’invito',
  'share:userGone': 'Questo utente non esiste',
  'share:tooManyRequests': 'Hai inviato troppe richieste. Riprova domani.',
  'share:sharedBy': 'Condiviso da {{name}}',
};

/*
 * Produces the French text table: the shared French strings are copied in first, then the entries
 * written here are laid over them. It is built once, when the module is first loaded, and holds
 * nothing but strings added to that copy. The English table is imported as a type alone, so it
 * guides the compiler and adds no import at run time. The texts address the user as vous.
 */
import { fr as common } from '../common/fr';
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Annuler',
  'component:confirm': 'Confirmer',
  'component:refresh': 'Actualiser',
  common_no_devices: 'Aucun appareil',
  'common:selectAll': 'Tout sélectionner',
  'component:loading': 'Chargement',
  'component:none': 'Rien de nouveau',
  'component:networkError': 'Erreur réseau.',
  'component:network_error': 'Erreur réseau. Veuillez réessayer plus tard.',
  'common:saveSuccess': 'Enregistré.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast':
    'Cet appareil fait déjà partie du domicile que vous avez rejoint.',
  'component:message_personal_join_home_already_joined_toast':
    'Cette personne est déjà membre de votre domicile.',
  'share:userNotExist': 'Utilisateur introuvable',

  // Names
  name_signs: 'Un nom ne peut contenir aucun de ces signes\u00a0: {{signs}}',
  name_letters:
    'Un nom peut contenir des lettres latines, des caractères chinois, des chiffres, des espaces et {{signs}}',
  name_length: 'Ce nom est trop long. Il peut avoir {{number}} caractères au maximum.',

  // State of a device
  'help:offlineTip': 'Hors ligne',
  device_gone: 'Cet appareil n’est plus dans votre compte.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Dim',
  'common:mon': 'Lun',
  'common:tue': 'Mar',
  'common:wed': 'Mer',
  'common:thu': 'Jeu',
  'common:fri': 'Ven',
  'common:sat': 'Sam',

  // People, their accounts, and what they are invited to
  'share:phone': 'Numéro de téléphone',
  'share:email': 'E-mail',
  'share:wrongPhone': 'Saisissez un numéro de portable correct',
  'share:wrongEmail': 'Adresse e-mail non valide',
  'share:region': 'Pays ou région',
  'share:alreadyInvited': 'L’invitation a été envoyée',
  'share:inviteFailed': 'Échec de l’invitation',
  'share:accept': 'Accepter',
  'share:accepted': 'Acceptée',
  'share:expired': 'Invitation expirée',
  'share:askToDisinvite': 'Voulez-vous vraiment annuler votre invitation\u00a0?',
  'share:disinvited': 'Invitation annulée',
  'share:disinviteFailed': 'L’invitation n’a pas pu être annulée',
  'share:userGone': 'Cet utilisateur n’existe pas',
  'share:tooManyRequests': 'Trop de demandes envoyées. Réessayez demain.',
  'share:sharedBy': 'Partagé par {{name}}',
};

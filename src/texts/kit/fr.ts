import { fr as common } from '../common/fr';
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Remarque',
  'component:cancel': 'Annuler',
  'component:confirm': 'Confirmer',
  'component:save': 'Enregistrer',
  'component:delete': 'Supprimer',
  'component:refresh': 'Actualiser',
  'component:loading': 'Chargement',
  'component:none': 'Rien de nouveau',
  'component:networkError': 'Erreur réseau.',
  'component:network_error': 'Erreur réseau. Veuillez réessayer plus tard.',
  'common:saveSuccess': 'Enregistré.',
  'common:exit': 'Quitter',
  'common:unsaved': 'Vous n’avez pas enregistré vos paramètres. Voulez-vous vraiment quitter\u00a0?',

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
};

/*
 * French wording shared by screens: buttons, search and password labels, empty or failed pages,
 * and small patterns that join values.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  common_back: 'Retour',
  common_close: 'Fermer',
  common_clear: 'Effacer',
  common_search: 'Rechercher',
  common_try_again: 'Réessayer',
  common_please_wait: 'Veuillez patienter',
  common_named_value: '{{name}}\u00a0:\u00a0{{value}}',
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}\u00a0%',
  common_place: '{{place}} sur {{count}}',
  common_show_password: 'Afficher le mot de passe',
  common_hide_password: 'Masquer le mot de passe',

  // Lists and pages without content
  common_loading_more: 'Chargement…',
  common_no_more: 'C’est tout',
  common_no_data: 'Aucune donnée',
  common_tap_to_retry: 'Touchez pour réessayer',
  common_tap_to_reload: 'Touchez pour recharger',
  common_refused: 'Cela n’a pas fonctionné. Veuillez réessayer.',
  common_changed: 'Quelque chose a changé entre-temps. Veuillez vérifier à nouveau.',

  // Pages that fail
  common_error_title: 'Un problème est survenu',
  common_error_content: 'Nous en sommes désolés. Revenez en arrière et réessayez.',
  common_start_failed: 'La page n’a pas pu s’ouvrir.',

  // Buttons and titles of all screens
  common_next: 'Suivant',
  common_complete: 'Terminer',
  'component:notice': 'Remarque',
  'component:save': 'Enregistrer',
  'component:delete': 'Supprimer',
  'common:exit': 'Quitter',
  'common:unsaved': 'Vous n’avez pas enregistré vos paramètres. Voulez-vous vraiment quitter\u00a0?',
};

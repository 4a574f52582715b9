/*
 * Holds the French sentences and labels for giving other people access to a device and for taking
 * that access away again. Everything is a constant string under a fixed key; the only variable
 * parts are the double-brace placeholders, so grammar has to work for whatever value is put in.
 * The annotation ties the table to the type of the English one, which makes the compiler the first
 * check after a key is edited. That check cannot judge wording, so placeholders, spacing and
 * agreement have to be compared by eye.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Partager l’appareil',
  deviceshare_shareduser_model: 'Modèle',
  deviceshare_qr_code_share: 'Partager par code QR',
  share_shareListTitle_component_e5db5d: 'Partagé avec',
  share_title_with_count: '{{title}} ({{number}}/{{limit}})',
  share_emptyTip_component_e5db5d: 'Pas encore partagé',
  deviceshare_inviting: 'Invité',
  device_setting_share_users_waiting: 'En attente',
  share_cancelInviting_component_e5db5d: 'Annuler l’invitation',
  share_deleteRegisteredUserTip_component_e5db5d:
    'Si vous lui retirez l’accès, cet utilisateur ne pourra plus utiliser votre appareil. Continuer\u00a0?',
  deviceshare_common_remove: 'Retirer',
  deviceshare_intercccount_cancel_suc: 'Invitation annulée',
  share_deleteSuccess_component_e5db5d: 'Accès retiré',

  // Finding the account to share with
  device_settings_share_list_title: 'Avec qui partager\u00a0?',
  device_setting_share_device_share_with_email: 'Partager par e-mail',
  device_setting_share_device_share_with_phone: 'Partager par téléphone',
  device_settings_share_not_to_self: 'Vous ne pouvez pas partager avec vous-même',
  deviceshare_interaccount_already_shared: 'Déjà partagé',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d:
    'Choisissez les autorisations de l’utilisateur invité\u00a0:',
  deviceshare_sharepermissions_1: '1. Protégez votre vie privée lorsque vous partagez votre appareil.',
  deviceshare_sharepermissions_2:
    '2. Les utilisateurs invités ne peuvent notamment pas dissocier ni mettre à jour l’appareil partagé, configurer son réseau ou régler l’enregistrement du son.',
  common_share_device_live_video: 'Vidéo en direct',
  common_share_device_alarm: 'Alarme',
  common_share_device_management: 'Gestion',
  deviceshare_sharepermissions_home_security_accessory: 'Accessoire de sécurité',
  common_share_device_live_view: 'Vue en direct',
  common_share_device_basic_device_functions: 'Fonctions de base de l’appareil',
  common_share_device_events: 'Événements',
  common_share_device_cloud_recordings: 'Enregistrements cloud',
  common_share_device_local_recordings: 'Enregistrements locaux',
  common_share_device_cloud_recording_management: 'Gestion des enregistrements cloud',
  device_manager_device_manager: 'Gestion de l’appareil',
  deviceshare_sharepermissions_smart_accessory: 'Accessoire connecté',
  deviceshare_sharepermissions_unlock_door: 'Déverrouiller la porte',
  common_share_device_watch_live_video: 'Regarder la vidéo de l’appareil en direct',
  common_share_device_access_basic_deivce_functions:
    'Utiliser les fonctions de base de l’appareil\u00a0: parler et écouter, orienter la caméra et zoomer, répondre aux appels, etc.',
  common_share_device_receive_notifications:
    'Recevoir les notifications et modifier les messages d’événements',
  common_share_device_view_edit_cloud_recordings:
    'Voir et modifier les enregistrements stockés dans le cloud',
  common_share_device_view_local_recording: 'Voir les enregistrements stockés localement',
  common_share_device_configure_device_settings: 'Modifier la plupart des paramètres de l’appareil',
  common_share_device_delete_cloud_recordings: 'Supprimer les enregistrements cloud',
  deviceshare_sharepermissions_smart_accessory_2:
    'Commander les accessoires d’alarme et modifier tous leurs paramètres',
  deviceshare_sharepermissions_unlock_door_2: 'Déverrouiller la porte depuis l’app',
  mobile_common_success: 'Autorisations modifiées',
  'share.invited': 'Invitation envoyée',
  share_invitedFailTip_component_e5db5d: 'L’appareil n’a pas pu être partagé',
  common_share_device_limit_general: 'Pour partager avec plus d’utilisateurs, abonnez-vous à Quvo Protect.',
  common_share_device_limit_basic:
    'Pour partager avec plus d’utilisateurs, abonnez-vous à Quvo Protect Plus.',
  common_share_device_limit_plus: 'Vous ne pouvez pas partager avec plus d’utilisateurs.',
  common_learn_more_button: 'En savoir plus',

  // A device that is shared with me
  shared_device: 'Appareil partagé',
  deviceshare_sharepermissions_shared_by: 'Partagé par {{name}}',
  deviceshare_sharepermissions_shared_access: 'Accès partagé',
  deviceshare_sharepermissions_request_access: 'Demander l’accès',
  deviceshare_neterror_12100: 'Code QR non valide',
  deviceshare_neterror_14207: 'Code QR expiré',
  deviceshare_neterror_14210: 'Demande d’accès en attente',
  deviceshare_neterror_toast: 'Échec de l’opération. Erreur réseau.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Refuser',
  homepage_device_share_invitation_popup_declined: 'Refusée',
  device_share_state_invalid: 'Non valide',
  homepage_device_share_invitation_popup_users_max: 'Le partage avec plus d’utilisateurs est impossible',
  homepage_device_share_invitation_popup_already_in_account: 'Cet appareil est déjà dans votre compte',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Partage temporaire',
  user_tool_temporary_share_tips:
    'Les utilisateurs invités ont accès à toutes les fonctions de votre appareil pendant 20\u00a0minutes. Protégez votre vie privée.',
  user_tool_temporary_share_countdown: 'Temps restant\u00a0: {{time}}',
  user_tool_temporary_share_minutes: '{{minutes}}\u00a0min',
  user_tool_temporary_share_seconds: '{{seconds}}\u00a0s',
  'share.emptyTip': 'Pas encore partagé',
  user_tool_temporary_share_detail_countdown: 'Le partage temporaire dure encore {{time}}',
  user_tool_temporary_share_waiting_tips:
    'L’utilisateur pourra utiliser les appareils suivants dès qu’il aura accepté l’invitation',
  user_tool_temporary_share_detail_cancel: 'Arrêter le partage',
  home_details_invite_member_with_account_disinvite_1: 'Annuler l’invitation',
  user_tool_temporary_share_detail_cancel_tips:
    'Cet utilisateur ne pourra alors plus utiliser l’appareil. Voulez-vous vraiment arrêter le partage\u00a0?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'Une fois annulée, l’invitation reçue par l’utilisateur expirera.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Le partage temporaire est arrêté',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Le partage temporaire n’a pas pu être arrêté',
  add_device_iot_type_title: 'Choisir un appareil',
  user_tool_temporary_share_add_confirm_popup:
    'Cet appareil sera partagé avec {{account}}. L’accès est valable 20\u00a0minutes. Voulez-vous continuer\u00a0?',
};

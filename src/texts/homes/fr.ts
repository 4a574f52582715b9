/*
 * Supplies the French wording for managing homes, members, invitations, rooms and devices, as one
 * flat constant that maps each key to a string. No function runs here: a text is found by its full
 * key, so the order of entries matters to readers only. Both imports are type-only and vanish when
 * compiled, so loading this table pulls in neither of those modules. The part of a key before the
 * colon and the section comments are two separate groupings that don't always agree:
 * createFamily:confirm sits among the familyManagement keys, so search by the full key before
 * adding an entry.
 */
import type { Translation } from '../translation';
import type { en } from './en';

export const fr: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Contrôle groupé',
  'familyManagement:exit_button': 'Quitter',
  'familyManagement:failMsg': 'Échec de la suppression',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Définir',
  'familyManagement:home_details_add_people': 'Ajouter une personne',
  'familyManagement:home_details_all_devices': 'Tous les appareils',
  'familyManagement:home_details_delete_home_button': 'Supprimer le domicile',
  'familyManagement:home_details_delete_home_fail_popup':
    'Échec de la suppression. Pour supprimer ce domicile, vérifiez qu’aucun appareil n’y est associé.',
  'familyManagement:home_details_delete_home_popup': 'Après la suppression\u00a0:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Toutes les informations sur le domicile seront supprimées définitivement.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. À part vous, les membres ne pourront plus voir ni commander les appareils de ce domicile.',
  'familyManagement:home_details_delete_home_popup_title':
    'Voulez-vous vraiment supprimer ce domicile\u00a0?',
  'familyManagement:home_details_get_location_fail': 'Votre position est introuvable',
  'familyManagement:home_details_home_location': 'Lieu',
  'familyManagement:home_details_home_member_copy_link': 'Copier le lien',
  'familyManagement:home_details_home_member_invite_share': 'Partager',
  'familyManagement:home_details_home_member_invite_tips':
    'Les membres de ce domicile peuvent commander et gérer tous les appareils. Protégez votre vie privée.',
  'familyManagement:home_details_home_member_invite_with': 'Inviter un membre par',
  'familyManagement:home_details_home_member_list': 'Membres',
  'familyManagement:home_details_home_member_me': '{{name}} (moi)',
  'familyManagement:home_details_home_name': 'Nom',
  'familyManagement:home_details_no_location_yet': 'Aucun lieu',
  'familyManagement:home_details_no_google_maps': 'Google Maps ne peut pas être utilisé',
  'familyManagement:home_details_no_google_services':
    'Votre téléphone ne prend pas en charge les services Google Play.',
  'familyManagement:home_details_room_manage': 'Pièces',
  'familyManagement:home_details_select_home_location': 'Lieu du domicile',
  'familyManagement:my_location': 'Ma position',
  'familyManagement:home_manage_create_new_home': 'Créer un domicile',
  'familyManagement:home_manage_create_upper_limit_reached':
    'Désolé, vous ne pouvez pas créer d’autres domiciles.',
  'familyManagement:home_manage_join_home': 'Rejoindre un domicile',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copié',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Ce domicile n’existe pas.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'Désolé, vous ne pouvez pas rejoindre d’autres domiciles.',
  'familyManagement:home_manage_member_exit_home': 'Voulez-vous vraiment quitter ce domicile\u00a0?',
  'familyManagement:home_manage_member_exit_home_button': 'Quitter ce domicile',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Vous n’avez pas pu quitter le domicile',
  'familyManagement:home_manage_member_exit_home_popup':
    'Vous ne pourrez alors plus voir ni commander les appareils associés à ce domicile.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Vous avez quitté le domicile',
  'familyManagement:homepage_home_mode_my_home': 'Mon domicile',
  'familyManagement:homepage_manage_home_title': 'Gérer les domiciles',
  'familyManagement:message_personal_removed_from_home_title': 'Vous avez été retiré du domicile.',
  'familyManagement:mobile_common_plz_input': 'À remplir',
  'familyManagement:save_fail': 'Échec de l’enregistrement.',
  'familyManagement:successMsg': 'Supprimé.',
  'familyManagement:mobile_common_permission_explain_location':
    'Autorisez l’accès à votre position pour utiliser les services qui en dépendent.',

  // One member
  'memberDetail:home_details_home_member': 'Membre',
  'memberDetail:home_details_home_member_owner_tips':
    'Le propriétaire peut ajouter, retirer et gérer les appareils et les membres du domicile partagé.',
  'memberDetail:home_details_home_member_remove_button': 'Retirer le membre',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Le membre n’a pas pu être retiré',
  'memberDetail:home_details_home_member_remove_popup_1': 'Voulez-vous vraiment retirer ce membre\u00a0?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Une fois retiré, ce membre ne pourra plus commander les appareils de ce domicile.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Membre retiré',
  'memberDetail:home_details_home_member_role': 'Rôle',
  'memberDetail:home_details_home_owner': 'Propriétaire',
  'memberDetail:home_details_home_waiting': 'En attente',
  'memberDetail:home_details_home_invalid': 'Non valide',
  'memberDetail:remove_popup_remove': 'Retirer',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Annuler l’invitation',
  'share:invited': 'Invitation envoyée',
  'share:interAccountStr7': 'Réinviter',
  'share:interAccountStr8': 'Inviter par e-mail',
  'share:interAccountStr9': 'Inviter par téléphone',
  'share:interAccountStr12': 'Vous ne pouvez pas vous inviter vous-même',
  'share:interAccountStr13': 'Supprimé',
  'joinFamily:message_personal_join_home_upper_limit_toast': 'Le nombre maximal de membres est atteint.',
  'share:interAccountStr19': 'L’invitation sera envoyée à {{account}}',
  'share:interAccountStr20':
    'Vous ne pouvez pas inviter des utilisateurs qui ne se sont pas encore servis des domiciles.',
  'share:interAccountStr21': 'Échec de l’opération. Quittez cette page et réessayez.',
  'share:interAccountStr22': 'Désolé, vous ne pouvez pas rejoindre d’autres domiciles',
  'share:interAccountStr23':
    'Seuls les membres qui ont la dernière version de l’app reçoivent l’invitation sur leur compte. Invitez les autres avec le code d’invitation.',
  'share:homeDetailsInviteMemberWithAccount': 'Compte',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Inviter un membre',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Après l’annulation, le code d’invitation ne sera plus valide et son destinataire ne pourra pas rejoindre ce domicile.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Vous êtes déjà dans ce domicile.',

  // Joining a home
  'joinFamily:agree_button': 'Accepter',
  'joinFamily:agreed': 'Acceptée',
  'joinFamily:apply_invalid': 'Demande d’accès expirée',
  'joinFamily:apply_repeat': 'Demande d’accès en attente',
  'joinFamily:home_manage_join_home_already_join_toast': 'Vous êtes déjà membre de ce domicile.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Code d’invitation',
  'joinFamily:home_manage_join_home_has_sent': 'Votre demande a été envoyée.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Une fois que vous aurez rejoint ce domicile, vous pourrez voir, commander et gérer ses appareils.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Code d’invitation expiré',
  'joinFamily:home_manage_join_home_join_button': 'Rejoindre',
  'joinFamily:home_manage_join_home_tips': 'Demandez une invitation au propriétaire de ce domicile.',
  'joinFamily:invalid': 'Expirée',
  'joinFamily:message_personal_join_home_suc_toast': 'Un nouveau membre a rejoint le domicile',
  'joinFamily:wrongCode': 'Le code d’invitation est incorrect',
  'joinFamily:reject_button': 'Refuser',
  'joinFamily:rejected': 'Refusée',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Trop de codes non valides. Réessayez dans 10\u00a0minutes.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Salle à manger',
  'createFamily:home_details_add_room_fail_toast': 'Échec de la création. Veuillez réessayer.',
  'createFamily:home_details_add_room_kitchen': 'Cuisine',
  'createFamily:home_details_add_room_living_room': 'Salon',
  'createFamily:home_details_add_room_primary_bedroom': 'Chambre principale',
  'createFamily:home_details_add_room_secondary_bedroom': 'Deuxième chambre',
  'createFamily:home_details_add_room_suc_toast': 'Domicile créé',
  'roomManager:home_details_set_room_name': 'Nom de la pièce',
  'createFamily:home_manage_create_new_home': 'Créer un domicile',
  'roomManager:home_details_add_room_title': 'Ajouter une pièce',

  // Rooms
  'roomManager:edit': 'Trier ou supprimer des pièces',
  'roomManager:delete': 'Supprimer {{name}}',
  'roomManager:put_in': 'Placer {{name}} dans la pièce',
  'roomManager:take_out': 'Retirer {{name}} de la pièce',
  'roomManager:home_details_add_room_fail_toast': 'Échec de la création. Veuillez réessayer.',
  'roomManager:home_details_add_room_suc_toast': 'Pièce créée',
  'roomManager:home_details_add_room_upper_limit': 'Le nombre maximal de pièces est atteint.',
  'roomManager:home_details_room_manage_null': 'Aucune pièce',
  'roomManager:home_details_home_manage_null': 'Aucun domicile',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Vous pouvez créer jusqu’à 32 pièces. Supprimez-en quelques-unes et enregistrez.',
  'roomManager:home_details_set_room': 'Pièce',
  'roomManager:home_details_set_room_not_selected_device': 'Appareils hors de cette pièce',
  'roomManager:home_details_set_room_selected_device': 'Appareils sélectionnés',
  'roomManager:home_group_create_selected_channels_none': 'Aucun appareil n’est sélectionné.',
  'roomManager:input_placeholder': 'À remplir',

  // Devices of a home
  'allDevice:common_no_devices': 'Aucun appareil',
  'allDevice:device_sort_disable_tip': 'Il y a trop d’appareils pour changer leur ordre.',
  'allDevice:allDevicesStr1':
    'Certains appareils ne peuvent pas être déplacés vers un autre domicile. Ils restent ici.',
  'allDevice:allDevicesStr2': 'Déplacer vers un autre domicile',
  'allDevice:allDevicesStr3': 'Choisir un domicile',
  'allDevice:allDevicesStr4': 'Choisir une pièce',
  'allDevice:allDevicesStr5': 'Pas encore décidé',
  'allDevice:allDevicesStr6': 'Déplacer l’appareil',
  'allDevice:allDevicesStr7': 'Déplacer vers une nouvelle pièce',
  'allDevice:allDevicesStr8': 'Déplacé',
  'allDevice:allDevicesStr9': 'L’appareil n’est pas dans votre compte',
  'allDevice:allDevicesStr10': 'Cette pièce n’existe pas.',
  'allDevice:allDevicesStr11': 'L’appareil n’a pas pu être déplacé. Veuillez réessayer.',
  'allDevice:home_all_device_long_press_order_tips':
    'Appuyez longuement sur un appareil et faites-le glisser pour changer l’ordre',
  'allDevice:home_details_order_devices': 'Trier les appareils',
};

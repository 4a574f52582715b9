/*
 * Holds the German wording for managing homes, covering members and their roles, invitations by
 * account or code, rooms and devices. The exported object is plain data: nothing is computed, and
 * a text is picked by its complete key. Its annotation is built from the type of the English
 * table, which makes English the reference for the keys while the sentences here are free to
 * follow German word order. Since only types are imported, the module runs no other code when it
 * is loaded.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * Placeholders may move within a sentence but must keep their spelling: German puts the verb last,
 * so roomManager:delete is '{{name}} löschen', and a name of "Küche" gives "Küche löschen".
 * Strings that begin with "Danach", such as home_details_home_member_remove_popup_2, refer back to
 * the action being confirmed and make no sense alone. The user is addressed as "Sie". "Zuhause"
 * has the same form in singular and plural, so 'keine weiteren Zuhause' is a plural. The limit of
 * 32 rooms and the wait of 10 minutes are fixed text, to be edited by hand in each language if
 * they change.
 */
export const de: Translation<typeof en> = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Gruppensteuerung',
  'familyManagement:exit_button': 'Verlassen',
  'familyManagement:failMsg': 'Löschen fehlgeschlagen',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Festlegen',
  'familyManagement:home_details_add_people': 'Person hinzufügen',
  'familyManagement:home_details_all_devices': 'Alle Geräte',
  'familyManagement:home_details_delete_home_button': 'Zuhause löschen',
  'familyManagement:home_details_delete_home_fail_popup':
    'Löschen fehlgeschlagen. Ein Zuhause lässt sich nur löschen, wenn keine Geräte mehr dazugehören.',
  'familyManagement:home_details_delete_home_popup': 'Nach dem Löschen:',
  'familyManagement:home_details_delete_home_popup_1':
    '1. Alle Angaben zu diesem Zuhause werden unwiderruflich gelöscht.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Außer Ihnen kann kein Mitglied mehr die Geräte in diesem Zuhause sehen oder steuern.',
  'familyManagement:home_details_delete_home_popup_title': 'Möchten Sie dieses Zuhause wirklich löschen?',
  'familyManagement:home_details_get_location_fail': 'Ihr Standort konnte nicht ermittelt werden.',
  'familyManagement:home_details_home_location': 'Standort',
  'familyManagement:home_details_home_member_copy_link': 'Link kopieren',
  'familyManagement:home_details_home_member_invite_share': 'Teilen',
  'familyManagement:home_details_home_member_invite_tips':
    'Die Mitglieder dieses Zuhauses können alle Geräte steuern und verwalten. Bitte achten Sie auf Ihre Privatsphäre.',
  'familyManagement:home_details_home_member_invite_with': 'Mitglied einladen per',
  'familyManagement:home_details_home_member_list': 'Mitglieder',
  'familyManagement:home_details_home_member_me': '{{name}} (ich)',
  'familyManagement:home_details_home_name': 'Name',
  'familyManagement:home_details_no_location_yet': 'Noch kein Standort',
  'familyManagement:home_details_no_google_maps': 'Google Maps ist nicht verfügbar.',
  'familyManagement:home_details_no_google_services':
    'Ihr Mobiltelefon unterstützt die Google-Play-Dienste nicht.',
  'familyManagement:home_details_room_manage': 'Räume',
  'familyManagement:home_details_select_home_location': 'Standort des Zuhauses',
  'familyManagement:my_location': 'Mein Standort',
  'familyManagement:home_manage_create_new_home': 'Zuhause anlegen',
  'familyManagement:home_manage_create_upper_limit_reached':
    'Leider können Sie keine weiteren Zuhause anlegen.',
  'familyManagement:home_manage_join_home': 'Zuhause beitreten',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Kopiert',
  'familyManagement:home_manage_join_home_not_exist_toast': 'Dieses Zuhause gibt es nicht.',
  'familyManagement:home_manage_join_upper_limit_reached':
    'Leider können Sie keinem weiteren Zuhause beitreten.',
  'familyManagement:home_manage_member_exit_home': 'Möchten Sie dieses Zuhause wirklich verlassen?',
  'familyManagement:home_manage_member_exit_home_button': 'Zuhause verlassen',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Verlassen fehlgeschlagen',
  'familyManagement:home_manage_member_exit_home_popup':
    'Danach können Sie die Geräte in diesem Zuhause nicht mehr sehen und nicht mehr steuern.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Sie haben das Zuhause verlassen.',
  'familyManagement:homepage_home_mode_my_home': 'Mein Zuhause',
  'familyManagement:homepage_manage_home_title': 'Zuhause verwalten',
  'familyManagement:message_personal_removed_from_home_title': 'Sie wurden aus dem Zuhause entfernt.',
  'familyManagement:mobile_common_plz_input': 'Bitte eingeben',
  'familyManagement:save_fail': 'Speichern fehlgeschlagen.',
  'familyManagement:successMsg': 'Gelöscht.',
  'familyManagement:mobile_common_permission_explain_location':
    'Bitte erlauben Sie den Zugriff auf Ihren Standort, damit standortbezogene Dienste funktionieren.',

  // One member
  'memberDetail:home_details_home_member': 'Mitglied',
  'memberDetail:home_details_home_member_owner_tips':
    'Der Besitzer kann Geräte und Mitglieder des gemeinsamen Zuhauses hinzufügen, entfernen und verwalten.',
  'memberDetail:home_details_home_member_remove_button': 'Mitglied entfernen',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Entfernen fehlgeschlagen',
  'memberDetail:home_details_home_member_remove_popup_1': 'Möchten Sie dieses Mitglied wirklich entfernen?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'Danach kann dieses Mitglied die Geräte in diesem Zuhause nicht mehr steuern.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Entfernt',
  'memberDetail:home_details_home_member_role': 'Rolle',
  'memberDetail:home_details_home_owner': 'Besitzer',
  'memberDetail:home_details_home_waiting': 'Ausstehend',
  'memberDetail:home_details_home_invalid': 'Ungültig',
  'memberDetail:remove_popup_remove': 'Entfernen',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Widerrufen',
  'share:invited': 'Einladung gesendet',
  'share:interAccountStr7': 'Neu einladen',
  'share:interAccountStr8': 'Per E-Mail-Adresse einladen',
  'share:interAccountStr9': 'Per Telefonnummer einladen',
  'share:interAccountStr12': 'Sie können sich nicht selbst einladen.',
  'share:interAccountStr13': 'Gelöscht',
  'joinFamily:message_personal_join_home_upper_limit_toast':
    'Es können keine weiteren Mitglieder aufgenommen werden.',
  'share:interAccountStr19': 'Die Einladung wird an {{account}} gesendet.',
  'share:interAccountStr20':
    'Sie können niemanden einladen, der die Funktion „Zuhause“ noch nicht verwendet.',
  'share:interAccountStr21':
    'Das hat nicht geklappt. Bitte verlassen Sie diese Seite und versuchen Sie es noch einmal.',
  'share:interAccountStr22': 'Leider können Sie keinem weiteren Zuhause beitreten.',
  'share:interAccountStr23':
    'Eine Einladung an das Konto erhalten nur Personen, die die neueste Version der App verwenden. Andere laden Sie bitte mit dem Einladungscode ein.',
  'share:homeDetailsInviteMemberWithAccount': 'Konto',
  'share:homeDetailsInviteMemberWithAccountTitle': 'Mitglied einladen',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'Danach ist der Einladungscode ungültig, und der Empfänger kann diesem Zuhause nicht mehr beitreten.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'Sie gehören bereits zu diesem Zuhause.',

  // Joining a home
  'joinFamily:agree_button': 'Zustimmen',
  'joinFamily:agreed': 'Zugestimmt',
  'joinFamily:apply_invalid': 'Zugriffsanfrage abgelaufen',
  'joinFamily:apply_repeat': 'Ihre Zugriffsanfrage ist noch offen.',
  'joinFamily:home_manage_join_home_already_join_toast': 'Sie sind bereits Mitglied dieses Zuhauses.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Einladungscode',
  'joinFamily:home_manage_join_home_has_sent': 'Ihre Anfrage wurde gesendet.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'Nach dem Beitritt können Sie die Geräte in diesem Zuhause sehen, steuern und verwalten.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Einladungscode abgelaufen',
  'joinFamily:home_manage_join_home_join_button': 'Beitreten',
  'joinFamily:home_manage_join_home_tips': 'Bitte lassen Sie sich vom Besitzer dieses Zuhauses einladen.',
  'joinFamily:invalid': 'Abgelaufen',
  'joinFamily:message_personal_join_home_suc_toast': 'Ein neues Mitglied ist beigetreten.',
  'joinFamily:wrongCode': 'Der Einladungscode ist falsch',
  'joinFamily:reject_button': 'Ablehnen',
  'joinFamily:rejected': 'Abgelehnt',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Der Code wurde zu oft falsch eingegeben. Bitte versuchen Sie es in 10 Minuten noch einmal.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Esszimmer',
  'createFamily:home_details_add_room_fail_toast':
    'Anlegen fehlgeschlagen. Bitte versuchen Sie es noch einmal.',
  'createFamily:home_details_add_room_kitchen': 'Küche',
  'createFamily:home_details_add_room_living_room': 'Wohnzimmer',
  'createFamily:home_details_add_room_primary_bedroom': 'Schlafzimmer',
  'createFamily:home_details_add_room_secondary_bedroom': 'Zweites Schlafzimmer',
  'createFamily:home_details_add_room_suc_toast': 'Angelegt',
  'roomManager:home_details_set_room_name': 'Name des Raums',
  'createFamily:home_manage_create_new_home': 'Zuhause anlegen',
  'roomManager:home_details_add_room_title': 'Raum hinzufügen',

  // Rooms
  'roomManager:edit': 'Räume sortieren oder löschen',
  'roomManager:delete': '{{name}} löschen',
  'roomManager:put_in': '{{name}} in den Raum stellen',
  'roomManager:take_out': '{{name}} aus dem Raum nehmen',
  'roomManager:home_details_add_room_fail_toast':
    'Anlegen fehlgeschlagen. Bitte versuchen Sie es noch einmal.',
  'roomManager:home_details_add_room_suc_toast': 'Angelegt',
  'roomManager:home_details_add_room_upper_limit': 'Es können keine weiteren Räume angelegt werden.',
  'roomManager:home_details_room_manage_null': 'Noch keine Räume',
  'roomManager:home_details_home_manage_null': 'Noch kein Zuhause',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Es können höchstens 32 Räume angelegt werden. Bitte löschen Sie einige Räume und speichern Sie dann.',
  'roomManager:home_details_set_room': 'Raum',
  'roomManager:home_details_set_room_not_selected_device': 'Geräte außerhalb dieses Raums',
  'roomManager:home_details_set_room_selected_device': 'Ausgewählte Geräte',
  'roomManager:home_group_create_selected_channels_none': 'Es ist kein Gerät ausgewählt.',
  'roomManager:input_placeholder': 'Bitte eingeben',

  // Devices of a home
  'allDevice:common_no_devices': 'Keine Geräte',
  'allDevice:device_sort_disable_tip': 'Bei so vielen Geräten lässt sich die Reihenfolge nicht ändern.',
  'allDevice:allDevicesStr1':
    'Einige der Geräte lassen sich nicht in ein anderes Zuhause verschieben. Sie bleiben hier.',
  'allDevice:allDevicesStr2': 'In ein anderes Zuhause',
  'allDevice:allDevicesStr3': 'Zuhause auswählen',
  'allDevice:allDevicesStr4': 'Raum auswählen',
  'allDevice:allDevicesStr5': 'Noch offen',
  'allDevice:allDevicesStr6': 'Gerät verschieben',
  'allDevice:allDevicesStr7': 'In einen neuen Raum',
  'allDevice:allDevicesStr8': 'Verschoben',
  'allDevice:allDevicesStr9': 'Das Gerät ist nicht in Ihrem Konto.',
  'allDevice:allDevicesStr10': 'Diesen Raum gibt es nicht.',
  'allDevice:allDevicesStr11':
    'Das Gerät konnte nicht verschoben werden. Bitte versuchen Sie es noch einmal.',
  'allDevice:home_all_device_long_press_order_tips':
    'Halten und ziehen Sie ein Gerät, um die Reihenfolge zu ändern.',
  'allDevice:home_details_order_devices': 'Geräte sortieren',
};

/**
 * Holds the English wording for the home screens: managing homes and members, inviting and
 * joining, rooms, and the devices of a home. It is one flat object with no logic, in which a full
 * key such as 'roomManager:delete' leads straight to its text. The Spanish and Finnish tables take
 * their declared type from typeof en, so this object is both the English text and the source of
 * the key set they are typed against. Nothing here fills in the {{name}} and {{account}} markers;
 * the strings carry them as plain text for whoever displays them.
 */
export const en = {
  // Homes, their details and members
  'familyManagement:smart_rules_group_control': 'Group Control', // Leads to lamps that act as one
  'familyManagement:exit_button': 'Exit', // Button: leaves the home for good
  'familyManagement:failMsg': 'Failed to delete',
  'createFamily:confirm': 'OK',
  'familyManagement:go_to_setting': 'Setup', // Where a home has no place on the map yet
  'familyManagement:home_details_add_people': 'Add People',
  'familyManagement:home_details_all_devices': 'All Devices',
  'familyManagement:home_details_delete_home_button': 'Delete Home',
  'familyManagement:home_details_delete_home_fail_popup':
    'Failed to delete. If you want to remove this home, please make sure that no device is linked to this home.',
  'familyManagement:home_details_delete_home_popup': 'After deleting:', // Heads the list of consequences
  'familyManagement:home_details_delete_home_popup_1':
    '1. All information about home will be deleted and it is irreversible.',
  'familyManagement:home_details_delete_home_popup_2':
    '2. Except for you, the other members cannot view or control devices in this home.',
  'familyManagement:home_details_delete_home_popup_title': 'Are you sure you want to remove this home?',
  'familyManagement:home_details_get_location_fail': 'Failed to get your location',
  'familyManagement:home_details_home_location': 'Location',
  'familyManagement:home_details_home_member_copy_link': 'Copy the link',
  'familyManagement:home_details_home_member_invite_share': 'Share', // Button: sends the code in another app
  'familyManagement:home_details_home_member_invite_tips':
    'Members in this home can control and manage all devices. Please protect your privacy.',
  'familyManagement:home_details_home_member_invite_with': 'Invite member with',
  'familyManagement:home_details_home_member_list': 'Member', // Heads the members
  'familyManagement:home_details_home_member_me': '{{name}}(Me)', // The user among the members
  'familyManagement:home_details_home_name': 'Name',
  'familyManagement:home_details_no_location_yet': 'No location yet',
  'familyManagement:home_details_no_google_maps': 'Unable to use Google Maps',
  'familyManagement:home_details_no_google_services':
    'Your mobile phone does not support Google Play services.',
  'familyManagement:home_details_room_manage': 'Room', // Leads to the rooms
  'familyManagement:home_details_select_home_location': 'Home Location',
  'familyManagement:my_location': 'My location',
  'familyManagement:home_manage_create_new_home': 'Create Home',
  'familyManagement:home_manage_create_upper_limit_reached': 'Sorry, you cannot create more homes.',
  'familyManagement:home_manage_join_home': 'Join Home',
  'familyManagement:home_manage_join_home_copy_suc_toast': 'Copied',
  'familyManagement:home_manage_join_home_not_exist_toast': 'This home does not exist.',
  'familyManagement:home_manage_join_upper_limit_reached': 'Sorry, you cannot join more homes.',
  'familyManagement:home_manage_member_exit_home': 'Are you sure you want to exit this home?',
  'familyManagement:home_manage_member_exit_home_button': 'Exit This Home',
  'familyManagement:home_manage_member_exit_home_fail_toast': 'Failed to exit',
  'familyManagement:home_manage_member_exit_home_popup':
    'After you exit, you will not be permitted to view and control devices linked to this home.',
  'familyManagement:home_manage_member_exit_home_suc_toast': 'Exited', // Toast: the user has left the home for good
  'familyManagement:homepage_home_mode_my_home': 'My Home',
  'familyManagement:homepage_manage_home_title': 'Manage Home',
  'familyManagement:message_personal_removed_from_home_title': 'You have been removed from home.',
  'familyManagement:mobile_common_plz_input': 'Please enter',
  'familyManagement:save_fail': 'Failed to save.',
  'familyManagement:successMsg': 'Deleted successfully.',
  'familyManagement:mobile_common_permission_explain_location':
    'Please enable positioning info permission to realize service based on geographical location.',

  // One member
  'memberDetail:home_details_home_member': 'Member',
  'memberDetail:home_details_home_member_owner_tips':
    'The owner can add, remove and manage both devices and members in the shared home.',
  'memberDetail:home_details_home_member_remove_button': 'Remove Member',
  'memberDetail:home_details_home_member_remove_fail_toast': 'Failed to remove',
  'memberDetail:home_details_home_member_remove_popup_1': 'Are you sure you want to remove this member?',
  'memberDetail:home_details_home_member_remove_popup_2':
    'When the member is removed, this member will not be permitted to control devices in this home.',
  'memberDetail:home_details_home_member_remove_suc_toast': 'Removed',
  'memberDetail:home_details_home_member_role': 'Role', // Owner or member
  'memberDetail:home_details_home_owner': 'Owner',
  'memberDetail:home_details_home_waiting': 'Waiting', // State of somebody who has not answered yet
  'memberDetail:home_details_home_invalid': 'Invalid', // State of an invitation
  'memberDetail:remove_popup_remove': 'Remove',

  // Inviting by account, and answering an invitation
  'share:cancelInviting': 'Disinvite',
  'share:invited': 'invited',
  'share:interAccountStr7': 'Reinvite',
  'share:interAccountStr8': 'Share by e-mail',
  'share:interAccountStr9': 'Share by telephone number',
  'share:interAccountStr12': 'You cannot invite yourself',
  'share:interAccountStr13': 'Deleted',
  'joinFamily:message_personal_join_home_upper_limit_toast':
    'The number of member has reached the upper limit.',
  'share:interAccountStr19': 'The invitation will be sent to {{account}}',
  'share:interAccountStr20': 'You cannot invite users who have not yet used the home scene.',
  'share:interAccountStr21': 'Failed to operate. Please exit from the current page and try again.',
  'share:interAccountStr22': 'Sorry, you cannot join more homes',
  'share:interAccountStr23':
    'Only when members using the latest version of the app can receive the invitation message on their account. If not, please invite them with the invitation code.',
  'share:homeDetailsInviteMemberWithAccount': 'Account', // Button: invites somebody by their account
  'share:homeDetailsInviteMemberWithAccountTitle': 'Invite Home Member',
  'share:homeDetailsInviteMemberWithAccountDisinvite2':
    'After the cancellation, the invitation code will be invalid, and the receiver cannot join this home.',
  'share:homepageDeviceShareInvitationPopupAlreadyInHome': 'You are already in this home.',

  // Joining a home
  'joinFamily:agree_button': 'I agree',
  'joinFamily:agreed': 'Agreed',
  'joinFamily:apply_invalid': 'Access request expired',
  'joinFamily:apply_repeat': 'Access request pending',
  'joinFamily:home_manage_join_home_already_join_toast': 'You are already a member of this home.',
  'joinFamily:home_manage_join_home_enter_invitation_code': 'Invitation code',
  'joinFamily:home_manage_join_home_has_sent': 'Your request has been sent.',
  'joinFamily:home_manage_join_home_has_sent_tips':
    'You can view, control and manage devices in this home after you join it.',
  'joinFamily:home_manage_join_home_invalid_toast': 'Invitation code expired',
  'joinFamily:home_manage_join_home_join_button': 'Join',
  'joinFamily:home_manage_join_home_tips': 'Please ask for an invitation from the owner of this home.',
  'joinFamily:invalid': 'Expired',
  'joinFamily:message_personal_join_home_suc_toast': 'New member joined',
  'joinFamily:wrongCode': 'This invitation code is incorrect',
  'joinFamily:reject_button': 'Decline',
  'joinFamily:rejected': 'Rejected',
  'joinFamily:home_manage_join_home_invalid_code_max_toast':
    'Too many invalid code attempts. Please try again after 10 minutes.',

  // Creating a home
  'createFamily:home_details_add_room_dining_room': 'Dining Room',
  'createFamily:home_details_add_room_fail_toast': 'Failed to create. Please try again.',
  'createFamily:home_details_add_room_kitchen': 'Kitchen',
  'createFamily:home_details_add_room_living_room': 'Living Room',
  'createFamily:home_details_add_room_primary_bedroom': 'Primary Bedroom',
  'createFamily:home_details_add_room_secondary_bedroom': 'Secondary Bedroom',
  'createFamily:home_details_add_room_suc_toast': 'Created',
  'roomManager:home_details_set_room_name': 'Room Name',
  'createFamily:home_manage_create_new_home': 'Create Home',
  'roomManager:home_details_add_room_title': 'Add Room',

  // Rooms
  'roomManager:edit': 'Sort or delete rooms',
  'roomManager:delete': 'Delete {{name}}',
  'roomManager:put_in': 'Put {{name}} into the room',
  'roomManager:take_out': 'Take {{name}} out of the room',
  'roomManager:home_details_add_room_fail_toast': 'Failed to create. Please try again.',
  'roomManager:home_details_add_room_suc_toast': 'Created',
  'roomManager:home_details_add_room_upper_limit': 'The number of room has reached the upper limit.',
  'roomManager:home_details_room_manage_null': 'No rooms yet',
  'roomManager:home_details_home_manage_null': 'No home yet',
  'roomManager:home_details_room_manage_upper_limit_popup':
    'Up to 32 rooms can be created. Please delete some rooms and save the settings.',
  'roomManager:home_details_set_room': 'Room Settings',
  'roomManager:home_details_set_room_not_selected_device': 'Devices Not in This Room',
  'roomManager:home_details_set_room_selected_device': 'Selected Devices',
  'roomManager:home_group_create_selected_channels_none': 'No device is selected.',
  'roomManager:input_placeholder': 'Please Enter',

  // Devices of a home
  'allDevice:common_no_devices': 'No Device',
  'allDevice:device_sort_disable_tip': 'Sequencing is not supported because there are too many devices.',
  'allDevice:allDevicesStr1': "Some of the devices can't be moved to another home. They stay here.",
  'allDevice:allDevicesStr2': 'Move to Another Home',
  'allDevice:allDevicesStr3': 'Select Home',
  'allDevice:allDevicesStr4': 'Select Room',
  'allDevice:allDevicesStr5': 'Not Decided Yet',
  'allDevice:allDevicesStr6': 'Move Device',
  'allDevice:allDevicesStr7': 'Move to New Room',
  'allDevice:allDevicesStr8': 'Moved successfully',
  'allDevice:allDevicesStr9': 'The device is not in your account',
  'allDevice:allDevicesStr10': 'This room does not exist.',
  'allDevice:allDevicesStr11': 'Failed to move the device. Please try again.',
  'allDevice:home_all_device_long_press_order_tips': 'Long press and drag to adjust the order of devices',
  'allDevice:home_details_order_devices': 'Order Devices',
} as const;

/**
 * Defines the English texts for device sharing and, through `typeof en`, the type from which the
 * other languages are typed. `as const` keeps each string as a literal type and makes the
 * properties read-only for the compiler; it doesn't freeze the object at run time. A key added or
 * renamed here has to be carried into each language, and placeholder names must stay the same
 * there. 'share.invited' and 'share.emptyTip' contain a real dot, so they need bracket access. The
 * 20 minutes are written out in both the temporary-sharing tip and the confirmation, so a new
 * duration means editing both texts in each language.
 */
export const en = {
  // Words of all screens

  // Shared users of a device
  home_shortcut_mobile_common_device_share: 'Share Device',
  deviceshare_shareduser_model: 'Model',
  deviceshare_qr_code_share: 'Share by QR Code',
  share_shareListTitle_component_e5db5d: 'Shared Users',
  share_title_with_count: '{{title}}（{{number}}/{{limit}}）', // "Shared Users (3/6)"
  share_emptyTip_component_e5db5d: 'No shared users yet',
  deviceshare_inviting: 'inviting', // State of somebody who has no account yet
  device_setting_share_users_waiting: 'Waiting', // State of somebody who has not answered yet
  share_cancelInviting_component_e5db5d: 'Disinvite',
  share_deleteRegisteredUserTip_component_e5db5d:
    'The user cannot use your device afterwards if you remove the access. Continue?',
  deviceshare_common_remove: 'Remove',
  deviceshare_intercccount_cancel_suc: 'Cancelled successfully', // An invitation
  share_deleteSuccess_component_e5db5d: 'Deleted', // Somebody's access

  // Finding the account to share with
  device_settings_share_list_title: 'Shared User', // Title of the page that asks for their account
  device_setting_share_device_share_with_email: 'Share by e-mail',
  device_setting_share_device_share_with_phone: 'Share by telephone number',
  device_settings_share_not_to_self: 'Cannot share to yourself',
  deviceshare_interaccount_already_shared: 'Already shared',

  // Choosing permissions
  share_selectPermissionsTitle_component_e5db5d: 'Please select permissions for the shared user:',
  deviceshare_sharepermissions_1: '1. Please protect your privacy if your device is shared.',
  deviceshare_sharepermissions_2:
    '2. Shared users are not allowed on things such as unbinding or updating the shared device, configuring network, and controlling audio recording.',
  common_share_device_live_video: 'Live Video',
  common_share_device_alarm: 'Alarm', // Heads what somebody learns of alarms
  common_share_device_management: 'Management', // Heads what somebody may change
  deviceshare_sharepermissions_home_security_accessory: 'Home Security Accessory',
  common_share_device_live_view: 'Live view',
  common_share_device_basic_device_functions: 'Basic device functions',
  common_share_device_events: 'Events',
  common_share_device_cloud_recordings: 'Cloud recordings',
  common_share_device_local_recordings: 'Local recordings',
  common_share_device_cloud_recording_management: 'Cloud recording management',
  device_manager_device_manager: 'Device management',
  deviceshare_sharepermissions_smart_accessory: 'Smart accessory',
  deviceshare_sharepermissions_unlock_door: 'Unlock door',
  common_share_device_watch_live_video: 'Watch live video from the device',
  common_share_device_access_basic_deivce_functions:
    'Access basic device functions such as two-way audio, Pan/Tilt Zoom, answer the call, etc.',
  common_share_device_receive_notifications: 'Receive notifications and edit event messages',
  common_share_device_view_edit_cloud_recordings: 'View and edit recordings stored in the cloud',
  common_share_device_view_local_recording: 'View recordings stored locally',
  common_share_device_configure_device_settings: 'Configure most device settings',
  common_share_device_delete_cloud_recordings: 'Delete cloud recordings',
  deviceshare_sharepermissions_smart_accessory_2:
    'Control alarm accessories and configure all their settings',
  deviceshare_sharepermissions_unlock_door_2: 'Unlock the door through app',
  mobile_common_success: 'Succeed', // Toast: somebody's rights were changed
  'share.invited': 'invited',
  share_invitedFailTip_component_e5db5d: 'Failed to share the device',
  common_share_device_limit_general:
    'If you want to share with more users, please subscribe to Quvo Protect.',
  common_share_device_limit_basic:
    'If you want to share with more users, please subscribe to Quvo Protect Plus.',
  common_share_device_limit_plus: 'No more users can be shared with.',
  common_learn_more_button: 'More', // Button: leads to the plan that lets more people in

  // A device that is shared with me
  shared_device: 'Shared Device',
  deviceshare_sharepermissions_shared_by: 'Shared By {{name}}',
  deviceshare_sharepermissions_shared_access: 'Shared Access',
  deviceshare_sharepermissions_request_access: 'Request Access',
  deviceshare_neterror_12100: 'QR code invalid',
  deviceshare_neterror_14207: 'QR code expired',
  deviceshare_neterror_14210: 'Access request pending',
  deviceshare_neterror_toast: 'Operation failed. Network error.',

  // Answering an invitation
  device_settings_share_user_not_existdevice_share_reject: 'Decline',
  homepage_device_share_invitation_popup_declined: 'Declined',
  device_share_state_invalid: 'Invalid', // State of an invitation
  homepage_device_share_invitation_popup_users_max: 'No more users can be shared with',
  homepage_device_share_invitation_popup_already_in_account: 'This device is already in your account',

  // Sharing for twenty minutes
  user_tool_temporary_share: 'Temporary Sharing',
  user_tool_temporary_share_tips:
    'The shared users can access all functions of your device for 20 minutes. Please keep your privacy secure.',
  user_tool_temporary_share_countdown: 'Remaining time: {{time}}', // "18min"
  user_tool_temporary_share_minutes: '{{minutes}}min',
  user_tool_temporary_share_seconds: '{{seconds}}s',
  'share.emptyTip': 'No shared users yet',
  user_tool_temporary_share_detail_countdown: 'The remaining time for temporary sharing is {{time}}',
  user_tool_temporary_share_waiting_tips:
    'The user can use the following devices after they accept the invitation',
  user_tool_temporary_share_detail_cancel: 'Cancel Sharing',
  home_details_invite_member_with_account_disinvite_1: 'Disinvite',
  user_tool_temporary_share_detail_cancel_tips:
    'After cancellation, this user will be no longer able to use the device. Are you sure you want to cancel it?',
  user_tool_temporary_share_waiting_disinvite_tips:
    'After cancellation, the invitation received by users will expire.',
  user_tool_temporary_share_detail_cancel_suc_toast: 'Temporary sharing is canceled',
  user_tool_temporary_share_detail_cancel_fail_toast: 'Failed to cancel the temporary sharing',
  add_device_iot_type_title: 'Select Device',
  user_tool_temporary_share_add_confirm_popup:
    'This device will be shared with {{account}}. Authorized access is valid for 20 minutes. Are you sure you want to continue?',
} as const;

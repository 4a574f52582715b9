import { en as common } from '../common/en';

export const en = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:cancel': 'Cancel',
  'component:confirm': 'Confirm',
  'component:refresh': 'Refresh',
  common_no_devices: 'No device',
  'common:selectAll': 'Select all',
  'component:loading': 'loading',
  'component:none': 'None', // There are no news
  'component:networkError': 'Network error.',
  'component:network_error': 'Network error. Please try again later.',
  'common:saveSuccess': 'Saved successfully.',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'This device is already in the home you joined.',
  'component:message_personal_join_home_already_joined_toast': 'This member is already in your home.',
  'share:userNotExist': 'User not found',

  // Names
  name_signs: "A name can't have any of these signs: {{signs}}",
  name_letters: 'A name can have Latin letters, Chinese characters, digits, spaces and {{signs}}',
  name_length: 'This name is too long. The most is {{number}} characters.',

  // State of a device
  'help:offlineTip': 'Offline',
  device_gone: 'This device is no longer in your account.',

  // Units beside the numbers of a wheel
  'timing:hour': 'h',
  'timing:minute': 'min',

  // Days, as a calendar heads its columns
  'common:sun': 'Sun',
  'common:mon': 'Mon',
  'common:tue': 'Tue',
  'common:wed': 'Wed',
  'common:thu': 'Thu',
  'common:fri': 'Fri',
  'common:sat': 'Sat',

  // People, their accounts, and what they are invited to
  'share:phone': 'Phone number',
  'share:email': 'Email',
  'share:wrongPhone': 'Please enter correct mobile phone number',
  'share:wrongEmail': 'Invalid email address',
  'share:region': 'Region', // Title: the country of a phone number
  'share:alreadyInvited': 'The invitation has been sent',
  'share:inviteFailed': 'Failed to invite',
  'share:accept': 'Accept',
  'share:accepted': 'Accepted',
  'share:expired': 'Invitation expired',
  'share:askToDisinvite': 'Are you sure you want to cancel your invitation?',
  'share:disinvited': 'Disinvited',
  'share:disinviteFailed': 'Failed to disinvite',
  'share:userGone': 'This user does not exist',
  'share:tooManyRequests': 'Too many requests sent. Please try again tomorrow.',
  'share:sharedBy': 'Shared by {{name}}',
} as const;

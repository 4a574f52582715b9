import { en as common } from '../common/en';

export const en = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Notice', // Title of dialogs that have no other
  'component:cancel': 'Cancel',
  'component:confirm': 'Confirm',
  'component:save': 'Save',
  'component:delete': 'Delete',
  'component:refresh': 'Refresh',
  'component:loading': 'loading',
  'component:none': 'None', // There are no news
  'component:networkError': 'Network error.',
  'component:network_error': 'Network error. Please try again later.',
  'common:saveSuccess': 'Saved successfully.',
  'common:exit': 'Exit', // Button: leaves the page
  'common:unsaved': "You haven't saved your settings. Are you sure you want to exit?",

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
} as const;

import { en as common } from '../common/en';

export const en = {
  ...common,

  // Dialogs, pickers, lists and toasts
  'component:notice': 'Notice',
  'component:cancel': 'Cancel',
  'component:confirm': 'Confirm',
  'component:start': 'Start',
  'component:save': 'Save',
  'component:delete': 'Delete',
  'component:refresh': 'Refresh',
  'component:loading': 'loading',
  'component:none': 'None',
  'component:networkError': 'Network error.',
  'component:network_error': 'Network error. Please try again later.',
  'component:backToApp': 'Back to app',
  'common:saveSuccess': 'Saved successfully.',
  'common:exit': 'Exit',

  // Refusals of the cloud that mean the same in every module
  'component:add_device_home_already_added_toast': 'This device is already in the home you joined.',
  'component:message_personal_join_home_already_joined_toast': 'This member is already in your home.',
  'share:userNotExist': 'User not found',

  // State of a device
  'help:offlineTip': 'Offline',
  'help:needHelp': 'I need help',
  'gateway:eventOccurred': 'An event occurred',
  'timing:countdownOpenTipPre': 'Turn on in',
  'timing:countdownCloseTipPre': 'Turn off in',
  'timing:hour': 'h',
  'timing:minute': 'min',
  'timing:seconds': 's',

  // Days and months
  'timing:once': 'Once',
  'timing:everyday': 'Every day',
  'common:sun': 'Sun',
  'common:mon': 'Mon',
  'common:tue': 'Tue',
  'common:wed': 'Wed',
  'common:thu': 'Thu',
  'common:fri': 'Fri',
  'common:sat': 'Sat',
  'common:jan': 'Jan',
  'common:feb': 'Feb',
  'common:mar': 'Mar',
  'common:apr': 'Apr',
  'common:may': 'May',
  'common:jun': 'Jun',
  'common:jul': 'Jul',
  'common:aug': 'Aug',
  'common:sept': 'Sept',
  'common:oct': 'Oct',
  'common:nov': 'Nov',
  'common:dec': 'Dec',
} as const;

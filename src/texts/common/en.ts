/** What both kits and the start of every module say. */
export const en = {
  common_back: 'Back',
  common_close: 'Close',
  common_clear: 'Clear',
  common_search: 'Search',
  common_try_again: 'Try again',
  common_please_wait: 'Please wait',
  common_named_value: '{{name}}:\u00a0{{value}}',
  // A plan's level and length, or several names
  common_joined: '{{one}}, {{other}}',
  common_with: '{{name}} · {{more}}',
  common_percent: '{{number}}%',
  // Where a row stands in its list, for a screen reader
  common_place: '{{place}} of {{count}}',
  common_show_password: 'Show the password',
  common_hide_password: 'Hide the password',

  // Lists and pages without content
  common_loading_more: 'Loading…',
  common_no_more: 'No more',
  common_no_data: 'No data',
  common_tap_to_retry: 'Tap to try again',
  common_tap_to_reload: 'Tap to reload',
  common_refused: 'That did not work. Please try again.',
  // A question was open, about a price or a plan that has become another one
  common_changed: 'Something has changed meanwhile. Please check again.',

  // Pages that fail
  common_error_title: 'Something went wrong',
  common_error_content: 'Sorry about that. Please go back and try again.',
  common_start_failed: 'The page could not be opened.',

  // Buttons and titles of all screens
  common_next: 'Next',
  common_complete: 'Done',
  'component:notice': 'Notice', // Title of dialogs that have no other
  'component:save': 'Save',
  'component:delete': 'Delete',
  'common:exit': 'Exit', // Button: leaves the page
  'common:unsaved': "You haven't saved your settings. Are you sure you want to exit?",
} as const;

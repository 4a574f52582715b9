/** What parts say that stand ready for the next screen. A module that shows one names this catalogue in its record. */
export const en = {
  tab_back_to_app: 'Back to app',

  // Buttons beside a number
  number_less: 'Less',
  number_more: 'More',

  // Sending a page to people of the chat app
  share_to_friend: 'Chat friend',
  share_to_timeline: 'Chat timeline',
  share_no_app: 'The chat app is not installed.',

  // State of a device
  device_online: 'Online',
  device_on: 'ON',
  device_off: 'OFF',
  device_need_help: 'I need help',
  device_event: 'An event occurred',
  device_turns_on: 'Turn on in {{hours}} h {{minutes}} min {{seconds}} s',
  device_turns_off: 'Turn off in {{hours}} h {{minutes}} min {{seconds}} s',

  // A time of day at which something begins or ends
  period_from: 'From',
  period_to: 'To',
} as const;

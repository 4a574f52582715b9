/**
 * English wording for the device group panel, and the model from which the other languages take
 * their type through typeof en. With as const the properties are readonly and each value keeps its
 * literal type, so rewording a sentence changes that type too.
 */
export const en = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Not all grouped devices act.',
  'groupControl:noActionTipDescription':
    'Device capabilities might vary within the group. Only capable devices will respond to your commands, and you need to check devices to find out how they perform.',
  'groupControl:offlineTipTitle': 'Can I control the rest of devices if there are devices offline? ',
  'groupControl:offlineTipDescription':
    'Those online devices will not be affected and can be controlled as well.',
  'groupControl:ok': 'Got it',
  'groupControl:help': 'How a group works',

  // Controls
  'groupControl:brightness': 'Brightness',
  'groupControl:warmth': 'Warmth',
  'groupControl:power': 'Power',
  'groupControl:color': 'Color',
  'groupControl:paler': 'Paler',
  'groupControl:stronger': 'Stronger',
} as const;

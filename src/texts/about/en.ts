/**
 * Holds the English about texts, from whose type the translations take theirs. The constant
 * assertion keeps each wording in that type, not just string, so rewording a text changes the type
 * too.
 */
export const en = {
  // List
  'about:aboutListStr0': 'Update', // Button: gets the newest app
  'about:aboutListStr1': 'Rate {{app}}',
  'about:aboutListStr2': "What's New",
  'about:aboutListStr3': 'Give Us Advice',
  'about:aboutListStr4': 'Open source licenses',
  'about:aboutListStr5': '{{app}} Registration Agreement',
  'about:aboutListStr6': '{{app}} Privacy Policy',
  'about:aboutListStr7': '© Quvo. All rights reserved.',
  'about:aboutListStr8': 'Quvo Life',
  'about:aboutListStr9': 'Version: {{version}}',
  'about:aboutListStr10': 'It is already the latest version.',
  'about:aboutListStr11': 'App Update',
} as const;

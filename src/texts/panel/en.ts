/** What the panel says itself; most of its texts come from the cloud with the panel. */
export const en = {
  // Controls
  'panel:settings': 'Settings',
  'panel:offline': 'OFFLINE',
  'panel:offlineSince': 'Offline since {{time}}', // A time, and in brackets the day where it is not today
  'panel:newVersion': 'NEW',
  'panel:copy': 'Copy',
  'panel:updateFailedTip': 'Make sure that the device is switched on and near your Wi-Fi.',
  'panel:resetBegun': 'The device is being reset. It will be offline for a few minutes.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Battery',
  // In place of the name above
  'panel:charging': 'Charging',
  // Marks a network, for a screen reader
  'panel:hasPassword': 'With a password',
  'panel:wifiName': 'Network name',
  'panel:passwordNotKept': 'The device has the network. Its password could not be kept on this phone.',
  'panel:noRights': 'No rights',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'SD Card',
  'panel:unread': 'Unread',
  'panel:waiting': 'Waiting',
  'component:brightness': 'Sound level',

  // Time zone and date format
  'time:more': 'More',
  'time:timeZone': 'Time Zone',
  'time:dateFormat': 'Date Format',
  'time:dateFormatTip': 'The date format only changes the times in the live view and in recordings.',

  // Robot vacuums
  'robot:forward': 'Forward',
  'robot:left': 'Turn left',
  'robot:right': 'Turn right',

  // The voice of a device
  'voice:language': 'Language',
  'voice:late': 'The device has not loaded this language yet. Try again later.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Wearing Parts',
  'consumables:edgeBrush': 'Edge Brush',
  'consumables:rollerBrush': 'Roller Brush',
  'consumables:filterElement': 'Filter',
  'consumables:edgeBrushTip':
    'The edge brush sweeps dirt out of corners to the roller brush. It wears with use and then cleans less well. Replace it after 180 hours of work or earlier.',
  'consumables:rollerBrushTip':
    'The roller brush picks up the dirt from the floor. It wears with use and then cleans less well. Replace it after 300 hours of work or earlier.',
  'consumables:filterElementTip':
    'The filter holds back the dust. It clogs with use, and the robot then cleans less well. Replace it after 180 hours of work or earlier.',
  'consumables:remaining': '{{percent}}% left',
  'consumables:hoursLeft': { one: 'About 1 hour left', other: 'About {{hours}} hours left' },
  'consumables:replaced': 'I have replaced it',
  'consumables:resetTip': 'Start counting anew for this part?',
  'consumables:reset': 'Reset',
} as const;

import type { Right } from '../../../../device/shares/share';

/** What others can be given of any smart device, with the keys of its words. */
const known = [
  {
    id: 'control',
    glyph: 'quvo_deviceinfo_icon_ds',
    name: 'share_deviceSettingsTitle',
    about: 'share_deviceSettingsDes',
  },
  {
    id: 'message',
    glyph: 'quvo_deviceinfo_icon_event',
    name: 'share_eventsTitle',
    about: 'share_eventsDes',
  },
];

/** Whoever is new gets all of them. */
export const newUserRights = known.map(({ id }) => id).join(',');

export const rightsIn = (say: (key: string) => string): Right[] =>
  known.map(({ id, glyph, name, about }) => ({
    id,
    name: say(name),
    about: say(about),
    picture: { glyph },
    fixed: true,
  }));

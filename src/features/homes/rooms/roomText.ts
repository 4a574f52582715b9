import { t } from '../texts';

/** The rooms that the cloud recommends. It knows them by these names, whatever language they were chosen in. */
const usual = {
  'Living Room': 'createFamily:home_details_add_room_living_room',
  'Primary Bedroom': 'createFamily:home_details_add_room_primary_bedroom',
  'Secondary Bedroom': 'createFamily:home_details_add_room_secondary_bedroom',
  'Dining Room': 'createFamily:home_details_add_room_dining_room',
  Kitchen: 'createFamily:home_details_add_room_kitchen',
} as const;

/** A room's name as the user reads it. What is sent is always the name itself. */
export const roomText = (name: string) =>
  Object.hasOwn(usual, name) ? t(usual[name as keyof typeof usual]) : name;

/** A name that the user has entered, as it is sent: where they read one of the `known` names so, it is that one. */
export const recordedAs = (entered: string, known: string[]) =>
  known.find((name) => roomText(name) === entered) ?? entered;

import { screen } from '@testing-library/react-native';
import { createStandin, press, type Step, take, wait } from '../../../standin/testing';

interface Write {
  way: Step[];
  /** The last press, which writes. */
  press: string;
  /** What the page asks before, and then the write itself. */
  calls: string[];
  done: string;
  /** What the page below shows then, and what no more. */
  shows?: string;
  lacks?: string;
}

const toAnotherHome = [
  'Home',
  'All Devices',
  'Move to Another Home',
  'Front door',
  'Move to Another Home',
  'Holiday park',
];

const writes: Record<string, Write> = {
  'a home that was renamed': {
    way: ['Holiday park', 'Name', ['Please enter', 'Our park']],
    press: 'Save',
    calls: ['family.manager.UserFamilyUpdate'],
    done: 'Saved successfully.',
    shows: 'Our park',
    lacks: 'Holiday park',
  },
  'a home that was placed': {
    way: ['Allotment', 'Location'],
    press: 'Save',
    calls: ['family.manager.UserFamilyUpdate'],
    done: 'Saved successfully.',
    lacks: 'Setup',
  },
  'a home that was created': {
    way: ['Create Home', 'Name', ['Please enter', 'Cabin'], 'OK'],
    press: 'Done',
    calls: ['family.manager.UserFamilyCreate'],
    done: 'Created',
    shows: 'Cabin',
  },
  'a home that was deleted': {
    way: ['Allotment', 'Delete Home'],
    press: 'Delete',
    calls: ['family.manager.UserFamilyDelete'],
    done: 'Deleted successfully.',
    shows: 'Holiday park',
    lacks: 'Allotment',
  },
  'a home that was left': {
    way: ['Anna’s holiday house', 'Exit This Home'],
    press: 'Exit',
    calls: ['family.manager.UserFamilyRemove'],
    done: 'Exited',
    shows: 'Holiday park',
    lacks: 'Anna’s holiday house',
  },
  'somebody who was invited': {
    way: ['Home', 'Add People', 'Account', ['Email', 'anna@standin.test'], 'Next'],
    press: 'Confirm',
    calls: ['family.manager.InviteUserJoinFamily'],
    done: 'invited',
    shows: 'anna@standin.test',
  },
  'a member who was removed': {
    way: ['Home', 'Dana', 'Remove Member'],
    press: 'Remove',
    calls: ['family.manager.UserFamilyRemove'],
    done: 'Removed',
    shows: 'Ben',
    lacks: 'Dana',
  },
  'somebody who was invited again': {
    way: ['Home', 'Chris', 'Reinvite'],
    press: 'Confirm',
    calls: ['family.manager.ManageUserInvalidFamilyInvitation'],
    done: 'invited',
    shows: 'Chris',
    lacks: 'Invalid',
  },
  'a room that was added': {
    way: ['Home', 'Room', 'Add Room', 'Dining Room'],
    press: 'Confirm',
    calls: ['family.manager.FamilyRoomCreate'],
    done: 'Created',
    shows: 'Dining Room',
  },
  'a room that was deleted': {
    way: ['Home', 'Room', 'Sort or delete rooms', 'Delete Kitchen'],
    press: 'Save',
    calls: ['family.manager.FamilyRoomsBasicInfoGet', 'family.manager.FamilyRoomsModify'],
    done: 'Saved successfully.',
    shows: 'Garage',
    lacks: 'Kitchen',
  },
  'a room that was renamed': {
    way: ['Home', 'Room', 'Kitchen', 'Room Name', ['Please Enter', 'Scullery'], 'Confirm'],
    press: 'Save',
    calls: ['family.manager.FamilyRoomDetailGet', 'family.manager.FamilyRoomDetailUpdate'],
    done: 'Saved successfully.',
    shows: 'Scullery',
    lacks: 'Kitchen',
  },
  'a room that was added for a device that moves': {
    way: [...toAnotherHome, 'Move to New Room', ['Please enter', 'Attic']],
    press: 'OK',
    calls: ['family.manager.FamilyRoomCreate'],
    done: 'Created',
    shows: 'Attic',
  },
  'a device that was moved': {
    way: [...toAnotherHome, 'Cabins'],
    press: 'Move Device',
    calls: ['family.manager.FamilyDeviceTransfer'],
    done: 'Moved successfully',
    shows: 'Garden',
    lacks: 'Front door',
  },
};

test.each(Object.entries(writes))('%s stands as that, though it cannot be read again', async (_, write) => {
  const world = createStandin();
  await world.render('Families');
  await take(write.way);
  await wait(1000);
  for (const path of write.calls) world.cloud.next(path, { asUsual: true });
  for (let call = 0; call < 20; call++) world.cloud.next('*', { offline: true });
  await press(write.press);

  expect(await screen.findByText(write.done)).toBeVisible();
  await wait(1000);
  if (write.shows) expect(screen.getByText(write.shows)).toBeVisible();
  if (write.lacks) expect(screen.queryByText(write.lacks)).toBeNull();
});

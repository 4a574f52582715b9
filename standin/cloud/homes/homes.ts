/*
 * Shows, creates, changes and deletes homes, and joins these calls with those for members, rooms
 * and devices into one family. Reading goes through `homesOf` and `homeAt`, which leave out or
 * refuse homes that the account is not in; changing an existing home goes through `ownHomeAt`,
 * which asks for its owner. Homes are changed in place in `state.homes.homes`, where the next call
 * finds them.
 */
import { account } from '../../phoneSettings';
import type { CloudCalls } from '../family';
import { refuseByFlag } from '../refuse';
import { deviceCalls } from './devices';
import { type Home, homesOfFirstDay } from './firstDay';
import { devicesIn, homeAt, homesOf, isOwn, named, ownHomeAt } from './home';
import { memberCalls } from './members';
import { roomCalls } from './rooms';

export const firstDay = homesOfFirstDay;

type InHome = { familyId: string };

const mostHomes = 8;

const homeCalls: CloudCalls = {
  'family.manager.UserFamilyGet': (_, state) => {
    const families = homesOf(state);
    // `homesOf` gives owned and joined homes alone, so the rest are joined: 5 homes with 3 own
    // ones on the first day leave 2.
    const own = families.filter(isOwn).length;
    return {
      families: families.map(listed),
      createdFamilyCount: own,
      joinedFamilyCount: families.length - own,
    };
  },

  'family.manager.UserCreateFamilyGet': (_, state) => ({
    families: homesOf(state).filter(isOwn).map(listed),
  }),

  'family.manager.UserFamilyDetailGet': ({ familyId }: InHome, state) => {
    const home = homeAt(familyId, state);
    // The owner is not among the stored members and is put in front of them here.
    const everybody = [{ userId: home.owner, role: 'owner' }, ...home.members];
    return {
      ...listed(home),
      location: home.location,
      requestUserRole: listed(home).role,
      requestUserId: account.userId,
      isRequestUserDefaultFamily: isOwn(home) && Boolean(home.isDefault),
      rooms: home.rooms.map(named),
      members: everybody.map(({ userId, role }) => {
        // Whoever is named in a home must have an entry in `people`; without one, reading the
        // nickname below throws.
        const person = state.people.find((someone) => someone.userId === userId)!;
        return {
          ...{ userId, role, nickname: person.nickname, account: person.account, avatar: person.userIcon },
          isMe: userId === account.userId,
          ...(role === 'invalid' && { invalidInvitedId: `${familyId}/${userId}` }),
        };
      }),
    };
  },

  'family.manager.UserFamilyUpdate': (
    { familyId, name, location }: InHome & Partial<Pick<Home, 'name' | 'location'>>,
    state,
  ) => {
    const home = ownHomeAt(familyId, state);
    // An empty name or a missing location leaves the old one in place.
    if (name) home.name = name;
    if (location) home.location = location;
  },

  'family.manager.RoomRecommendNameGet': () => ({
    recommendNames: ['Living Room', 'Primary Bedroom', 'Secondary Bedroom', 'Dining Room', 'Kitchen'],
  }),

  'family.manager.UserFamilyCreate': (
    { name, rooms, location }: { name: string; rooms: string[]; location: Home['location'] | '' },
    state,
  ) => {
    // Joined homes do not count: with 7 own homes an eighth can be made, with 8 no more.
    if (homesOf(state).filter(isOwn).length >= mostHomes) refuseByFlag('ERR_CREATE_FAMILY_MAX_LIMIT');
    // One reading of the clock serves for all ids, and the index keeps the rooms apart: 1000 gives
    // 'home-1000' with rooms 1000, 1001 and so on.
    const number = Date.now();
    const home: Home = {
      familyId: `home-${number}`,
      name,
      owner: account.userId,
      location: location || undefined,
      rooms: rooms.map((room, index) => ({ roomId: number + index, name: room })),
      members: [],
    };
    state.homes.homes.push(home);
    return { familyId: home.familyId, rooms: home.rooms.map(named) };
  },

  'family.manager.UserFamilyDelete': ({ familyId }: InHome, state) => {
    const home = ownHomeAt(familyId, state);
    if (home.isDefault) refuseByFlag('ERR_DEFAULT_FAMILY');
    // Devices name their home by id in their standing, so a home that is deleted under them would
    // leave them pointing at nothing.
    if (devicesIn(familyId, state).length > 0) refuseByFlag('ERR_EXIST_DEVICE_IN_FAMILY');
    state.homes.homes.splice(state.homes.homes.indexOf(home), 1);
  },
};

/**
 * If two of these had the same path, the later one would win silently, as `callsOf` sees only the
 * joined record.
 */
export const calls: CloudCalls = { ...homeCalls, ...memberCalls, ...roomCalls, ...deviceCalls };

const listed = (home: Home) => ({
  familyId: home.familyId,
  name: home.name,
  role: isOwn(home) ? 'owner' : 'member',
});

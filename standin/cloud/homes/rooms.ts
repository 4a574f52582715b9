/*
 * Lists, sorts, creates and edits the rooms of a home, and puts devices into them. A home holds
 * its rooms, but which devices are in them is told by each device's standing, part by part.
 * Reading takes membership of the home, changing takes ownership.
 */
import type { CloudCalls } from '../family';
import { refuseByFlag } from '../refuse';
import { listedIn, partsOf } from './devices';
import type { Room } from './firstDay';
import { devicesIn, homeAt, ownHomeAt, roomAt, standingOf } from './home';

type InHome = { familyId: string };
/** The host hands the id over as a text. */
type InRoom = InHome & { roomId: number | string };

interface Listed {
  deviceId: string;
  channelList?: { channelId: string }[];
  apList?: { apId: string }[];
}

const most = { rooms: 32, devices: 32 };

/** The rooms of a home, and which devices belong to them. */
export const roomCalls: CloudCalls = {
  'family.manager.FamilyRoomsBasicInfoGet': ({ familyId }: InHome, state) => ({
    rooms: homeAt(familyId, state).rooms,
  }),

  'family.manager.FamilyRoomsModify': (
    { familyId, sortedRooms, deletedRooms }: InHome & Record<'sortedRooms' | 'deletedRooms', number[]>,
    state,
  ) => {
    const home = ownHomeAt(familyId, state);
    if (sortedRooms.length > most.rooms) refuseByFlag('ERR_ROOM_MAX_LIMIT');
    const sorted = sortedRooms.flatMap((id) => home.rooms.filter(({ roomId }) => roomId === id));
    // Rooms that neither list names are kept at the end: of 1, 2 and 3, sorted [3, 1] and deleted
    // [] give 3, 1, 2, while deleted [2] gives 3, 1. An id in both lists stays.
    const unknown = home.rooms.filter(({ roomId }) => ![...sortedRooms, ...deletedRooms].includes(roomId));
    home.rooms = [...sorted, ...unknown];
  },

  'family.manager.FamilyRoomCreate': (
    { familyId, name, newRoomNeedToBePlacedFirst }: InHome & Room & { newRoomNeedToBePlacedFirst?: true },
    state,
  ) => {
    const { rooms } = ownHomeAt(familyId, state);
    if (rooms.length >= most.rooms) refuseByFlag('ERR_CREATE_ROOM_MAX_LIMIT');
    const room = { roomId: Date.now(), name };
    if (newRoomNeedToBePlacedFirst) rooms.unshift(room);
    else rooms.push(room);
    return { roomId: room.roomId };
  },

  'family.manager.FamilyRoomDetailGet': ({ familyId, roomId }: InRoom, state) => {
    const home = homeAt(familyId, state);
    // The id is taken from the room found, as a number; the asked one may be a text and would
    // never equal those in the standings.
    const { name, roomId: id } = roomAt(roomId, home);
    const devices = devicesIn(familyId, state);
    // A device whose parts are spread over rooms can be in both lists, each time with the fitting
    // parts. Parts without a room count as other.
    return {
      name,
      devices: {
        currentRoom: devices.flatMap((device) => listedIn(device, state, (room) => room === id)),
        otherRoom: devices.flatMap((device) => listedIn(device, state, (room) => room !== id)),
      },
    };
  },

  'family.manager.FamilyRoomDetailUpdate': (
    { familyId, roomId, name, devices }: InRoom & { name: string; devices: { currentRoom: Listed[] } },
    state,
  ) => {
    const room = roomAt(roomId, ownHomeAt(familyId, state));
    // Refused before the name or any standing changes.
    if (devices.currentRoom.length > most.devices) refuseByFlag('ERR_ROOM_DEVICE_MAX_LIMIT');
    room.name = name;
    // What is not named belongs to the room no more.
    for (const { deviceId } of devicesIn(familyId, state)) {
      const { rooms } = standingOf(deviceId, state);
      // This clearing has to come before the placing below, which it would otherwise undo. Parts
      // in other rooms are left alone.
      for (const part of Object.keys(rooms)) if (rooms[part] === room.roomId) delete rooms[part];
    }
    for (const device of devices.currentRoom) {
      const { rooms } = standingOf(device.deviceId, state);
      // The parts are those that the request names, not all that the device has. If channels 1 and
      // 2 stand in room 3 and channel 3 in room 2, naming just channel 1 for room 2 leaves { 1: 2,
      // 2: 3 }, with channel 3 in no room.
      for (const part of partsOf(device)) rooms[part] = room.roomId;
    }
  },
};

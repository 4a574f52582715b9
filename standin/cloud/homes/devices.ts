/*
 * Lists the devices of a home page by page, and moves devices between homes. A device can be split
 * into channels and accessories that stand in rooms of their own; `partsOf` decides on that split,
 * and the listing and the move both follow it. Where things stand is kept in
 * `state.homes.standing`, by device and then by part, so a listing shows what a move has written.
 */
import type { Device } from '../../deviceList';
import { listedRecordOf } from '../devices';
import type { CloudCalls, CloudState } from '../family';
import { ownerOf } from '../people';
import { refuseByFlag } from '../refuse';
import { devicesIn, homeAt, ownHomeAt, roomAt, standingOf } from './home';

interface Page {
  familyId: string;
  roomId?: number | string;
  limit: number;
  transferStr: string;
}

interface Move {
  currentFamilyId: string;
  targetFamilyId: string;
  targetFamilyRoomId: number;
  devices: { deviceId: string }[];
}

export const deviceCalls: CloudCalls = {
  'device.list.FamilyManageDeviceList': ({ familyId, roomId, limit, transferStr }: Page, state) => {
    // Called for its refusals alone: the home must exist and the account be in it.
    homeAt(familyId, state);
    // Without a room, the whole home is meant. The id may come as a text while standings hold
    // numbers, hence the conversion.
    const isMeant = (room?: number) => !roomId || room === Number(roomId);
    const all = devicesIn(familyId, state).flatMap((device) => listedIn(device, state, isMeant));
    // The text is the index to go on from, and an empty one counts as 0. With 200 entries and a
    // limit of 90, the pages hand out '90', '180' and at last ''.
    const start = Number(transferStr);
    const end = start + limit;
    return {
      deviceList: all.slice(start, end),
      hasNextPage: end < all.length,
      transferStr: end < all.length ? String(end) : '',
    };
  },

  'family.manager.FamilyDeviceTransfer': (
    { currentFamilyId, targetFamilyId, targetFamilyRoomId, devices }: Move,
    state,
  ) => {
    ownHomeAt(currentFamilyId, state);
    const target = ownHomeAt(targetFamilyId, state);
    // An id of 0 or less puts the devices in no room; any other must be a room of the target home.
    const room = targetFamilyRoomId > 0 ? roomAt(targetFamilyRoomId, target).roomId : undefined;
    const present = devicesIn(currentFamilyId, state);
    // All devices are looked up before the first one moves, so a removed one among them leaves the
    // rest where they are.
    const moved = devices.map(
      ({ deviceId }) =>
        present.find((device) => device.deviceId === deviceId) ?? refuseByFlag('ERR_DEVICE_REMOVED'),
    );
    for (const device of moved) {
      // The standing is replaced as a whole, lest rooms of the old home remain. Moved to room 21,
      // a recorder with channels 1 and 2 gets { 1: 21, 2: 21 }, an undivided camera { '': 21 }.
      state.homes.standing[device.deviceId] = {
        familyId: targetFamilyId,
        rooms: room ? Object.fromEntries(partsOf(device).map((part) => [part, room])) : {},
      };
    }
  },
};

interface Parted {
  multiView?: boolean;
  channelList?: { channelId: string }[];
  apList?: { apId: string }[];
}

/** What of a device can be in a room of its own; '' is the device itself. */
export function partsOf({ multiView, channelList = [], apList = [] }: Parted) {
  const parts = [...channelList.map(({ channelId }) => channelId), ...apList.map(({ apId }) => apId)];
  return parts.length > 0 && !multiView ? parts : [''];
}

/** A device with those of its parts whose room is meant; nothing where there are none. */
export function listedIn(device: Device, state: CloudState, isMeant: (room?: number) => boolean) {
  const { familyId, rooms } = standingOf(device.deviceId, state);
  const home = state.homes.homes.find((one) => one.familyId === familyId);
  const nameOf = (room?: number) => home?.rooms.find(({ roomId }) => roomId === room)?.name;
  const parts = partsOf(device).filter((part) => isMeant(rooms[part]));
  if (parts.length === 0) return [];
  // An undivided device brings all its channels along; a divided one shows those channels whose
  // room is meant.
  const isWhole = parts[0] === '';
  const { deviceId, productId, owner, catalog, channelList = [], apList = [] } = device;
  const { nickname } = ownerOf(device, state);
  return [
    {
      ...listedRecordOf(device),
      name: device.name,
      deviceType: productId ? 'iot' : 'paas',
      roomName: nameOf(rooms[parts[0]]),
      ownerNickname: owner && nickname,
      groupControlFlg: Number(deviceId === 'lamp-1'),
      supportFamilyDeviceTransfer: !owner && catalog !== 'GROUP',
      channelList: channelList
        .filter(({ channelId }) => isWhole || parts.includes(channelId))
        .map((channel) => ({
          ...channel,
          name: channel.channelName,
          roomName: nameOf(rooms[channel.channelId]),
        })),
      apList: apList
        .filter(({ apId }) => parts.includes(apId))
        .map((accessory) => ({
          ...accessory,
          name: accessory.apName,
          roomName: nameOf(rooms[accessory.apId]),
        })),
    },
  ];
}

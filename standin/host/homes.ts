import type { CloudState } from '../cloud/family';
import { partsOf } from '../cloud/homes/devices';
import { devicesIn, homesOf, isOwn, standingOf } from '../cloud/homes/home';
import type { World } from '../world';
import type { Operation } from './operations';

/** What names a device in the order of a home or room. */
export type OrderedDevice = { pid?: string; did: string; cid?: string; aid?: string };

interface ListedRoom {
  roomId: string;
  name: string;
  /** Devices, or parts of them, as "device/channel". */
  parts: string[];
}

/** A home as the host app lists it. */
export interface ListedHome {
  familyId: string;
  name: string;
  role?: string;
  /** Where its weather is from. */
  place?: string;
  rooms: ListedRoom[];
  devices: string[];
}

export const learnHomes = (cloud: CloudState): ListedHome[] =>
  homesOf(cloud).map((home) => {
    const devices = devicesIn(home.familyId, cloud);
    return {
      familyId: home.familyId,
      name: home.name,
      role: isOwn(home) ? 'owner' : 'member',
      place: home.location?.address,
      devices: devices.map(({ deviceId }) => deviceId),
      rooms: home.rooms.map(({ roomId, name }) => ({
        roomId: String(roomId),
        name,
        parts: devices.flatMap((device) =>
          partsOf(device)
            .filter((part) => standingOf(device.deviceId, cloud).rooms[part] === roomId)
            .map((part) => `${device.deviceId}/${part}`),
        ),
      })),
    };
  });

type NamedRoom = { roomId: string | number; roomName: string };
type MovedParts = { did: string; cid: string[]; apId: string[] };

const listed = (rooms = '[]'): ListedRoom[] =>
  (JSON.parse(rooms) as NamedRoom[]).map(({ roomId, roomName }) => ({
    roomId: String(roomId),
    name: roomName,
    parts: [],
  }));

const homeAt = (familyId: string, { host }: World) =>
  host.memory.homes.find((home) => home.familyId === familyId);

const moved = (devices = '[]') =>
  (JSON.parse(devices) as MovedParts[]).flatMap(({ did, cid, apId }) => {
    const parts = [...cid, ...apId];
    return (parts.length > 0 ? parts : ['']).map((part) => `${did}/${part}`);
  });

/** What the modules tell the host about homes. A notice without a type is about something new. */
export const homeOperations: Record<string, Operation> = {
  'deviceHome/updateFamilyInfo': ({ type, familyId, name, role, rooms }, world) => {
    const { memory } = world.host;
    if (!type) memory.homes.push({ familyId, name, role, rooms: listed(rooms), devices: [] });
    if (type === '1') memory.homes = memory.homes.filter((home) => home.familyId !== familyId);
    if (type === '2') Object.assign(homeAt(familyId, world)!, { name });
  },

  'deviceHome/updateRoomInfo': ({ type, familyId, rooms }, world) => {
    const home = homeAt(familyId, world)!;
    const told = listed(rooms);
    const known = ({ roomId }: ListedRoom) => home.rooms.find((room) => room.roomId === roomId);
    if (!type) home.rooms.push(...told);
    if (type === '1') {
      home.rooms = home.rooms.filter(({ roomId }) => !told.some((room) => room.roomId === roomId));
    }
    if (type === '2') for (const room of told) Object.assign(known(room)!, { name: room.name });
    if (type === '3') home.rooms = told.map((room) => ({ ...room, parts: known(room)?.parts ?? [] }));
  },

  'deviceHome/updateRoomDeviceInfo': ({ familyId, roomId, devices, addedDevices, deletedDevices }, world) => {
    world.host.memory.order[`${familyId} ${roomId}`] = JSON.parse(devices) as OrderedDevice[];
    const added = moved(addedDevices);
    const gone = [...added, ...moved(deletedDevices)];
    for (const room of homeAt(familyId, world)?.rooms ?? []) {
      room.parts = room.parts.filter((part) => !gone.includes(part));
      if (room.roomId === roomId) room.parts.push(...added);
    }
  },

  'deviceHome/getDeviceSort': ({ familyId, roomId }, { host }) =>
    host.memory.order[`${familyId} ${roomId}`] ?? [],

  // The weather is the cloud's; the host asks for it by the place of the home.
  'deviceHome/refreshFamilyWeather': ({ familyIds }, world) => {
    for (const familyId of familyIds.split(',')) {
      const home = world.cloud.state.homes.homes.find((one) => one.familyId === familyId);
      Object.assign(homeAt(familyId, world)!, { place: home?.location?.address });
    }
  },

  'common/shareCrossFamilies': ({ currentFamilyId, targetFamilyId, targetFamilyRoomId, devices }, world) => {
    const ids = (JSON.parse(devices) as { deviceId: string }[]).map(({ deviceId }) => deviceId);
    const isMoved = (part: string) => ids.includes(part.split('/')[0]);
    const [from, to] = [homeAt(currentFamilyId, world)!, homeAt(targetFamilyId, world)!];
    from.devices = from.devices.filter((id) => !ids.includes(id));
    for (const room of from.rooms) room.parts = room.parts.filter((part) => !isMoved(part));
    to.devices.push(...ids);
    to.rooms.find(({ roomId }) => roomId === targetFamilyRoomId)?.parts.push(...ids.map((id) => `${id}/`));
  },
};

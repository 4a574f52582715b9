import { type Edit, redo } from '../../../core/screen/redo';
import { deviceKey } from '../devices/homeDevices';
import type { HomeDevice, RoomDetails } from '../records';

/** The devices in a room, and those of the home that are not. One whose parts are spread over rooms stands in both. */
export interface Sides {
  here: HomeDevice[];
  elsewhere: HomeDevice[];
}

export type Side = keyof Sides;

export const sidesOf = ({ devices }: RoomDetails): Sides => ({
  here: devices?.currentRoom ?? [],
  elsewhere: devices?.otherRoom ?? [],
});

const otherSide = { here: 'elsewhere', elsewhere: 'here' } as const;

const partsOf = ({ channelList = [], apList = [] }: HomeDevice) => [...channelList, ...apList];

const isSame = (one: HomeDevice) => (other: HomeDevice) => deviceKey(one) === deviceKey(other);

/** Moves a device to the other side, or one channel or accessory of it. The last part takes the device along. */
export function moveOver(sides: Sides, from: Side, device: HomeDevice, part?: HomeDevice): Sides {
  const to = otherSide[from];
  const goes = part ? withParts(device, (one) => one === part) : device;
  const stays = part && partsOf(device).length > 1 && withParts(device, (one) => one !== part);
  return {
    ...sides,
    [from]: sides[from].flatMap((other) => (isSame(device)(other) ? stays || [] : other)),
    [to]: joined([...sides[to], goes]),
  };
}

/** A device with those of its parts that are wanted. */
function withParts(device: HomeDevice, isWanted: (part: HomeDevice) => boolean): HomeDevice {
  const { channelList = [], apList = [] } = device;
  return { ...device, channelList: channelList.filter(isWanted), apList: apList.filter(isWanted) };
}

const withMore = (device: HomeDevice, { channelList = [], apList = [] }: HomeDevice): HomeDevice => ({
  ...device,
  channelList: [...(device.channelList ?? []), ...channelList],
  apList: [...(device.apList ?? []), ...apList],
});

/** One whose parts are spread over a list stands there once, with all of them. */
function joined(devices: HomeDevice[]) {
  const all = new Map<string, HomeDevice>();
  for (const device of devices) {
    const key = deviceKey(device);
    const there = all.get(key);
    all.set(key, there ? withMore(there, device) : device);
  }
  return [...all.values()];
}

/** What the user has moved, moved again in a room that others may have changed too. */
export function redoMoves({ found, left }: Edit<Sides>, now: Sides): Sides {
  const all = new Map(apart([...now.elsewhere, ...now.here]).map((part) => [partKey(part), part]));
  const edit = { found: apart(found.here), left: apart(left.here) };
  const here = new Set(redo(edit, apart(now.here), partKey).map(partKey));
  return {
    here: joined([...here].flatMap((key) => all.get(key) ?? [])),
    elsewhere: joined([...all].flatMap(([key, part]) => (here.has(key) ? [] : part))),
  };
}

/** Devices that can be in several rooms, once for each of their parts. */
const apart = (devices: HomeDevice[]) =>
  devices.flatMap((device) => {
    const parts = partsOf(device);
    return parts.length > 0 ? parts.map((part) => withParts(device, (one) => one === part)) : device;
  });

const partKey = (device: HomeDevice) => deviceKey({ ...device, ...partsOf(device)[0] });

/** What has left a list since it was loaded: whole devices, and others with just the parts that are gone. */
export function goneFrom(loaded: HomeDevice[], now: HomeDevice[]) {
  const partKey = (device: HomeDevice, part: HomeDevice) => deviceKey({ ...device, ...part });
  const held = new Set(
    now.flatMap((device) => [deviceKey(device), ...partsOf(device).map((part) => partKey(device, part))]),
  );
  return loaded.flatMap((device) => {
    if (!held.has(deviceKey(device))) return device;
    const gone = withParts(device, (part) => !held.has(partKey(device, part)));
    return partsOf(gone).length > 0 ? gone : [];
  });
}

/** The devices that have parts on both sides. */
export function splitDevices({ here, elsewhere }: Sides) {
  const counts = new Map<string, number>();
  for (const device of [...here, ...elsewhere]) {
    const key = deviceKey(device);
    counts.set(key, (counts.get(key) ?? 0) + partsOf(device).length);
  }
  return new Set([...counts].filter(([, count]) => count > 1).map(([key]) => key));
}

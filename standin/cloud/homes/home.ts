import type { Device } from '../../deviceList';
import { account } from '../../phoneSettings';
import type { CloudState } from '../family';
import { refuseByFlag } from '../refuse';
import type { Home, Room, Standing } from './firstDay';

export const isOwn = ({ owner }: Home) => owner === account.userId;

const isIn = ({ owner, members }: Home, user: string) =>
  owner === user || members.some(({ userId, role }) => userId === user && role === 'member');

/** Those that the account owns or has joined. */
export const homesOf = ({ homes: { homes } }: CloudState) =>
  homes.filter((home) => isIn(home, account.userId));

/** A home that the account may see. */
export function homeAt(familyId: string, { homes: { homes } }: CloudState): Home {
  const home = homes.find((one) => one.familyId === familyId) ?? refuseByFlag('ERR_FAMILY_NOT_EXIST');
  return isIn(home, account.userId) ? home : refuseByFlag('ERR_USER_REMOVED_FROM_FAMILY');
}

/** A home that the account may change. */
export function ownHomeAt(familyId: string, state: CloudState): Home {
  const home = homeAt(familyId, state);
  return isOwn(home) ? home : refuseByFlag('ERR_NOT_FAMILY_OWNER');
}

export const roomAt = (id: number | string, { rooms }: Home): Room =>
  rooms.find(({ roomId }) => roomId === Number(id)) ?? refuseByFlag('ERR_FAMILY_ROOM_REMOVED');

/** A room as the host and the details of a home know it. */
export const named = ({ roomId, name }: Room) => ({ roomId, roomName: name });

export const standingOf = (deviceId: string, { homes: { standing } }: CloudState): Standing =>
  (standing[deviceId] ??= { familyId: 'home-1', rooms: {} });

export const devicesIn = (familyId: string, state: CloudState): Device[] =>
  [...state.devices, ...state.homes.parkDevices].filter(
    ({ deviceId }) => standingOf(deviceId, state).familyId === familyId,
  );

/** Whoever is a member of a device's home needs no share of it. */
export function livesWith(deviceId: string, user: string, state: CloudState) {
  const { familyId } = standingOf(deviceId, state);
  const home = state.homes.homes.find((one) => one.familyId === familyId);
  return Boolean(home && isIn(home, user));
}

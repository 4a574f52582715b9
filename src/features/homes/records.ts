import type { TreeDevice } from '../../device/devices/deviceTree';

/** The cloud gives ids as texts or as numbers, one and the same in both ways; they go back as they came. */
export type Id = string | number;

export const hasId = (ids: Id[], id: Id) => ids.map(String).includes(String(id));

/** Only an owner changes a home; a member sees it as it is, and can leave it. */
export type Role = 'owner' | 'member';

/** A home in a list. */
export interface Home {
  familyId: Id;
  name: string;
  role?: Role;
}

export interface Homes {
  families: Home[];
  createdFamilyCount: number;
  joinedFamilyCount: number;
}

/** The part of a map that is seen. */
export type Region = Record<'latitude' | 'longitude' | 'latitudeDelta' | 'longitudeDelta', number>;

/** Where a home is, with the part of the map on which that was chosen. */
export type Place = Region & { address: string };

/** A home with everything that its own page shows. */
export interface HomeDetails {
  familyId: Id;
  name: string;
  requestUserRole?: Role;
  requestUserId?: Id;
  /** The user's first home, which cannot be deleted. */
  isRequestUserDefaultFamily?: boolean;
  /** The cloud may write numbers as texts. */
  location?: Partial<Record<keyof Region, number | string>> & { address?: string };
  members?: Member[];
  rooms?: NamedRoom[];
}

export interface Member {
  userId?: Id;
  nickname: string;
  account: string;
  avatar?: string;
  /** "waiting" has not answered the invitation yet; "invalid" let it expire. */
  role?: Role | 'waiting' | 'invalid';
  isMe?: boolean;
  /** By which an expired invitation is sent again or deleted. */
  invalidInvitedId?: Id;
}

/** Tells the rows of a home's people apart: who was invited and then came by a code stands in two of them. */
export const rowOf = ({ userId, account, role, invalidInvitedId }: Member) =>
  [userId, account, role, invalidInvitedId].join();

export interface Room {
  roomId: Id;
  name: string;
}

/** A room as the details of a home tell it, and as the host knows it. */
export interface NamedRoom {
  roomId: Id;
  roomName: string;
}

/** A device of a home. */
export interface HomeDevice extends TreeDevice {
  roomName?: string;
  /** Whose device it is, where somebody else shares it with the user. */
  ownerNickname?: string;
  /** 1 where it belongs to a group control. */
  groupControlFlg?: string | number;
  supportFamilyDeviceTransfer?: boolean;
  channelList?: HomeDevice[];
  apList?: HomeDevice[];
}

export interface DevicePage {
  deviceList?: HomeDevice[];
  /** Where the next page begins, in the cloud's own words. */
  transferStr?: string;
  hasNextPage?: boolean;
}

/** The devices of a home as a room sees them. One whose channels are spread over rooms stands in both lists. */
export interface RoomDetails {
  name: string;
  devices?: { currentRoom?: HomeDevice[]; otherRoom?: HomeDevice[] };
}

/** What moves to another home. */
export type MovedDevice = Pick<HomeDevice, 'productId' | 'deviceId' | 'deviceType'>;

export interface Move {
  currentFamilyId: Id;
  targetFamilyId: Id;
  targetFamilyRoomId: Id;
  devices: MovedDevice[];
}

/** In place of a room: the whole home, or no room in it. */
export const noRoom = -1;

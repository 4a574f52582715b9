import { flaggedPost as ask } from '../../core/cloud/flaggedPost';
import { requireField } from '../../core/cloud/requireField';
import { askedAhead } from '../../core/screen/askedAhead';
import type { Account } from '../../device/accounts/account';
import type {
  DevicePage,
  Home,
  HomeDetails,
  HomeDevice,
  Homes,
  Id,
  Move,
  NamedRoom,
  Place,
  Role,
  Room,
  RoomDetails,
} from './records';

/** Homes, as their owners and members use them. */
export const homesApi = {
  getHomes: askedAhead(async () =>
    requireField(await ask<Homes>('v1/family.manager.UserFamilyGet'), 'families'),
  ),

  /** Those that the user has created. */
  async getOwnHomes() {
    const { families } = requireField(
      await ask<{ families: Home[] }>('v1/family.manager.UserCreateFamilyGet'),
      'families',
    );
    return families;
  },

  async getHome(familyId: Id) {
    return requireField(
      await ask<HomeDetails>('v1/family.manager.UserFamilyDetailGet', { familyId }),
      'familyId',
    );
  },

  /** Whether the home is the user's own. Not every screen is told the role when it opens. */
  async isOwn(familyId: Id, role?: Role) {
    return (role ?? (await homesApi.getHome(familyId)).requestUserRole) === 'owner';
  },

  /** Names for the rooms of a new home, or for a new room. */
  async getRoomNames(usage: 'createFamily' | 'createRoom'): Promise<string[]> {
    const answer = await ask<{ recommendNames?: string[] | Record<string, string> } | undefined>(
      'v1/family.manager.RoomRecommendNameGet',
      { usage },
    );
    return Object.values(answer?.recommendNames ?? []);
  },

  async createHome({ place, ...home }: { name: string; rooms: string[]; place?: Place }) {
    const params = { ...home, location: place ?? '' };
    return requireField(
      await ask<{ familyId: Id; rooms?: NamedRoom[] }>('v1/family.manager.UserFamilyCreate', params),
      'familyId',
    );
  },

  renameHome: (familyId: Id, name: string) => ask('v1/family.manager.UserFamilyUpdate', { familyId, name }),

  placeHome: (familyId: Id, location: Place) =>
    ask('v1/family.manager.UserFamilyUpdate', { familyId, location }),

  deleteHome: (familyId: Id) => ask('v1/family.manager.UserFamilyDelete', { familyId }),
};

/** Who lives in a home, and how people come and go. */
export const membersApi = {
  /** The text that invites somebody who has no account yet, or is to get it by other ways. */
  async getInvitation(familyId: Id) {
    const answer = await ask<{ inviteContent?: string } | undefined>(
      'v1/family.manager.GetFamilyInviteCode',
      { familyId },
    );
    return answer?.inviteContent;
  },

  /** An e-mail address has no area. */
  invite: (familyId: Id, { accountType, account, areaCode }: Account) =>
    ask('v1/family.manager.InviteUserJoinFamily', {
      familyId,
      userInfos: { accountType, account, ...(accountType === 'phone' && { areaCode }) },
    }),

  /** Also how a member leaves. */
  remove: (familyId: Id, userId?: Id) => ask('v1/family.manager.UserFamilyRemove', { familyId, userId }),

  withdrawInvitation: (familyId: Id, userId?: Id) =>
    ask('v1/family.manager.CancelUserFamilyInvitation', { familyId, userId }),

  manageExpired: (inviteId: Id | undefined, operate: 'delete' | 'inviteAgain') =>
    ask('v1/family.manager.ManageUserInvalidFamilyInvitation', { inviteId, operate }),

  /** Asks the owner of a home to be let in. */
  join: (inviteCode: string) => ask('v1/family.manager.ApplyForJoinFamily', { inviteCode }),
};

/** An invitation that the user got, and somebody's request to join a home of theirs. */
export const answersApi = {
  getInvitation: (inviteId: string) =>
    ask<{ status?: string } | undefined>('v1/family.manager.JoinFamilyInvitationDetailGet', { inviteId }),

  getRequest: (inviteId: string) =>
    ask<{ status?: string } | undefined>('v1/family.manager.JoinFamilyRequestDetailGet', { inviteId }),

  answerInvitation: (inviteId: string, agree: boolean) =>
    ask('v1/family.manager.ConfirmJoinFamilyInvitation', { inviteId, agree }),

  answerRequest: (inviteId: string, agree: boolean) =>
    ask('v1/family.manager.ConfirmJoinFamilyRequest', { inviteId, agree }),
};

export const roomsApi = {
  async getRooms(familyId: Id) {
    const answer = await ask<{ rooms?: Room[] } | undefined>('v1/family.manager.FamilyRoomsBasicInfoGet', {
      familyId,
    });
    return answer?.rooms ?? [];
  },

  /** The rooms that stay, in their new order, and those that go. */
  arrangeRooms: (familyId: Id, sortedRooms: Id[], deletedRooms: Id[]) =>
    ask('v1/family.manager.FamilyRoomsModify', { familyId, sortedRooms, deletedRooms }),

  async createRoom(familyId: Id, name: string, placement: { newRoomNeedToBePlacedFirst?: true } = {}) {
    const params = { familyId, name, ...placement };
    return requireField(await ask<{ roomId: Id }>('v1/family.manager.FamilyRoomCreate', params), 'roomId');
  },

  async getRoom(familyId: Id, roomId: Id) {
    return requireField(
      await ask<RoomDetails>('v1/family.manager.FamilyRoomDetailGet', { familyId, roomId }),
      'devices',
    );
  },

  saveRoom: (room: {
    familyId: Id;
    roomId: Id;
    name: string;
    devices: { currentRoom: HomeDevice[]; currentRoomRemoved: HomeDevice[] };
  }) => ask('v1/family.manager.FamilyRoomDetailUpdate', room),
};

export const homeDevicesApi = {
  /** Without a room, those of the whole home. */
  getDevices: (page: { familyId: Id; roomId?: Id; offset: number; limit: number; transferStr: string }) =>
    ask<DevicePage | undefined>('v1/device.list.FamilyManageDeviceList', page),

  moveDevices: (move: Move) => ask('v1/family.manager.FamilyDeviceTransfer', move),
};

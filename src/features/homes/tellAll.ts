/*
 * Brings a saved change to the other places that show it. The methods edit the held copies in
 * `saved` through functions that take the old value and return a new one. A home's place and its
 * members change only there, while news of homes, rooms and moved devices goes to the host app as
 * well. Callers should come here once the cloud has carried out the change, since nothing is
 * rolled back when a notice fails.
 */
import { host } from '../../core/bridge/operations';
import { type Edit, redo } from '../../core/screen/redo';
import {
  type Home,
  type HomeDetails,
  hasId,
  type Id,
  type Member,
  type Move,
  type NamedRoom,
  type Place,
  type Room,
  rowOf,
} from './records';
import { saved } from './saved';

/** What has become of a home or a room. */
const news = { created: 0, gone: 1, changed: 2, sorted: 3 };

/** The host app and other pages show homes too. They learn here what was saved, and nobody waits for it. */
export const tellAll = {
  // A home that is already held is not added twice, though the host is told either way. A new one
  // goes last as the owner's, so `changeHomes` counts it as created.
  homeCreated(home: { familyId: Id; name: string; rooms?: NamedRoom[] }) {
    changeHomes((homes) => (homes.some(isHome(home)) ? homes : [...homes, { ...home, role: 'owner' }]));
    tell(host.updateFamilyInfo({ type: news.created, isDefaultFamily: false, role: 'owner', ...home }));
  },
  homeGone(home: HomeDetails) {
    changeHomes((homes) => homes.filter((other) => !isHome(home)(other)));
    tell(host.updateFamilyInfo({ type: news.gone, ...listed(home) }));
  },
  // The name is held twice, in the list of homes and in the details of this one, so both are
  // changed.
  homeRenamed(home: HomeDetails) {
    const { familyId, name } = home;
    changeHomes((homes) => homes.map((other) => (isHome(home)(other) ? { ...other, name } : other)));
    saved.home(familyId).add((held) => ({ ...held, name }));
    tell(host.updateFamilyInfo({ type: news.changed, ...listed(home) }));
  },
  homePlaced: (familyId: Id, location: Place) => saved.home(familyId).add((held) => ({ ...held, location })),

  // Somebody invited before goes back to waiting in the same row; otherwise a new row is added at
  // the end. A row with the role 'member' is not a guest's and keeps its role.
  invited(familyId: Id, account: string) {
    const isGuest = (member: Member) => member.account === account && member.role !== 'member';
    changeMembers(familyId, (members) => [
      ...members.map((member) => (isGuest(member) ? { ...member, role: 'waiting' as const } : member)),
      ...(members.some(isGuest) ? [] : [{ account, nickname: '', role: 'waiting' as const }]),
    ]);
  },
  /** Without a role they have no part in the home any more. */
  memberChanged: (familyId: Id, member: Member, role?: Member['role']) =>
    changeMembers(familyId, (members) =>
      members.flatMap((other) => {
        if (rowOf(other) !== rowOf(member)) return other;
        // `flatMap` drops an empty array, so a missing role takes the row out.
        return role ? { ...other, role } : [];
      }),
    ),

  roomCreated(familyId: Id, { roomId, roomName }: NamedRoom, isFirst = false) {
    // Held rooms carry `name` where the host expects `roomName`.
    const room = { roomId, name: roomName };
    changeRooms(familyId, (rooms) => {
      if (rooms.some(isRoom(room))) return rooms;
      return isFirst ? [room, ...rooms] : [...rooms, room];
    });
    tellRooms(news.created, familyId, [{ roomId: String(roomId), roomName }]);
  },
  roomsArranged(familyId: Id, edit: Edit<Room[]>, gone: Id[]) {
    // The edit is redone on the rooms held now, matched by id, while the host gets the list in
    // `edit.left`.
    changeRooms(familyId, (rooms) => redo(edit, rooms, ({ roomId }) => roomId));
    const named = (rooms: Room[]) => rooms.map((room) => ({ ...room, roomName: room.name }));
    // Removed rooms get a notice of their own ahead of the sorted list, and none is sent if
    // nothing was removed.
    if (gone.length > 0) {
      tellRooms(
        news.gone,
        familyId,
        gone.map((roomId) => ({ roomId: String(roomId), roomName: '' })),
      );
    }
    tellRooms(news.sorted, familyId, named(edit.left));
  },
  roomSaved(familyId: Id, room: NamedRoom) {
    changeRooms(familyId, (rooms) =>
      rooms.map((other) => (isRoom(room)(other) ? { ...other, name: room.roomName } : other)),
    );
    tellRooms(news.changed, familyId, [room]);
  },

  devicesMoved(move: Move) {
    const isMoved = ({ deviceId }: { deviceId?: string }) =>
      move.devices.some((device) => device.deviceId === deviceId);
    saved.devices(move.currentFamilyId).add((devices) => devices.filter((device) => !isMoved(device)));
    tell(host.moveDevicesApp(move));
  },
};

const isHome =
  ({ familyId }: { familyId: Id }) =>
  (home: { familyId: Id }) =>
    hasId([familyId], home.familyId);

const isRoom =
  ({ roomId }: { roomId: Id }) =>
  (room: { roomId: Id }) =>
    hasId([roomId], room.roomId);

/**
 * Both counts are worked out from the changed list, so they cannot drift from it. Three homes, one
 * of them with the role 'member', give 2 created and 1 joined.
 */
function changeHomes(change: (homes: Home[]) => Home[]) {
  saved.homes.add((held) => {
    const families = change(held.families);
    const joined = families.filter(({ role }) => role === 'member').length;
    return { families, createdFamilyCount: families.length - joined, joinedFamilyCount: joined };
  });
}

const changeMembers = (familyId: Id, change: (members: Member[]) => Member[]) =>
  saved.home(familyId).add((held) => ({ ...held, members: change(held.members ?? []) }));

const changeRooms = (familyId: Id, change: (rooms: Room[]) => Room[]) =>
  saved.rooms(familyId).add((held) => ({ ...held, rooms: change(held.rooms) }));

const tellRooms = (type: number, familyId: Id, rooms: NamedRoom[]) =>
  tell(host.updateFamilyRoomList({ type, familyId, rooms }));

/**
 * The empty handler keeps a failed notice from becoming an unhandled rejection.
 */
function tell(notice: Promise<unknown>) {
  notice.catch(() => undefined);
}

const listed = ({ familyId, name, isRequestUserDefaultFamily, requestUserRole, rooms }: HomeDetails) => ({
  familyId,
  name,
  isDefaultFamily: isRequestUserDefaultFamily,
  role: requestUserRole,
  rooms: rooms ?? [],
});

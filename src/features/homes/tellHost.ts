/*
 * Sends the host app a notice of each change it is called for and keeps nothing itself. Homes go
 * through `updateFamilyInfo` and rooms through `updateFamilyRoomList`, with a number from `news`
 * saying what happened. Both ways end in `tell`, which swallows a failure and returns nothing, so
 * callers cannot learn whether a notice arrived.
 */
import { host } from '../../core/bridge/operations';
import type { HomeDetails, Id, NamedRoom } from './records';

/** What has become of a home or a room. */
const news = { created: 0, gone: 1, changed: 2, sorted: 3 };

/** The host app lists homes and rooms too. It learns of changes here, and nobody waits for it. */
export const tellHost = {
  homeCreated: (home: { familyId: Id; name: string; rooms?: NamedRoom[] }) =>
    tell(host.updateFamilyInfo({ type: news.created, isDefaultFamily: false, role: 'owner', ...home })),
  homeGone: (home: HomeDetails) => tell(host.updateFamilyInfo({ type: news.gone, ...listed(home) })),
  homeRenamed: (home: HomeDetails) => tell(host.updateFamilyInfo({ type: news.changed, ...listed(home) })),

  roomCreated: (familyId: Id, { roomId, roomName }: NamedRoom) =>
    tellRooms(news.created, familyId, [{ roomId: String(roomId), roomName }]),
  // Only the ids of removed rooms are given, so their names go out as empty strings.
  roomsGone: (familyId: Id, rooms: Id[]) =>
    tellRooms(
      news.gone,
      familyId,
      rooms.map((roomId) => ({ roomId: String(roomId), roomName: '' })),
    ),
  roomSaved: (familyId: Id, room: NamedRoom) => tellRooms(news.changed, familyId, [room]),
  roomsSorted: (familyId: Id, rooms: NamedRoom[]) => tellRooms(news.sorted, familyId, rooms),
};

const tellRooms = (type: number, familyId: Id, rooms: NamedRoom[]) =>
  tell(host.updateFamilyRoomList({ type, familyId, rooms }));

function tell(notice: Promise<unknown>) {
  notice.catch(() => undefined);
}

/**
 * Details that hold no rooms are sent with an empty list.
 */
const listed = ({ familyId, name, isRequestUserDefaultFamily, requestUserRole, rooms }: HomeDetails) => ({
  familyId,
  name,
  isDefaultFamily: isRequestUserDefaultFamily,
  role: requestUserRole,
  rooms: rooms ?? [],
});

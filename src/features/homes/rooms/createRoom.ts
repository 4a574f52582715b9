import { textFor } from '../../../core/screen/failures';
import { orDone } from '../../../core/screen/orDone';
import { tell, tellFailure } from '../../../device/failures';
import { roomsApi } from '../homesApi';
import type { Id } from '../records';
import { tellHost } from '../tellHost';
import { t } from '../texts';

/** Gives a home another room, which stands at the end of the list unless it is to come first. */
export async function createRoom(
  familyId: Id,
  name: string,
  placement?: { newRoomNeedToBePlacedFirst: true },
) {
  const known = new Set((await roomsApi.getRooms(familyId)).map(({ roomId }) => roomId));
  const isNew = (room: { roomId: Id; name: string }) => room.name === name && !known.has(room.roomId);
  const { roomId } = await orDone(roomsApi.createRoom(familyId, name, placement), async () =>
    (await roomsApi.getRooms(familyId)).find(isNew),
  );
  tellHost.roomCreated(familyId, { roomId, roomName: name });
  tell(t('roomManager:home_details_add_room_suc_toast'));
}

const refusals = { ERR_CREATE_ROOM_MAX_LIMIT: 'roomManager:home_details_add_room_upper_limit' } as const;

export const tellNotCreated = (reason: unknown) =>
  tellFailure(reason, t(textFor(reason, refusals, 'roomManager:home_details_add_room_fail_toast')));

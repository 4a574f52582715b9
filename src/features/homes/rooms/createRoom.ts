import { carryOut } from '../../../core/screen/carryOut';
import { textFor } from '../../../core/screen/failures';
import { tell, tellFailure } from '../../../device/failures';
import { roomsApi } from '../homesApi';
import { hasId, type Id } from '../records';
import { tellAll } from '../tellAll';
import { t } from '../texts';

/**
 * Gives a home another room, which stands at the end of the list unless it is to come first. `others` are the rooms that
 * were there when the user asked for a new one.
 */
export async function createRoom(
  familyId: Id,
  name: string,
  others: Id[],
  placement?: { newRoomNeedToBePlacedFirst: true },
) {
  await carryOut(
    () => roomsApi.createRoom(familyId, name, placement),
    async () => {
      const rooms = await roomsApi.getRooms(familyId);
      return rooms.find((room) => room.name === name && !hasId(others, room.roomId));
    },
    ({ roomId }) => {
      tellAll.roomCreated(familyId, { roomId, roomName: name }, placement?.newRoomNeedToBePlacedFirst);
      tell(t('roomManager:home_details_add_room_suc_toast'));
    },
    name,
  );
}

const refusals = { ERR_CREATE_ROOM_MAX_LIMIT: 'roomManager:home_details_add_room_upper_limit' } as const;

export const tellNotCreated = (reason: unknown) =>
  tellFailure(reason, t(textFor(reason, refusals, 'roomManager:home_details_add_room_fail_toast')));

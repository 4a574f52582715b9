import { useRef, useState } from 'react';
import { host } from '../../../core/bridge/operations';
import { carryOut } from '../../../core/screen/carryOut';
import { useEdit } from '../../../core/screen/useEdit';
import { tell } from '../../../device/failures';
import { getHostOrder, inOrder } from '../devices/hostOrder';
import { homesApi, roomsApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import type { HomeDevice, Id, Role } from '../records';
import { tellAll } from '../tellAll';
import { t } from '../texts';
import { goneFrom, moveOver, redoMoves, type Side, type Sides, sidesOf } from './roomDevices';
import { recordedAs } from './roomText';

/** A room as the cloud holds it, with what the user has changed and not saved yet. */
export function useRoom(familyId: Id, roomId: Id, role?: Role) {
  const { answer, ...state } = useHomeLoad(async () => {
    const [room, isOwn] = await Promise.all([readRoom(familyId, roomId), homesApi.isOwn(familyId, role)]);
    return { ...room, isOwn };
  });
  const [name, setName] = useState<string>();
  const moves = useEdit(answer?.sides, redoMoves);

  const latest = useRef(moves);
  latest.current = moves;
  const [change] = useState(() => {
    const edit = (make: (sides: Sides) => Sides) => {
      const { value, change } = latest.current;
      if (!value) return;
      latest.current = { ...latest.current, value: make(value) };
      change(make(value));
    };
    return {
      /** One and the same for all rows, so that a move draws only those that it concerns. */
      move: (from: Side, device: HomeDevice, part?: HomeDevice) =>
        edit((sides) => moveOver(sides, from, device, part)),
      sort: (here: HomeDevice[]) => edit((sides) => ({ ...sides, here })),
    };
  });

  async function save() {
    const held = await readRoom(familyId, roomId);
    const { here, elsewhere } = moves.on(held.sides);
    const room = { familyId, roomId, name: name ?? held.name };
    const removed = goneFrom(held.sides.here, here);
    const added = goneFrom(held.sides.elsewhere, elsewhere);
    const devices = { currentRoom: here, currentRoomRemoved: removed };
    await carryOut(
      () => roomsApi.saveRoom({ ...room, devices }),
      async () => {
        const saved = await roomsApi.getRoom(familyId, roomId);
        return saved.name === room.name && isSame(sidesOf(saved).here, here);
      },
      () => {
        tellAll.roomSaved(familyId, { roomId, roomName: room.name });
        host
          .updateRoomDeviceList({
            familyId,
            roomId,
            devices: here.map(told),
            addedDevices: added.map(toldWithParts),
            deletedDevices: removed.map(toldWithParts),
          })
          .catch(() => undefined);
        tell(t('common:saveSuccess'));
      },
    );
  }

  return {
    ...state,
    ...change,
    rename: (entered: string) => setName(recordedAs(entered, [answer?.name ?? ''])),
    name: name ?? answer?.name ?? '',
    sides: moves.value,
    save,
    isKnown: answer !== undefined,
    /** Only an owner changes a room. */
    isFixed: answer?.isOwn === false,
    isModified: name !== undefined || moves.isEdited,
  };
}

async function readRoom(familyId: Id, roomId: Id) {
  const [details, order] = await Promise.all([
    roomsApi.getRoom(familyId, roomId),
    getHostOrder({ familyId, roomId }),
  ]);
  const { here, elsewhere } = sidesOf(details);
  return { name: details.name, sides: { here: inOrder(here, order, 'last'), elsewhere } };
}

const isSame = (held: HomeDevice[], wanted: HomeDevice[]) =>
  goneFrom(wanted, held).length === 0 && goneFrom(held, wanted).length === 0;

const told = ({ deviceId = '', productId }: HomeDevice) => ({
  did: deviceId,
  ...(productId && { pid: productId }),
});

const toldWithParts = (device: HomeDevice) => ({
  ...told(device),
  cid: (device.channelList ?? []).map(({ channelId = '' }) => channelId),
  apId: (device.apList ?? []).map(({ apId = '' }) => apId),
  ...(device.catalog && { catalog: device.catalog }),
});

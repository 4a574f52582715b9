import { useRef, useState } from 'react';
import { host } from '../../../core/bridge/operations';
import { orDone } from '../../../core/screen/orDone';
import { inHostOrder } from '../devices/hostOrder';
import { roomsApi } from '../homesApi';
import type { HomeDevice, Id } from '../records';
import { tellHost } from '../tellHost';
import { useHomeLoad } from '../useHomeLoad';
import { goneFrom, moveOver, type Side, type Sides, sidesOf } from './roomDevices';

/** A room as the cloud holds it, with what the user has changed and not saved yet. */
export function useRoom(familyId: Id, roomId: Id) {
  const { answer, ...state } = useHomeLoad(async () => {
    const details = await roomsApi.getRoom(familyId, roomId);
    const { here, elsewhere } = sidesOf(details);
    return {
      name: details.name,
      sides: { here: await inHostOrder(here, { familyId, roomId }, 'last'), elsewhere },
    };
  });
  const [name, setName] = useState<string>();
  const [sides, setSides] = useState<Sides>();
  const now = { name: name ?? answer?.name ?? '', sides: sides ?? answer?.sides };

  const latest = useRef(now);
  latest.current = now;
  const [change] = useState(() => ({
    /** One and the same for all rows, so that a move draws only those that it concerns. */
    move(from: Side, device: HomeDevice, part?: HomeDevice) {
      const { sides } = latest.current;
      if (!sides) return;
      latest.current = { ...latest.current, sides: moveOver(sides, from, device, part) };
      setSides(latest.current.sides);
    },
    sort(here: HomeDevice[]) {
      const { sides } = latest.current;
      if (sides) setSides({ ...sides, here });
    },
    rename: setName,
  }));

  async function save() {
    if (!answer || !now.sides) return;
    const { here, elsewhere } = now.sides;
    const removed = goneFrom(answer.sides.here, here);
    const added = goneFrom(answer.sides.elsewhere, elsewhere);
    const devices = { currentRoom: here, currentRoomRemoved: removed };
    await orDone(roomsApi.saveRoom({ familyId, roomId, name: now.name, devices }), async () => {
      const held = await roomsApi.getRoom(familyId, roomId);
      return held.name === now.name && isSame(sidesOf(held).here, here);
    });
    tellHost.roomSaved(familyId, { roomId, roomName: now.name });
    host
      .updateRoomDeviceList({
        familyId,
        roomId,
        devices: here.map(told),
        addedDevices: added.map(toldWithParts),
        deletedDevices: removed.map(toldWithParts),
      })
      .catch(() => undefined);
  }

  return {
    ...state,
    ...now,
    ...change,
    save,
    isKnown: answer !== undefined,
    isModified: name !== undefined || sides !== undefined,
  };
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

import { host } from '../../../core/bridge/operations';
import type { HomeDevice, Id } from '../records';

type Ordered = Awaited<ReturnType<typeof host.getDeviceSort>>[number];

/** The host names a recorder once for each channel, which puts it in one place all the same. */
const isMeant =
  ({ productId, deviceId }: HomeDevice) =>
  ({ pid, did }: Ordered) =>
    (!productId || productId === pid) && (!deviceId || deviceId === did);

/** The order in which the host app lists the devices of a home or a room; empty where it doesn't say. */
export const getHostOrder = async (room: { familyId: Id; roomId: Id }) =>
  (await host.getDeviceSort(room).catch(() => undefined)) ?? [];

/** Devices in the host's order. Those that it doesn't name keep together. */
export function inOrder<Device extends HomeDevice>(
  devices: Device[],
  order: Ordered[],
  unnamed: 'first' | 'last',
): Device[] {
  const rankOf = (device: Device) => {
    const place = order.findIndex(isMeant(device));
    return place < 0 && unnamed === 'last' ? order.length : place;
  };
  const ranked = devices.map((device) => ({ device, rank: rankOf(device) }));
  return ranked.sort((one, other) => one.rank - other.rank).map(({ device }) => device);
}

import { host } from '../../../core/bridge/operations';
import type { HomeDevice, Id } from '../records';

type Ordered = Awaited<ReturnType<typeof host.getDeviceSort>>[number];

/** The host names a recorder once for each channel, which puts it in one place all the same. */
const isMeant =
  ({ productId, deviceId }: HomeDevice) =>
  ({ pid, did }: Ordered) =>
    (!productId || productId === pid) && (!deviceId || deviceId === did);

/** Devices as the host app lists them. Those that it doesn't name keep together; without its answer, the cloud's order stands. */
export async function inHostOrder<Device extends HomeDevice>(
  devices: Device[],
  room: { familyId: Id; roomId: Id },
  unnamed: 'first' | 'last',
): Promise<Device[]> {
  if (devices.length === 0) return devices;
  const order = (await host.getDeviceSort(room).catch(() => undefined)) ?? [];
  const rankOf = (device: Device) => {
    const place = order.findIndex(isMeant(device));
    return place < 0 && unnamed === 'last' ? order.length : place;
  };
  const ranked = devices.map((device) => ({ device, rank: rankOf(device) }));
  return ranked.sort((one, other) => one.rank - other.rank).map(({ device }) => device);
}

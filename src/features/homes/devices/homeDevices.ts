import { homeDevicesApi } from '../homesApi';
import { type HomeDevice, type Id, noRoom } from '../records';
import { inHostOrder } from './hostOrder';

const limit = 16;

export const deviceKey = ({ deviceId, productId, channelId, apId }: HomeDevice) =>
  [deviceId, productId, channelId, apId].map((id) => id ?? '').join('_');

/** Every device of a home or of one of its rooms, in the order of the host app. */
export async function loadDevices(familyId: Id, roomId?: Id) {
  const devices = new Map<string, HomeDevice>();
  let page = { offset: 0, transferStr: '' };
  for (;;) {
    const {
      deviceList = [],
      transferStr = '',
      hasNextPage,
    } = (await homeDevicesApi.getDevices({ familyId, roomId, limit, ...page })) ?? {};
    const known = devices.size;
    for (const device of deviceList) devices.set(deviceKey(device), device);
    // A cloud that begins anew for ever has nothing more to say.
    if (!hasNextPage || devices.size === known) break;
    page = { offset: transferStr ? page.offset + limit : 0, transferStr };
  }
  return inHostOrder([...devices.values()], { familyId, roomId: roomId ?? noRoom }, 'first');
}

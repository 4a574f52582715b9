import { homeDevicesApi } from '../homesApi';
import { type HomeDevice, type Id, noRoom } from '../records';
import { getHostOrder, inOrder } from './hostOrder';

/** The cloud gives as many at a time as it likes, and these at most. */
const limit = 100;

export const deviceKey = ({ deviceId, productId, channelId, apId }: HomeDevice) =>
  [deviceId, productId, channelId, apId].map((id) => id ?? '').join('_');

/** Every device of a home or one of its rooms, in the host app's order. `soFar` gets those that are there already. */
export async function loadDevices(familyId: Id, roomId?: Id, soFar?: (devices: HomeDevice[]) => void) {
  const order = getHostOrder({ familyId, roomId: roomId ?? noRoom });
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
    const sorted = inOrder([...devices.values()], await order, 'first');
    // A cloud that begins anew for ever has nothing more to say.
    if (!hasNextPage || devices.size === known) return sorted;
    soFar?.(sorted);
    page = { offset: transferStr ? page.offset + deviceList.length : 0, transferStr };
  }
}

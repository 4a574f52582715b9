import type { Device } from './device';
import { tellFailure } from './failures';
import type { SharedDevice } from './records';
import { rightsOf } from './rights';
import { invitedApi, shareApi } from './shareApi';
import { type Tile, tilesOf, tilesOfProduct } from './tiles';

/** A device of somebody else, with what the user may do there, or is about to ask for. */
export interface GivenAccess extends SharedDevice {
  icon?: string;
  tiles: Tile[];
}

/** Resolves with nothing when the device is no longer there. */
export async function readAccess(device: Device, sharedId?: string): Promise<GivenAccess | undefined> {
  if (sharedId) return withTiles(device, await invitedApi.getOffered(device, sharedId));
  if (device.kind === 'smart') {
    const { name, rules, ...shared } = await invitedApi.getSmartDevice(device);
    return withTiles(device, { ...shared, deviceName: name, functions: rules });
  }
  const details = await shareApi.getDetails(device);
  if (!details) return undefined;
  const shared = await invitedApi.getShared(device);
  return { ...shared, tiles: tilesOf(shared.functions, rightsOf(device, details)) };
}

/** Without the product's catalogue, access can still be asked for. */
async function withTiles(device: Device, shared: SharedDevice): Promise<GivenAccess> {
  if (device.kind !== 'smart') return { ...shared, tiles: tilesOf(shared.functions) };
  try {
    const { levels } = await shareApi.getProductRights(device.productId);
    return { ...shared, tiles: tilesOfProduct(shared.functions, levels) };
  } catch (reason) {
    tellFailure(reason);
    return { ...shared, tiles: [] };
  }
}

import { tellFailure } from '../../device/failures';
import type { Device } from './device';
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
  if (sharedId) return readOffer(device, sharedId);
  if (device.kind === 'smart') {
    const { name, rules, icon, ownerNickname, ownerUserIcon } = await invitedApi.getSmartDevice(device);
    const tiles = await productTiles(device, rules);
    return { deviceName: name, icon, ownerNickname, ownerUserIcon, functions: rules, tiles };
  }
  const details = await shareApi.getDetails(device);
  if (!details) return undefined;
  const shared = await invitedApi.getShared(device);
  return { ...shared, tiles: tilesOf(shared.functions, rightsOf(device, details)) };
}

async function readOffer(device: Device, sharedId: string): Promise<GivenAccess> {
  const offered = await invitedApi.getOffered(device, sharedId);
  if (device.kind !== 'smart') return { ...offered, tiles: tilesOf(offered.functions) };
  // Without the product's catalogue, access can still be asked for.
  const tiles = await productTiles(device, offered.functions).catch(tellFailure);
  return { ...offered, tiles: tiles ?? [] };
}

async function productTiles({ productId }: Device, functions?: string) {
  const { levels } = await shareApi.getProductRights(productId);
  return tilesOfProduct(functions, levels);
}

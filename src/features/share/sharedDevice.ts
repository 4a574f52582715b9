import type { Right } from '../../device/shares/share';
import type { Device } from './device';
import type { SharedDevice } from './records';
import { givenOf, listOf, rightsOf, rightsOfProduct } from './rights';
import { invitedApi, shareApi } from './shareApi';

/** A device of somebody else that the user may use, or is about to ask for. */
export interface GivenAccess extends SharedDevice {
  icon?: string;
  /** All that could be given of it, where that is known. */
  possible?: Right[];
}

export async function readAccess(device: Device, sharedId?: string): Promise<GivenAccess> {
  if (sharedId) return invitedApi.getOffered(device, sharedId);
  if (device.kind === 'smart') {
    const { name, rules, icon, ownerNickname, ownerUserIcon } = await invitedApi.getSmartDevice(device);
    return { deviceName: name, functions: rules, icon, ownerNickname, ownerUserIcon };
  }
  const details = await shareApi.getDetails(device);
  return { ...(await invitedApi.getShared(device)), possible: listOf(rightsOf(device, details)) };
}

/** What the user may do there. Smart devices have a catalogue of their own. */
export async function readRights({ kind, productId }: Device, { functions, possible }: GivenAccess) {
  if (kind !== 'smart') return givenOf(functions, possible);
  const { levels } = await shareApi.getProductRights(productId);
  return givenOf(functions, listOf(rightsOfProduct(levels)));
}

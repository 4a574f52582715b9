import type { CloudState } from '../cloud/family';
import { isOver, plansOf } from '../cloud/plans/planState';
import type { PlanProduct } from '../cloud/plans/records';
import { learnHomes, type OrderedDevice } from './homes';

/** A device as the host app lists it. */
export interface ListedDevice {
  name: string;
  deviceId: string;
  channelId: string;
  productId?: string;
  /** Names its control panel. */
  cid?: string;
  /** How many people it is shared with. */
  shares: number;
  /** Belongs to someone else, who shares it with the account. */
  borrowed?: boolean;
  /** Some plan covers it, or one of its channels: one that protects, or one that keeps snapshots. */
  protected: boolean;
  keepsSnapshots: boolean;
}

export type HostMemory = ReturnType<typeof learn>;

/**
 * What the host app knows. It asks the cloud once; from then on it only learns what the modules tell it, so a module
 * that forgets to tell leaves an old name or number on the home screen.
 */
export function learn(cloud: CloudState) {
  const devices: ListedDevice[] = cloud.devices.map(({ name, deviceId, productId, cid, owner }) => ({
    name,
    deviceId,
    channelId: '0',
    productId,
    cid,
    shares: owner ? 0 : countShares(deviceId, cloud),
    borrowed: Boolean(owner),
    ...plansFor(deviceId, cloud),
  }));
  return {
    devices,
    homes: learnHomes(cloud),
    /** What the devices of all homes are called. */
    names: Object.fromEntries(
      [...cloud.devices, ...cloud.homes.parkDevices].map(({ deviceId, name }) => [deviceId, name]),
    ),
    /** How the user has sorted devices, by home and room. */
    order: {} as Record<string, OrderedDevice[]>,
    /** Numbers of the device messages that have been read. */
    readMessages: new Set<string>(),
  };
}

export function plansFor(deviceId: string, cloud: CloudState) {
  const isServed = (product: PlanProduct) =>
    plansOf(product, cloud).some(
      (plan) => !isOver(plan) && plan.cameras.some((key) => key.startsWith(`${deviceId}_`)),
    );
  return { protected: isServed('protect'), keepsSnapshots: isServed('glintra') };
}

export function countShares(deviceId: string, { shares }: CloudState) {
  return shares.given.filter((share) => share.deviceId === deviceId).length;
}

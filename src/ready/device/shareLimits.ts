import type { Shares } from '../../device/shares/share';

/** What decides with how many people a device can be shared. */
export interface Sharing {
  shares: Shares & { isQZDevice?: boolean };
  /** Only smart devices have one. */
  productId?: string;
  /** Of a smart device. */
  channelList?: readonly unknown[];
  /** Of any other one. */
  channels?: readonly { vasRights?: { supportVasType?: string } }[];
}

const isEmpty = (list?: readonly unknown[]) => list?.length === 0;

const hasPeople = ({ shareInfos = [] }: Shares, limit: number | string | undefined) =>
  shareInfos.length >= Number(limit);

/** Whether one more person can be let in without a larger plan. */
export function canShare({ shares, productId, channelList, channels }: Sharing) {
  if (productId) return !(isEmpty(channelList) && hasPeople(shares, shares.vasShareMaxCount));
  const free = Number(shares.vasFreeShareCount);
  if (!free || !hasPeople(shares, free)) return true;
  return !isEmpty(channels) && shares.isQZDevice !== false;
}

/** No plan allows more people. */
export const isFull = ({ shares }: Sharing) => hasPeople(shares, shares.vasShareMaxCount);

export const canBeProtected = ({ channels = [] }: Sharing) =>
  Boolean(channels[0]?.vasRights?.supportVasType?.includes('quvoProtect'));

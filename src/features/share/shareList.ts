import { host } from '../../core/bridge/operations';
import { requireField } from '../../core/cloud/requireField';
import { savedOf } from '../../core/screen/useSaved';
import { rowOf, type Share, type Shares } from '../../device/shares/share';
import type { Device } from './device';
import { shareApi } from './shareApi';

/**
 * What somebody has of a device by now; nothing where it was taken back. Who was invited and then came by a code has both.
 */
export async function findShare(device: Device, { userId, accountHash, accountStatus }: Partial<Share>) {
  const { shareInfos } = requireField(await shareApi.getShares(device), 'shareInfos');
  const theirs = shareInfos.filter((share) =>
    accountHash ? share.accountHash === accountHash : String(share.userId) === String(userId),
  );
  return theirs.find((share) => share.accountStatus === accountStatus) ?? theirs[0];
}

/** People who have an account, then invitations to accounts that nobody has opened. */
export function usersFirst(shares?: Shares) {
  const people = shares?.shareInfos ?? [];
  return [...people.filter(({ userId }) => userId), ...people.filter(({ userId }) => !userId)];
}

/** Whether somebody at this place of the list has access only thanks to the device's plan. */
export function needsPlan(position: number, shares?: Shares) {
  const free = Number(shares?.vasFreeShareCount) || 0;
  return free > 0 && position >= free;
}

/** What was saved of the shares of the device that the module was opened for. */
export const savedShares = savedOf<Shares | undefined>('shares');

/** Whoever was invited stands in the list while they have yet to accept. */
export const saveInvited = (invited: Share) =>
  savedShares.add((shares) => {
    const people = shares?.shareInfos ?? [];
    const isKnown = people.some(({ userId }) => String(userId) === String(invited.userId));
    return isKnown ? shares : { ...shares, shareInfos: [...people, invited] };
  });

/** Changes what the list knows of somebody; without a `change` they have nothing any more. */
export const saveShare = (share: Share, change?: Partial<Share>) =>
  savedShares.add((shares) => ({
    ...shares,
    shareInfos: shares?.shareInfos?.flatMap((other) => {
      if (rowOf(other) !== rowOf(share)) return other;
      return change ? { ...other, ...change } : [];
    }),
  }));

/** The host shows how many people use a device. */
export function announceShares({ productId, deviceId, channelId }: Device) {
  host.deviceShareNumChange({ productId, deviceId, channelId }).catch(() => undefined);
}

import { host } from '../../core/bridge/operations';
import type { Device } from './device';
import type { Share, Shares } from './records';
import { shareApi } from './shareApi';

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

/** Takes back what was given: an invitation that nobody can accept yet, one that waits, or the access itself. */
export function takeBack(device: Device, share: Share) {
  if (share.accountHash) return shareApi.cancelInvitation(device, share);
  if (share.accountStatus === 'waiting') return shareApi.withdrawInvitation(device, share);
  return shareApi.removeShare(device, share);
}

/** The host shows how many people use a device. */
export function announceShares({ productId, deviceId, channelId }: Device) {
  host.deviceShareNumChange({ productId, deviceId, channelId }).catch(() => undefined);
}

import type { Share } from './share';

type Call<Device> = (device: Device, share: Share) => Promise<void>;

/** The three ways in which the cloud takes back what was given. */
interface Calls<Device> {
  /** Of somebody who has not opened the account yet. */
  cancelInvitation: Call<Device>;
  /** Of somebody who has not accepted yet. */
  withdrawInvitation: Call<Device>;
  removeShare: Call<Device>;
}

/** Takes back what was given: an invitation that nobody can accept yet, one that waits, or the access itself. */
export function takeBack<Device>(calls: Calls<Device>, device: Device, share: Share) {
  if (share.accountHash) return calls.cancelInvitation(device, share);
  if (share.accountStatus === 'waiting') return calls.withdrawInvitation(device, share);
  return calls.removeShare(device, share);
}

import { Post } from '../../core/cloud/devicePost';
import type { Account } from '../accounts/account';
import type { Share, Shares } from './share';

interface SmartDevice {
  productId?: string;
  deviceId?: string;
  channelId?: string;
}

/** Without an area, a phone number is one of the user's own country. */
type Invited = Omit<Account, 'areaCode'> & Partial<Account>;

/** What the owner of a smart device does with its shares. Other devices have calls of their own. */
export const smartShares = {
  getShares: <Answer = Shares>({ productId, deviceId }: SmartDevice) =>
    Post<Answer | undefined>('v1/iot.share.GetShareDevice', { productId, deviceId }),

  addShare: (device: SmartDevice, who: Invited, functions: string) =>
    Post('v1/iot.share.BatchAddShareDevice', batchOf(device, { shareInfos: [{ ...who, functions }] })),

  /** For an account that nobody has opened yet. */
  invite: (device: SmartDevice, who: Invited, functions: string) =>
    Post('v1/iot.share.BatchInviteDevice', batchOf(device, { inviteInfos: [{ ...who, functions }] })),

  changeShare(device: SmartDevice, { userId, accountHash }: Share, functions: string) {
    const share = accountHash
      ? { account: accountHash, accountType: 'accountHash', functions }
      : { account: userId, accountType: 'userId', functions };
    return Post('v1/iot.share.BatchAddShareDevice', batchOf(device, { shareInfos: [share] }));
  },

  removeShare: ({ productId, deviceId, channelId }: SmartDevice, { userId, functions }: Share) =>
    Post('v1/iot.share.DeleteShareDevice', {
      productId,
      deviceId,
      channelId,
      shareInfos: [{ accountType: 'userId', account: userId, functions }],
    }),

  cancelInvitation: ({ productId, deviceId }: SmartDevice, { accountHash }: Share) =>
    Post('v1/iot.share.UserInviteCancel', { productId, deviceId, inviteInfos: [{ accountHash }] }),

  withdrawInvitation: (device: SmartDevice, share: Share) => withdrawInvitation('iot', device, share),
};

const batchOf = ({ productId, deviceId }: SmartDevice, people: object) => ({
  productId,
  deviceId,
  devices: [{ productId, deviceId, ...people }],
});

/** One call serves all kinds of devices, and is told the kind. */
export const withdrawInvitation = (
  deviceType: 'iot' | 'bluetoothLock' | 'paas',
  { deviceId, productId }: SmartDevice,
  { userId }: Share,
) => Post('v1/share.device.CancelUserSharedDeviceInvitation', { deviceId, productId, deviceType, userId });

/*
 * Makes the cloud calls of sharing, in three groups: what an owner does, what an invited person
 * does, and access for a limited time. In the owner's calls, smart devices mostly branch off to
 * `smartShares` first, and the other kinds pick their address from `paths` by kind. The small
 * helpers shape what is sent and read, such as the one-entry list of shares and the moment at
 * which temporary access ends. They are constants declared below their users, which works because
 * the methods run only after the module has loaded.
 */
import { type DevicePostOptions, Post } from '../../core/cloud/devicePost';
import { flaggedPost } from '../../core/cloud/flaggedPost';
import { requireField } from '../../core/cloud/requireField';
import { askedAhead } from '../../core/screen/askedAhead';
import type { Account } from '../../device/accounts/account';
import type { TreeDevice } from '../../device/devices/deviceTree';
import type { Share, Shares } from '../../device/shares/share';
import { smartShares, withdrawInvitation } from '../../device/shares/smartShares';
import { codes } from './codes';
import type { Device, DeviceKind } from './device';
import type {
  DeviceInfo,
  FoundAccount,
  Plan,
  ProductRights,
  SharedDevice,
  TemporaryShare,
  WebPage,
} from './records';
import { t } from './texts';

/** The cloud has a path of its own for each kind of device; those of smart devices stand with their calls. */
const paths = {
  getShares: {
    bluetoothLock: 'v1/share.device.BluetoothDeviceShareGetPlus',
    other: 'v1/share.device.DeviceShareGet',
  },
  addShare: {
    bluetoothLock: 'v1/share.device.ShareBluetoothDeviceAdd',
    other: 'v1/share.device.ShareDeviceAdd',
  },
  changeShare: {
    bluetoothLock: 'v1/share.bluetooth.DeviceFunctionUpdate',
    other: 'v1/share.device.DeviceFunctionUpdate',
  },
  removeShare: {
    bluetoothLock: 'v1/share.device.ShareBluetoothDeviceDelete',
    other: 'v1/share.device.ShareDeviceDelete',
  },
  cancelInvitation: {
    bluetoothLock: 'v1/share.bluetooth.UserInviteCancel',
    other: 'v1/share.device.UserInviteCancel',
  },
} satisfies Record<string, Record<Exclude<DeviceKind, 'smart'>, string>>;

/**
 * Unlike `paths`, this has an entry for smart devices too, because `getDetails` does not hand them
 * to `smartShares`.
 */
const detailPaths: Record<DeviceKind, string> = {
  smart: 'v1/device.info.BasicInfoGet',
  bluetoothLock: 'v1/device.list.BindBluetoothDeviceBasicListGet',
  other: 'v1/device.list.DeviceDetailsInfoGetByDeviceId',
};

/** An e-mail address has no area. */
const areaOf = ({ accountType, areaCode }: Account) => (accountType === 'phone' ? { areaCode } : {});

/** What an owner does. */
export const shareApi = {
  getShares: askedAhead(({ kind, productId, deviceId }: Device) => {
    // This must come first: `paths` has no entry for 'smart', and only after this return does the
    // type of `kind` fit as a key.
    if (kind === 'smart') return smartShares.getShares({ productId, deviceId });
    return Post<Shares | undefined>(paths.getShares[kind], { productId, deviceId });
  }),

  /** Each channel of a recorder may have a plan of its own. */
  getPlan({ kind, productId, deviceId, channelId }: Device) {
    if (kind === 'smart') return smartShares.getShares<Plan>({ productId, deviceId });
    // Asks the same address as `getShares`, but by channel instead of product, and reads the
    // answer as a plan.
    return Post<Plan | undefined>(paths.getShares[kind], { deviceId, channelId });
  },

  getDevice: ({ productId, deviceId }: Device) =>
    Post<DeviceInfo>('v1/device.info.BasicInfoGet', { productId, deviceId }),

  async getDetails({ kind, productId, deviceId }: Device, options?: DevicePostOptions): Promise<DeviceInfo> {
    // The Bluetooth call is asked by device alone, without the product.
    const params = kind === 'bluetoothLock' ? { deviceId } : { productId, deviceId };
    const reply = await Post<(DeviceInfo & { deviceList?: DeviceInfo[] }) | undefined>(
      detailPaths[kind],
      params,
      options,
    );
    // For a smart device the reply is the record itself; the other two calls answer with a list,
    // of which the first entry counts. An empty or missing list gives undefined and so ends in the
    // error below.
    const details = kind === 'smart' ? reply : reply?.deviceList?.[0];
    // Thrown as a plain object with `code` and `desc`, not as an `Error`. `readAccess` calls this
    // before it asks for the share, so a device that is gone stops it here.
    if (!details) throw { code: codes.deviceGone, desc: t('device_gone') };
    return details;
  },

  /** The address of a picture of this model, if there is one. */
  async getModelPicture(deviceModelName: string, language = 'zh'): Promise<string | undefined> {
    const reply = await Post<{ images?: { imageName: string; imageURI: string }[] } | undefined>(
      'v1/client.config.IntroductionInfosGetByLanguageModel',
      { language, deviceModelName },
    );
    // The last match in the reply wins, whatever the order in `modelPictures`. If images named
    // 'SoftAPModeResultPromptImage' and then 'WifiModeFinishDeviceImage' come, the second is
    // taken. No match gives undefined.
    return reply?.images?.findLast(({ imageName }) => modelPictures.includes(imageName))?.imageURI;
  },

  getProductRights: (productId: string) =>
    Post<{ levels?: ProductRights[] }>('v1/iot.manager.ProductPermissionGet', {
      productId,
      defaultLanguage: 'en',
    }),

  getPages: () => Post<{ pages?: WebPage[] } | undefined>('v1/common.service.GetH5Pages'),

  findAccount: (who: Account) =>
    Post<FoundAccount | undefined>('v1/user.info.GetUserInfoByAccount', {
      type: who.accountType,
      account: who.account,
      ...areaOf(who),
    }),

  addShare(device: Device, who: Account, functions: string) {
    const { account, accountType } = who;
    // Built anew, so that nothing else of `who` is sent; the area goes along only for a phone
    // number.
    const invited = { account, accountType, ...areaOf(who) };
    if (device.kind === 'smart') return smartShares.addShare(device, invited, functions);
    return Post(paths.addShare[device.kind], sharesOf(device, { ...invited, functions, remark: '' }));
  },

  changeShare(device: Device, share: Share, functions: string) {
    if (device.kind === 'smart') return smartShares.changeShare(device, share, functions);
    const { userId, accountStatus } = share;
    // Somebody who already has a share is named by user id, with 'userId' as the account type, and
    // not by phone or e-mail as in `addShare`.
    return Post(
      paths.changeShare[device.kind],
      sharesOf(device, { account: userId, accountType: 'userId', functions, accountStatus }),
    );
  },

  removeShare(device: Device, share: Share) {
    if (device.kind === 'smart') return smartShares.removeShare(device, share);
    const { userId, functions } = share;
    // The functions are sent along with the user id, as the share that was passed in holds them.
    return Post(
      paths.removeShare[device.kind],
      sharesOf(device, { accountType: 'userId', account: userId, functions }),
    );
  },

  cancelInvitation(device: Device, share: Share) {
    if (device.kind === 'smart') return smartShares.cancelInvitation(device, share);
    const { accountHash } = share;
    // An invitation is found by `accountHash` instead of a user id, and goes in `inviteInfos`,
    // without the channel that `sharesOf` would add.
    return Post(paths.cancelInvitation[device.kind], {
      deviceId: device.deviceId,
      inviteInfos: [{ accountHash }],
    });
  },

  withdrawInvitation(device: Device, share: Share) {
    if (device.kind === 'smart') return smartShares.withdrawInvitation(device, share);
    // This calls the imported function, not the method itself, since a method's name is not in
    // scope in its own body. The imported one calls the kind 'paas' that is 'other' here.
    return withdrawInvitation(device.kind === 'other' ? 'paas' : device.kind, device, share);
  },
};

const modelPictures = [
  'WifiModeFinishDeviceImage',
  'SoftAPModeResultPromptImage',
  'BluetoothModeResultPromptImage',
];

/**
 * The cloud takes a list of shares, but these calls change one person at a time, so the list has
 * exactly one entry.
 */
const sharesOf = ({ deviceId, channelId }: Device, share: object) => ({
  deviceId,
  channelId,
  shareInfos: [share],
});

/** What somebody does with whom a device is shared, or who has scanned an owner's code. */
export const invitedApi = {
  /** What the owner of a smart device shares comes with its record. */
  getSmartDevice: async ({ productId, deviceId }: Device) =>
    requireField(
      await Post<{
        name?: string;
        icon?: string;
        ownerNickname?: string;
        ownerUserIcon?: string;
        /**
         * `readAccess` hands this on as `functions`, the comma-separated ids.
         */
        rules?: string;
      }>('v1/device.info.BasicInfoGet', { productId, deviceId }),
      'name',
    ),

  async getShared({ isDeviceBluetooth, productId, deviceId, channelId }: Device): Promise<SharedDevice> {
    const params = { productId, deviceId, channelId };
    if (!isDeviceBluetooth) {
      return requireField(await Post<SharedDevice>('v1/share.device.BeSharedDeviceGet', params), 'functions');
    }
    // The Bluetooth answer has another shape, so it is turned into the fields of a `SharedDevice`;
    // its first share describes the owner here.
    const { name, deviceModelName, shareInfos } = requireField(
      await Post<{
        name?: string;
        deviceModelName?: string;
        shareInfos?: { nickname?: string; userIcon?: string; functions?: string }[];
      }>('v1/share.device.BluetoothDeviceShareGetPlus', params),
      'shareInfos',
    );
    // The default `{}` covers an empty list: the owner's fields and `functions` are then undefined
    // instead of the destructuring throwing.
    const [{ nickname, userIcon, functions } = {}] = shareInfos;
    return {
      deviceName: name,
      deviceModelName,
      ownerNickname: nickname,
      ownerUserIcon: userIcon,
      functions,
    };
  },

  getOffered: async ({ isDeviceBluetooth, productId, deviceId }: Device, sharedId: string) =>
    requireField(
      await Post<SharedDevice>(
        isDeviceBluetooth ? 'v1/share.bluetooth.GetQRSharedInfo' : 'v1/share.device.GetQRCodeShareInfo',
        { productId, deviceId, sharedId },
        aboutTheCode,
      ),
      'functions',
    ),

  requestAccess: ({ isDeviceBluetooth, productId, deviceId }: Device, sharedId: string, functions: string) =>
    Post(
      isDeviceBluetooth ? 'v1/share.bluetooth.SharedByQRCode' : 'v1/share.device.SharedByQRCode',
      { productId, deviceId, sharedId, functions },
      aboutTheCode,
    ),

  getInvitation: (inviteId: string) =>
    Post<{ status?: string } | undefined>('v1/share.device.SharedDeviceInvitationDetailGet', { inviteId }),

  answerInvitation: (inviteId: string, agree: boolean) =>
    flaggedPost('v1/share.device.ConfirmSharedDeviceInvitation', {
      inviteId,
      agree,
    }),
};

/** Elsewhere the code 12100 says that the device is gone; here it says that the QR code is. */
const aboutTheCode = { deviceGone: false };

/** The cloud keeps the time, and tells what is left of it in ms. */
type Told<Share> = Share & { remainingTime?: number | string };

/**
 * Swaps the time left for a moment on the phone's clock, which stays right while the answer is
 * kept. 600000 ms left, read at T, gives T + 600000.
 */
function withEnd<Share extends { status?: string }>({ remainingTime, ...share }: Told<Share>) {
  // The time may come as text: '1200000' becomes 1200000. A missing one becomes NaN, which is not
  // above 0, and so counts as over.
  const left = Number(remainingTime);
  // What is over ends at no new moment each time that it is read.
  const endsAt = left > 0 ? Date.now() + left : 0;
  // Only a share with the status 'shared' gets an end; with another status `endsAt` is undefined,
  // while 0 means that the time has run out.
  return { ...share, endsAt: share.status === 'shared' ? endsAt : undefined };
}

/** Twenty minutes of access to some of the user's devices. */
export const temporaryApi = {
  async getShares() {
    const answer = await Post<{ userList?: Told<TemporaryShare>[] }>('v1/share.device.TempAuthUserListGet');
    return (answer?.userList ?? []).map(withEnd);
  },

  getDevices: ({ accountType, account, areaCode }: Account) =>
    Post<{ deviceList?: TreeDevice[] }>('v1/share.device.TempAuthDeviceListGet', {
      accountType,
      account,
      areaCode,
    }),

  // Of each device only the ids and the type are sent, not the whole entry of the tree.
  addShare: ({ accountType, account, areaCode }: Account, devices: TreeDevice[]) =>
    Post('v1/share.device.TempAuthDeviceAdd', {
      accountType,
      account,
      areaCode,
      deviceList: devices.map(({ deviceId, productId, deviceType }) => ({ deviceId, productId, deviceType })),
    }),

  // `status` is the field asked for because `withEnd` needs it to decide whether there is an end
  // at all.
  getShare: async ({ userId, inviteId }: Pick<TemporaryShare, 'userId' | 'inviteId'>) =>
    withEnd(
      requireField(
        await Post<Told<{ deviceList?: TreeDevice[]; status?: TemporaryShare['status'] }>>(
          'v1/share.device.UserTempAuthDeviceListGet',
          { userId, inviteId },
        ),
        'status',
      ),
    ),

  endShare: ({ userId, inviteId }: Pick<TemporaryShare, 'userId' | 'inviteId'>) =>
    Post('v1/share.device.CancelUserDeviceTempAuth', { inviteId, userId }),
};

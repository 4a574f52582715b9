import type { Device } from '../../deviceList';
import { account } from '../../phoneSettings';
import { deviceOf } from '../devices';
import type { CloudCalls, CloudState } from '../family';
import { livesWith } from '../homes/home';
import { messageOf } from '../messages';
import { ownerOf, personAt } from '../people';
import { refuse } from '../refuse';
import { type Share, sharesOfFirstDay } from './firstDay';
import { visitCalls } from './visits';

export const firstDay = sharesOfFirstDay;

type DeviceId = { deviceId: string };
type InviteId = { inviteId: string };

interface ShareEntry {
  account: string;
  accountType: 'phone' | 'email' | 'userId' | 'accountHash';
  areaCode?: string;
  functions: string;
}

const refused = {
  parameters: 10003,
  noAddress: 12007,
  deviceGone: 12100,
  alreadyShared: 14202,
  alreadyInvited: 14218,
  memberOfHome: 14215,
  requestPending: 14210,
  nobody: 14314,
};
const limits = { Free: 14212, Basic: 14213, Plus: 14203 };
const freePlan = { level: 'Free', most: 3, free: 2 } as const;

/** What an owner does with the shares of a device. */
const ownerCalls: CloudCalls = {
  'iot.share.GetShareDevice': sharesOf,
  'share.device.DeviceShareGet': sharesOf,

  'iot.share.BatchAddShareDevice': ({ devices }: { devices: (DeviceId & Entries)[] }, state) => {
    for (const { deviceId, shareInfos } of devices) {
      for (const entry of shareInfos) {
        if (entry.accountType === 'userId' || entry.accountType === 'accountHash') {
          change(deviceId, entry, state);
        } else add(deviceId, withArea(entry, state), state);
      }
    }
  },
  'iot.share.GetSharedInfo': ({ deviceId, ...who }: DeviceId & ShareEntry, state) => {
    if (who.accountType === 'email' && !who.account.includes('@')) refuse(refused.noAddress);
    const { userId } = personAt(withArea(who, state), state) ?? {};
    if (userId && findShare(deviceId, userId, state)) refuse(refused.alreadyShared);
    return { userId, userStatus: userId === account.userId ? 'own' : undefined };
  },
  'iot.share.BatchInviteDevice': ({ devices }: { devices: (DeviceId & Invitations)[] }, state) => {
    for (const { deviceId, inviteInfos } of devices) {
      for (const { account: name, functions } of inviteInfos) {
        leaveRoom(deviceId, state);
        const accountHash = `hash-${name}`;
        if (findShare(deviceId, accountHash, state)) refuse(refused.alreadyInvited);
        state.shares.given.push({
          deviceId,
          accountHash,
          account: name,
          accountStatus: 'unregistered',
          functions,
        });
      }
    }
  },
  'share.device.ShareDeviceAdd': only('paas', addAll),
  'share.device.ShareBluetoothDeviceAdd': only('bluetoothLock', addAll),
  'share.device.DeviceFunctionUpdate': only('paas', changeAll),
  'share.bluetooth.DeviceFunctionUpdate': only('bluetoothLock', changeAll),
  'iot.share.DeleteShareDevice': only('iot', remove),
  'share.device.ShareDeviceDelete': only('paas', remove),
  'share.device.ShareBluetoothDeviceDelete': only('bluetoothLock', remove),
  'iot.share.UserInviteCancel': only('iot', uninvite),
  'share.device.UserInviteCancel': only('paas', uninvite),
  'share.bluetooth.UserInviteCancel': only('bluetoothLock', uninvite),

  'share.device.CancelUserSharedDeviceInvitation': (
    invited: DeviceId & { userId: string; deviceType: Kind },
    state,
  ) => {
    if (kindOf(invited, state) !== invited.deviceType) refuse(refused.parameters);
    const share = shareWith(invited.deviceId, invited.userId, state);
    if (share.accountStatus !== 'waiting') refuse(refused.alreadyShared);
    drop(share, state);
  },
};

/** What somebody sees and does with whom a device is shared, or is about to be. */
const inviteeCalls: CloudCalls = {
  'share.device.BeSharedDeviceGet': only('paas', ({ deviceId }, state) => {
    const device = deviceOf(deviceId, state);
    return { ...offerOf(device, state), functions: shareWith(deviceId, account.userId, state).functions };
  }),
  // An owner's list and what others see of a lock come from one path.
  'share.device.BluetoothDeviceShareGetPlus': only('bluetoothLock', ({ deviceId }, state) => {
    const device = deviceOf(deviceId, state);
    if (!device.owner) return sharesOf({ deviceId }, state);
    const { nickname, userIcon } = ownerOf(device, state);
    const { functions } = shareWith(deviceId, account.userId, state);
    return { name: device.name, shareInfos: [{ nickname, userIcon, functions }] };
  }),
  'share.device.GetQRCodeShareInfo': offered,
  'share.bluetooth.GetQRSharedInfo': only('bluetoothLock', offered),
  'share.device.SharedByQRCode': request,
  'share.bluetooth.SharedByQRCode': only('bluetoothLock', request),

  'share.device.SharedDeviceInvitationDetailGet': ({ inviteId }: InviteId, { messages }) => ({
    status: messages[inviteId]?.status,
  }),
  'share.device.ConfirmSharedDeviceInvitation': (
    { inviteId, agree }: InviteId & { agree: boolean },
    state,
  ) => {
    const invitation = messageOf(inviteId, state);
    const { errFlg = invitation.status === '0' ? undefined : 'ERR_DEVICE_INVITATION_EXPIRED' } = invitation;
    if (!errFlg) invitation.status = agree ? '1' : '2';
    else if (errFlg !== 'ERR_DEVICE_SHARED_MAX_LIMIT') invitation.status = '3';
    return errFlg ? { errFlg } : {};
  },
};

const rightsCalls: CloudCalls = {
  'iot.manager.ProductPermissionGet': () => ({
    levels: [
      {
        name: 'Control',
        secondLevels: [
          {
            identifier: 'control',
            name: 'Switch on and off',
            description: 'Use the device and see its state',
            icon: 'https://pictures.standin.test/control.png',
            isSelected: true,
          },
          {
            identifier: 'timer',
            name: 'Schedules',
            description: 'Change when the device switches by itself',
            icon: 'https://pictures.standin.test/timer.png',
          },
        ],
      },
      {
        name: 'Messages',
        secondLevels: [
          {
            identifier: 'message',
            name: 'Events',
            description: 'Get notices of the device',
            icon: 'https://pictures.standin.test/message.png',
          },
          {
            identifier: 'videoRecord',
            name: 'Cloud recordings',
            description: 'See what the cloud keeps',
            icon: 'https://pictures.standin.test/cloud.png',
          },
        ],
      },
    ],
  }),
};

export const calls: CloudCalls = { ...ownerCalls, ...inviteeCalls, ...visitCalls, ...rightsCalls };

type Kind = 'iot' | 'bluetoothLock' | 'paas';

function kindOf({ deviceId }: DeviceId, state: CloudState): Kind {
  const { productId, isDeviceBluetooth } = deviceOf(deviceId, state);
  if (productId) return 'iot';
  return isDeviceBluetooth ? 'bluetoothLock' : 'paas';
}

/** Each kind of device has paths of its own, which know no other. */
function only<Params extends DeviceId>(kind: Kind, call: (params: Params, state: CloudState) => unknown) {
  return (params: Params, state: CloudState) =>
    kindOf(params, state) === kind ? call(params, state) : refuse(refused.parameters);
}

type Entries = { shareInfos: ShareEntry[] };
type Invitations = { inviteInfos: ShareEntry[] };

/** The panels of smart devices don't tell the area of a phone number. */
const withArea = (entry: ShareEntry, { people }: CloudState): ShareEntry => ({
  areaCode: people.find(({ account }) => account === entry.account)?.areaCode,
  ...entry,
});

const planOf = (deviceId: string, state: CloudState) =>
  state.shares.limits[deviceOf(deviceId, state).deviceId] ?? freePlan;

function sharesOf({ deviceId }: DeviceId, state: CloudState) {
  const plan = planOf(deviceId, state);
  return {
    shareInfos: state.shares.given.filter((share) => share.deviceId === deviceId),
    vasShareMaxCount: String(plan.most),
    vasFreeShareCount: plan.free,
    vasCurrentType: plan.level,
    userStrategyId: 'plan-7',
    isQZDevice: true,
  };
}

const findShare = (deviceId: string, user: string, { shares }: CloudState) =>
  shares.given.find((entry) => entry.deviceId === deviceId && (entry.userId ?? entry.accountHash) === user);

const shareWith = (deviceId: string, user: string, state: CloudState): Share =>
  findShare(deviceId, user, state) ??
  refuse(refused.nobody, { desc: 'The device is not shared with this user' });

function drop(share: Share, state: CloudState) {
  state.shares.given.splice(state.shares.given.indexOf(share), 1);
}

function addAll({ deviceId, shareInfos }: DeviceId & Entries, state: CloudState) {
  for (const entry of shareInfos) add(deviceId, entry, state);
}

function add(deviceId: string, entry: ShareEntry, state: CloudState) {
  const { userId } = personAt(entry, state) ?? {};
  if (!userId) refuse(refused.nobody);
  if (livesWith(deviceId, userId, state)) refuse(refused.memberOfHome);
  const known = findShare(deviceId, userId, state);
  if (known) refuse(known.accountStatus === 'waiting' ? refused.alreadyInvited : refused.alreadyShared);
  leaveRoom(deviceId, state);
  const { account: name, functions } = entry;
  state.shares.given.push({ deviceId, userId, account: name, accountStatus: 'waiting', functions });
}

/** A plan lets so many people in, and no more. */
function leaveRoom(deviceId: string, state: CloudState) {
  const plan = planOf(deviceId, state);
  const taken = state.shares.given.filter((share) => share.deviceId === deviceId);
  if (taken.length >= plan.most) refuse(limits[plan.level]);
}

function changeAll({ deviceId, shareInfos }: DeviceId & Entries, state: CloudState) {
  for (const entry of shareInfos) change(deviceId, entry, state);
}

function change(deviceId: string, { account: user, functions }: ShareEntry, state: CloudState) {
  shareWith(deviceId, user, state).functions = functions;
}

function remove({ deviceId, shareInfos }: DeviceId & Entries, state: CloudState) {
  for (const { account: user } of shareInfos) drop(shareWith(deviceId, user, state), state);
}

function uninvite(
  { deviceId, inviteInfos }: DeviceId & { inviteInfos: { accountHash: string }[] },
  state: CloudState,
) {
  for (const { accountHash } of inviteInfos) drop(shareWith(deviceId, accountHash, state), state);
}

function offerOf(device: Device, state: CloudState) {
  const { nickname, userIcon } = ownerOf(device, state);
  return {
    deviceName: device.name,
    deviceModelName: device.deviceModelName,
    ownerNickname: nickname,
    ownerUserIcon: userIcon,
  };
}

function offered({ deviceId, sharedId }: DeviceId & { sharedId: string }, state: CloudState) {
  const { functions } = state.shares.codes[sharedId] ?? refuse(refused.deviceGone);
  return { ...offerOf(deviceOf(deviceId, state), state), functions };
}

function request({ sharedId }: DeviceId & { sharedId: string }, { shares }: CloudState) {
  const code = shares.codes[sharedId] ?? refuse(refused.deviceGone);
  if (code.refusal) refuse(code.refusal);
  code.refusal = refused.requestPending;
}

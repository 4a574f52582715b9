import { deviceOf, listedRecordOf } from '../devices';
import type { CloudCalls, CloudState } from '../family';
import { personAt } from '../people';
import { refuse } from '../refuse';
import type { Visit } from './firstDay';

interface Guest {
  account: string;
  accountType: 'phone' | 'email';
  areaCode?: string;
}

const length = 20 * 60_000;
/** How long the visitor takes to accept. */
const hesitation = 10_000;
const cannot = { find: 14314 };

/** Temporary shares; they end by the cloud's clock. */
export const visitCalls: CloudCalls = {
  'share.device.TempAuthUserListGet': (_, state) => ({
    userList: current(state).map(({ inviteId, userId, devices, acceptedAt }) => {
      const { nickname, account, userIcon } = state.people.find((person) => person.userId === userId)!;
      return {
        ...{ inviteId, userId, nickname, account, userIcon },
        ...timeOf(acceptedAt),
        sharedDeviceCount: devices.length,
      };
    }),
  }),

  'share.device.TempAuthDeviceListGet': (_: Guest, { devices }) => ({
    deviceList: devices
      .filter(({ owner, catalog }) => !owner && catalog !== 'GROUP')
      .map((device) => ({ ...listedRecordOf(device), ...selectable(device.catalog) })),
  }),

  'share.device.TempAuthDeviceAdd': (
    { deviceList, ...guest }: Guest & { deviceList: { deviceId: string }[] },
    state,
  ) => {
    const person = personOf(guest, state);
    const devices = deviceList.map(({ deviceId }) => deviceOf(deviceId, state).deviceId);
    const inviteId = `visit-${Date.now()}`;
    state.shares.visits.push({
      inviteId,
      userId: person.userId!,
      devices,
      acceptedAt: Date.now() + hesitation,
    });
  },

  'share.device.UserTempAuthDeviceListGet': ({ inviteId }: { inviteId: string }, state) => {
    const { devices, acceptedAt } = visitOf(inviteId, state);
    return {
      deviceList: devices.map((deviceId) => listedRecordOf(deviceOf(deviceId, state))),
      ...timeOf(acceptedAt),
    };
  },

  'share.device.CancelUserDeviceTempAuth': ({ inviteId }: { inviteId: string }, state) => {
    state.shares.visits = state.shares.visits.filter((visit) => visit !== visitOf(inviteId, state));
  },
};

const selectable = (catalog: string) => ({ deviceType: catalog, supportSelect: catalog !== 'LOCK' });

const current = ({ shares }: CloudState) =>
  shares.visits.filter(({ acceptedAt }) => Date.now() < acceptedAt + length);

const visitOf = (inviteId: string, state: CloudState): Visit =>
  current(state).find((visit) => visit.inviteId === inviteId) ?? refuse(cannot.find);

function timeOf(acceptedAt: number) {
  const accepted = Date.now() >= acceptedAt;
  return {
    status: accepted ? 'shared' : 'waiting',
    remainingTime: String(accepted ? acceptedAt + length - Date.now() : length),
  };
}

function personOf({ accountType, account, areaCode }: Guest, state: CloudState) {
  const place = accountType === 'phone' ? areaCode : undefined;
  return personAt({ account, areaCode: place }, state) ?? refuse(cannot.find);
}

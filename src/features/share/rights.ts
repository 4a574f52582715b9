/*
 * Describes what can be shared of a device and reads back what a share holds. `rightsOf` builds
 * titled groups from the device's kind and details, `rightsOfProduct` from a product's catalogue,
 * and both leave out empty groups. `allowedFor` then removes rights that depend on the user's
 * country, and `givenOf` goes the other way, from the comma-separated ids of a share to the rights
 * they stand for. Ids are what ties all this together, so they must match the ones in the share.
 */
import type { UserInfo } from '../../core/bridge/hostRecords';
import type { Right, Share } from '../../device/shares/share';
import type { Device } from './device';
import type { DeviceInfo, ProductRights } from './records';
import { t } from './texts';

export interface RightGroup {
  title: string;
  rights: Right[];
}

/** The rights that cameras, recorders, hubs, chimes and locks know. */
const known = {
  realtime: {
    picture: { name: 'videoViewIcon', glyph: 'video' },
    name: 'common_share_device_live_view',
    about: 'common_share_device_watch_live_video',
  },
  videoMonitor: {
    picture: { name: 'videoControlIcon', glyph: 'steer' },
    name: 'common_share_device_basic_device_functions',
    about: 'common_share_device_access_basic_deivce_functions',
  },
  alarmMsg: {
    picture: { name: 'messageViewIcon', glyph: 'bell' },
    name: 'common_share_device_events',
    about: 'common_share_device_receive_notifications',
  },
  videoRecord: {
    picture: { name: 'cloudRecordViewIcon', glyph: 'cloud' },
    name: 'common_share_device_cloud_recordings',
    about: 'common_share_device_view_edit_cloud_recordings',
  },
  localVideoRecord: {
    picture: { name: 'localRecordViewIcon', glyph: 'memoryCard' },
    name: 'common_share_device_local_recordings',
    about: 'common_share_device_view_local_recording',
  },
  configure: {
    picture: { name: 'deviceManagmentIcon', glyph: 'adjust' },
    name: 'device_manager_device_manager',
    about: 'common_share_device_configure_device_settings',
  },
  cloudRecordManage: {
    picture: { name: 'cloudVideoViewIcon', glyph: 'cloudRemove' },
    name: 'common_share_device_cloud_recording_management',
    about: 'common_share_device_delete_cloud_recordings',
  },
  apManage: {
    picture: { name: 'linkedCotrolIcon', glyph: 'sensor' },
    name: 'deviceshare_sharepermissions_smart_accessory',
    about: 'deviceshare_sharepermissions_smart_accessory_2',
  },
  openDoor: {
    picture: { name: 'videoOpendoorIcon', glyph: 'unlocked' },
    name: 'deviceshare_sharepermissions_unlock_door',
    about: 'deviceshare_sharepermissions_unlock_door_2',
  },
} as const;

type KnownRight = keyof typeof known;

/** Goes with the right to configure a device, unseen. */
export const seniorConfigure = 'seniorConfigure';

/**
 * The texts are looked up at each call, not when the module loads, so `known` holds only their
 * keys.
 */
function optional(id: KnownRight): Right {
  const { name, about, picture } = known[id];
  return { id, name: t(name), about: t(about), picture, fixed: false };
}

const fixed = (id: KnownRight): Right => ({ ...optional(id), fixed: true });

/**
 * `ability` is searched as plain text, so 'AGW' counts wherever it stands in it; a missing
 * `ability` counts as empty, and then the catalogue alone decides.
 */
export const isAlarmHub = ({ ability = '', catalog }: DeviceInfo) =>
  ability.includes('AGW') || catalog === 'ARC';

/** What can be shared of a device that has no product catalogue. */
export function rightsOf({ kind, isChime }: Device, info: DeviceInfo): RightGroup[] {
  const hub = isAlarmHub(info);
  // A hub has video only if it has channels: `channelNum` '4' gives video, while 0, '0' or a
  // missing number (NaN) does not. A chime has none in either case.
  const video = !isChime && !(hub && !Number(info.channelNum));
  const management = t('common_share_device_management');
  if (kind === 'bluetoothLock') {
    return [{ title: management, rights: [fixed('openDoor'), optional('configure')] }];
  }
  // Each right that does not apply leaves `false` in its place. A hub without channels ends with a
  // fixed `alarmMsg`, `configure` and `apManage`; a chime that is no hub ends with `configure`
  // alone.
  const groups = [
    {
      title: t('common_share_device_live_video'),
      rights: [video && fixed('realtime'), video && optional('videoMonitor')],
    },
    {
      title: t('common_share_device_alarm'),
      rights: [
        !isChime && (video ? optional('alarmMsg') : fixed('alarmMsg')),
        video && optional('videoRecord'),
        video && optional('localVideoRecord'),
      ],
    },
    { title: management, rights: [optional('configure'), video && optional('cloudRecordManage')] },
    {
      title: t('deviceshare_sharepermissions_home_security_accessory'),
      rights: [hub && optional('apManage')],
    },
  ];
  // The `false` entries must go before `withRights` looks, since it counts entries: `[false,
  // false]` would pass as a group of two.
  return withRights(
    groups.map(({ title, rights }) => ({ title, rights: rights.filter((right) => right !== false) })),
  );
}

/**
 * Without `levels` the result is an empty list. Here the names come from the catalogue as they
 * are, not through `t`, and `isSelected` decides what is fixed.
 */
export function rightsOfProduct(levels: ProductRights[] = []): RightGroup[] {
  return withRights(
    levels.map(({ name: title, secondLevels }) => ({
      title,
      rights: secondLevels.map(({ identifier, name, description, icon, isSelected }) => ({
        id: identifier,
        name,
        about: description,
        picture: { uri: icon, glyph: 'adjust' },
        fixed: Boolean(isSelected),
      })),
    })),
  );
}

const withRights = (groups: RightGroup[]) => groups.filter(({ rights }) => rights.length > 0);

export const listOf = (groups: RightGroup[]) => groups.flatMap(({ rights }) => rights);

/**
 * In Oman nobody may be given what the cloud records. The country is a bit of the user's label. Where nobody knows who
 * the user is, a share keeps what it has of that, and gets nothing new.
 */
export function allowedFor(user: UserInfo | undefined, groups: RightGroup[], share?: Share) {
  // The bit is the one worth 16: label '48' is 32 + 16 and sets it, '8' does not. An empty or
  // unreadable label parses to NaN, and NaN & 16 is 0, so it counts as not in Oman.
  const isInOman = Boolean(Number.parseInt(user?.userLabel ?? '', 10) & 16);
  if (user && !isInOman) return groups;
  // For a known user nothing counts as held, so both recording rights go even if the share has
  // them. For an unknown user with a share of 'realtime,videoRecord', `videoRecord` stays and only
  // `cloudRecordManage` goes.
  const held = user ? [] : (share?.functions?.split(',') ?? []);
  const recordings = ['videoRecord', 'cloudRecordManage'].filter((id) => !held.includes(id));
  return withRights(
    groups.map(({ title, rights }) => ({
      title,
      rights: rights.filter(({ id }) => !recordings.includes(id)),
    })),
  );
}

/** What somebody was given, in the order of the share. Of what the app does not know, nothing is said. */
export function givenOf(
  functions = '',
  possible = Object.keys(known).map((id) => optional(id as KnownRight)),
) {
  // Replaced before the split, so that 'configure,seniorConfigure' becomes the same id twice and
  // the set below keeps one.
  const ids = functions.replaceAll(seniorConfigure, 'configure').split(',');
  return [...new Set(ids)].flatMap((id) => possible.find((right) => right.id === id) ?? []);
}

import { account } from '../phone';

export interface Device {
  deviceId: string;
  productId?: string;
  name: string;
  deviceModelName?: string;
  icon?: string;
  catalog: string;
  ability?: string;
  channelNum: number;
  isDeviceBluetooth?: boolean;
  /** Several lenses in one housing. */
  multiView?: boolean;
  status?: 'online' | 'offline';
  /** The person who shares it with the account; the account's own devices have none. */
  owner?: string;
  /** What the plan allows; by default three people, two of them without a plan. */
  plan?: { level: 'Free' | 'Basic' | 'Plus'; most: number; free: number };
  channelList?: { channelId: string; channelName: string }[];
  apList?: { apId: string; apName: string; icon: string }[];
}

export interface Person {
  /** Missing where an account was invited that nobody has opened yet. */
  userId?: string;
  account: string;
  areaCode?: string;
  nickname: string;
  userIcon?: string;
  /** Belongs to the home that the device stands in. */
  inHome?: boolean;
  /** The cloud's own words for an account that it does not let others share with. */
  message?: { errorDesc: string } | { errorReminder: { title: string; content: string; btnList: string[] } };
}

export interface Share {
  deviceId: string;
  userId?: string;
  accountHash?: string;
  account: string;
  accountStatus: 'registered' | 'unregistered' | 'waiting';
  functions: string;
}

/** An invitation as the invited person got it; "0" waits for the answer. */
export interface Invitation {
  status: '0' | '1' | '2' | '3';
  sentAt: number;
  /** Why no answer is taken any more. */
  errFlg?: string;
}

export interface Visit {
  inviteId: string;
  userId: string;
  devices: string[];
  /** The stand-in accepts for the visitor at this moment, in ms. */
  acceptedAt: number;
}

const picture = (name: string) => `https://pictures.standin.test/${name}.png`;
const channels = (...names: string[]) =>
  names.map((channelName, index) => ({ channelId: String(index + 1), channelName }));
const accessories = (...names: string[]) =>
  names.map((apName, index) => ({ apId: `ap-${index + 1}`, apName, icon: picture('sensor') }));

const devices: Device[] = [
  {
    deviceId: 'cam-1',
    name: 'Front door',
    deviceModelName: 'QC-3 Outdoor',
    icon: picture('camera'),
    catalog: 'IPC',
    channelNum: 0,
    plan: { level: 'Free', most: 6, free: 2 },
  },
  {
    deviceId: 'cam-2',
    name: 'Garden',
    deviceModelName: 'QC-5 Duo',
    icon: picture('camera'),
    catalog: 'IPC',
    channelNum: 2,
    multiView: true,
    channelList: channels('Near', 'Far'),
    status: 'offline',
  },
  {
    deviceId: 'nvr-1',
    name: 'Garage recorder',
    deviceModelName: 'QR-8',
    icon: picture('nvr'),
    catalog: 'NVR',
    channelNum: 4,
    plan: { level: 'Basic', most: 1, free: 1 },
    channelList: channels('Driveway', 'Back garden', 'Workshop', 'Gate'),
  },
  {
    deviceId: 'hub-1',
    name: 'Alarm hub',
    deviceModelName: 'QA-2',
    icon: picture('hub'),
    catalog: 'HUB',
    ability: 'AGW,ZB',
    channelNum: 0,
    apList: accessories('Hall motion', 'Kitchen window'),
  },
  {
    deviceId: 'hub-2',
    name: 'Alarm hub with cameras',
    deviceModelName: 'QA-4V',
    icon: picture('hub'),
    catalog: 'ARC',
    channelNum: 2,
    channelList: channels('Hall', 'Stairs'),
    apList: accessories('Smoke'),
  },
  {
    deviceId: 'chime-1',
    name: 'Chime',
    deviceModelName: 'QB-1',
    icon: picture('bell'),
    catalog: 'Chime',
    channelNum: 0,
  },
  {
    deviceId: 'gate-1',
    name: 'Garden gate',
    deviceModelName: 'QL-5',
    icon: picture('lock'),
    catalog: 'LOCK',
    channelNum: 0,
    isDeviceBluetooth: true,
    plan: { level: 'Plus', most: 1, free: 1 },
  },
  {
    deviceId: 'lamp-1',
    productId: 'lamp',
    name: 'Reading lamp',
    deviceModelName: 'QL-1',
    icon: picture('lamp'),
    catalog: 'LAMP',
    channelNum: 0,
  },
  {
    deviceId: 'ann-cam',
    name: 'Holiday house',
    deviceModelName: 'QC-3 Outdoor',
    icon: picture('camera'),
    catalog: 'IPC',
    channelNum: 0,
    owner: '700201',
  },
  {
    deviceId: 'ann-hub',
    name: 'Cellar alarm',
    icon: picture('hub'),
    catalog: 'ARC',
    channelNum: 0,
    owner: '700201',
  },
  {
    deviceId: 'ann-chime',
    name: 'Doorbell',
    icon: picture('bell'),
    catalog: 'chime',
    channelNum: 0,
    owner: '700201',
  },
  {
    deviceId: 'ann-lock',
    name: 'Boathouse',
    icon: picture('lock'),
    catalog: 'LOCK',
    channelNum: 0,
    isDeviceBluetooth: true,
    owner: '700201',
  },
  {
    deviceId: 'ann-lamp',
    productId: 'lamp',
    name: 'Terrace light',
    icon: picture('lamp'),
    catalog: 'LAMP',
    channelNum: 0,
    owner: '700201',
  },
];

const people: Person[] = [
  { userId: account.userId, account: account.email, nickname: 'Sam' },
  { userId: '700201', account: 'anna@standin.test', nickname: 'Anna', userIcon: picture('anna') },
  { userId: '700202', account: 'ben@standin.test', nickname: 'Ben' },
  { userId: '700203', account: 'grandma@standin.test', nickname: 'Grandma' },
  { userId: '700204', account: 'chris@standin.test', nickname: 'Chris' },
  { userId: '700205', account: '0912345678', areaCode: '84', nickname: 'Linh' },
  { userId: '700206', account: 'dana@standin.test', nickname: 'Dana', inHome: true },
  { account: 'new@standin.test', nickname: '' },
  {
    account: 'closed@standin.test',
    nickname: '',
    message: { errorDesc: 'This account is being closed and cannot take part in shares.' },
  },
  {
    account: 'child@standin.test',
    nickname: '',
    message: {
      errorReminder: {
        title: 'Family account',
        content: 'Ask the parents of this account to accept shares first.',
        btnList: ['I will ask'],
      },
    },
  },
];

const shares: Share[] = [
  {
    deviceId: 'cam-1',
    accountHash: 'hash-new',
    account: 'new@standin.test',
    accountStatus: 'unregistered',
    functions: 'realtime',
  },
  {
    deviceId: 'cam-1',
    userId: '700201',
    account: 'anna@standin.test',
    accountStatus: 'registered',
    functions: 'realtime,configure,seniorConfigure',
  },
  {
    deviceId: 'cam-1',
    userId: '700202',
    account: 'ben@standin.test',
    accountStatus: 'waiting',
    functions: 'realtime,alarmMsg',
  },
  {
    deviceId: 'nvr-1',
    userId: '700201',
    account: 'anna@standin.test',
    accountStatus: 'registered',
    functions: 'realtime',
  },
  {
    deviceId: 'gate-1',
    userId: '700201',
    account: 'anna@standin.test',
    accountStatus: 'registered',
    functions: 'openDoor',
  },
  {
    deviceId: 'lamp-1',
    userId: '700201',
    account: 'anna@standin.test',
    accountStatus: 'registered',
    functions: 'control,message',
  },
  ...['ann-cam', 'ann-hub', 'ann-chime', 'ann-lock', 'ann-lamp'].map(
    (deviceId): Share => ({
      deviceId,
      userId: account.userId,
      account: account.email,
      accountStatus: 'registered',
      functions:
        {
          'ann-lock': 'openDoor,configure',
          'ann-lamp': 'control,message',
        }[deviceId] ?? 'realtime,videoMonitor,alarmMsg,videoRecord,configure,apManage,seniorConfigure',
    }),
  ),
];

/** What the owners' QR codes offer, and with which code the cloud refuses an access request. */
const codes: Record<string, { functions: string; refusal?: number }> = {
  'code-camera': { functions: 'realtime,videoMonitor,alarmMsg,configure,seniorConfigure' },
  'code-lock': { functions: 'openDoor' },
  'code-lamp': { functions: 'control,message' },
  'code-often': { functions: 'realtime', refusal: 14204 },
  'code-expired': { functions: 'realtime', refusal: 14207 },
  'code-withdrawn': { functions: 'realtime', refusal: 12100 },
  'code-pending': { functions: 'realtime', refusal: 14210 },
  'code-shared': { functions: 'realtime', refusal: 14202 },
  'code-home': { functions: 'realtime', refusal: 14214 },
  'code-member': { functions: 'realtime', refusal: 14215 },
};

/** The messages that invite the account, by message id; the invitation bears the same one. */
const invitations = (now: number): Record<string, Invitation> => ({
  'share-invitation': { status: '0', sentAt: now - 300_000 },
  'share-accepted': { status: '1', sentAt: now - 86_400_000 },
  'share-declined': { status: '2', sentAt: now - 86_400_000 },
  'share-invalid': { status: '3', sentAt: now - 9 * 86_400_000 },
  'share-full': { status: '0', sentAt: now, errFlg: 'ERR_DEVICE_SHARED_MAX_LIMIT' },
  'share-late': { status: '0', sentAt: now, errFlg: 'ERR_DEVICE_INVITATION_EXPIRED' },
  'share-own': { status: '0', sentAt: now, errFlg: 'ERR_DEVICE_IN_YOUR_ACCOUNT' },
  'share-nobody': { status: '0', sentAt: now, errFlg: 'ERR_USER_NOT_EXIST' },
});

export const sharesOfFirstDay = () =>
  structuredClone({
    devices,
    people,
    shares,
    codes,
    invitations: invitations(Date.now()),
    visits: [
      { inviteId: 'visit-1', userId: '700203', devices: ['cam-1'], acceptedAt: Date.now() - 60_000 },
    ] as Visit[],
  });

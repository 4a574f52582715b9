import { account } from '../../phoneSettings';

export interface Share {
  deviceId: string;
  userId?: string;
  accountHash?: string;
  account: string;
  accountStatus: 'registered' | 'unregistered' | 'waiting';
  functions: string;
}

export interface Visit {
  inviteId: string;
  userId: string;
  devices: string[];
  /** The stand-in accepts for the visitor at this moment, in ms. */
  acceptedAt: number;
}

const given: Share[] = [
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
  ...[
    { userId: '700201', account: 'anna@standin.test', accountStatus: 'registered' as const },
    { userId: '700203', account: 'grandma@standin.test', accountStatus: 'registered' as const },
    { userId: '700205', account: '0912345678', accountStatus: 'registered' as const },
    { userId: '700202', account: 'ben@standin.test', accountStatus: 'waiting' as const },
    { userId: '700204', account: 'chris@standin.test', accountStatus: 'waiting' as const },
    { accountHash: 'hash-new', account: 'new@standin.test', accountStatus: 'unregistered' as const },
  ].map((person): Share => ({ deviceId: 'lamp-1', functions: 'control,message', ...person })),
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

/** With how many people a plan lets a device be shared; by default three, two of them without a plan. */
const limits: Record<string, { level: 'Free' | 'Basic' | 'Plus'; most: number; free: number }> = {
  'cam-1': { level: 'Free', most: 6, free: 2 },
  'lamp-1': { level: 'Free', most: 6, free: 6 },
  'nvr-1': { level: 'Basic', most: 1, free: 1 },
  'gate-1': { level: 'Plus', most: 1, free: 1 },
};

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

export const sharesOfFirstDay = () =>
  structuredClone({
    given,
    codes,
    limits,
    visits: [
      { inviteId: 'visit-1', userId: '700203', devices: ['cam-1'], acceptedAt: Date.now() - 60_000 },
    ] as Visit[],
  });

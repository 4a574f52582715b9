import type { Device } from '../../deviceList';
import { account } from '../../phoneSettings';

export interface Room {
  roomId: number;
  name: string;
}

export interface Home {
  familyId: string;
  name: string;
  /** The person who created it. */
  owner: string;
  /** The owner's first home. */
  isDefault?: boolean;
  location?: Record<'latitude' | 'longitude' | 'latitudeDelta' | 'longitudeDelta', number> & {
    address: string;
  };
  rooms: Room[];
  /** Everybody but the owner. */
  members: Member[];
}

export interface Member {
  userId: string;
  role: 'member' | 'waiting' | 'invalid';
}

/** Where a device stands. Its channels and accessories may be in rooms of their own; '' is a device without any. */
export interface Standing {
  familyId: string;
  rooms: Record<string, number>;
}

const here = { latitude: 51.5072, longitude: -0.1276, latitudeDelta: 0.02, longitudeDelta: 0.015 };
const seaside = { latitude: 50.8225, longitude: -0.1372, latitudeDelta: 0.02, longitudeDelta: 0.015 };

const homes: Home[] = [
  {
    familyId: 'home-1',
    name: 'Home',
    owner: account.userId,
    isDefault: true,
    location: { address: 'Camden, Arlington Road 12', ...here },
    rooms: [
      { roomId: 1, name: 'Living Room' },
      { roomId: 2, name: 'Kitchen' },
      { roomId: 3, name: 'Garage' },
    ],
    members: [
      { userId: '700206', role: 'member' },
      { userId: '700202', role: 'waiting' },
      { userId: '700204', role: 'invalid' },
    ],
  },
  {
    familyId: 'home-2',
    name: 'Holiday park',
    owner: account.userId,
    location: { address: 'Brighton, Marine Parade', ...seaside },
    rooms: [
      { roomId: 21, name: 'Reception' },
      { roomId: 22, name: 'Cabins' },
    ],
    members: [{ userId: '700203', role: 'member' }],
  },
  {
    familyId: 'home-3',
    name: 'Allotment',
    owner: account.userId,
    rooms: [],
    // Those whom the cloud does not let in, each for another reason.
    members: [8, 9, 10, 11, 12, 13].map((number) => ({
      userId: String(700200 + number),
      role: 'invalid' as const,
    })),
  },
  {
    familyId: 'home-4',
    name: 'Anna’s holiday house',
    owner: '700201',
    location: { address: 'Brighton, Queens Road', ...seaside },
    rooms: [{ roomId: 41, name: 'Terrace' }],
    members: [
      { userId: account.userId, role: 'member' },
      { userId: '700202', role: 'member' },
    ],
  },
  {
    // A device of the account stands here, which keeps it from leaving.
    familyId: 'home-5',
    name: 'Boathouse',
    owner: '700204',
    rooms: [],
    members: [{ userId: account.userId, role: 'member' }],
  },
  // Homes that the account is not in: it may be invited, or was removed.
  { familyId: 'home-6', name: 'Grandma’s flat', owner: '700203', rooms: [], members: [] },
];

/** What the cloud says to an invitation code; one that works gives a home. */
const codes: Record<string, { familyId: string } | { errFlg: string }> = {
  HOME42: { familyId: 'home-6' },
  MEMBER: { errFlg: 'ERR_YOU_IS_FAMILY_MEMBER' },
  EXPIRED: { errFlg: 'ERR_FAMILY_INVITE_EXPIRED' },
  GONE: { errFlg: 'ERR_FAMILY_NOT_EXIST' },
  PENDING: { errFlg: 'ERR_FAMILY_REQUEST_PENDING' },
  OFTEN: { errFlg: 'ERR_APPLY_FAMILY_MAX_LIMIT' },
  LOCKED: { errFlg: 'ERR_INVALID_CODE_LOCKED' },
};

const standing: Record<string, Standing> = {
  'cam-1': { familyId: 'home-1', rooms: { '': 1 } },
  'nvr-1': { familyId: 'home-1', rooms: { 1: 3, 2: 3, 3: 2 } },
  'hub-1': { familyId: 'home-1', rooms: { 'ap-1': 1, 'ap-2': 2 } },
  'gate-1': { familyId: 'home-5', rooms: {} },
  'lamp-1': { familyId: 'home-1', rooms: { '': 1 } },
  'ann-cam': { familyId: 'home-4', rooms: { '': 41 } },
  'ann-hub': { familyId: 'home-4', rooms: {} },
  'ann-lamp': { familyId: 'home-4', rooms: { '': 41 } },
};

const picture = (name: string) => `https://pictures.standin.test/${name}.png`;

/** Two hundred devices that only their home knows, so that the rest of the app stays easy to oversee. */
const parkDevices: Device[] = Array.from({ length: 200 }, (_, index) => {
  const number = index + 1;
  const deviceId = `park-${number}`;
  if (number % 20 === 0) {
    return {
      ...{ deviceId, name: `Recorder ${number}`, icon: picture('nvr'), catalog: 'NVR', channelNum: 4 },
      channelList: ['North', 'East', 'South', 'West'].map((side, channel) => ({
        channelId: String(channel + 1),
        channelName: `${side} side ${number}`,
      })),
    };
  }
  const status = number % 7 === 0 ? 'offline' : 'online';
  return {
    deviceId,
    name: `Cabin ${number}`,
    icon: picture('camera'),
    catalog: 'IPC',
    channelNum: 0,
    status,
  };
});

export function homesOfFirstDay() {
  const inPark = parkDevices.map(({ deviceId }, index): [string, Standing] => [
    deviceId,
    { familyId: 'home-2', rooms: index < 30 && (index + 1) % 20 !== 0 ? { '': 22 } : {} },
  ]);
  return structuredClone({
    homes,
    codes,
    parkDevices,
    /** By device; one that is not named stands in the account's first home, in no room. */
    standing: { ...standing, ...Object.fromEntries(inPark) } as Record<string, Standing>,
  });
}

export interface Device {
  deviceId: string;
  /** Smart devices have one; cameras are known by their id alone. */
  productId?: string;
  /** Names the panel that belongs to it. */
  cid?: string;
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
  channelList?: { channelId: string; channelName: string }[];
  apList?: { apId: string; apName: string; icon: string }[];
  /** The person who shares it with the account; the account's own devices have none. */
  owner?: string;
  /** It pays for every byte that it sends. */
  onMobileData?: boolean;
  /** Another maker's camera, which the cloud can do less for. */
  foreign?: boolean;
  /** What it can do, as the host's device record lists it. */
  abilities?: string[];
  /** Its firmware, and a newer one where there is. */
  version?: string;
  newer?: { version: string; attention: string };
  /** How far it is with the newer firmware. */
  upgrade?: { status: 'idle' | 'downloading' | 'upgrading'; percent: number };
  /** Will not take new firmware, never gets done, gets stuck on its way, or spoils a card that it formats. */
  flaw?: 'refusesFirmware' | 'neverEnds' | 'getsStuck' | 'spoilsCards';
  /** The Wi-Fi network that it is in. */
  ssid?: string;
  /** Its state, by reference number; on the first day that of its product. */
  properties?: Record<string, unknown>;
}

const picture = (name: string) => `https://pictures.standin.test/${name}.png`;
const channels = (...names: string[]) =>
  names.map((channelName, index) => ({ channelId: String(index + 1), channelName }));
const accessories = (...names: string[]) =>
  names.map((apName, index) => ({ apId: `ap-${index + 1}`, apName, icon: picture('sensor') }));

function camera(deviceId: string, name: string): Device {
  return {
    deviceId,
    name,
    deviceModelName: 'QC-3 Outdoor',
    icon: picture('camera'),
    catalog: 'IPC',
    channelNum: 0,
  };
}

/** For an account that has more of them than a page of the cloud's. */
export const moreCameras = (count: number) =>
  Array.from({ length: count }, (_, index) => camera(`more-${index + 1}`, `Camera ${index + 1}`));

/** Every device that the account owns or borrows, as it is on the first day. */
export const deviceList: Device[] = [
  camera('cam-1', 'Front door'),
  {
    deviceId: 'cam-2',
    name: 'Garden',
    deviceModelName: 'QC-5 Duo',
    icon: picture('camera-duo'),
    catalog: 'IPC',
    channelNum: 2,
    multiView: true,
    channelList: channels('Near', 'Far'),
    status: 'offline',
    abilities: ['cm_multiCamera'],
  },
  camera('cam-3', 'Back door'),
  camera('cam-4', 'Shed'),
  { ...camera('cam-5', 'Orchard'), onMobileData: true },
  { ...camera('cam-6', 'Attic'), deviceModelName: 'Wenda Mini', foreign: true },
  {
    deviceId: 'nvr-1',
    name: 'Garage recorder',
    deviceModelName: 'QR-8',
    icon: picture('nvr'),
    catalog: 'NVR',
    channelNum: 4,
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
  },
  {
    deviceId: 'lamp-1',
    productId: 'lamp',
    cid: 'lamp-panel',
    name: 'Reading lamp',
    deviceModelName: 'QL-1',
    icon: picture('lamp'),
    catalog: 'LAMP',
    channelNum: 0,
    version: '1.2.0',
    newer: {
      version: '1.3.0',
      attention: 'The light comes on softly, and the lamp finds your Wi-Fi sooner.',
    },
    ssid: 'Home',
  },
  {
    deviceId: 'sampler-1',
    productId: 'sampler',
    cid: 'sampler',
    name: 'Sampler',
    icon: picture('unknown'),
    catalog: 'SAMPLE',
    channelNum: 0,
    version: '0.9',
    newer: { version: '1.0', attention: 'It will not take it.' },
    flaw: 'refusesFirmware',
    ssid: 'Home',
  },
  {
    deviceId: 'door-1',
    productId: 'garage-door',
    cid: 'garage-door',
    name: 'Garage door',
    icon: picture('unknown'),
    catalog: 'DOOR',
    channelNum: 0,
    version: '1.0.0',
    ssid: 'Home',
  },
  {
    deviceId: 'pan-1',
    productId: 'pan-tilt-camera',
    cid: 'pan-tilt-camera',
    name: 'Nursery',
    deviceModelName: 'QC-7 Turn',
    icon: picture('camera'),
    catalog: 'PTZ',
    channelNum: 0,
    version: '2.4.1',
    newer: { version: '2.5.0', attention: 'The camera turns more quietly.' },
    ssid: 'Home',
  },
  {
    deviceId: 'robot-1',
    productId: 'robot-vacuum',
    cid: 'robot-vacuum',
    name: 'Robot vacuum',
    deviceModelName: 'QV-2',
    icon: picture('vacuum'),
    catalog: 'ROBOT',
    channelNum: 0,
    version: '2.1.0',
    ssid: 'Home',
  },
  {
    deviceId: 'router-1',
    productId: 'router',
    cid: 'router',
    name: 'Router',
    icon: picture('unknown'),
    catalog: 'ROUTER',
    channelNum: 0,
    version: '3.0.2',
    ssid: 'Home',
  },
  {
    deviceId: 'group-1',
    productId: 'lamp-group',
    name: 'Living room',
    icon: picture('lamp-group'),
    catalog: 'GROUP',
    channelNum: 0,
    properties: { 1001: 1, 1002: 80, 1003: 2700, 1004: 40, 1005: 60, 1010: 0 },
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
    cid: 'lamp-panel',
    name: 'Terrace light',
    icon: picture('lamp'),
    catalog: 'LAMP',
    channelNum: 0,
    version: '1.3.0',
    ssid: 'Lakeside',
    owner: '700201',
  },
];

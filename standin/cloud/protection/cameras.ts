type OnOff = 'on' | 'off';
type States = Record<string, number>;

export interface Inspected {
  deviceId: string;
  name: string;
  /** One entry for each lens. */
  lenses: { channelId: string; channelName: string }[];
  /** What its plan lets it have. */
  keepsRecordings: OnOff;
  ai: Record<string, OnOff>;
  inspection?: { inspectSwitch: OnOff; pushStatus: OnOff; authStatus: OnOff };
  /** Guards what the camera sees, where its owner has set one. */
  password?: string;
  rounds: InspectionRound[];
  items: { device: DetectionItem[]; picture: DetectionItem[] };
  past: Inspection[];
}

export interface InspectionRound {
  index: number;
  timeType: 'am' | 'pm' | 'night';
  timeTimp: number;
  switchStatus: OnOff;
  /** What today's inspection found; none before it has run. */
  found?: Inspection;
}

interface DetectionItem {
  type: string;
  status: OnOff;
  sensitivity?: number;
  sensitivitySupport?: boolean;
}

export interface Inspection {
  id: string;
  /** "2024-03-05 07:08:09" */
  time: string;
  authStatus: OnOff;
  /** For each lens: the checks that are not fine. */
  faults: States[];
  hasFeedback?: boolean;
  solved?: Record<string, string>;
}

const hour = 3600;

function clockText(moment: Date) {
  const local = new Date(moment.getTime() - moment.getTimezoneOffset() * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
}

function daysAgo(days: number, seconds: number) {
  const moment = new Date();
  moment.setHours(0, 0, 0, 0);
  return clockText(new Date(moment.getTime() - days * 86_400_000 + seconds * 1000));
}

const items = (types: string[], strict = false): DetectionItem[] =>
  types.map((type) => ({
    type,
    status: 'on',
    ...(strict && { sensitivity: 60, sensitivitySupport: type !== 'videoLoss' }),
  }));

const pictureChecks = [
  'videoShake',
  'fringeInterference',
  'videoLoss',
  'videoNoise',
  'videoColor',
  'clarity',
  'snowflake',
  'blackWhiteImage',
  'brightness',
];

/** What could go wrong with one lens; the history has each of it. */
const troubles: States[] = [
  {},
  { devStatus: 1 },
  { networkStatus: 1 },
  { privacyMask: 1 },
  { cloudDecode: 1 },
  { storage: 1 },
  { storage: 2 },
  { storage: 3 },
  { videoNoise: 1, clarity: 1 },
];

/** The days before today, three inspections each. */
const pastOf = (deviceId: string, count: number): Inspection[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${deviceId}-past-${index}`,
    time: daysAgo(1 + Math.floor(index / 3), [19, 13, 7][index % 3] * hour),
    authStatus: index % 10 === 9 ? 'off' : 'on',
    faults: [troubles[index % troubles.length]],
  }));

const today = (deviceId: string, at: number, faults: States[]): Inspection => ({
  id: `${deviceId}-today-${at}`,
  time: daysAgo(0, at * hour),
  authStatus: 'on',
  faults,
});

function camera(deviceId: string, name: string, special: Partial<Inspected> = {}): Inspected {
  return {
    deviceId,
    name,
    lenses: [{ channelId: '0', channelName: '' }],
    keepsRecordings: 'on',
    ai: { human: 'on', pet: 'off', vehicle: 'on', parcel: 'off' },
    inspection: { inspectSwitch: 'on', pushStatus: 'on', authStatus: 'off' },
    rounds: [
      {
        index: 1,
        timeType: 'am',
        timeTimp: 7 * hour,
        switchStatus: 'on',
        found: today(deviceId, 7, [{ videoNoise: 1 }]),
      },
      { index: 2, timeType: 'pm', timeTimp: 13 * hour, switchStatus: 'on', found: today(deviceId, 13, [{}]) },
      { index: 3, timeType: 'night', timeTimp: 19 * hour, switchStatus: 'on' },
    ],
    items: { device: items(['storage']), picture: items(pictureChecks, true) },
    past: pastOf(deviceId, 20),
    ...special,
  };
}

const lenses = [
  { channelId: '0', channelName: '' },
  { channelId: '1', channelName: '' },
];

/** The cameras whose plans have inspections, AI or neither. */
export const inspectedCameras = () =>
  Object.fromEntries(
    [
      camera('cam-1', 'Front door'),
      camera('cam-2', 'Garden', {
        lenses,
        password: 'tulips',
        rounds: [
          {
            index: 1,
            timeType: 'am',
            timeTimp: 7 * hour,
            switchStatus: 'on',
            found: today('cam-2', 7, [{}, { clarity: 1 }]),
          },
          { index: 2, timeType: 'pm', timeTimp: 13 * hour, switchStatus: 'off' },
          { index: 3, timeType: 'night', timeTimp: 19 * hour, switchStatus: 'on' },
        ],
      }),
      camera('nvr-1', 'Garage recorder', {
        keepsRecordings: 'off',
        ai: { pet: 'on', vehicle: 'off' },
        inspection: undefined,
      }),
    ].map((inspected) => [inspected.deviceId, inspected]),
  );

import type { PlainText } from '../../../service/texts';

/** How a check is told: its glyph, its state in words by the cloud's number, and its name where it can be switched. */
interface CheckWords {
  glyph: string;
  states?: readonly PlainText[];
  name?: PlainText;
}

const picture = (glyph: string, fine: PlainText, fault: PlainText, name?: PlainText): CheckWords => ({
  glyph,
  states: [fine, fault],
  name,
});

/** What inspections look at. Checks that the cloud adds later are not shown. */
const checks: Record<string, CheckWords> = {
  networkStatus: {
    glyph: 'wifi4',
    states: ['inspection.device.status.network', 'service.abormal.networkStatus'],
  },
  cloudDecode: {
    glyph: 'cloud',
    states: ['inspection.detail.cloud.normal', 'inspection.detail.cloud.unnormal'],
  },
  devStatus: {
    glyph: 'camera',
    states: ['inspection.device.status.online', 'inspection.device.status.unnormal'],
  },
  storage: {
    glyph: 'storage',
    states: [
      'inspection.device.status.storage',
      'inspection.device.storage.discover',
      'service.abormal.storage',
      'inspection.storage1.resolved',
    ],
    name: 'inspection.report.status.storage',
  },
  videoShake: picture(
    'shaking',
    'inspection.picture.status.unshake',
    'inspection.picture.status.shake',
    'inspection.check.shake',
  ),
  fringeInterference: picture(
    'stripes',
    'inspection.picture.status.unfringe',
    'inspection.picture.status.fringe',
    'inspection.check.fringe',
  ),
  videoLoss: picture(
    'film',
    'inspection.picture.status.video',
    'inspection.picture.status.unvideo',
    'inspection.check.video',
  ),
  highBrightness: picture(
    'sun',
    'inspection.picture.status.unbrightness',
    'inspection.picture.status.brightness',
  ),
  lowBrightness: picture(
    'sun',
    'inspection.picture.status.unbrightness2',
    'inspection.picture.status.brightness2',
  ),
  videoNoise: picture(
    'noise',
    'inspection.picture.status.unnoise',
    'inspection.picture.status.noise',
    'inspection.check.noise',
  ),
  videoColor: picture(
    'tint',
    'inspection.picture.status.uncolor',
    'inspection.picture.status.color',
    'inspection.check.color',
  ),
  clarity: picture(
    'blur',
    'inspection.picture.status.unclarity',
    'inspection.picture.status.clarity',
    'inspection.check.clarity',
  ),
  snowflake: picture(
    'flicker',
    'inspection.picture.status.unsnow',
    'inspection.picture.status.snow',
    'inspection.check.snow',
  ),
  blackWhiteImage: picture(
    'halfTone',
    'inspection.picture.status.unblack',
    'inspection.picture.status.black',
    'inspection.check.black',
  ),
  privacyMask: {
    glyph: 'eyeClosed',
    states: ['inspection.detail.report.privacy1', 'inspection.detail.report.privacy'],
  },
  // Stands for both of the brightness checks where these are switched.
  brightness: { glyph: 'sun', name: 'inspection.check.brightness' },
};

export const checkOf = (type: string): CheckWords | undefined =>
  Object.hasOwn(checks, type) ? checks[type] : undefined;

/** A state in words, where the check is known and can be in it. */
export const stateTextOf = (type: string, state: number | string) => checkOf(type)?.states?.[Number(state)];

export const categoryTexts = {
  device: 'inspection.device.status',
  picture: 'inspection.picture.status',
} as const;

import type { GlyphName } from '../../../core/ui/glyphs';
import type { PlainText } from '../../../service/texts';

/** How a check is told: its glyph, its state in words by the cloud's number, and its name where it can be switched. */
interface CheckWords {
  glyph: GlyphName;
  states?: readonly PlainText[];
  name?: PlainText;
}

type Sight = 'shake' | 'fringe' | 'noise' | 'color' | 'clarity' | 'snow' | 'black';

/** What can be wrong with a picture is told in texts that are named alike. */
const picture = (glyph: GlyphName, sight: Sight): CheckWords => ({
  glyph,
  states: [`inspection.picture.status.un${sight}`, `inspection.picture.status.${sight}`],
  name: `inspection.check.${sight}`,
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
  videoShake: picture('shaking', 'shake'),
  fringeInterference: picture('stripes', 'fringe'),
  videoLoss: {
    glyph: 'film',
    states: ['inspection.picture.status.video', 'inspection.picture.status.unvideo'],
    name: 'inspection.check.video',
  },
  highBrightness: {
    glyph: 'sun',
    states: ['inspection.picture.status.unbrightness', 'inspection.picture.status.brightness'],
  },
  lowBrightness: {
    glyph: 'sun',
    states: ['inspection.picture.status.unbrightness2', 'inspection.picture.status.brightness2'],
  },
  videoNoise: picture('noise', 'noise'),
  videoColor: picture('tint', 'color'),
  clarity: picture('blur', 'clarity'),
  snowflake: picture('flicker', 'snow'),
  blackWhiteImage: picture('halfTone', 'black'),
  privacyMask: {
    glyph: 'eyeClosed',
    states: ['inspection.detail.report.privacy1', 'inspection.detail.report.privacy'],
  },
  // Stands for both of the brightness checks where these are switched.
  brightness: { glyph: 'sun', name: 'inspection.check.brightness' },
};

export const checkOf = (type: string): CheckWords | undefined =>
  Object.hasOwn(checks, type) ? checks[type] : undefined;

export const categoryTexts = {
  device: 'inspection.device.status',
  picture: 'inspection.picture.status',
} as const;

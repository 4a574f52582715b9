import type { PlainText } from '../../../service/texts';

const texts: Record<string, PlainText | undefined> = {
  videoNoise: 'service.abormal.videoNoise',
  snowflake: 'inspection.check.snow',
  fringeInterference: 'inspection.check.fringe',
  networkStatus: 'service.abormal.networkStatus',
  videoShake: 'service.abormal.videoShake',
  videoColor: 'service.abormal.videoColor',
  storage: 'service.abormal.storage',
  blackWhiteImage: 'service.abormal.blackWhiteImage',
  videoLoss: 'service.abormal.videoLoss',
  clarity: 'service.abormal.clarity',
  unnormalBrightness: 'service.abormal.unnormalBrightness',
  devStatus: 'service.abormal.devStatus',
};

/** By their place in the cloud's list. */
const palette = [
  '#cacaca',
  '#758ff2',
  '#ffc674',
  '#8bb5eb',
  '#69d7bc',
  '#89caeb',
  '#5ebfca',
  '#8ed2da',
  '#a9a3f8',
  '#de9ee8',
  '#937eec',
  '#ff9a74',
];

export interface Trouble {
  text: PlainText;
  color: string;
  value: number;
}

/** What went wrong, in words and colours. A kind that the app doesn't know yet has neither. */
export const troublesOf = (types: readonly { type: string; value: number }[]): Trouble[] =>
  types.flatMap(({ type, value }, index) => {
    const text = texts[type];
    return text ? [{ text, color: palette[index % palette.length], value }] : [];
  });

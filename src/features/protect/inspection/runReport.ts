import { secondsOfDay } from '../../../core/language/dates';
import { cloudGlyph, type GlyphName } from '../../../core/ui/glyphs';
import { type PlainText, t } from '../../../service/texts';
import { checkOf } from './checks';
import type { Check, LensReport, Run } from './records';

/** What all lenses of a camera say about one thing. */
export interface FoundCheck {
  type: string;
  category: Check['category'];
  /** The first fault, else 0. */
  state: number | string;
  text: PlainText;
  glyph: GlyphName;
  /** Those with a fault. */
  lenses: LensReport[];
}

const isFault = ({ status }: Check) => Number(status) >= 1;

/** Every check once, in the order in which the lenses first name them. */
export function foundIn({ reports }: Run): FoundCheck[] {
  const all = reports.flatMap((lens) => (lens.inspectResult ?? []).map((check) => ({ lens, check })));
  const types = [...new Set(all.map(({ check }) => check.type))];
  return types.flatMap((type) => {
    const same = all.filter(({ check }) => check.type === type);
    const faults = same.filter(({ check }) => isFault(check));
    const state = faults[0]?.check.status ?? 0;
    const words = checkOf(type);
    const text = words?.states?.[Number(state)];
    if (!text) return [];
    const { category, icon } = same[0].check;
    const glyph = cloudGlyph(icon) ?? words.glyph;
    return { type, category, state, text, glyph, lenses: faults.map(({ lens }) => lens) };
  });
}

/** These explain why a picture could not be checked, and are told as such. */
const reasons = ['privacyMask', 'cloudDecode'];

/** What is listed of a report: nothing where no lens could be reached. */
export function listedIn(run: Run) {
  const isReached = ({ inspectResult }: LensReport) =>
    inspectResult?.every((check) => !['devStatus', 'networkStatus'].includes(check.type) || !isFault(check));
  if (!run.reports.some(isReached)) return [];
  const listed = foundIn(run).filter(
    ({ type, state }) => !reasons.includes(type) && (type !== 'devStatus' || Number(state) === 0),
  );
  const categories = [...new Set(listed.map(({ category }) => category))].reverse();
  return categories.map((category) => ({
    category,
    checks: listed.filter((check) => check.category === category),
  }));
}

const lensTexts = [
  'device_setting_intelligent_protection_ptz',
  'device_setting_intelligent_protection_fixed',
] as const;

/** What a lens is called among several: by its name, else by its place among the channel numbers. */
export function lensNameOf({ channelName, channelId }: LensReport, { reports }: Run) {
  if (reports.length < 2) return undefined;
  const before = reports.filter((other) => Number(other.channelId) < Number(channelId));
  const text = lensTexts[before.length];
  return channelName || (text && t(text));
}

/** In the dark a picture is never judged by its colours. */
export function isNight({ createTime }: Run) {
  const seconds = secondsOfDay(createTime);
  return seconds >= 18 * 3600 || seconds <= 6 * 3600;
}

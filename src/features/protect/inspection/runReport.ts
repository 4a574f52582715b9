import { secondsOfDay } from '../../../core/language/dates';
import type { PlainText } from '../../../service/texts';
import { checkOf, stateTextOf } from './checks';
import type { Check, LensReport, Run } from './records';

/** What all lenses of a camera say about one thing. */
export interface FoundCheck {
  type: string;
  category: Check['category'];
  /** The first fault, else 0. */
  state: number | string;
  text: PlainText;
  glyph: string;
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
    const text = stateTextOf(type, state);
    if (!text) return [];
    const { category, icon = checkOf(type)?.glyph ?? '' } = same[0].check;
    return { type, category, state, text, glyph: icon, lenses: faults.map(({ lens }) => lens) };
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

/** What a lens is called: by its name, else by its place among the channel numbers. */
export function lensNameOf({ channelName, channelId }: LensReport, { reports }: Run) {
  const order = reports.map((lens) => Number(lens.channelId)).sort((one, other) => one - other);
  const names: PlainText[] = [
    'device_setting_intelligent_protection_ptz',
    'device_setting_intelligent_protection_fixed',
  ];
  return { name: channelName, text: names[order.indexOf(Number(channelId))] };
}

/** In the dark a picture is never judged by its colours. */
export function isNight({ createTime }: Run) {
  const seconds = secondsOfDay(createTime);
  return seconds >= 18 * 3600 || seconds <= 6 * 3600;
}

import type { CloudAnswer } from '../../standin/cloud/cloud';
import { isBusy, type NativeView, textsOf } from '../../standin/headless/surface';
import { hurry, passed } from '../../standin/headless/time';
import type { PhoneSettings } from '../../standin/phoneSettings';
import type { Place } from '../../standin/ways';
import { inReach } from './views';
import { createPhoneWalker } from './walker';

type Walker = ReturnType<typeof createPhoneWalker>;

/** What can become of an answer. */
const failures: Record<string, CloudAnswer> = {
  'does not arrive': { offline: true },
  'is a refusal': { code: 10500, desc: 'Not now' },
  'is status 500': { status: 500 },
  'has no data': { code: 10000 },
  'is an empty record': { code: 10000, data: {} },
  'is a text': { code: 10000, data: 'soon' },
  'gets lost, though it was a yes': { lost: true },
};

const nonsense = /undefined|\bNaN\b|\[object|Invalid Date|Something went wrong/;

/**
 * Lets every call of the cloud fail in every way, one at a time, on the last steps to a place. Whoever stands there then
 * must see what happened, and be able to go on.
 */
export async function failuresAt(place: Place, phone: Partial<PhoneSettings>) {
  const faults: string[] = [];
  const attempt = (path?: string, answer?: CloudAnswer) => hurry(goThere(place, phone, path, answer));
  const { fault, paths } = await attempt();
  if (fault) return [`${fault} as it is`];
  for (const path of paths) {
    for (const [what, answer] of Object.entries(failures)) {
      const { fault } = await attempt(path, answer);
      if (fault) faults.push(`${fault}, when the answer to ${path} ${what}`);
    }
  }
  return faults;
}

/** Goes to a place, and gives what is wrong there and what the cloud was asked on the last steps. */
async function goThere(place: Place, phone: Partial<PhoneSettings>, path?: string, answer?: CloudAnswer) {
  const walker = createPhoneWalker({ phone, pictures: [] });
  const { world } = walker;
  const last = place.ways.at(-1);
  try {
    if (last) await walker.open(place);
    for (const way of place.ways.slice(0, -1)) await walker.follow(way);
    const before = world.log.length;
    for (let call = 0; path && call < ('lost' in answer! ? 1 : 20); call++) world.cloud.next(path, answer!);
    const steps = last ? walker.follow(last) : walker.open(place);
    // After a failure the way may well end before.
    await (path ? steps.catch(() => undefined) : steps);
    const fault = await rest(walker);
    const paths = world.log.slice(before).flatMap((entry) => (entry.kind === 'cloud' ? [entry.path] : []));
    // A report that nobody waits for may well get lost.
    return { fault, paths: [...new Set(paths)].filter((asked) => !/log\./i.test(asked)) };
  } catch (reason) {
    return { fault: String(reason), paths: [] };
  } finally {
    walker.end();
  }
}

/** Waits until nothing loads any more: for a device that loads a voice, that takes two minutes. */
async function rest({ front }: Walker) {
  for (let seconds = 0; seconds < 150; seconds++) {
    // A module may also have closed itself, or have led on to a page outside.
    const module = front();
    if (!module) return undefined;
    const views = seen(module.views());
    const text = textsOf(views).join('\n');
    const odd = text.match(nonsense);
    if (odd) return `shows "${odd[0]}"`;
    if (!isBusy(views)) return text ? undefined : 'stays blank';
    await passed(1000);
  }
  return 'never stops loading';
}

const seen = (views: NativeView[]): NativeView[] =>
  inReach(views).map((view) => ({ ...view, children: seen(view.children) }));

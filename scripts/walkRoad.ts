import type { PhoneSettings } from '../standin/phoneSettings';
import type { Place, Road, Way } from '../standin/ways';

/** One road on one phone. */
export interface Trip {
  road: Road;
  phone: Partial<PhoneSettings>;
  /** Launch parameters; without them the host's own example. */
  params?: Record<string, unknown>;
  /** For each place on the road, the file that a picture of it goes to, if it gets one. */
  pictures: (string | undefined)[];
  /** Every call of the cloud is to fail there in every way. */
  fails?: boolean;
  /** Which phone it is, where there are several. */
  on?: string;
}

/** What goes to places and looks at them: a browser, or a phone without a screen. */
export interface Walker {
  /** Opens a place's entry as the whole way needs it. */
  open(place: Place): Promise<unknown>;
  follow(way: Way): Promise<unknown>;
  /** What is wrong with what is in front. */
  look(place: Place): Promise<string[]>;
  /** What went wrong behind the screen since it was last asked. */
  heard(): string[] | Promise<string[]>;
}

/** Goes along a road and looks at every place on it. */
export async function* visit(walker: Walker, road: Road): AsyncGenerator<string[]> {
  const end = road.at(-1)!;
  let steps = -1;
  let isLost = false;
  for (const place of road) {
    const faults: string[] = [];
    try {
      if (isLost) throw new Error('is not reached');
      isLost = true;
      for (; steps < place.ways.length; steps++)
        await (steps < 0 ? walker.open(end) : walker.follow(end.ways[steps]));
      isLost = false;
      faults.push(...(await walker.look(place)));
    } catch (reason) {
      faults.push(reason instanceof Error ? reason.message : String(reason));
    }
    yield [...faults, ...(await walker.heard())];
  }
}

export type Tell = (page: string, faults: string[]) => void;

/** Tells what was found as it comes, and resolves with whether all was sound. */
export async function report(walk: (tell: Tell) => Promise<unknown>) {
  let [total, failed] = [0, 0];
  await walk((page, faults) => {
    total++;
    if (faults.length) failed++;
    console.log(`${faults.length ? '✗' : '✓'} ${page}`);
    for (const fault of faults) console.log(`    ${fault.replaceAll('\n', '\n    ')}`);
  });
  console.log(failed ? `${failed} of ${total} pages failed` : `All ${total} pages came up clean`);
  return failed === 0;
}

export const pageOf = ({ on = '' }: Trip, { module, name }: Place) => `${on}${module}/${name}`;

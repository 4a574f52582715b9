import type { Place, Road, Way } from '../standin/ways';

/** What goes to places and looks at them: a browser, or a phone without a screen. */
export interface Walker {
  /** Opens a place's entry as the whole way needs it. */
  open(place: Place): Promise<unknown>;
  follow(way: Way): Promise<unknown>;
  /** What is wrong with what is in front. */
  look(place: Place): Promise<string[]>;
  /** What went wrong behind the screen since it was last asked. */
  heard(): string[];
}

/** What went wrong at one place. */
export interface Finding {
  place: string;
  faults: string[];
}

/** Goes along a road and looks at every place on it. */
export async function* visit(walker: Walker, road: Road): AsyncGenerator<Finding & { at: Place }> {
  const end = road.at(-1)!;
  let gone: number | undefined;
  let isLost = false;
  for (const at of road) {
    const faults: string[] = [];
    try {
      if (isLost) throw new Error('is not reached');
      isLost = true;
      if (gone === undefined) await walker.open(end);
      gone ??= 0;
      while (gone < at.ways.length) await walker.follow(end.ways[gone++]);
      isLost = false;
      faults.push(...(await walker.look(at)));
    } catch (reason) {
      faults.push(reason instanceof Error ? reason.message : String(reason));
    }
    yield { at, place: `${at.module}/${at.name}`, faults: [...faults, ...walker.heard()] };
  }
}

/** Tells whether the place is sound. */
export function report({ place, faults }: Finding, phone = '') {
  console.log(`${faults.length ? '✗' : '✓'} ${phone}${place}`);
  for (const fault of faults) console.log(`    ${fault.replaceAll('\n', '\n    ')}`);
  return faults.length === 0;
}

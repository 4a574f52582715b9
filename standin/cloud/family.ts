import type { World } from '../world';
import type { families } from './families';

type Families = typeof families;

/** What the cloud knows: a drawer for each family that has a first day. */
export type CloudState = {
  [Name in keyof Families as Families[Name] extends { firstDay: unknown }
    ? Name
    : never]: Families[Name] extends {
    firstDay: () => infer Drawer;
  }
    ? Drawer
    : never;
};

/**
 * Answers by path, without its version. What a call gives back is the data of the reply; `refuse` ends it with another
 * code. The world is there for what reaches further than the cloud, such as a device that is switched.
 */
export type CloudCalls = Record<string, (params: never, state: CloudState, world: World) => unknown>;

/** A subject of the cloud. It says what is there on the first day unless it keeps nothing of its own. */
export interface Family {
  firstDay?: () => unknown;
  calls: CloudCalls;
}

export function callsOf(families: Record<string, Family>): CloudCalls {
  const owners: Record<string, string> = {};
  for (const [name, { calls }] of Object.entries(families)) {
    for (const path of Object.keys(calls)) {
      if (owners[path]) throw new Error(`Two families answer ${path}: ${owners[path]} and ${name}`);
      owners[path] = name;
    }
  }
  return Object.assign({}, ...Object.values(families).map(({ calls }) => calls));
}

export function firstDayOf(families: Record<string, Family>) {
  const drawers = Object.entries(families).flatMap(([name, { firstDay }]) =>
    firstDay ? [[name, firstDay()]] : [],
  );
  return Object.fromEntries(drawers) as CloudState;
}

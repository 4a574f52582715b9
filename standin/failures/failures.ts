import { screen } from '@testing-library/react-native';
import { currentRoute } from '../../src/core/shell/navigation';
import type { CloudAnswer } from '../cloud/cloud';
import { createStandin, type Standin, wait } from '../testing';
import { follow, shown, start } from '../walking';
import { type Place, placesIn } from '../ways';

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

/** For all the failures of one place, in ms. */
const patience = 600_000;

const nonsense = /undefined|\bNaN\b|\[object|Invalid Date|Something went wrong/;

/**
 * Lets every call of the cloud fail in every way, one at a time, on the last steps to every place of a module. Whoever
 * stands there then must see what happened, and be able to go on.
 */
export function tryFailures(module: string) {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  test.each(placesIn(module))('$name', tryFailuresAt, patience);
}

async function tryFailuresAt(place: Place) {
  const faults: string[] = [];
  for (const path of await callsAt(place)) {
    for (const [what, answer] of Object.entries(failures)) {
      const fault = await faultAfter(place, path, answer);
      if (fault) faults.push(`${fault}, when the answer to ${path} ${what}`);
    }
  }
  expect(faults).toEqual([]);
}

/** What the cloud is asked on the last steps to a place. A report that nobody waits for may well get lost. */
async function callsAt(place: Place) {
  const world = createStandin();
  await arriveBefore(world, place);
  const before = world.log.length;
  const arrived = await lastSteps(world, place);
  const fault = await rest(world);
  if (fault) throw new Error(`The place ${fault} as it is`);
  if (!arrived || (place.route && currentRoute() !== place.route))
    throw new Error('The way does not lead there');
  const paths = world.log.slice(before).flatMap((entry) => (entry.kind === 'cloud' ? [entry.path] : []));
  await end(world);
  return [...new Set(paths)].filter((path) => !/log\./i.test(path));
}

/** What is wrong with the screen that the user is left with. */
async function faultAfter(place: Place, path: string, answer: CloudAnswer) {
  const world = createStandin();
  await arriveBefore(world, place);
  for (let call = 0; call < ('lost' in answer ? 1 : 20); call++) world.cloud.next(path, answer);
  try {
    await lastSteps(world, place);
    return await rest(world);
  } catch (error) {
    return `threw ${error}`;
  } finally {
    await end(world);
  }
}

/** Goes as far as nothing may fail yet. */
async function arriveBefore(world: Standin, place: Place) {
  if (place.ways.length === 0) return;
  await start(world, place);
  for (const way of place.ways.slice(0, -1)) {
    if (!(await follow(world, way))) throw new Error(`The way ends before "${way.press}"`);
  }
}

async function lastSteps(world: Standin, place: Place) {
  const last = place.ways.at(-1);
  if (last) return follow(world, last);
  await start(world, place);
  return true;
}

/** What a module has put off would otherwise reach the next one. */
async function end(world: Standin) {
  world.goHome();
  await wait(5000);
}

/** Waits until nothing loads any more: whether money has come is asked for half a minute. */
async function rest(world: Standin) {
  for (let seconds = 0; seconds < 60; seconds++) {
    // A module may also have closed itself, or have led on to a page outside.
    if (world.pages.length > 0 || world.containers.length === 0) return undefined;
    const text = screen
      .queryAllByText(/\S/)
      .flatMap(({ props }) => props.children)
      // A part that is drawn by itself has texts of its own.
      .filter((part) => typeof part !== 'object')
      .join('\n');
    const odd = text.match(nonsense);
    if (odd) return `shows "${odd[0]}"`;
    const waits = shown((props) => (props.role ?? props.accessibilityRole) === 'progressbar').length > 0;
    if (!waits) return text ? undefined : 'stays blank';
    await wait(1000);
  }
  return 'never stops loading';
}

import { setTimeout as passed } from 'node:timers/promises';
import v8 from 'node:v8';
import vm from 'node:vm';
import { hostModules } from '../../standin/entries';
import { createHeadlessPhone } from '../../standin/headless/phone';
import type { World } from '../../standin/world';
import type { Bundle } from '../bundler';

interface Start {
  /** The module's code has run and registered its entries. */
  evaluated: number;
  /** The first screen is there. */
  drawn: number;
}

const warmUps = 3;
const patience = 10_000;
/** What a start has set off ends before the next one begins, which would pay for it. */
const settling = 30;

// A phone gets its code compiled; here it would be compiled anew whenever it had lain unused for a while.
v8.setFlagsFromString('--no-flush-bytecode');
// What one start leaves behind is not cleared away on the next one's time.
v8.setFlagsFromString('--expose-gc');
const clearAway = vm.runInNewContext('gc') as () => void;

/**
 * Starts every module again and again, in turn, so that what slows the machine down slows all of them down. The times
 * are medians in ms, from the moment when the host has the base in place and turns to the module.
 */
export async function timeStarts([base, ...modules]: Bundle[], seconds: number) {
  const baseScript = compiled(base);
  const runs = modules.map((module) => ({
    name: module.name,
    script: compiled(module),
    starts: [] as Start[],
  }));
  const end = performance.now() + seconds * 1000;
  for (let round = 0; round <= warmUps || performance.now() < end; round++) {
    for (const { name, script, starts } of runs) {
      const start = await timeStart(name, baseScript, script);
      if (round >= warmUps) starts.push(start);
    }
  }
  return Object.fromEntries(runs.map(({ name, starts }) => [name, median(starts)]));
}

async function timeStart(module: string, base: vm.Script, own: vm.Script): Promise<Start> {
  let begin = 0;
  let evaluated = 0;
  const timed = {
    runInContext(runtime: vm.Context) {
      begin = performance.now();
      own.runInContext(runtime);
      evaluated = performance.now();
    },
  };
  const phone = createHeadlessPhone({ system: 'android', bundlesOf: () => [base, timed] });
  const elsewhere = timeElsewhere(phone.world);
  clearAway();

  const [entry, { example }] = Object.entries(hostModules[module].entries)[0];
  await phone.world.open(entry, example);
  const isThere = await Promise.race([phone.drawn.then(() => true), passed(patience, false)]);
  const drawn = performance.now() - elsewhere();
  phone.end();
  await passed(settling);
  if (!isThere) throw new Error(`${module} has no first screen. ${[...phone.faults].join('\n')}`);
  return { evaluated: evaluated - begin, drawn: drawn - begin };
}

/** Tells how long the host and the cloud have worked, which don't take the phone's JavaScript any time. */
function timeElsewhere(world: World) {
  let sum = 0;
  function timed<Work extends (...values: never[]) => unknown>(work: Work) {
    return ((...values) => {
      const begin = performance.now();
      const answer = work(...values);
      sum += performance.now() - begin;
      return answer;
    }) as Work;
  }
  world.fetch = timed(world.fetch.bind(world));
  world.host.postNative = timed(world.host.postNative);
  return () => sum;
}

const compiled = ({ code, name }: Bundle) => new vm.Script(code, { filename: name });

function median(starts: Start[]): Start {
  const middle = (mark: keyof Start) =>
    starts.map((start) => start[mark]).sort((a, b) => a - b)[Math.floor(starts.length / 2)];
  return { evaluated: middle('evaluated'), drawn: middle('drawn') };
}

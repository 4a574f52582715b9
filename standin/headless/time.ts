import { createClock } from './clock';

// Where this is imported, time passes as soon as nobody has anything left to do, and work takes none. So a walk of minutes
// takes a second, and goes the same way on a busy machine.

const clock = createClock(() => 0);
const turn = globalThis.setImmediate;
const began = Date.now();
const now = () => began + clock.now();

class HurriedDate extends Date {
  constructor(...parts: unknown[]) {
    super(...((parts.length ? parts : [now()]) as [number]));
  }
  static override now = now;
}

Object.assign(globalThis, {
  setTimeout: clock.setTimeout,
  clearTimeout: clock.clearTimeout,
  setInterval: clock.setInterval,
  clearInterval: clock.clearInterval,
  setImmediate: clock.setImmediate,
  clearImmediate: clock.clearTimeout,
  Date: HurriedDate,
});
Object.defineProperty(performance, 'now', { value: clock.now });

export const passed = clock.wait;

/** Lets time pass until a task is done. What still waits then is forgotten. */
export async function hurry<Result>(task: Promise<Result>) {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  task.then(end, end);
  while (!isDone) {
    // What the last turn has set going may take some turns of the machine's own.
    await new Promise((resolve) => turn(resolve));
    clock.goOn();
  }
  clock.forget();
  return task;
}

import type { Clock, Task } from './furnish';

interface Turn {
  id: number;
  at: number;
  task: () => void;
}

/**
 * A clock on which waiting is over at once. So what is done while the cloud takes its time costs nobody anything, as on
 * a phone. Work takes as long as it does, or no time at all.
 */
export function createClock(worked = Date.now) {
  let turns: Turn[] = [];
  let count = 0;
  /** How far the clock is ahead of the machine's, for all that nobody waited for. */
  let ahead = -worked();

  const now = () => worked() + ahead;
  const add = (task: () => void, ms: number, id = ++count) => {
    turns.push({ id, at: now() + ms, task });
    return id;
  };
  const clear = (id: number) => {
    turns = turns.filter((turn) => turn.id !== id);
  };
  const setTimeout = (task: Task, ms = 0, ...values: unknown[]) => add(() => task(...values), ms);

  return {
    setTimeout,
    clearTimeout: clear,
    setInterval(task: Task, ms = 0, ...values: unknown[]) {
      const id = ++count;
      const again = () => {
        add(again, ms, id);
        task(...values);
      };
      return add(again, ms, id);
    },
    clearInterval: clear,
    setImmediate: (task: Task, ...values: unknown[]) => setTimeout(task, 0, ...values),
    queueMicrotask: (task: () => void) => void Promise.resolve().then(task),
    /** In ms since the clock was made. */
    now,
    wait: (ms: number) => new Promise<void>((resolve) => void setTimeout(resolve, ms)),

    /** Nothing that waits now will ever be done. */
    forget() {
      turns = [];
    },

    /** Does what is due next; false when nothing is. */
    goOn() {
      if (turns.length === 0) return false;
      const next = turns.reduce((first, turn) => (turn.at < first.at ? turn : first));
      clear(next.id);
      ahead += Math.max(next.at - now(), 0);
      next.task();
      return true;
    },
  } satisfies Clock & Record<string, unknown>;
}

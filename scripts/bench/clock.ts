import type { Clock, Task } from '../../standin/headless/furnish';

interface Turn {
  id: number;
  at: number;
  task: () => void;
}

/** A clock that goes on to whatever is due next. So nobody waits, and it still tells how long one would have. */
export function createClock() {
  let turns: Turn[] = [];
  let passed = 0;
  let count = 0;

  const add = (task: () => void, ms: number, id = ++count) => {
    turns.push({ id, at: passed + ms, task });
    return id;
  };
  const clear = (id: number) => {
    turns = turns.filter((turn) => turn.id !== id);
  };
  const setTimeout = (task: Task, ms = 0, ...values: unknown[]) => add(() => task(...values), ms);

  const clock: Clock = {
    setTimeout,
    clearTimeout: clear,
    setInterval(task, ms = 0, ...values) {
      const id = ++count;
      const again = () => {
        add(again, ms, id);
        task(...values);
      };
      return add(again, ms, id);
    },
    clearInterval: clear,
    setImmediate: (task, ...values) => setTimeout(task, 0, ...values),
    queueMicrotask: (task) => void Promise.resolve().then(task),
    now: Date.now,
  };

  return {
    ...clock,
    wait: (ms: number) => new Promise<void>((resolve) => void setTimeout(resolve, ms)),
    /** The time in ms that has passed by this clock. */
    passed: () => passed,
    /** Does what is due next; false when nothing is. */
    goOn() {
      if (turns.length === 0) return false;
      const next = turns.reduce((first, turn) => (turn.at < first.at ? turn : first));
      clear(next.id);
      passed = next.at;
      next.task();
      return true;
    },
  };
}

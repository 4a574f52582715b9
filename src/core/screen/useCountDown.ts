import { useReducer, useRef } from 'react';
import { useWhileSeen } from './useWhileSeen';

/**
 * Says something of the time in ms that is left until a moment, by the clock; without a moment nothing is left. Whoever
 * uses it is drawn again only when there is something else to say, and only while it can be seen.
 */
export function useCountDown<Said extends string | number | boolean>(
  until: number | undefined,
  say: (left: number) => Said,
  onOver?: () => void,
): Said {
  const said = say(leftUntil(until));
  const latest = useRef({ said, say, onOver });
  latest.current = { said, say, onOver };
  const over = useRef<number>(undefined);
  const [, draw] = useReducer((times: number) => times + 1, 0);

  useWhileSeen(() => {
    const look = () => {
      const { said, say } = latest.current;
      if (say(leftUntil(until)) !== said) draw();
    };
    look();
    const stop = everySecond(() => {
      look();
      if (leftUntil(until) > 0) return;
      stop();
      if (until === over.current) return;
      over.current = until;
      latest.current.onOver?.();
    });
    return stop;
  }, until);
  return said;
}

const ticks = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

/** All at the same moment, so that they are drawn in one go. Gives what ends it. */
function everySecond(tick: () => void) {
  ticks.add(tick);
  clock ??= setInterval(() => {
    for (const tick of ticks) tick();
  }, 1000);
  return () => {
    ticks.delete(tick);
    if (ticks.size > 0) return;
    clearInterval(clock);
    clock = undefined;
  };
}

/** What a clock shows of it: a second that has begun counts. */
export const toSeconds = (left: number) => Math.ceil(left / 1000) * 1000;

/** Whether there is time left at all. */
export const isLeft = (left: number) => left > 0;

const leftUntil = (moment?: number) => (moment === undefined ? 0 : Math.max(moment - Date.now(), 0));

export function timeParts(left: number) {
  return {
    days: Math.floor(left / 86_400_000),
    hours: Math.floor(left / 3_600_000) % 24,
    minutes: Math.floor(left / 60_000) % 60,
    seconds: Math.floor(left / 1000) % 60,
  };
}

import { useEffect, useRef } from 'react';

/** Runs the last of several calls once they have paused for a moment, as a scroller does when it comes to rest. */
export function useSettled<T>(run: (value: T) => void, pause = 120) {
  const latest = useRef(run);
  latest.current = run;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (value: T) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(value), pause);
  };
}

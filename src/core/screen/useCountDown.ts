import { useEffect, useRef, useState } from 'react';

/** The time in ms that is left until a moment, counted down to 0 by the clock. Without a moment nothing is left. */
export function useCountDown(until?: number, onOver?: () => void): number {
  const latest = useRef(onOver);
  latest.current = onOver;
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (until === undefined) return;
    setNow(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < until) return;
      clearInterval(timer);
      latest.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [until]);
  return until === undefined ? 0 : Math.max(until - now, 0);
}

export function timeParts(left: number) {
  return {
    days: Math.floor(left / 86_400_000),
    hours: Math.floor(left / 3_600_000) % 24,
    minutes: Math.floor(left / 60_000) % 60,
    seconds: Math.floor(left / 1000) % 60,
  };
}

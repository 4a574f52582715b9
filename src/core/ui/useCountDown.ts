import { useEffect, useState } from 'react';

/** The time in ms that is left until a moment, counted down to 0. Without a moment nothing is left. */
export function useCountDown(until?: number, interval = 1000): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (until === undefined) return;
    setNow(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() >= until) clearInterval(timer);
    }, interval);
    return () => clearInterval(timer);
  }, [until, interval]);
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

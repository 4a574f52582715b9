import { useEffect, useRef } from 'react';
import { isSeen, listenToSight } from './seen';

/** Runs when the user comes back from wherever they were: another container, a web page or another app. */
export function useReturned(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useEffect(() => listenToReturns(() => latest.current()), []);
}

/** The same for what outlives the screens. */
export function listenToReturns(run: () => void) {
  let wasSeen = isSeen();
  return listenToSight(() => {
    const hasReturned = isSeen() && !wasSeen;
    wasSeen = isSeen();
    if (hasReturned) run();
  });
}

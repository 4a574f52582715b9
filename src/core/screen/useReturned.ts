import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { containerResumed, listenToContainer } from '../bridge/containerState';

/** Runs when the user comes back from wherever they were: another container, a web page or another app. */
export function useReturned(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useEffect(() => listenToReturns(() => latest.current()), []);
}

/** The same for what outlives the screens. */
export function listenToReturns(run: () => void) {
  let wasAway = AppState.currentState === 'background';
  const stop = listenToContainer(({ state }) => {
    if (state === containerResumed) run();
  });
  const subscription = AppState.addEventListener('change', (state) => {
    // A glance at the phone's notices leaves the app inactive, but on the screen.
    if (state === 'active' && wasAway) run();
    if (state !== 'inactive') wasAway = state === 'background';
  });
  return () => {
    stop();
    subscription.remove();
  };
}

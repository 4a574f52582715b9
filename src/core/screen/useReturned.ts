import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useResumed } from './useResumed';

/** Runs when the user comes back from wherever they were: another container, a web page or another app. */
export function useReturned(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useResumed(run);
  useEffect(() => {
    let wasAway = false;
    const subscription = AppState.addEventListener('change', (state) => {
      // A glance at the phone's notices leaves the app inactive, but on the screen.
      if (state === 'active' && wasAway) latest.current();
      if (state !== 'inactive') wasAway = state === 'background';
    });
    return () => subscription.remove();
  }, []);
}

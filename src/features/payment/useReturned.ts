import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useResumed } from '../../core/shell/useResumed';

/** Runs when the user comes back from wherever they may have paid: another container, a web page or another app. */
export function useReturned(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useResumed(run);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') latest.current();
    });
    return () => subscription.remove();
  }, []);
}

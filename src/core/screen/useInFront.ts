import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'zustand';
import { changes } from './readAgain';
import { useReturned } from './useReturned';

/**
 * Runs whenever the screen's picture of the world may be old: it comes to the front, the user returns to it from
 * elsewhere, or something was done whose end it has not seen. What `run` gives is called when the screen is left, and
 * before it runs again.
 */
export function useInFront(run: Visit['run'], about?: unknown) {
  const { isFocused } = useNavigation();
  const visit = useRef<Visit>({ run });
  visit.current.run = run;
  const changed = useStore(changes);
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the reasons to run again
  const beInFront = useCallback(() => {
    begin(visit.current);
    return () => end(visit.current);
  }, [changed, about]);
  useFocusEffect(beInFront);
  useReturned(() => {
    if (isFocused()) begin(visit.current);
  });
}

interface Visit {
  run: () => undefined | (() => void);
  stop?: () => void;
}

function begin(visit: Visit) {
  end(visit);
  visit.stop = visit.run();
}

function end(visit: Visit) {
  visit.stop?.();
  visit.stop = undefined;
}

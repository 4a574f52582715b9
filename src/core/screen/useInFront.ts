import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'zustand';
import { changes } from './readAgain';
import { useReturned } from './useReturned';

/**
 * Runs whenever the screen's picture of the world may be old: it comes to the front, the user returns to it from
 * elsewhere, or something was done whose end it has not seen. What `run` gives is called when the screen is left.
 */
export function useInFront(run: () => undefined | (() => void), about?: unknown) {
  const { isFocused } = useNavigation();
  const latest = useRef(run);
  latest.current = run;
  const changed = useStore(changes);
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the reasons to run again
  useFocusEffect(useCallback(() => latest.current(), [changed, about]));
  useReturned(() => {
    if (isFocused()) latest.current();
  });
}

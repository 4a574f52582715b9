import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { containerResumed, listenToContainer } from '../bridge/containerState';

/** Runs when another screen covers this one, or another page of the host app covers the module. */
export function useCovered(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useFocusEffect(useCallback(() => () => latest.current(), []));
  useEffect(
    () =>
      listenToContainer(({ state }) => {
        if (state !== containerResumed) latest.current();
      }),
    [],
  );
}

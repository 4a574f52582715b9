import { useEffect, useRef } from 'react';
import { containerResumed, listenToContainer } from '../bridge/containerState';

/** Runs when the host brings the module back to the front: the user may have paid or changed something elsewhere. */
export function useResumed(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useEffect(
    () =>
      listenToContainer(({ state }) => {
        if (state === containerResumed) latest.current();
      }),
    [],
  );
}

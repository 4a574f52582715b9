import { useRef, useState } from 'react';
import { wasLost } from './failures';
import { readAgain } from './readAgain';

type OnFailure = (reason: unknown) => unknown;

/** One piece of work at a time: what is asked for while it runs is dropped, so that nothing is sent twice. */
export function useTask() {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function alone(work: () => unknown, onFailure: OnFailure) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await work();
    } catch (reason) {
      await onFailure(reason);
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  return {
    busy,
    /** Writes. When the answer is lost, the screen reads again what has become of it. */
    run: (work: () => unknown, onFailure: OnFailure) =>
      alone(work, (reason) => {
        if (wasLost(reason)) readAgain();
        return onFailure(reason);
      }),
    /** Reads what a press needs to know before it goes on. */
    ask: alone,
  };
}

import { useRef, useState } from 'react';
import { noteMistake } from '../reports/errorReports';
import { useHold } from '../ui/heldPages';
import { wasLost } from './failures';
import { readAgain } from './readAgain';

export type OnFailure = (reason: unknown) => unknown;

/** Asks whether the user is sure. Nothing else is begun meanwhile, so a yes is to what was asked about. */
export type IsMeant = () => Promise<boolean>;

/**
 * One piece of work at a time: what is asked for while it runs is dropped, so that nothing is sent twice. Meanwhile its
 * page can't be changed, unless the work is about a value of its own.
 */
export function useTask({ holdsPage = true } = {}) {
  const hold = useHold();
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function alone(work: () => unknown, onFailure: OnFailure, isMeant?: IsMeant) {
    if (running.current) return;
    running.current = true;
    const letGo = holdsPage ? hold() : undefined;
    try {
      if (isMeant && !(await isMeant())) return;
      setBusy(true);
      await work();
    } catch (reason) {
      noteMistake(reason);
      await onFailure(reason);
    } finally {
      running.current = false;
      letGo?.();
      setBusy(false);
    }
  }

  return {
    busy,
    /** Writes. When the answer is lost, the screen reads again what has become of it. */
    run: (work: () => unknown, onFailure: OnFailure, isMeant?: IsMeant) =>
      alone(
        work,
        (reason) => {
          if (wasLost(reason)) readAgain();
          return onFailure(reason);
        },
        isMeant,
      ),
    /** Reads what a press needs to know before it goes on. */
    ask: alone,
  };
}

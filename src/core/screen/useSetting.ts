import { useRef, useState } from 'react';
import { wasLost } from './failures';
import { useLoad } from './useLoad';
import { useTask } from './useTask';

interface Change<Held> {
  make: (held: Held) => Held;
  /** Counts what was saved; a change that is being written comes after all of it. */
  turn: number;
}

/**
 * Settings that are read together and written one by one. What was chosen stands at once, and until a reading that began
 * after it was saved succeeds; where it was refused, the old value stands again.
 */
export function useSettings<Held extends object>(ask: () => Promise<Held>) {
  const saved = useRef(0);
  /** The answer to a write was lost, and nothing read since: the old value may be none any more. */
  const isDoubtful = useRef(false);
  const { answer, ...loaded } = useLoad(
    () => {
      const knows = saved.current;
      return ask().then((held) => {
        isDoubtful.current = false;
        return { knows, held };
      });
    },
    { forgets: isDoubtful.current },
  );
  const [changes, setChanges] = useState<Change<Held>[]>([]);

  return {
    ...loaded,
    answer:
      answer &&
      changes.filter(({ turn }) => turn > answer.knows).reduce((held, { make }) => make(held), answer.held),
    /** What is saved already needs no `write`. */
    async save(edit: (held: Held) => Partial<Held>, write?: () => Promise<unknown>) {
      const change: Change<Held> = {
        make: (held) => ({ ...held, ...edit(held) }),
        turn: Number.POSITIVE_INFINITY,
      };
      setChanges((others) => [...others, change]);
      try {
        await write?.();
      } catch (reason) {
        if (wasLost(reason)) isDoubtful.current = true;
        setChanges((all) => all.filter((other) => other !== change));
        throw reason;
      }
      change.turn = ++saved.current;
      loaded.reload();
    },
  };
}

export type Settings<Held extends object> = Pick<ReturnType<typeof useSettings<Held>>, 'answer' | 'save'>;

interface Rules<Held, Value> {
  /** How the settings stand with it. */
  sets: (value: Value, held: Held) => Partial<Held>;
  write: (value: Value) => Promise<unknown>;
  /** Asks the user first; a no changes nothing, and nothing is said. */
  confirm?: (value: Value) => Promise<boolean>;
  onFailure: (reason: unknown) => unknown;
}

/** Changes one of the settings: a switch or a choice that is written at once. */
export function useSetting<Held extends object, Value>(
  { save }: Settings<Held>,
  { sets, write, confirm, onFailure }: Rules<Held, Value>,
) {
  const { run } = useTask({ holdsPage: false });
  return (value: Value) =>
    run(
      () =>
        save(
          (held) => sets(value, held),
          () => write(value),
        ),
      onFailure,
      confirm && (() => confirm(value)),
    );
}

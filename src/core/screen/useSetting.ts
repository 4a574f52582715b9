import { useId, useRef, useState } from 'react';
import { wasLost } from './failures';
import { useLoad } from './useLoad';
import { useTask } from './useTask';

interface Change<Held> {
  /** Whose it is. */
  setting?: string;
  /** None where the answer was lost: nobody knows what is saved. */
  make?: (held: Held) => Held;
  /** Counts what was written; a change that is being written comes after all of it. */
  turn: number;
}

/**
 * Settings that are read together and written one by one. What was chosen stands at once, and until a reading that began
 * after it was saved succeeds; where it was refused, the old value stands again.
 */
export function useSettings<Held extends object>(ask: () => Promise<Held>) {
  const written = useRef(0);
  const { answer, ...loaded } = useLoad(() => {
    const knows = written.current;
    return ask().then((held) => ({ knows, held }));
  });
  const [changes, setChanges] = useState<Change<Held>[]>([]);
  const standing = answer ? changes.filter(({ turn }) => turn > answer.knows) : [];

  return {
    ...loaded,
    answer: answer && standing.reduce((held, { make }) => make?.(held) ?? held, answer.held),
    isUnknown: (setting: string) => standing.some((change) => change.setting === setting && !change.make),
    /** What is saved already needs no `write`. */
    async save(
      edit: (held: Held) => Partial<Held>,
      { write, setting }: { write?: () => Promise<unknown>; setting?: string } = {},
    ) {
      const change: Change<Held> = {
        setting,
        make: (held) => ({ ...held, ...edit(held) }),
        turn: Number.POSITIVE_INFINITY,
      };
      setChanges((others) => [...others, change]);
      try {
        await write?.();
      } catch (reason) {
        const left: Change<Held>[] = wasLost(reason) ? [{ setting, turn: ++written.current }] : [];
        setChanges((all) => all.flatMap((other) => (other === change ? left : other)));
        throw reason;
      }
      change.turn = ++written.current;
      loaded.reload();
    },
  };
}

export type Settings<Held extends object> = Pick<
  ReturnType<typeof useSettings<Held>>,
  'answer' | 'isUnknown' | 'reload' | 'save'
>;

interface Rules<Held, Value> {
  /** How the settings stand with it. */
  sets: (value: Value, held: Held) => Partial<Held>;
  write: (value: Value) => Promise<unknown>;
  /** Asks the user first; a no changes nothing, and nothing is said. */
  confirm?: (value: Value) => Promise<boolean>;
  onFailure: (reason: unknown) => unknown;
}

/** One of the settings, as its control knows it: a switch or a choice that is written at once. */
export function useSetting<Held extends object, Value>(
  { isUnknown, reload, save }: Settings<Held>,
  { sets, write, confirm, onFailure }: Rules<Held, Value>,
) {
  const setting = useId();
  const { run } = useTask({ holdsPage: false });
  return {
    /** Nobody knows how it stands, until it can be read. */
    failed: isUnknown(setting),
    reload,
    onChange: (value: Value) =>
      run(
        () => save((held) => sets(value, held), { write: () => write(value), setting }),
        onFailure,
        confirm && (() => confirm(value)),
      ),
  };
}

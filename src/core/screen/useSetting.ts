import { useState } from 'react';
import { useTask } from './useTask';

interface Setting<Value> {
  /** What the cloud or the device holds, as far as the screen knows. */
  value: Value;
  /** Ends when `value` tells of the change, mostly by reading again. */
  write: (value: Value) => Promise<unknown>;
  /** Asks the user first; a no changes nothing, and nothing is said. */
  confirm?: (value: Value) => Promise<boolean>;
  onFailure: (reason: unknown) => unknown;
}

/** A switch or a choice: it shows the new value while that is written, and the old one again where it was refused. */
export function useSetting<Value>({ value, write, confirm, onFailure }: Setting<Value>) {
  const { busy, run } = useTask({ holdsPage: false });
  const [chosen, setChosen] = useState<{ value: Value }>();

  const change = (next: Value) =>
    run(
      async () => {
        setChosen({ value: next });
        try {
          await write(next);
        } finally {
          setChosen(undefined);
        }
      },
      onFailure,
      confirm && (() => confirm(next)),
    );

  return { value: chosen ? chosen.value : value, busy, change };
}

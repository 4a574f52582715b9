import { useState } from 'react';
import type { Edit } from './redo';

/**
 * What the user changes before it is saved whole, while others may change it too: they see it as it is now, with their
 * own edit done again. `on` does the same to what was read just before it is written.
 */
export function useEdit<Value>(
  now: Value | undefined,
  redo: (edit: Edit<Value>, now: NoInfer<Value>) => NoInfer<Value>,
) {
  const [edit, setEdit] = useState<Edit<Value>>();

  function on(value: Value) {
    if (!edit) return value;
    return value === edit.found ? edit.left : redo(edit, value);
  }

  return {
    value: now === undefined ? undefined : on(now),
    isEdited: edit !== undefined,
    change(left: Value) {
      if (now !== undefined) setEdit({ found: now, left });
    },
    on,
  };
}
